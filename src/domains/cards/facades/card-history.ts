/*
 * Loads a card's purchases, installments and statements into named responses that screens read.
 * Most lists come in pages: a method loads the first page under a response name, and its
 * `loadNext` partner continues under that same name, so the first must run before the next. The
 * purchase lists take card and filters from the shared selection through `#search` and do nothing
 * without a selected card. Statements and the last-ten lists take the card from the caller
 * instead.
 */
import { CLEAR_ALL } from '@framework/core/state/facade';
import { displayDates } from '@domains/common/models/display-dates';
import { DEFAULT_PAGINATION } from '@framework/core/codes/constants';
import { byNumber } from '@framework/core/state/paged-list';
import { map, type Observable } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import { cardLevel, CardList } from './card-list';

/**
 * Reads the argument type off the API method, so these searches follow the API when its signature
 * changes.
 */
type CallOf<N extends keyof CardsPrivateApi> = Parameters<CardsPrivateApi[N]>[0];
type PendingSearch = CallOf<'getTransactionsPendingDeclinedSupplementaryByCardId'>;
type OfCard = { readonly params: { readonly cardId: string | number } };

const withTransactionDate = displayDates('transactionDate');
/**
 * Used for both last-ten installment lists, whose rows carry a period as well as a transaction
 * date.
 */
const withPeriod = displayDates('startDate', 'endDate', 'transactionDate');

/** A part of `CreditCardsFacade`: a card's purchases and statements. A list that is held isn't asked for again. */
export abstract class CardHistory extends CardList {
  readonly loadEStatementPdf = this.requests('cardEStatementsPdf', CardsPrivateApi, (api) => api.getEstatementsPdfByCardIdAndStatementId);

  get cardStatementResponse() {
    return this.cardsEstatementsResponse;
  }
  get cardEStatementPdfResponse() {
    return this.cardEStatementsPdf;
  }

  loadCompletedTransactions(): void {
    const search = this.#search();
    // No selected card means no request, and the response is left untouched.
    if (!search) return;
    this.loadFirstPage('completedTransactionsResponse', this.cardsApi.getTransactionsCompletedSupplementaryByCardId(search), {
      parse: displayDates('date', 'postingDate'),
      once: true,
    });
  }
  loadNextCompletedTransactions(): void {
    this.loadNextPage('completedTransactionsResponse');
  }

  /**
   * By default the list is loaded anew; passing true keeps one that is already held.
   */
  preparePendingTransactions(onlyIfEmpty = false): void {
    const search = this.#search();
    if (search) this.loadPendingTransactions(search, onlyIfEmpty);
  }
  loadPendingTransactions({ params, query }: PendingSearch, onlyIfEmpty = false): void {
    // The order of the spreads matters: `params` and `query` replace those of `call`, and `page`
    // comes last so that it wins over the page in `query`. Otherwise each request would repeat the
    // first page. The rows sit one level down in `items.transactions`, so they are lifted out to
    // give a plain list, empty when the bank sends none.
    const pages = byNumber((page, call) =>
      this.cardsApi
        .getTransactionsPendingDeclinedSupplementaryByCardId({ ...call, params, query: { ...query, page } })
        .pipe(map(({ items, pagination }) => ({ items: items.transactions ?? [], pagination }))),
    );
    this.loadFirstPage('pendingTransactionsResponse', pages, { parse: withTransactionDate, once: onlyIfEmpty });
  }
  loadNextPendingTransactions(): void {
    this.loadNextPage('pendingTransactionsResponse');
  }

  loadUnderTransactions(): void {
    // Borrows just the card id from the search; the level and type filters aren't sent with this
    // request.
    const params = this.#search()?.params;
    if (!params) return;
    const first = this.cardsApi.getTransactionsUnderInstallmentByCardId({ params, query: DEFAULT_PAGINATION });
    this.loadFirstPage('underTransactionsResponse', first, { parse: withTransactionDate, once: true });
  }
  loadNextUnderTransactions(): void {
    this.loadNextPage('underTransactionsResponse');
  }

  getTransactionPendingPdf(query: NonNullable<CallOf<'getTransactionPendingPdf'>>['query']): Observable<Blob> {
    return this.request('transactionPendingPdf', this.cardsApi.getTransactionPendingPdf({ query }));
  }

  loadStatementsById({ params, query = DEFAULT_PAGINATION }: CallOf<'getEstatementsById'>): void {
    // The caller's `query` applies to each page, with its page number replaced.
    // `DEFAULT_PAGINATION` steps in only when `query` is left out, and isn't merged into a partial
    // one.
    const pages = byNumber((page, call) => this.cardsApi.getEstatementsById({ ...call, params, query: { ...query, page } }));
    this.loadFirstPage('cardsEstatementsResponse', pages, { parse: displayDates('statementDate', 'fromDate', 'toDate') });
  }
  loadNextEStatementPage(): void {
    this.loadNextPage('cardsEstatementsResponse');
  }

  loadTransactionsEligibleForInstallmentLastTenByCardId(call: OfCard) {
    // The outer `map` works on the answer, the inner one on its rows, so the dates are converted
    // before the list reaches the response.
    const rows = this.cardsApi.getTransactionsEligibleForInstallmentLastTenByCardId(call).pipe(map((list) => list.map(withPeriod)));
    return this.request('transactionsEligibleForInstallmentResponse', rows, CLEAR_ALL);
  }
  loadTransactionsUnderInstallmentLastTenByCardId(call: OfCard) {
    const rows = this.cardsApi.getTransactionsUnderInstallmentLastTenByCardId(call).pipe(map((list) => list.map(withPeriod)));
    return this.request('transactionsUnderInstallmentResponse', rows, CLEAR_ALL);
  }

  /** The first page of the selected card's purchases. */
  #search() {
    const cardId = this.selectedCard?.id;
    // Tests for `undefined` and not for falsiness, so an id of 0 would still count as a card.
    if (cardId === undefined) return undefined;
    // Built anew on each call from the current selection, so a changed card or filter shows up in
    // the next search, not in one already made.
    const query = {
      ...DEFAULT_PAGINATION,
      cardLevelType: cardLevel(this.selectedCardDetail?.cardLevelType),
      transactionType: cardLevel(this.transactionTypeValue),
      hasSuplementaryCards: this.hasMoreCards,
    };
    return { params: { cardId }, query };
  }
}
