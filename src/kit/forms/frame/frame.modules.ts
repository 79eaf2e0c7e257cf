/*
 * Wraps each standalone part of a field's frame in an NgModule of its own, which imports the
 * component and exports it again. Code built on modules can so take a single part without the
 * others. The modules declare and provide nothing themselves, so importing one twice changes
 * nothing.
 */
import { NgModule } from '@angular/core';
import { ZuiErrorComponent } from './error';
import { ZuiFormFieldErrorComponent } from './form-field-error';
import { ZuiFormFieldSuccessComponent } from './form-field-success';
import { ZuiFormFieldInputWrapperComponent } from './input-wrapper';
import { ZuiLabelComponent } from './label';

// The parts of which fields are made.

@NgModule({ imports: [ZuiLabelComponent], exports: [ZuiLabelComponent] })
export class ZuiLabelModule {}

@NgModule({ imports: [ZuiErrorComponent], exports: [ZuiErrorComponent] })
export class ZuiErrorModule {}

@NgModule({ imports: [ZuiFormFieldErrorComponent], exports: [ZuiFormFieldErrorComponent] })
export class ZuiFormFieldErrorModule {}

@NgModule({ imports: [ZuiFormFieldSuccessComponent], exports: [ZuiFormFieldSuccessComponent] })
export class ZuiFormFieldSuccessModule {}

@NgModule({ imports: [ZuiFormFieldInputWrapperComponent], exports: [ZuiFormFieldInputWrapperComponent] })
export class ZuiFormFieldInputWrapperModule {}
