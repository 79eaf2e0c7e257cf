import { computed, DestroyRef, ErrorHandler, inject, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type TermsType } from '@framework/core/codes/choices';
import { raise, unexpected } from '@framework/core/state/failures';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import { defer, EMPTY, filter, firstValueFrom, map, type Observable, of, type Subscription, switchMap, take } from 'rxjs';
import { CallBack, type CallAnswer } from './call-back/call-back';
import { type TermsLinkConfig } from './terms-and-conditions';
import { rateCountdown } from './rate-countdown';

/** What a confirmation reads of a record. */
export interface Confirmable extends CallAnswer {
  readonly id?: string;
  readonly state?: string;
  readonly validationType?: string;
}
type Change = 'SUCCESS' | 'CANCELLED' | 'IVR_CALLME_AGAIN' | 'IVR_STATUS';
/** An event of the flow, by its name or with data. */
type Next = string | FlowEvent;

/** A way to leave without confirming. A name alone is the event, and the transaction stays open. */
export interface Exit {
  /** Cancels the transaction, and leaves when that has ended or at once. */
  readonly cancels?: 'first' | 'meanwhile';
  /** Without one the screen stays. `cancelled` is false if the bank refused to cancel. */
  readonly event?: string | ((cancelled: boolean) => string | undefined);
  /** What is forgotten or remembered, right before the event. */
  readonly clear?: (cancelled: boolean) => void;
}

interface Common<T, X extends string> {
  /** What follows the confirmation. It may take its time. */
  readonly done: Next | ((answer: T) => Next | Promise<Next>);
  /** By name: `cancel` is the button of that name, which is left out without it. */
  readonly exits: Readonly<Record<X, string | Exit>>;
  /** Whether the customer may press Confirm again after a failure, or the exit that it takes. */
  readonly afterFailure?: 'off' | 'on' | NoInfer<X>;
  /** A failed transaction has a receipt, which says what failed. */
  readonly failedIsAnswer?: true;
  readonly block?: {
    readonly purpose?: TermsType;
    readonly terms?: string;
    readonly termsConfig?: TermsLinkConfig;
    readonly confirmText?: string;
    readonly cancelText?: string;
    /** Only a code confirms, never the button. */
    readonly codeOnly?: true;
  };
}

/** The bank has a transaction, which waits to be confirmed. */
interface OfTransaction<T> {
  /** The one that the step before has created, or the request that creates it now. */
  readonly transaction: T | null | undefined | (() => Observable<T>);
  /** Sent if it can't be created. Otherwise the screen stays, and nothing can be confirmed. */
  readonly refused?: string;
  /** Reads it on opening. */
  readonly read?: (id: string) => Observable<T>;
  /** Without that reading nothing can be confirmed. */
  readonly needsRead?: true;
  /** Who asks for the code that a new transaction waits for. `read`: it was sent already. */
  readonly code?: 'send' | 'read' | 'asked by the facade' | 'none';
  /** Confirms, cancels or asks for a call. */
  readonly send: (transaction: T, state: Change) => Observable<T>;
  /** Reads before each Confirm. If that fails, Confirm stays on. */
  readonly readFirst?: (id: string) => Observable<T>;
  /** The bank may want to call: it has done so with its answer, or the call is ordered then. */
  readonly callBack?: 'answered' | 'ordered';
  /** How long the exchange rate holds, and the request for a new one, which makes a new transaction. */
  readonly rate?: { readonly seconds: (transaction: T) => number | undefined; readonly renew: () => Observable<T> };
}
/** There is none before the customer confirms. */
interface OfRequest<T> {
  readonly request: () => Observable<T>;
}
export type ConfirmationOptions<T, X extends string> = Common<T, X> & (OfTransaction<T> | OfRequest<T>);

type Outcome<T> = { readonly answer: T } | 'failed' | 'no answer';
const readable = (record: unknown) => (record ?? {}) as Confirmable;

/**
 * What a page does on which the customer confirms something. It shows the record and places the foot:
 *
 *     readonly confirmation = confirmation({
 *       transaction: this.#transfers.transferResponse.value,
 *       send: (transfer, state) => this.#transfers.updateTransfer(transfer, state),
 *       done: 'summary',
 *       exits: { cancel: { cancels: 'first', event: 'finish' }, back: { cancels: 'first', event: 'back' }, details: 'details' },
 *     });
 *
 *     <ravo-generic-wrapper (actionEvent)="confirmation.leave('details')">{{ confirmation.record()?.narration }}</ravo-generic-wrapper>
 *     <ravo-confirmation [of]="confirmation" />
 *
 * One thing happens at a time, and only to the transaction that was created for this page. What confirms or cancels goes on
 * when the page is left. Each failure is told once.
 */
export function confirmation<T, const X extends string>(options: ConfirmationOptions<T, X>): Confirmation<T, X> {
  return new Confirmation(options);
}

export class Confirmation<T = unknown, X extends string = string> {
  readonly #mfa = inject(MfaFacade);
  readonly #flow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);

  readonly #record = signal<T | undefined>(undefined);
  readonly #isRead = signal(false);
  /** A request is under way that changes or renews the transaction. */
  readonly #isBusy = signal(false);
  readonly #hasFailed = signal(false);
  /** Confirmed, cancelled or failed for good: there is nothing left to confirm or to cancel. */
  readonly #isOver = signal(false);
  readonly #rate = rateCountdown();
  #askedFor?: string;
  #preparing?: Subscription;

  /** What the page shows. */
  readonly record = this.#record.asReadonly();
  /** The seconds for which the exchange rate holds; null once it has expired. */
  readonly rateLeft = this.#rate.left;
  readonly call?: CallBack<T & CallAnswer>;
  readonly #isReady = computed(() => {
    if (this.#isBusy() || this.#isOver()) return false;
    return 'request' in this.options || (!!readable(this.#record()).id && (!this.options.needsRead || this.#isRead()));
  });
  readonly isConfirmOff = computed(() => !this.#isReady() || this.#hasFailed() || this.#mfa.asking() || !!this.options.block?.codeOnly);

  constructor(readonly options: ConfirmationOptions<T, X>) {
    if ('request' in options) return;
    if (options.callBack) this.call = this.#callBack(options);
    const { transaction, refused } = options;
    if (typeof transaction !== 'function') {
      if (transaction) this.#begin(transaction);
      return;
    }
    this.#listen(
      (transaction as () => Observable<T>)(),
      (created) => this.#begin(created),
      () => refused && this.#go(refused),
    );
  }

  /** The button was pressed, or a code accepted. */
  confirm(): void {
    if (!this.#isReady() || this.#flow.silent || this.#preparing?.closed === false) return;
    const { options } = this;
    if ('request' in options) return void this.#confirm(options.request);
    const record = this.#record() as T;
    const { id = '' } = readable(record);
    if (!options.readFirst) return void this.#confirm(() => options.send(record, 'SUCCESS'));
    this.#preparing = this.#listen(options.readFirst(id), (read) => {
      if (this.#show(read)) void this.#confirm(() => options.send(read, 'SUCCESS'));
    });
  }

  /** Takes one of the exits. */
  async leave(name: X): Promise<void> {
    if (this.#isBusy() || this.#flow.silent) return;
    this.#preparing?.unsubscribe();
    const { options } = this;
    const given = options.exits[name];
    const exit: Exit = typeof given === 'string' ? { event: given } : given;
    const record = this.#record();
    let cancelled = true;
    if (exit.cancels && 'send' in options && record && readable(record).id && !this.#isOver()) {
      const cancelling = this.#ask(() => options.send(record, 'CANCELLED'));
      if (exit.cancels === 'first') {
        const outcome = await cancelling;
        if (outcome === 'no answer' || this.#destroyRef.destroyed) return;
        cancelled = outcome !== 'failed';
      }
      this.#isOver.set(cancelled);
    }
    exit.clear?.(cancelled);
    const event = typeof exit.event === 'function' ? exit.event(cancelled) : exit.event;
    if (event) this.#go(event);
  }

  /** Asks for a new exchange rate. */
  async renew(): Promise<void> {
    const { options } = this;
    if (!('send' in options) || !options.rate || this.#isBusy() || this.#flow.silent) return;
    const outcome = await this.#ask(options.rate.renew);
    if (typeof outcome === 'object' && !this.#destroyRef.destroyed) this.#begin(outcome.answer);
  }

  #begin(created: T): void {
    const { options } = this;
    if ('request' in options) return;
    const { id, state } = readable(created);
    // The code of another transaction may still be on show.
    if (options.code !== 'asked by the facade' || state !== 'MFA') this.#mfa.reset();
    this.#isOver.set(false);
    this.#isRead.set(false);
    this.#record.set(created);
    this.#rate.start(options.rate?.seconds(created));
    if (!options.needsRead) this.#askCode(created);
    if (!id || !options.read) return;
    this.#listen(options.read(id), (read) => {
      if (!this.#show(read)) return;
      this.#isRead.set(true);
      this.#askCode(read);
    });
  }

  /** Never the record of another transaction. */
  #show(read: T): boolean {
    const isOwn = readable(read).id === readable(untracked(this.#record)).id;
    if (isOwn) this.#record.set(read);
    return isOwn;
  }

  #askCode(record: T): void {
    const { id, state } = readable(record);
    const { code = 'send' } = this.options as OfTransaction<T>;
    if (state !== 'MFA' || this.#askedFor === id) return;
    this.#askedFor = id;
    if (code === 'send' || code === 'read') this.#mfa.getMfa(code === 'read');
  }

  async #confirm(request: () => Observable<T>): Promise<void> {
    const outcome = await this.#ask(request);
    if (outcome === 'no answer' || this.#destroyRef.destroyed) return;
    if (outcome === 'failed') return this.#failed();
    const { answer } = outcome;
    const { state, validationType } = readable(answer);
    if (validationType === 'IVR' && this.call && state !== 'FAILED') {
      if ((this.options as OfTransaction<T>).callBack === 'ordered') this.call.order();
      else this.call.begin(answer as T & CallAnswer);
    } else if (state === 'MFA') {
      this.#mfa.reset();
      this.#mfa.getMfa();
    } else this.#finish(answer);
  }

  #failed(): void {
    const { afterFailure = 'off' } = this.options;
    if (afterFailure === 'off') this.#hasFailed.set(true);
    else if (afterFailure !== 'on') void this.leave(afterFailure as X);
  }

  async #finish(answer: T): Promise<void> {
    const { done, failedIsAnswer } = this.options;
    this.#isOver.set(true);
    if (readable(answer).state === 'FAILED' && !failedIsAnswer) {
      raise(unexpected(), this.#errors);
      this.call?.hide();
      return this.#failed();
    }
    try {
      this.#go(typeof done === 'function' ? await done(answer) : done);
    } catch (failure) {
      raise(failure, this.#errors);
    }
  }

  #callBack({ send, callBack }: OfTransaction<T>): CallBack<T & CallAnswer> {
    const ask = (state: Change) =>
      defer(() => (this.#isBusy() ? EMPTY : this.#ask(() => send(this.#record() as T, state)))).pipe(
        switchMap((outcome) => (typeof outcome === 'object' ? of(outcome.answer as T & CallAnswer) : EMPTY)),
      );
    return new CallBack({
      order: () =>
        ask('IVR_CALLME_AGAIN').pipe(
          filter((answer) => {
            const isConfirmed = callBack === 'answered' && readable(answer).validationType === 'DEFAULT';
            if (isConfirmed) void this.#finish(answer);
            return !isConfirmed;
          }),
        ),
      ask: () => ask('IVR_STATUS'),
      confirmed: (answer) => void this.#finish(answer),
    });
  }

  /** Goes on when the page is left. A failure is told here. */
  async #ask(request: () => Observable<T>): Promise<Outcome<T>> {
    this.#isBusy.set(true);
    try {
      return await firstValueFrom(defer(request).pipe(map((answer) => ({ answer }))), { defaultValue: 'no answer' as const });
    } catch (failure) {
      if (readable(failure).state === 'FAILED') this.#isOver.set(true);
      raise(failure, this.#errors);
      return 'failed';
    } finally {
      this.#isBusy.set(false);
    }
  }

  /** Ends when the page is left. */
  #listen(request: Observable<T>, next: (answer: T) => void, refused?: () => void): Subscription {
    return request.pipe(take(1), takeUntilDestroyed(this.#destroyRef)).subscribe({
      next,
      error: (failure) => {
        raise(failure, this.#errors);
        refused?.();
      },
    });
  }

  #go(next: Next): void {
    this.#flow.sendEvent(typeof next === 'string' ? { name: next } : next);
  }
}
