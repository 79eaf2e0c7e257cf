/*
 * Tests FullLogin with its outer services stubbed, while the login facade and the fingerprint
 * decisions stay real. One table pairs a login answer and the state of the phone with the expected
 * flow events, another pairs failures with the expected notices. The events list records what is
 * sent directly as well as what sendEventAfter decides. The hasToken subject holds a login back
 * until the test releases it, which shows that nothing is decided too early.
 */
import { TestBed } from '@angular/core/testing';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { ApplicationService } from '@framework/core/application';
import { CodeGetResponse } from '@framework/core/holder';
import { LogoutPublicApi, OauthPublicApi } from '@framework/core/sign-in-api';
import { ValidateLoginResponse } from '@framework/core/sign-in-records';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { FhpManagerService } from '@native/fhp-manager';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { type Observable, of, Subject, throwError } from 'rxjs';
import { FullLogin } from './full-login';

const postToken = vi.fn();
const danger = vi.fn();
/**
 * Read by the stubs when they are called. hasBiometrics has to be set before FullLogin is created,
 * since its constructor already asks for it.
 */
const phone = { hasToken: false, wasAsked: false, hasBiometrics: true };

describe('FullLogin', () => {
  let events: string[];
  let hasToken: Subject<boolean>;

  // The answer is prepared before FullLogin is first injected and used, so callers must have set
  // the phone's state by then.
  const send = (answer: ConstructorParameters<typeof ValidateLoginResponse>[0]) => {
    postToken.mockReturnValue(of(new ValidateLoginResponse(answer)));
    const login = TestBed.inject(FullLogin);
    login.send('Sara.A', 'secret');
    return login;
  };

  beforeEach(() => {
    // The mocks above are shared by all cases, so calls and answers of the previous one must go,
    // or the counts below would be wrong.
    vi.resetAllMocks();
    // Stubbed after the reset, which would otherwise undo it. FullLogin logs here when the phone
    // has no biometrics.
    vi.spyOn(console, 'debug').mockReturnValue();
    events = [];
    const users = {
      getUserLoginPreferedMethod: () => of('BIOMETRIC'),
      checkBiometrics: () => (phone.hasBiometrics ? of({}) : throwError(() => 'none')),
      hasFingerprintToken: () => hasToken,
      hasShowedFingerprintPopup: () => of(phone.wasAsked),
      setUserFingerprintPopup: () => of(null),
    };
    // Writes 'stays' when no event is decided and 'failed' on an error. The decision runs before
    // its own result is pushed, so an event sent from within it comes first: a finger never
    // proposed gives 'registrationFingerprintTerms', then 'stays'.
    const activeFlow = {
      sendEvent: ({ name }: FlowEvent) => events.push(name),
      sendEventAfter: (request: Observable<unknown>, decide: (answer: unknown) => FlowEvent | undefined) =>
        request.subscribe({ next: (answer) => events.push(decide(answer)?.name ?? 'stays'), error: () => events.push('failed') }),
    };
    const location = { locationStatus: LocationStatus.ENABLED, currentLocation: { coords: { latitude: 1, longitude: 2 } } };
    TestBed.configureTestingModule({
      providers: [
        FullLogin,
        { provide: ApplicationService, useValue: { applicationResponse: new CodeGetResponse() } },
        { provide: OauthPublicApi, useValue: { postToken } },
        { provide: LogoutPublicApi, useValue: {} },
        { provide: FlowFacade, useValue: activeFlow },
        { provide: FingerprintFacade, useValue: { deviceUUID: { value: 'phone-1' }, setHasFingerprint: vi.fn() } },
        { provide: FhpManagerService, useValue: { setLoginAttempt: vi.fn(), setCustomerCif: vi.fn() } },
        { provide: LocationService, useValue: location },
        { provide: ZuiNotificationService, useValue: { danger, hideAllNotifications: vi.fn() } },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
      ],
    });
    // Its own decisions are part of what is tested here.
    Object.assign(TestBed.inject(UserFingerprintDataService), users);
    // The stub reads this variable only when called, so it may be filled after the stubs are in
    // place.
    hasToken = new Subject();
  });

  const sms = { hasSmsOtp: true };
  const finger = { ...sms, isFingerprintOperative: true, hasAvailableFingerprint: true };
  // Each row holds a title, the login answer, what differs on the phone, and the expected events.
  it.each<[string, object, Partial<typeof phone>, string[]]>([
    ['a code', sms, {}, ['mfa']],
    ['no code', { skipMFA: true }, {}, ['dashboard']],
    ['new terms', { skipMFA: true, termsAndConditionsURL: 'x' }, {}, ['terms']],
    ['terms after a code', { ...sms, termsAndConditionsURL: 'x' }, {}, ['mfa']],
    ['nothing but a finger', { hasFingerprint: true }, {}, ['dashboard']],
    ['no way in', {}, {}, ['stays']],
    ['a finger, never proposed', finger, {}, ['registrationFingerprintTerms', 'stays']],
    ['a finger, proposed before', finger, { wasAsked: true }, ['mfa']],
    ['a finger, which this phone has not', finger, { hasBiometrics: false }, ['mfa']],
    ['a finger, all places taken', { ...finger, hasAvailableFingerprint: false }, {}, ['mfa']],
    ['a finger, enrolled here', { ...finger, hasFingerprint: true }, { hasToken: true }, ['mfa']],
    ['a finger, enrolled here but off', finger, { hasToken: true }, ['stays']],
  ])('after an answer with %s', (_, answer, known, expected) => {
    // The defaults are written back first, because the object is shared and an earlier row would
    // leak into this one.
    Object.assign(phone, { hasToken: false, wasAsked: false, hasBiometrics: true }, known);
    const login = send(answer);
    // The login has answered already, but FullLogin joins it with the token question, which is
    // still open.
    expect(events).toEqual([]);
    hasToken.next(phone.hasToken);
    // forkJoin emits only once its sources have completed, so the value alone would not be enough.
    hasToken.complete();
    expect(events).toEqual(expected);
    // Both conditions are needed: 'no way in' stays without a token, and 'enrolled here' has a
    // token but goes on to the code.
    expect(login.asksToReactivate()).toBe(phone.hasToken && expected[0] === 'stays');
    // Only the empty answer is refused with a notice. The fingerprint rows that stay do so
    // silently.
    expect(danger).toHaveBeenCalledTimes(Object.keys(answer).length ? 0 : 1);
    // The preferred method is stubbed as 'BIOMETRIC', and FullLogin turns whatever isn't 'OTP'
    // into 'FINGERPRINT'.
    expect(postToken.mock.calls[0][0].body.json()).toMatchObject({ uuid: 'phone-1', latitude: 1, longitude: 2, lastMethod: 'FINGERPRINT' });
  });

  // A 401 with a code gets an empty title, one without a code the general title, and a 500 no
  // notice from here.
  it.each([
    [{ status: 401, json: { code: 'X', message: 'Wrong.' } }, [{ title: '', description: 'Wrong.' }]],
    [{ status: 401, json: { message: 'Wrong.' } }, [{ title: 'common.error_message_unexpected', description: 'Wrong.' }]],
    [{ status: 500, json: null }, []],
  ])('shows the refusal %j as %j', (failure, notices) => {
    postToken.mockReturnValue(throwError(() => failure));
    TestBed.inject(FullLogin).send('Sara.A', 'wrong');
    // The token subject never answers in this test; forkJoin fails as soon as one source does.
    expect(events).toEqual(['failed']);
    expect(danger.mock.calls.map(([{ title, description }]) => ({ title, description }))).toEqual(notices);
    // The name is set before the request goes out, so null shows that the refusal took it back.
    expect(TestBed.inject(UserFingerprintDataService).username).toBeNull();
  });
});
