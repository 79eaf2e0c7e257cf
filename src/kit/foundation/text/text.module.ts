/*
 * Imports the text component and exports it again for modules that use it.
 */
import { NgModule } from '@angular/core';
import { ZuiTextComponent } from './text';

@NgModule({ imports: [ZuiTextComponent], exports: [ZuiTextComponent] })
export class ZuiTextModule {}
