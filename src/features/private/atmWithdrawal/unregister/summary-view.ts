/*
 * Shows one title and one note line through the shared summary, both given as text keys, and holds
 * no logic.
 */
import { Component } from '@angular/core';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

@Component({
  selector: 'ravo-atm-withdrawal-unregister-summary-view',
  imports: [SummaryComponent],
  template: `<ravo-summary
    title="private.atm_withdrawal.unregister_title"
    [note]="{ lines: ['private.atm_withdrawal.unregister_summary_message'] }"
  />`,
})
export class AtmWithdrawalUnregisterSummaryViewComponent {}
