/*
 * Bundles the loader's container and backdrop for module-based screens; it doesn't provide
 * `ZuiLoaderService`.
 */
import { NgModule } from '@angular/core';
import { ZuiLoaderBackdropComponent } from './loader-backdrop';
import { ZuiLoaderContainerComponent } from './loader-container';

const components = [ZuiLoaderContainerComponent, ZuiLoaderBackdropComponent];

@NgModule({ imports: components, exports: components })
export class ZuiLoaderModule {}
