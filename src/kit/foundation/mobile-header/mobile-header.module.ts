/*
 * Exports the header together with its action components, so that one import serves both.
 */
import { NgModule } from '@angular/core';
import { ZuiMobileHeaderComponent } from './mobile-header';
import { ZuiMobileHeaderActionsModule } from './mobile-header-actions.module';

@NgModule({ imports: [ZuiMobileHeaderComponent], exports: [ZuiMobileHeaderComponent, ZuiMobileHeaderActionsModule] })
export class ZuiMobileHeaderModule {}
