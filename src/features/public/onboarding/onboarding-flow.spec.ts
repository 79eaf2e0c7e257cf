/*
 * Checks where the onboarding flow goes when a step receives an event. A helper builds a fresh
 * flow with a faked manager, sends one event and boils the result down to a short text, such as
 * 'iqama Back' or 'ends resumeToLogin'. The first test compares such texts for chosen pairs, and
 * the second sends 'finish' and 'back' to every step of the flow. No view is rendered.
 */
import { Injector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { AuthResumeService } from '@framework/core/login/device-facades';
import { type FlowManager } from '@framework/flows/flow-manager';
import { PublicOnboardingFlowNames } from '@shell/navigation/public-flow-names';
import { OnboardingFlow } from './onboarding-flow';

/** What follows an event: a step with its transition, or the end of the flow with the marks that it leaves. */
async function outcome(step: string, name: string, facade: object = {}) {
  // The second test calls this many times, so the module is reset here and not between tests;
  // otherwise marks set by one event would show up in the next result.
  TestBed.resetTestingModule().configureTestingModule({
    providers: [
      OnboardingFlow,
      { provide: OnboardingFacade, useValue: { validateIqamaResponse: {}, createAccountResponse: {}, ...facade } },
    ],
  });
  const flow = TestBed.inject(OnboardingFlow);
  let result: string | undefined;
  // Starting a step or finishing the flow just writes down the result. If neither happens, it
  // stays undefined and the comparison fails.
  flow.flowManager = {
    injector: TestBed.inject(Injector),
    isFlowActive: () => true,
    processHooks: (event: unknown, handler: (event: unknown) => unknown) => handler(event),
    startStep: (_: unknown, to: string, { extras }: { extras: { transition: string } }) => (result = `${to} ${extras.transition}`),
    finishFlow: () => {
      // Each property with a truthy value counts as a mark, so an unexpected second one would show
      // in the text as well.
      const marks = Object.entries(TestBed.inject(AuthResumeService)).filter(([, isSet]) => isSet);
      result = ['ends', ...marks.map(([mark]) => mark)].join(' ');
    },
  } as unknown as FlowManager;
  flow.page = { step, navigationData: {} };
  await flow.processEvent({ name });
  return result;
}

describe('OnboardingFlow', () => {
  // The fourth entry is spread over the stubbed facade, which by default has no validated iqama
  // and no account. So 'back' from createLogin leads to purposeDetails, but to callback once
  // createAccountResponse has a value.
  it.each<[string, string, string, object?]>([
    ['products', 'nafathBiometricsAuth', 'nafathBiometricsAuth Forward'],
    ['products', 'registration', 'ends resumeToRegistration'],
    ['iqama', 'createLogin', 'ends resumeToAtmIvr'],
    ['hasCredentials', 'confirm', 'ends resumeToForgotPassword'],
    ['termsConditions', 'back', 'iqama Back', { validateIqamaResponse: { value: {} } }],
    ['termsConditions', 'back', 'ends resumeToLogin'],
    ['nafathBiometricsAuth', 'back', 'ends'],
    ['personalDetails', 'back', 'ends resumeToLogin'],
    ['occupationDetails', 'back', 'personalDetails Back', { isSaudi: true }],
    ['occupationDetails', 'back', 'homeCountryDetails Back'],
    ['tahqoqMobileError', 'createLogin', 'createLogin Back'],
    ['tahqoqError', 'confirm', 'callback Forward'],
    ['createLogin', 'back', 'purposeDetails Back'],
    ['createLogin', 'back', 'callback Back', { createAccountResponse: { value: {} } }],
    ['callback', 'back', 'createLogin Back'],
    ['success', 'back', 'ends resumeToLogin'],
  ])('%s answers %s with: %s', async (step, event, expected, facade) => {
    expect(await outcome(step, event, facade)).toBe(expected);
  });

  it('can be left by both icons on every step, and closes to the login unless the applicant has hardly begun', async () => {
    // Leaving at one of these steps sets no mark. A step missing from the list is expected to give
    // 'ends resumeToLogin'.
    const toLastAuthStep = [
      'products',
      'visitCentre',
      'eWalletDisabled',
      'iqama',
      'hasCredentials',
      'noNationalAddress',
      'nafathBiometricsAuth',
    ];
    for (const step of PublicOnboardingFlowNames.publicOnboarding.steps) {
      expect(await outcome(step, 'finish'), step).toBe(toLastAuthStep.includes(step) ? 'ends' : 'ends resumeToLogin');
      // The bar splits the whole pattern: the text starts with 'ends' or closes with 'Back'.
      // 'callback Back' matches, 'callback Forward' doesn't.
      expect(await outcome(step, 'back'), step).toMatch(/^ends|Back$/);
    }
  });
});
