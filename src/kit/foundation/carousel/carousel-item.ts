import { Directive, inject, TemplateRef } from '@angular/core';

/** Marks a slide of the carousel around it: `<div *zuiCarouselItem>`. */
@Directive({ selector: '[zuiCarouselItem]' })
export class ZuiCarouselItemDirective {
  readonly template = inject<TemplateRef<unknown>>(TemplateRef);
}
