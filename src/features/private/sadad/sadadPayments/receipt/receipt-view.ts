/*
 * Shows how each bill of a payment turned out, together with the account, the total and the
 * receipt document. It relies on what the confirmation left behind: the payment in `BillsFacade`,
 * the bills and the account in `SadadFacade`. Everything is read once while the view is made, and
 * the fields build on one another in order: the bills, those paid or pending, then the note and
 * the total.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { isPaid, isPending, totalOf } from '@shared/bills/bill-amounts';
import { BillLineComponent } from '@shared/bills/bill-line';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { paymentBoxes } from '../payment-boxes';

/** What became of each bill. */
@Component({
  selector: 'ravo-sadad-payments-receipt-view',
  imports: [BillLineComponent, GenericWrapperComponent, RecordBoxesComponent, SummaryComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-summary title="private.sadad.payments.sadad_payments_title" [note]="note" [receipt]="receipt">
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-generic-wrapper [title]="'private.sadad.payments.selected_bills' | translate">
        @for (bill of bills; track $index) {
          <ravo-bill-line
            [name]="bill.billerDescription"
            [status]="bill.status"
            [details]="[bill.nickname || ('common.no_description' | translate), bill.subscription]"
            [amount]="bill.amount"
            [result]="bill"
            [receipt]="receipt"
          />
        }
      </ravo-generic-wrapper>
      <zui-button
        deliberate
        id="anotherPayment"
        slot="last"
        type="full"
        typeStyle="tertiary"
        [text]="'private.sadad.payments.make_another_payment' | translate"
        (execute)="payAgain()"
      />
    </ravo-summary>
  `,
})
export class SadadPaymentsReceiptViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);
  readonly #bills = inject(BillsFacade);
  readonly #payment = this.#bills.updatedMultiBillPaymentTransaction;

  /**
   * Without bills in the facade the list is empty, and then the note below is one of success, as 0
   * is not less than 0.
   */
  protected readonly bills = this.#sadad.selectedBills ?? [];
  /** Or about to be. */
  readonly #paid = this.bills.filter((bill) => isPaid(bill) || isPending(bill));
  /** The bank's own, which may lack what is under way. */
  readonly #total = this.bills.some(isPending) ? undefined : this.#payment?.paidSuccessAmount;

  /**
   * One bill that is neither paid nor pending is enough for a warning. With three bills, two of
   * them paid, 2 is less than 3 and the note warns. A pending bill counts as a success here.
   */
  protected readonly note: Note = {
    kind: this.#paid.length < this.bills.length ? 'hasWarning' : 'hasSuccess',
    lines: ['private.sadad.payments.new_payment_bill_success_message'],
  };
  /**
   * The bank's total is used only if no bill is pending. With 100 paid and 50 pending, the box
   * shows 150, the sum over `#paid`. The same sum steps in if the bank gave no total. A bill that
   * failed is in neither case added here.
   */
  protected readonly boxes = paymentBoxes(
    this.#sadad.selectedAccount,
    this.#total ?? new Amount({ value: totalOf(this.#paid), currency: SAR_CURRENCY }),
  );
  /** Of the whole payment, also behind the icon of one bill. */
  protected readonly receipt = receipt(() => this.#bills.getMultiPaymentPdfById({ params: { id: this.#payment?.id ?? '' } }));

  /**
   * The reset comes first, because the main view takes its earlier selection from the facade as
   * soon as it is made, and the paid bills shouldn't come back ticked.
   */
  protected payAgain(): void {
    this.#sadad.reset();
    this.#activeFlow.sendEvent({ name: 'main' });
  }
}
