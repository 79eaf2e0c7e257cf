/*
 * Exports the dialog and, through `forRoot`, provides the settings that `ZuiModalService` lays
 * over its defaults. Without an argument, the defaults stay as they are.
 */
import { type ModuleWithProviders, NgModule } from '@angular/core';
import { ZuiModalComponent } from './modal';
import { ZUI_MODAL_CONFIG, type ZuiModalConfig } from './modal-config';

@NgModule({ imports: [ZuiModalComponent], exports: [ZuiModalComponent] })
export class ZuiModalModule {
  static forRoot(config?: ZuiModalConfig): ModuleWithProviders<ZuiModalModule> {
    return { ngModule: ZuiModalModule, providers: [{ provide: ZUI_MODAL_CONFIG, useValue: config }] };
  }
}
