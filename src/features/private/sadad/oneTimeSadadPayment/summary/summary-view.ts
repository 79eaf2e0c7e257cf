/*
 * Shows how a one-time payment ended, reading the payment and its bill from SadadFacade as the
 * page is built. One flag, worked out from the bill, sets both the kind of note and the total in
 * the boxes. The receipt comes as a PDF through BillsFacade, and the customer can start over with
 * another payment.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { isPaid, isPending } from '@shared/bills/bill-amounts';
import { BillLineComponent } from '@shared/bills/bill-line';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { oneTimeBoxes } from '../one-time-boxes';

/** Whether the biller has taken the payment. */
@Component({
  selector: 'ravo-one-time-sadad-payment-summary-view',
  imports: [BillLineComponent, GenericWrapperComponent, RecordBoxesComponent, SummaryComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-summary title="private.sadad.one_time_sadad_payment.title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-generic-wrapper [title]="'private.sadad.one_time_sadad_payment.selected_bills' | translate">
        <ravo-bill-line
          [name]="bill.billerDescription"
          [details]="[bill.serviceType, bill.paymentReference]"
          [amount]="payment?.amount"
          [result]="bill"
          [receipt]="receipt"
        />
      </ravo-generic-wrapper>
      <zui-button
        deliberate
        id="anotherPayment"
        slot="last"
        type="full"
        typeStyle="tertiary"
        [text]="'private.sadad.one_time_sadad_payment.make_another_payment' | translate"
        (execute)="payAgain()"
      />
    </ravo-summary>
  `,
})
export class OneTimeSadadPaymentSummaryViewComponent {
  readonly #sadad = inject(SadadFacade);
  readonly #bills = inject(BillsFacade);
  readonly #activeFlow = inject(FlowFacade);

  protected readonly payment = this.#sadad.oneTimeBillPayment;
  /**
   * An empty bill stands in when no payment is held, since the flag below and the template both
   * read from it.
   */
  protected readonly bill = this.payment?.bill ?? new BillDetail();
  /** Or about to be. */
  readonly #isPaid = isPaid(this.bill) || isPending(this.bill);
  /**
   * The text is the same in both cases; only the kind tells a payment that went through or is
   * pending from one that did neither.
   */
  protected readonly note: Note = {
    kind: this.#isPaid ? 'hasSuccess' : 'hasWarning',
    lines: ['private.sadad.one_time_sadad_payment.transactionSuccess'],
  };
  /**
   * The total is what was really paid. A payment of 250 whose bill is neither paid nor pending
   * counts as 0 SAR here, while the bill line in the template still gets the 250. The account
   * falls back to the selected one when the payment names none.
   */
  protected readonly boxes = oneTimeBoxes(
    this.payment?.account ?? this.#sadad.selectedAccount,
    this.#isPaid ? this.payment?.amount : new Amount({ value: 0, currency: SAR_CURRENCY }),
  );
  /**
   * The request is passed as a function, which leaves it to receipt() when the PDF is asked for.
   * The summary and the bill line share this one object.
   */
  protected readonly receipt = receipt(() => this.#bills.getBillPaymentsPdf({ params: { id: this.payment?.id ?? '' } }));

  protected payAgain(): void {
    // Has to come before the event: the steps of the next payment read their bill from this same
    // facade and would otherwise meet the old one.
    this.#sadad.reset();
    this.#activeFlow.sendEvent({ name: 'main' });
  }
}
