import { afterNextRender, Directive, ElementRef, inject, Injector } from '@angular/core';

/** For what appears in answer to a tap, and may do so below the fold. */
@Directive({ selector: '[ravoScrollIntoView]' })
export class ScrollIntoViewDirective {
  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => element.scrollIntoView({ block: 'center' }));
  }
}

/** Answers a function that scrolls to the component's first element of this selector, once the next change is drawn. */
export function revealer(selector: string, block: ScrollLogicalPosition = 'center'): () => void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const injector = inject(Injector);
  return () => afterNextRender(() => host.querySelector(selector)?.scrollIntoView({ block }), { injector });
}
