import { InjectionToken } from '@angular/core';
import { type Observable } from 'rxjs';

/** The bank's texts of one language. It is kept on the device as it came. */
export interface ServerTranslations {
  readonly language: string;
  readonly etag?: string;
  readonly translations: readonly { readonly key: string; readonly value: string }[];
}

export interface ServerTranslationService {
  /** Answers nothing where the texts with this ETag are still the newest. */
  getTranslations(wanted: { language: string; etag?: string }): Observable<ServerTranslations | null | undefined>;
}

export const SERVER_TRANSLATION_SERVICE = new InjectionToken<ServerTranslationService>('translate-service');
