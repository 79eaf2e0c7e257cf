import { inject, Injectable, type Signal } from '@angular/core';
import { TranslateService as TextStore } from '@ngx-translate/core';
import { type Observable } from 'rxjs';
import { type TextKey, type TextParams } from './text-key';

type OrGetter<T> = T | (() => T);

/** Looks texts up by key. In a `computed` each look-up follows the language and labels that arrive later. */
@Injectable({ providedIn: 'root' })
export class TranslateService {
  readonly #texts = inject(TextStore);

  /** The text as it is now. What stays on screen wants `signal` or `stream`. */
  instant(key: TextKey, params?: TextParams): string {
    return this.#texts.instant(key, params) as string;
  }

  get(key: TextKey, params?: TextParams): Observable<string> {
    return this.#texts.get(key, params) as Observable<string>;
  }

  /** The text at once, and again with each change of language and when new labels have arrived. */
  stream(key: TextKey, params?: TextParams): Observable<string> {
    return this.#texts.stream(key, params) as Observable<string>;
  }

  signal(key: OrGetter<TextKey>, params?: OrGetter<TextParams | undefined>): Signal<string> {
    return this.#texts.translate(key, params) as Signal<string>;
  }

  /** For keys that hold something the bank sent: any text is allowed, and there may be no answer. */
  find(key: string, params?: TextParams): string | undefined {
    const known = [this.#texts.getCurrentLang(), this.#texts.getFallbackLang()].some(
      (language) => language && Object.hasOwn(this.#texts.getTranslations(language) ?? {}, key),
    );
    return known ? (this.#texts.instant(key, params) as string) : undefined;
  }
}

/** The text of a key as a signal, for fields of components and services. */
export function translate(key: OrGetter<TextKey>, params?: OrGetter<TextParams | undefined>): Signal<string> {
  return inject(TranslateService).signal(key, params);
}
