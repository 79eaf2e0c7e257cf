/*
 * Runs cash advances, own payments and instalment programs, each on a `CardRoad` that creates,
 * reads and changes the record in one holder of the shared state. A change of payment method is a
 * single request instead, and its answer replaces the held card detail. The public methods mostly
 * hand their arguments to a road; a receipt goes through `request`, so that it lands in a holder
 * of its own. The two methods that prepare a form join cards with riyal accounts and start both
 * loads themselves. Instalment programs have their dates rewritten both ways, for display when
 * they arrive and back when they are sent.
 */
import { CLEAR_ALL } from '@framework/core/state/facade';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account, AccountEnums } from '@domains/accounts/models/account';
import { displayDates } from '@domains/common/models/display-dates';
import { needs } from '@framework/core/state/failures';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { DATE_FORMAT, formatDate, ISO_DATE_FORMAT } from '@framework/core/util/dates';
import { combineLatest, map, type Observable } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import type { Card } from '../models/card';
import type {
  CardCashAdvance,
  CardChangePaymentMethod,
  CardDetail,
  CardOwnPayment,
  CardTransactionInstallment,
} from '../models/credit-cards';
import { CardApplications } from './card-applications';
import { withStatementDates } from './card-list';
import { CardRoad } from './card-road';

/**
 * Changes the dates inside the given record and returns that same record, so whoever still needs
 * the old dates must pass a copy. `write` is called for a missing date too, and its result is
 * stored. Without a purchase nothing changes, as the options hang on the purchase.
 */
function rewriteDates(program: CardTransactionInstallment, write: (date: string | undefined) => string): CardTransactionInstallment {
  const purchase = program.elegibleForInstallmentTransaction;
  if (purchase) purchase.transactionDate = write(purchase.transactionDate);
  for (const option of purchase?.installmentOptions ?? []) option.expectedEndDate = write(option.expectedEndDate);
  return program;
}

/** A part of `CreditCardsFacade`: money to and from a card, instalments, and how the card is paid. */
export abstract class CardPayments extends CardApplications {
  /**
   * The holder is given as a function, so that it is looked up at each use: a reset replaces the
   * holders, and one captured here would go stale. There is no `body`, so a change sends the state
   * alone.
   */
  readonly #cashAdvance = new CardRoad(this.cardsApi, 'CashAdvance', () => this.cardCashAdvanceResponse, {
    asksCode: true,
    adds: { alreadyExecuted: false, type: 'CASH_ADVANCE', mfatype: 'CASHADVOWN' },
    receipt: (id) => this.cardsApi.getCashAdvancePdfById({ params: { id } }),
    hasHistory: true,
  });
  readonly #ownPayment = new CardRoad(this.cardsApi, 'OwnPayments', () => this.cardOwnPaymentResponse, {
    asksCode: true,
    adds: { alreadyExecuted: false },
    // Not redundant, though it returns what it gets: the presence of `body` makes a change send
    // the whole record with its new state. Without it only the state would go out.
    body: (record) => record,
    receipt: (id) => this.cardsApi.getOwnPaymentsPdfById({ params: { id } }),
    hasHistory: true,
  });
  readonly #installments = new CardRoad(this.cardsApi, 'InstallmentPrograms', () => this.installmentProgramsResponse, {
    asksCode: true,
    adds: { alreadyExecuted: false },
    // A purchase dated 2024-03-05 is held as 05/03/2024 from here on.
    parse: (record) => this.formatCardTransactionInstallment(record),
    // Gets a copy of the record, so writing the bank's dates into it leaves the held record
    // readable.
    body: (record) => this.formatRequestCardTransactionInstallment(record),
    receipt: (id) => this.cardsApi.getInstallmentProgramsPdfById({ params: { id } }),
  });

  /**
   * The first function posts the change and requires a `paymentMethod` in the answer. The second
   * looks at the card itself: its detail counts as proof only if the method there equals the one
   * asked for, and undefined means that the change is not seen.
   */
  readonly #changeMethod = lookedUpChange(
    (body: CardChangePaymentMethod) => this.cardsApi.postPaymentMethods({ body }).pipe(needs(({ paymentMethod }) => paymentMethod)),
    ({ card, newPaymentMethod }) =>
      this.cardsApi
        .getCreditWithTavoniByCardId({ params: { cardId: card?.id ?? '' } })
        .pipe(map((detail) => (detail.paymentMethod === newPaymentMethod ? detail : undefined))),
  );

  /**
   * Calls the same endpoint as `getPaymentMethods` but fills another holder, so the two lists do
   * not overwrite each other.
   */
  readonly loadPaymentMethods = this.loads('paymentMethodResponse', CardsPrivateApi, (api) => api.getPaymentMethods, CLEAR_ALL);
  readonly getPaymentMethods = this.loads('paymentMethodsResponse', CardsPrivateApi, (api) => api.getPaymentMethods);

  /** Needs no code and no confirmation. */
  changePaymentMethod({ body }: { readonly body: CardChangePaymentMethod }): Observable<CardDetail> {
    // Shares its holder with `loadCardCreditWithTavoni`, so the dates must get the same rewriting
    // here as there.
    return this.request('creditTavoniResponse', this.#changeMethod(body).pipe(map(withStatementDates)), CLEAR_ALL);
  }

  /** Active cards and active accounts in riyals, once both are there, and again with each change. */
  getInitialCashAdvanceData(): Observable<[Card[], Account[]]> {
    const isActive = ({ status }: Account) => status === AccountEnums.Status.ACTIVE;
    // Only the accounts are filtered here, as `activeCards$` has already dropped closed and hidden
    // cards.
    return this.#withAccounts(this.activeCards$).pipe(map(([cards, accounts]) => [cards, accounts.filter(isActive)]));
  }
  postCashAdvance(advance: CardCashAdvance) {
    return this.#cashAdvance.create(advance);
  }
  /** Only the record that is read has its `timestamp` rewritten. */
  getCashAdvanceById(id: string): Observable<CardCashAdvance> {
    return this.#cashAdvance.read(id).pipe(map(displayDates('timestamp')));
  }
  patchCashAdvanceById(state: string, shown?: CardCashAdvance) {
    return this.#cashAdvance.change(state, shown);
  }
  loadCashAdvancePdf(id?: string) {
    return this.request('cardCashAdvancePdfResponse', this.#cashAdvance.receipt(id));
  }

  /** Closed cards too, and accounts in riyals of any status. */
  getInitialOwnCCPaymentsData(): Observable<[Card[], Account[]]> {
    return this.#withAccounts(this.visibleCards);
  }
  loadOwnPaymentsCardDetailWithPaymentTypesById(id: string) {
    const detail = this.cardsApi.getOwnPaymentsCardDetailWithPaymentTypesById({ params: { id } });
    return this.request('cardDetailWithPaymentTypesResponse', detail, { needs: ({ cardDetail }) => cardDetail });
  }
  createOwnPayments(payment: CardOwnPayment) {
    return this.#ownPayment.create(payment);
  }
  loadOwnPaymentsById(id: string) {
    return this.#ownPayment.read(id);
  }
  /** Confirms or cancels, as the record's state says. */
  updateOwnPaymentsById(payment: CardOwnPayment) {
    // Passes the caller's record along. The confirm and cancel methods give the state only, and
    // the road then works from the record that it holds.
    return this.#ownPayment.change(payment.state ?? '', payment);
  }
  confirmOwnPaymentsTransaction() {
    return this.#ownPayment.change('SUCCESS');
  }
  cancelOwnPaymentsTransaction() {
    return this.#ownPayment.change('CANCELLED');
  }
  loadOwnPaymentsPdfById(id?: string) {
    return this.request('cardOwnPaymentPdfResponse', this.#ownPayment.receipt(id));
  }

  createInstallmentPrograms(program: CardTransactionInstallment) {
    return this.#installments.create(program);
  }
  loadInstallmentProgramsById(id: string) {
    return this.#installments.read(id);
  }
  /** Confirms or cancels, as the record's state says. */
  updateInstallmentProgramsById(program: CardTransactionInstallment) {
    return this.#installments.change(program.state ?? '', program);
  }
  confirmInstallmentProgramsTransaction() {
    return this.#installments.change('SUCCESS');
  }
  cancelInstallmentProgramsTransaction() {
    return this.#installments.change('CANCELLED');
  }
  loadInstallmentProgramsPdfById(id?: string) {
    return this.request('installmentProgramsPdfResponse', this.#installments.receipt(id));
  }
  /** Gives the record the dates that the customer reads. */
  formatCardTransactionInstallment(program: CardTransactionInstallment): CardTransactionInstallment {
    return rewriteDates(program, (date) => formatDate(date, DATE_FORMAT));
  }
  /** Gives it the dates that the bank takes. */
  formatRequestCardTransactionInstallment(program: CardTransactionInstallment): CardTransactionInstallment {
    // The last argument names the format to read. Without it 05/03/2024 could be taken for 3 May
    // instead of 5 March. Use this only on a record whose dates are in display form.
    return rewriteDates(program, (date) => formatDate(date, ISO_DATE_FORMAT, DATE_FORMAT));
  }

  /**
   * Both loads are started by the call itself, before anyone subscribes. `AccountsFacade` is taken
   * from the injector here and not in a field, so that building this facade does not create it.
   * `combineLatest` holds back the first pair until cards and accounts have each emitted.
   */
  #withAccounts(cards: Observable<Card[]>): Observable<[Card[], Account[]]> {
    const accounts = this.injector.get(AccountsFacade);
    this.loadCreditCards();
    accounts.loadAccounts();
    return combineLatest([cards, accounts.sarAccounts]);
  }
}
