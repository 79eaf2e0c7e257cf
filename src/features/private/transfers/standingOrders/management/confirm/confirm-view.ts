/*
 * Shows the order that is about to be cancelled, with a warning, and sends the confirmation. The
 * cancellation already exists when this step opens: the details step posts it first, and this one
 * takes it from the facade's response. Success leads to the summary, and going back gives the
 * cancellation up.
 */
import { Component, inject } from '@angular/core';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { managementBoxes } from '../management-boxes';

/** Asks whether the order is to end. */
@Component({
  selector: 'ravo-standing-orders-management-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.standing_orders.management.title" (back)="confirmation.leave('cancel')">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.transfers.standing_orders.management.confirm_delete_message'] }" />
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class StandingOrdersManagementConfirmViewComponent {
  readonly #orders = inject(StandingOrdersFacade);

  /**
   * Reads the response once, when the view is created, so the post must have finished by then; the
   * details step sends its `confirm` event only after it.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#orders.cancelStandingOrderResponse.value,
    // Sends the same cancellation again, carrying the state that the confirmation asks for.
    send: (cancellation, state) => this.#orders.patchCancelStadingOrder(withState(cancellation, state)),
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: { cancel: { cancels: 'first', event: 'back' } },
  });
  /**
   * Must stay below `confirmation`, because initializers run from top to bottom and this one reads
   * its record. The order shown is the one inside the cancellation.
   */
  protected readonly boxes = managementBoxes(this.confirmation.record()?.standingOrder);
}
