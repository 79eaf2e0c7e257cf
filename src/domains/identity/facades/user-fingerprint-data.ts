import { inject, Injectable } from '@angular/core';
import {
  FINGER_TOKEN_KEY,
  FINGERPRINT_POPUP_PROPOSED_KEY,
  FINGERPRINT_USERS_KEY,
  MfaMethod,
  PREFERRED_MFA_METHOD_KEY,
} from '@domains/common/models/app-constants';
import { CodeStorageService } from '@framework/core/device/storage';
import { type ValidateLoginResponse } from '@framework/core/login/sign-in-records';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { SecureStorageFeature } from '@native/storage/secure-storage';
import { catchError, defer, firstValueFrom, map, type Observable, of, switchMap, throwError } from 'rxjs';
import { readRecord } from './stored-record';

interface UserEntry {
  readonly [FINGERPRINT_POPUP_PROPOSED_KEY]?: boolean;
  readonly [PREFERRED_MFA_METHOD_KEY]?: MfaMethod;
  /** Earlier versions kept it here. */
  readonly [FINGER_TOKEN_KEY]?: string;
}
type Users = Record<string, UserEntry | undefined>;
type Answer = Pick<
  ValidateLoginResponse,
  'isFingerprintOperative' | 'hasAvailableFingerprint' | 'hasFingerprint' | 'hasSmsOtp' | 'hasSoftToken'
>;

/** Where the phone's protected storage has a user's token. It is kept in a record, because a token of digits would come back as a number. */
const tokenKey = (user: string) => `${FINGER_TOKEN_KEY}-${user}`;

/**
 * What the phone knows of each user who has signed in on it: the token that fingerprint login presents to the bank, whether it
 * was proposed, and the second factor last chosen. All of it is about the current `username`; without one nothing is written.
 */
@Injectable({ providedIn: 'root' })
export class UserFingerprintDataService {
  readonly #storage = inject(CodeStorageService);
  readonly #secure = inject(SecureStorageFeature);
  readonly #biometrics = inject(FingerprintAioService);
  #username: string | null = null;
  /** One after the other, since each write renews the whole record. */
  #lastTurn: Promise<unknown> = this.#moveTokens();

  // What the last login answer and the phone say of the current user.
  isFingerprintOperative = false;
  hasAvailableFingerprint = false;
  hasFingerprint = false;
  hasFingerprintTokenFlag = false;
  reactivateFingerprintModalShowed = false;

  get username(): string | null {
    return this.#username;
  }
  set username(name: string | null | undefined) {
    this.#username = name?.toLowerCase() || null;
  }

  /** Fails where fingerprint login can't work: without a sensor, or without a safe place for the token. */
  checkBiometrics(): Observable<unknown> {
    const unavailable = { data: { code: -101 } };
    return this.#secure.isSupported().pipe(
      catchError(() => throwError(() => unavailable)),
      switchMap(() => this.#biometrics.isAvailable()),
    );
  }

  /** Fails when the phone doesn't keep it. */
  setUserFingerprintToken(token: string): Observable<unknown> {
    return this.#inTurn(null, (user) => this.#keepToken(user, token));
  }

  removeUserFingerprintToken(): Observable<unknown> {
    return this.#inTurn(null, async (user) =>
      (await this.#readToken(user)) ? firstValueFrom(this.#secure.removeItem(tokenKey(user))) : null,
    );
  }

  getUserprintToken(): Observable<string | null> {
    return this.#inTurn(null, (user) => this.#readToken(user));
  }

  hasFingerprintToken(): Observable<boolean> {
    return this.getUserprintToken().pipe(map((token) => !!token));
  }

  setUserFingerprintPopup(proposed: boolean): Observable<unknown> {
    return this.#change({ [FINGERPRINT_POPUP_PROPOSED_KEY]: proposed });
  }

  hasShowedFingerprintPopup(): Observable<boolean> {
    return this.#read().pipe(map((entry) => !!entry[FINGERPRINT_POPUP_PROPOSED_KEY]));
  }

  setUserLoginPreferedMethod(method: MfaMethod): Observable<unknown> {
    return this.#change({ [PREFERRED_MFA_METHOD_KEY]: method });
  }

  getUserLoginPreferedMethod(): Observable<MfaMethod> {
    return this.#read().pipe(map((entry) => entry[PREFERRED_MFA_METHOD_KEY] || MfaMethod.OTP));
  }

  setFingerprintLoginResponseData({ isFingerprintOperative, hasAvailableFingerprint, hasFingerprint }: Answer): void {
    this.isFingerprintOperative = !!isFingerprintOperative;
    this.hasAvailableFingerprint = !!hasAvailableFingerprint;
    this.hasFingerprint = !!hasFingerprint;
  }

  fingerIsTheOnlyAvailableMethod({ hasFingerprint, hasSmsOtp, hasSoftToken }: Answer): boolean {
    return !!hasFingerprint && this.hasFingerprintTokenFlag && !hasSmsOtp && !hasSoftToken;
  }

  neverUserFingerprint(): boolean {
    return !this.reactivateFingerprintModalShowed && !this.hasFingerprintTokenFlag;
  }

  hasFingerprintButNotActive({ hasFingerprint }: Answer): boolean {
    return this.hasFingerprintTokenFlag && !hasFingerprint && !this.reactivateFingerprintModalShowed;
  }

  /** Runs after the operations before it. Without a current user it answers `without`, since screens wait for an answer. */
  #inTurn<T>(without: T, act: (user: string) => Promise<T>): Observable<T> {
    return defer(() => {
      const user = this.username;
      const turn = this.#lastTurn.then(() => (user ? act(user) : without));
      this.#lastTurn = turn.catch(() => undefined);
      return turn;
    });
  }

  #read(): Observable<UserEntry> {
    return this.#inTurn<UserEntry>({}, async (user) => entryOf(await this.#readUsers(), user));
  }

  #change(change: UserEntry): Observable<unknown> {
    return this.#inTurn<unknown>(null, async (user) => {
      const users = await this.#readUsers();
      return this.#writeUsers({ ...users, [user]: { ...entryOf(users, user), ...change } });
    });
  }

  async #readUsers(): Promise<Users> {
    return (await readRecord<Users>(this.#storage, FINGERPRINT_USERS_KEY)) ?? {};
  }

  /** What it holds are conveniences. No customer is kept from signing in because they can't be stored. */
  async #writeUsers(users: Users): Promise<void> {
    await this.#storage
      .setItem(FINGERPRINT_USERS_KEY, JSON.stringify(users))
      .catch((error: unknown) => console.warn('The preferences for signing in can not be stored.', error));
  }

  #keepToken(user: string, token: string): Promise<unknown> {
    return firstValueFrom(this.#secure.setItem(tokenKey(user), { [FINGER_TOKEN_KEY]: token }));
  }

  async #readToken(user: string): Promise<string | null> {
    // A phone without the storage has no token either; the wrapper has logged why.
    const kept = this.#secure.getItem<UserEntry | undefined>(tokenKey(user)).pipe(catchError(() => of(undefined)));
    return (await firstValueFrom(kept))?.[FINGER_TOKEN_KEY] || null;
  }

  /** Moves old tokens to the secure storage. A token is a login factor, so it leaves the plain record even if that fails. */
  async #moveTokens(): Promise<void> {
    const users = await this.#readUsers();
    const plain = Object.entries(users).filter(([, entry]) => entry instanceof Object && FINGER_TOKEN_KEY in entry);
    if (!plain.length) return;
    for (const [user, entry] of plain) {
      const token = entry![FINGER_TOKEN_KEY];
      if (token) await this.#keepToken(user, token).catch((error: unknown) => console.warn('A fingerprint token was given up.', error));
    }
    const cleared = plain.map(([user, entry]) => {
      const { [FINGER_TOKEN_KEY]: _token, ...rest } = entry!;
      return [user, rest] as const;
    });
    await this.#writeUsers({ ...users, ...Object.fromEntries(cleared) });
  }
}

/** A user may be called "constructor". */
const entryOf = (users: Users, user: string): UserEntry => (Object.hasOwn(users, user) && users[user]) || {};
