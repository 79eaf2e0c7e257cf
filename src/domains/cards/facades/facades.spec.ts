/*
 * Tests both card facades against a fake connection that records each request and lets the test
 * answer it by hand. Every test gets new facades, calls a method, compares the newest request with
 * what is expected, then sends an answer or an error and looks at the holders or the next request.
 * The transactions share one path, driven by a table, and the list tests deal with paging and with
 * answers that come late. The order of steps matters, because `last` moves on with each request
 * that is sent.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { type ApiRequest } from '@framework/connection/request';
import { SessionEnd } from '@framework/connection/session-end';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { withState } from '@framework/core/transactions/transaction-road';
import { type Observable, Subject } from 'rxjs';
import { Card } from '../models/card';
import { CardApplication, EmbossedNameResponse } from '../models/card-applications';
import {
  CardActivate,
  CardCashAdvance,
  CardChangeLimit,
  CardDetail,
  CardOwnPayment,
  CardReissue,
  CardStop,
  CardTransactionInstallment,
} from '../models/credit-cards';
import { DebitCardReissue, DebitCardStop, NewDebitCardRequest } from '../models/debit-cards';
import { CardsFacade } from './cards-facade';
import { CreditCardsFacade } from './credit-cards-facade';

/**
 * Created once for all tests, so it has to be reset before each. Otherwise the calls counted in
 * one row would add to the next.
 */
const getMfa = vi.fn();
/**
 * The requests in the order they were sent, each with the subject through which the test answers
 * it.
 */
let calls: { request: ApiRequest; answers: Subject<object> }[];
let credit: CreditCardsFacade;
let debit: CardsFacade;

/**
 * Gives undefined if nothing was sent, despite the `!`, so a test that expected a request fails at
 * the first use.
 */
const last = () => calls.at(-1)!;
/**
 * Answers the newest request unless an older one is passed, which is how a late answer is played.
 * It completes after one value, as an HTTP answer does. Paging needs the headers, since they carry
 * the link to the next page.
 */
function answer(json: unknown, call = last(), headers = {}) {
  call.answers.next({ json, headers, request: call.request });
  call.answers.complete();
}
/** The fields of the last body that are set. */
const sent = (): unknown => JSON.parse(JSON.stringify(last().request.body, (_key, value: unknown) => value ?? undefined));
/**
 * Cuts off the common start of the path, which leaves for example `PATCH stops/t`.
 */
const address = () => `${last().request.method} ${last().request.url.replace('/private/v1/cards/', '')}`;

beforeEach(() => {
  calls = [];
  getMfa.mockReset();
  // `push` returns the new length, so one less is the index of the entry just added: the first
  // request gets 1 - 1 = 0. Each request is thus handed its own subject.
  const request = (request: ApiRequest) => calls[calls.push({ request, answers: new Subject() }) - 1].answers;
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request } },
      { provide: MfaFacade, useValue: { getMfa } },
      { provide: ErrorHandler, useValue: { handleError: vi.fn() } },
    ],
  });
  [credit, debit] = [TestBed.inject(CreditCardsFacade), TestBed.inject(CardsFacade)];
  // The credit card methods fall back on the selected card and send nothing without one, so the
  // tests start with card 7.
  credit.selectedCard = new Card({ id: 7, type: 'CREDIT', nickName: 'Gold' });
});

describe('transactions', () => {
  // `body` is the whole body expected at the creation. `more.body` holds what the confirmation
  // sends besides the state, and `asksNoCode` marks the transactions that must not ask for a code
  // at their creation.
  type Row = [
    path: string,
    create: () => Observable<unknown>,
    body: object,
    confirm: () => Observable<unknown>,
    more?: { body?: object; asksNoCode?: true },
  ];
  const alreadyExecuted = false;
  // The selected card also has a nickname, which the PIN requests must leave out: `toEqual` would
  // fail on it. The `changeTavoni` row expects it.
  const pin = { alreadyExecuted, type: 'CREATE_CREDITCARD_PIN', card: { id: 7, type: 'CREDIT' } };
  // For transactions that send their whole record back. The others send the state and must not
  // repeat `owner`.
  const whole = { body: { id: 't', owner: 'me' } };
  // Has a date in the purchase and one in an option, the two places that are rewritten. The
  // confirmation is expected to carry both in the bank's form again.
  const purchase = { transactionDate: '2024-03-05', installmentOptions: [{ expectedEndDate: '2024-12-01' }] };
  // One answer serves all rows. Fields that a row does not list for its confirmation show that
  // they are left out there.
  const created = { id: 't', state: 'MFA', owner: 'me', logoId: 4, applicationNumber: '9', elegibleForInstallmentTransaction: purchase };

  // prettier-ignore
  it.each<Row>([
    ['changePins', () => credit.postAssignPin('0917'), { ...pin, newCardPin: '0917' }, () => credit.patchAssignPin('SUCCESS')],
    ['showPins', () => credit.postViewPin(), pin, () => credit.patchViewPin('SUCCESS')],
    ['activations', () => credit.postCardActivation(new CardActivate({ expMonth: 1 })), { expMonth: 1 }, () => credit.patchActivationsById('SUCCESS')],
    ['changeLimits', () => credit.postNewLimit(new CardChangeLimit({ type: 'X', alreadyExecuted: true })), { alreadyExecuted, type: 'CREDIT_CARD_UPDATE_LIMIT' }, () => credit.patchChangeLimit('SUCCESS')],
    ['changeTavoni', () => credit.postTavoni('TAVONI'), { alreadyExecuted, tavoniType: 'TAVONI', card: { ...pin.card, nickName: 'Gold' } }, () => credit.patchTavoniById('SUCCESS')],
    ['cashAdvance', () => credit.postCashAdvance(new CardCashAdvance()), { alreadyExecuted, type: 'CASH_ADVANCE', mfatype: 'CASHADVOWN' }, () => credit.patchCashAdvanceById('SUCCESS')],
    ['stops', () => credit.initCreditStopTransaction(new CardStop({ reason: 'Q' })), { alreadyExecuted, type: 'CREDIT', reason: 'Q' }, () => credit.updateCreditStopTransaction('SUCCESS')],
    ['reissues', () => credit.initCreditReissueTransaction(new CardReissue()), { alreadyExecuted, type: 'CREDIT' }, () => credit.updateCreditReissueTransaction('SUCCESS')],
    ['ownPayments', () => credit.createOwnPayments(new CardOwnPayment()), { alreadyExecuted }, () => credit.confirmOwnPaymentsTransaction(), whole],
    ['installmentPrograms', () => credit.createInstallmentPrograms(new CardTransactionInstallment({ selectedInstallmentOption: 0 })), { alreadyExecuted, selectedInstallmentOption: 0 }, () => credit.confirmInstallmentProgramsTransaction(), { body: { ...whole.body, elegibleForInstallmentTransaction: purchase } }],
    ['applications', () => credit.postApplications(new CardApplication({ poBox: '12' })), { poBox: '12' }, () => credit.patchApplicationsById('SUCCESS'), whole],
    ['prepaid/application', () => credit.postPrepaidApplication(), { alreadyExecuted }, () => credit.patchSuccessPrepaidApplicationById(), { body: { id: 't', logoId: 4, applicationNumber: '9' }, asksNoCode: true }],
    ['debit/stops', () => debit.initDebitStopTransaction({ body: new DebitCardStop({ reason: 'LOST' }) }), { reason: 'LOST' }, () => debit.updateDebitStopTransaction('SUCCESS'), { asksNoCode: true }],
    ['debit/reissues', () => debit.initDebitReissueTransaction({ body: new DebitCardReissue() }), {}, () => debit.updateDebitReissueTransaction('SUCCESS'), { asksNoCode: true }],
  ])('%s: what creates and confirms it, and where a lost answer is looked up', (path, create, body, confirm, more = {}) => {
    create().subscribe();
    expect([address(), sent()]).toEqual([`POST ${path}`, body]);
    answer(created);
    // The answer's state is MFA, so a road that asks for a code must do so right after the
    // creation, and once only.
    expect(getMfa).toHaveBeenCalledTimes(more.asksNoCode ? 0 : 1);

    const done = vi.fn();
    confirm().subscribe(done);
    expect([address(), sent()]).toEqual([`PATCH ${path}/t`, { ...more.body, state: 'SUCCESS' }]);
    // Status 0 stands for an answer that got lost: the bank may have made the change or not. The
    // facade must therefore read the transaction before it reports, and the SUCCESS found there
    // counts as the result, given once.
    last().answers.error({ status: 0 });
    expect(address()).toBe(`GET ${path}/t`);
    answer({ id: 't', state: 'SUCCESS' });
    expect(done).toHaveBeenCalledOnce();
  });

  it('keeps the dates of an instalment program readable while it sends them back', () => {
    credit.createInstallmentPrograms(new CardTransactionInstallment()).subscribe();
    answer(created);
    credit.confirmInstallmentProgramsTransaction().subscribe();
    // The confirmation is still unanswered, so this is the record as it was held while the body
    // was made. Had the dates been turned back on it and not on a copy, 2024-03-05 would stand
    // here.
    expect(credit.installmentProgramsResponse.value?.elegibleForInstallmentTransaction?.transactionDate).toBe('05/03/2024');
  });

  it('shows the date of a new debit card by day and month, and sends it as it came', () => {
    debit.createDebitNew(new NewDebitCardRequest()).subscribe();
    answer({ id: 't', state: 'READY', issuanceDate: '2024-03-05T10:00:00' });
    const shown = debit.debitCardNewResponse.value!;
    expect(shown.issuanceDate).toBe('05/03/2024');
    debit.updateDebitNewById(withState(shown, 'SUCCESS')).subscribe();
    // The record passed in has the date for display, so the bank's form can only come from what
    // was stored when the answer was parsed.
    expect(sent()).toEqual({ id: 't', state: 'SUCCESS', issuanceDate: '2024-03-05T10:00:00' });
  });

  it('forgets a PIN and the cards at a logout', () => {
    credit.postViewPin().subscribe();
    answer({ id: 't', state: 'SUCCESS', cardPin: '0917' });
    TestBed.inject(SessionEnd).next();
    // Checks a holder and a plain field, as the reset must reach both kinds.
    expect([credit.postShowPinResponse.value, credit.selectedCard]).toEqual([undefined, undefined]);
  });
});

describe('lists', () => {
  // A link with `rel="next"` tells that another page follows. An answer without it ends the list.
  const MORE = { link: '<https://bank.example/more?page=1>; rel="next"' };
  const pending = (...merchants: string[]) => ({ transactions: merchants.map((merchant) => ({ merchant })) });
  const merchants = () => credit.pendingTransactionsResponse.value?.map(({ merchant }) => merchant);

  it('asks again for a page that failed, and for one page at a time', () => {
    credit.preparePendingTransactions();
    answer(pending('a'), last(), MORE);
    credit.loadNextPendingTransactions();
    credit.loadNextPendingTransactions();
    last().answers.error({ status: 500 });
    credit.loadNextPendingTransactions();
    answer(pending('b'));
    credit.loadNextPendingTransactions();
    // Five calls make three requests: page 0, page 1 that fails, and page 1 again. The third call
    // comes while page 1 is under way, and the fifth after an answer without a next link, so
    // neither sends anything.
    expect(calls.map(({ request }) => request.query?.['page'])).toEqual([0, 1, 1]);
    expect(merchants()).toEqual(['a', 'b']);
  });

  it('drops the pages of the card before, so that they are not held as those of the next', () => {
    credit.preparePendingTransactions(true);
    // Kept so that the request for card 7 can be answered after the card has changed.
    const late = last();
    credit.selectedCard = new Card({ id: 8 });
    credit.selectedCardDetail = new CardDetail({ cardLevelType: 'OTHER' });
    // Arrives when card 8 is already chosen. Unless it is dropped, its row would be listed under
    // the wrong card, and no new request would be made for the right one.
    answer(pending('of the first card'), late);
    credit.transactionTypeValue = 'PRIMARY';
    credit.preparePendingTransactions(true);
    expect(address()).toMatch(/^GET 8\/transactions/);
    const { cardLevelType, ...query } = last().request.query ?? {};
    // The level OTHER of the chosen detail must not reach this query.
    expect(cardLevelType).toBeUndefined();
    expect(query).toMatchObject({ page: 0, size: 10, transactionType: 'PRIMARY', hasSuplementaryCards: false });
    answer({});
    credit.preparePendingTransactions(true);
    // An answer without transactions counts as a loaded, empty list, so preparing it again sends
    // nothing. The two requests are one for each card.
    expect([merchants(), calls.length]).toEqual([[], 2]);
  });

  it('sends nothing without a card', () => {
    credit.selectedCard = null;
    credit.loadCompletedTransactions();
    credit.loadNextUnderTransactions();
    // These two return observables, so they are subscribed to: otherwise the test would pass even
    // if a subscription sent something. The two loads above start by themselves.
    for (const call of [credit.postViewPin(), credit.loadCardCreditWithTavoni()]) (call as Observable<unknown>).subscribe();
    expect(calls).toEqual([]);
  });
});

// The rows lie around the limit: 21 characters fit and 22 do not. NONE is offered whatever its
// length, and only its 25 characters raise the flag, not the 30 of FULL. Without any lengths NONE
// remains, unflagged.
it.each([
  [12, 21, 14, 'NONE FULL INITIAL', false],
  [21, 22, 22, 'NONE', false],
  [25, 30, 18, 'NONE INITIAL', true],
  [undefined, undefined, undefined, 'NONE', false],
])('names of %s, %s and %s characters can be printed as %s', (none, full, initial, forms, isTooLong) => {
  credit.embossedNameData = new EmbossedNameResponse({
    noneLengthBeforeTrimming: none,
    fullLengthBeforeTrimming: full,
    initialLengthBeforeTrimming: initial,
  });
  expect([credit.embossedData.map(({ value }) => value).join(' '), credit.embossedNameTooLong]).toEqual([forms, isTooLong]);
});

it('adds expenses up in whole halalas', () => {
  // In floating point 0.1 + 0.2 is 0.30000000000000004, and `toBe` would reject that. Counted as
  // 10 and 20 halalas, the sum is 30, which is exactly 0.3 riyals.
  credit.setLiveExpenses({ insurance: 0.1, housing: 0.2, labor: 0 });
  expect(credit.liveExpenses?.total).toBe(0.3);
});
