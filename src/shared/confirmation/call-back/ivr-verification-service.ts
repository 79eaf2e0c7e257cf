import { Injectable, type Provider } from '@angular/core';
import { countdown } from '@framework/core/state/countdown';
import { concat, defer, type Observable, of, ReplaySubject, switchMap, takeWhile } from 'rxjs';

/** Seconds to wait for the next call, and until the bank may be asked about this one. */
export interface IvrTimes {
  readonly callMeTime?: number;
  readonly confirmTime?: number;
}

/** How long the customer has to wait between the steps of a call-back. The pages of a feature share one. */
@Injectable()
export class IvrVerificationService {
  readonly #times = new ReplaySubject<IvrTimes>(1);

  readonly freezeTime$ = this.#times.asObservable();
  readonly callMeFreezeTime$ = this.#countdown('callMeTime');
  readonly confirmFreezeTime$ = this.#countdown('confirmTime');

  /** Starts both anew, wherever they are shown. */
  setTimes(times: IvrTimes): void {
    this.#times.next(times);
  }

  /** The seconds down to 1, then null. */
  #countdown(time: keyof IvrTimes): Observable<number | null> {
    return defer(() => this.#times).pipe(
      switchMap(({ [time]: seconds }) => concat(countdown(seconds).pipe(takeWhile((left) => left > 0)), of(null))),
    );
  }
}

/** For the routes of a feature that shows call-backs. */
export const provideIvrVerification = (): Provider[] => [IvrVerificationService];
