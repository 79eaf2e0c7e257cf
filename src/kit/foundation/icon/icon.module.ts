/*
 * Supplies the icon component and the app's icon settings, either as environment providers or
 * through the module.
 */
import { type EnvironmentProviders, makeEnvironmentProviders, type ModuleWithProviders, NgModule } from '@angular/core';
import { ZuiIconComponent } from './icon';
import { ZUI_DEFAULT_ICONS, ZUI_ICON_PRELOAD_CONFIG, type ZuiIconPreloadConfig, type ZuiIconRecord } from './icon-registry';

/**
 * Without a preload configuration the token still exists but holds `undefined`, which the registry
 * treats as no preloading.
 */
export const provideZuiIcons = (defaultIcons: readonly ZuiIconRecord[] = [], preloadConfig?: ZuiIconPreloadConfig): EnvironmentProviders =>
  makeEnvironmentProviders([
    { provide: ZUI_DEFAULT_ICONS, useValue: defaultIcons },
    { provide: ZUI_ICON_PRELOAD_CONFIG, useValue: preloadConfig },
  ]);

@NgModule({ imports: [ZuiIconComponent], exports: [ZuiIconComponent] })
export class ZuiIconModule {
  /**
   * Passes undefined icons on, so that the default of an empty list applies.
   */
  static forRoot(defaultIcons?: readonly ZuiIconRecord[], preloadConfig?: ZuiIconPreloadConfig): ModuleWithProviders<ZuiIconModule> {
    return { ngModule: ZuiIconModule, providers: [provideZuiIcons(defaultIcons, preloadConfig)] };
  }
}
