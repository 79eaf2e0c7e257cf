/*
 * Loads and keeps the movements and the statement of the chosen account, and acts on single
 * movements. Choosing an account comes first: the searches and the statement ask the bank nothing
 * without one. Answers go into the response holders of the shared state, and the two searches also
 * keep a PagedList there, from which further pages are taken. Three subjects end requests whose
 * answer would come too late: one for leaving the account, one for a new search, one for a new
 * statement request. The saved forms in the state supply the query values.
 */
import { computed, inject, signal } from '@angular/core';
import { TransactionPromoCode, TransactionSearchPeriod } from '@framework/core/codes/choices';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import type { CodeGetResponse } from '@framework/core/state/holder';
import { PagedList } from '@framework/core/state/paged-list';
import { formatDate, YEAR_MONTH_DAY_FORMAT } from '@framework/core/util/dates';
import { EMPTY, map, merge, type Observable, Subject, takeUntil } from 'rxjs';
import { AccountsPrivateApi } from '../api/accounts-private';
import type { Account } from '../models/account';
import {
  type AccountNewStatement,
  type AccountTransaction,
  TrackSwiftGPIPaymentRequestDTO,
  UpdateAccountTransactionDetailRequest,
} from '../models/account-details';
import { AccountsState } from './accounts-state';

/**
 * Spread last into a search's query, so it wins over a page that the saved form still holds: a
 * form with page 3 begins at page 0 all the same.
 */
const DEFAULT_PAGINATION = { page: 0, size: 10 } as const;
/**
 * The two kinds of search differ in nothing but these names of state fields and of the API
 * operation, so one #search and one #next serve both. They are compared by identity: pass these
 * very objects on, not copies.
 */
const SEARCHES = {
  period: {
    rows: 'transactionSearchByPeriodResponse',
    pages: 'transactionSearchByPeriodPagination',
    form: 'savedTransactionSearchFormDataByPeriod',
    operation: 'getTransactionsSearchByPeriodById',
  },
  date: {
    rows: 'transactionSearchByDateResponse',
    pages: 'transactionSearchByDatePagination',
    form: 'savedTransactionSearchFormDataByDate',
    operation: 'getTransactionsSearchByDateById',
  },
} as const;
type OfAccount = Parameters<AccountsPrivateApi['getTransactionsLastTenById']>[0];
type Search = (typeof SEARCHES)[keyof typeof SEARCHES];

const ONCE = { once: true } as const;
/** The day as it is written: through the device's time zone it may become another one, and the bank wouldn't know the movement. */
const day = (date?: string) => formatDate(date?.replace(/T.*$/, ''), YEAR_MONTH_DAY_FORMAT);
/**
 * Changes the row itself and returns it. '2024-03-05T23:30:00Z' becomes '2024/03/05', and an empty
 * date stays empty.
 */
const withDays = <T extends { postingDate?: string; processingDate?: string }>(row: T): T =>
  Object.assign(row, { postingDate: day(row.postingDate), processingDate: day(row.processingDate) });

/** What happened on the chosen account: its history with two searches, single movements, and its statement. */
export abstract class AccountHistory extends facade('AccountsFacade', AccountsState) {
  protected readonly api = inject(AccountsPrivateApi);
  /** Another account is chosen, or none: what is still on its way belongs to the last one. */
  readonly #left = new Subject<void>();
  /**
   * Fires at a new search of either kind. Without it, a slow answer to a period search could
   * arrive after a date search was asked and put the period rows back on show.
   */
  readonly #searched = new Subject<void>();
  /**
   * Fires at a request for a further page too, so one statement request at most can still deliver.
   */
  readonly #statementAsked = new Subject<void>();
  /** The last search that was answered. A failed one leaves the rows of the one before on show. */
  readonly #shown = signal<Search>(SEARCHES.period);
  /**
   * Follows the rows on show, not the last request, so it changes when an answer arrives.
   * isSearchByPeriod changes at once.
   */
  readonly showsSearchByPeriod = computed(() => this.#shown() === SEARCHES.period);
  get shownSearch(): CodeGetResponse<AccountTransaction[]> {
    return this.state[this.#shown().rows];
  }
  /** May have failed, or be under way, while the rows of the one before are on show. */
  get lastSearch(): CodeGetResponse<AccountTransaction[]> {
    return this.state[SEARCHES[this.isSearchByPeriod ? 'period' : 'date'].rows];
  }

  readonly loadTransactionTypes = this.loads('transactionTypesResponse', AccountsPrivateApi, (api) => api.getTransactionTypes, ONCE);
  /**
   * selectedPeriod looks its description up in this list and is undefined until it has loaded.
   */
  readonly loadPeriodDays = this.loads('periodDaysResponse', AccountsPrivateApi, (api) => api.getPeriods, ONCE);

  /** The account that the account screens work on. */
  get selectedAccount(): Account | undefined {
    return this.state.selectedAccount;
  }
  set selectedAccount(account: Account | undefined) {
    // Compared by id and before the assignment, while the getter still gives the old account. A
    // fresh object for the same account keeps its rows; going from id 0 to id 2 clears them.
    if (account?.id !== this.selectedAccount?.id) this.#forgetSearches();
    this.state.selectedAccount = account;
  }

  /**
   * The period search's form goes before the statement's, and with neither it is the last 30 days.
   */
  get selectedPeriod(): KeyDescriptionResponse | undefined {
    const { savedTransactionSearchFormDataByPeriod, accountStatementFormData } = this.state;
    const period = savedTransactionSearchFormDataByPeriod?.period ?? accountStatementFormData?.period;
    return this.periodDaysResponse.value?.find(({ key }) => key === (period ?? TransactionSearchPeriod.LAST_30_DAYS));
  }

  get selectedCategoryType(): KeyDescriptionResponse | undefined {
    // The keys are compared as strings. Without a chosen movement this is 'undefined', which finds
    // nothing among ordinary keys.
    const category = String(this.selectedTransaction?.category);
    return this.categoryTypesResponse.value?.find(({ key }) => key === category);
  }

  /** Whether SWIFT gpi can say where the money is. */
  get isTransactionInternational(): boolean {
    const { uti, promoCode } = this.selectedTransaction ?? {};
    return !!uti && promoCode === TransactionPromoCode.SF;
  }

  loadCategoryTypes(): void {
    const params = this.#account;
    if (params) this.load('categoryTypesResponse', this.api.getCategoryTypesById({ params }), ONCE);
  }

  loadTransactionsSearchByPeriod(): void {
    this.#search(SEARCHES.period);
  }
  loadTransactionsSearchByDate(): void {
    this.#search(SEARCHES.date);
  }
  loadNextTransactionSearchByPeriod(): void {
    this.#next(SEARCHES.period);
  }
  loadNextTransactionSearchByDate(): void {
    this.#next(SEARCHES.date);
  }
  /**
   * Goes on with the rows on show, which after a failed search are those of the search before.
   */
  loadNextTransactions(): void {
    this.#next(this.#shown());
  }

  updateDescriptionOrCategory(): Observable<unknown> {
    const params = this.#account;
    const row = this.selectedTransaction;
    // EMPTY completes without a value, so a caller that acts on the value does nothing here.
    if (!params || !row) return EMPTY;
    // The rows hold '2024/03/05', and the bank is sent '20240305'.
    const digits = (date?: string) => date?.replaceAll('/', '');
    const body = new UpdateAccountTransactionDetailRequest({
      accountId: String(params.id),
      journalId: row.journalId,
      postingDate: digits(row.postingDate),
      processingDate: digits(row.processingDate),
    });
    // Adds the customer's input to the fields that identify the movement. A category of null is
    // sent as null, not left out.
    body.parse(this.savedCategoryDescriptionFormData);
    return this.api.patchTransactionsUpdateDetailsById({ params, body });
  }

  loadOneTransactionPdf(): Observable<Blob> {
    const params = this.#rowOfAccount(this.selectedTransaction);
    if (!params) return EMPTY;
    return this.request('oneTransactionPdfResponse', this.api.getTransactionsLastTenPdfByIdAndTxId({ params }), CLEAR_ALL);
  }
  loadAccountStatementPdf(): Observable<Blob> {
    const params = this.#rowOfAccount(this.selectedStatement);
    if (!params) return EMPTY;
    return this.request('accountStatementPdfResponse', this.api.getTransactionsStatementPdfByIdAndTxId({ params }), CLEAR_ALL);
  }

  /**
   * The answer goes straight to the caller and isn't kept in the state. The movement's uti is
   * enough; no account is needed.
   */
  loadTrackSwiftGPI() {
    const { uti: transUTIReference, amount } = this.selectedTransaction ?? {};
    if (!transUTIReference) return EMPTY;
    return this.api.postTrackSwiftGPI({ body: new TrackSwiftGPIPaymentRequestDTO({ transUTIReference, currency: amount?.currency }) });
  }
  loadTrackSwiftGPIPdf(): Observable<Blob> {
    const transUTIReference = this.selectedTransaction?.uti;
    if (!transUTIReference) return EMPTY;
    return this.request(
      'trackSwiftGPIPdfResponse',
      this.api.getTrackSwiftGPIPdfByTransUTIReference({ params: { transUTIReference } }),
      CLEAR_ALL,
    );
  }

  /**
   * The caller names the account in the call; the selected one plays no part.
   */
  loadLastTenTransactions(call: OfAccount): void {
    this.load('lastTenTransactionsResponse', this.api.getTransactionsLastTenById(call).pipe(map((rows) => rows.map(withDays))));
  }
  loadLastTenTransactionsPdf(call: OfAccount): Observable<Blob> {
    return this.request('lastTenTransactionsPdfResponse', this.api.getTransactionsLastTenPdfById(call), CLEAR_ALL);
  }
  get lastTenTransactionPdfResponse() {
    return this.lastTenTransactionsPdfResponse;
  }

  /** A new search empties the statement, so that no further page is added to the rows of another. */
  loadAccountStatement(append = false): void {
    // Must come before the new request is built: a Subject doesn't replay, so this ends the old
    // request and leaves the new one alone.
    this.#statementAsked.next();
    // Done before the account is checked, so the old statement goes away even if there is none to
    // ask for.
    if (!append) this.accountStatementResponse.clear();
    const params = this.#account;
    if (!params) return;
    // After the clearing above there is nothing held, so a new search begins with an empty list; a
    // further page finds the rows so far.
    const { data: held = [], pagingParams } = this.accountStatementResponse.value ?? {};
    // The bank wants back what its last page said about the next one.
    const query = { ...this.accountStatementFormData, ...(append && pagingParams?.json()) };
    const statement = this.api.getGetAccountStatementById({ params, query, silent: append }).pipe(
      map((answer) => {
        // Rows '1' held and '2' answered give '1', '2'. The rest, such as the header, is that of
        // the newest page. Held rows already have their days written and aren't converted again.
        answer.data = [...held, ...(answer.data ?? []).map(withDays)];
        return answer;
      }),
      takeUntil(merge(this.#left, this.#statementAsked)),
    );
    // The holder offers a next page as long as the bank's last answer says there is more;
    // undefined takes the offer back.
    const before = ({ pagingParams }: AccountNewStatement) =>
      this.accountStatementResponse.nextPage.set(pagingParams?.moreTrxnFlag ? () => this.loadNextStatement() : undefined);
    this.load('accountStatementResponse', statement, { before });
  }
  loadNextStatement(): void {
    const hasMore = this.accountStatementResponse.value?.pagingParams?.moreTrxnFlag;
    // A second call while a page is under way is ignored; it would otherwise cancel that page and
    // ask for it again.
    if (hasMore && !this.awaits('accountStatementResponse')) this.loadAccountStatement(true);
  }

  override reset(): void {
    // First end what is under way, then empty the state; the other way round, an answer could fill
    // it again.
    this.#left.next();
    super.reset();
  }

  get #account() {
    const id = this.selectedAccount?.id;
    // Tested against undefined because 0 is a valid id.
    return id === undefined ? undefined : { id };
  }
  #rowOfAccount(row?: { readonly id?: number }) {
    // Both ids are needed, and 0 counts for the movement too: account 0 with row 7 gives { id: 0,
    // txId: 7 }.
    return this.#account && row?.id !== undefined ? { ...this.#account, txId: row.id } : undefined;
  }

  #search(search: Search) {
    const { rows, pages, form, operation } = search;
    // Set before any answer, so that lastSearch already points to this search while #shown still
    // names the one before.
    this.isSearchByPeriod = search === SEARCHES.period;
    this.#searched.next();
    const params = this.#account;
    if (!params) return;
    // Filled when the page arrives and put into the state in before, so a failed search leaves the
    // old list in place.
    let list: PagedList<AccountTransaction>;
    const answer = this.api[operation]({ params, query: { ...this.state[form], ...DEFAULT_PAGINATION } }).pipe(
      map((page) => (list = new PagedList(page, withDays)).items),
      takeUntil(merge(this.#left, this.#searched)),
    );
    const before = () => {
      // #offerNext reads the list from the state, so it has to be there first.
      this.state[pages] = list;
      this.#shown.set(search);
      this.#offerNext(search);
    };
    this.load(rows, answer, { before });
  }

  /** Not while a new search is under way: its answer replaces the list. */
  #next(search: Search) {
    const { rows, pages } = search;
    const list = this.state[pages];
    // No list means that no search of this kind has been answered. The second test also covers a
    // further page under way, so two quick calls ask once.
    if (!list || this.awaits(rows)) return;
    // Counted before the next page is asked for, because the list itself grows. With 1 held, a
    // page of two gives 3 > 1 and goes on; an empty page gives 1 > 1 and ends.
    const held = list.items.length;
    // A movement that was booked meanwhile pushes the last row onto the next page.
    const distinct = map((all: AccountTransaction[]) => [...new Map(all.map((row) => [JSON.stringify(row), row])).values()]);
    // The answer is the whole list so far, not just the new page, so it can replace the rows.
    // Removing doubles makes a new array and leaves list.items, by which #offerNext counts, as it
    // is.
    this.load(rows, list.next().pipe(distinct, takeUntil(this.#left)), { before: () => this.#offerNext(search, held) });
  }

  /** A page without rows ends the list, whatever the bank says about a next one. */
  #offerNext(search: Search, held = 0) {
    const list = this.state[search.pages];
    // For a first page held is 0, so a search without results offers no next page.
    const goesOn = list?.haveMorePages && list.items.length > held;
    this.state[search.rows].nextPage.set(goesOn ? () => this.#next(search) : undefined);
  }

  #forgetSearches() {
    // Comes first, so that no late answer fills what is cleared below.
    this.#left.next();
    this.accountStatementResponse.clear();
    for (const { rows, pages } of Object.values(SEARCHES)) {
      this.state[rows].clear();
      // Without its list #next returns at once, so paging can't go on for the account that was
      // left. The saved forms stay.
      this.state[pages] = undefined;
    }
  }
}
