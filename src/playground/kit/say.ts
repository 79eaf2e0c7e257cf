/*
 * Picks the English or Arabic half of a text by the current language. The pipe is impure because
 * the language can change while its argument stays the same, and a pure pipe would keep the old
 * result.
 */
import { inject, Pipe, type PipeTransform } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';

/** Texts of samples in both languages: `{{ 'Cancel|إلغاء' | say }}`. */
@Pipe({ name: 'say', pure: false })
export class SayPipe implements PipeTransform {
  readonly #language = inject(CodeLanguageService).current;

  transform(text: string): string {
    // Without a '|' the English text serves both languages, so 'IBAN' stays 'IBAN' in Arabic too.
    const [english, arabic = english] = text.split('|');
    return this.#language().code === 'ar' ? arabic : english;
  }
}
