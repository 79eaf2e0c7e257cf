/*
 * Shows the one-time payment once more and has the customer confirm it with a code. The payment
 * and the paying account come from the facade, where the page for choosing the account left them.
 * The shared confirmation object runs the exchange: it sends the payment with its new state, keeps
 * the answer and names the next step. The edit links and Back leave through the same object.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { BillLineComponent } from '@shared/bills/bill-line';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { StepPageComponent } from '@shared/page/step-page';
import { oneTimeBoxes } from '../one-time-boxes';

/** No way out of this page cancels the payment: it stays unconfirmed. */
@Component({
  selector: 'ravo-one-time-sadad-payment-confirm-view',
  imports: [BillLineComponent, ConfirmationComponent, GenericWrapperComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.sadad.one_time_sadad_payment.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-generic-wrapper
        [title]="'private.sadad.one_time_sadad_payment.selected_bills' | translate"
        [action]="'common.edit' | translate"
        (actionEvent)="confirmation.leave('payBill')"
      >
        <ravo-bill-line [name]="payment?.bill?.billerDescription" [details]="[payment?.bill?.subscription]" [amount]="payment?.amount" />
      </ravo-generic-wrapper>
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class OneTimeSadadPaymentConfirmViewComponent {
  readonly #sadad = inject(SadadFacade);

  /**
   * Read once, when the page is created; a later change in the facade doesn't reach the template.
   * It may be missing, hence the optional access below and in the template.
   */
  protected readonly payment = this.#sadad.oneTimeBillPayment;
  protected readonly boxes = oneTimeBoxes(this.#sadad.selectedAccount, this.payment?.amount);
  protected readonly confirmation = confirmation({
    transaction: this.payment,
    code: 'read',
    // The request carries the payment together with the state that the confirmation passes in, not
    // a state chosen here.
    send: (payment, state) => this.#sadad.patchOneTimePayment({ body: withState(payment, state) }),
    failedIsAnswer: true,
    // The answer replaces the stored payment before the next step is named, so whatever reads the
    // facade after that finds the confirmed version.
    done: (payment) => {
      this.#sadad.oneTimeBillPayment = payment;
      return 'summary';
    },
    exits: { back: 'back', cancel: 'finish', from: 'from', payBill: 'payBill' },
  });
}
