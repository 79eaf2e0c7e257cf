import { type TranslateService } from '@framework/i18n/translate-service';
import { type TextKey, type TextParams } from '@framework/i18n/text-key';
import { escape } from 'es-toolkit/string';

/** A text by its key, alone or with what the bank sent for its placeholders, or a text of the bank itself. */
export type SummaryLine = TextKey | readonly [TextKey, TextParams] | { readonly text: string | null | undefined };

export interface SummaryNote {
  readonly kind?: 'hasSuccess' | 'hasWarning' | 'hasError';
  readonly icon?: string;
  readonly lines: readonly SummaryLine[];
}

const escaped = (params: TextParams) =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, typeof value === 'string' ? escape(value) : value]));

/** The lines as markup, in which only the app's own texts may have any. */
export const markupOf = (lines: readonly SummaryLine[], texts: TranslateService): string =>
  lines
    .map((line) => {
      if (typeof line === 'string') return texts.instant(line);
      return 'text' in line ? escape(line.text ?? '') : texts.instant(line[0], escaped(line[1]));
    })
    .filter(Boolean)
    .join('<br>');
