/*
 * Shows the outcome of a refund: the customer's name, the bank's reference and status, and the
 * request as it was entered. The refund and its rows are read from MoiFacade once, as the page is
 * made, while the name comes from UserFacade, whose data the constructor asks for. finish carries
 * the reset for leaving the flow.
 */
import { Component, computed, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { DATE_FORMAT, formatDate, TIME_FORMAT } from '@framework/core/util/dates';
import { type BoxRows, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { refundRows } from '../request-rows';

@Component({
  selector: 'ravo-sadad-government-payments-refundsummary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.sadad.government_payments.main_title"
      [note]="{ lines: ['private.sadad.government_payments.refund_success'] }"
      [finish]="finish"
    >
      <ravo-record-boxes [boxes]="[{ title: 'common.details', rows: rows() }]" />
    </ravo-summary>
  `,
})
export class SadadGovernmentPaymentsRefundsummaryViewComponent {
  readonly #moi = inject(MoiFacade);
  readonly #users = inject(UserFacade);
  readonly #refund = this.#moi.postRefundResponse.value;
  readonly #request = refundRows(this.#moi);

  /**
   * The user data is asked for after this field is set, so the name may be missing at first.
   * computed builds the rows again when a signal read in it changes.
   */
  protected readonly rows = computed((): BoxRows => [
    ['private.sadad.government_payments.customer_name', this.#users.userInfo?.fullName, 'plain'],
    ['private.sadad.government_payments.bank_reference', this.#refund?.result?.refundId, 'plain'],
    this.#request.biller,
    this.#request.service,
    ...this.#request.parameters,
    ['private.sadad.government_payments.request_status', this.#refund?.result?.refundStatusCode, 'plain'],
    ['private.sadad.government_payments.request_date', formatDate(this.#refund?.timestamp, `${TIME_FORMAT} ${DATE_FORMAT}`), 'plain'],
  ]);
  protected readonly finish = { clear: () => this.#moi.reset() };

  constructor() {
    this.#users.loadUserData();
  }
}
