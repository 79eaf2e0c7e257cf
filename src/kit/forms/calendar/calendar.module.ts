/*
 * Offers the standalone calendar to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiCalendarComponent } from './calendar';

@NgModule({ imports: [ZuiCalendarComponent], exports: [ZuiCalendarComponent] })
export class ZuiCalendarModule {}
