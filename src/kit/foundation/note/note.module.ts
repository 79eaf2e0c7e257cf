/*
 * Lets module-based screens import the note, itself a standalone component.
 */
import { NgModule } from '@angular/core';
import { ZuiNoteComponent } from './note';

@NgModule({ imports: [ZuiNoteComponent], exports: [ZuiNoteComponent] })
export class ZuiNoteModule {}
