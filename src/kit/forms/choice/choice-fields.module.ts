import { NgModule } from '@angular/core';
import { ZuiRadioFieldComponent } from '../frame/radio-field';
import { ZuiCheckboxFieldComponent } from './checkbox-field';
import { ZuiRadioToggleFieldComponent } from './radio-toggle-field';

const radioFields = [ZuiRadioFieldComponent, ZuiRadioToggleFieldComponent];

@NgModule({ imports: radioFields, exports: radioFields })
export class ZuiRadioModule {}

@NgModule({ imports: [ZuiCheckboxFieldComponent], exports: [ZuiCheckboxFieldComponent] })
export class ZuiCheckboxModule {}

// Families of which this app shows no component. Their modules can be imported and do nothing.

@NgModule()
export class ZuiCheckboxGroupModule {}

@NgModule()
export class ZuiSelectCarouselModule {}
