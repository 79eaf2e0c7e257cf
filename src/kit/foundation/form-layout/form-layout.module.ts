/*
 * Makes the standalone form layout available to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiFormLayoutComponent } from './form-layout';

@NgModule({ imports: [ZuiFormLayoutComponent], exports: [ZuiFormLayoutComponent] })
export class ZuiFormLayoutModule {}
