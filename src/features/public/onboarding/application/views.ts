export { OnboardingCallbackViewComponent } from '../login/callback-view';
export { OnboardingConfirmationViewComponent } from '../login/confirmation-view';
export { OnboardingCreateLoginViewComponent } from '../login/create-login-view';
export { OnboardingSuccessViewComponent } from '../login/success-view';
export { OnboardingHomeCountryDetailsViewComponent } from './home-country-view';
export { OnboardingOccupationDetailsViewComponent } from './occupation-view';
export { OnboardingPersonalDetailsViewComponent } from './personal-view';
export { OnboardingPurposeDetailsViewComponent } from './purpose-view';
