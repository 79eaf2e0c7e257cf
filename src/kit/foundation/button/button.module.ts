/*
 * Lets code built on NgModules import the button component.
 */
import { NgModule } from '@angular/core';
import { ZuiButtonComponent } from './button';

@NgModule({ imports: [ZuiButtonComponent], exports: [ZuiButtonComponent] })
export class ZuiButtonModule {}
