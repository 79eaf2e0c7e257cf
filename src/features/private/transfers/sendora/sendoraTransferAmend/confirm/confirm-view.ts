import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { SendoraAmendRequest } from '@domains/sendora/models/sendora';
import { asRefusal } from '@framework/core/transactions/outcome';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, switchMap, throwError } from 'rxjs';
import { amendBoxes, TITLE } from '../amend-boxes';

/** Confirm creates the amendment and executes it at once, so no way out has anything to cancel. */
@Component({
  selector: 'ravo-sendora-transfer-amend-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SendoraTransferAmendConfirmViewComponent {
  readonly #sendora = inject(SendoraFacade);
  readonly #request = this.#sendora.transfersAmendRequest ?? new SendoraAmendRequest();

  protected readonly title = TITLE;
  protected readonly boxes = amendBoxes(this.#request);
  protected readonly confirmation = confirmation({
    request: () =>
      this.#sendora.postTransfersAmend(this.#request).pipe(
        // Creating it changes nothing yet, so the outcome is known even if this answer is lost.
        catchError((failure: unknown) => throwError(() => asRefusal(failure))),
        switchMap(({ id }) => this.#sendora.patchTransfersAmendById(id)),
      ),
    send: ({ id }) => this.#sendora.patchTransfersAmendById(id),
    done: (result) => {
      // The page below shows them, and the next correction begins with them.
      const { benFirstName, benMiddleName, benLastName } = this.#request;
      this.#sendora.transferInquirySelectedResponse.value?.overwrite({ benFirstName, benMiddleName, benLastName });
      return { name: 'summary', data: { result } };
    },
    exits: { back: 'back', details: 'details', cancel: { event: 'cancel', clear: () => (this.#sendora.transfersAmendRequest = null) } },
  });
}
