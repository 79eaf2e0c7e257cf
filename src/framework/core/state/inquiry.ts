import { computed, DestroyRef, effect, ErrorHandler, inject, linkedSignal, type Signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { isEqual } from 'es-toolkit/predicate';
import { concat, defer, EMPTY, finalize, ignoreElements, type Observable, of, Subject, type Subscription, switchMap, take } from 'rxjs';
import { raise } from './failures';

export interface InquiryOptions<Q, A> {
  /** All that the answer depends on, read from signals or fields and compared by content. Null or undefined: nothing to ask. */
  readonly question: () => Q | null | undefined;
  readonly request: (question: Q) => Observable<A>;
  /** For what is typed: a new question forgets the answer, but is sent only by `ask` and `whenAnswered`. */
  readonly onDemand?: boolean;
  /** Runs once for each answer that counts, before those who wait for it go on. */
  readonly answered?: (answer: A, question: Q) => void;
  /** In place of the application's notice. */
  readonly failed?: (failure: unknown) => void;
  /** An answer for which this is false, such as "nothing found", is shown, but asked for again like a failed one. */
  readonly isFinal?: (answer: A) => boolean;
}

type State<A> =
  | { readonly status: 'unasked' | 'pending' }
  | { readonly status: 'answered'; readonly answer: A }
  | { readonly status: 'failed'; readonly failure: unknown };

/**
 * An answer that belongs to its question: a fee to its amount, a bank to its IBAN, a list to the choice above it. It is gone the
 * moment the question changes, and a late answer to an earlier question is dropped. It ends with the component that makes it.
 *
 *     readonly fee = new Inquiry({ question: () => this.form.frequency.value, request: (frequency) => this.#orders.fee(frequency) });
 *     proceed() {
 *       this.#activeFlow.sendEventAfter(this.fee.whenAnswered().pipe(switchMap((fee) => this.#post(fee))), { name: 'confirm' });
 *     }
 */
export class Inquiry<Q, A> {
  readonly #options: InquiryOptions<Q, A>;
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  readonly #question = computed(() => this.#options.question() ?? undefined, { equal: isEqual });
  readonly #state = linkedSignal<Q | undefined, State<A>>({ source: this.#question, computation: () => ({ status: 'unasked' }) });
  readonly #requestEnded = new Subject<void>();
  #request?: Subscription;

  /** Of the present question only. */
  readonly answer: Signal<A | undefined> = computed(() => {
    const state = this.#state();
    return state.status === 'answered' ? state.answer : undefined;
  });
  readonly failure: Signal<unknown> = computed(() => {
    const state = this.#state();
    return state.status === 'failed' ? state.failure : undefined;
  });
  readonly pending = computed(() => this.#state().status === 'pending');
  /** It has its answer, or there is nothing to ask. */
  readonly settled = computed(() => this.#question() === undefined || this.#state().status === 'answered');

  constructor(options: InquiryOptions<Q, A>) {
    this.#options = options;
    effect(() => {
      this.#question();
      untracked(() => {
        if (this.#state().status !== 'unasked') return;
        this.#request?.unsubscribe();
        if (!options.onDemand) this.ask();
      });
    });
  }

  /** Sends the question, unless its answer is there or on its way. */
  ask(): void {
    untracked(() => {
      const [question, state] = [this.#question(), this.#state()];
      if (question === undefined || state.status === 'pending') return;
      if (state.status === 'answered' && (this.#options.isFinal?.(state.answer) ?? true)) return;
      this.#send(question);
    });
  }

  /**
   * For Proceed: the answer to the present question, asked for if need be. Ends without a value when there is no question, when
   * it changes meanwhile, or when the request fails, which has been told already.
   */
  whenAnswered(): Observable<A> {
    return defer(() => {
      const question = this.#question();
      this.ask();
      const ended: Observable<void> = this.pending() ? this.#requestEnded : of(undefined);
      return ended.pipe(
        take(1),
        switchMap(() => {
          const state = this.#state();
          return state.status === 'answered' && question === this.#question() ? of(state.answer) : EMPTY;
        }),
      );
    });
  }

  #send(question: Q): void {
    const { request, answered, failed = (failure) => raise(failure, this.#errors) } = this.#options;
    this.#request?.unsubscribe();
    const pending: State<A> = { status: 'pending' };
    this.#state.set(pending);
    /** False when the question has changed since. */
    const end = (state: State<A>) => {
      const counts = this.#state() === pending;
      if (counts) this.#state.set(state);
      return counts;
    };
    this.#request = defer(() => request(question))
      .pipe(
        take(1),
        takeUntilDestroyed(this.#destroyRef),
        finalize(() => this.#requestEnded.next()),
      )
      .subscribe({
        next: (answer) => end({ status: 'answered', answer }) && answered?.(answer, question),
        error: (failure: unknown) => end({ status: 'failed', failure }) && failed(failure),
        complete: () => end({ status: 'unasked' }),
      });
  }
}

/** Emits once when each of them is settled, and ends without a value otherwise. One that depends on another stands after it. */
export function whenSettled(...inquiries: readonly Pick<Inquiry<unknown, unknown>, 'whenAnswered' | 'settled'>[]): Observable<void> {
  return concat(
    ...inquiries.map((inquiry) => inquiry.whenAnswered().pipe(ignoreElements())),
    defer(() => (inquiries.every((inquiry) => inquiry.settled()) ? of(undefined) : EMPTY)),
  );
}
