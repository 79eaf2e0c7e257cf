import {
  type EnvironmentProviders,
  inject,
  makeEnvironmentProviders,
  provideAppInitializer,
  provideEnvironmentInitializer,
} from '@angular/core';
import { provideTranslateParser, provideTranslateService } from '@ngx-translate/core';
import { DefaultLocalesService } from './default-locales';
import { localesByLanguage, type LocaleRecord } from './locales';
import { ObrTranslateParser } from './translate-parser';
import { type TranslateConfig, TranslationLayer } from './translation-layer';

/**
 * For the root: texts in the language last chosen, with the bank's labels over them, and the document's `lang` and `dir`.
 * Without a config there are look-ups but no texts.
 */
export function provideObrTranslate(config?: TranslateConfig): EnvironmentProviders {
  return makeEnvironmentProviders([
    provideTranslateService({ parser: provideTranslateParser(ObrTranslateParser) }),
    config ? provideAppInitializer(() => inject(TranslationLayer).start(config)) : [],
  ]);
}

/** For the routes of an area: its texts arrive with its code and go underneath those that are there. */
export function provideObrTranslateChild(defaultLocales: readonly LocaleRecord[]): EnvironmentProviders {
  return provideEnvironmentInitializer(() => {
    const texts = inject(DefaultLocalesService);
    for (const [language, locales] of Object.entries(localesByLanguage(defaultLocales))) texts.setTranslation(language, locales);
  });
}
