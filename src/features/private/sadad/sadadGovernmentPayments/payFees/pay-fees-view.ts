/*
 * Shows the calculated fee, then posts the payment and sends its confirmation. The page reads the
 * fee, the account and the fee inquiry that earlier steps left in MoiFacade. The boxes display
 * them, while #draft packs them into the payment that confirmation gets through transaction; send
 * then passes on the payment together with a state. Success leads to paySummary.
 */
import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { FeeInquiryResponse, MoiPayment } from '@domains/bills/models/moi';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { requestRows } from '../request-rows';
import { heldRequest } from '../service-request';

/** The fee with its parts. No way out of this page cancels the payment: it stays unconfirmed. */
@Component({
  selector: 'ravo-sadad-government-payments-payfeed-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.government_payments.main_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadGovernmentPaymentsPayfeedViewComponent {
  readonly #moi = inject(MoiFacade);
  /**
   * Read once, as the page is made. An empty response stands in for a missing one, so that #draft
   * and #boxes can take it apart.
   */
  readonly #fee = this.#moi.paymentCalculateFeeResponse.value ?? new FeeInquiryResponse();

  /**
   * Initializers run from top to bottom, so #moi and #fee must stay above this line.
   */
  protected readonly boxes = this.#boxes();
  protected readonly confirmation = confirmation({
    // A function, so the draft takes the account and the inquiry as they are when it is called.
    transaction: () => this.#moi.postPayment({ body: this.#draft() }),
    code: 'asked by the facade',
    send: (payment, state) => this.#moi.confirmPayment({ body: withState(payment, state) }),
    afterFailure: 'on',
    block: { purpose: TermsType.BILLPAYMENTS },
    done: 'paySummary',
    exits: { back: 'back', cancel: { event: 'main', clear: () => this.#moi.reset() }, main: 'main', to: 'to' },
  });

  /**
   * The inquiry's dueAmount goes out as amount, the name the summary page reads. feeData carries
   * along the request from which the fee was calculated.
   */
  #draft(): MoiPayment {
    const { dueAmount: amount, beneficiaryName, billerID, feeReferenceId, sadadReferenceId } = this.#fee;
    return new MoiPayment({
      alreadyExecuted: false,
      type: 'MOI_PAYMENT',
      account: this.#moi.payAccount,
      fee: { amount, beneficiaryName, billerID, feeReferenceId, sadadReferenceId },
      feeData: this.#moi.paymentCalculateFeeRequest,
    });
  }

  #boxes(): readonly RecordBox<'main' | 'to'>[] {
    // Without fee details the last box stays, but has no rows.
    const { dueAmount, feeDetails = [] } = this.#fee;
    const { biller, service, parameters } = requestRows(this.#moi.paymentConfigResponse.value, heldRequest(this.#moi, 'Payment'));
    return [
      { title: 'common.from', step: 'to', account: this.#moi.payAccount },
      { title: 'private.sadad.government_payments.gov_payments', step: 'main', rows: [biller, service, ...parameters] },
      {
        title: 'private.sadad.government_payments.biller',
        rows: [service, ['private.sadad.government_payments.fee_amount', withDecimals(dueAmount), 'bold']],
      },
      {
        title: 'private.sadad.government_payments.fee_details',
        rows: feeDetails.map(({ type, amount }) => [{ text: type }, withDecimals(amount)]),
      },
    ];
  }
}
