import { type TranslateService } from '@framework/i18n/translate-service';

/** What the bank says of a refused login. Its code is the title; one that says nothing stays away. */
export function bankWords(failure: { readonly json: unknown }, texts: TranslateService) {
  const { code, message } = (failure.json ?? {}) as { readonly code?: string; readonly message?: string };
  return { title: (code ?? texts.instant('common.error_message_unexpected')).trim(), description: message };
}
