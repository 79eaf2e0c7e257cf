import { inject } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { localesByLanguage } from '@framework/i18n/locales';
import { onboarding } from '@texts/public/onboarding';

/** The texts of the account opening aren't in the first download. Whoever needs one of them adds them first. */
export function addOnboardingTexts(): void {
  const texts = inject(DefaultLocalesService);
  for (const [language, locales] of Object.entries(localesByLanguage([{ locales: { public: { onboarding } } }])))
    texts.setTranslation(language, locales);
}
