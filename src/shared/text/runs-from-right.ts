import { inject } from '@angular/core';
import { CodeLanguageService, type LanguageRecord } from '@framework/i18n/language';

const ARABIC_LETTER = /(?=\p{L})\p{Script=Arabic}/u;
/** Such as "+966 50…", "05***01" or "4411 12**…". */
const PHONE_OR_CARD = /^(?:\+|\d*\*|\d+ [\d*])/;

/**
 * On Arabic pages a text with an Arabic letter does, though it may begin with a Latin word. The parts of a phone or card number would
 * change places at its beginning, so such a text keeps its own direction.
 */
export const runsFromRight = (text: string, { isRtl }: LanguageRecord) => isRtl && ARABIC_LETTER.test(text) && !PHONE_OR_CARD.test(text);

/** Gives the `dir` of a `bdi` by its text. In templates and `computed` it follows the language. */
export function injectDirection(): (text: string | null | undefined) => 'rtl' | null {
  const language = inject(CodeLanguageService).current;
  return (text) => (runsFromRight(text ?? '', language()) ? 'rtl' : null);
}
