import { computed, inject, type Signal } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';

/** The short forms of those who receive remittances. */
const SHORT_FORMS: Readonly<Record<string, TextKey>> = {
  A: 'private.transfers.sendora.sendora_beneficiary_management.active',
  I: 'private.transfers.sendora.sendora_beneficiary_management.inactive',
};

/** The state of a bill or a beneficiary in the customer's language. A code without words is shown as it is. */
export function statusWords(code: () => string | null | undefined): Signal<string | null | undefined> {
  const texts = inject(TranslateService);
  return computed(() => {
    const status = code();
    return status && (texts.find(SHORT_FORMS[status] ?? `private.sadad.status.${status}`) ?? status);
  });
}
