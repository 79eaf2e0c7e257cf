import { type TextKey } from '@framework/i18n/text-key';
import { type TranslateService } from '@framework/i18n/translate-service';
import { map, type Observable } from 'rxjs';

/** Choices of a field, each a value and the key of its text. The texts follow the language. */
export const translatedChoices = <const V>(
  texts: TranslateService,
  choices: readonly (readonly [value: V, key: TextKey])[],
): Observable<readonly { readonly value: V; readonly text: string }[]> =>
  texts.stream(choices[0][1]).pipe(map(() => choices.map(([value, key]) => ({ value, text: texts.instant(key) }))));
