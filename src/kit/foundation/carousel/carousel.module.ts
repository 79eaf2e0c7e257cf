/*
 * Exports the carousel together with its slide directive, as templates need both.
 */
import { NgModule } from '@angular/core';
import { ZuiCarouselComponent } from './carousel';
import { ZuiCarouselItemDirective } from './carousel-item';

const components = [ZuiCarouselComponent, ZuiCarouselItemDirective];

@NgModule({ imports: components, exports: components })
export class ZuiCarouselModule {}
