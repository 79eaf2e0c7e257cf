import { type Type } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import type * as Application from './application/views';
import type * as Entry from './entry/views';
import { OnboardingFlow } from './onboarding-flow';

// Two downloads. The first has the products and Nafath, since the registration hands over through the one to the other.
const entry = (view: (views: typeof Entry) => Type<unknown>) => ({ loadComponent: () => import('./entry/views').then(view) });
const application = (view: (views: typeof Application) => Type<unknown>) => ({
  loadComponent: () => import('./application/views').then(view),
});
const notice = entry((m) => m.OnboardingNoticeViewComponent);

export const OnboardingModule = flowRoutes([
  OnboardingFlow,
  {
    products: entry((m) => m.OnboardingProductsViewComponent),
    iqama: entry((m) => m.OnboardingIqamaViewComponent),
    termsConditions: entry((m) => m.OnboardingTermsConditionsViewComponent),
    nafathBiometricsAuth: entry((m) => m.OnboardingNafathBiometricsAuthViewComponent),
    personalDetails: application((m) => m.OnboardingPersonalDetailsViewComponent),
    homeCountryDetails: application((m) => m.OnboardingHomeCountryDetailsViewComponent),
    occupationDetails: application((m) => m.OnboardingOccupationDetailsViewComponent),
    purposeDetails: application((m) => m.OnboardingPurposeDetailsViewComponent),
    createLogin: application((m) => m.OnboardingCreateLoginViewComponent),
    confirmation: application((m) => m.OnboardingConfirmationViewComponent),
    callback: application((m) => m.OnboardingCallbackViewComponent),
    success: application((m) => m.OnboardingSuccessViewComponent),
    visitCentre: notice,
    eWalletDisabled: notice,
    hasCredentials: notice,
    currentAccountOpening: notice,
    anotherCountry: notice,
    nafathError: notice,
    minor: notice,
    noNationalAddress: notice,
    tahqoqError: notice,
    tahqoqMobileError: notice,
    restrictedError: notice,
    occupationRestrictedError: notice,
    occupationRestrictedSndOaoError: notice,
  },
]);
