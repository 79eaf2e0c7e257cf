import { ErrorHandler, inject, Injectable, signal } from '@angular/core';
import { AppService } from '@framework/core/application/app-service';
import { MfaAuthApi } from '@framework/core/login/sign-in-api';
import { Mfa, type MfaEx } from '@framework/core/login/sign-in-records';
import { HolderCountdown } from '@framework/core/state/countdown';
import { facade } from '@framework/core/state/facade';
import { answerTo, hasStatus, ownFailure, raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { catchError, finalize, of, Subject, type Subscription, switchMap, takeUntil, tap, throwError, type Observable } from 'rxjs';

class MfaState {
  mfaResponse = new CodeGetResponse<MfaEx>();
  allowOtp = new CodeGetResponse<boolean>();
  allowToken = new CodeGetResponse<boolean>();
  countdownMfa = new CodeGetResponse<number>();
}

/** The second factor of confirmations: whether a code is sent, when the next one may be, and whether the customer's is right. */
@Injectable({ providedIn: 'root' })
export class MfaFacade extends facade('MfaFacade', MfaState) {
  readonly #api = inject(MfaAuthApi);
  readonly #app = inject(AppService);
  readonly #countdown = new HolderCountdown(() => this.state.countdownMfa);
  readonly #left = new Subject<void>();
  readonly #asking = signal(false);
  readonly #pending = signal<MfaEx | null>(null);
  #reading?: Subscription;
  #sms?: Promise<unknown>;

  /** It isn't known yet whether the transaction needs a code: a screen must not offer to confirm without one. */
  readonly asking = this.#asking.asReadonly();
  /** What `mfaResponse` holds, also after a reset. While there is something, a transaction waits for its code. */
  readonly pending = this.#pending.asReadonly();

  getMfa(readOnly = false): void {
    const { mfaResponse, allowOtp, allowToken } = this.state;
    const holders = [mfaResponse, allowOtp, allowToken];
    for (const holder of holders) holder.clearError();
    this.#reading?.unsubscribe();
    this.#asking.set(true);
    this.#reading = (readOnly ? of(null) : this.#patch({ type: 'OTP', state: 'SENT' }).pipe(alreadySent))
      .pipe(
        switchMap(() => this.#api.getMfaAuth()),
        finalize(() => this.#asking.set(false)),
      )
      .subscribe({
        next: (answer) => {
          const { allowedTypes = [], type } = answer;
          mfaResponse.set(answer);
          this.#pending.set(answer);
          allowOtp.set(allowedTypes.includes('OTP'));
          if (allowOtp.value && type === 'OTP') this.#startCountdown();
          else if (allowOtp.value)
            this.#sendSms()
              .pipe(alreadySent)
              .subscribe({ next: () => this.#startCountdown(), error: this.#raise });
          allowToken.set(allowedTypes.includes('TOKEN'));
        },
        error: (failure) => {
          for (const holder of holders) holder.setError(failure);
          this.#raise(failure);
        },
      });
  }

  validateMFA(type: string, value: string): Observable<unknown> {
    return this.#api
      .patchMfaAuth({ body: new Mfa({ value, state: 'VALIDATED', type }) })
      .pipe(catchError((failure) => throwError(() => wrongCode(failure))));
  }

  /** For the customer, who has to wait between two codes. */
  async userRequestSmsAsync(): Promise<unknown> {
    return this.countdownMfa.value ? undefined : this.requestSmsAsync();
  }

  /** A second tap waits for the code that is on its way. */
  requestSmsAsync(): Promise<unknown> {
    this.#sms ??= answerTo(
      this.#sendSms().pipe(
        tap(() => this.#startCountdown()),
        catchError((failure) => throwError(() => wrongCode(failure))),
      ),
    ).finally(() => (this.#sms = undefined));
    return this.#sms;
  }

  /** Also cancels requests under way: a late answer would show a code entry on the next confirmation. */
  override reset(): void {
    this.#reading?.unsubscribe();
    this.#left.next();
    this.#sms = undefined;
    this.#countdown.stop();
    this.#pending.set(null);
    super.reset();
  }

  readonly #raise = (failure: unknown) => raise(failure, this.injector.get(ErrorHandler));

  #startCountdown() {
    this.#countdown.start(this.#app.getMFACooldown());
  }

  #sendSms() {
    this.#app.forceRefreshApplication();
    return this.#patch({ state: 'SENT', type: 'OTP' });
  }

  #patch(mfa: { state: string; type: string }) {
    return this.#api.patchMfaAuth({ body: new Mfa(mfa) }).pipe(takeUntil(this.#left));
  }
}

/** The server answers 409 to a second SMS within the cooldown. The first code is still valid, so that is no failure. */
export const alreadySent = <T>(call: Observable<T>): Observable<unknown> =>
  call.pipe(catchError((failure: unknown) => (hasStatus(failure, 409) ? of({}) : throwError(() => failure))));

/** Replaces the server's technical message of a 409 by the app's text for a wrong code. */
export function wrongCode(failure: unknown): unknown {
  if (!hasStatus(failure, 409)) return failure;
  const { json } = ownFailure('common.sms_error_code');
  return Object.assign(failure, { json: { ...json, message: json.messageToTranslate } });
}
