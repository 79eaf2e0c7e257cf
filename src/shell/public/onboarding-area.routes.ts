import { type Routes } from '@angular/router';
import { provideObrTranslateChild } from '@framework/i18n/provide-translate';
import { onboarding } from '@texts/public/onboarding';
import { feature } from '../areas/feature-route';
import { PublicOnboardingFlowNames } from '../navigation/public-flow-names';
import { OnboardingShellComponent } from './onboarding-shell';

/** Apart from the login, which most customers see alone. */
export const OnboardingArea: Routes = [
  {
    path: '',
    component: OnboardingShellComponent,
    providers: [provideObrTranslateChild([{ locales: { public: { onboarding } } }])],
    children: [{ ...feature(PublicOnboardingFlowNames.publicOnboarding), data: { preload: true } }],
  },
];
