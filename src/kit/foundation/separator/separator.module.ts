/*
 * Lets NgModule-based templates use the standalone separator through one import.
 */
import { NgModule } from '@angular/core';
import { ZuiSeparatorComponent } from './separator';

@NgModule({ imports: [ZuiSeparatorComponent], exports: [ZuiSeparatorComponent] })
export class ZuiSeparatorModule {}
