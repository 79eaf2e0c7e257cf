import { DestroyRef, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { raise } from '@framework/core/state/failures';
import { defer, type Observable, type Subscription, take } from 'rxjs';
import { IvrVerificationService } from './ivr-verification-service';

/** What the server says of a call. */
export interface CallAnswer {
  readonly ivrStatus?: string | null;
  readonly ivrTimer?: number;
  readonly ivrTimerInquire?: number;
  readonly mobileNumber?: string | null;
}

export interface CallRequests<A extends CallAnswer> {
  /** Orders a call. */
  readonly order: () => Observable<A>;
  /** Asks whether the customer has confirmed it; `ordered` is the answer to the last order. */
  readonly ask: (ordered: A | undefined) => Observable<A>;
  readonly confirmed: (answer: A) => void;
}

/**
 * The bank calls the customer, who confirms on the phone, and the screen asks until the bank knows of it.
 *
 *     readonly call = new CallBack({ order: () => …, ask: ({ ivrUniqueId }) => …, confirmed: () => … });
 *
 *     @if (call.isShown()) {
 *       <app-ivr-verification [phoneNumber]="call.phoneNumber()" (callMePress)="call.order()" (confirmPress)="call.ask()" />
 *     }
 *
 * One request is under way at a time. A failed one changes nothing, so that the customer can try again.
 */
export class CallBack<A extends CallAnswer> {
  readonly #errors = inject(ErrorHandler);
  readonly #times = inject(IvrVerificationService);
  readonly #destroyRef = inject(DestroyRef);
  readonly #isShown = signal(false);
  readonly #phoneNumber = signal<string | null | undefined>(undefined);
  #ordered?: A;
  #underWay?: Subscription;

  readonly isShown = this.#isShown.asReadonly();
  readonly phoneNumber = this.#phoneNumber.asReadonly();

  constructor(private readonly requests: CallRequests<A>) {}

  order(): void {
    this.#run(this.requests.order, (answer) => this.begin(answer));
  }

  /** For a call that came with the answer to another request. */
  begin(answer: A): void {
    this.#ordered = answer;
    this.#phoneNumber.set(answer.mobileNumber);
    this.#wait(answer);
    this.#isShown.set(true);
  }

  ask(): void {
    const { ask, confirmed } = this.requests;
    this.#run(
      () => ask(this.#ordered),
      (answer) => (answer.ivrStatus === 'CONFIRMED' ? confirmed(answer) : this.#wait(answer)),
    );
  }

  hide(): void {
    this.#isShown.set(false);
  }

  #wait({ ivrTimer: callMeTime, ivrTimerInquire: confirmTime }: A) {
    this.#times.setTimes({ callMeTime, confirmTime });
  }

  #run(request: () => Observable<A>, next: (answer: A) => void) {
    if (this.#underWay && !this.#underWay.closed) return;
    this.#underWay = defer(request)
      .pipe(take(1), takeUntilDestroyed(this.#destroyRef))
      .subscribe({ next, error: (failure) => raise(failure, this.#errors) });
  }
}
