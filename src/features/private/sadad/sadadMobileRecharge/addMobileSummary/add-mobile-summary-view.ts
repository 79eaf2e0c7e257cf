/*
 * Shows the confirmed addition with its note and offers a receipt. Rows and id are read from
 * `addMobileToRechargeInfo` at construction, so the confirmation step must have stored it by then.
 * Leaving clears that field.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { doneNote, newNumberBoxes } from '../recharge-boxes';

@Component({
  selector: 'ravo-sadad-mobile-recharge-add-mobile-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.mobile_recharge.mobile_recharge"
      finishId="sadadMobileRechargeAddMobileFinish"
      [note]="note"
      [receipt]="receipt"
      [finish]="finish"
      [back]="finish"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SadadMobileRechargeAddMobileSummaryViewComponent {
  readonly #sadad = inject(SadadFacade);
  /**
   * Kept apart from the stored record, so that a receipt request does not depend on the field that
   * `finish` sets to null.
   */
  readonly #id = this.#sadad.addMobileToRechargeInfo?.id ?? '';

  protected readonly note = doneNote('private.sadad.mobile_recharge.payment_recharge_succes');
  protected readonly boxes = newNumberBoxes(this.#sadad);
  protected readonly receipt = receipt(() => this.#sadad.getMobilityAddPdfById({ params: { id: this.#id } }));
  /**
   * Serves both the finish button and Back, so either one clears the addition and sends `finish`.
   */
  protected readonly finish = { event: 'finish', clear: () => (this.#sadad.addMobileToRechargeInfo = null) };
}
