import { inject, Injectable } from '@angular/core';
import { CodeStorageService } from '@framework/core/device/storage';
import { forLog } from '@framework/core/state/failures';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { ChosenLanguage } from './chosen-language';
import { CodeLanguageService } from './language';
import { keyValueListToObject, localesByLanguage, type LocaleRecord } from './locales';
import { SERVER_TRANSLATION_SERVICE, type ServerTranslations } from './server-translations';

export interface TranslateConfig {
  readonly defaultLocales?: readonly LocaleRecord[];
  readonly disableCacheLocalesInStorage?: boolean;
}

interface CachedLanguage {
  readonly codLanguage: string;
  readonly etag?: string;
}

/**
 * Fills the texts of the app in layers, one flat map of dotted keys for each language:
 * the built-in texts, over them the bank's labels as the device kept them, over them those that the bank sends.
 */
@Injectable({ providedIn: 'root' })
export class TranslationLayer {
  readonly #translate = inject(TranslateService);
  readonly #languages = inject(CodeLanguageService);
  readonly #storage = inject(CodeStorageService);
  readonly #chosen = inject(ChosenLanguage);
  readonly #server = inject(SERVER_TRANSLATION_SERVICE, { optional: true });
  /** Repeats the last call for labels, if it failed. */
  #askAgain?: () => void;

  /** Resolves when the first page can show its texts. It waits for the device, never for the bank. */
  async start(config: TranslateConfig): Promise<void> {
    this.setTranslations(config.defaultLocales ?? []);
    this.setDefaultLang(this.#languages.defaultLanguage.code);
    await this.#chosen.restore();
    await new Promise<void>((shown) => {
      this.#languages.change$.subscribe(() => void this.setLanguageCode(this.#languages.currentLanguageCode, config).then(shown));
    });
  }

  getTranslationsStorageKey(code: string): string {
    return `translation-${code}`;
  }

  /** Resolves with the labels of the device in place; the bank's newer ones follow by themselves. */
  async setLanguageCode(code: string, config: TranslateConfig): Promise<void> {
    this.#translate.use(code);
    const cached = config.disableCacheLocalesInStorage ? { codLanguage: code } : await this.loadStorageTranslation(code);
    void this.loadServerTranslations(cached, config);
  }

  setDefaultLang(code: string): void {
    this.#translate.setFallbackLang(code);
  }

  setTranslations(locales: readonly LocaleRecord[]): void {
    for (const [language, texts] of Object.entries(localesByLanguage(locales))) this.#translate.setTranslation(language, texts, true);
  }

  async loadStorageTranslation(code: string): Promise<CachedLanguage> {
    try {
      const stored = await this.#storage.getItem<ServerTranslations>(this.getTranslationsStorageKey(code));
      if (!stored) return { codLanguage: code };
      this.#merge(stored);
      return { codLanguage: code, ...(stored.etag && { etag: stored.etag }) };
    } catch (error) {
      console.warn(`TranslationLayer: the stored texts of "${code}" can not be read.`, error);
      return { codLanguage: code };
    }
  }

  /** For a phone that is back in the network. */
  loadMissing(): void {
    this.#askAgain?.();
  }

  async loadServerTranslations(cached: CachedLanguage, config: TranslateConfig): Promise<void> {
    if (!this.#server) return;
    const { codLanguage, etag } = cached;
    this.#askAgain = undefined;
    try {
      const answer = await firstValueFrom(this.#server.getTranslations({ language: codLanguage, etag }), { defaultValue: null });
      if (!answer?.language || !answer.translations?.length) return;
      this.#merge(answer);
      if (!config.disableCacheLocalesInStorage) await this.#storage.setItem(this.getTranslationsStorageKey(codLanguage), answer);
    } catch (error) {
      console.warn(`TranslationLayer: no new texts of "${codLanguage}".`, forLog(error));
      if (codLanguage === this.#languages.currentLanguageCode) this.#askAgain = () => void this.loadServerTranslations(cached, config);
    }
  }

  #merge({ language, translations }: ServerTranslations): void {
    this.#translate.setTranslation(language, keyValueListToObject(translations), true);
    // Text streams emit only at a change of language. A late answer must not bring back a language that was left.
    if (language === this.#translate.getCurrentLang()) this.#translate.use(language);
  }
}
