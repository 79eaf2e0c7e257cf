/*
 * Tests the accounts facade with a replaced API: the filtered account lists, the paged searches
 * and the statement. Most history tests hold their requests open as Subjects and answer them by
 * number, which lets an answer come late or after a change of account. Each test gets a facade
 * from a newly configured TestBed, while the mocks are shared and are reset before it.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { SessionEnd } from '@framework/connection/session-end';
import { firstValueFrom, of, Subject, throwError } from 'rxjs';
import { AccountsPrivateApi } from '../api/accounts-private';
import { Account } from '../models/account';
import { AccountNewStatement, AccountTransaction } from '../models/account-details';
import { AccountsFacade } from './accounts-facade';

/**
 * A bare mock returns undefined, so a test sets the answer of an operation before the facade asks
 * for it.
 */
const calls = {
  getAccountsPrivate: vi.fn(),
  getTransactionsSearchByPeriodById: vi.fn(),
  getTransactionsSearchByDateById: vi.fn(),
  getGetAccountStatementById: vi.fn(),
  patchTransactionsUpdateDetailsById: vi.fn(),
};
let accounts: AccountsFacade;

beforeEach(() => {
  // Drops the calls and answers of the test before; otherwise the counts of calls would add up
  // across tests.
  vi.resetAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: {} },
      { provide: AccountsPrivateApi, useValue: calls },
    ],
  });
  // Injected after the providers are set, as the facade takes its API when it is created.
  accounts = TestBed.inject(AccountsFacade);
});

describe('account lists', () => {
  // The balance has the account's currency unless another is given. Accounts b and f are built
  // without this helper because they have no balance.
  const account = (nickName: string, status: string, currency: string, primary?: boolean, balance = currency) =>
    new Account({ nickName, status, currency: { currency }, balance: { currency: balance }, primary });
  // The edge cases: d has its balance currency in small letters, e has an empty one, and c and e
  // are both primary though only c is active.
  const list = [
    account('a', 'ACTIVE', 'SAR'),
    new Account({ nickName: 'b', status: 'PASSIVE', currency: { currency: 'SAR' }, primary: false }),
    account('c', 'ACTIVE', 'USD', true),
    account('d', 'CLOSED', 'SAR', false, 'sar'),
    account('e', 'PASSIVE', 'EUR', true, ''),
    new Account({ nickName: 'f', status: 'CLOSED', currency: { currency: 'SAR' }, primary: false }),
  ];
  const names = (some: readonly Account[]) => some.map(({ nickName }) => nickName).join('');

  it.each([
    ['activeAccounts', 'ac'],
    ['passiveAccounts', 'be'],
    ['activeAndPassiveAccounts', 'abce'],
    ['sarActiveAccounts', 'a'],
    ['sarActiveAndPassiveAccounts', 'ab'],
    ['sarAccounts', 'abd'],
  ] as const)('%s are %s', async (name, expected) => {
    calls.getAccountsPrivate.mockReturnValue(of(list));
    accounts.loadAccounts();
    expect(names(await firstValueFrom(accounts[name]))).toBe(expected);
    expect((await firstValueFrom(accounts.primaryAccount))?.nickName).toBe('c');
  });

  // The primary accounts c and e come first and the others keep their order. A limit of 0 or
  // undefined means no limit.
  it.each([
    [true, 15, 'ceabdf'],
    [true, 1, 'c'],
    [true, 0, 'ceabdf'],
    [false, 2, 'ab'],
    [false, undefined, 'abcdef'],
  ])('with the main ones first: %s, at most %s are %s', (primaryFirst, limit, expected) => {
    calls.getAccountsPrivate.mockReturnValue(of(list));
    accounts.loadAccountsFiltered(primaryFirst, limit);
    expect(names(accounts.filteredAccountsResponse.value!)).toBe(expected);
  });
});

describe('the history of an account', () => {
  type Page = { items: AccountTransaction[]; pagination: { next?: () => Subject<Page> } };
  // One entry per request, in the order of asking, so its length counts the requests.
  const answers: Subject<Page>[] = [];
  // Serves as the first request and as the next of a page, so further pages are counted in the
  // same list.
  const ask = () => {
    answers.push(new Subject());
    return answers.at(-1)!;
  };
  const answer = (n: number, ...ids: string[]) => {
    const items = ids.map((journalId) => new AccountTransaction({ journalId, postingDate: '2024-03-05T23:30:00Z', processingDate: '' }));
    // A next is offered even with an empty page, so the end of a list has to be found by its rows.
    answers[n].next({ items, pagination: { next: ask } });
    answers[n].complete();
  };
  const rows = () => accounts.transactionSearchByPeriodResponse.value?.map(({ journalId }) => journalId);

  beforeEach(() => {
    // Emptied in place, because ask and answer work on this same array.
    answers.length = 0;
    calls.getTransactionsSearchByPeriodById.mockImplementation(ask);
    // An id of 0 shows that a falsy id still counts as an account.
    accounts.selectedAccount = new Account({ id: 0 });
    accounts.savedTransactionSearchFormDataByPeriod = { period: 'LAST_30_DAYS', page: 3 };
  });

  it('begins at the first page and grows by one page at a time', () => {
    accounts.loadTransactionsSearchByPeriod();
    expect(calls.getTransactionsSearchByPeriodById).toHaveBeenCalledWith({
      params: { id: 0 },
      query: { period: 'LAST_30_DAYS', page: 0, size: 10 },
    });
    // Ignored: the first page hasn't arrived.
    accounts.loadNextTransactions();
    answer(0, 'a');
    accounts.loadNextTransactions();
    // Ignored too, as the call before it is under way; hence two requests in all.
    accounts.loadNextTransactions();
    // The first page's last row was pushed onto this one.
    answer(1, 'a', 'b');
    expect([answers.length, rows()]).toEqual([2, ['a', 'b']]);
  });

  it('ends at a page without rows, also when that one names a next', () => {
    // nextPage is a signal, so this one reference reads the current offer after each page.
    const { nextPage } = accounts.transactionSearchByPeriodResponse;
    accounts.loadTransactionsSearchByPeriod();
    answer(0, 'a');
    nextPage()!();
    answer(1, 'b');
    nextPage()!();
    answer(2);
    expect([rows(), nextPage()]).toEqual([['a', 'b'], undefined]);
  });

  it('goes on with the rows on show when a search of the other kind has failed', () => {
    accounts.loadTransactionsSearchByPeriod();
    answer(0, 'a');
    calls.getTransactionsSearchByDateById.mockReturnValue(throwError(() => 'refused'));
    // The refused search is reported to the ErrorHandler, which would otherwise make noise in the
    // test.
    vi.spyOn(TestBed.inject(ErrorHandler), 'handleError').mockReturnValue();
    accounts.loadTransactionsSearchByDate();
    accounts.loadNextTransactions();
    answer(1, 'b');
    // The failed date search has neither changed which rows are on show nor stopped their paging.
    expect([accounts.showsSearchByPeriod(), rows()]).toEqual([true, ['a', 'b']]);
  });

  it('belongs to the last search: a page of the one before comes too late', () => {
    accounts.loadTransactionsSearchByPeriod();
    answer(0, 'a');
    // Request 1 is now open when the new search becomes request 2.
    accounts.loadNextTransactions();
    accounts.loadTransactionsSearchByPeriod();
    answer(1, 'late');
    // Asks nothing while request 2 is open, so the count stays at three.
    accounts.loadNextTransactions();
    answer(2, 'new');
    expect([answers.length, rows()]).toEqual([3, ['new']]);
  });

  it.each<[string, () => void]>([
    ['another account is chosen', () => (accounts.selectedAccount = new Account({ id: 2 }))],
    ['the screens are left', () => accounts.reset()],
    ['the customer signs out', () => TestBed.inject(SessionEnd).next()],
  ])('is forgotten when %s', (_, leave) => {
    accounts.loadTransactionsSearchByPeriod();
    answer(0, 'a');
    accounts.loadNextTransactions();
    leave();
    answer(1, 'late');
    // There is no list left to go on with, so no third request is made.
    accounts.loadNextTransactions();
    expect([answers.length, rows()]).toEqual([2, undefined]);
  });

  it('names a movement by the day that the bank wrote, wherever the phone is', () => {
    accounts.loadTransactionsSearchByPeriod();
    answer(0, 'a');
    accounts.selectedTransaction = accounts.transactionSearchByPeriodResponse.value![0];
    // 23:30 UTC is already the next day in time zones further east; the written day must stay the
    // 5th.
    expect(accounts.selectedTransaction.postingDate).toBe('2024/03/05');
    accounts.savedCategoryDescriptionFormData = { category: null, customizedDescription: 'Lunch' };
    accounts.updateDescriptionOrCategory();
    const [{ body }] = calls.patchTransactionsUpdateDetailsById.mock.calls[0];
    // The identifying fields and the customer's input end up in one body, with the slashes gone
    // from the date and the null kept.
    expect(body.json()).toEqual({
      ...{ accountId: '0', journalId: 'a', postingDate: '20240305', processingDate: '' },
      ...{ category: null, customizedDescription: 'Lunch' },
    });
  });
});

it('a statement goes on with what its last page said, until there is no more', () => {
  // startRecNo repeats the journalId, so the query of the second request shows which page it came
  // from.
  const page = (journalId: string, moreTrxnFlag: boolean) =>
    new AccountNewStatement({
      data: [{ journalId }],
      header: { custName: journalId },
      pagingParams: { moreTrxnFlag, startRecNo: journalId },
    });
  calls.getGetAccountStatementById.mockReturnValueOnce(of(page('1', true))).mockReturnValueOnce(of(page('2', false)));
  accounts.selectedAccount = new Account({ id: 1 });
  accounts.accountStatementFormData = { period: 'TODAY' };
  accounts.loadAccountStatement();
  accounts.loadNextStatement();
  // The second page said there is no more, so this asks nothing.
  accounts.loadNextStatement();
  expect(calls.getGetAccountStatementById).toHaveBeenCalledTimes(2);
  // The form's period is still sent along with the paging values of page 1.
  expect(calls.getGetAccountStatementById.mock.lastCall![0].query).toMatchObject({ period: 'TODAY', startRecNo: '1', moreTrxnFlag: true });
  const { data, header } = accounts.accountStatementResponse.value!;
  expect([data?.map(({ journalId }) => journalId), header?.custName]).toEqual([['1', '2'], '2']);
});

it.each([
  ['a new search', () => accounts.loadAccountStatement()],
  ['another account', () => (accounts.selectedAccount = new Account({ id: 2 }))],
])('%s empties the statement and drops its page under way', (_, change) => {
  const page = () => new AccountNewStatement({ data: [{ id: 1 }], pagingParams: { moreTrxnFlag: true } });
  const late = new Subject<AccountNewStatement>();
  // The first page comes at once, the second stays open, and any later request gets no answer. A
  // value at the end could therefore come only from the late page.
  calls.getGetAccountStatementById.mockReturnValueOnce(of(page())).mockReturnValueOnce(late).mockReturnValue(new Subject());
  accounts.selectedAccount = new Account({ id: 1 });
  accounts.loadAccountStatement();
  accounts.loadNextStatement();
  change();
  late.next(page());
  expect(accounts.accountStatementResponse.value).toBeUndefined();
});
