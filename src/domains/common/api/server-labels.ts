/*
 * Adapts `LabelsLoader` to the translation service that the framework asks for, so labels and
 * their ETag pass through under the names it expects.
 */
import { inject, Injectable, type Provider } from '@angular/core';
import { SERVER_TRANSLATION_SERVICE, type ServerTranslations, type ServerTranslationService } from '@framework/i18n/server-translations';
import { map, type Observable } from 'rxjs';
import { LabelsLoader } from './labels-loader';

@Injectable({ providedIn: 'root' })
export class ServerLabels implements ServerTranslationService {
  readonly #loader = inject(LabelsLoader);

  getTranslations({ language, etag }: { language: string; etag?: string }): Observable<ServerTranslations | null> {
    // Null, for no newer labels, passes through as null. The `etag` member is left out when the
    // answer had none.
    return this.#loader
      .loadLabels(language, etag)
      .pipe(map((news) => news && { language, translations: news.labels, ...(news.etag && { etag: news.etag }) }));
  }
}

/** For the root providers: the bank's labels replace the built-in texts, now and at the next start. */
export const provideServerLabels = (): Provider => ({ provide: SERVER_TRANSLATION_SERVICE, useExisting: ServerLabels });
