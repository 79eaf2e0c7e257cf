import { afterNextRender, Directive, ElementRef, inject } from '@angular/core';

/** For what appears in answer to a tap, and may do so below the fold. */
@Directive({ selector: '[ravoScrollIntoView]' })
export class ScrollIntoViewDirective {
  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => element.scrollIntoView({ block: 'center' }));
  }
}
