/*
 * Shows the created transfer and sends it with its new state over the path of its rail. The rail
 * is fixed when the page is created, from the facade's isIpsTransfer, and then decides the title,
 * the path and how the answer is treated. A successful answer takes the place of the created
 * transfer before the summary is shown.
 */
import { Component, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TermsType } from '@framework/core/codes/choices';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { cancellingExits, transferWithState } from '@shared/transfers/transfer-steps';
import { localBoxes } from '../local-boxes';
import { feesOf, putOnRail, railOf } from '../rail';

/** The customer checks the transfer, and confirms it on the rail that it was created on. */
@Component({
  selector: 'ravo-transfers-local-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="rail.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class TransfersLocalConfirmViewComponent {
  readonly #transfers = inject(TransfersFacade);
  readonly #created = this.#transfers.transfer;
  readonly #isInstant = this.#transfers.isIpsTransfer;

  protected readonly rail = railOf(this.#isInstant);
  protected readonly boxes = localBoxes(this.#created);
  protected readonly confirmation = confirmation({
    transaction: this.#created,
    send: (transfer, state) => {
      const body = transferWithState(transfer, state);
      // Only an instant transfer that is being confirmed is put on its rail again; one sent with
      // another state goes without.
      if (this.#isInstant && state === 'SUCCESS') putOnRail(body, this.rail);
      return this.#transfers.patchTransferByPath(body, this.rail.path);
    },
    block: { purpose: TermsType.TRANSFERS },
    done: (answer) => {
      // The summary reads the answer, so the fees and total that the customer agreed to are copied
      // onto it before it is stored.
      if (this.#isInstant) answer.overwrite({ ...feesOf(this.#created), totalAmount: this.#created.totalAmount });
      this.#transfers.transfer = answer;
      return 'summary';
    },
    exits: cancellingExits('finish'),
  });
}
