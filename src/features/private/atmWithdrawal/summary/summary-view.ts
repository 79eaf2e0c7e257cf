import { Component, computed } from '@angular/core';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { PendingRequestComponent, readPendingRequest } from '../pending/pending-request';

/** The cash is ordered. */
@Component({
  selector: 'ravo-atm-withdrawal-summary-view',
  imports: [PendingRequestComponent, RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.atm_withdrawal.title" [note]="note()">
      @if (request(); as request) {
        <ravo-record-boxes [boxes]="[{ title: 'private.atm_withdrawal.from', account: request.account }]" />
        <ravo-pending-request heading="private.atm_withdrawal.details" [request]="request" />
      }
    </ravo-summary>
  `,
  styles: 'ravo-record-boxes { margin-block-end: var(--zui-space-2); }',
})
export class AtmWithdrawalSummaryViewComponent {
  protected readonly request = readPendingRequest();
  protected readonly note = computed((): Note => ({
    lines: [
      'private.atm_withdrawal.transfer_success',
      { label: 'private.atm_withdrawal.reference_number', value: this.request()?.referenceNumber },
    ],
  }));
}
