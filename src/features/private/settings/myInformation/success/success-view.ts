/*
 * Closes the flow with a summary of the updated record and a receipt. Both come from
 * CustomersFacade: the record from the answer to the update, the receipt from a PDF call.
 */
import { Component, inject } from '@angular/core';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { CustomerRecordComponent } from '../customer-record';

/** The record as it is now. */
@Component({
  selector: 'ravo-settings-my-information-success-view',
  imports: [CustomerRecordComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.my_information.update_customer_information"
      [note]="{ greeting: 'customer', lines: ['private.settings.my_information.success_note'] }"
      [receipt]="receipt"
    >
      @if (record) {
        <ravo-customer-record listsAllIncomes [record]="record" />
      }
    </ravo-summary>
  `,
})
export class SettingsMyInformationSuccessViewComponent {
  readonly #customers = inject(CustomersFacade);

  /**
   * Read once when the page is created, so later changes of the response aren't followed. Without
   * a value the summary appears without the record.
   */
  protected readonly record = this.#customers.patchEKYCInformationResponse.value;
  /**
   * Passed as a function, which leaves it to receipt when to ask for the PDF.
   */
  protected readonly receipt = receipt(() => this.#customers.getKycUpdateCustomerPdfById());
}
