/*
 * Lets code built on NgModules import the card button together with its list.
 */
import { NgModule } from '@angular/core';
import { ZuiCardButtonComponent, ZuiCardButtonListComponent } from './card-button';

const components = [ZuiCardButtonListComponent, ZuiCardButtonComponent];

@NgModule({ imports: components, exports: components })
export class ZuiCardButtonModule {}
