import { inject, type Signal } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { translate } from '@framework/i18n/translate-service';

/** The English texts of the foundation's own. Labels of the bank win over them. */
export const foundationTexts = {
  'zui-component.label-close': 'Close',
  'zui-component.side-menu.label-back': 'Back',
  'zui-component.stepper.label-of': 'of',
};

declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    foundation: keyof typeof foundationTexts;
  }
}

/** A text of the kit in the current language, also on a page that has loaded no texts. */
export function kitText(key: keyof typeof foundationTexts): Signal<string> {
  inject(DefaultLocalesService).setDefaultLocales(foundationTexts);
  return translate(key);
}
