/*
 * Shows the outcome of a recharge, number by number, with a note, a total and a receipt. It starts
 * from the record that the confirm step stored in `mobilePaymentInfo`, sorts out which numbers
 * succeeded, and derives note and total from that. Each of these fields builds on those above it,
 * so their order matters. Leaving resets the facade.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { MultiBillMobilityPayment } from '@domains/bills/models/bill-payments';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { copyOf } from '@framework/models/copy-of';
import { rechargeTotalOf } from '@shared/bills/bill-amounts';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { doneNote, rechargeBoxes } from '../recharge-boxes';
import { RechargedNumbersComponent } from '../recharged-numbers';

/** What became of each number. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-summary-view',
  imports: [RechargedNumbersComponent, RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.mobile_recharge.mobile_recharge"
      finishId="sadadMobileRechargeSummaryFinish"
      [note]="note"
      [receipt]="receipt"
      [finish]="finish"
      [back]="finish"
    >
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-recharged-numbers isReceipt [recharge]="recharge" />
    </ravo-summary>
  `,
})
export class SadadMobileRechargeSummaryViewComponent {
  readonly #sadad = inject(SadadFacade);

  /**
   * Read once and kept, so the page and the receipt request do not go back to the facade. Without
   * a stored record an empty one takes its place.
   */
  protected readonly recharge = this.#sadad.mobilePaymentInfo ?? new MultiBillMobilityPayment();
  readonly #numbers = this.recharge.bills ?? [];
  /**
   * A number succeeds only if it has neither an error description nor a `FAILED` status, and none
   * does when the whole recharge failed. Of three numbers with one description, two remain.
   */
  readonly #recharged =
    this.recharge.state === 'FAILED'
      ? []
      : this.#numbers.filter(({ errorDescription, executionStatus }) => !errorDescription && executionStatus !== 'FAILED');
  /**
   * Two of three recharged gives true. The state is tested as well, because a failed recharge
   * without bills would compare 0 with 0.
   */
  readonly #hasFailed = this.recharge.state === 'FAILED' || this.#recharged.length < this.#numbers.length;

  /**
   * One failed number is enough for the warning in place of the plain success note.
   */
  protected readonly note: Note = this.#hasFailed
    ? { kind: 'hasWarning', lines: ['private.sadad.payments.new_payment_bill_success_message'] }
    : doneNote('private.sadad.mobile_recharge.payment_recharge_succes');
  /** Numbers that failed cost nothing. */
  protected readonly boxes = rechargeBoxes(
    this.#hasFailed
      ? copyOf(this.recharge, { totalRechargeAmountWithTotalVat: { value: rechargeTotalOf(this.#recharged), currency: SAR_CURRENCY } })
      : this.recharge,
  );
  /**
   * Wrapped in a function, so the request is made only when `receipt` calls for it.
   */
  protected readonly receipt = receipt(() => this.#sadad.getMobilityRechargePdfById({ params: { id: this.recharge.id ?? '' } }));
  protected readonly finish = { event: 'finish', clear: () => this.#sadad.reset() };
}
