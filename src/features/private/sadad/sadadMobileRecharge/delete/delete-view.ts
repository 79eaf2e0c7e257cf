/*
 * Posts a removal of the ticked numbers, shows the record that comes back and patches it once the
 * customer confirms. `#draft` turns the selection in the facade into the request body, and the
 * boxes follow the record of the confirmation. The result is stored in `mobileDeletionInfo` for
 * the summary, while both exits cancel first and lead to the main step.
 */
import { Component, computed, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { DeleteMobileToRecharge } from '@domains/bills/models/bill-payments';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { removalBoxes } from '../recharge-boxes';

const DELETE_MOBILE_TRANSACTION_TYPE = 'DELETE_MOBILE';

/** The ticked numbers are removed. That takes no code. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-delete-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.sadad.mobile_recharge.mobile_recharge"
      stepTitle="private.sadad.mobile_recharge.delete_mobile"
      [step]="2"
      [steps]="2"
      (back)="confirmation.leave('back')"
    >
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadMobileRechargeDeleteViewComponent {
  readonly #sadad = inject(SadadFacade);

  protected readonly confirmation = confirmation({
    transaction: () => this.#sadad.postMobilityDelete({ body: this.#draft() }),
    code: 'none',
    send: (removal, state) => this.#sadad.patchMobilityDeleteById({ body: withState(removal, state) }),
    // Stored before the event name is returned, because the delete summary reads the field once,
    // at construction.
    done: (removal) => {
      this.#sadad.mobileDeletionInfo = removal;
      return 'deleteSummary';
    },
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
  /**
   * Computed, as the record arrives only after the post. Until then `removalBoxes` gets no removal
   * and returns a single titled box without rows.
   */
  protected readonly boxes = computed(() => removalBoxes(this.confirmation.record()));

  #draft(): DeleteMobileToRecharge {
    // The amount comes after the spread and so overwrites what was entered in the list: a number
    // with 50 typed in is sent with 0. The result is a new object, so the ticked number keeps its
    // own amount. Without a selection `bills` is undefined.
    const bills = this.#sadad.billSelecteds?.map((number) => ({ ...number.json(), amount: { currency: SAR_CURRENCY, value: 0 } }));
    return new DeleteMobileToRecharge({ alreadyExecuted: false, type: DELETE_MOBILE_TRANSACTION_TYPE, bills });
  }
}
