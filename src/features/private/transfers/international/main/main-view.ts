/*
 * Opens the transfer with the choice of a beneficiary abroad. It asks for the list on creation and
 * passes both the holder of the answer and the sorted list to the shared step.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TransferMainStepComponent } from '@shared/transfers/transfer-main-step';
import { hasEnded } from '@shared/transfers/transfer-steps';

/** Who gets the money. */
@Component({
  selector: 'ravo-transfers-international-main-view',
  imports: [TransferMainStepComponent],
  template: `
    <ravo-transfer-main-step
      type="international"
      title="private.transfers.international.header_title"
      stepTitle="private.transfers.international.to"
      [of]="source"
      [beneficiaries]="beneficiaries()"
    />
  `,
})
export class TransfersInternationalMainViewComponent {
  readonly #beneficiaries = inject(BeneficiariesInternationalFacade);

  protected readonly source = this.#beneficiaries.beneficiariesResponse;
  protected readonly beneficiaries = toSignal(this.#beneficiaries.sortedBeneficiaresResponse);

  /**
   * A transfer that has ended is reset before a new one begins, but one still under way is kept,
   * so coming back from a later step does not lose what was entered.
   */
  constructor() {
    const transfers = inject(TransfersFacade);
    if (hasEnded(transfers.transfer)) transfers.reset();
    this.#beneficiaries.loadInternationalBeneficiaries();
  }
}
