import { Component, inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { StepPageComponent } from '@shared/page/step-page';

/** One message in full. */
@Component({
  selector: 'ravo-settings-notification-history-details-view',
  imports: [GenericWrapperComponent, StepPageComponent, TextViewerComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.settings.notifications.history_transaction.history_title">
      <ravo-generic-wrapper [title]="'private.settings.notifications.history_transaction.message_details' | translate">
        @for (row of rows; track $index) {
          <ravo-text-viewer boldValue [label]="row[0] | translate" [value]="row[1]" />
        }
      </ravo-generic-wrapper>
    </ravo-step-page>
  `,
})
export class SettingsNotificationHistoryDetailsViewComponent {
  readonly #message = inject(NotificationsFacade).selectedNotification;

  protected readonly rows = [
    ['private.settings.notifications.history_transaction.date', this.#message?.sentDate],
    ['private.settings.notifications.history_transaction.title', this.#message?.title],
    ['private.settings.notifications.history_transaction.message_type', this.#message?.channel],
    ['private.settings.notifications.history_transaction.message', this.#message?.content],
  ] as const;
}
