/*
 * Decides what follows each event on the pages before the sign-in. For each step, the field with
 * the step's name and the ending Process maps event names to answers: show a step, start another
 * flow or run code. Forward and Back choose the transition and not the target, so one step can be
 * reached with either. After the opening of an account, resume picks the next step from marks that
 * AuthResumeService holds and uses up one mark per call.
 */
import { inject } from '@angular/core';
import { AuthResumeService } from '@framework/core/login/device-facades';
import { flow } from '@framework/flows/flow';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowAnswer, type FlowData } from '@framework/flows/flow-records';
import { on, Row, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { DashboardFlowNames } from '@shell/navigation/dashboard-flow-names';
import { PublicAuthFlowNames, PublicOnboardingFlowNames } from '@shell/navigation/public-flow-names';

/**
 * The union of the flow's step names. A misspelt name in forward or in RESUMES therefore doesn't
 * compile.
 */
type Step = (typeof PublicAuthFlowNames.publicAuth.steps)[number];

/** Each of these events shows the step of its name. */
const forward = <const S extends Step>(...steps: S[]) =>
  Object.fromEntries(steps.map((name) => [name, step(name, Forward)])) as Record<S, Row<S>>;
const login = step('login', Back);
const dashboard = start(DashboardFlowNames.dashboard, Forward);

/** Accounts are opened in a flow of its own, which then hears the same event. */
const openAccount = new Row(async ({ flowManager }, event) => {
  // Injected before the await, because the injection context is gone once the function has been
  // suspended.
  const activeFlow = inject(FlowFacade);
  const { moduleName, flowName } = PublicOnboardingFlowNames.publicOnboarding;
  // The event is sent only after the start has succeeded, when the new flow is there to hear it.
  // Sent earlier, it would go to the flow that is being left.
  if (await flowManager.startFlow(moduleName, flowName)) activeFlow.sendEvent(event);
});

/** The step on which to go on after the opening of an account, by the mark that it left. */
const RESUMES = [
  ['resumeToLogin', 'login'],
  ['resumeToForgotPassword', 'forgotUserPassword'],
  ['resumeToRegistration', 'registration'],
  ['resumeToAtmIvr', 'registrationAtmIvr'],
] as const satisfies readonly (readonly [keyof AuthResumeService, Step])[];

const recovery = on({
  ...forward('forgotUserDetails', 'forgotSummary', 'forgotListPhones', 'forgotOtp'),
  cancel: login,
});
/**
 * Finishing and going back both lead on to mfa, so the enrolment can be skipped without losing the
 * sign-in under way.
 */
const enrolment = { finish: step('mfa', Forward), back: step('mfa', Forward) };

/** All that customers do before they are signed in. */
export class AuthFlow extends flow(PublicAuthFlowNames.publicAuth) {
  readonly #marks = inject(AuthResumeService);

  loginPageProcess = on(forward('login', 'registration'));
  loginProcess = on({
    ...forward('mfa', 'terms', 'registration', 'forgotUserPassword', 'registrationFingerprintTerms'),
    dashboard,
  });
  mfaProcess = on({
    ...forward('registrationFingerprintTerms', 'terms', 'registerDevice', 'activationDevice'),
    back: login,
    dashboard,
  });
  termsProcess = on({ back: login, confirm: dashboard });
  registerDeviceProcess = on({ back: login });
  activationDeviceProcess = on({ back: login });

  registrationFingerprintTermsProcess = on({ ...enrolment, ...forward('registrationFingerprintMfa') });
  registrationFingerprintMfaProcess = on({
    ...enrolment,
    ...forward('registerDevice', 'activationDevice', 'registrationFingerprintSummary'),
  });
  /**
   * The sign-in ends here whichever way the customer leaves: finish, back and dashboard all start
   * the dashboard. Only terms and login stay in this flow.
   */
  registrationFingerprintSummaryProcess = on({
    ...forward('terms'),
    login,
    finish: dashboard,
    back: dashboard,
    dashboard,
  });

  registrationProcess = on({
    ...forward('registered', 'registrationOpenCif', 'registrationSme', 'registrationAtmIvr', 'registrationCardautolease'),
    back: login,
  });
  registrationOpenCifProcess = on({ nafathBiometricsAuth: openAccount, finish: step('registration', Forward) });
  registrationSmeProcess = on({ cancel: login });
  registrationAtmIvrProcess = on({ ...forward('registrationUserDetails'), cancel: login });
  /**
   * Shares the rows of the field above. Class fields are set in the order they are written, so
   * this line has to stay below that one, or it would copy undefined.
   */
  registrationCardautoleaseProcess = this.registrationAtmIvrProcess;
  registrationUserDetailsProcess = on({
    ...forward('registrationOtp', 'registrationListPhones', 'registrationSummary'),
    cancel: login,
  });
  registrationListPhonesProcess = on({ ...forward('registrationOtp'), cancel: login });
  /**
   * The summary comes with Back from here but with Forward from registrationUserDetails; the
   * target is the same, only the transition differs.
   */
  registrationOtpProcess = on({
    ...forward('registrationUserDetails'),
    registrationSummary: step('registrationSummary', Back),
    cancel: login,
  });
  registrationSummaryProcess = on({ finish: step('login', Forward) });
  registeredProcess = on(forward('login', 'forgotUserPassword'));

  forgotUserPasswordProcess = on({
    ...forward('registration', 'forgotNoCustomer', 'forgotAtmivr', 'forgotCardautolease', 'forgotNotAlreadyRegistered'),
    back: login,
  });
  forgotNoCustomerProcess = on({ cancel: step('forgotUserPassword', Back) });
  forgotNotAlreadyRegisteredProcess = on({ cancel: login, registration: step('registration', Back) });
  /**
   * Both ways to recover a password share one set of rows, so a change to recovery changes both
   * steps.
   */
  forgotAtmivrProcess = recovery;
  forgotCardautoleaseProcess = recovery;
  forgotUserDetailsProcess = on({ ...forward('forgotOtp', 'forgotListPhones', 'forgotSummary'), cancel: login });
  forgotListPhonesProcess = on({ ...forward('forgotOtp'), cancel: login });
  forgotOtpProcess = on({ forgotSummary: step('forgotSummary', Back), cancel: login });
  forgotSummaryProcess = on({ ...forward('forgotUserPassword'), finish: step('login', Forward) });

  override resume(data?: FlowData): FlowAnswer | Promise<FlowAnswer> {
    // The first mark in the order of RESUMES wins. With resumeToLogin and resumeToAtmIvr both set,
    // this call answers login and leaves the other mark for the next call.
    const found = RESUMES.find(([mark]) => this.#marks[mark]);
    if (!found) return super.resume(data);
    const [mark, name] = found;
    // Cleared before the answer is given; otherwise each later resume would lead to the same step
    // again.
    this.#marks[mark] = false;
    return { name, data };
  }
}
