import { InjectionToken } from '@angular/core';

export type ZuiLabelType = 'default' | 'encompassed' | 'floating' | 'row';

/** How the fields of the app or of a part of it look, unless one says otherwise. */
export interface ZuiFormConfig {
  readonly labelType?: ZuiLabelType | '';
  readonly showAsteriskForRequired?: boolean | null;
  /** Fields whose checks want Latin digits take Arabic-Indic ones too, and hold Latin ones. */
  readonly replaceArabicNumbers?: boolean;
}

export const ZUI_FORM_CONFIG = new InjectionToken<ZuiFormConfig>('form-config');
