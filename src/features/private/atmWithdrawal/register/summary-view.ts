/*
 * Tells the customer that the registration is done; the page has no state, and the register flow
 * leads from here to the cash service.
 */
import { Component } from '@angular/core';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

@Component({
  selector: 'ravo-atm-withdrawal-register-summary-view',
  imports: [SummaryComponent],
  template: `<ravo-summary
    title="private.atm_withdrawal.registration_title"
    [note]="{ lines: ['private.atm_withdrawal.register_summary_message'] }"
  />`,
})
export class AtmWithdrawalRegisterSummaryViewComponent {}
