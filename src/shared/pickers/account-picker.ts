import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { Notices } from '@shared/page/notices';
import { AccountFilterPipe } from '@shared/text/filter-pipes';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { PickerListComponent } from './picker-list';

/** Which accounts can't be chosen, and the words of the notice that says so. */
export interface AccountChecks {
  readonly title: TextKey;
  readonly noFunds: TextKey;
  /** An account whose balance isn't known may be chosen. */
  readonly allowsUnknownBalance?: boolean;
  readonly sameAccount?: TextKey;
  /** The account at the other side. */
  readonly other?: Pick<Account, 'formatedIban'> | null;
}

/** The customer chooses an account by a tap. */
@Component({
  selector: 'ravo-account-picker',
  imports: [PickerListComponent, SelectAccountCardComponent],
  template: `
    <ravo-picker-list [of]="of()" [items]="accounts()" [tile]="tile" [hasSearch]="hasSearch()" [filter]="filter" [none]="shownNone()">
      <ng-content />
    </ravo-picker-list>
    <ng-template #tile let-account>
      <ravo-select-account-card [showStatus]="false" [account]="account" (actionEvent)="choose(account)" />
    </ng-template>
  `,
  styles: ':host { display: block; }',
})
export class AccountPickerComponent {
  readonly accounts = input.required<readonly Account[] | null | undefined>();
  /** Where the accounts come from. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly hasSearch = input(false, { transform: booleanAttribute });
  readonly none = input<TextKey>('common.no_accounts_available');
  /** With some of these the customer is told how to activate one. */
  readonly passiveAccounts = input<readonly Account[] | null>();
  readonly checks = input<AccountChecks | null>();
  readonly chosen = output<Account>();

  readonly #notices = inject(Notices);
  protected readonly filter = new AccountFilterPipe().transform;
  protected readonly shownNone = computed(() => (this.passiveAccounts()?.length ? 'common.please_active_passive_account' : this.none()));

  protected choose(account: Account): void {
    const refusal = this.#refusalOf(account);
    if (!refusal) return this.chosen.emit(account);
    const [title, description] = refusal;
    this.#notices.danger({ title, description });
  }

  #refusalOf({ balance, formatedIban }: Account): readonly TextKey[] | undefined {
    const checks = this.checks();
    if (!checks) return undefined;
    const { title, noFunds, allowsUnknownBalance, sameAccount, other } = checks;
    if (typeof balance?.value === 'number' ? balance.value <= 0 : !allowsUnknownBalance) return [title, noFunds];
    return sameAccount && formatedIban && formatedIban === other?.formatedIban ? [title, sameAccount] : undefined;
  }
}
