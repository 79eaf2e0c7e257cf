import { inject } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';

/** Label and placeholder of a field, following the language. */
export function fieldTexts(label: TextKey, placeholder = label) {
  const texts = inject(TranslateService);
  return { label: texts.stream(label), placeholder: texts.stream(placeholder) };
}
