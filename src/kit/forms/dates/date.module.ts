import { type ModuleWithProviders, NgModule, type Type } from '@angular/core';
import { ZUI_DATE_CONFIG, type ZuiDateConfig } from './date-config';
import { ZuiDateService } from './date.service';

@NgModule()
export class ZuiDateModule {
  /** Other texts of dates, or another first day of the week, for the app or a part of it. */
  static forRoot(dateConfig?: Partial<ZuiDateConfig>, service: Type<ZuiDateService> = ZuiDateService): ModuleWithProviders<ZuiDateModule> {
    return {
      ngModule: ZuiDateModule,
      providers: [
        { provide: ZUI_DATE_CONFIG, useValue: dateConfig },
        { provide: ZuiDateService, useClass: service },
      ],
    };
  }
}
