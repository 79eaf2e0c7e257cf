/*
 * Gives each step of AuthFlow the component that shows it. The landing page and the login view are
 * imported directly and so arrive together with these routes, while the other views are loaded
 * through dynamic imports. The keys of the map are the step names to which the flow's events lead,
 * so a step that is renamed in the flow has to be renamed here too.
 */
import { type Type } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { AuthFlow } from './auth-flow';
import type * as Credentials from './credentials/views';
import { LoginPageComponent } from './landing/login-page';
import { LoginViewComponent } from './login/login-view';

/**
 * Each of these views has an import of its own, so opening the terms doesn't fetch the other two.
 */
const enrolment = {
  terms: { loadComponent: () => import('./enrolment/terms-view').then((m) => m.RegistrationFingerprintTermsViewComponent) },
  mfa: { loadComponent: () => import('./enrolment/mfa-view').then((m) => m.RegistrationFingerprintMfaViewComponent) },
  summary: { loadComponent: () => import('./enrolment/summary-view').then((m) => m.RegistrationFingerprintSummaryViewComponent) },
};
/**
 * Makes a lazy route from a function that picks one view out of the credentials module. All these
 * routes import the same module, so it is fetched once and the later steps of a registration or
 * recovery need no further download. Credentials is imported as a type only: the picker is checked
 * by the compiler, yet the views aren't pulled in with the routes.
 */
const credentials = (view: (views: typeof Credentials) => Type<unknown>) => ({
  loadComponent: () => import('./credentials/views').then(view),
});
/** Most customers come here next. */
const mfa = { loadComponent: () => import('./mfa/auth-mfa-view').then((m) => m.AuthMfaViewComponent), data: { preload: true } };

/**
 * The enrolment steps carry longer names here than in the group above, because these keys have to
 * be the flow's step names.
 */
export const AuthModule = flowRoutes([
  AuthFlow,
  {
    loginPage: LoginPageComponent,
    login: LoginViewComponent,
    mfa,
    terms: { loadComponent: () => import('./terms/auth-terms-view').then((m) => m.AuthTermsViewComponent) },
    registerDevice: { loadComponent: () => import('./device/register-device-view').then((m) => m.RegisterDeviceViewComponent) },
    activationDevice: { loadComponent: () => import('./device/activation-device-view').then((m) => m.ActivationDeviceViewComponent) },
    registrationFingerprintTerms: enrolment.terms,
    registrationFingerprintMfa: enrolment.mfa,
    registrationFingerprintSummary: enrolment.summary,
    registration: credentials((m) => m.RegistrationViewComponent),
    registered: credentials((m) => m.AlreadyRegisteredViewComponent),
    registrationOpenCif: credentials((m) => m.RegistrationOpenCifViewComponent),
    registrationSme: credentials((m) => m.RegistrationSmeViewComponent),
    registrationAtmIvr: credentials((m) => m.RegistrationAtmIvrViewComponent),
    registrationCardautolease: credentials((m) => m.RegistrationCardautoleaseViewComponent),
    registrationUserDetails: credentials((m) => m.RegistrationUserDetailsViewComponent),
    registrationSummary: credentials((m) => m.RegistrationSummaryViewComponent),
    registrationOtp: credentials((m) => m.RegistrationOtpViewComponent),
    registrationListPhones: credentials((m) => m.RegistrationListPhonesViewComponent),
    forgotUserPassword: credentials((m) => m.ForgotUserPasswordViewComponent),
    forgotNoCustomer: credentials((m) => m.ForgotNoCustomerViewComponent),
    forgotNotAlreadyRegistered: credentials((m) => m.ForgotNotAlreadyRegisteredViewComponent),
    forgotAtmivr: credentials((m) => m.ForgotAtmIvrViewComponent),
    forgotCardautolease: credentials((m) => m.ForgotCardautoleaseViewComponent),
    forgotUserDetails: credentials((m) => m.ForgotUserDetailsViewComponent),
    forgotOtp: credentials((m) => m.ForgotOtpViewComponent),
    forgotListPhones: credentials((m) => m.ForgotListPhonesViewComponent),
    forgotSummary: credentials((m) => m.ForgotSummaryViewComponent),
  },
]);
