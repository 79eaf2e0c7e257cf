/*
 * Bundles the row and its two left-hand directives, so that one import makes them usable in
 * templates.
 */
import { NgModule } from '@angular/core';
import { ZuiListItemComponent, ZuiListItemLeftContentDirective, ZuiListItemLeftIconDirective } from './list-item';

const components = [ZuiListItemComponent, ZuiListItemLeftIconDirective, ZuiListItemLeftContentDirective];

@NgModule({ imports: components, exports: components })
export class ZuiListItemModule {}
