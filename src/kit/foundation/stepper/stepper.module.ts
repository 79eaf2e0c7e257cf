/*
 * Lets NgModule-based templates use the standalone stepper through one import.
 */
import { NgModule } from '@angular/core';
import { ZuiStepperComponent } from './stepper';

@NgModule({ imports: [ZuiStepperComponent], exports: [ZuiStepperComponent] })
export class ZuiStepperModule {}
