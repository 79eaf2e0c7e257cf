/*
 * Bundles the left, center and right header actions, so that a screen imports all three at once.
 */
import { NgModule } from '@angular/core';
import {
  ZuiMobileHeaderCenterActionComponent,
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from './mobile-header-actions';

const components = [ZuiMobileHeaderLeftActionComponent, ZuiMobileHeaderCenterActionComponent, ZuiMobileHeaderRightActionComponent];

@NgModule({ imports: components, exports: components })
export class ZuiMobileHeaderActionsModule {}
