import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { additionBoxes, heldAddition } from './addition';

@Component({
  selector: 'ravo-sadad-add-beneficiary-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.beneficiary_management.title"
      finishId="finishAddBeneficiary"
      [note]="{ lines: ['private.sadad.beneficiary_management.add_beneficiary_success_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SadadAddBeneficiaryReceiptViewComponent {
  readonly #moi = inject(MoiFacade);

  protected readonly boxes = additionBoxes(heldAddition(this.#moi));

  constructor() {
    // Now, whichever way the page is left: the list that follows it takes its holder while this page still stands.
    this.#moi.reset();
  }
}
