/*
 * Makes the standalone field for PIN codes available to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiPinCodeFieldComponent } from './pin-code-field';

@NgModule({ imports: [ZuiPinCodeFieldComponent], exports: [ZuiPinCodeFieldComponent] })
export class ZuiPinCodeFieldModule {}
