/*
 * Makes the standalone footer available to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiFooterComponent } from './footer';

@NgModule({ imports: [ZuiFooterComponent], exports: [ZuiFooterComponent] })
export class ZuiFooterModule {}
