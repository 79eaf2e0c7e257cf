/*
 * Shows the prepared transfer in boxes and has the customer confirm or leave it. Both outcomes run
 * through one `send` callback, which picks the facade call by the requested state. The transfer is
 * taken from the transfers facade when the page is created, so the details page has to store the
 * bank's answer there before it sends its event.
 */
import { Component, inject } from '@angular/core';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TermsType } from '@framework/core/codes/choices';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { ipsTransferBoxes } from '../ips-transfer-boxes';

/** The customer checks whom the bank has found, and confirms. Every other way out cancels the transfer. */
@Component({
  selector: 'ravo-ips-transfer-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_transfers.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class IpsTransferConfirmViewComponent {
  readonly #ips = inject(IpsTransferFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly boxes = ipsTransferBoxes(this.#transfers.transfer, this.#ips.selectedAccount);
  protected readonly confirmation = confirmation({
    transaction: this.#transfers.transfer,
    // 'CANCELLED' is the only state that cancels; any other confirms the transfer.
    send: (transfer, state) => (state === 'CANCELLED' ? this.#ips.patchCancelTransfer(transfer) : this.#ips.patchSuccessTransfer(transfer)),
    block: { purpose: TermsType.TRANSFERS },
    // The answer replaces the stored transfer before the event name is returned, so the next page
    // finds the confirmed one.
    done: (answer) => {
      this.#transfers.transfer = answer;
      return 'summary';
    },
    exits: {
      back: { cancels: 'first', event: 'back' },
      cancel: { cancels: 'first', event: 'cancel' },
      main: { cancels: 'first', event: 'main', clear: () => [this.#ips, this.#transfers].forEach((facade) => facade.reset()) },
    },
  });
}
