/*
 * Makes the toast components available to code built on NgModules. The options given to forRoot go
 * under the token that the toast service injects.
 */
import { type ModuleWithProviders, NgModule } from '@angular/core';
import { ZuiNotificationComponent } from './notification';
import { ZUI_NOTIFICATION_CONFIG, type ZuiNotificationOptions } from './notification-config';
import { ZuiNotificationContainerComponent } from './notification-container';

const components = [ZuiNotificationComponent, ZuiNotificationContainerComponent];

@NgModule({ imports: components, exports: components })
export class ZuiNotificationModule {
  static forRoot(config?: ZuiNotificationOptions): ModuleWithProviders<ZuiNotificationModule> {
    // Without a config the token holds undefined, and the service runs on its defaults.
    return { ngModule: ZuiNotificationModule, providers: [{ provide: ZUI_NOTIFICATION_CONFIG, useValue: config }] };
  }
}
