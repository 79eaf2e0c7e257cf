import { NgModule } from '@angular/core';
import { ZuiRadioFieldComponent } from '../frame/radio-field';
import { ZuiCheckboxFieldComponent } from './checkbox-field';
import { ZuiRadioToggleFieldComponent } from './radio-toggle-field';

const radioFields = [ZuiRadioFieldComponent, ZuiRadioToggleFieldComponent];

@NgModule({ imports: radioFields, exports: radioFields })
export class ZuiRadioModule {}

@NgModule({ imports: [ZuiCheckboxFieldComponent], exports: [ZuiCheckboxFieldComponent] })
export class ZuiCheckboxModule {}
