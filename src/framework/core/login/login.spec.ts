/*
 * Tests countdowns, signing in and out, the end of an idle session and the codes of the second
 * factor, with mocked API classes and a fake clock. One `api` object serves as all four classes,
 * so a test sets the answer of the method it needs and counts its calls. Time moves in two ways:
 * `advanceTimersByTime` runs the ticks on its way, whereas `setSystemTime` only shifts the clock,
 * as when the phone was asleep.
 */
import { TestBed } from '@angular/core/testing';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { countdown } from '@framework/core/state/countdown';
import { CodeGetResponse } from '@framework/core/state/holder';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { of, Subject, throwError } from 'rxjs';
import { LoginFacade } from './login';
import { LoginAuthApi, LogoutPublicApi, MfaAuthApi, OauthPublicApi } from './sign-in-api';
import { MfaEx, ValidateLoginResponse } from './sign-in-records';

/**
 * Fails as soon as somebody subscribes, so tests can check the outcome in the next line.
 */
const refused = (status: number) => throwError(() => ({ status, json: { code: 'X' } }));
/**
 * Shared by all tests and cleared before each. While it is empty, the facade counts from 600
 * seconds.
 */
const application = new CodeGetResponse<{ maxInactiveInterval: number }>();
const api = { postToken: vi.fn(), postMfa: vi.fn(), getLogout: vi.fn(), getMfaAuth: vi.fn(), patchMfaAuth: vi.fn() };

beforeEach(() => {
  // Before anything is injected, so that no facade starts a real timer.
  vi.useFakeTimers();
  application.clear();
  // The mocks are shared, so answers and counts of the test before must go. It has to precede the
  // spy on the console, whose return value it would drop.
  vi.resetAllMocks();
  vi.spyOn(console, 'debug').mockReturnValue();
  TestBed.configureTestingModule({
    providers: [
      { provide: ApplicationService, useValue: { applicationResponse: application } },
      ...[OauthPublicApi, LoginAuthApi, LogoutPublicApi, MfaAuthApi].map((provide) => ({ provide, useValue: api })),
    ],
  });
});
afterEach(() => vi.useRealTimers());

describe('countdown', () => {
  // Collects what the countdown emits and marks its completion, so that a countdown that never
  // ends can be told from one that does.
  const seen = (seconds: number | undefined) => {
    const values: (number | 'end')[] = [];
    countdown(seconds).subscribe({ next: (left) => values.push(left), complete: () => values.push('end') });
    return values;
  };

  // Zero is still emitted before the end, while an undefined start ends without any value.
  it.each([
    [3, [3, 2, 1, 0, 'end']],
    [0, [0, 'end']],
    [undefined, ['end']],
  ])('from %s', (seconds, expected) => {
    const values = seen(seconds);
    vi.advanceTimersByTime(10_000);
    expect(values).toEqual(expected);
  });

  it('counts the time that the phone was asleep', () => {
    const values = seen(60);
    vi.advanceTimersByTime(1000);
    vi.setSystemTime(Date.now() + 50_000);
    vi.advanceTimersByTime(1000);
    // One second, then 50 asleep, then another: 52 of 60 are gone, and the next tick says 8
    // instead of 58.
    expect(values).toEqual([60, 59, 8]);
  });
});

describe('LoginFacade', () => {
  let login: LoginFacade;
  const logout = vi.fn();
  // The seconds until the warning and until the logout. The first is 30 less than the second and
  // stops at 0.
  const times = () => [login.maxInactiveIntervalWarningCountdown.value, login.maxInactiveIntervalCountdown.value];
  beforeEach(() => {
    login = TestBed.inject(LoginFacade);
    logout.mockReset();
    login.onLogout.subscribe(logout);
  });

  // `skipMFA` signs the customer in although an SMS code would be possible. A fingerprint alone
  // asks for no second step, but a soft token does.
  it.each([
    [{ skipMFA: true, hasSmsOtp: true }, true],
    [{ hasFingerprint: true }, true],
    [{ skipMFA: false }, false],
    [{ hasSoftToken: true }, false],
  ])('with the answer %j is signed in: %s', (answer, signedIn) => {
    // Starts from the opposite, so that the answer has to change the value in every row.
    login.setLogged(!signedIn);
    api.postToken.mockReturnValue(of(new ValidateLoginResponse(answer)));
    login.doLogin({ username: 'a', password: 'b' }, 'OTP').subscribe();
    expect(login.logged.value).toBe(signedIn);
    expect(TestBed.inject(AppService).getRefreshApplication()).toBe(true);
    expect(api.postToken.mock.calls[0][0].body.json()).toMatchObject({
      type: 'FULL',
      grant_type: 'password',
      requestSms: false,
      username: 'a',
    });
  });

  it('hands a refusal on with a blank code', () => {
    api.postToken.mockReturnValue(refused(401));
    const failure = vi.fn();
    login.doSoftLoginPhone({ username: '05', password: 'b' }).subscribe({ error: failure });
    // The code "X" from the server is blanked, and the blank also stands at the top level, next to
    // the unchanged status.
    expect(failure).toHaveBeenCalledWith({ status: 401, code: ' ', json: { code: ' ' } });
  });

  it('makes the customer wait when the server says that a code was sent already, but never longer than the first wait', () => {
    TestBed.inject(AppService).setMFACooldown(60_000);
    const waitAfter = (status: number) => {
      api.postMfa.mockReturnValue(refused(status));
      login.getMfa(false).subscribe({ error: vi.fn() });
      return login.countDownMFA$.value;
    };
    // A 500 starts no countdown. A 409 means that a code is on its way, so the wait of 60,000
    // milliseconds begins.
    expect([waitAfter(500), waitAfter(409)]).toEqual([undefined, 60]);
    vi.advanceTimersByTime(20_000);
    // The second 409 doesn't begin the wait again: 20 of the 60 seconds have passed, and 40
    // remain.
    expect(waitAfter(409)).toBe(40);
  });

  it('signs out after a time without answers, once', () => {
    // When the time is over, even a failing request must not keep the customer signed in, unlike a
    // logout that the customer asks for.
    api.getLogout.mockReturnValue(refused(500));
    login.setLogged(true);
    expect(times()).toEqual([570, 600]);
    vi.advanceTimersByTime(300_000);
    login.refreshMaxInactiveIntervalCountdown();
    expect(times()).toEqual([570, 600]);
    vi.advanceTimersByTime(580_000);
    // Counted from the renewal after 300 seconds and not from the sign-in: 600 less 580 leaves 20,
    // and the warning has been at 0 for ten seconds.
    expect(times()).toEqual([0, 20]);
    vi.advanceTimersByTime(60_000);
    // Signing out goes on in promises after the last tick, hence the polling.
    return expect
      .poll(() => [logout.mock.calls.length, api.getLogout.mock.calls.length, login.logged.value, ...times()])
      .toEqual([1, 1, false, null, null]);
  });

  it('is not kept signed in by an answer that arrives after a long sleep', () => {
    api.getLogout.mockReturnValue(of({}));
    login.setLogged(true);
    vi.setSystemTime(Date.now() + 601_000);
    // The clock is past the end, but no tick has noticed yet. The answer must not renew the
    // session in this gap, and neither must the one after the tick.
    login.refreshMaxInactiveIntervalCountdown();
    vi.advanceTimersByTime(1000);
    login.refreshMaxInactiveIntervalCountdown();
    expect([times()[1], api.getLogout.mock.calls.length]).toEqual([0, 1]);
  });

  // The customer asks after 595 seconds, and the session would end at 600. An answer at 609 still
  // counts and starts anew, with 599 left one second later. After an hour it is too late.
  it.each([
    [609_000, 0, 599],
    [3_600_000, 1, 0],
  ])('waits for the answer to a customer who asked in time to stay, but not for long: %s', (now, logouts, left) => {
    // The logout is never answered, so the countdown is still at 0 and not yet cleared when the
    // test looks.
    api.getLogout.mockReturnValue(new Subject());
    login.setLogged(true);
    const start = Date.now();
    vi.advanceTimersByTime(595_000);
    const answer = new Subject<object>();
    login.extendSession(answer).subscribe(() => login.refreshMaxInactiveIntervalCountdown());
    vi.advanceTimersByTime(5000);
    vi.setSystemTime(start + now);
    answer.next({});
    answer.complete();
    vi.advanceTimersByTime(1000);
    expect([api.getLogout.mock.calls.length, times()[1]]).toEqual([logouts, left]);
  });

  it('takes a new interval with the next answer', () => {
    login.setLogged(true);
    application.set({ maxInactiveInterval: 300 });
    vi.advanceTimersByTime(1000);
    // The new interval doesn't touch the countdown that is running. Only the next answer starts
    // one from 300.
    expect(times()[1]).toBe(599);
    login.refreshMaxInactiveIntervalCountdown();
    expect(times()[1]).toBe(300);
  });

  it('stays signed in when the server refuses the logout, unless it has ended the session, and sends one for two taps', async () => {
    login.setLogged(true);
    const answer = new Subject<never>();
    api.getLogout.mockReturnValue(answer);
    // Both taps wait for the same request, so a single refusal has to reach both. The handlers are
    // attached before it comes.
    const taps = [login.doLogout(), login.doLogout()].map((tap) => expect(tap).rejects.toBe('refused'));
    answer.error('refused');
    await Promise.all(taps);
    expect([api.getLogout.mock.calls.length, login.logged.value]).toEqual([1, true]);

    // With a 401 the session is gone on the server already, so staying signed in would be
    // pointless.
    api.getLogout.mockReturnValue(refused(401));
    await login.doLogout();
    expect(login.logged.value).toBe(false);
  });

  it('signs out after ten seconds without an answer; a late one does not reach the next customer', async () => {
    const late = new Subject<object>();
    api.getLogout.mockReturnValue(late);
    login.setLogged(true);
    void login.doLogout();
    const forced = expect(login.tryDoLogout()).rejects.toThrow();
    // The async variant lets promises settle between the timers, which the logout depends on.
    await vi.advanceTimersByTimeAsync(9000);
    expect(login.logged.value).toBe(true);
    await vi.advanceTimersByTimeAsync(1000);
    await forced;
    login.setLogged(true);
    // Answers the request of the customer before. The new sign-in must survive it, and `onLogout`
    // must not fire a second time.
    late.next({});
    await vi.advanceTimersByTimeAsync(0);
    expect([login.logged.value, logout.mock.calls.length]).toEqual([true, 1]);
  });
});

describe('MfaFacade', () => {
  let mfa: MfaFacade;
  // Each request for a change as its state and type, in the order sent.
  const sent = () => api.patchMfaAuth.mock.calls.map(([{ body }]) => `${body.state} ${body.type}`);
  const answer = (type: string, ...allowedTypes: string[]) => of(new MfaEx({ type, allowedTypes }));
  beforeEach(() => {
    mfa = TestBed.inject(MfaFacade);
    // 60.9 seconds show as 60, since only whole ones are counted.
    TestBed.inject(AppService).setMFACooldown(60_900);
    api.patchMfaAuth.mockReturnValue(of({}));
  });

  // With a token as the current type but codes allowed, two requests go out instead of one.
  // Reading only sends nothing, and where no code is allowed no countdown starts.
  it.each([
    [false, answer('OTP', 'OTP'), ['SENT OTP'], true, false, 60],
    [false, answer('TOKEN', 'OTP', 'TOKEN'), ['SENT OTP', 'SENT OTP'], true, true, 60],
    [true, answer('TOKEN', 'TOKEN'), [], false, true, undefined],
  ])('read only: %s', (readOnly, read, requests, otp, token, seconds) => {
    api.getMfaAuth.mockReturnValue(read);
    mfa.getMfa(readOnly);
    expect(sent()).toEqual(requests);
    expect([mfa.allowOtp.value, mfa.allowToken.value, mfa.countdownMfa.value]).toEqual([otp, token, seconds]);
  });

  it('lets the customer ask for another code after a while, and asks once for two taps', async () => {
    api.getMfaAuth.mockReturnValue(answer('OTP', 'OTP'));
    mfa.getMfa(true);
    await mfa.userRequestSmsAsync();
    // The first read has started the wait, so asking within it resolves quietly without sending.
    expect(sent()).toEqual([]);
    vi.advanceTimersByTime(60_000);
    const pending = new Subject<object>();
    api.patchMfaAuth.mockReturnValue(pending);
    // The second tap comes while the first request is pending, and must not send another. The
    // answer starts the wait again at 60.
    const taps = [mfa.userRequestSmsAsync(), mfa.userRequestSmsAsync()];
    pending.next({});
    await Promise.all(taps);
    expect([sent(), mfa.countdownMfa.value]).toEqual([['SENT OTP'], 60]);
  });

  it.each([
    [409, 'common.sms_error_code'],
    [500, undefined],
  ])('explains the refusal %s of a code with %s', (status, messageToTranslate) => {
    api.patchMfaAuth.mockReturnValue(refused(status));
    const failure = vi.fn();
    mfa.validateMFA('OTP', '1234').subscribe({ error: failure });
    // Only a 409 gets a text of its own. Other refusals go on without one.
    expect(failure.mock.lastCall?.[0].json.messageToTranslate).toBe(messageToTranslate);
  });

  it('drops what is under way when it is reset', () => {
    const read = new Subject<MfaEx>();
    api.getMfaAuth.mockReturnValue(read);
    mfa.getMfa();
    expect(mfa.asking()).toBe(true);
    mfa.reset();
    expect(mfa.asking()).toBe(false);
    // The read began before the reset, so its answer belongs to a step that was left and must not
    // fill the facade again.
    read.next(new MfaEx({ type: 'OTP', allowedTypes: ['OTP'] }));
    expect([mfa.mfaResponse.value, mfa.allowOtp.value, mfa.countdownMfa.value]).toEqual([undefined, undefined, undefined]);
  });
});
