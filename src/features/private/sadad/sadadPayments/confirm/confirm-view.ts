/*
 * Builds one payment out of the bills and the account kept in `SadadFacade`, and shows it to be
 * confirmed. `#create` makes the request. Until `confirmation.record()` holds a payment, the page
 * is drawn from the customer's own choice, and after that from the record. Once the payment is
 * sent, `done` hands it to `BillsFacade` and `#keep` writes its bills and account back into
 * `SadadFacade`, and from these two the receipt is drawn.
 */
import { Component, computed, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { MultiBillPayment } from '@domains/bills/models/bill-payments';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { copyOf } from '@framework/models/copy-of';
import { totalOf } from '@shared/bills/bill-amounts';
import { BillLineComponent } from '@shared/bills/bill-line';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { StepPageComponent } from '@shared/page/step-page';
import { type Observable } from 'rxjs';
import { paymentBoxes } from '../payment-boxes';

/** Of a bill whose biller offers none. */
const USUAL_PAYMENT_TYPE = 'POST';

/** The bank makes one payment of the selected bills, and the customer confirms it. */
@Component({
  selector: 'ravo-sadad-payments-confirm-view',
  imports: [
    BillLineComponent,
    ConfirmationComponent,
    GenericWrapperComponent,
    RecordBoxesComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
  ],
  template: `
    <ravo-step-page title="private.sadad.payments.sadad_payments_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-generic-wrapper
        [title]="'private.sadad.payments.selected_bills' | translate"
        [action]="'common.edit' | translate"
        (actionEvent)="confirmation.leave('main')"
      >
        <ravo-text-viewer
          align="horizontal"
          boldValue
          [label]="'private.sadad.payments.number_of_bills' | translate"
          [value]="lines().length"
        />
        @for (line of lines(); track $index) {
          <ravo-bill-line
            [name]="line.bill.billerDescription"
            [details]="[line.bill.nickname || ('common.no_description' | translate), line.bill.subscription]"
            [amount]="line.amount"
          />
        }
      </ravo-generic-wrapper>
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadPaymentsConfirmViewComponent {
  readonly #sadad = inject(SadadFacade);
  readonly #bills = inject(BillsFacade);
  /**
   * Read once, as is `#selected`, when the view is made. What `#keep` later writes into the facade
   * doesn't reach these fields.
   */
  readonly #account = this.#sadad.selectedAccount;
  readonly #selected = this.#sadad.selectedBills ?? [];

  /**
   * The keys of `exits` are what the template hands to `leave`, and the events have to be known to
   * `confirmProcess` in the routes. Only `cancel` also clears the facade. After `back`, `main` or
   * `paymentsFrom` the choice is still there.
   */
  protected readonly confirmation = confirmation({
    transaction: () => this.#create(),
    code: 'asked by the facade',
    send: (payment, state) => this.#sadad.updateMultipleBillPaymentTransaction(state, payment),
    failedIsAnswer: true,
    // Both facades are filled before 'receipt' is returned, because the receipt view reads them in
    // its field initialisers and doesn't look again.
    done: (payment) => {
      this.#bills.updatedMultiBillPaymentTransaction = payment;
      this.#keep(payment);
      return 'receipt';
    },
    exits: {
      back: { cancels: 'first', event: 'back' },
      cancel: { cancels: 'first', event: 'cancel', clear: () => this.#sadad.reset() },
      paymentsFrom: 'paymentsFrom',
      main: 'main',
    },
  });

  /**
   * Without a record, the box shows the chosen account and no total.
   */
  protected readonly boxes = computed(() => {
    const payment = this.confirmation.record();
    return paymentBoxes(payment?.account ?? this.#account, payment?.amount);
  });
  /** Only amounts that the bank has taken are shown. */
  protected readonly lines = computed(() => {
    // Without a record, `taken` is undefined and so is the amount of each line, while the bills
    // still come from `#selected`. With a record whose bill has the amount 150.75, the line gets a
    // new `Amount` with just that value.
    const taken = this.confirmation.record()?.bills;
    return (taken ?? this.#selected).map((bill) => ({ bill, amount: taken && new Amount({ value: bill.amount?.value }) }));
  });

  /**
   * The payment type is the first that the biller lists. If the list is missing or empty, or its
   * first entry has no `id`, it is 'POST'. The total is taken from the same bills that are sent,
   * so 0.1 and 0.2 go out with 0.3.
   */
  #create(): Observable<MultiBillPayment> {
    const bills = this.#selected.map((bill) => copyOf(bill, { paymentType: bill.paymentTypeList?.[0]?.id ?? USUAL_PAYMENT_TYPE }));
    const amount = new Amount({ value: totalOf(bills), currency: SAR_CURRENCY });
    const payment = new MultiBillPayment({ account: this.#account ?? undefined, bills, amount });
    return this.#sadad.createMultipleBillPaymentTransaction(payment);
  }

  /** For the receipt. Not earlier, since the customer may come back to what they chose. */
  #keep({ bills, account }: MultiBillPayment): void {
    // Each is replaced only if the answer brings it. Otherwise the customer's choice stays for the
    // receipt.
    if (bills) this.#sadad.selectedBills = bills;
    if (account) this.#sadad.selectedAccount = account;
  }
}
