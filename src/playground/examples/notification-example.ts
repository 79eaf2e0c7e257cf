/*
 * Shows four notification banners of different types, each under a caption. A small factory builds
 * the data, and the template passes it straight to the banner component, without a service in
 * between. The captions are kept beside the data because they belong to the gallery and not to the
 * banner.
 */
import { Component } from '@angular/core';
import { type ZuiNotificationData, ZuiNotificationType } from '@kit/foundation/notification/notification-config';
import { BackdropNotificationComponent } from '@shared/page/backdrop-notification/backdrop-notification';

/**
 * Holds the settings that all samples share, so a call states only what differs: id, type, title
 * and logo. A change to the defaults here reaches every banner.
 */
const notification = (id: number, type: ZuiNotificationType, title: string, logo: string): ZuiNotificationData => ({
  id,
  type,
  title,
  logo,
  description: 'Description',
  isClosable: true,
  fadeDuration: 10_000,
  swipeToClose: false,
  panToClose: false,
  animations: { fadeIn: 0, fadeOut: 0 },
  isAlwaysOpen: false,
  isHTML: false,
});

/** The service doesn't know these banners, so they stay when they are closed. */
@Component({
  selector: 'ravo-app-notification-example',
  imports: [BackdropNotificationComponent],
  template: `
    <h2 class="p-title">Default</h2>
    <p class="p-tag">ravo-backdrop-notification</p>
    @for (each of notifications; track each.state) {
      <p class="p-state">{{ each.state }}</p>
      <ravo-backdrop-notification [data]="each.data" />
    }
  `,
})
export class NotificationExampleComponent {
  /**
   * The loop tracks by state, so the captions must differ from one another.
   */
  protected readonly notifications = [
    { state: 'Error', data: notification(0, ZuiNotificationType.Danger, 'Danger', 'bell') },
    { state: 'Success', data: notification(1, ZuiNotificationType.Success, 'Success', 'checkCircle') },
    { state: 'Disclaimer', data: notification(2, ZuiNotificationType.Disclaimer, 'Disclaimer', 'exclamationTriangle') },
    { state: 'Info', data: notification(1, ZuiNotificationType.Info, 'Info', 'infoCircle') },
  ];
}
