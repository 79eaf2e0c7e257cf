/*
 * Offers the select field and its list to code built on modules, so that one import brings both.
 */
import { NgModule } from '@angular/core';
import { ZuiAutocompleteSelectFieldComponent } from './select-field';
import { ZuiAutocompleteSelectFieldSelectorComponent } from './selector';

const components = [ZuiAutocompleteSelectFieldComponent, ZuiAutocompleteSelectFieldSelectorComponent];

@NgModule({ imports: components, exports: components })
export class ZuiAutocompleteSelectFieldModule {}
