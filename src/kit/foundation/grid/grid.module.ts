/*
 * Offers container, row and column through one import to code that uses NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiColDirective } from './col';
import { ZuiContainerComponent, ZuiRowComponent } from './grid';

const components = [ZuiColDirective, ZuiContainerComponent, ZuiRowComponent];

@NgModule({ imports: components, exports: components })
export class ZuiGridModule {}
