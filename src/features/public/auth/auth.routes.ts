import { flowRoutes } from '@framework/flows/flow-routes';
import { AuthFlow } from './auth-flow';
import { LoginPageComponent } from './landing/login-page';
import { LoginViewComponent } from './login/login-view';

const notBuilt = { loadComponent: () => import('./not-built/not-built').then((m) => m.NotBuiltComponent) };
/** Most customers come here next. */
const mfa = { loadComponent: () => import('./mfa/auth-mfa-view').then((m) => m.AuthMfaViewComponent), data: { preload: true } };

export const AuthModule = flowRoutes([
  AuthFlow,
  {
    loginPage: LoginPageComponent,
    login: LoginViewComponent,
    mfa,
    terms: notBuilt,
    registerDevice: notBuilt,
    activationDevice: notBuilt,
    registrationFingerprintTerms: notBuilt,
    registrationFingerprintMfa: notBuilt,
    registrationFingerprintSummary: notBuilt,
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
