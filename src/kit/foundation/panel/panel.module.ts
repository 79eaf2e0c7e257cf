/*
 * Hands the standalone panel component to code that imports NgModules.
 */
import { NgModule } from '@angular/core';
import { ZuiPanelComponent } from './panel';

@NgModule({ imports: [ZuiPanelComponent], exports: [ZuiPanelComponent] })
export class ZuiPanelModule {}
