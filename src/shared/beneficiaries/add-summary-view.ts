import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { BeneficiaryAddCmd } from '@domains/transfers/models/beneficiary-requests';
import { activationCall } from '@shared/confirmation/activation-call/activation-call';
import { ActivationCallComponent } from '@shared/confirmation/activation-call/activation-call-block';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { of, take } from 'rxjs';
import { BENEFICIARY_KIND } from './beneficiary-kind';

/** The beneficiary is added, and the bank calls the customer to activate them. */
@Component({
  selector: 'ravo-beneficiaries-add-beneficiary-summary',
  imports: [ActivationCallComponent, RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      finishId="finishAddBeneficiarySendora"
      [title]="kind.add.title"
      [note]="note"
      [receipt]="receipt"
      [finish]="finish"
      [back]="kind.add.backResets ? finish : 'finish'"
    >
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-activation-call slot="buttons" buttonId="callMeAddBeneficiarySendora" [of]="call" />
    </ravo-summary>
  `,
})
export class AddBeneficiarySummaryComponent {
  protected readonly kind = inject(BENEFICIARY_KIND);

  readonly #added = this.kind.facade.beneficaryAddResponse.value ?? new BeneficiaryAddCmd();
  #list: readonly Beneficiary[] = [];

  protected readonly note: Note = { lines: [[this.kind.add.success, { ref: this.#added.referenceResult }]] };
  protected readonly boxes = computed(() => this.kind.add.boxes(this.#added));
  protected readonly receipt = receipt(() => this.kind.facade.loadPdf());
  protected readonly finish = { event: 'finish', clear: () => this.kind.facade.reset() };
  protected readonly call = activationCall({
    request: () => this.kind.activate.call(this.#added, this.#list),
    text: this.kind.activate.text,
    textStays: true,
  });

  constructor() {
    const { facade, activate } = this.kind;
    // A transaction that waits for the call isn't executed yet, so nothing has dropped the old list.
    facade.beneficiariesResponse.clear();
    activate.loadList?.();
    const list$ = activate.loadList ? facade.beneficiariesResponse.value$ : of(null);
    list$.pipe(take(1), takeUntilDestroyed()).subscribe((list) => {
      this.#list = list ?? [];
      this.call.order();
    });
  }
}
