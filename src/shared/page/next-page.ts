import { afterRenderEffect, Component, ElementRef, inject, input } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { ZuiLoadingComponent } from '@kit/foundation/loading/loading';
import { NotLoadedComponent } from './not-loaded';

/**
 * Stands behind the rows of a list that comes page by page, and loads the next one when it is in view: after scrolling, or because a
 * search leaves few rows. After a failure it waits for a tap.
 */
@Component({
  selector: 'ravo-next-page',
  imports: [NotLoadedComponent, ZuiLoadingComponent],
  template: `
    @if (of().nextPage?.()) {
      @if (of().failure() !== undefined) {
        <ravo-not-loaded [of]="of()" />
      } @else {
        <zui-loading />
      }
    }
  `,
  styles: `
    :host {
      display: block;
      padding: var(--zui-space-4);
      text-align: center;
    }

    :host(:empty) {
      padding: 0;
    }
  `,
})
export class NextPageComponent {
  readonly of = input.required<Asked>();

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterRenderEffect((onCleanup) => {
      const { nextPage, failure } = this.of();
      if (!nextPage?.() || failure() !== undefined) return;
      // A new observer for each page: it looks anew whether this place is still in view. The old one may still see it after that page has come.
      const view = new IntersectionObserver((seen) => seen.at(-1)?.isIntersecting && nextPage()?.());
      view.observe(host);
      onCleanup(() => view.disconnect());
    });
  }
}
