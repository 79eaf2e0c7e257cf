/*
 * Lets module-based screens import the upload field, which is itself standalone.
 */
import { NgModule } from '@angular/core';
import { ZuiFileUploadFieldComponent } from './file-upload-field';

@NgModule({ imports: [ZuiFileUploadFieldComponent], exports: [ZuiFileUploadFieldComponent] })
export class ZuiFileUploadFieldModule {}
