/*
 * Checks what a customer is told, and what the holder keeps, when the server's answers to a
 * transaction are clear, lost, late or contradictory. The first block drives `TransactionRoad`
 * with hand-made steps: `arrives` plays an answer or a failure, `heard` writes down what the
 * caller gets, and the holder is compared afterwards. Its big table pairs the answer to a change
 * with the result of the read that follows. The second block runs `TransactionFacade` over mocked
 * endpoints and a mocked MFA service, to see how creations and codes work together.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SessionEnd } from '@framework/connection/session-end';
import { AppService } from '@framework/core/application/app-service';
import { MfaAuthApi } from '@framework/core/login/sign-in-api';
import { MfaEx } from '@framework/core/login/sign-in-records';
import { CodeGetResponse } from '@framework/core/state/holder';
import { model, text } from '@framework/models/model';
import { NEVER, type Observable, of, Subject, throwError } from 'rxjs';
import { MfaFacade } from './mfa';
import { AlreadyExecuted, isAnswerLost, UnknownOutcome } from './outcome';
import { TransactionFacade } from './transaction';
import { TransactionRoad, type TransactionSteps } from './transaction-road';

/**
 * `stageOf` reads `validationType` and `journalId`. `note` gives two creations different content,
 * and shows whether a change sent the whole record or its state alone.
 */
class Payment extends model('CorePayment', { id: text, state: text, note: text, validationType: text, journalId: text }) {}

const payment = (state: string, id = 'a') => new Payment({ id, state });
/**
 * A status of 0 is kept, as "failed 0". A failure without a status is just "failed", since the
 * trailing blank is trimmed.
 */
function named(failure: { status?: number }) {
  if (failure instanceof UnknownOutcome) return 'unknown';
  return failure instanceof AlreadyExecuted ? 'executed' : `failed ${failure.status ?? ''}`.trim();
}
/** What a caller sees, in a word for each event. */
function heard(call: Observable<Payment | null>) {
  // The array goes on filling after it is returned, so a test can compare it once a later answer
  // has come. A null record is written as undefined, and a completion leaves no trace.
  const events: (string | undefined)[] = [];
  const subscription = call.subscribe({ next: (r) => events.push(r?.state), error: (e) => events.push(named(e)) });
  return { events, leave: () => subscription.unsubscribe() };
}

describe('the transaction road', () => {
  const handleError = vi.fn();
  const getMfa = vi.fn();
  let holder: CodeGetResponse<Payment>;
  // The holder is looked up through a function at each use, so a test can replace the variable and
  // the road sees the new one. `change` is the one step that a road must have; here it never
  // answers unless a test gives its own.
  const road = (steps: Partial<TransactionSteps<Payment>>) =>
    TestBed.runInInjectionContext(() => new TransactionRoad<Payment>({ holder: () => holder, change: () => NEVER, ...steps }));

  beforeEach(() => {
    vi.resetAllMocks();
    holder = new CodeGetResponse();
    TestBed.configureTestingModule({
      providers: [
        { provide: ErrorHandler, useValue: { handleError } },
        { provide: MfaFacade, useValue: { getMfa } },
      ],
    });
  });

  it('creates once for two taps, asks for the code, and forgets the transaction before', () => {
    holder.set(payment('MFA', 'old'));
    const answer = new Subject<Payment>();
    const create = vi.fn(() => answer);
    const payments = road({ create, asksCode: true });
    // Two separate records with equal content. The road joins creations by their JSON, not by
    // identity, so the second tap shares the first request.
    const taps = [1, 2].map(() => heard(payments.create(new Payment({ note: 'x' }))));
    // The old transaction goes when the request starts, before any answer has come.
    expect(holder.value).toBeUndefined();
    answer.next(payment('MFA'));
    answer.complete();
    expect(taps.map(({ events }) => events)).toEqual([['MFA'], ['MFA']]);
    expect([create.mock.calls.length, getMfa.mock.calls.length, holder.value?.id]).toEqual([1, 1, 'a']);
  });

  it('gives a creation up for another one, and keeps none that comes after a reset', () => {
    const [first, second] = [new Subject<Payment>(), new Subject<Payment>()];
    const create = vi.fn().mockReturnValueOnce(first).mockReturnValueOnce(second);
    const creations = road({ create });
    // The notes differ, and so do the keys under which the calls are kept. With equal notes the
    // second creation would join the first in place of ending it.
    const old = heard(creations.create(new Payment({ note: '1' })));
    heard(creations.create(new Payment({ note: '2' })));
    expect(first.observed).toBe(false);
    // Plays the reset: the road remembers which holder it had when the creation began, and stores
    // nothing once `holder()` returns another.
    holder = new CodeGetResponse();
    second.next(payment('MFA'));
    expect([old.events, holder.value]).toEqual([[], undefined]);
  });

  type Arrival = Payment | { status: number; json?: object } | { name: 'TimeoutError' };
  // Each failure is a fresh copy, because `asRefusal` marks the object itself. If the shared
  // `lost` were thrown, the first row that ends in a refusal would mark it, and `isAnswerLost`
  // would then be false for it in the rows that follow.
  const arrives = (what: Arrival) => (what instanceof Payment ? of(what) : throwError(() => ({ ...what })));
  const [lost, nothing] = [{ status: 0 }, new Payment()];
  // A 500 with a message is looked up like a lost answer, but a read that shows an open record
  // then settles it as refused. Without the message, the same read leaves the outcome unknown.
  const declined = { status: 500, json: { message: 'The bank is closed.' } };
  // Both are pending. The reference 700123 makes the first count as done, while 000 has nothing
  // but noughts and leaves the second pending.
  const [accepted, unreferenced] = ['700123', '000'].map((journalId) => new Payment({ id: 'a', state: 'PENDING', journalId }));
  // It has a reference too, but `stageOf` asks for "IVR" before it looks at the reference, so its
  // stage is `called` and not `done`.
  const called = new Payment({ id: 'a', state: 'PENDING', validationType: 'IVR', journalId: '700123' });

  // `answer` is what the change returns, and `read` is what any read after it returns. The state
  // sent matters: a lost answer with a record read as `called` is a success for SUCCESS, which
  // started the call, but "failed 0" for IVR_STATUS, where the call was there before. A lost
  // answer and a record read as MFA give "unknown", since the read may have come first; with
  // status 200 and READY it is "failed 200".
  it.each<[bankDid: string, sent: string, answer: Arrival, read: Arrival, customerGets: string]>([
    ['executed', 'SUCCESS', payment('PENDING'), payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'SUCCESS', payment('SUCCESS'), lost, 'SUCCESS'],
    ['executed', 'SUCCESS', new Payment({ state: 'SUCCESS' }), lost, 'SUCCESS'],
    ['executed', 'SUCCESS', payment('SUCCESS'), nothing, 'SUCCESS'],
    ['executed', 'SUCCESS', payment('SUCCESS'), payment('SUCCESS', 'other'), 'SUCCESS'],
    ['executed', 'SUCCESS', payment('SUCCESS'), payment('READY'), 'SUCCESS'],
    ['executed', 'SUCCESS', nothing, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'SUCCESS', lost, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'SUCCESS', { status: 200 }, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'SUCCESS', { status: 500 }, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'SUCCESS', { status: 409 }, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'IVR_STATUS', lost, payment('SUCCESS'), 'SUCCESS'],
    ['executed', 'CANCELLED', { status: 409 }, payment('SUCCESS'), 'executed'],
    ['executed', 'SUCCESS', accepted, lost, 'PENDING'],
    ['executed', 'SUCCESS', lost, accepted, 'PENDING'],

    ['either', 'SUCCESS', lost, lost, 'unknown'],
    ['either', 'SUCCESS', lost, { status: 500 }, 'unknown'],
    ['either', 'SUCCESS', lost, nothing, 'unknown'],
    ['either', 'SUCCESS', lost, payment('SUCCESS', 'other'), 'unknown'],
    ['either', 'SUCCESS', lost, payment('PENDING'), 'unknown'],
    ['either', 'SUCCESS', payment('PENDING'), payment('PENDING'), 'unknown'],
    ['either', 'SUCCESS', unreferenced, unreferenced, 'unknown'],
    ['either', 'SUCCESS', { name: 'TimeoutError' }, payment('READY'), 'unknown'],
    ['either', 'SUCCESS', { status: 504 }, payment('MFA'), 'unknown'],
    ['either', 'SUCCESS', lost, payment('MFA'), 'unknown'],
    ['either', 'SUCCESS', { status: 500 }, payment('READY'), 'unknown'],
    ['either', 'SUCCESS', { status: 502, json: { message: 'Bad gateway' } }, payment('READY'), 'unknown'],
    ['either', 'SUCCESS', nothing, lost, 'unknown'],
    ['either', 'SUCCESS', payment('SUCCESS', 'other'), lost, 'unknown'],
    ['either', 'IVR_STATUS', lost, lost, 'unknown'],
    ['either', 'CANCELLED', { status: 409 }, lost, 'unknown'],

    ['nothing', 'SUCCESS', payment('MFA'), payment('MFA'), 'MFA'],
    ['nothing', 'SUCCESS', declined, payment('MFA'), 'failed 500'],
    ['nothing', 'SUCCESS', { status: 200 }, payment('READY'), 'failed 200'],
    ['nothing', 'SUCCESS', nothing, payment('READY'), 'failed'],
    ['nothing', 'SUCCESS', payment('READY'), payment('READY'), 'failed'],
    ['nothing', 'SUCCESS', { status: 400 }, lost, 'failed 400'],
    ['nothing', 'SUCCESS', { status: 409 }, payment('CANCELLED'), 'failed 409'],
    ['nothing', 'IVR_STATUS', lost, called, 'failed 0'],
    ['nothing', 'CANCELLED', { status: 409 }, payment('READY'), 'failed 409'],
    ['a call', 'SUCCESS', lost, called, 'PENDING'],
    ['a failure', 'SUCCESS', payment('FAILED'), payment('SUCCESS'), 'failed'],
    ['a failure', 'SUCCESS', payment('SUCCESS'), payment('FAILED'), 'failed'],
    ['a failure', 'SUCCESS', lost, payment('FAILED'), 'failed 0'],
    ['a cancellation', 'CANCELLED', lost, payment('CANCELLED'), 'failed 0'],
    ['a cancellation', 'CANCELLED', { status: 409 }, payment('CANCELLED'), 'CANCELLED'],
  ])('the bank did %s: %s is answered %j, then read as %j, and the customer gets %s', (bankDid, state, answer, read, result) => {
    holder.set(payment('MFA'));
    const confirmed = vi.fn();
    // With `readsBack` a clear answer is followed by a read as well. Answered SUCCESS and read as
    // READY, the answer wins; read as FAILED, the read wins.
    const { events } = heard(road({ change: () => arrives(answer), read: () => arrives(read), readsBack: true, confirmed }).change(state));
    expect(events).toEqual([result]);
    // A cancellation that came too late fails for the caller, yet the executed record is stored.
    // Any other failure leaves the value that was held before.
    const held = result === 'executed' ? 'SUCCESS' : /^(failed|unknown)/.test(result) ? 'MFA' : result;
    // One row answers without an id, so this also checks that the road fills it in.
    expect([holder.value?.id, holder.value?.state]).toEqual(['a', held]);
    // An accepted transfer with a reference counts as executed here, although its state is still
    // PENDING; a call that has only begun doesn't.
    expect(confirmed).toHaveBeenCalledTimes(bankDid === 'executed' ? 1 : 0);
  });

  it('lets an unknown outcome be looked up until it is known, if the road can read', () => {
    const failureOf = (steps: Partial<TransactionSteps<Payment>>) => {
      const error = vi.fn();
      // The steps answer synchronously, so the failure is already in the mock when the next
      // statement reads it.
      road({ change: () => arrives(lost), ...steps })
        .change('SUCCESS', payment('READY'))
        .subscribe({ error });
      return error.mock.calls[0][0] as UnknownOutcome<Payment>;
    };
    // Without `read` there is no `lookUp`, and the text falls back to the one for that case.
    expect(failureOf({})).toEqual(new UnknownOutcome());
    const refusal = failureOf({ change: () => arrives(declined), read: () => of(payment('READY')) });
    // A 500 would normally count as a lost answer. It no longer does here, because the read found
    // the record open and the failure was marked as a refusal.
    expect([named(refusal as object), isAnswerLost(refusal)], 'one that was read as open').toEqual(['failed 500', false]);

    // Used up in order: the confirmation's own look-up takes the lost one, the first `lookUp` the
    // pending one, and the second `lookUp` the executed one.
    const reads = [lost, payment('PENDING'), payment('SUCCESS')];
    const confirmed = vi.fn();
    const { lookUp = () => NEVER } = failureOf({ read: () => arrives(reads.shift() ?? lost), confirmed });
    expect([heard(lookUp()).events, heard(lookUp()).events]).toEqual([['unknown'], ['SUCCESS']]);
    // The late success is treated like a direct one: it is stored and `confirmed` runs, once in
    // all.
    expect([holder.value?.state, confirmed.mock.calls.length]).toEqual(['SUCCESS', 1]);
  });

  it('takes no empty creation, and keeps the created record over its cancellation if told so', () => {
    // The answer has neither id nor state, so it is refused as a broken one, with status 200.
    expect(heard(road({ create: () => of(nothing) }).create(new Payment())).events).toEqual(['failed 200']);
    holder.set(payment('MFA'));
    const { events } = heard(road({ change: () => of(payment('CANCELLED')), keepsOnCancel: true }).change('CANCELLED'));
    expect([events, holder.value?.state]).toEqual([['CANCELLED'], 'MFA']);
  });

  it('sends a copy of the record or the state alone, and answers FAILED where the receipt explains it', () => {
    const held = new Payment({ id: 'a', state: 'MFA', note: 'x' });
    holder.set(held);
    const change = vi.fn((_id: string, _record: Payment) => of(payment('FAILED')));
    const { events } = heard(road({ change, failedIsAnswer: true }).change('SUCCESS'));
    // Held again, because the FAILED answer to the confirmation has taken its place in the holder.
    holder.set(held);
    heard(road({ change, sends: 'state' }).change('CANCELLED'));
    // The id still goes out as the first argument when the body holds nothing but the state.
    expect(change.mock.calls.map(([id, record]) => [id, record.json()])).toMatchObject([
      ['a', { id: 'a', state: 'SUCCESS', note: 'x' }],
      ['a', { id: null, state: 'CANCELLED', note: null }],
    ]);
    // The confirmation changed a copy, so the record that was held keeps its state.
    expect([events, held.state]).toEqual([['FAILED'], 'MFA']);
  });

  it('confirms once for two taps, also when the screen is left, and raises a failure that nobody hears', () => {
    vi.useFakeTimers();
    holder.set(payment('MFA'));
    const answer = new Subject<Payment>();
    const change = vi.fn(() => answer);
    const confirms = road({ change });
    // Leaving at once doesn't cancel a confirmation, unlike a creation. The second call therefore
    // finds the first still under way and joins it.
    heard(confirms.change('SUCCESS')).leave();
    heard(confirms.change('SUCCESS')).leave();
    // A plain string is neither a lost answer nor a 409, so it passes through unchanged, with no
    // look-up.
    answer.error('refused');
    vi.runAllTimers();
    expect(change).toHaveBeenCalledTimes(1);
    expect(handleError).toHaveBeenCalledExactlyOnceWith('refused');
    vi.useRealTimers();
  });

  // The function runs between the request and its answer. The last column is the state that the
  // holder has in the end; the caller hears CANCELLED in each case.
  it.each<[string, () => void, string | undefined]>([
    ['the transaction', () => undefined, 'CANCELLED'],
    ['another one', () => holder.set(payment('MFA', 'new')), 'MFA'],
    ['nothing any more', () => holder.clear(), undefined],
  ])('keeps an answer to its own transaction only: the holder has %s', (_, meanwhile, state) => {
    const shown = payment('MFA');
    holder.set(shown);
    const cancelled = new Subject<Payment>();
    const { events } = heard(road({ change: () => cancelled }).change('CANCELLED', shown));
    meanwhile();
    cancelled.next(payment('CANCELLED'));
    expect([events, holder.value?.state]).toEqual([['CANCELLED'], state]);
  });

  it('keeps what is confirmed after a refused renewal, but no cancellation', () => {
    // The change answers with the state it was sent, so one road serves both the cancellation and
    // the confirmation.
    const payments = road({ create: () => throwError(() => ({ status: 400 })), change: (_id, { state = '' }) => of(payment(state)) });
    holder.set(payment('MFA'));
    // The creation empties the holder before it is refused, so from here on the records come from
    // the screen, as the second argument of `change`.
    heard(payments.create(new Payment()));
    heard(payments.change('CANCELLED', payment('MFA')));
    expect(holder.value).toBeUndefined();
    // A confirmation needs no matching record in the holder, as long as no other creation has
    // begun since it was sent. The summary and the receipt depend on that record.
    heard(payments.change('SUCCESS', payment('MFA')));
    expect(holder.value?.state).toBe('SUCCESS');
  });

  it('reads for an empty holder, but not over what was created since', () => {
    const answers = [new Subject<Payment>(), new Subject<Payment>()];
    // The ids "0" and "1" are also the positions of the answers.
    const payments = road({ read: (id) => answers[+id], create: () => of(payment('MFA', 'new')) });
    payments.load('0');
    answers[0].next(payment('READY', '0'));
    expect(holder.value?.id).toBe('0');
    holder.clear();
    payments.load('1');
    // This creation begins a new turn, so the read that started before it no longer counts as
    // awaited, and its answer is dropped.
    heard(payments.create(new Payment()));
    answers[1].next(payment('READY', '1'));
    expect(holder.value?.id).toBe('new');
  });
});

describe('TransactionFacade', () => {
  const api = { getMfaAuth: vi.fn(), patchMfaAuth: vi.fn() };
  const endpoints = { startTransaction: vi.fn(), getTransaction: vi.fn(), executeTransaction: vi.fn() };
  let payments: TransactionFacade<Payment>;

  beforeEach(() => {
    vi.resetAllMocks();
    // Silences the line that is logged when a countdown starts.
    vi.spyOn(console, 'debug').mockReturnValue();
    api.getMfaAuth.mockReturnValue(of(new MfaEx({ allowedTypes: ['OTP'], mobileSelected: '05*' })));
    TestBed.configureTestingModule({ providers: [{ provide: MfaAuthApi, useValue: api }] });
    // Given in milliseconds; the countdown that comes of it starts at 60 seconds.
    TestBed.inject(AppService).setMFACooldown(60_000);
    payments = TestBed.runInInjectionContext(() => new TransactionFacade(endpoints));
  });

  it('asks for a code unless the transaction is ready; a code that was sent before counts', () => {
    endpoints.startTransaction.mockReturnValueOnce(of(payment('READY'))).mockReturnValue(of(payment('MFA')));
    // The 409 means that a code was sent before. It counts as sent, so the creation succeeds and
    // the countdown starts.
    api.patchMfaAuth.mockReturnValue(throwError(() => ({ status: 409 })));
    expect(heard(payments.createTransaction(new Payment())).events).toEqual(['READY']);
    expect(api.patchMfaAuth).not.toHaveBeenCalled();
    expect(heard(payments.createTransaction(new Payment())).events).toEqual(['MFA']);
    expect(heard(payments.createTransaction(new Payment())).events).toEqual(['MFA']);
    // The third creation needs a code as well, but the data is held and the countdown is running,
    // so neither request is repeated.
    expect([api.getMfaAuth.mock.calls.length, api.patchMfaAuth.mock.calls.length]).toEqual([1, 1]);
    expect(payments.otpFacade.countdownMFA$.value).toBe(60);
  });

  it('fails with a refused creation, and holds no older transaction then', () => {
    payments.transactionModel = payment('MFA', 'old');
    endpoints.startTransaction.mockReturnValue(throwError(() => ({ status: 409 })));
    // Here a 409 comes from the creation itself, and is passed on as a failure.
    expect(heard(payments.createTransaction(new Payment())).events).toEqual(['failed 409']);
    expect(payments.transactionModel).toBeNull();
    expect(heard(payments.getTransactionResponse()).events).toEqual([undefined]);
  });

  it('takes no transaction whose code could not be asked for, and hands its options to the road', () => {
    const holder = new CodeGetResponse<Payment>();
    payments = TestBed.runInInjectionContext(() => new TransactionFacade(endpoints, { holder: () => holder, failedIsAnswer: true }));
    endpoints.startTransaction.mockReturnValue(of(payment('MFA', 'second')));
    // Unlike a 409, a 500 to the code request is a real failure. It makes the whole creation fail,
    // although the server did answer with a transaction.
    api.patchMfaAuth.mockReturnValue(throwError(() => ({ status: 500 })));
    expect(heard(payments.createTransaction(new Payment())).events).toEqual(['failed 500']);
    expect([holder.value, payments.transactionModel]).toEqual([undefined, null]);

    // The setter writes to the holder given in the options, and `executeTransaction` without
    // arguments confirms what is held there.
    payments.transactionModel = payment('SUCCESS', 'first');
    endpoints.executeTransaction.mockReturnValue(of(payment('FAILED', 'first')));
    expect(heard(payments.executeTransaction()).events).toEqual(['FAILED']);
    expect(holder.value?.id).toBe('first');
  });

  it('forgets all at a logout', () => {
    payments.transactionModel = payment('MFA');
    TestBed.inject(SessionEnd).next();
    expect(payments.transactionModel).toBeNull();
  });
});
