/*
 * Starts the kit playground: it bootstraps KitPage without zone.js and registers the providers for
 * the whole application. Translations are set up from two sides: the local dictionaries passed at
 * bootstrap, and BankLabels, which answers requests for a language over HTTP.
 */
import { HttpClient, provideHttpClient } from '@angular/common/http';
import { inject, provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideRouter, withHashLocation } from '@angular/router';
import { CUSTOM_ICONS } from '@domains/common/models/custom-icons';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { SERVER_TRANSLATION_SERVICE, type ServerTranslations, type ServerTranslationService } from '@framework/i18n/server-translations';
import { provideZuiIcons } from '@kit/foundation/icon/icon.module';
import { addedTexts } from '@texts/added-texts';
import { DictionaryLocalesList } from '@texts/built-in-dictionary';
import { kitTexts } from '@texts/kit-texts';
import { map, type Observable, of } from 'rxjs';
import { KitPage } from './kit-page';

/** The simulated bank's Arabic labels, read from its data file. */
class BankLabels implements ServerTranslationService {
  readonly #http = inject(HttpClient);

  /**
   * Any language but 'ar' yields null without a request. For 'ar' the flat JSON object becomes a
   * list, so { a: 'b' } turns into [{ key: 'a', value: 'b' }]. An HTTP failure is not caught here
   * and reaches the subscriber as an error.
   */
  getTranslations({ language }: { language: string }): Observable<ServerTranslations | null> {
    if (language !== 'ar') return of(null);
    return this.#http
      .get<Record<string, string>>('labels-ar.json')
      .pipe(map((labels) => ({ language, translations: Object.entries(labels).map(([key, value]) => ({ key, value })) })));
  }
}

// The '**' route has no component, so every address matches and navigation succeeds without
// rendering anything.
bootstrapApplication(KitPage, {
  providers: [
    provideZonelessChangeDetection(),
    provideHttpClient(),
    // Overlays close with a navigation.
    provideRouter([{ path: '**', children: [] }], withHashLocation()),
    provideZuiIcons(CUSTOM_ICONS),
    provideObrTranslate({
      defaultLocales: [...DictionaryLocalesList, { locales: addedTexts }, { locales: kitTexts }],
      disableCacheLocalesInStorage: true,
    }),
    { provide: SERVER_TRANSLATION_SERVICE, useClass: BankLabels },
  ],
}).catch((error: unknown) => console.error(error));
