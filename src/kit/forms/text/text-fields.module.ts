/*
 * Wraps each of the three standalone text fields in an NgModule of its own, so that code built on
 * modules can import one without the others.
 */
import { NgModule } from '@angular/core';
import { ZuiPasswordFieldComponent } from './password-field';
import { ZuiTextFieldComponent } from './text-field';
import { ZuiTextareaFieldComponent } from './textarea-field';

@NgModule({ imports: [ZuiTextFieldComponent], exports: [ZuiTextFieldComponent] })
export class ZuiTextFieldModule {}

@NgModule({ imports: [ZuiPasswordFieldComponent], exports: [ZuiPasswordFieldComponent] })
export class ZuiPasswordFieldModule {}

@NgModule({ imports: [ZuiTextareaFieldComponent], exports: [ZuiTextareaFieldComponent] })
export class ZuiTextareaFieldModule {}
