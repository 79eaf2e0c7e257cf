/*
 * Builds the terms line for the fingerprint pages, with its wording chosen by the kind of change.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { type TermsLinkConfig } from '@shared/confirmation/terms-and-conditions';

/** The line above the button that activates or deactivates. */
export function fingerprintTerms(change: 'activate' | 'deactivate'): TermsLinkConfig {
  // Needs an injection context, and the texts are fixed in the language of the moment.
  const texts = inject(TranslateService);
  return {
    nonClickableText: texts.instant(`common.terms.fingerprint_terms_${change}_description`),
    clickableText: texts.instant('common.terms.link'),
  };
}
