/*
 * Lets NgModule-based templates use the standalone progress circle through one import.
 */
import { NgModule } from '@angular/core';
import { ZuiProgressCircleComponent } from './progress-circle';

@NgModule({ imports: [ZuiProgressCircleComponent], exports: [ZuiProgressCircleComponent] })
export class ZuiProgressCircleModule {}
