/*
 * Shows the one transaction that the facade holds as opened. The slot that is filled decides both
 * the rows, through rowsOf, and the action below them: an icon towards a complaint for a completed
 * purchase, receipt icons for a pending one and nothing for an instalment. The transaction is read
 * as the view is created, so it has to be set before the flow enters this step.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type OpenedTransaction } from '@domains/cards/facades/credit-cards-state';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { type BoxRows, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { IconsWrapperComponent } from '@shared/display/icons-wrapper';
import { StepPageComponent } from '@shared/page/step-page';

const TEXTS = 'private.credit_cards.details';

/**
 * Tests the slots in a fixed order, so the first filled one supplies the rows. With no slot filled
 * the result is undefined, and the template then draws no box.
 */
function rowsOf({ completed, pending, underInstallment: plan }: Partial<OpenedTransaction>): BoxRows | undefined {
  if (completed)
    return [
      [`${TEXTS}.transaction_type`, completed.transactionDescription],
      [`${TEXTS}.description`, completed.merchant],
      [`${TEXTS}.amount`, completed.amount, 'bold'],
      [`${TEXTS}.time`, completed.date],
    ];
  // The time comes from transactionTimeStr here, whereas a completed purchase shows its date field
  // under the same label.
  if (pending)
    return [
      [`${TEXTS}.description`, pending.merchant],
      [`${TEXTS}.status`, pending.statusDescription],
      [`${TEXTS}.amount`, pending.amountSR, 'bold'],
      [`${TEXTS}.time`, pending.transactionTimeStr],
    ];
  if (!plan) return undefined;
  // The start and end dates of a plan are formatted here; the other two kinds show their values as
  // they came.
  return [
    [`${TEXTS}.description`, plan.description],
    [`${TEXTS}.item_id`, plan.itemId],
    [`${TEXTS}.transaction_amount`, plan.transactionAmount],
    [`${TEXTS}.monthly_installment`, plan.nextInstallment],
    [`${TEXTS}.installment_markup`, plan.installmentMarkup],
    [`${TEXTS}.installment_full_amount`, plan.installmentFullAmount],
    [`${TEXTS}.installment_start_date`, formatDate(plan.startDate, DATE_FORMAT)],
    [`${TEXTS}.installment_end_date`, formatDate(plan.endDate, DATE_FORMAT)],
  ];
}

/** The row that the customer opened: a completed purchase to complain about, a pending one with its receipt, or an instalment. */
@Component({
  selector: 'ravo-card-transaction-details-view',
  imports: [
    IconsWrapperComponent,
    ReceiptIconsComponent,
    RecordBoxesComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiIconComponent,
    ZuiPressDirective,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.details.completed_title" (back)="back()">
      @if (rows) {
        <ravo-record-boxes [boxes]="[{ title: 'private.credit_cards.details.transaction_details', rows }]" />
      }
      @if (opened.completed) {
        <ravo-icons-wrapper>
          <zui-icon
            icon="exclamationTriangle"
            zuiPress
            [attr.aria-label]="'private.credit_cards.details.complain' | translate"
            (click)="toComplaintsFlow()"
          />
        </ravo-icons-wrapper>
      }
      @if (opened.pending) {
        <ravo-receipt-icons [receipt]="receipt" />
      }
    </ravo-step-page>
  `,
  styles: 'ravo-icons-wrapper { color: var(--zui-error-color-primary); font-size: var(--zui-size-icon-circle); }',
})
export class TransactionDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  /**
   * The empty object takes the place of a missing transaction, so rowsOf and the template can test
   * the slots without a null check of their own.
   */
  protected readonly opened: Partial<OpenedTransaction> = this.#cards.creditCardDetailsTransaction ?? {};
  /**
   * Needs opened to be set first, so the order of these two fields matters.
   */
  protected readonly rows = rowsOf(this.opened);
  /**
   * Builds the request from the pending row when the receipt calls for it. Two fields change their
   * names on the way: statusCode is sent as status and statusDescription as description. The empty
   * fallback keeps the destructuring from throwing if there is no pending row.
   */
  protected readonly receipt = receipt(() => {
    const {
      transactionDateStr,
      transactionTimeStr,
      amountSRStr,
      statusCode: status,
      statusDescription: description,
    } = this.opened.pending ?? {};
    return this.#cards.getTransactionPendingPdf({ transactionDateStr, transactionTimeStr, amountSRStr, status, description });
  });

  /**
   * Unlike back, this does not reset the facade before it sends its event.
   */
  protected toComplaintsFlow(): void {
    this.#activeFlow.sendEvent({ name: 'main' });
  }

  protected back(): void {
    // This check comes before the reset, so a tap while the flow is silent neither clears the
    // facade nor sends an event.
    if (this.#activeFlow.silent) return;
    this.#cards.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
