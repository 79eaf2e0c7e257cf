/*
 * Drives the onboarding facade over a stub connection that answers by path name, and checks which
 * refusal stream, value or failure comes out. start() wires the stub, subscribes to the refusal
 * streams and then runs one retrieval, so a test begins with that retrieval finished unless it
 * handed in an answer that is still pending. The heard list keeps the order of events, and the
 * sent map keeps the last body for each path name.
 */
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { type ApiRequest } from '@framework/connection/request';
import { ownFailure } from '@framework/core/state/failures';
import { isObservable, of, Subject, throwError } from 'rxjs';
import { OnboardingFacade } from './onboarding-facade';

/**
 * These are plain subjects that replay nothing, so start() has to subscribe to them before it
 * begins the retrieval.
 */
const REFUSALS = [
  'onboardingDetailsError$',
  'restrictedError$',
  'idTypeRestrictedSndOaoError$',
  'occupationRestrictedError$',
  'occupationRestrictedSndOaoError$',
  'nationalAddressError$',
] as const;
const refusal = (nativeCode?: number | string) => throwError(() => ({ json: { nativeCode } }));

/** The bank answers by the last word of a path: as given here, or with what it was sent. */
function start(given: Record<string, unknown> = {}) {
  // What a test gives is spread last and so replaces a default of the same name.
  const answers: Record<string, unknown> = { retrieve_session: { adult: true }, reference: { enrollmentReference: '77' }, ...given };
  const sent = new Map<string, unknown>();
  const request = ({ url, body }: ApiRequest) => {
    // Empty parts are skipped, so a trailing slash doesn't hide the name.
    const name = url.split('/').findLast(Boolean)!;
    sent.set(name, body);
    // An observable is handed out as it is, which lets a test fail or delay a step. A step without
    // a given answer echoes its body, so the application travels on through the chain.
    return isObservable(answers[name]) ? answers[name] : of({ json: answers[name] ?? body });
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request } },
    ],
  });
  const onboarding = TestBed.inject(OnboardingFacade);
  onboarding.iqama = '2234567890';
  const heard: string[] = [];
  for (const stream of REFUSALS) onboarding[stream].subscribe(() => heard.push(stream));
  onboarding.getOnlineAccountOpeningDetailsRequest().subscribe({ next: () => heard.push('applicant'), error: () => heard.push('failure') });
  return { onboarding, heard, sent, answers };
}

describe('OnboardingFacade', () => {
  // The code alone doesn't decide: 9087 means a restriction from elm_info, an address problem from
  // retrieve_party_info and a plain failure from retrieve_session. The text '9088' shows that
  // codes are compared as numbers.
  it.each<[string, number | string | undefined, string[]]>([
    ['retrieve_session', '9088', ['idTypeRestrictedSndOaoError$', 'failure']],
    ['retrieve_session', 9087, ['failure']],
    ['retrieve_party_info', 9087, ['nationalAddressError$']],
    ['reference', undefined, ['onboardingDetailsError$']],
    ['elm_info', 9087, ['restrictedError$']],
    ['elm_info', 9086, ['occupationRestrictedError$']],
    ['elm_info', 9085, ['occupationRestrictedSndOaoError$']],
    ['elm_info', undefined, ['onboardingDetailsError$']],
    ['risk', 9087, ['onboardingDetailsError$']],
    ['blacklist', undefined, ['onboardingDetailsError$']],
  ])('tells a refusal of %s with %s as %j', (step, code, expected) => {
    const { onboarding, heard } = start({ [step]: refusal(code) });
    expect(heard).toEqual(expected);
    expect(onboarding.onlineAccountOpeningDetailsDraft).toBeNull();
  });

  // An offline failure has to pass through the catches of the chain and reach the subscriber
  // without any refusal stream firing.
  it.each(['retrieve_party_info', 'elm_info', 'risk', 'blacklist'])('takes %s for no refusal if the phone was offline', (step) => {
    expect(start({ [step]: throwError(() => ownFailure('common.no_connection')) }).heard).toEqual(['failure']);
  });

  it.each([
    ['retrieve_party_info', 'nationalAddressError$'],
    ['elm_info', 'onboardingDetailsError$'],
    ['risk', 'onboardingDetailsError$'],
  ])('never goes on with an empty application from %s', (step, told) => {
    expect(start({ [step]: {} }).heard).toEqual([told]);
  });

  // The echoed answers carry no idType, so the typed 2234567890 decides: its leading 2 gives 0002.
  it('loads a missing reference, and takes the kind of ID from the typed number where the answer has none', () => {
    const { onboarding, heard, sent } = start();
    expect(heard).toEqual(['applicant']);
    expect(sent.get('elm_info')).toMatchObject({ enrollmentReference: '77' });
    expect(sent.get('blacklist')).toMatchObject({ idType: '0002' });
    expect(onboarding.isSaudi).toBe(false);
  });

  it('asks nothing more about a minor', () => {
    const { heard, sent } = start({ retrieve_session: { adult: false } });
    expect([heard, [...sent.keys()]]).toEqual([['applicant'], ['retrieve_session']]);
  });

  // The risk answer is held back in a subject, so the reset falls between the request and its
  // answer.
  it('drops what is under way at a reset', () => {
    const late = new Subject();
    const { onboarding, heard } = start({ risk: late });
    onboarding.reset();
    late.next({ json: { adult: true } });
    expect([heard, onboarding.highRiskResponse.value, onboarding.onlineAccountOpeningDetailsDraft]).toEqual([[], undefined, null]);
  });

  it('takes "too soon for another code" as sent only for the number that got the last one', () => {
    const { onboarding, answers } = start();
    const outcomes: string[] = [];
    const ask = (mobile: string) =>
      onboarding.requestOtp(mobile).subscribe({ next: () => outcomes.push('sent'), error: () => outcomes.push('failed') });
    ask('555000111');
    // The stub looks its answers up at each request, so this change applies to the calls that
    // follow.
    answers['requestOTP'] = throwError(() => ({ status: 409 }));
    ask('555000111');
    ask('555000222');
    expect(outcomes).toEqual(['sent', 'sent', 'failed']);
  });

  it('takes a mobile check without a result for a yes, and empties the flag of the last one', () => {
    const { onboarding } = start({ validateMobileNumber: {} });
    onboarding.updateDraft({ tahaqoqVerificationFlag: 'N' });
    onboarding.validateMobileNumber().subscribe();
    expect(onboarding.validMobileNumberResponse.value?.validationResult).toBe('Y');
    expect(onboarding.onlineAccountOpeningDetailsDraft?.tahaqoqVerificationFlag).toBeUndefined();
  });

  // The echoed body has no cif, so the chain breaks before a deposit account is asked for.
  it('takes an answer without an account for a failure, after which a new code can be had', () => {
    const { onboarding } = start();
    const error = vi.fn();
    onboarding.createCIFAndAccount().subscribe({ error });
    expect(error).toHaveBeenCalledOnce();
    expect([onboarding.createAccountResponse.value, onboarding.countdownOtp.value]).toEqual([undefined, 0]);
  });
});
