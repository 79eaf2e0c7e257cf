/*
 * Asks for the confirmation of a deletion that already exists in the facade, next to a warning and
 * the beneficiary's details. The shared confirmation block drives the page through the callbacks
 * given here: it reads the beneficiary, sends the outcome as a patch and ends with `confirm`, or
 * leaves through one of the two exits.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { StepPageComponent } from '@shared/page/step-page';
import { switchMap } from 'rxjs';
import { key } from '../../beneficiary-texts';
import { SendoraBeneficiaryDetailsComponent } from '../../details/beneficiary-details';

/** Whoever starts the flow has created the deletion, and the bank has sent its code with that. */
@Component({
  selector: 'ravo-sendora-delete-beneficiary-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, SendoraBeneficiaryDetailsComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="note" />
      <ravo-beneficiary-details [beneficiary]="beneficiary" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SendoraDeleteBeneficiaryConfirmViewComponent {
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = key('delete_sendora_beneficiary_title');
  protected readonly note: Note = { kind: 'hasWarning', lines: [key('delete_beneficiary_warning_message')] };
  /**
   * Taken once, when the view is created; a later selection in the facade does not change the
   * card.
   */
  protected readonly beneficiary = this.#sendora.selectedBeneficiaryV2;
  protected readonly confirmation = confirmation({
    transaction: this.#sendora.postSendoraBeneficiaryV2Response.value,
    read: () => this.#sendora.getSendoraBeneficiaryByIdV2(),
    code: 'read',
    // The state goes along with the patch. For SUCCESS the beneficiary is fetched again first, and
    // `switchMap` makes the patch wait for that answer, so a failed fetch means no patch. Other
    // states are patched at once.
    send: (_deletion, state) => {
      const patch = () => this.#sendora.patchSendoraBeneficiaryV2ById(state);
      return state === 'SUCCESS' ? this.#sendora.getSendoraBeneficiaryByIdV2().pipe(switchMap(patch)) : patch();
    },
    done: 'confirm',
    exits: { back: onceCancelled('back'), cancel: onceCancelled('cancel') },
  });
}
