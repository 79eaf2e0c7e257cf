/*
 * Shows the local beneficiaries to choose from and prepares the draft and the limits for the steps
 * that follow. The response object goes to the shared step as the source, and its values go there
 * as a signal.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { LimitsFacade } from '@domains/transfers/facades/limits-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TransferMainStepComponent } from '@shared/transfers/transfer-main-step';
import { hasEnded } from '@shared/transfers/transfer-steps';

/** Who gets the money. */
@Component({
  selector: 'ravo-transfers-local-main-view',
  imports: [TransferMainStepComponent],
  template: `
    <ravo-transfer-main-step
      type="local"
      title="private.transfers.local.title"
      stepTitle="private.transfers.local.to"
      [of]="source"
      [beneficiaries]="beneficiaries()"
    />
  `,
})
export class TransfersLocalMainViewComponent {
  readonly #beneficiaries = inject(BeneficiariesLocalFacade);

  protected readonly source = this.#beneficiaries.beneficiariesResponse;
  protected readonly beneficiaries = toSignal(this.source.value$);

  constructor() {
    const transfers = inject(TransfersFacade);
    // A draft still under way is kept, so coming back from a later step does not lose it. One
    // without a state, or one that has ended, is reset before a new choice is made.
    if (!transfers.transfer.state || hasEnded(transfers.transfer)) transfers.reset();
    this.#beneficiaries.loadLocalBeneficiaries();
    // Nothing in this view reads the limits fetched by the two silent calls.
    inject(LimitsFacade).preloadPrivateLimitsByType({ params: { type: 'IPS' }, silent: true });
    inject(IpsTransferFacade).preloadMaxLimit({ silent: true });
  }
}
