import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BeneficiariesKvbFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { LimitsFacade } from '@domains/transfers/facades/limits-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Transfer } from '@domains/transfers/models/transfers';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferToComponent } from '@shared/transfers/transfer-to';

/** Who gets the money. */
@Component({
  selector: 'ravo-transfers-kvb-main-view',
  imports: [StepPageComponent, TransferToComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.to" [step]="1" (back)="back()">
      <ravo-transfer-to
        type="kvb"
        [draft]="transfers"
        [beneficiaries]="beneficiaries()"
        (chosen)="send('from')"
        (add)="send('beneficiaryAdd')"
      />
    </ravo-step-page>
  `,
})
export class TransfersKvbMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #beneficiaries = inject(BeneficiariesKvbFacade);

  protected readonly transfers = inject(TransfersFacade);
  protected readonly beneficiaries = toSignal(this.#beneficiaries.beneficiariesResponse.value$);

  constructor() {
    // Other kinds of transfers leave the bank's answer in the draft.
    if (this.transfers.transfer.id) this.transfers.transfer = new Transfer({ alreadyExecuted: false });
    const limits = inject(LimitsFacade);
    limits.resetResponses();
    limits.loadPrivateLimitsByType({ params: { type: 'LOCAL' } });
    this.transfers.loadUserData();
    this.transfers.purposesRequestFields = {};
    this.transfers.getInitialTransferData();
    this.#beneficiaries.loadKvbBeneficiaries();
  }

  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }

  protected back(): void {
    this.transfers.reset();
    this.send('back');
  }
}
