/*
 * Makes the standalone dropdown field available through an NgModule, and registers default texts
 * for the multiple choice when its module is created.
 */
import { inject, NgModule } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { ZuiDropdownFieldComponent } from './dropdown-field';

@NgModule({ imports: [ZuiDropdownFieldComponent], exports: [ZuiDropdownFieldComponent] })
export class ZuiDropdownFieldModule {}

const MULTIPLE_TEXTS = {
  'zui-component.dropdown-multiple-field.label-multiple-items-selected': 'Multiple items selected',
  'zui-component.dropdown-multiple-field.label-all': 'All',
  'zui-component.dropdown-multiple-field.label-done': 'Done',
};

declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    multipleDropdown: keyof typeof MULTIPLE_TEXTS;
  }
}

/** Its component isn't part of this app, its texts are. */
@NgModule()
export class ZuiDropdownMultipleFieldModule {
  /**
   * Runs when Angular creates the module, so importing it is enough to bring the texts.
   */
  constructor() {
    inject(DefaultLocalesService).setDefaultLocales(MULTIPLE_TEXTS);
  }
}
