/*
 * Gives templates the page frame and, for use by itself, the container of the bottom area through
 * a single import.
 */
import { NgModule } from '@angular/core';
import { ZuiMobileHeaderActionsModule } from '../mobile-header/mobile-header-actions.module';
import { ZuiBottomCtaAreaContainerComponent, ZuiShellContainerComponent } from './shell-container';

@NgModule({
  imports: [ZuiMobileHeaderActionsModule, ZuiShellContainerComponent, ZuiBottomCtaAreaContainerComponent],
  exports: [ZuiShellContainerComponent, ZuiBottomCtaAreaContainerComponent],
})
export class ZuiShellContainerModule {}
