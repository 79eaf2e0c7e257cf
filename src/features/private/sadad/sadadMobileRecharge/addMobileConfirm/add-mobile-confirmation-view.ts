/*
 * Shows the addition that was posted a step earlier and has the customer confirm it, edit it or
 * leave. The record comes ready from the facade, so this view creates none. A confirmed addition
 * replaces the stored one and leads on to the summary.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { newNumberBoxes } from '../recharge-boxes';

/** Edit leads back to the filled form, Back to an empty one. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-add-mobile-confirmation-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.mobile_recharge.mobile_recharge" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadMobileRechargeAddMobileConfirmationViewComponent {
  readonly #sadad = inject(SadadFacade);
  /**
   * Shared by the exits that give the addition up. `edit` goes without it, so the stored addition
   * survives that way back.
   */
  readonly #givesUp = { cancels: 'first', clear: () => (this.#sadad.addMobileToRechargeInfo = null) } as const;

  protected readonly boxes = newNumberBoxes(this.#sadad);
  protected readonly confirmation = confirmation({
    transaction: this.#sadad.addMobileToRechargeInfo,
    send: (addition, state) => this.#sadad.patchMobilityAddById(withState(addition, state)),
    // The patched record is stored before the event name is returned, since the summary takes its
    // id and its rows from that field.
    done: (addition) => {
      this.#sadad.addMobileToRechargeInfo = addition;
      return 'addMobileSummary';
    },
    exits: { edit: 'back', back: { ...this.#givesUp, event: 'back' }, cancel: { ...this.#givesUp, event: 'cancel' } },
  });
}
