/*
 * Lets module-based screens import the full-page loader, itself a standalone component.
 */
import { NgModule } from '@angular/core';
import { ZuiLoaderFullComponent } from './loader-full';

@NgModule({ imports: [ZuiLoaderFullComponent], exports: [ZuiLoaderFullComponent] })
export class ZuiLoaderFullModule {}
