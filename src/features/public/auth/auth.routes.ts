import { flowRoutes } from '@framework/flows/flow-routes';
import { AuthFlow } from './auth-flow';
import { LoginPageComponent } from './landing/login-page';
import { LoginViewComponent } from './login/login-view';

const enrolment = {
  terms: { loadComponent: () => import('./enrolment/terms-view').then((m) => m.RegistrationFingerprintTermsViewComponent) },
  mfa: { loadComponent: () => import('./enrolment/mfa-view').then((m) => m.RegistrationFingerprintMfaViewComponent) },
  summary: { loadComponent: () => import('./enrolment/summary-view').then((m) => m.RegistrationFingerprintSummaryViewComponent) },
};
const notBuilt = { loadComponent: () => import('./not-built/not-built').then((m) => m.NotBuiltComponent) };
/** Most customers come here next. */
const mfa = { loadComponent: () => import('./mfa/auth-mfa-view').then((m) => m.AuthMfaViewComponent), data: { preload: true } };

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
    registration: notBuilt,
    registered: notBuilt,
    registrationOpenCif: notBuilt,
    registrationSme: notBuilt,
    registrationAtmIvr: notBuilt,
    registrationCardautolease: notBuilt,
    registrationUserDetails: notBuilt,
    registrationSummary: notBuilt,
    registrationOtp: notBuilt,
    registrationListPhones: notBuilt,
    forgotUserPassword: notBuilt,
    forgotNoCustomer: notBuilt,
    forgotNotAlreadyRegistered: notBuilt,
    forgotAtmivr: notBuilt,
    forgotCardautolease: notBuilt,
    forgotUserDetails: notBuilt,
    forgotOtp: notBuilt,
    forgotListPhones: notBuilt,
    forgotSummary: notBuilt,
  },
]);
