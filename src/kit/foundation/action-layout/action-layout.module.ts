/*
 * Lets code built on NgModules import the action layout.
 */
import { NgModule } from '@angular/core';
import { ZuiActionLayoutComponent } from './action-layout';

@NgModule({ imports: [ZuiActionLayoutComponent], exports: [ZuiActionLayoutComponent] })
export class ZuiActionLayoutModule {}
