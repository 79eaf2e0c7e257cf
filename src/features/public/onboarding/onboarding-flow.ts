import { inject } from '@angular/core';
import { AuthResumeService } from '@framework/core/login/device-facades';
import { injectLate } from '@framework/core/util/late-code';
import { flow } from '@framework/flows/flow';
import { FLOW_ALLOWED, type FlowAnswer } from '@framework/flows/flow-records';
import { finish, on, Row, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { PublicOnboardingFlowNames } from '@shell/navigation/public-flow-names';

/** Ends the flow, and leaves the auth flow a mark of the step to go on with. */
const leaveTo = (mark: keyof AuthResumeService) =>
  new Row((flow, event) => {
    inject(AuthResumeService)[mark] = true;
    return finish(Back).run(flow, event);
  });
const goToLogin = leaveTo('resumeToLogin');

// What back and close in the header do.
const toLogin = { back: goToLogin, finish: goToLogin };
const toLastAuthStep = { back: finish(Back), finish: finish(Back) };

/** A newcomer opens an account. It runs on top of the auth flow, and always ends there. */
export class OnboardingFlow extends flow(PublicOnboardingFlowNames.publicOnboarding) {
  /** This flow is fetched ahead for everybody; its facade comes with its first page. */
  readonly #onboarding = injectLate(() => import('@domains/identity/facades/onboarding-facade').then((m) => m.OnboardingFacade));

  productsProcess = on({ ...toLastAuthStep, registration: leaveTo('resumeToRegistration') }, stepNamed(Forward));
  visitCentreProcess = on(toLastAuthStep);
  eWalletDisabledProcess = on(toLastAuthStep);
  iqamaProcess = on({
    back: step('products', Back),
    finish: finish(Back),
    hasCredentials: step('hasCredentials', Forward),
    currentAccountOpening: step('currentAccountOpening', Forward),
    termsConditions: step('termsConditions', Forward),
    createLogin: leaveTo('resumeToAtmIvr'),
  });
  hasCredentialsProcess = on({ ...toLastAuthStep, confirm: leaveTo('resumeToForgotPassword') });
  currentAccountOpeningProcess = on(toLogin);
  termsConditionsProcess = on(
    { ...toLogin, back: async () => ((await this.#onboarding()).validateIqamaResponse.value ? step('iqama', Back) : goToLogin) },
    stepNamed(Forward),
  );
  anotherCountryProcess = on(toLogin);

  nafathBiometricsAuthProcess = on(toLastAuthStep, stepNamed(Forward));
  nafathErrorProcess = on(toLogin);
  minorProcess = on(toLogin);
  noNationalAddressProcess = on(toLastAuthStep);
  restrictedErrorProcess = on(toLogin);
  occupationRestrictedErrorProcess = on(toLogin);
  occupationRestrictedSndOaoErrorProcess = on(toLogin);

  personalDetailsProcess = on({
    ...toLogin,
    homeCountryDetails: step('homeCountryDetails', Forward),
    occupationDetails: step('occupationDetails', Forward),
  });
  homeCountryDetailsProcess = on({ ...toLogin, back: step('personalDetails', Back), confirm: step('occupationDetails', Forward) });
  occupationDetailsProcess = on({
    ...toLogin,
    back: async () => step((await this.#onboarding()).isSaudi ? 'personalDetails' : 'homeCountryDetails', Back),
    confirm: step('purposeDetails', Forward),
  });
  purposeDetailsProcess = on({ ...toLogin, back: step('occupationDetails', Back), confirm: step('createLogin', Forward) });

  createLoginProcess = on({
    ...toLogin,
    // Of an open account only the login can still be changed here.
    back: async () => step((await this.#onboarding()).createAccountResponse.value ? 'callback' : 'purposeDetails', Back),
    confirm: step('confirmation', Forward),
  });
  confirmationProcess = on({
    ...toLogin,
    back: step('createLogin', Back),
    confirm: step('callback', Forward),
    tahqoqMobileError: step('tahqoqMobileError', Forward),
    tahqoqError: step('tahqoqError', Forward),
  });
  tahqoqErrorProcess = on({ ...toLogin, confirm: step('callback', Forward), tahqoqMobileError: step('tahqoqMobileError', Forward) });
  tahqoqMobileErrorProcess = on(toLogin, stepNamed(Back));
  callbackProcess = on({ ...toLogin, back: step('createLogin', Back), confirm: step('success', Forward) });
  successProcess = on({ ...toLogin, confirm: goToLogin });

  override async finish(): Promise<FlowAnswer> {
    (await this.#onboarding()).reset();
    return FLOW_ALLOWED;
  }
}
