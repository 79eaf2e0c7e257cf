/*
 * Shows the held order as boxes above the confirmation block and sends it once confirmed. Both the
 * links in the boxes and the back button leave through the exits of the same confirmation object,
 * which also supplies the order for the boxes.
 */
import { Component, inject } from '@angular/core';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { orderBoxes } from '../order-boxes';
import { ORDER_KIND } from '../order-kind';

/** The customer checks the order that the bank has made of the draft, and confirms it. */
@Component({
  selector: 'ravo-standing-order-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="kind.titles.flow" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class StandingOrderConfirmViewComponent {
  protected readonly kind = inject(ORDER_KIND);

  /**
   * The names on the left are what leave() takes. Back and cancel pass through onceCancelled,
   * while main, from and details are the step names that the boxes emit when the customer wants to
   * change something.
   */
  protected readonly confirmation = confirmation({
    transaction: this.kind.transaction.held(),
    // The id goes into the path and the whole order, with the state added, into the body.
    send: (order, state) => this.kind.transaction.change({ params: { id: order.id ?? '' }, body: withState(order, state) }),
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: { back: onceCancelled('back'), cancel: onceCancelled('finish'), main: 'main', from: 'from', details: 'details' },
  });
  /**
   * Has to stay below the confirmation, because field initialisers run from top to bottom and this
   * one reads its record.
   */
  protected readonly boxes = orderBoxes(this.kind, this.confirmation.record());
}
