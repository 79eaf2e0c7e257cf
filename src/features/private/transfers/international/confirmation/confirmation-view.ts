/*
 * Shows the transfer as boxes and lets the customer confirm it, leave it, or renew an exchange
 * rate that has run out. The shared `confirmation` object runs the process: it gets the transfer,
 * the way to send it, the way to renew it and the name of the next step. The current transfer
 * lives in `TransfersFacade`, where both a renewed transfer and the final answer replace it.
 */
import { Component, computed, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Transfer } from '@domains/transfers/models/transfers';
import { TermsType } from '@framework/core/codes/choices';
import { copyOf } from '@framework/models/copy-of';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { exchangeRate } from '@shared/transfers/exchange-rate';
import { cancellingExits, transferWithState } from '@shared/transfers/transfer-steps';
import { type Observable, tap } from 'rxjs';
import { internationalBoxes } from '../international-boxes';

/** The customer checks the transfer that the bank has made of the draft, and confirms it. */
@Component({
  selector: 'ravo-transfers-international-confirmation-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.international.header_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class TransfersInternationalConfirmationViewComponent {
  readonly #transfers = inject(TransfersFacade);

  protected readonly confirmation = confirmation({
    transaction: this.#transfers.transfer,
    // The confirmation's state is merged into the transfer, and the result is what gets patched.
    send: (transfer, state) => this.#transfers.patchTransfer(transferWithState(transfer, state)),
    rate: { seconds: ({ crossCurrencyDeal }) => crossCurrencyDeal?.currencyExpiryTime, renew: () => this.#createAgain() },
    block: { purpose: TermsType.TRANSFERS },
    // The answer is stored before the step is named, so the step that opens next finds the
    // finished transfer in the facade. The returned name has to be one that the flow knows after
    // the confirmation.
    done: (answer) => {
      this.#transfers.transfer = answer;
      return 'summary';
    },
    exits: cancellingExits('main'),
  });

  /**
   * Computed from the confirmation's own record and empty while there is none. The rate gets the
   * confirmation too, since its texts cover a running rate, an expired one and the renewal.
   */
  protected readonly boxes = computed(() => {
    const transfer = this.confirmation.record();
    if (!transfer) return [];
    const rate = exchangeRate(transfer.crossCurrencyDeal, this.confirmation, {
      validity: 'private.transfers.international.validity',
      rate: 'private.transfers.international.exchange_rate',
      expired: 'private.transfers.international.exchange_rate_expired',
      refresh: 'private.transfers.international.refresh',
    });
    return internationalBoxes(transfer, rate);
  });

  /**
   * Posts the transfer once more as a new one to get a fresh rate. The copy has its executed mark
   * and timestamp cleared, as the details form does for a draft, and the stored transfer stays
   * untouched until an answer comes.
   */
  #createAgain(): Observable<Transfer> {
    // Kept to be compared by identity when the answer arrives. If the facade holds another object
    // by then, the answer still reaches the caller but is not stored.
    const draft = this.#transfers.transfer;
    const body = copyOf(draft, { alreadyExecuted: false, timestamp: '' });
    return this.#transfers.postTransfer({ body }).pipe(
      tap((answer) => {
        // The customer may have left meanwhile, and begun another transfer.
        if (this.#transfers.transfer === draft) this.#transfers.transfer = answer;
      }),
    );
  }
}
