/*
 * Offers the form component to module-based apps and registers the error texts when the module is
 * created. `forRoot` and `forChild` do the same: each may add a config for the fields.
 */
import { inject, type ModuleWithProviders, NgModule } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { ZuiFormComponent } from './form';
import { ZUI_FORM_CONFIG, type ZuiFormConfig } from './form-config';
import { ZUI_FORM_ERROR_TEXTS } from './form-error-texts';

@NgModule({ imports: [ZuiFormComponent], exports: [ZuiFormComponent] })
export class ZuiFormModule {
  constructor() {
    inject(DefaultLocalesService).setDefaultLocales(ZUI_FORM_ERROR_TEXTS);
  }

  static forRoot(config?: ZuiFormConfig): ModuleWithProviders<ZuiFormModule> {
    // Without a config nothing is provided, so one from a parent injector stays in force.
    return { ngModule: ZuiFormModule, providers: config ? [{ provide: ZUI_FORM_CONFIG, useValue: config }] : [] };
  }

  static forChild(config?: ZuiFormConfig): ModuleWithProviders<ZuiFormModule> {
    return ZuiFormModule.forRoot(config);
  }
}
