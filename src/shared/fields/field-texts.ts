import { inject } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { mapValues } from 'es-toolkit/object';
import { type Observable } from 'rxjs';

/** The texts of a field by their keys: `new ZuiTextFieldModel({ ...worded({ label: '…', placeholder: '…' }) })`. */
export function worded<Option extends string>(keys: Readonly<Record<Option, TextKey>>): Record<Option, Observable<string>> {
  const texts = inject(TranslateService);
  return mapValues(keys, (key) => texts.stream(key));
}

/** Label and placeholder of a field, following the language. */
export const fieldTexts = (label: TextKey, placeholder = label) => worded({ label, placeholder });
