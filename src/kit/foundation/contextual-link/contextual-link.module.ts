/*
 * Makes the standalone contextual link available to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiContextualLinkComponent } from './contextual-link';

@NgModule({ imports: [ZuiContextualLinkComponent], exports: [ZuiContextualLinkComponent] })
export class ZuiContextualLinkModule {}
