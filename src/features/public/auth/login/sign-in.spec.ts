/*
 * Checks which step follows each kind of login answer, what a refusal shows, and when a PIN may be
 * sent. The requests, the position and the notices are faked, while the fingerprint service stays
 * real except for the calls that ask or tell the phone something. Each test sets the fakes first,
 * then subscribes to a login and looks at the emitted steps and at the recorded calls.
 */
import { TestBed } from '@angular/core/testing';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { ApplicationService } from '@framework/core/application/application';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { LogoutPublicApi, OauthPublicApi } from '@framework/core/login/sign-in-api';
import { ValidateLoginResponse } from '@framework/core/login/sign-in-records';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { FhpManagerService } from '@native/security/fhp-manager';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { EMPTY, of, Subject, throwError } from 'rxjs';
import { type AfterLogin, SignIn } from './sign-in';

/**
 * Shared by the tests of this file. `vi.resetAllMocks` drops calls and return values before each
 * of them, so a test that logs in with a password has to set its own answer.
 */
const postToken = vi.fn();
const danger = vi.fn();
/**
 * The fakes read this object when they are called, so a row can still change it after the setup.
 */
const phone = { hasToken: false, wasAsked: false, hasBiometrics: true };

describe('SignIn', () => {
  // A subject lets the test choose the moment when the phone answers, and look at the time before.
  let hasToken: Subject<boolean>;
  // The PIN test changes this object in place, so the service under test sees the new fields when
  // it reads them.
  let location: object;

  beforeEach(() => {
    vi.resetAllMocks();
    vi.spyOn(console, 'debug').mockReturnValue();
    hasToken = new Subject();
    location = { locationStatus: LocationStatus.ENABLED, currentLocation: { coords: { latitude: 1, longitude: 2 } } };
    TestBed.configureTestingModule({
      providers: [
        { provide: ApplicationService, useValue: { applicationResponse: new CodeGetResponse() } },
        { provide: OauthPublicApi, useValue: { postToken } },
        { provide: LogoutPublicApi, useValue: {} },
        { provide: DeviceFacade, useValue: { deviceInfo: { uuid: 'phone-1' } } },
        { provide: FhpManagerService, useValue: { setLoginAttempt: vi.fn(), setCustomerCif: vi.fn() } },
        { provide: LocationService, useFactory: () => location },
        { provide: ZuiNotificationService, useValue: { danger, hideAllNotifications: vi.fn() } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
      ],
    });
    // What it decides by itself stays: it is part of what is tested here.
    Object.assign(TestBed.inject(UserFingerprintDataService), {
      // `prepare` turns every method other than 'OTP' into 'FINGERPRINT', which is why the request
      // is expected to carry that as `lastMethod`.
      getUserLoginPreferedMethod: () => of('BIOMETRIC'),
      checkBiometrics: () => (phone.hasBiometrics ? of({}) : throwError(() => 'none')),
      hasFingerprintToken: () => hasToken,
      hasShowedFingerprintPopup: () => of(phone.wasAsked),
      setUserFingerprintPopup: () => of(null),
    });
  });

  const sms = { hasSmsOtp: true };
  const finger = { ...sms, isFingerprintOperative: true, hasAvailableFingerprint: true };
  // A row holds the bank's answer, what differs on the phone, and the step expected. With `finger`
  // and an untouched phone the proposal comes, so the step is 'registrationFingerprintTerms'; with
  // `wasAsked` set it is plain 'mfa'. `undefined` stands for a customer who may not go on.
  it.each<[string, object, Partial<typeof phone>, AfterLogin]>([
    ['a code', sms, {}, 'mfa'],
    ['no code', { skipMFA: true }, {}, 'dashboard'],
    ['new terms', { skipMFA: true, termsAndConditionsURL: 'x' }, {}, 'terms'],
    ['terms after a code', { ...sms, termsAndConditionsURL: 'x' }, {}, 'mfa'],
    ['nothing but a finger', { hasFingerprint: true }, {}, 'dashboard'],
    ['no way in', {}, {}, undefined],
    ['a finger, never proposed', finger, {}, 'registrationFingerprintTerms'],
    ['a finger, proposed before', finger, { wasAsked: true }, 'mfa'],
    ['a finger, which this phone has not', finger, { hasBiometrics: false }, 'mfa'],
    ['a finger, all places taken', { ...finger, hasAvailableFingerprint: false }, {}, 'mfa'],
    ['a finger, enrolled here', { ...finger, hasFingerprint: true }, { hasToken: true }, 'mfa'],
    ['a finger, enrolled here but off', finger, { hasToken: true }, 'reactivateFingerprint'],
  ])('after an answer with %s', (_, answer, known, expected) => {
    // The defaults come first, so a row names only what differs and nothing is left over from the
    // row before.
    Object.assign(phone, { hasToken: false, wasAsked: false, hasBiometrics: true }, known);
    postToken.mockReturnValue(of(new ValidateLoginResponse(answer)));
    const signIn = TestBed.inject(SignIn);
    // Has to run before the login. Without it biometrics count as unavailable, and the rows that
    // expect a proposal or a reactivation would end in 'mfa'.
    signIn.prepare();
    const steps: AfterLogin[] = [];
    signIn.withPassword('Sara.A', 'secret').subscribe((step) => steps.push(step));
    // The answer alone isn't enough: the user before may have had a token.
    expect(steps).toEqual([]);
    hasToken.next(phone.hasToken);
    // `forkJoin` emits when its sources have completed, so the value alone would not bring a step.
    hasToken.complete();
    expect(steps).toEqual([expected]);
    // A missing step must come with exactly one notice, and a real step with none.
    expect(danger).toHaveBeenCalledTimes(expected ? 0 : 1);
    expect(postToken.mock.calls[0][0].body.json()).toMatchObject({ uuid: 'phone-1', latitude: 1, longitude: 2, lastMethod: 'FINGERPRINT' });
  });

  // A 401 is shown with the bank's message, or with a general title if it has none. A 500 shows
  // nothing here and only reaches the subscriber.
  it.each([
    [{ status: 401, json: { code: 'mwexception', message: 'Wrong.' } }, [{ description: 'Wrong.' }]],
    [{ status: 401, json: { code: 'mwexception' } }, [{ title: 'common.error_message_unexpected' }]],
    [{ status: 500, json: null }, []],
  ])('shows the refusal %j as %j', (refusal, notices) => {
    postToken.mockReturnValue(throwError(() => refusal));
    const failed = vi.fn();
    TestBed.inject(SignIn).withPassword('Sara.A', 'wrong').subscribe({ error: failed });
    expect(failed).toHaveBeenCalledOnce();
    // `toEqual` ignores undefined properties, so a notice with just a description matches.
    expect(danger.mock.calls.map(([{ title, description }]) => ({ title, description }))).toEqual(notices);
    // The name is set before the request goes out, so a refusal has to take it back.
    expect(TestBed.inject(UserFingerprintDataService).username).toBeNull();
  });

  // The last two columns count the PINs sent and the looks for a position. With `times` 0 a notice
  // is expected instead, hence `1 - times`.
  it.each([
    ['a position', {}, 1, 0],
    ['none yet, which it looks for', { currentLocation: undefined }, 0, 1],
    ['no permission', { locationStatus: LocationStatus.MISSING_PERMISSION }, 0, 0],
  ])('sends a PIN only with a position: %s', (_, known, times, looks) => {
    const getCurrentLocation = vi.fn();
    Object.assign(location, { getCurrentLocation, ...known });
    // Completes without a value, so no next step is worked out and no notice can come from there.
    const send = vi.fn(() => EMPTY);
    TestBed.inject(UserFingerprintDataService).username = 'somebody';
    TestBed.inject(SignIn).withPin('58', '2468', send).subscribe();
    expect([send, danger, getCurrentLocation].map(({ mock }) => mock.calls.length)).toEqual([times, 1 - times, looks]);
    if (times) expect(TestBed.inject(UserFingerprintDataService).username).toBeNull();
  });
});
