/*
 * Shows which numbers were removed, as stored by the delete step in `mobileDeletionInfo`. It reads
 * that record once and changes nothing in the facade.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { doneNote, removalBoxes } from '../recharge-boxes';

@Component({
  selector: 'ravo-sadad-mobile-recharge-delete-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.sadad.mobile_recharge.mobile_recharge" finishId="sadadMobileDeletefinish" back="finish" [note]="note">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SadadMobileRechargeDeleteSummaryViewComponent {
  protected readonly note = doneNote('private.sadad.mobile_recharge.delete_mobile_succes');
  /**
   * `inject` works here because field initialisers run in the injection context. The facade is
   * needed just for this one read, so no field keeps it.
   */
  protected readonly boxes = removalBoxes(inject(SadadFacade).mobileDeletionInfo);
}
