/*
 * Lets code built on NgModules import the wheel component.
 */
import { NgModule } from '@angular/core';
import { ZuiIosSelectorComponent } from './wheel';

@NgModule({ imports: [ZuiIosSelectorComponent], exports: [ZuiIosSelectorComponent] })
export class ZuiIosSelectorModule {}
