/*
 * Searches the registered bills and lists them, with ways to add, edit or delete one. The form
 * supplies the query, BillsFacade loads the bills, and the list follows its response. Picking a
 * bill stores it as the facade's selectedBill and then sends the event that opens the next step.
 * The government tab writes to the same selectedBill, so it holds whichever was picked last.
 */
import { Component, inject, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BillsWrapperComponent } from '@shared/bills/bills-wrapper';
import { resultsRevealer } from '@shared/bills/results-revealer';
import { SelectComponent } from '@shared/fields/select/select';
import { NoResultsComponent } from '@shared/page/no-results';
import { SadadBillsSearchForm } from './sadad-bills-search-form';

/** The registered bills. Until the first search they are those that the facade holds, if any. */
@Component({
  selector: 'ravo-sadad-bills-main-component',
  imports: [
    BillsWrapperComponent,
    NoResultsComponent,
    SelectComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <zui-button
      id="gotoBillsButton"
      type="full"
      typeStyle="primary"
      leftIcon="plus"
      [text]="'private.sadad.beneficiary_management.add_new_bill' | translate"
      (execute)="activeFlow.sendEvent({ name: 'addBill' })"
    />
    <zui-form (submit)="search()">
      <ravo-select [model]="form.billerGroupSelect" />
      <ravo-select showSearch [model]="form.billerSelect" />
      <zui-text-field class="zui-form-field--ltr" [model]="form.subscriberNumberInput" />
      <zui-button id="searchBills" type="full" typeStyle="secondary" [text]="'common.search' | translate" (execute)="search()" />
    </zui-form>
    @for (bill of listOfBills(); track bill) {
      <ravo-bills-wrapper
        activable
        [nickname]="bill.nickname"
        [status]="bill.status"
        [biller]="bill.billerDescription"
        [subscription]="bill.subscription"
        (editAction)="pick(bill, 'editBill')"
        (deleteAction)="pick(bill, 'deleteBill')"
      />
    } @empty {
      <ravo-no-results [of]="source" />
    }
  `,
  styleUrl: './tab.css',
})
export class SadadBillsMainComponent {
  readonly #bills = inject(BillsFacade);
  /**
   * The selector has to match the id of the search button in the template.
   */
  readonly #revealResults = resultsRevealer('#searchBills');

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly form = new SadadBillsSearchForm();
  protected readonly source = this.#bills.billsResponse;
  /**
   * A linked signal follows the response but can also be written, which search() needs to empty
   * the list by itself. The next new value of the response replaces what was set.
   */
  protected readonly listOfBills = linkedSignal(toSignal(this.source.value$));

  protected search(): void {
    // If this search fails, the bills or the "no results" of the one before must not stand as its answer.
    this.source.clear();
    // The template then shows the no-results part, which is given the same response, until new
    // bills come in.
    this.listOfBills.set(undefined);
    // The query is read at this moment, so later changes in the fields don't count until the next
    // search.
    this.#bills.loadBills({ query: this.form.query });
    this.#revealResults(this.source);
  }

  protected pick(bill: BillDetail, name: string): void {
    // The bill is stored before the event, because the step that the event opens works on the
    // selected bill. The name has to be one that the flow's main step can handle, such as editBill
    // or deleteBill.
    this.#bills.selectedBill = bill;
    this.activeFlow.sendEvent({ name });
  }
}
