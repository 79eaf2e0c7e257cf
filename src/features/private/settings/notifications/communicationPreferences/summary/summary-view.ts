import { Component, inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { PreferencesOverviewComponent } from '../preferences-overview';

/** The preferences hold. */
@Component({
  selector: 'ravo-settings-notifications-communication-preferences-summary-view',
  imports: [PreferencesOverviewComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.settings.notifications.communication_preferences.title" [receipt]="receipt">
      <ravo-preferences-overview />
    </ravo-summary>
  `,
})
export class SettingsNotificationsCommunicationPreferencesSummaryViewComponent {
  readonly #notifications = inject(NotificationsFacade);
  readonly #change = this.#notifications.communicationProductPreferenceTransactionResponse.value;

  protected readonly receipt = receipt(() => this.#notifications.loadSendoraCanceledTransactionPdfById(this.#change?.id));
}
