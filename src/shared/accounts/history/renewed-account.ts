import { inject, signal, type WritableSignal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { filter } from 'rxjs';

/** The chosen account. Each new list of accounts renews its balance. */
export function renewedAccount(): WritableSignal<Account | undefined> {
  const accounts = inject(AccountsFacade);
  const account = signal(accounts.selectedAccount);
  // After a renaming, the list held at the start has the old name.
  const held = accounts.accountsResponse.value;
  accounts.accountsResponse.valueNotNull$
    .pipe(
      filter((list) => list !== held),
      takeUntilDestroyed(),
    )
    .subscribe((list) => {
      accounts.selectedAccount = list.find(({ id }) => id === accounts.selectedAccount?.id) ?? accounts.selectedAccount;
      account.set(accounts.selectedAccount);
    });
  return account;
}
