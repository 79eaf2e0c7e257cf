import { DOCUMENT, effect, inject, Injectable, Injector } from '@angular/core';
import { CodeStorageService } from '@framework/core/device/storage';
import { skip } from 'rxjs';
import { CodeLanguageService } from './language';

const STORAGE_KEY = 'language';

/** Keeps the customer's language across starts, and tells the document which one it is in. */
@Injectable({ providedIn: 'root' })
export class ChosenLanguage {
  readonly #languages = inject(CodeLanguageService);
  readonly #storage = inject(CodeStorageService);
  readonly #root = inject(DOCUMENT).documentElement;
  readonly #injector = inject(Injector);

  async restore(): Promise<void> {
    try {
      const code = await this.#storage.getItem<string>(STORAGE_KEY);
      if (code) this.#languages.currentLanguageCode = code;
    } catch (error) {
      console.warn('ChosenLanguage: the stored language can not be read.', error);
    }
    this.#languages.change$.pipe(skip(1)).subscribe(({ code }) => {
      this.#storage
        .setItem(STORAGE_KEY, code)
        .catch((error: unknown) => console.warn('ChosenLanguage: the language can not be stored.', error));
    });
    effect(
      () => {
        const { code, isRtl } = this.#languages.current();
        this.#root.lang = code;
        this.#root.dir = isRtl ? 'rtl' : 'ltr';
      },
      { injector: this.#injector },
    );
  }
}
