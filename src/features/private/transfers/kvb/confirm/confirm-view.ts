/*
 * Shows the transfer that the bank answered with and sends it back with a new state once the
 * customer decides. Two objects are in play: the answer in transferResponse, which is confirmed,
 * and the draft in transfer, which is kept for renewing the rate and for going back to edit. The
 * shared confirmation holds the current record, and the boxes are computed from it.
 */
import { Component, computed, inject } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Transfer } from '@domains/transfers/models/transfers';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { exchangeRate } from '@shared/transfers/exchange-rate';
import { isExchange, kvbBoxes } from '../kvb-boxes';

/** The customer checks the transfer that the bank has made of the draft, and confirms it. */
@Component({
  selector: 'ravo-transfers-kvb-confirm-view',
  imports: [ConfirmationComponent, StepPageComponent, RecordBoxesComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class TransfersKvbConfirmViewComponent {
  readonly #transfers = inject(TransfersFacade);

  protected readonly confirmation = confirmation({
    transaction: this.#transfers.transferResponse.value,
    send: (transfer, state) => this.#transfers.updateTransfer({ body: withState(transfer, state) }),
    rate: {
      // Undefined where no currency is exchanged, so such a transfer has no expiry time.
      seconds: (transfer) => this.#dealOf(transfer)?.currencyExpiryTime,
      // A new rate takes a new transfer, so the draft is posted again, not the transfer on show.
      renew: () => this.#transfers.initiateTransfer({ body: this.#transfers.transfer }),
    },
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: {
      back: { cancels: 'first', event: 'back' },
      cancel: { cancels: 'first', event: 'finish', clear: () => this.#transfers.reset() },
      main: 'main',
      from: 'from',
      details: 'details',
    },
  });

  /**
   * Computed, so the boxes follow the record when it is replaced. Without a record there are none.
   */
  protected readonly boxes = computed(() => {
    const transfer = this.confirmation.record();
    if (!transfer) return [];
    const amount = exchangeRate(this.#dealOf(transfer), this.confirmation, {
      validity: 'private.transfers.self.validity',
      rate: 'private.transfers.kvb.exchange_rate',
      expired: 'private.transfers.kvb.exchange_rate_expired',
      refresh: 'private.transfers.kvb.refresh',
    });
    return kvbBoxes(transfer, this.#transfers.transfer, { amount });
  });

  /**
   * Whether there is an exchange is asked of the draft, as kvbBoxes does, so the rate and the
   * converted amount appear together. A deal in the answer is ignored when both sides of the draft
   * have the same currency.
   */
  #dealOf({ crossCurrencyDeal }: Transfer) {
    return isExchange(this.#transfers.transfer) ? crossCurrencyDeal : undefined;
  }
}
