export { OnboardingIqamaViewComponent } from './iqama-view';
export { OnboardingNafathBiometricsAuthViewComponent } from './nafath-view';
export { OnboardingNoticeViewComponent } from './notice-view';
export { OnboardingProductsViewComponent } from './products-view';
export { OnboardingTermsConditionsViewComponent } from './terms-view';
