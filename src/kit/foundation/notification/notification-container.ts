/*
 * Draws the toasts that the service in `data` publishes and hands closed ones back to its
 * `remove`. Until the stream delivers, the list counts as empty. Tracking by id keeps a toast's
 * element while others come and go, so that only real arrivals and departures animate.
 */
import { AsyncPipe } from '@angular/common';
import { Component, input, ViewEncapsulation } from '@angular/core';
import { ZuiNotificationComponent } from './notification';
import { ZuiNotificationBehavior, type ZuiNotificationContainerData } from './notification-config';

/** The toasts on the screen, one below the other or only the newest. */
@Component({
  selector: 'zui-notification-container',
  imports: [AsyncPipe, ZuiNotificationComponent],
  template: `
    @let all = (data().service.notifications$ | async) ?? [];
    @for (notification of data().behavior === onTop ? all.slice(-1) : all; track notification.id) {
      <zui-notification
        animate.enter="zui-notification--enter"
        animate.leave="zui-notification--leave"
        [data]="notification"
        (closed)="data().service.remove($event)"
      />
    }
  `,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-notification-container' },
})
export class ZuiNotificationContainerComponent {
  readonly data = input.required<ZuiNotificationContainerData>();
  /**
   * The template can't reach the imported enum, only members of the class.
   */
  protected readonly onTop = ZuiNotificationBehavior.OnTopEachOther;
}
