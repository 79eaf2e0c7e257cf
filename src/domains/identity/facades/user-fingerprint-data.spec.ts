/*
 * Exercises the facade that keeps a user's fingerprint token, popup flag and preferred second
 * factor, against two in-memory maps: one for plain storage, one for secure storage. The facade is
 * created by the first `store()` call of a test and starts moving old tokens at that moment, so a
 * test fills the maps and sets `hasSecureStorage` before it. Later `store()` calls in the same
 * test get the same instance and merely switch its user. `kept()` shows what really reached plain
 * storage.
 */
import { TestBed } from '@angular/core/testing';
import { CodeStorageService } from '@framework/core/device/storage';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { SecureStorageFeature } from '@native/storage/secure-storage';
import { defer, firstValueFrom, forkJoin, of, throwError } from 'rxjs';
import { UserFingerprintDataService } from './user-fingerprint-data';

const KEY = 'fingerprintUsers';

describe('UserFingerprintDataService', () => {
  let plain: Map<string, unknown>;
  let secure: Map<string, unknown>;
  let hasSecureStorage: boolean;
  // `defer` looks at `hasSecureStorage` on subscription, so a test can switch the storage off
  // after the providers are set up. When it is off, `act` doesn't run and the map stays untouched.
  const guarded = <T>(act: () => T) => defer(() => (hasSecureStorage ? of(act()) : throwError(() => ({ code: '403' }))));

  const store = (username?: string) => {
    const users = TestBed.inject(UserFingerprintDataService);
    users.username = username;
    return users;
  };
  const kept = () => JSON.parse(String(plain.get(KEY)));

  beforeEach(() => {
    [plain, secure, hasSecureStorage] = [new Map(), new Map(), true];
    // The facade warns when it has to give up a token, which the run without secure storage
    // provokes.
    vi.spyOn(console, 'warn').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        {
          provide: CodeStorageService,
          useValue: {
            getItem: async (key: string) => plain.get(key) ?? null,
            setItem: async (key: string, value: unknown) => plain.set(key, value),
          },
        },
        {
          provide: SecureStorageFeature,
          useValue: {
            isSupported: () => guarded(() => true),
            // An absent key fails with 404 rather than giving undefined, so the facade has to turn
            // that error into null.
            getItem: (key: string) => (secure.has(key) ? guarded(() => secure.get(key)) : throwError(() => ({ code: '404' }))),
            setItem: (key: string, value: unknown) => guarded(() => secure.set(key, value)),
            removeItem: (key: string) => guarded(() => secure.delete(key)),
          },
        },
        { provide: FingerprintAioService, useValue: { isAvailable: () => of({ code: '200' }) } },
      ],
    });
  });

  it('keeps what was written at once, and users apart whatever they are called', async () => {
    const users = store('Constructor');
    expect(await firstValueFrom(forkJoin([users.hasShowedFingerprintPopup(), users.getUserLoginPreferedMethod()]))).toEqual([false, 'OTP']);
    // These start together on purpose. Both preferences live in one record that is rewritten
    // whole, so without the facade's queue the second write could start from the old record and
    // lose `fingerprintPopupProposed`.
    await firstValueFrom(
      forkJoin([
        users.setUserFingerprintPopup(true),
        users.setUserLoginPreferedMethod('BIOMETRIC'),
        users.setUserFingerprintToken('12345'),
      ]),
    );
    store('ali');
    await firstValueFrom(users.setUserLoginPreferedMethod('OTP'));
    expect(kept()).toEqual({
      constructor: { fingerprintPopupProposed: true, preferedMfaLoginMethod: 'BIOMETRIC' },
      ali: { preferedMfaLoginMethod: 'OTP' },
    });
    expect(await firstValueFrom(users.getUserprintToken())).toBeNull();
    // Names are lowercased, so this is the user who began as "Constructor", and the token 12345 is
    // found again, still as a string.
    store('CONSTRUCTOR');
    expect(await firstValueFrom(users.getUserprintToken())).toBe('12345');
    await firstValueFrom(users.removeUserFingerprintToken());
    expect([await firstValueFrom(users.hasFingerprintToken()), secure.size]).toEqual([false, 0]);
  });

  it.each([true, false])('takes the tokens out of an old record; the safe storage works: %s', async (works) => {
    // With true the token "old" moves to secure storage and can be read; with false it is lost.
    // Both runs must leave the plain record without it, and omar's empty entry as it was.
    hasSecureStorage = works;
    plain.set(KEY, JSON.stringify({ sara: { fingerToken: 'old', preferedMfaLoginMethod: 'BIOMETRIC' }, omar: {} }));
    const users = store('Sara');
    expect(await firstValueFrom(users.getUserprintToken())).toBe(works ? 'old' : null);
    expect(kept()).toEqual({ sara: { preferedMfaLoginMethod: 'BIOMETRIC' }, omar: {} });
  });

  it('answers without a user, and writes nothing', async () => {
    const users = store();
    const answers = [users.setUserFingerprintPopup(true), users.setUserFingerprintToken('x'), users.getUserLoginPreferedMethod()];
    // The two writes answer null and the method falls back to OTP, so `forkJoin` completes instead
    // of hanging.
    expect(await firstValueFrom(forkJoin(answers))).toEqual([null, null, 'OTP']);
    expect([plain.size, secure.size]).toEqual([0, 0]);
  });

  it('begins anew over a record that can not be read', async () => {
    plain.set(KEY, 'no json');
    await firstValueFrom(store('sara').setUserFingerprintPopup(true));
    expect(kept()).toEqual({ sara: { fingerprintPopupProposed: true } });
  });

  it('takes a phone without safe storage for one without biometrics', async () => {
    // The sensor stub still answers 200, so the -101 can come only from the failed storage check.
    hasSecureStorage = false;
    await expect(firstValueFrom(store().checkBiometrics())).rejects.toEqual({ data: { code: -101 } });
  });
});
