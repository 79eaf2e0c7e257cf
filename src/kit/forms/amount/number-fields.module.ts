import { NgModule } from '@angular/core';
import { ZuiNumberFieldComponent, ZuiNumberRangeFieldComponent } from './number-field';

@NgModule({ imports: [ZuiNumberFieldComponent], exports: [ZuiNumberFieldComponent] })
export class ZuiNumberFieldModule {}

@NgModule({ imports: [ZuiNumberRangeFieldComponent], exports: [ZuiNumberRangeFieldComponent] })
export class ZuiNumberRangeFieldModule {}
