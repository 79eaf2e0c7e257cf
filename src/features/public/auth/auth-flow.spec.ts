/*
 * Checks how AuthFlow answers events: which step follows and with which transition, when another
 * flow starts, and where the flow resumes. Each routing test places a real AuthFlow on a step,
 * sends one event and reads the calls that reached a mocked flow manager. The mocks are shared by
 * the tests and cleared before each one.
 */
import { Injector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AuthResumeService } from '@framework/core/login/device-facades';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowManager } from '@framework/flows/flow-manager';
import { FLOW_ALLOWED } from '@framework/flows/flow-records';
import { AuthFlow } from './auth-flow';

describe('AuthFlow', () => {
  const startStep = vi.fn();
  // It resolves to true because the hand-over to the opening of an account sends its event on only
  // after a successful start.
  const startFlow = vi.fn(async () => true);
  const sendEvent = vi.fn();
  let flow: AuthFlow;

  beforeEach(() => {
    // The helper below reads every recorded call, so calls left from an earlier test would count
    // as answers to this one.
    vi.clearAllMocks();
    TestBed.configureTestingModule({ providers: [AuthFlow, { provide: FlowFacade, useValue: { sendEvent } }] });
    flow = TestBed.inject(AuthFlow);
    flow.flowManager = {
      injector: TestBed.inject(Injector),
      ...{
        startStep,
        startFlow,
        isFlowActive: () => true,
        // The hook passes the event straight to the handler, so the answer comes from the flow's
        // own rows.
        processHooks: (event: unknown, handler: (event: unknown) => unknown) => handler(event),
      },
    } as unknown as FlowManager;
  });

  const send = async (step: string, name: string) => {
    // The step is set directly, so a test needs no path of events leading to it.
    flow.page = { step, navigationData: {} };
    await flow.processEvent({ name });
    // The second argument of a call is the step and the third carries the transition: back on mfa
    // becomes "login Back".
    return startStep.mock.calls.map(([, to, { extras }]) => `${to} ${extras.transition}`);
  };

  it.each([
    ['loginPage', 'login', 'login Forward'],
    ['login', 'registrationFingerprintTerms', 'registrationFingerprintTerms Forward'],
    ['mfa', 'back', 'login Back'],
    ['registerDevice', 'back', 'login Back'],
    // Leaving the enrolment moves on, and some steps that move on look like a way back.
    ['registrationFingerprintTerms', 'back', 'mfa Forward'],
    ['registrationFingerprintMfa', 'finish', 'mfa Forward'],
    ['registrationOtp', 'registrationSummary', 'registrationSummary Back'],
    ['registrationUserDetails', 'registrationSummary', 'registrationSummary Forward'],
    ['forgotOtp', 'forgotSummary', 'forgotSummary Back'],
    ['forgotNotAlreadyRegistered', 'registration', 'registration Back'],
    ['forgotNoCustomer', 'cancel', 'forgotUserPassword Back'],
    ['forgotCardautolease', 'forgotListPhones', 'forgotListPhones Forward'],
    ['registrationFingerprintSummary', 'login', 'login Back'],
    ['registrationFingerprintSummary', 'terms', 'terms Forward'],
    ['registrationFingerprintTerms', 'dashboard', undefined],
    ['loginPage', 'dashboard', undefined],
    ['login', 'back', undefined],
  ])('%s answers %s with %s', async (step, event, expected) => {
    // An expected undefined means that the step has no answer to the event, so no step may start.
    expect(await send(step, event)).toEqual(expected ? [expected] : []);
    expect(startFlow).not.toHaveBeenCalled();
  });

  it.each(['login dashboard', 'mfa dashboard', 'terms confirm', 'registrationFingerprintSummary back'])(
    '%s leads to the dashboard',
    async (event) => {
      const [step, name] = event.split(' ');
      expect(await send(step, name)).toEqual([]);
      expect(startFlow.mock.calls).toEqual([['private/dashboard', 'dashboard', {}, { finish: false, extras: { transition: 'Forward' } }]]);
    },
  );

  it('hands a newcomer over to the opening of an account', async () => {
    await send('registrationOpenCif', 'nafathBiometricsAuth');
    expect([startFlow.mock.calls, sendEvent.mock.calls]).toEqual([
      [['public/onboarding/onboarding', 'onboarding']],
      [[{ name: 'nafathBiometricsAuth' }]],
    ]);
  });

  it('goes on where the other flow says, one mark at a time', () => {
    // Two marks are set at once. The flow's own order decides, not the order here: login comes
    // first, then registrationAtmIvr, and the third call finds no mark and gets the base class's
    // answer.
    Object.assign(TestBed.inject(AuthResumeService), { resumeToAtmIvr: true, resumeToLogin: true });
    expect([flow.resume({ a: 1 }), flow.resume(), flow.resume()]).toEqual([
      { name: 'login', data: { a: 1 } },
      { name: 'registrationAtmIvr', data: undefined },
      FLOW_ALLOWED,
    ]);
  });
});
