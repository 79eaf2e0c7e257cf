import { Component, inject } from '@angular/core';
import { CncFacade } from '@domains/settings/facades/cnc-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { StepPageComponent } from '@shared/page/step-page';

/** A device is about to lose its push messages. */
@Component({
  selector: 'ravo-settings-notifications-push-devices-deactivate-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.notifications.push_devices.title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ lines: ['private.settings.notifications.push_devices.deactivate_warning_message'] }" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsNotificationsPushDevicesDeactivateConfirmViewComponent {
  readonly #cnc = inject(CncFacade);

  protected readonly confirmation = confirmation({
    request: () => this.#cnc.postDeactivateDevice(this.#cnc.selectedPushId ?? ''),
    done: 'deactivateSummary',
    exits: { back: 'back', cancel: 'finish' },
  });
}
