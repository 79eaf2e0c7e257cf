import { Component, inject, input } from '@angular/core';
import { ZuiNotificationComponent } from '@kit/foundation/notification/notification';
import { type ZuiNotificationData } from '@kit/foundation/notification/notification-config';
import { BackdropNotificationService } from './backdrop-notification-service';

/** A banner within a page. */
@Component({
  selector: 'ravo-backdrop-notification',
  imports: [ZuiNotificationComponent],
  template: '<zui-notification [data]="data()" [stays]="true" (closed)="service.remove($event)" />',
})
export class BackdropNotificationComponent {
  readonly data = input.required<ZuiNotificationData>();
  protected readonly service = inject(BackdropNotificationService);
}
