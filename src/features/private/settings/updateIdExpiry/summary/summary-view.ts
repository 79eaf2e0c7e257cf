/*
 * Shows the success note above the ID with the registry's dates, and names finish as its back
 * event, so going back ends the flow too.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { idBoxes } from '../id-boxes';

/** The ID is renewed. */
@Component({
  selector: 'ravo-settings-update-id-expiry-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.update_id_expiry.header_title"
      back="finish"
      finishId="settingsUpdateIdExpiryFinish"
      [note]="{ lines: ['private.settings.update_id_expiry.success_message'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SettingsUpdateIdExpirySummaryViewComponent {
  /**
   * Read once, as the page is built, so the facade must still hold the response by then; with
   * none, the note stands without a box.
   */
  protected readonly boxes = idBoxes(inject(SettingsFacade).kycIdInformationResponse, 'of the registry');
}
