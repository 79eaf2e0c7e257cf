import { NgModule } from '@angular/core';
import { ZuiNumberCurrencyFloatingComponent } from './number-currency-floating';
import { ZuiNumberFieldComponent, ZuiNumberRangeFieldComponent } from './number-field';
import { ZuiNumberFieldDirective } from './number-input';

@NgModule({ imports: [ZuiNumberCurrencyFloatingComponent], exports: [ZuiNumberCurrencyFloatingComponent] })
export class ZuiNumberCurrencyFloatingModule {}

@NgModule({ imports: [ZuiNumberFieldDirective], exports: [ZuiNumberFieldDirective] })
export class ZuiNumberFieldDirectiveModule {}

@NgModule({ imports: [ZuiNumberFieldComponent], exports: [ZuiNumberFieldComponent] })
export class ZuiNumberFieldModule {}

@NgModule({ imports: [ZuiNumberRangeFieldComponent], exports: [ZuiNumberRangeFieldComponent] })
export class ZuiNumberRangeFieldModule {}
