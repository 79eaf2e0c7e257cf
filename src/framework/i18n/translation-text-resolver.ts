/*
 * Turns a code with a text to fall back on into something to show, either once or as a stream.
 * Both ways pass the store's answer through the same check.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { map, type Observable } from 'rxjs';
import { type TextParams } from './text-key';

export interface TranslatableText {
  readonly code: string;
  readonly params?: TextParams;
  /** Shown behind the prefix when no layer has a text for the code. */
  readonly text: string;
}

export const DEFAULT_TEXT_PREFIX = '_00_ ';

@Injectable({ providedIn: 'root' })
export class TranslationTextResolver {
  readonly #translate = inject(TranslateService);

  getTranslationInstant(text: TranslatableText): string {
    return this.#orDefault(this.#translate.instant(text.code, text.params) as string, text);
  }

  getTranslation$(text: TranslatableText): Observable<string> {
    // Each emission is checked anew, so a label that arrives later can replace the default.
    return this.#translate.stream(text.code, text.params).pipe(map((found: string) => this.#orDefault(found, text)));
  }

  getDefaultText({ text }: TranslatableText): string {
    return `${DEFAULT_TEXT_PREFIX}${text}`;
  }

  #orDefault(found: string, text: TranslatableText): string {
    // The store answers with the key itself when it has no text, so a text equal to its code also
    // counts as missing.
    return found === text.code ? this.getDefaultText(text) : found;
  }
}
