import { afterEveryRender, Component, DestroyRef, DOCUMENT, ElementRef, inject, input, viewChild } from '@angular/core';

/** Shows its content in the first element of the page that matches the selector, wherever that stands. */
@Component({
  selector: 'zui-portal',
  template: '<div #content style="display: contents"><ng-content /></div>',
  host: { style: 'display: none' },
})
export class ZuiPortalComponent {
  readonly selector = input.required<string>();

  readonly #document = inject(DOCUMENT);
  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');
  #missing?: string;
  #retry?: ReturnType<typeof setTimeout>;

  constructor() {
    // Other components may create, replace or remove the target at any render.
    afterEveryRender({ write: () => this.#place() });
    inject(DestroyRef).onDestroy(() => {
      clearTimeout(this.#retry);
      this.content().nativeElement.remove();
    });
  }

  #place(isRetry = false): void {
    const selector = this.selector();
    const content = this.content().nativeElement;
    const target = this.#document.querySelector(selector);
    // Content that moves loses the focus and what is being typed, so it moves only to another place.
    if (content.parentNode !== (target ?? this.#host)) (target ?? this.#host).append(content);
    this.#host.style.display = target ? '' : 'none';

    clearTimeout(this.#retry);
    if (target) {
      this.#missing = undefined;
    } else if (!isRetry) {
      this.#retry = setTimeout(() => this.#place(true));
    } else if (this.#missing !== selector) {
      this.#missing = selector;
      console.warn('ZuiPortal: the portal cannot find the host');
    }
  }
}
