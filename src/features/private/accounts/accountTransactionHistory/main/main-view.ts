/*
 * Searches the movements of the selected account and shows them, either for a named period or for
 * a range of dates. The search criteria, the chosen account and the results live on the accounts
 * facade, so they outlast this page while the customer visits another step. On opening, the page
 * takes the account and form from there and repeats the last search. A new search first stores its
 * criteria on the facade and then asks it to load.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type AccountTransaction } from '@domains/accounts/models/account-details';
import { TransactionSearchPeriod } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { HistorySearch } from '@shared/accounts/history/history-search';
import { MovementListComponent } from '@shared/accounts/history/movement-list';
import { renewedAccount } from '@shared/accounts/history/renewed-account';
import { HistoryFiltersComponent, HistoryTimeComponent } from '@shared/accounts/history/search-fields';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { take } from 'rxjs';

/** What happened on an account, ten movements at a time. */
@Component({
  selector: 'ravo-accounts-account-transaction-history-main-view',
  imports: [
    GenericWrapperComponent,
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
    ZuiTextComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class AccountsAccountTransactionHistoryMainViewComponent {
  protected readonly accounts = inject(AccountsFacade);
  readonly #activeFlow = inject(FlowFacade);

  protected readonly form = new HistorySearch();
  protected readonly account = renewedAccount();
  protected readonly showsFilters = signal(false);

  /**
   * The two kinds of search have separate answers, and both are kept as signals so that the
   * computed below can switch between them.
   */
  readonly #byPeriod = toSignal(this.accounts.transactionSearchByPeriodResponse.value$);
  readonly #byDate = toSignal(this.accounts.transactionSearchByDateResponse.value$);
  /**
   * The facade tells which answer to show, not the form, so changing the form alone doesn't swap
   * the list. The value is undefined until that answer arrives.
   */
  protected readonly transactions = computed(() => (this.accounts.showsSearchByPeriod() ? this.#byPeriod() : this.#byDate()));

  constructor() {
    this.accounts.loadAccounts();
    this.accounts.loadTransactionTypes();
    this.accounts.loadPeriodDays();
    // Just the first primary account counts. A later one, for example after the accounts are
    // loaded again by a search, would otherwise put back the stored form and run the search once
    // more.
    this.accounts.primaryAccount.pipe(take(1), takeUntilDestroyed()).subscribe((primary) => {
      // An account that was already selected stays; the primary one is a fallback.
      this.accounts.selectedAccount ??= primary;
      this.account.set(this.accounts.selectedAccount);
      this.form.setValues(this.accounts.transactionHistoryFormData ?? {});
      // Runs after the stored values are back, so it fills the period only if they left it empty.
      // The operator is ||= because an empty text must count as missing too. With neither a stored
      // nor a selected period, the last 30 days are searched.
      this.form.period.value ||= this.accounts.selectedPeriod?.key ?? TransactionSearchPeriod.LAST_30_DAYS;
      // Opens the filters if the restored form uses them, so the customer sees why the list is
      // narrowed.
      this.showsFilters.set(this.form.isNarrowed);
      this.#repeatLastSearch();
    });
  }

  /**
   * If the date range is what's wrong, the filters are opened, since its message could otherwise
   * stay out of sight.
   */
  protected searchLastTransactions(): void {
    if (this.form.check()) {
      this.accounts.loadAccounts();
      this.#search();
    } else if (this.form.inputRangeField.control.invalid) this.showsFilters.set(true);
  }

  /**
   * The details page reads the selected movement while it is being created, so it must be set
   * before the event is sent.
   */
  protected toHistoryDetailsStep(transaction: AccountTransaction): void {
    this.accounts.selectedTransaction = transaction;
    this.leaveFor('details');
  }

  /**
   * Stores the form as it stands, even if invalid, for the constructor to restore. Each step name
   * is also the event's name, which the flow relies on.
   */
  protected leaveFor(step: 'accounts' | 'details' | 'updateNickname'): void {
    this.accounts.transactionHistoryFormData = this.form.getValues();
    this.#activeFlow.sendEvent({ name: step });
  }

  /**
   * Leaves the history altogether, so unlike leaveFor it resets the facade instead of storing the
   * form.
   */
  protected back(): void {
    this.accounts.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  /** A form that was left unfinished, with half a date range say, is never sent: the last search runs again as it was. */
  #repeatLastSearch(): void {
    const accounts = this.accounts;
    // The restored form is used only if it is valid and of the same kind as the last search. Say
    // the last search was by period and the customer then began a date range: the kinds differ, so
    // the stored period is loaded again.
    if (this.form.getValid() && this.form.isByPeriod === accounts.isSearchByPeriod) return this.#search();
    if (!accounts.isSearchByPeriod) return accounts.loadTransactionsSearchByDate();
    // Fills in criteria only when no search by period has been stored, as on a first visit; with
    // the default period that means the last 30 days.
    accounts.savedTransactionSearchFormDataByPeriod ??= { period: this.form.period.value };
    accounts.loadTransactionsSearchByPeriod();
  }

  /**
   * The load methods take no arguments and work from the facade, so the criteria have to be stored
   * before each call.
   */
  #search(): void {
    if (this.form.isByPeriod) {
      this.accounts.savedTransactionSearchFormDataByPeriod = this.form.byPeriod();
      this.accounts.loadTransactionsSearchByPeriod();
    } else {
      this.accounts.savedTransactionSearchFormDataByDate = this.form.byDate();
      this.accounts.loadTransactionsSearchByDate();
    }
  }
}
