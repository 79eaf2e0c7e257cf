/*
 * Asks the customer to confirm a refund that the account step has already created. The rows come
 * from the request and the bank's answer, both held in MoiFacade; send then confirms that refund
 * with a state, and success leads to refundSummary. Back and cancel carry a reset of the facade,
 * while Edit doesn't.
 */
import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { refundRows } from '../request-rows';

/** A refund takes no code. Only Edit leads back to the filled form. */
@Component({
  selector: 'ravo-sadad-government-payments-refundconfirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.government_payments.main_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadGovernmentPaymentsRefundconfirmViewComponent {
  readonly #moi = inject(MoiFacade);
  readonly #rows = refundRows(this.#moi);
  /**
   * Shared by back and cancel, which differ just in their event: 'back' returns to the main step,
   * and 'finish' ends the flow.
   */
  readonly #givesUp = { cancels: 'first', clear: () => this.#moi.reset() } as const;

  protected readonly boxes: readonly RecordBox<'main'>[] = [
    { title: 'common.to', account: this.#moi.postRefundRequest.account },
    { title: 'common.details', step: 'main', rows: [this.#rows.biller, this.#rows.service, ...this.#rows.parameters] },
  ];
  /**
   * The refund exists by now, so its value is handed over, where the payment page passes a
   * function that posts a draft.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#moi.postRefundResponse.value,
    code: 'none',
    send: (refund, state) => this.#moi.confirmRefund(withState(refund, state)),
    done: 'refundSummary',
    exits: { back: { ...this.#givesUp, event: 'back' }, cancel: { ...this.#givesUp, event: 'finish' }, main: 'main' },
  });
}
