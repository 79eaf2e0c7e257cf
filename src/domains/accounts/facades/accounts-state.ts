/*
 * Holds everything the accounts screens share: answers from the bank in `CodeGetResponse` holders,
 * and plain fields for what was selected, searched and typed. The difference matters to the
 * facade, which clears holders by their class and leaves the plain fields alone. The search types
 * are derived from the API's own method signatures, so a changed query there shows up here at
 * compile time.
 */
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { PagedList } from '@framework/core/state/paged-list';
import type { AccountsPrivateApi } from '../api/accounts-private';
import type { Account } from '../models/account';
import type { AccountNewStatement, AccountTransaction, AccountTransactionDetailsType } from '../models/account-details';

/**
 * Takes the type of `query` from the method's first parameter and strips null and undefined from
 * it. A method whose parameter has no `query` gives `never`, to which no form data can be
 * assigned.
 */
type QueryOf<N extends keyof AccountsPrivateApi> = Parameters<AccountsPrivateApi[N]>[0] extends { readonly query?: infer Q }
  ? NonNullable<Q>
  : never;
export type PeriodSearch = QueryOf<'getTransactionsSearchByPeriodById'>;
export type DateSearch = QueryOf<'getTransactionsSearchByDateById'>;
export type StatementSearch = QueryOf<'getGetAccountStatementById'>;

/** The customer's own words for a movement, and the kind of spending. */
export interface CategoryDescription {
  readonly category?: string | null;
  readonly customizedDescription?: string | null;
}

export class AccountsState {
  /** Without the hidden ones. */
  accountsResponse = new CodeGetResponse<Account[]>();
  /** With the hidden ones. */
  hiddenAccountsResponse = new CodeGetResponse<Account[]>();
  /**
   * May be sorted with the primary account first and cut to a limit, so its length says nothing
   * about how many accounts there are.
   */
  filteredAccountsResponse = new CodeGetResponse<Account[]>();
  /**
   * Gets the failure of a nickname change; the next change clears the error before it starts.
   */
  updateNameResponse = new CodeGetResponse<unknown>();

  transactionTypesResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  categoryTypesResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  periodDaysResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  lastTenTransactionsResponse = new CodeGetResponse<AccountTransaction[]>();
  lastTenTransactionsPdfResponse = new CodeGetResponse<Blob>();
  oneTransactionPdfResponse = new CodeGetResponse<Blob>();
  /**
   * Searches by date and by period have a holder, saved form data and a paged list each, so one
   * kind doesn't overwrite the other.
   */
  transactionSearchByDateResponse = new CodeGetResponse<AccountTransaction[]>();
  transactionSearchByPeriodResponse = new CodeGetResponse<AccountTransaction[]>();
  trackSwiftGPIPdfResponse = new CodeGetResponse<Blob>();
  accountStatementResponse = new CodeGetResponse<AccountNewStatement>();
  accountStatementPdfResponse = new CodeGetResponse<Blob>();

  /**
   * The nickname change takes its id, number and type from here.
   */
  selectedAccount?: Account;
  selectedTransaction: AccountTransaction | undefined = undefined;
  /**
   * A row of an `AccountNewStatement`, which is another type than the movement in
   * `selectedTransaction`.
   */
  selectedStatement: AccountTransactionDetailsType | undefined = undefined;

  /** The kind of the last search, which runs again when the list reopens. */
  isSearchByPeriod = true;
  savedTransactionSearchFormDataByPeriod: PeriodSearch | undefined = undefined;
  savedTransactionSearchFormDataByDate: DateSearch | undefined = undefined;
  transactionSearchByPeriodPagination: PagedList<AccountTransaction> | undefined = undefined;
  transactionSearchByDatePagination: PagedList<AccountTransaction> | undefined = undefined;
  accountStatementFormData: StatementSearch | undefined = undefined;
  savedCategoryDescriptionFormData: CategoryDescription | undefined = undefined;
  /** What stood in the search form, for the way back from a movement. */
  transactionHistoryFormData: Readonly<Record<string, unknown>> | undefined = undefined;
}
