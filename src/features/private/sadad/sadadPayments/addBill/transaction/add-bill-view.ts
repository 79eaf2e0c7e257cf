/*
 * Shows the first step of adding a bill, where the customer picks a biller and enters the
 * subscriber number and a name. The form model does the loading and checking, and this view turns
 * its result into a transaction. The flow then moves on with the event 'confirm'. The next view
 * reads the bill from the facade, so nothing is handed over from here directly.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { AddBill } from '@domains/bills/models/bill-payments';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiDropdownFieldComponent } from '@kit/forms/dropdown/dropdown-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { AddBillFormModel } from './add-bill-form';

/** Whose bill it is, and what the customer calls it. */
@Component({
  selector: 'ravo-sadad-payments-add-bill-view',
  imports: [
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiDropdownFieldComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.sadad.payments.add_new_bill">
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-dropdown-field [model]="form.selectBillerGroup" />
        <zui-dropdown-field [model]="form.selectBiller" />
        <ravo-not-loaded [of]="lists" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.subscriberNumber" />
        <zui-text-field [model]="form.billName" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SadadAddBillViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #bills = inject(BillsFacade);

  /**
   * Built in an initializer, as the model injects the facade and subscribes for as long as this
   * view lives. Building it also starts the loading of the lists.
   */
  protected readonly form = new AddBillFormModel();
  /**
   * Watched by the element below the dropdowns, which both depend on these two responses.
   */
  protected readonly lists = [this.#bills.billersGroupResponse, this.#bills.billersResponse];

  /**
   * Reached by submitting the form and by the button alike, so the check belongs here and not in
   * the template.
   */
  protected proceed(): void {
    // An invalid form stops here: no transaction is created and the customer stays on this step.
    if (!this.form.check()) return;
    // The event is tied to the creation of the transaction rather than sent beside it, because the
    // confirmation reads that transaction as soon as it is created.
    this.#activeFlow.sendEventAfter(this.#bills.createAddBillTransaction(new AddBill({ bill: this.form.bill })), { name: 'confirm' });
  }
}
