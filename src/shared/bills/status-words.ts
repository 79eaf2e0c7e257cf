import { computed, inject, type Signal } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';

/** The state of a bill or a beneficiary in the customer's language. A code without words is shown as it is. */
export function statusWords(code: () => string | null | undefined): Signal<string | null | undefined> {
  const texts = inject(TranslateService);
  return computed(() => code() && (texts.find(`private.sadad.status.${code()}`) ?? code()));
}
