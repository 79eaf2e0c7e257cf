import { Component } from '@angular/core';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { statementBoxes } from '../statement-types';

/** The statement comes the new way. */
@Component({
  selector: 'ravo-varenta-sms-monthly-statement-preferences-transaction-receipt-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.varenta_sms.monthly_statement_preference"
      [note]="{ lines: ['private.settings.varenta_sms.monthly_statement_preference_receipt_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class VarentaSmsMonthlyStatementPreferencesTransactionReceiptViewComponent {
  protected readonly boxes = statementBoxes();
}
