/*
 * Provides the configuration that the theme service injects; `forRoot` without an argument falls
 * back to the single default theme.
 */
import { type ModuleWithProviders, NgModule } from '@angular/core';
import { ZUI_DEFAULT_THEMES, ZUI_THEMING_CONFIG, type ZuiThemeConfig } from './theme.service';

@NgModule()
export class ZuiThemeModule {
  static forRoot(config: ZuiThemeConfig = ZUI_DEFAULT_THEMES): ModuleWithProviders<ZuiThemeModule> {
    return { ngModule: ZuiThemeModule, providers: [{ provide: ZUI_THEMING_CONFIG, useValue: config }] };
  }
}
