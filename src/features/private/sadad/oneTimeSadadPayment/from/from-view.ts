/*
 * Lets the customer pick the paying account and creates the payment from the bill that was looked
 * up earlier. The picker offers active accounts that are allowed to make one-time payments. A tap
 * posts the payment; its answer and the account are kept in the facade, and the confirmation page
 * reads both.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { allowing } from '@domains/bills/facades/paying-accounts';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { BillPayment } from '@domains/bills/models/bill-payments';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { tap } from 'rxjs';

const TRANSACTION_TYPE = 'SADAD_BILL_PAYMENT';
/** The bank expects a card, though it is always the account that pays. */
const PLACEHOLDER_CARD = { id: 0, type: 'CREDIT' };

/** Which account pays. The tap creates the payment. */
@Component({
  selector: 'ravo-one-time-sadad-payment-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.one_time_sadad_payment.title" stepTitle="common.from" stepTitleStyle="colon" [step]="3">
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class OneTimeSadadPaymentFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);

  /**
   * The picker gets this holder beside the list, while the accounts it offers come from the
   * filtered stream below.
   */
  protected readonly source = this.#sadad.loadAccounts();
  protected readonly accounts = toSignal(this.#sadad.activeAccounts.pipe(allowing('sadadOnePaymentAvailable')));

  protected choose(account: Account): void {
    const bill = this.#sadad.oneTimeBillDetail;
    // The payment's amount is the one held in the bill's amount field. Inside the copied bill that
    // field is replaced by amountBill; the override must follow the spread, since the later key
    // wins.
    const body = new BillPayment({
      account,
      amount: { value: bill?.amount?.value, currency: bill?.amount?.currency },
      bill: { ...bill?.json(), amount: bill?.amountBill },
      card: PLACEHOLDER_CARD,
      alreadyExecuted: false,
      type: TRANSACTION_TYPE,
    });
    // With the answer, so that a second tap on another account changes nothing.
    const keep = (payment: BillPayment) => {
      this.#sadad.selectedAccount = account;
      this.#sadad.oneTimeBillPayment = payment;
    };
    // Keeping the answer is part of the awaited stream, so both values are stored before the event
    // goes out. The confirmation page reads them while it is created and would miss them if they
    // came later. If the request fails, nothing is kept.
    this.#activeFlow.sendEventAfter(this.#sadad.postAdditionaBillNumber({ body }).pipe(tap(keep)), { name: 'confirm' });
  }
}
