/*
 * Wraps each standalone field component in an NgModule of its own that imports and exports it.
 * Code built on modules can thus import just the one field it needs, and the components stay
 * usable without them.
 */
import { NgModule } from '@angular/core';
import { ZuiDatepickerFieldComponent, ZuiDatepickerRangeFieldComponent } from './date-field';
import { ZuiMonthpickerComponent } from './month-field';
import { ZuiTimepickerFieldComponent } from './time-field';

@NgModule({ imports: [ZuiDatepickerFieldComponent], exports: [ZuiDatepickerFieldComponent] })
export class ZuiDatepickerFieldModule {}

@NgModule({ imports: [ZuiDatepickerRangeFieldComponent], exports: [ZuiDatepickerRangeFieldComponent] })
export class ZuiDatepickerRangeFieldModule {}

@NgModule({ imports: [ZuiMonthpickerComponent], exports: [ZuiMonthpickerComponent] })
export class ZuiMonthpickerModule {}

@NgModule({ imports: [ZuiTimepickerFieldComponent], exports: [ZuiTimepickerFieldComponent] })
export class ZuiTimepickerFieldModule {}
