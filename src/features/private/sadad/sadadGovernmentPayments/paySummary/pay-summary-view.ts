/*
 * Shows the result of a paid fee. Amount, account, references and time come from the patched
 * payment, while the parameter rows come from the request still held in the facade, worded by the
 * payment configuration. All of these must therefore stay in MoiFacade until this page is made;
 * finish carries the reset that clears them.
 */
import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { DATE_FORMAT, formatDate, TIME_FORMAT } from '@framework/core/util/dates';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { type BoxRows, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { requestRows } from '../request-rows';
import { heldRequest } from '../service-request';

@Component({
  selector: 'ravo-sadad-government-payments-paysummary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.government_payments.main_title"
      [note]="{ lines: ['private.sadad.government_payments.pay_success'] }"
      [receipt]="receipt"
      [finish]="finish"
    >
      <ravo-record-boxes [boxes]="[{ title: 'common.details', rows }]" />
    </ravo-summary>
  `,
})
export class SadadGovernmentPaymentsPaysummaryViewComponent {
  readonly #moi = inject(MoiFacade);
  readonly #payment = this.#moi.patchPaymentResponse.value;
  /**
   * A missing response gives undefined here and in the rows below, not an exception.
   */
  readonly #fee = this.#payment?.fee;

  /**
   * Built once, before finish can reset the facade, so the reset doesn't take the texts off the
   * page. Of requestRows just the parameters are used, without the biller and service.
   */
  protected readonly rows: BoxRows = [
    ['private.sadad.government_payments.fee_amount', withDecimals(this.#fee?.amount), 'bold'],
    ['private.sadad.government_payments.deduction_account', this.#payment?.account?.number],
    ['private.sadad.government_payments.bank_reference', this.#fee?.feeReferenceId],
    ['private.sadad.government_payments.sadad_reference', this.#fee?.sadadReferenceId],
    ['private.sadad.government_payments.beneficiary_name', this.#fee?.beneficiaryName],
    ...requestRows(this.#moi.paymentConfigResponse.value, heldRequest(this.#moi, 'Payment')).parameters,
    ['private.sadad.government_payments.payment_date', formatDate(this.#payment?.timestamp, DATE_FORMAT)],
    ['private.sadad.government_payments.payment_time', formatDate(this.#payment?.timestamp, TIME_FORMAT)],
  ];
  protected readonly receipt = receipt(() => this.#moi.getPaymentPdf());
  protected readonly finish = { clear: () => this.#moi.reset() };
}
