/*
 * Asks the customer to confirm the addition that the form page has posted, and then patches it by
 * its id. The addition is read from the facade as the page is built, for the boxes and the
 * confirmation alike. The back button and the box's edit both leave by 'back', and the facade
 * keeps the addition so that the form can begin with it again.
 */
import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { additionBoxes, heldAddition } from './addition';

/** Leaving cancels nothing: the addition stays unconfirmed. */
@Component({
  selector: 'ravo-sadad-add-beneficiary-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.beneficiary_management.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadAddBeneficiaryConfirmViewComponent {
  readonly #moi = inject(MoiFacade);

  protected readonly boxes = additionBoxes(heldAddition(this.#moi));
  protected readonly confirmation = confirmation({
    transaction: heldAddition(this.#moi),
    code: 'asked by the facade',
    // The id is enough, since the name and number were already sent when the addition was created.
    send: ({ id = '' }) => this.#moi.patchAddMoiBeneficiary(id),
    done: 'confirmAddBeneficiary',
    exits: { back: 'back', cancel: 'cancel' },
  });
}
