/*
 * Exercises three facades against hand-made stubs, with the browser, the error handler and the
 * logout as spies. Terms requests are answered through subjects the tests keep, so a test decides
 * when and in what order replies arrive; the fingerprint and device calls answer synchronously.
 * The stubs live at module level and are shared, while the facades come from the TestBed set up
 * before each test. The device tests also record the facade's event streams in an array, which
 * shows both what happened and in what order.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TermsPublicApi } from '@domains/common/api/content';
import { TermsAndConditionsResponse } from '@domains/common/models/terms';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { TrustedDeviceListResponse, TrustedDeviceTransaction } from '@domains/settings/models/user-settings';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { SessionEnd } from '@framework/connection/session-end';
import { LoginFacade } from '@framework/core/login/login';
import { ownFailure } from '@framework/core/state/failures';
import { CodeLanguageService } from '@framework/i18n/language';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { of, Subject, throwError } from 'rxjs';
import { FingerPrivateApi } from '../api/finger-private';
import { MultipleMobileFingerprintUnregistration } from '../models/finger';
import { FingerprintFacade } from './fingerprint-facade';
import { RegisteredDevicesFacade } from './registered-devices-facade';
import { TermsFacade } from './terms-facade';

const terms = vi.fn();
const opened = vi.fn((_url: string) => of({}));
const finger = {
  postMultipleUnregistration: vi.fn(),
  getMultipleUnregistrationById: vi.fn(() => of({})),
  patchMultipleUnregistrationById: vi.fn(),
};
const users = { getRemoveTrustedDevice: vi.fn(), postRemoveTrustedDevice: vi.fn(), patchRemoveTrustedDeviceById: vi.fn() };
/**
 * Stands in for Angular's ErrorHandler and also serves as the error callback of the subscriptions
 * below. A failure reported by both routes would therefore count twice, which is what the exact
 * call counts guard against.
 */
const handleError = vi.fn();
const doLogout = vi.fn(async () => undefined);

beforeEach(() => {
  // Forgets recorded calls but keeps implementations, so a value given with mockReturnValue
  // outlives its test. A test that depends on a reply has to set it itself.
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: {} },
      { provide: ErrorHandler, useValue: { handleError } },
      { provide: TermsPublicApi, useValue: { postTermsPublic: terms } },
      { provide: SystemBrowserFeature, useValue: { open: opened } },
      { provide: FingerPrivateApi, useValue: finger },
      { provide: UsersPrivateApi, useValue: users },
      { provide: LoginFacade, useValue: { doLogout } },
    ],
  });
});

describe('TermsFacade', () => {
  const answers: Subject<TermsAndConditionsResponse>[] = [];
  // Emits without completing, so the subject stays open after its reply. The index is the order of
  // asking: 0 is the first request since the test began.
  const answer = (index: number, termsAndConditionsUrl: string) =>
    answers[index].next(new TermsAndConditionsResponse({ termsAndConditionsUrl }));
  const asked = () => terms.mock.calls.map(([{ body }]) => body.purpose);

  beforeEach(() => {
    answers.length = 0;
    // push returns the new length, so subtracting 1 gives the subject just added: the first
    // request makes length 1 and gets answers[0].
    terms.mockImplementation(() => answers[answers.push(new Subject()) - 1]);
  });

  it('asks once for each purpose and language, until a logout', () => {
    const [facade, language] = [TestBed.inject(TermsFacade), TestBed.inject(CodeLanguageService)];
    facade.loadTerms('LOGIN');
    answer(0, 'login-en');
    language.currentLanguageCode = 'ar';
    facade.loadTerms('LOGIN');
    answer(1, 'login-ar');
    language.currentLanguageCode = 'en';
    facade.loadTerms('LOGIN');
    // Three loads make two requests, because the return to English is served from what was kept.
    // The holder must go back to login-en as well, not stay on the Arabic document that arrived
    // last.
    expect([asked(), facade.termsResponse.value?.termsAndConditionsUrl]).toEqual([['LOGIN', 'LOGIN'], 'login-en']);
    // The end of the session drops the kept documents, so the same purpose and language is asked
    // for a third time.
    TestBed.inject(SessionEnd).next();
    facade.loadTerms('LOGIN');
    expect(asked().length).toBe(3);
  });

  it('opens the document of its purpose whatever else is loading, once for two taps', () => {
    const facade = TestBed.inject(TermsFacade);
    facade.openTerms('LOGIN');
    facade.openTerms('LOGIN');
    facade.loadTerms('FATCA');
    // FATCA has index 1 only because the second tap on LOGIN sent no request. The replies come in
    // reverse order on purpose: the late LOGIN answer must still open its own document, yet must
    // not displace FATCA, the last one asked for, in the holder.
    answer(1, 'fatca');
    answer(0, 'login');
    expect([opened.mock.calls, facade.termsResponse.value?.termsAndConditionsUrl]).toEqual([[['login']], 'fatca']);
  });

  // Four requests are needed here, since neither an error nor an empty address may be kept as an
  // answer. Two empty addresses arrive, one for a load and one for a tap, but a single no_document
  // failure is expected.
  it('says when there is no document, and asks again for the next tap', () => {
    const facade = TestBed.inject(TermsFacade);
    facade.openTerms('LOGIN');
    answers[0].error('offline');
    facade.loadTerms('LOGIN');
    answer(1, '');
    facade.openTerms('LOGIN');
    answer(2, '');
    facade.openTerms('LOGIN');
    answer(3, 'login');
    expect(opened).toHaveBeenCalledOnce();
    // Polled because the failures may reach the handler after the current call stack. The returned
    // promise keeps the test open until then.
    return expect.poll(() => handleError.mock.calls).toEqual([['offline'], [ownFailure('common.no_document')]]);
  });
});

describe('FingerprintFacade', () => {
  const created = (id: string) => of(new MultipleMobileFingerprintUnregistration({ id, state: 'READY' }));

  it('removes one phone after the removal of all was given up', () => {
    const facade = TestBed.inject(FingerprintFacade);
    // The replies are used in order: the first start gets the transaction 'all', the second gets
    // 'one'.
    finger.postMultipleUnregistration.mockReturnValueOnce(created('all')).mockReturnValueOnce(created('one'));
    facade.startUnregisterAllDevices().subscribe({ error: handleError });
    expect(facade.isUnregistringAllDevices).toBe(true);
    facade.startUnregisterDevice(7).subscribe({ error: handleError });
    expect(facade.isUnregistringAllDevices).toBe(false);
    finger.patchMultipleUnregistrationById.mockReturnValue(
      of(new MultipleMobileFingerprintUnregistration({ id: 'one', state: 'SUCCESS' })),
    );
    facade.finishUnregisterDevice().subscribe({ error: handleError });
    // The confirmation must carry the id of the newer transaction. Sending 'all' here would remove
    // every phone although the user had changed to a single one.
    expect(finger.patchMultipleUnregistrationById.mock.calls.map(([{ params }]) => params.id)).toEqual(['one']);
  });

  it('takes a confirmation that failed for a failure', async () => {
    const facade = TestBed.inject(FingerprintFacade);
    const errors: unknown[] = [];
    finger.postMultipleUnregistration.mockReturnValue(created('1'));
    // The request itself succeeds and the failure is only in the state, so the facade has to turn
    // FAILED into an error: no value stored, one error in the holder.
    finger.patchMultipleUnregistrationById.mockReturnValue(of(new MultipleMobileFingerprintUnregistration({ id: '1', state: 'FAILED' })));
    facade.startUnregisterDevice(7).subscribe({ error: handleError });
    facade.finishUnregisterDeviceResponse.errorNotNull$.subscribe((error) => errors.push(error));
    facade.finishUnregisterDevice().subscribe({ error: handleError });
    expect([facade.finishUnregisterDeviceResponse.value, errors.length]).toEqual([undefined, 1]);
    await expect.poll(() => handleError).toHaveBeenCalledOnce();
  });
});

describe('RegisteredDevicesFacade', () => {
  const trustedDevices = [{ uuid: 'this', currentDevice: true }, { uuid: 'other' }];
  const transaction = (state: string, devices = trustedDevices) =>
    of(new TrustedDeviceTransaction({ id: '1', state, trustedDevices: devices }));
  let facade: RegisteredDevicesFacade;
  const events: string[] = [];

  beforeEach(() => {
    facade = TestBed.inject(RegisteredDevicesFacade);
    // The array is shared by the tests, so it is emptied in place before the new facade's streams
    // are subscribed to.
    events.length = 0;
    facade.unregistrationCreated$.subscribe(() => events.push('created'));
    facade.unregistrationConfirmed$.subscribe(() => events.push('confirmed'));
    facade.unregistrationCancelled$.subscribe(() => events.push('cancelled'));
    users.getRemoveTrustedDevice.mockReturnValue(of(new TrustedDeviceListResponse({ trustedDevices })));
  });

  // The last column is the number of logouts expected. 'all' includes the entry with currentDevice
  // and gives 1; 'other' leaves the phone in use alone and gives 0.
  it.each([
    ['all', trustedDevices, 1],
    ['other', [trustedDevices[1]], 0],
  ])('removes %s, and signs out whoever removed the phone in use', (wanted, devices, logouts) => {
    users.postRemoveTrustedDevice.mockReturnValue(transaction('MFA', devices));
    users.patchRemoveTrustedDeviceById.mockReturnValue(transaction('SUCCESS', devices));
    facade.startUnregistration(wanted).subscribe({ error: handleError });
    // The device list hasn't been loaded yet, so the removal has to wait. It is created once
    // loadDevices supplies the devices to choose from.
    expect(events).toEqual([]);
    facade.loadDevices();
    expect([events, facade.transacIsMFAReady]).toEqual([['created'], true]);
    expect(users.postRemoveTrustedDevice.mock.calls[0][0].body.trustedDevices.map(({ uuid }: { uuid: string }) => uuid)).toEqual(
      devices.map(({ uuid }) => uuid),
    );
    facade.confirmUnregistration().subscribe({ error: handleError });
    // A second confirmation of a finished removal must send nothing: the patch count stays 1 and
    // 'confirmed' is heard once.
    facade.confirmUnregistration().subscribe({ error: handleError });
    expect([events, users.patchRemoveTrustedDeviceById.mock.calls.length]).toEqual([['created', 'confirmed'], 1]);
    // The promise isn't awaited, so the logout has to be called before finish first yields, or the
    // next line would count 0.
    void facade.finish();
    expect(doLogout).toHaveBeenCalledTimes(logouts);
  });

  it('confirms and cancels only what is there, and nothing that failed', async () => {
    let shown: unknown;
    facade.unregisteredDevices$.subscribe((devices) => (shown = devices.length));
    // With no transaction yet, confirming and cancelling must do nothing. Neither may add an event
    // or an error, as the later counts of one event and two errors would show.
    facade.confirmUnregistration().subscribe({ error: handleError });
    facade.cancelUnregistration().subscribe({ error: handleError });
    facade.loadDevices();
    users.postRemoveTrustedDevice.mockReturnValue(transaction('READY'));
    facade.startUnregistration('all').subscribe({ error: handleError });
    expect([events, shown]).toEqual([['created'], 2]);
    // The two replies serve the confirmation and then the cancellation: one fails by its state,
    // the other by a thrown error. Both must reach handleError without an event.
    users.patchRemoveTrustedDeviceById.mockReturnValueOnce(transaction('FAILED')).mockReturnValueOnce(throwError(() => 'offline'));
    facade.confirmUnregistration().subscribe({ error: handleError });
    facade.cancelUnregistration().subscribe({ error: handleError });
    await expect.poll(() => handleError).toHaveBeenCalledTimes(2);
    users.patchRemoveTrustedDeviceById.mockReturnValue(transaction('CANCELLED'));
    // A failed cancellation leaves the transaction in place, so it can be tried again. Success
    // then empties the list shown, from 2 devices to 0.
    facade.cancelUnregistration().subscribe({ error: handleError });
    expect([events, shown]).toEqual([['created', 'cancelled'], 0]);
  });
});
