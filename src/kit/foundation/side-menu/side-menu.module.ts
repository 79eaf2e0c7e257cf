/*
 * Makes the menu, its groups and its items usable in templates through a single import.
 */
import { NgModule } from '@angular/core';
import { ZuiSideMenuComponent } from './side-menu';
import { ZuiSideMenuGroupComponent } from './side-menu-group';
import { ZuiSideMenuItemComponent } from './side-menu-item';

/**
 * A standalone component has to be imported before the module can export it, so one list serves
 * both.
 */
const components = [ZuiSideMenuComponent, ZuiSideMenuGroupComponent, ZuiSideMenuItemComponent];

@NgModule({ imports: components, exports: components })
export class ZuiSideMenuModule {}
