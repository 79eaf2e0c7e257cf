import { type LanguageRecord } from '@framework/i18n/language';
import { type TextKey, type TextParams } from '@framework/i18n/text-key';
import { type TranslateService } from '@framework/i18n/translate-service';
import { unbroken } from '@shared/text/left-to-right';
import { runsFromRight } from '@shared/text/runs-from-right';
import { escape } from 'es-toolkit/string';

/**
 * A text by its key, alone or with what the bank sent for its placeholders; a text of the bank itself; or a label with its value,
 * as in "Reference Number: 4711", which is left out while there is no value; or a sentence of the app that begins with a value of the
 * bank, or lacks its full stop.
 */
export type NoteLine =
  | TextKey
  | readonly [TextKey, TextParams]
  | { readonly text: string | null | undefined }
  | { readonly subject?: string; readonly sentence: TextKey; readonly end?: '.' }
  | { readonly label: TextKey; readonly value: string | number | null | undefined; readonly separator?: string };

/** In a direction of its own, so that a number keeps its order within an Arabic sentence. */
function isolated(value: unknown, language: LanguageRecord): string {
  const text = typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  const direction = runsFromRight(text, language) ? ' dir="rtl"' : '';
  return text && `<bdi${direction}>${escape(unbroken(text))}</bdi>`;
}

function markupOfLine(line: NoteLine, texts: TranslateService, language: LanguageRecord): string {
  const own = (value: unknown) => isolated(value, language);
  // In an Arabic sentence the plus of a phone number would stand at its other end.
  if (typeof line === 'string') return texts.instant(line).replace(/(?<=\s)\+\d{7,}/g, own);
  if ('text' in line) return own(line.text);
  if ('sentence' in line) return [own(line.subject), texts.instant(line.sentence)].filter(Boolean).join(' ') + (line.end ?? '');
  if ('label' in line) {
    const value = own(line.value);
    return value && texts.instant(line.label) + (line.separator ?? ': ') + value;
  }
  const [key, params] = line;
  return texts.instant(key, Object.fromEntries(Object.entries(params).map(([name, value]) => [name, own(value)])));
}

/** The lines as markup, in which only the app's own texts may have any. */
export const markupOf = (lines: readonly NoteLine[], texts: TranslateService, language: LanguageRecord): string =>
  lines
    .map((line) => markupOfLine(line, texts, language))
    .filter(Boolean)
    .join('<br>');
