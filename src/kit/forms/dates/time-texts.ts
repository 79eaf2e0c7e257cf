/*
 * Registers default texts for the time picker and looks up their present wording by a short name.
 * The defaults are set on construction, hence before a first label can be read.
 */
import { inject, Injectable } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { TranslateService } from '@framework/i18n/translate-service';

const texts = {
  'zui-component.timepicker.label-done': 'Done',
  'zui-component.timepicker.label-cancel': 'Cancel',
  'zui-component.timepicker.label-am': 'AM',
  'zui-component.timepicker.label-pm': 'PM',
  'zui-component.timepicker.label-hour': 'Hour',
  'zui-component.timepicker.label-minutes': 'Minutes',
  'zui-component.timepicker.label-meridiem': 'AM or PM',
};

/**
 * Makes the keys known to the type checker; nothing of it remains at run time.
 */
declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    times: keyof typeof texts;
  }
}

/** The time picker's texts. Read in a template or `computed`, they follow the language. */
@Injectable({ providedIn: 'root' })
export class ZuiTimeTexts {
  readonly #texts = inject(TranslateService);

  constructor() {
    inject(DefaultLocalesService).setDefaultLocales(texts);
  }

  /**
   * The name completes the key, so 'am' reads 'zui-component.timepicker.label-am'.
   */
  label(name: 'done' | 'cancel' | 'am' | 'pm' | 'hour' | 'minutes' | 'meridiem'): string {
    return this.#texts.instant(`zui-component.timepicker.label-${name}`);
  }
}
