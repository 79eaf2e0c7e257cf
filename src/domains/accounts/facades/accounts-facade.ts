/*
 * Serves the customer's account lists, the nickname change and the choice of primary account on
 * top of `AccountHistory`. The load methods put answers into holders of the shared state, and the
 * observable fields are filtered views of those holders, so subscribing to a view sends no
 * request: a load must run for data to appear. The nickname change goes its own way, through a
 * lookup that can find the new name in the bank's list, and leaves only its error in a holder.
 */
import { Injectable } from '@angular/core';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { defer, map, type Observable, tap } from 'rxjs';
import { AccountsPrivateApi } from '../api/accounts-private';
import { type Account, AccountEnums } from '../models/account';
import { UpdateAccountNicknameRequest } from '../models/account-details';
import { AccountHistory } from './account-history';
import type { AccountsState } from './accounts-state';

type Condition = (account: Account) => boolean;

const { ACTIVE, PASSIVE } = AccountEnums.Status;
const active: Condition = ({ status }) => status === ACTIVE;
const passive: Condition = ({ status }) => status === PASSIVE;
/**
 * `PASSIVE` accounts count as usable too; any other status fails.
 */
const usable: Condition = (account) => active(account) || passive(account);
/**
 * Compares the code exactly as it came, while `sarAccounts` turns it into upper case first.
 */
const inRiyal: Condition = ({ currency }) => currency?.currency === SAR_CURRENCY;
/**
 * With `both(usable, inRiyal)`, a passive riyal account passes and an active one in another
 * currency drops out. `b` is asked only when `a` holds.
 */
const both =
  (a: Condition, b: Condition): Condition =>
  (account) =>
    a(account) && b(account);

const shown = { query: { getHidden: false } } as const;

/** The customer's accounts, the one that is chosen, and what happened on it. */
@Injectable({ providedIn: 'root' })
export class AccountsFacade extends AccountHistory {
  readonly activeAccounts = this.#follows('accountsResponse', active);
  readonly passiveAccounts = this.#follows('accountsResponse', passive);
  readonly activeAndPassiveAccounts = this.#follows('accountsResponse', usable);
  readonly sarActiveAccounts = this.#follows('accountsResponse', both(active, inRiyal));
  readonly sarActiveAndPassiveAccounts = this.#follows('accountsResponse', both(usable, inRiyal));
  /** Of any status, since the balance says what there is. Without a balance only those that can be used. */
  readonly sarAccounts = this.#follows('accountsResponse', (account) => {
    // The balance's currency wins over the account's own. An account that is neither active nor
    // passive still counts if its balance is in riyal; without a balance its code stays undefined
    // and it drops out.
    const code = account.balance?.currency ?? (usable(account) ? account.currency?.currency : undefined);
    return code?.toUpperCase() === SAR_CURRENCY;
  });
  readonly activeHiddenAccountsResponse = this.#follows('hiddenAccountsResponse', active);
  readonly activeFlteredAccountsResponse = this.#follows('filteredAccountsResponse', active);
  /** Nothing when there is none. */
  readonly primaryAccount = this.#follows('accountsResponse', ({ primary }) => !!primary).pipe(
    map((accounts): Account | undefined => accounts[0]),
  );

  /**
   * The lookup asks for hidden accounts as well, or a renamed hidden one would be missed. Id and
   * nickname must both match: an account still under its old name gives undefined.
   */
  readonly #rename = lookedUpChange<UpdateAccountNicknameRequest, unknown>(
    (body) => this.api.patchUpdateAccountNickname({ body }),
    ({ id, newNickname }) =>
      this.api
        .getAccountsPrivate({ query: { getHidden: true } })
        .pipe(map((accounts) => accounts.find((account) => account.id === id && account.nickName === newNickname))),
  );

  readonly postBankInfo = this.passes(AccountsPrivateApi, (api) => api.postBankInfo);

  loadAccounts(): void {
    this.load('accountsResponse', this.api.getAccountsPrivate(shown));
  }

  loadHiddenAccounts(): void {
    this.load('hiddenAccountsResponse', this.api.getAccountsPrivate({ query: { getHidden: true } }));
  }

  /** Without a limit all of them. */
  loadAccountsFiltered(primaryFirst = false, limit = 0): void {
    // `sort` works in place, so it gets a copy of the answer. Sorting comes before the cut: with
    // `primaryFirst` and a limit of 1, a primary account in third place is the one kept. The
    // others keep their order, as the sort is stable.
    const accounts = this.api.getAccountsPrivate(shown).pipe(
      map((answer) => (primaryFirst ? [...answer].sort((a, b) => Number(!!b.primary) - Number(!!a.primary)) : answer)),
      map((answer) => answer.slice(0, limit || undefined)),
    );
    this.load('filteredAccountsResponse', accounts);
  }

  patchPrimaryById(account: Account, getHidden = true) {
    // The account must have an id; the `!` checks nothing at run time.
    return this.api.patchPrimaryById({ params: { id: account.id! }, query: { getHidden } });
  }

  /** Gives the chosen account a name of the customer's own. */
  updateAccountNickname(newNickname: string): Observable<unknown> {
    // An account has to be chosen first, since id, number and type all come from it.
    const { id, number, type } = this.selectedAccount ?? {};
    const body = new UpdateAccountNicknameRequest({ id, accountNumber: number, accountType: type?.category, newNickname, hidden: false });
    // Taken once, so that a late failure goes to the holder of the call, even if a `reset` has
    // made new ones since.
    const holder = this.updateNameResponse;
    holder.clearError();
    return this.#rename(body).pipe(tap({ error: (failure) => holder.setError(failure) }));
  }

  resetResponses(): void {
    // Goes through the whole state, so the holders of the history are cleared too. Selections and
    // saved search forms are no holders and stay, as does the outcome of the nickname change.
    for (const holder of Object.values(this.state)) {
      if (holder instanceof CodeGetResponse && holder !== this.updateNameResponse) holder.clear();
    }
  }

  resetResponse(name: keyof AccountsState): void {
    const holder = this.state[name];
    // For a name whose field is no holder, such as `selectedAccount`, nothing happens.
    if (holder instanceof CodeGetResponse) holder.clear();
  }

  /** Who subscribes follows the holder of that moment: a `reset` makes new ones. */
  #follows(name: 'accountsResponse' | 'hiddenAccountsResponse' | 'filteredAccountsResponse', keeps: Condition): Observable<Account[]> {
    // As long as the holder has no list, the view gives an empty array, so subscribers need no
    // null check.
    return defer(() => this.state[name].value$).pipe(map((accounts) => accounts?.filter(keeps) ?? []));
  }
}
