/*
 * Bundles the tab control and its items, so that one import brings both into a template.
 */
import { NgModule } from '@angular/core';
import { ZuiTabControlComponent } from './tab-control';
import { ZuiTabItemComponent } from './tab-item';

const components = [ZuiTabControlComponent, ZuiTabItemComponent];

@NgModule({ imports: components, exports: components })
export class ZuiTabsModule {}
