/*
 * Shows the new complaint once more and has it confirmed or called off. The boxes come from the
 * values kept in `ComplaintsFacade`, and the confirmation reports its outcome to the bank through
 * the same facade.
 */
import { Component, inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { complaintBoxes } from '../complaint-boxes';

@Component({
  selector: 'ravo-accounts-incidents-complaints-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.accounts.incidents_complaints.new_complaint" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AccountsIncidentsComplaintsConfirmViewComponent {
  readonly #complaints = inject(ComplaintsFacade);
  /**
   * A function, so that the values survive until an exit is really taken. Once they are
   * `undefined`, `complaintBoxes` finds no rows and leaves the details box out.
   */
  readonly #forgetFields = () => (this.#complaints.newComplaintDetailsForm = undefined);

  protected readonly boxes = complaintBoxes(this.#complaints);
  /**
   * The exit `back` keeps the typed fields, since the customer returns to them. The other two
   * clear them: `newComplaint`, which is the step of the subject box, may lead to other fields
   * altogether.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#complaints.registrationResponse.value,
    // Any state but `SUCCESS` is sent as a cancellation.
    send: (_complaint, state) =>
      state === 'SUCCESS' ? this.#complaints.patchRegistrationSuccess() : this.#complaints.patchRegistrationCancel(),
    code: 'none',
    done: 'confirm',
    exits: {
      back: { cancels: 'meanwhile', event: 'back' },
      cancel: { cancels: 'meanwhile', event: 'cancel', clear: this.#forgetFields },
      newComplaint: { cancels: 'meanwhile', event: 'newComplaint', clear: this.#forgetFields },
    },
  });
}
