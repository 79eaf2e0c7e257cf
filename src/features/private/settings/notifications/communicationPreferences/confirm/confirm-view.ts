/*
 * Shows the preferences that are about to be saved and has the customer confirm them. The
 * transaction and the unverified address both come from the notifications facade and are read
 * once, as the page is built. Confirming sends the change and then the summary event; back and
 * cancel both lead to the main page.
 */
import { Component, inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { StepPageComponent } from '@shared/page/step-page';
import { PreferencesOverviewComponent } from '../preferences-overview';

/** The customer checks the preferences as the bank has taken them. */
@Component({
  selector: 'ravo-settings-notifications-communication-preferences-confirm-view',
  imports: [ConfirmationComponent, PreferencesOverviewComponent, StepPageComponent, TranslatePipe, ZuiNoteComponent],
  template: `
    <ravo-step-page title="private.settings.notifications.communication_preferences.title" (back)="confirmation.leave('back')">
      @if (needsCode) {
        <zui-note
          type="hasWarning"
          icon="exclamationTriangle"
          [description]="'private.settings.notifications.communication_preferences.email_not_verified' | translate"
        />
      }
      <ravo-preferences-overview />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsNotificationsCommunicationPreferencesConfirmViewComponent {
  readonly #notifications = inject(NotificationsFacade);

  /**
   * The main form sets unverifiedEmail only when its field holds an address other than the stored
   * one. An empty field or the stored address leaves it undefined, and then no warning is shown.
   */
  protected readonly needsCode = !!this.#notifications.unverifiedEmail;
  protected readonly confirmation = confirmation({
    transaction: this.#notifications.communicationProductPreferenceTransactionResponse.value,
    // The change goes out together with the state that the confirmation passes in.
    send: (change, state) => this.#notifications.updateNotificationsProductPreferencesById(withState(change, state)),
    done: 'summary',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
}
