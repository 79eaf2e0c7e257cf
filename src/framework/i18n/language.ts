import { Injectable, signal } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

export interface LanguageRecord {
  readonly code: string;
  readonly isRtl: boolean;
  /** The language's own name. */
  readonly name?: string;
  readonly decimalSeparator?: string;
  readonly thousandsSeparator?: string;
}

/** Amounts look the same in both languages, whatever separators the phone prefers. */
const separators = { decimalSeparator: '.', thousandsSeparator: ',' };
const ENGLISH: LanguageRecord = { code: 'en', isRtl: false, name: 'English', ...separators };
const ARABIC: LanguageRecord = { code: 'ar', isRtl: true, name: 'العربية', ...separators };

export const EXTRA_LANGUAGES: readonly LanguageRecord[] = ['ben', 'hin', 'ind', 'mal', 'tgl', 'urd', 'sin'].map((code) => ({
  code,
  isRtl: code === 'urd',
}));

@Injectable({ providedIn: 'root' })
export class CodeLanguageService {
  readonly defaultLanguage = ENGLISH;
  readonly availableLanguages: readonly LanguageRecord[] = [ENGLISH, ARABIC];

  readonly #changes = new BehaviorSubject(this.defaultLanguage);
  readonly #current = signal(this.defaultLanguage);
  /** The current language at once, then each one after a switch. */
  readonly change$ = this.#changes.asObservable();
  /** The current language for templates and `computed`. */
  readonly current = this.#current.asReadonly();

  get currentLanguage(): LanguageRecord {
    return this.#changes.value;
  }

  get currentLanguageCode(): string {
    return this.currentLanguage.code;
  }

  set currentLanguageCode(code: string) {
    const language = [...this.availableLanguages, ...EXTRA_LANGUAGES].find((known) => known.code === code);
    if (!language || language === this.currentLanguage) return;
    this.#current.set(language);
    this.#changes.next(language);
  }
}
