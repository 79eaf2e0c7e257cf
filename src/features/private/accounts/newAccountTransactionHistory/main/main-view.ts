/*
 * Lets the customer choose an account and a period or filters, and lists the movements that the
 * search finds. The accounts facade holds the account, the form's values, the last query and the
 * selected row, because this view is created anew when the flow returns to it. The constructor
 * clears old answers, starts the loads, subscribes, and then restores the form and runs the first
 * search. Later searches take the same path through #search().
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type AccountTransactionDetailsType } from '@domains/accounts/models/account-details';
import { TransactionSearchPeriod } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { MovementListComponent } from '@shared/accounts/history/movement-list';
import { renewedAccount } from '@shared/accounts/history/renewed-account';
import { HistoryFiltersComponent, HistoryTimeComponent } from '@shared/accounts/history/search-fields';
import { BoxComponent } from '@shared/display/box/box';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { take } from 'rxjs';
import { NewAccountTransactionHistoryForm } from './statement-form';

/** The statement of an account, page by page. */
@Component({
  selector: 'ravo-accounts-new-account-transaction-history-main-view',
  imports: [
    BoxComponent,
    HistoryFiltersComponent,
    HistoryTimeComponent,
    MovementListComponent,
    NoResultsComponent,
    PageFootComponent,
    SelectAccountCardComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiRadioToggleFieldComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class AccountsNewAccountTransactionHistoryMainViewComponent {
  protected readonly accounts = inject(AccountsFacade);
  readonly #activeFlow = inject(FlowFacade);

  protected readonly form = new NewAccountTransactionHistoryForm();
  protected readonly account = renewedAccount();
  protected readonly hasAccounts = signal(false);
  /** Undefined while a search is under way. */
  protected readonly rows = signal<AccountTransactionDetailsType[] | undefined>(undefined);

  constructor() {
    const accounts = this.accounts;
    // Both responses are reset before the subscriptions below, so that an answer from an earlier
    // visit isn't taken for a new one.
    accounts.resetResponse('accountsResponse');
    accounts.resetResponse('accountStatementResponse');
    accounts.loadAccounts();
    accounts.loadTransactionTypes();
    accounts.loadPeriodDays();

    accounts.accountsResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((list) => this.hasAccounts.set(list.length > 0));
    accounts.accountStatementResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(({ data }) => this.rows.set(data));

    // Only the first primary account counts: a later one must not overwrite the form or start
    // another search.
    accounts.primaryAccount.pipe(take(1), takeUntilDestroyed()).subscribe((primary) => {
      // An account that was already chosen stays; the primary one only fills the gap.
      accounts.selectedAccount ??= primary;
      this.account.set(accounts.selectedAccount);
      // The period is set before the kept values, so where both give one, the kept values win.
      // With neither, the search covers the last 30 days.
      this.form.period.value = accounts.selectedPeriod?.key ?? TransactionSearchPeriod.LAST_30_DAYS;
      this.form.setValues(accounts.transactionHistoryFormData ?? {});
      // A form that was left unfinished is never sent: the last search runs again as it was.
      if (this.form.getValid() || !accounts.accountStatementFormData) this.#search();
      else accounts.loadAccountStatement();
    });
  }

  /**
   * The accounts are loaded again only if a search really began; an invalid form leaves them as
   * they are.
   */
  protected searchLastTransactions(): void {
    if (this.#search()) this.accounts.loadAccounts();
  }

  /**
   * The row is stored before the event is sent, because the details view reads it as soon as it is
   * created.
   */
  protected showDetails(row: AccountTransactionDetailsType): void {
    this.accounts.selectedStatement = row;
    this.leaveFor('details');
  }

  /**
   * Keeps the form even when it is unfinished, so that the constructor can restore it on return.
   * The step's name is also the event's name, and the flow's table relies on that.
   */
  protected leaveFor(step: 'accounts' | 'details' | 'updateNickname'): void {
    this.accounts.transactionHistoryFormData = this.form.getValues();
    this.#activeFlow.sendEvent({ name: step });
  }

  /**
   * Leaves the whole flow, so unlike leaveFor() it resets the facade instead of keeping the form.
   */
  protected back(): void {
    this.accounts.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  /**
   * Tells whether a search began. An invalid form leaves the rows and the last query untouched.
   * Otherwise the rows become undefined, which marks the search as under way, and the query is
   * stored before the load that works from it.
   */
  #search(): boolean {
    if (!this.form.check()) return false;
    this.rows.set(undefined);
    this.accounts.accountStatementFormData = this.form.query();
    this.accounts.loadAccountStatement();
    return true;
  }
}
