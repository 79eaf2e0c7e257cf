/*
 * Shows the transfer made from the draft and lets the customer confirm it, change it or leave. The
 * confirmation object is the centre: it takes the transaction from the facade, the template passes
 * its events to it, and the boxes are computed from its record. The exchange rate can be renewed
 * on the way, which posts the draft again.
 */
import { Component, computed, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { exchangeRate } from '@shared/transfers/exchange-rate';
import { selfBoxes } from '../self-boxes';

/** The customer checks the transfer that the bank has made of the draft, and confirms it. */
@Component({
  selector: 'ravo-transfers-self-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.self.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class TransfersSelfConfirmViewComponent {
  readonly #transfers = inject(TransfersFacade);

  protected readonly confirmation = confirmation({
    transaction: this.#transfers.ownTransferResponse.value,
    send: (transfer, state) => this.#transfers.confirmOwnTransfer(withState(transfer, state)),
    rate: {
      // A transfer without a deal across currencies yields undefined here, so it has no expiry
      // time.
      seconds: ({ crossCurrencyDeal }) => crossCurrencyDeal?.currencyExpiryTime,
      // This is the call that made the transfer in the details step. The draft must therefore
      // still hold the accounts and the amount while this page is open.
      renew: () => this.#transfers.postOwnTransfer({ body: this.#transfers.ownTransferRequest }),
    },
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: {
      back: { cancels: 'first', event: 'back' },
      cancel: { cancels: 'first', event: 'finish' },
      main: 'main',
      from: 'from',
      details: 'details',
    },
  });

  /**
   * As long as there is no record the page has no boxes. Afterwards the rate is worked out from
   * the same record as the boxes, so the two belong together.
   */
  protected readonly boxes = computed(() => {
    const transfer = this.confirmation.record();
    if (!transfer) return [];
    const rate = exchangeRate(transfer.crossCurrencyDeal, this.confirmation, {
      validity: 'private.transfers.self.validity',
      rate: 'private.transfers.self.exchange_rate',
      expired: 'private.transfers.self.exchange_rate_expired',
      refresh: 'private.transfers.self.refresh',
    });
    return selfBoxes(transfer, rate);
  });
}
