/*
 * Prepares the data for the transfer and shows the beneficiaries to choose from. The constructor
 * starts the loading, and the list reaches the template through a signal on the beneficiaries
 * response.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BeneficiariesKvbFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { LimitsFacade } from '@domains/transfers/facades/limits-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TransferMainStepComponent } from '@shared/transfers/transfer-main-step';

/** Who gets the money. */
@Component({
  selector: 'ravo-transfers-kvb-main-view',
  imports: [TransferMainStepComponent],
  template: `
    <ravo-transfer-main-step
      type="kvb"
      title="private.transfers.kvb.title"
      stepTitle="private.transfers.kvb.to"
      [of]="source"
      [beneficiaries]="beneficiaries()"
    />
  `,
})
export class TransfersKvbMainViewComponent {
  readonly #beneficiaries = inject(BeneficiariesKvbFacade);

  protected readonly source = this.#beneficiaries.beneficiariesResponse;
  protected readonly beneficiaries = toSignal(this.source.value$);

  constructor() {
    const limits = inject(LimitsFacade);
    // Goes before the load, so that the reset can't undo what the new request brings.
    limits.resetResponses();
    limits.loadPrivateLimitsByType({ params: { type: 'LOCAL' } });
    const transfers = inject(TransfersFacade);
    transfers.loadUserData();
    // Starts without the request fields that an earlier transfer may have left in the shared
    // facade.
    transfers.purposesRequestFields = {};
    this.#beneficiaries.loadKvbBeneficiaries();
  }
}
