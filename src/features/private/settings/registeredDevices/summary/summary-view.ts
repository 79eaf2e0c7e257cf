/*
 * Shows the removed devices with a note and names finish as its back event, so leaving backwards
 * also runs the flow's finish handler instead of reopening the confirm page.
 */
import { Component, inject } from '@angular/core';
import { RegisteredDevicesFacade } from '@domains/identity/facades/registered-devices-facade';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { deviceBoxes } from '../device-boxes';

/** The phones are removed. If this one is among them, Finish signs the customer out. */
@Component({
  selector: 'ravo-registered-devices-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.registered_devices.title"
      back="finish"
      finishId="proceed"
      [note]="{ greeting: 'customer', lines: ['private.settings.registered_devices.note'] }"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class RegisteredDevicesSummaryViewComponent {
  /**
   * Read once, as the page is built, into a plain array. The boxes do not follow later changes of
   * the facade's transaction, and with no transaction there are none.
   */
  protected readonly boxes = deviceBoxes(inject(RegisteredDevicesFacade).transaction.value);
}
