import { computed, DestroyRef, ErrorHandler, inject, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type TermsType } from '@framework/core/codes/choices';
import { ownFailure, raise, unexpected } from '@framework/core/state/failures';
import { type Asked } from '@framework/core/state/holder';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { AlreadyExecuted, isAnswerLost, nothingSent, type Progress, stageOf, UnknownOutcome } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import {
  catchError,
  defer,
  EMPTY,
  finalize,
  firstValueFrom,
  map,
  type Observable,
  of,
  type Subscription,
  switchMap,
  take,
  tap,
} from 'rxjs';
import { CallBack, type CallAnswer } from './call-back/call-back';
import { rateCountdown } from './rate-countdown';
import { type TermsLinkConfig } from './terms-and-conditions';

/** What a confirmation reads of a record. */
export type Confirmable = Progress & CallAnswer;
type Change = 'SUCCESS' | 'CANCELLED' | 'IVR_CALLME_AGAIN' | 'IVR_STATUS';
/** Confirms, cancels or asks for a call, through a `TransactionRoad`. */
type Send<T> = (transaction: T, state: Change) => Observable<T>;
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
  /** What follows the confirmation, also one that was looked up after its answer was lost. It may take its time. */
  readonly done: Next | ((answer: T) => Next | Promise<Next>);
  /** By name: `cancel` is the button of that name, which is left out without it. */
  readonly exits: Readonly<Record<X, string | Exit>>;
  /** Whether the customer may press Confirm again after a failure, or the exit that it takes. If nothing was sent, they always may. */
  readonly afterFailure?: 'off' | 'on' | NoInfer<X>;
  /**
   * The bank may want to call: it has done so with its answer, or the call is ordered then. Where the last page tells of the call,
   * such an answer leads there. Without this option it is a failure.
   */
  readonly callBack?: 'answered' | 'ordered' | 'told by the last page';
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
  /** Sent if it can't be created. Otherwise the screen stays, and a tap asks again. */
  readonly refused?: string;
  /** Reads it on opening. */
  readonly read?: (id: string) => Observable<T>;
  /** Without that reading nothing can be confirmed. */
  readonly needsRead?: true;
  /** Who asks for the code that a new transaction waits for. `read`: it was sent already. `none`: only if Confirm is answered MFA. */
  readonly code?: 'send' | 'read' | 'asked by the facade' | 'none';
  readonly send: Send<T>;
  /** Reads before each Confirm. If that fails, Confirm stays on. */
  readonly readFirst?: (id: string) => Observable<T>;
  /** How long the exchange rate holds, and the request for a new one, which makes a new transaction. */
  readonly rate?: { readonly seconds: (transaction: T) => number | undefined; readonly renew: () => Observable<T> };
}
/** There is none before the customer confirms. */
interface OfRequest<T> {
  readonly request: () => Observable<T>;
  /** For the transaction that the request has made, if the bank wants a code or a call for it. */
  readonly send?: Send<T>;
}
export type ConfirmationOptions<T, X extends string> = Common<T, X> & (OfTransaction<T> | OfRequest<T>);

/** `executed`: a cancellation came too late. */
type Outcome<T> = { readonly answer: T; readonly executed?: true } | 'failed' | 'unknown' | 'no answer';
const readable = (record: unknown) => (record ?? {}) as Confirmable;

/** A request whose answer is lost has left no id to look up. */
function unknownIfLost(failure: unknown): never {
  throw isAnswerLost(failure) ? new UnknownOutcome() : failure;
}

/**
 * What a page does on which the customer confirms something. It shows the record and places the foot:
 *
 *     readonly confirmation = confirmation({
 *       transaction: this.#transfers.transferResponse.value,
 *       send: (transfer, state) => this.#transfers.updateTransfer({ body: withState(transfer, state) }),
 *       done: 'summary',
 *       exits: { cancel: { cancels: 'first', event: 'finish' }, back: { cancels: 'first', event: 'back' }, details: 'details' },
 *     });
 *
 *     <ravo-generic-wrapper (actionEvent)="confirmation.leave('details')">{{ confirmation.record()?.narration }}</ravo-generic-wrapper>
 *     <ravo-confirmation [of]="confirmation" />
 *
 * One thing happens at a time, and only to the transaction that was created for this page. What confirms or cancels goes on
 * when the page is left. Each failure is told once. While it is unknown whether the bank has executed the transaction, every way
 * on reads it first.
 */
export function confirmation<T, const X extends string>(options: ConfirmationOptions<T, X>): Confirmation<T, X> {
  return new Confirmation(options);
}

export class Confirmation<T = unknown, X extends string = string> {
  readonly #mfa = inject(MfaFacade);
  readonly #flow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);

  readonly #given: Common<T, X> & Partial<OfTransaction<T> & OfRequest<T>>;

  readonly #record = signal<T | undefined>(undefined);
  readonly #isRead = signal(false);
  /** Makes the request again that the page couldn't open with. */
  readonly #openAgain = signal<(() => void) | undefined>(undefined);
  /** A request is under way that changes, renews or looks up the transaction. */
  readonly #isSending = signal(false);
  /** The record is read before it is confirmed. It can still be cancelled. */
  readonly #isPreparing = signal(false);
  readonly #hasFailed = signal(false);
  readonly #isRefused = signal(false);
  /** Confirmed, cancelled or failed for good: there is nothing left to confirm or to cancel. */
  readonly #isOver = signal(false);
  readonly #needsCode = signal(false);
  readonly #unknown = signal<UnknownOutcome<T> | undefined>(undefined);
  readonly #rate = rateCountdown();
  #askedFor?: string;
  #preparing?: Subscription;
  /** The bank's last answer about a call, which the next round sends back. */
  #called?: T;

  /** What the page shows. */
  readonly record = this.#record.asReadonly();
  /** The creation on opening, or the reading that is needed: without them nothing can be confirmed. */
  readonly opening: Asked = {
    failure: this.#openAgain,
    settled: computed(() => !this.#openAgain()),
    ask: () => {
      const ask = untracked(this.#openAgain);
      this.#openAgain.set(undefined);
      ask?.();
    },
  };
  /** The seconds for which the exchange rate holds; null once it has expired. */
  readonly rateLeft = this.#rate.left;
  readonly call?: CallBack<T & CallAnswer>;
  readonly #hasNoCode = computed(() => this.#needsCode() && !this.#mfa.pending());
  readonly #isReady = computed(() => {
    if (this.#isSending() || this.#isOver() || this.#hasNoCode()) return false;
    const { request, needsRead } = this.#given;
    const unknown = this.#unknown();
    if (unknown) return !!unknown.lookUp;
    return !!request || (!!readable(this.#record()).id && (!needsRead || this.#isRead()));
  });
  readonly isConfirmOff = computed(
    () => !this.#isReady() || this.#mfa.asking() || (!this.#unknown() && (this.#hasFailed() || !!this.options.block?.codeOnly)),
  );
  /** Something is under way that a press has started. */
  readonly isBusy = computed(() => this.#isSending() || this.#isPreparing() || this.#mfa.asking());
  /** The last confirmation has failed, but the transaction can still be confirmed. */
  readonly isRefused = this.#isRefused.asReadonly();
  /** The transaction waits for a code, and asking for it has failed. */
  readonly isCodeMissing = computed(() => this.#hasNoCode() && !this.#mfa.asking() && !this.#isOver() && !this.#isSending());

  constructor(readonly options: ConfirmationOptions<T, X>) {
    this.#given = options;
    const { transaction, send, callBack } = this.#given;
    if (send && (callBack === 'answered' || callBack === 'ordered')) this.call = this.#callBack(send);
    if (typeof transaction === 'function') this.#create(transaction as () => Observable<T>);
    else if (transaction) this.#begin(transaction);
  }

  /** The button was pressed, or a code accepted. */
  confirm(): void {
    if (!this.#isReady() || this.#flow.silent || this.#isPreparing()) return;
    if (this.#unknown()) void this.#confirmAgain();
    else this.#send();
  }

  /** Asks for a code in place of one that is missing or used up. */
  askForCode(): void {
    this.#needsCode.set(true);
    this.#mfa.reset();
    this.#mfa.getMfa();
  }

  /** Takes one of the exits. */
  async leave(name: X): Promise<void> {
    if (this.#isSending() || this.#flow.silent) return;
    this.#preparing?.unsubscribe();
    if (this.#unknown() && (await this.#lookUp()) === 'ended') return;
    const given = this.options.exits[name];
    const exit: Exit = typeof given === 'string' ? { event: given } : given;
    const { send } = this.#given;
    const record = this.#record();
    let cancelled = true;
    if (exit.cancels && send && record && readable(record).id && !this.#isOver() && !this.#unknown()) {
      const cancelling = this.#ask(() => send(record, 'CANCELLED'));
      if (exit.cancels === 'first') {
        const outcome = await cancelling;
        if (outcome === 'no answer' || this.#destroyRef.destroyed) return;
        if (typeof outcome === 'object' && outcome.executed) return this.#finish(outcome.answer);
        cancelled = outcome !== 'failed';
      } else void cancelling.then((outcome) => this.#tellIfExecuted(outcome));
      this.#isOver.set(cancelled);
    }
    exit.clear?.(cancelled);
    const event = typeof exit.event === 'function' ? exit.event(cancelled) : exit.event;
    if (event) this.#go(event);
  }

  /** Asks for a new exchange rate. */
  async renew(): Promise<void> {
    const { rate } = this.#given;
    if (!rate || this.#isSending() || this.#flow.silent) return;
    if (this.#unknown() && typeof (await this.#lookUp()) !== 'object') return;
    const outcome = await this.#ask(rate.renew);
    if (typeof outcome === 'object' && !this.#destroyRef.destroyed) this.#begin(outcome.answer);
  }

  #create(request: () => Observable<T>): void {
    const { refused } = this.#given;
    const failed = () => (refused ? this.#go(refused) : this.#openAgain.set(() => this.#create(request)));
    this.#listen(request(), (created) => this.#begin(created), failed);
  }

  #begin(created: T): void {
    const { code, rate, needsRead } = this.#given;
    const { state } = readable(created);
    // The code of another transaction may still be on show.
    if (code !== 'asked by the facade' || state !== 'MFA') this.#mfa.reset();
    for (const flag of [this.#isOver, this.#isRead, this.#needsCode, this.#hasFailed]) flag.set(false);
    this.#askedFor = undefined;
    this.#record.set(created);
    this.#rate.start(rate?.seconds(created));
    if (!needsRead) this.#askFirstCode(created);
    this.#read();
  }

  #read(): void {
    const { needsRead, read } = this.#given;
    const { id } = readable(untracked(this.#record));
    if (!id || !read) return;
    const failed = () => needsRead && this.#openAgain.set(() => this.#read());
    const answered = (answer: T) => {
      if (!this.#show(answer)) return failed();
      this.#isRead.set(true);
      this.#askFirstCode(answer);
    };
    this.#listen(read(id), answered, failed);
  }

  /** Never the record of another transaction. */
  #show(read: T): boolean {
    const isOwn = readable(read).id === readable(untracked(this.#record)).id;
    if (isOwn) this.#record.set(read);
    return isOwn;
  }

  #askFirstCode(record: T): void {
    const { id, state } = readable(record);
    const { code = 'send' } = this.#given;
    if (state !== 'MFA' || code === 'none' || this.#askedFor === id) return;
    this.#askedFor = id;
    this.#needsCode.set(true);
    if (code !== 'asked by the facade') this.#mfa.getMfa(code === 'read');
  }

  #send(): void {
    const { request, send, readFirst } = this.#given;
    const record = this.#record();
    if (!send || !record) return void (request && this.#confirm(() => request().pipe(catchError(unknownIfLost))));
    if (!readFirst) return void this.#confirm(() => send(record, 'SUCCESS'));
    this.#isPreparing.set(true);
    const prepared = readFirst(readable(record).id ?? '').pipe(finalize(() => this.#isPreparing.set(false)));
    this.#preparing = this.#listen(prepared, (read) => {
      if (this.#show(read)) void this.#confirm(() => send(read, 'SUCCESS'));
    });
  }

  async #confirm(request: () => Observable<T>): Promise<void> {
    let isUnsent = false;
    const outcome = await this.#ask(() => request().pipe(tap({ error: (failure) => (isUnsent = nothingSent(failure)) })));
    if (this.#destroyRef.destroyed) return;
    if (outcome === 'failed') this.#failed(isUnsent);
    else if (typeof outcome === 'object') this.#follow(outcome.answer);
  }

  /** Confirm after an unknown outcome sends again only what is still open. */
  async #confirmAgain(): Promise<void> {
    const found = await this.#lookUp();
    if (typeof found !== 'object') return;
    this.#adopt(found.answer);
    if (stageOf(readable(found.answer)) === 'open' && !this.#needsCode()) this.#send();
    else this.#follow(found.answer);
  }

  /** Reads what became of a confirmation. `ended`: it was executed and the last page follows, or this page is gone. */
  async #lookUp(): Promise<{ readonly answer: T } | 'unknown' | 'ended'> {
    const lookUp = this.#unknown()?.lookUp;
    if (!lookUp) return 'unknown';
    const outcome = await this.#ask(lookUp);
    if (outcome === 'no answer' || this.#destroyRef.destroyed) return 'ended';
    if (typeof outcome !== 'object') return 'unknown';
    const { failedIsAnswer, callBack } = this.options;
    const stage = stageOf(readable(outcome.answer));
    if (stage === 'done' || (stage === 'failed' && failedIsAnswer) || (stage === 'called' && callBack === 'told by the last page')) {
      void this.#finish(outcome.answer);
      return 'ended';
    }
    this.#isOver.set(stage === 'failed' || stage === 'cancelled');
    // The page stays if its cancellation or renewal is refused, and the first code is used up.
    this.#needsCode.set(readable(outcome.answer).state === 'MFA' && this.#given.code !== 'none');
    return outcome;
  }

  /** What an answer to the confirmation leads to. */
  #follow(answer: T): void {
    const { callBack, send } = this.#given;
    const { id, state, validationType, ivrStatus } = readable(answer);
    const wantsCall = validationType === 'IVR' && ivrStatus !== 'CONFIRMED' && state !== 'FAILED' && state !== 'CANCELLED';
    this.#adopt(answer);

    if (wantsCall && this.call) {
      if (id) this.#called = answer;
      if (callBack === 'ordered') this.call.order();
      else this.call.begin(answer as T & CallAnswer);
    } else if (state === 'MFA') {
      if (send && this.#record()) this.askForCode();
      else this.#end(unexpected());
    } else if (wantsCall && state !== 'SUCCESS' && !callBack) {
      raise(ownFailure('common.call_not_possible'), this.#errors);
      this.#dropCode();
      this.#hasFailed.set(true);
    } else void this.#finish(answer);
  }

  /** The request has made a transaction. Making it again would make a second one. */
  #adopt(answer: T): void {
    if (this.#given.request && readable(answer).id) this.#record.set(answer);
  }

  /** The code has been accepted: the page has its button again. */
  #dropCode(): void {
    this.#needsCode.set(false);
    this.#mfa.reset();
  }

  /** The transaction can't be confirmed any more. */
  #end(failure: unknown): void {
    this.#isOver.set(true);
    raise(failure, this.#errors);
    this.call?.hide();
    this.#failed();
  }

  #tellIfExecuted(outcome: Outcome<T>): void {
    if (typeof outcome === 'object' && outcome.executed) raise(new AlreadyExecuted(() => outcome.answer), this.#errors);
  }

  #failed(isUnsent = false): void {
    const afterFailure = isUnsent ? 'on' : (this.options.afterFailure ?? 'off');
    this.#isRefused.set(!this.#isOver());
    if (afterFailure === 'off') this.#hasFailed.set(true);
    else if (afterFailure !== 'on') void this.leave(afterFailure);
  }

  async #finish(answer: T): Promise<void> {
    const { done, failedIsAnswer } = this.options;
    const { state } = readable(answer);
    if (state === 'CANCELLED' || (state === 'FAILED' && !failedIsAnswer)) return this.#end(unexpected());
    this.#isOver.set(true);
    try {
      this.#go(typeof done === 'function' ? await done(answer) : done);
    } catch (failure) {
      raise(failure, this.#errors);
    }
  }

  #callBack(send: Send<T>): CallBack<T & CallAnswer> {
    const round = (state: Change) =>
      defer(() => (this.#isSending() ? EMPTY : this.#ask(() => send((this.#called ?? this.#record()) as T, state)))).pipe(
        switchMap((outcome) => {
          if (outcome === 'failed' && this.#isOver()) this.call?.hide();
          if (typeof outcome !== 'object') return EMPTY;
          const { answer } = outcome;
          if (readable(answer).id) this.#called = answer;
          if (!this.#endsCall(state, readable(answer))) return of(answer as T & CallAnswer);
          void this.#finish(answer);
          return EMPTY;
        }),
      );
    return new CallBack({
      order: () => round('IVR_CALLME_AGAIN'),
      ask: () => round('IVR_STATUS'),
      confirmed: (answer) => void this.#finish(answer),
    });
  }

  #endsCall(round: Change, { state, validationType, ivrStatus }: Confirmable): boolean {
    if (state === 'FAILED' || ivrStatus === 'CONFIRMED') return true;
    if (round === 'IVR_STATUS') return state === 'SUCCESS' && !ivrStatus;
    return this.options.callBack === 'answered' && validationType === 'DEFAULT';
  }

  /** Goes on when the page is left. A failure is told here. */
  async #ask(request: () => Observable<T>): Promise<Outcome<T>> {
    this.#isSending.set(true);
    this.#isRefused.set(false);
    try {
      const outcome = await firstValueFrom(defer(request).pipe(map((answer) => ({ answer }))), { defaultValue: 'no answer' as const });
      if (outcome !== 'no answer') this.#unknown.set(undefined);
      return outcome;
    } catch (failure) {
      if (failure instanceof AlreadyExecuted) return { answer: failure.record() as T, executed: true };
      raise(failure, this.#errors);
      if (failure instanceof UnknownOutcome) {
        this.#unknown.set(failure);
        // The next page may have a code of its own by now.
        if (!this.#destroyRef.destroyed) this.#dropCode();
        return 'unknown';
      }
      if (['failed', 'cancelled'].includes(stageOf(readable(failure)))) this.#isOver.set(true);
      return 'failed';
    } finally {
      this.#isSending.set(false);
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
