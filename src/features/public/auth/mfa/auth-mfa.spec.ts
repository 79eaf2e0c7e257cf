/*
 * Checks how the widget picks a method, asks for a finger or a code, and falls back from one to
 * the other. The template is emptied, so the tests drive inputs and form model directly and read
 * the result from the fakes. `open` creates the widget and lets it start; it then waits for the
 * token until `giveToken` delivers one, and only after that does it choose a method.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { ownFailure } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { settled } from '@framework/core/util/settled-testing';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { SmsReadFeature } from '@native/security/sms-read';
import { of, Subject, throwError } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { AuthMfaComponent } from './auth-mfa';

describe('AuthMfaComponent', () => {
  const getMfa = vi.fn();
  // `vi.clearAllMocks` drops the calls but keeps this implementation. `getMfa` gets its answer
  // anew in the setup, because one test replaces it with a failure.
  const doMfa = vi.fn(() => of({}));
  const sendEvent = vi.fn();
  const notices = { tell: vi.fn(), fail: vi.fn() };
  const setMethod = vi.fn(() => of(null));
  // `isFastLogin` is read when the widget is created, so a test has to change it before `open`.
  let login: { isFastLogin: boolean; getMfa: typeof getMfa; countDownMFA$: CodeGetResponse<number> };
  let token: Subject<string | null>;
  // Stands for the biometric prompt. `finger.observed` tells whether somebody is waiting for it.
  let finger: Subject<unknown>;

  beforeEach(() => {
    vi.clearAllMocks();
    vi.spyOn(console, 'debug').mockReturnValue();
    [token, finger] = [new Subject(), new Subject()];
    getMfa.mockReturnValue(of({}));
    login = { isFastLogin: false, getMfa, countDownMFA$: new CodeGetResponse() };
    const users = {
      ...{ isFingerprintOperative: true, hasFingerprint: true, hasAvailableFingerprint: true },
      getUserprintToken: () => token,
      // Biometrics are preferred, so a test that ends with a code shows that the widget had a
      // reason to pass them over.
      getUserLoginPreferedMethod: () => of('BIOMETRIC'),
      setUserLoginPreferedMethod: setMethod,
      setUserFingerprintPopup: () => of(null),
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: LoginFacade, useValue: login },
        { provide: UserFingerprintDataService, useValue: users },
        { provide: DeviceFacade, useValue: { deviceInfo: { uuid: 'phone-1' } } },
        { provide: FingerprintAioService, useValue: { requestBiometrics: () => finger } },
        { provide: TermsFacade, useValue: { loadTerms: vi.fn() } },
        { provide: SmsReadFeature, useValue: { isSupported: () => false, startSmsWatch: () => throwError(() => 'none') } },
        { provide: FlowFacade, useValue: { sendEvent } },
        { provide: AuthNotices, useValue: notices },
        { provide: TranslateService, useValue: { instant: (key: string) => key, stream: (key: string) => of(key) } },
        { provide: ErrorHandler, useValue: { handleError: vi.fn() } },
      ],
    }).overrideComponent(AuthMfaComponent, { set: { template: '', imports: [] } });
  });

  // The inputs, `doMfa` being a required one, are set before `detectChanges`, which runs
  // `ngOnInit`. `cancel` is subscribed to before that as well, since a failed SMS may emit it
  // during the start. Inputs passed in replace the default as a whole, so `open({})` has no
  // biometrics.
  const open = async (inputs: object = { tryShowBiometric: true }) => {
    const fixture = TestBed.createComponent(AuthMfaComponent);
    for (const [name, value] of Object.entries({ doMfa, ...inputs })) fixture.componentRef.setInput(name, value);
    const cancelled = vi.fn();
    fixture.componentInstance.cancel.subscribe(cancelled);
    fixture.detectChanges();
    await settled();
    return { widget: fixture.componentInstance, cancelled };
  };
  const giveToken = async (value: string | null) => {
    token.next(value);
    await settled();
  };

  it('asks an enrolled customer for a finger once the token is known, and hands it on', async () => {
    await open();
    // While the token is unknown there must be no prompt, no enrolment and no SMS.
    expect([finger.observed, sendEvent.mock.calls.length, getMfa.mock.calls.length]).toEqual([false, 0, 0]);
    await giveToken('secret');
    finger.next({ code: '200' });
    expect(doMfa.mock.calls).toEqual([[{ mfaType: 'FINGERPRINT', mfaValue: 'secret', uuid: 'phone-1' }]]);
  });

  // The bank knows a fingerprint of this customer, but the phone has no token for it, so a prompt
  // would have nothing to unlock.
  it('leads to the enrolment without a token', async () => {
    await open();
    await giveToken(null);
    expect([sendEvent.mock.calls, finger.observed]).toEqual([[[{ name: 'registrationFingerprintTerms' }]], false]);
  });

  it('sends a code when the finger fails, and remembers that', async () => {
    await open();
    await giveToken('secret');
    finger.error({ data: { code: -108 } });
    // The two stored methods are the one chosen at the start and the fallback. `getMfa` gets
    // `false` because the login holds no number abroad, and 'LOGIN' because that is the default
    // purpose.
    expect([notices.fail.mock.calls, getMfa.mock.calls, setMethod.mock.calls]).toEqual([
      [['public.auth.dismissed']],
      [[false, 'LOGIN']],
      [['BIOMETRIC'], ['OTP']],
    ]);
  });

  it('forgets the prompt of a customer who goes on by SMS', async () => {
    const { widget } = await open();
    await giveToken('secret');
    widget.formModel.authSections.value = 'OTP';
    // The finger succeeds too late: the change of method has already unsubscribed from the prompt,
    // so no factor is handed on.
    finger.next({ code: '200' });
    expect([doMfa.mock.calls.length, getMfa.mock.calls.length]).toEqual([0, 1]);
  });

  // `remembered` counts the stored preferences. A page without biometrics is still part of a login
  // and stores one; a fast login and a registration store none.
  it.each([
    ['a fast login', true, { tryShowBiometric: true }, 0],
    ['a page without biometrics', false, { mfaType: 'X' }, 1],
    ['a registration', false, { prelogin: true }, 0],
  ])('begins %s with a code', async (_, isFastLogin, inputs, remembered) => {
    login.isFastLogin = isFastLogin;
    await open(inputs);
    await giveToken('secret');
    expect([getMfa.mock.calls.length, setMethod.mock.calls.length, finger.observed]).toEqual([1, remembered, false]);
  });

  // `times` counts both the notices and the requests to leave. The widget is opened without
  // biometrics, so a failed SMS leaves no other method.
  it.each([
    [{ status: 500, json: null }, 1],
    // The one sent before still counts.
    [{ status: 409, json: null }, 0],
    // The phone is offline.
    [ownFailure('common.no_connection'), 0],
  ])('after the failure %j there were %s reasons to leave', async (failure, times) => {
    getMfa.mockReturnValue(throwError(() => failure));
    const { cancelled } = await open({});
    expect([notices.tell.mock.calls.length, cancelled.mock.calls.length]).toEqual([times, times]);
  });

  // With no number chosen the one abroad is used, so the first row expects `true`. In the third
  // row the chosen number differs from the one abroad, and in the last there is none abroad, so
  // both expect `false`.
  it.each([
    [true, undefined, true],
    [true, '+44 *****123', true],
    [true, '05******01', false],
    [false, '05******01', false],
  ])('asks for the code of a customer with a number abroad (%s) who has chosen %s, abroad: %s', async (has, chosen, isAbroad) => {
    const internationalPhoneNumberMasked = has ? '+44 *****123' : undefined;
    await open({ prelogin: true, phones: { hasInternationalPhone: has, internationalPhoneNumberMasked, smsOtpPhoneMasked: chosen } });
    expect(getMfa).toHaveBeenCalledWith(isAbroad, 'LOGIN');
  });
});
