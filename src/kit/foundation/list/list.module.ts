/*
 * Makes the list component available through a module import.
 */
import { NgModule } from '@angular/core';
import { ZuiListComponent } from './list';

@NgModule({ imports: [ZuiListComponent], exports: [ZuiListComponent] })
export class ZuiListModule {}
