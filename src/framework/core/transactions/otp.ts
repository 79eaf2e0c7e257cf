/*
 * Gets one-time codes sent and checked, and lets screens follow whether a code is needed, how it
 * may come and how long the last one blocks the next. The first `getMfa$` reads the customer's MFA
 * data, holds it and goes on to `requestSMS`, which starts the countdown; later calls find the
 * data held and go straight there. The streams derive from three holders, which `reset` empties
 * together.
 */
import { inject } from '@angular/core';
import { AppService } from '@framework/core/application/app-service';
import { MfaAuthApi } from '@framework/core/login/sign-in-api';
import { Mfa, type MfaEx } from '@framework/core/login/sign-in-records';
import { HolderCountdown } from '@framework/core/state/countdown';
import { CodeGetResponse } from '@framework/core/state/holder';
import { catchError, defer, map, type Observable, of, switchMap, tap, throwError } from 'rxjs';
import { alreadySent, wrongCode } from './mfa';
import type { OperationRecord } from './transaction-road';

export interface OneTimeCode {
  readonly mfaValue: string;
  readonly mfaType: string;
}

/** The one-time codes of one kind of transaction: they are asked for when one is created that isn't ready. */
export class OtpFacade {
  readonly #api = inject(MfaAuthApi);
  readonly #app = inject(AppService);
  readonly #countdownMFA = new CodeGetResponse<number>();
  readonly #mfaData = new CodeGetResponse<MfaEx>();
  readonly #transactionModel = new CodeGetResponse<OperationRecord>();
  readonly #countdown = new HolderCountdown(() => this.#countdownMFA);

  /**
   * A record without a state counts as not ready, so it requires a code too.
   */
  readonly requiredMFA$ = this.#transactionModel.valueNotNull$.pipe(map(({ state }) => state !== 'READY'));
  readonly countdownMFA$ = this.#countdownMFA.toSecureResponse();
  readonly hasSmsOtp$ = this.#allows('OTP');
  readonly hasSoftToken$ = this.#allows('TOKEN');
  readonly mobileNumber$ = this.#mfaData.valueNotNull$.pipe(
    map(({ mobileSelected }) => mobileSelected ?? ''),
    catchError(() => of('')),
  );

  setTransactionModel(model: OperationRecord | null | undefined): void {
    this.#transactionModel.set(model);
  }

  /** Asks for a code, unless the last one is too fresh. */
  getMfa$(): Observable<unknown> {
    return defer(() => {
      this.#app.forceRefreshApplication();
      if (this.#mfaData.value) return this.requestSMS();
      return this.#api.getMfaAuth().pipe(
        tap((data) => this.#mfaData.set(data)),
        switchMap(() => this.requestSMS()),
      );
    });
  }

  requestSMS(force = false): Observable<unknown> {
    return defer(() => {
      // With the data held and, say, 42 seconds left, the caller gets an empty answer and nothing
      // is sent. At 0, or with `force`, the request goes out.
      if (this.#mfaData.value && !force && this.#countdownMFA.value) return of({});
      this.#app.forceRefreshApplication();
      return this.#api.patchMfaAuth({ body: new Mfa({ state: 'SENT' }) }).pipe(
        alreadySent,
        tap(() => {
          // Reached only if the request succeeds or `alreadySent` turns its failure into an
          // answer. A failure that gets through starts no countdown, so it doesn't delay the next
          // try.
          const cooldown = this.#app.getMFACooldown();
          if (cooldown !== undefined) console.debug('Start countdown from', Math.floor(cooldown / 1000));
          this.#countdown.start(cooldown);
        }),
      );
    });
  }

  validateMFA({ mfaValue: value, mfaType: type }: OneTimeCode): Observable<unknown> {
    return this.#api
      .patchMfaAuth({ body: new Mfa({ value, state: 'VALIDATED', type }) })
      .pipe(catchError((failure) => throwError(() => wrongCode(failure))));
  }

  reset(): void {
    // Stopped first, because it writes to one of the holders that are emptied next.
    this.#countdown.stop();
    for (const holder of [this.#countdownMFA, this.#mfaData, this.#transactionModel]) holder.clear();
  }

  /**
   * A missing list gives false, and so does a failure, after which the stream ends.
   */
  #allows(type: string) {
    return this.#mfaData.valueNotNull$.pipe(
      map(({ allowedTypes }) => !!allowedTypes?.includes(type)),
      catchError(() => of(false)),
    );
  }
}
