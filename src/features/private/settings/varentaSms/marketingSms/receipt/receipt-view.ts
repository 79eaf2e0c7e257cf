import { Component, inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { phoneBoxes } from '../phone-boxes';

/** Marketing SMS are switched. */
@Component({
  selector: 'ravo-varenta-sms-marketing-sms-transaction-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.varenta_sms.varenta_marketing_sms"
      [note]="{ lines: ['private.settings.varenta_sms.marketing_sms_transaction_receipt_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class VarentaSmsMarketingSmsTransactionReceiptViewComponent {
  protected readonly boxes = phoneBoxes(inject(UserFacade).smsNotificationActivationUpdateEnableOrDisableResponse.value);
}
