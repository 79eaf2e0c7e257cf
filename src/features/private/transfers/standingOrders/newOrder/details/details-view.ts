/*
 * Lays out the details form and keeps the fee visible while the customer changes the choices. The
 * form owns the fields and the requests; the page decides whether a currency can be chosen, turns
 * the fee answer into rows, and on submit lets the flow go to confirm after the order has been
 * created. What differs between the kinds of order, such as titles, texts and the purpose field,
 * comes from the injected kind.
 */
import { Component, computed, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { LookingUpComponent } from '@shared/display/looking-up';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { SelectComponent } from '@shared/fields/select/select';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { ORDER_KIND } from '../order-kind';
import { StandingOrderDetailsForm } from './details-form';

/** How much, when and how often, with the fee in sight. */
@Component({
  selector: 'ravo-standing-order-details-view',
  imports: [
    LookingUpComponent,
    NotLoadedComponent,
    PageFootComponent,
    RecordBoxesComponent,
    SelectComponent,
    SelectHierarchicalComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiDatepickerRangeFieldComponent,
    ZuiFormComponent,
  ],
  template: `
    <ravo-step-page [title]="kind.titles.flow" [stepTitle]="kind.titles.details" [step]="3">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount
          [amount]="form.amount"
          [currency]="offersCurrency ? form.amountCurrency : null"
          [currencyText]="kind.amount.currencyText"
        />
        <zui-datepicker-range-field inputType="iOS" [model]="form.datePickerRange" />
        <!-- Opening a list that came empty asks for it again. -->
        <ravo-select [model]="form.frequency" (click)="form.frequencies.ask()" />
        @if (form.transferPurpose; as purpose) {
          <ravo-select-hierarchical [model]="purpose" />
        }
        <ravo-not-loaded [of]="form.fee" />
        <div class="zui-component fee">
          <ravo-record-boxes role="status" [boxes]="fee()" />
          @if (form.fee.pending()) {
            <ravo-looking-up />
          }
        </div>
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
  styles: `
    .fee {
      position: relative;
      margin-block-start: var(--zui-space-4);
    }

    ravo-looking-up {
      position: absolute;
      inset-block-start: var(--zui-space-4);
      inset-inline-end: var(--zui-space-4);
    }
  `,
})
export class StandingOrderDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * Declared before the fields below, whose initialisers read it.
   */
  protected readonly kind = inject(ORDER_KIND);
  /**
   * Made in a field initialiser because the form calls inject() itself. Each instance of the page
   * gets a new form, so earlier entries are not carried over.
   */
  protected readonly form = new StandingOrderDetailsForm();
  /**
   * A choice makes sense when the sides differ: USD and EUR give a set of two, so the field is
   * offered; SAR alone, or USD twice, gives one and the field is left out. A kind can ask for the
   * field even then with showsSingleCurrency.
   */
  protected readonly offersCurrency =
    !!this.kind.amount.showsSingleCurrency || new Set(this.kind.amount.sides().map((side) => side?.currency?.currency)).size > 1;
  /**
   * Both rows stay in place while there is no answer, just without figures, so the box doesn't
   * come and go with each request. Which figure counts as the fee is up to the kind, feeAmount or
   * feeWithoutVAT.
   */
  protected readonly fee = computed((): RecordBox[] => {
    const fee = this.form.fee.answer();
    return [
      {
        rows: [
          ['private.transfers.standing_orders.self.fee', fee?.[this.kind.fee.shown]],
          ['private.transfers.standing_orders.self.vat', fee?.vatAmount],
        ],
      },
    ];
  });

  /**
   * The first check stops an incomplete form before anything is awaited; create() checks once more
   * when the fee is there. The event goes out after the order has been created, so the confirm
   * page finds it held.
   */
  protected proceed(): void {
    if (this.form.check()) this.#activeFlow.sendEventAfter(this.form.create(), { name: 'confirm' });
  }
}
