/*
 * Shows the devices of the removal that the facade holds and gives that removal to the shared
 * confirmation, which answers with flow events: summary when it is done, back or cancel when the
 * customer leaves. The transaction is read as the component is built, so the removal must have
 * been started before this step opens.
 */
import { Component, inject } from '@angular/core';
import { RegisteredDevicesFacade } from '@domains/identity/facades/registered-devices-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { deviceBoxes } from '../device-boxes';

/** Only a code removes a phone. */
@Component({
  selector: 'ravo-registered-devices-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.registered_devices.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class RegisteredDevicesConfirmViewComponent {
  readonly #devices = inject(RegisteredDevicesFacade);

  protected readonly boxes = deviceBoxes(this.#devices.transaction.value);
  protected readonly confirmation = confirmation({
    transaction: this.#devices.transaction.value,
    // The state alone picks the call: 'CANCELLED' goes to cancelUnregistration, any other state to
    // confirmUnregistration. The removal is not passed along, as neither call takes it.
    send: (_removal, state) => (state === 'CANCELLED' ? this.#devices.cancelUnregistration() : this.#devices.confirmUnregistration()),
    block: { codeOnly: true },
    done: 'summary',
    exits: { back: 'back', cancel: onceCancelled('cancel') },
  });
}
