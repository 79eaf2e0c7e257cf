import { inject, Injectable } from '@angular/core';
import { TranslateCompiler, TranslateService } from '@ngx-translate/core';
import { type FlatTexts } from './locales';

/** Adds texts under those that are there, whenever it is called: an app's text or a label of the bank always wins. */
@Injectable({ providedIn: 'root' })
export class DefaultLocalesService {
  readonly #translate = inject(TranslateService);
  readonly #compiler = inject(TranslateCompiler);
  readonly #registered = new WeakSet<FlatTexts>();

  /** English texts of a component. Each record is taken once, so that every instance may call this. */
  setDefaultLocales(texts: FlatTexts): void {
    if (this.#registered.has(texts)) return;
    this.#registered.add(texts);
    this.setTranslation('en', texts);
  }

  setTranslation(language: string, texts: FlatTexts): void {
    const compiled = this.#compiler.compileTranslations({ ...texts }, language);
    this.#translate.setCompiledTranslation(language, { ...compiled, ...this.#translate.getTranslations(language) });
  }
}
