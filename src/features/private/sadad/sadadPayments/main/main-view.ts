/*
 * Lets the customer search and tick bills, enter amounts and go on to the payment. `BillSelection`
 * holds the state of the list, and this view ties it to the facades, the search field and the
 * flow. An effect copies the selection into `SadadFacade`, from which the next visit starts and
 * the later steps read. `proceed` is the gate: it goes on only with at least one bill and no
 * blocking amount.
 */
import { Component, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { UPDATE_BENEFICIARY_KEY } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { isPayable } from '@shared/bills/bill-amounts';
import { ListErrorComponent } from '@shared/bills/list-error';
import { ValueComponent } from '@shared/display/value';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { NoResultsComponent } from '@shared/page/no-results';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TitleCasePipe } from '@shared/text/title-case';
import { debounceTime } from 'rxjs';
import { BillSelection } from './bill-selection';

/**
 * In milliseconds. The list is searched only after the typing has rested this long.
 */
const SEARCH_PAUSE = 400;

/** Which bills are paid, and how much of each. */
@Component({
  selector: 'ravo-sadad-payments-main-view',
  imports: [
    ListErrorComponent,
    NoResultsComponent,
    PageFootComponent,
    SearchFieldComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TitleCasePipe,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class SadadPaymentsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);
  readonly #bills = inject(BillsFacade);
  readonly #notices = inject(Notices);

  protected readonly UPDATE_BENEFICIARY_KEY = UPDATE_BENEFICIARY_KEY;
  protected readonly searchField = searchField();
  /**
   * Set by `proceed` if nothing is selected, and taken back by the next tick or by `selectAll`.
   */
  protected readonly hasError = signal(false);
  /**
   * Without an initialiser, as is `bills`, because the facades have to be reset and asked to load
   * first. Its type comes from the assignment in the constructor.
   */
  protected readonly source;
  protected readonly bills: BillSelection;

  constructor() {
    this.#bills.reset();
    this.#sadad.getInitialSadadPayments();
    this.#sadad.loadUserData();
    this.source = this.#sadad.billsResponse;
    // The earlier selection is handed over before the effect below begins to overwrite it in the
    // facade.
    this.bills = new BillSelection(toSignal(this.source.value$), this.#sadad.selectedBills ?? []);
    // However the customer leaves, the page comes back as it was. Only Back forgets it.
    effect(() => this.#keepSelection());
    // Trimmed, as the field is when it is left, or the list would begin anew then.
    this.searchField.valueChange$
      .pipe(debounceTime(SEARCH_PAUSE), takeUntilDestroyed())
      .subscribe((text) => this.bills.searchText.set((text ?? '').trim()));
  }

  protected tick(ticked: BillDetail[]): void {
    this.bills.tick(ticked);
    this.hasError.set(false);
  }

  protected selectAll(): void {
    this.bills.toggleAll();
    this.hasError.set(false);
    const shown = this.bills.shown();
    // Nothing is said while the list isn't there yet. If it is there but has no payable bill on
    // show, or no bill at all, the notice appears.
    if (!shown || shown.some(isPayable)) return;
    this.#notices.danger({ description: 'private.sadad.payments.no_due_bill' });
  }

  protected rename({ id }: BillDetail): void {
    // The bank's own record, without what was typed here.
    this.#bills.selectedBill = this.#bills.billsResponse.value?.find((bill) => bill.id === id);
    this.send('editBill');
  }

  /**
   * Adding a bill that is already selected changes nothing, as the selection is a set filtered
   * from the list. `proceed` still runs its checks, so a bill without a valid amount stops here
   * too.
   */
  protected explainUpdate(bill: BillDetail): void {
    this.bills.add(bill);
    this.proceed();
  }

  /**
   * The checks go from the empty selection to the blocking amounts, and either one ends the method
   * before an event is sent.
   */
  protected proceed(): void {
    const selected = this.bills.selected();
    this.hasError.set(!selected.length);
    if (!selected.length) return;
    if (this.bills.blocking().size) return this.#showWhatBlocks();
    // Stored here although `send` stores it too, because `hasToUpdateBeneficiary` is read before
    // `send` runs.
    this.#sadad.selectedBills = selected;
    this.send(this.#sadad.hasToUpdateBeneficiary ? 'updateBeneficiary' : 'paymentsFrom');
  }

  /**
   * Sends its event directly. `send` would write the selection back into the facade that was just
   * reset.
   */
  protected back(): void {
    this.#sadad.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  protected send(name: string): void {
    // On a slow phone, the page may be gone before the effect has seen the last amount.
    this.#keepSelection();
    this.#activeFlow.sendEvent({ name });
  }

  #keepSelection(): void {
    // While the list is not loaded, `selected` is empty. Without this condition, that would wipe
    // out the earlier selection.
    if (this.bills.all()) this.#sadad.selectedBills = this.bills.selected();
  }

  /**
   * If every blocking bill is on show, the search stays. Otherwise it is cleared, and `searchText`
   * is set by hand so that the bill appears at once and not after the pause of 400 ms.
   */
  #showWhatBlocks(): void {
    if (!this.bills.hidesBlockingBill()) return;
    this.searchField.clear();
    this.bills.searchText.set('');
  }
}
