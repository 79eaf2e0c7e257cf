/*
 * Closes the complaint flow with a success note and the boxes that describe the complaint, both
 * inside the shared summary.
 */
import { Component, inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { complaintBoxes } from '../complaint-boxes';

/** The complaint is filed. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.accounts.incidents_complaints.new_complaint"
      finishId="finishButton"
      [note]="{ lines: ['private.accounts.incidents_complaints.new_complaint_success_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class AccountsIncidentsComplaintsSummaryViewComponent {
  /**
   * The boxes are built from the facade once, when the view is created, so the complaint's data
   * must still be there when this step opens.
   */
  protected readonly boxes = complaintBoxes(inject(ComplaintsFacade));
}
