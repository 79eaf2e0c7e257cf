/*
 * Lets module-based screens import the small spinner, itself a standalone component.
 */
import { NgModule } from '@angular/core';
import { ZuiLoadingComponent } from './loading';

@NgModule({ imports: [ZuiLoadingComponent], exports: [ZuiLoadingComponent] })
export class ZuiLoadingModule {}
