/*
 * Drives the polling facade with fake timers and an API whose status requests stay open until a
 * test answers them. A helper builds the facade, begins a check and returns the means to move the
 * clock, answer a poll and read the stored errors. The timers must be faked before that helper
 * runs, because it already starts the interval. Times in the tests count from that start.
 */
import { TestBed } from '@angular/core/testing';
import { saidNothing } from '@framework/core/transactions/outcome';
import { of, Subject } from 'rxjs';
import { NafathBiometricsPublicApi } from '../api/nafath-biometrics-public';
import { NafathBiometricAuthFacade } from './nafath-biometric-auth-facade';

function start(number = '42') {
  const polls: { query: object; answer: Subject<object> }[] = [];
  const api = {
    postNafathBiometricsPublic: () => of({ number }),
    // Records the request and returns its own subject, so the length of polls is the number of
    // requests sent.
    getNafathBiometricsPublic: ({ query }: { query: object }) => polls[polls.push({ query, answer: new Subject() }) - 1].answer,
  };
  TestBed.configureTestingModule({ providers: [{ provide: NafathBiometricsPublicApi, useValue: api }] });
  const nafath = TestBed.inject(NafathBiometricAuthFacade);
  const errors: unknown[] = [];
  // Has to come before the check begins: the new request answers synchronously, so an empty number
  // sets its error during the next call.
  nafath.nafathBiometricsStatusResponse.errorNotNull$.subscribe((error) => errors.push(error));
  nafath.getNafathBiometrics();
  return {
    ...{ nafath, polls, errors },
    /** How many polls there have been after so many more seconds. */
    pollsAfter: (seconds: number) => (vi.advanceTimersByTime(seconds * 1000), polls.length),
    // Completes as an HTTP reply does; exhaustMap ignores further ticks while a request is open.
    answer(status: string | undefined, poll = polls.length - 1) {
      polls[poll].answer.next({ status });
      polls[poll].answer.complete();
    },
  };
}

describe('polling Nafath', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('asks every five seconds, one request at a time, until the status is final', () => {
    const { nafath, pollsAfter, answer } = start();
    // Polls at 5 s. The tick at 10 s is skipped because that request is still open at 12 s; once
    // answered, the next tick, at 15 s, asks again.
    expect([pollsAfter(4.9), pollsAfter(0.1), pollsAfter(7)]).toEqual([0, 1, 1]);
    answer('PENDING');
    expect([pollsAfter(2.9), pollsAfter(0.1)]).toEqual([1, 2]);
    answer('SUCCESS');
    expect(pollsAfter(60)).toBe(2);
    expect(nafath.nafathBiometricsStatusResponse.value?.status).toBe('SUCCESS');
  });

  // EXPIRED isn't among the known statuses and undefined is read as an empty one, so both fail
  // like the refusal with code 400.
  it.each(['a refusal', 'EXPIRED', undefined])('ends with one stored error after %s, and can start again', (status) => {
    const { nafath, polls, errors, pollsAfter, answer } = start();
    pollsAfter(5);
    if (status === 'a refusal') polls[0].answer.error({ status: 400 });
    else answer(status);
    expect([pollsAfter(60), errors.length]).toEqual([1, 1]);
    nafath.getNafathBiometrics();
    expect(pollsAfter(5)).toBe(2);
  });

  it('goes on after a lost answer, at once if told to, and never asks twice', () => {
    const { nafath, polls, pollsAfter, answer } = start();
    const { failure } = nafath.nafathBiometricsStatusResponse;
    pollsAfter(5);
    polls[0].answer.error({ status: 0 });
    expect([failure(), pollsAfter(4.9), pollsAfter(0.1)]).toEqual([{ status: 0 }, 1, 2]);
    polls[1].answer.error({ status: 0 });
    pollsAfter(2);
    // Replaces the timer as well as asking now. At 12 s the third poll goes out, and the fourth
    // follows at 17 s, not at 15 s as the old interval would have had it.
    nafath.starLoadBiometricsStatusByInterval(true);
    expect([failure(), polls.length]).toEqual([undefined, 3]);
    answer('PENDING');
    expect([pollsAfter(4.9), pollsAfter(0.1)]).toEqual([3, 4]);
    answer('SUCCESS');
    expect(pollsAfter(60)).toBe(4);
  });

  it('takes 20 seconds of silence for a lost answer, and asks again', () => {
    const { errors, pollsAfter } = start();
    expect([pollsAfter(24.9), errors]).toEqual([1, []]);
    // The poll sent at 5 s times out at 25 s, when a tick is due too. Whichever comes first, there
    // are two polls by 30 s.
    expect([pollsAfter(5.1), errors.map(saidNothing)]).toEqual([2, [true]]);
  });

  it('takes an answer without a number for an error', () => {
    const { errors, pollsAfter } = start('');
    expect([pollsAfter(60), errors.length]).toEqual([0, 1]);
  });

  it.each([
    ['getNafathBiometrics', 2],
    ['reset', 1],
  ] as const)('drops the run and its answer at %s', (member, polls) => {
    const { nafath, pollsAfter, answer } = start();
    pollsAfter(5);
    nafath[member]();
    // Answers the poll of the dropped run. Its SUCCESS must not be stored for the new check or
    // after the reset.
    answer('SUCCESS', 0);
    expect(nafath.nafathBiometricsStatusResponse.value).toBeUndefined();
    expect(pollsAfter(5)).toBe(polls);
  });

  // The first query carries force and _dob as undefined, which toEqual treats as absent. After
  // ERROR the check is closed, so no forced question follows.
  it.each([
    ['PENDING', [{}, { force: true, _dob: '1990-03-01' }]],
    ['ERROR', [{}]],
  ])('by force waits for the poll under way, whose answer is %s', (status, queries) => {
    const { nafath, polls, pollsAfter, answer } = start();
    pollsAfter(5);
    nafath.loadNafathBiometricStatusByForce('1990-03-01');
    answer(status);
    pollsAfter(60);
    expect(polls.map(({ query }) => query)).toEqual(queries);
  });
});
