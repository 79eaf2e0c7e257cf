import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  afterRenderEffect,
  Component,
  computed,
  contentChild,
  DestroyRef,
  ElementRef,
  inject,
  input,
  signal,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

/** Rows beyond those in sight, on each side. */
const spare = 4;

/**
 * A long list of which only the rows near those in sight exist: `<ng-template let-row>…</ng-template>`. The CDK's
 * virtual scroll shares a file with `CdkScrollable`, so using it would add it to the first download.
 */
@Component({
  selector: 'zui-virtual-rows',
  imports: [NgTemplateOutlet],
  template: `
    <div role="presentation" [style.block-size.px]="rows().length * rowHeight()">
      <div role="presentation" [style.translate]="'0 ' + first() * rowHeight() + 'px'">
        @for (row of rows().slice(first(), first() + count()); track first() + $index) {
          <div role="presentation" [class]="rowClass()" [style.block-size.px]="rowHeight()">
            <ng-container [ngTemplateOutlet]="template()" [ngTemplateOutletContext]="{ $implicit: row }" />
          </div>
        }
      </div>
    </div>
  `,
  encapsulation: ViewEncapsulation.None,
  host: { style: 'display: block; overflow: hidden auto; overscroll-behavior: contain', role: 'presentation', '(scroll)': 'scrolled()' },
})
export class ZuiVirtualRowsComponent<Row = unknown> {
  readonly rows = input.required<readonly Row[]>();
  /** Of each of them, in pixels. */
  readonly rowHeight = input.required<number>();
  readonly rowClass = input('');

  protected readonly template = contentChild.required(TemplateRef);
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #height = signal(0);
  readonly #firstInSight = signal(0);
  protected readonly count = computed(() => Math.ceil(this.#height() / this.rowHeight()) + 2 * spare);
  protected readonly first = computed(() => Math.max(Math.min(this.#firstInSight() - spare, this.rows().length - this.count()), 0));

  constructor() {
    const destroyRef = inject(DestroyRef);
    let before: readonly Row[] | undefined;
    afterRenderEffect(() => {
      // Other rows, such as those of a search, are read from their beginning.
      if (before) this.#element.scrollTop = 0;
      before = this.rows();
    });
    afterNextRender(() => {
      const observer = new ResizeObserver(() => this.#height.set(this.#element.clientHeight));
      observer.observe(this.#element);
      destroyRef.onDestroy(() => observer.disconnect());
    });
  }

  scrollToIndex(index: number): void {
    this.#element.scrollTop = index * this.rowHeight();
  }

  protected scrolled(): void {
    this.#firstInSight.set(Math.floor(this.#element.scrollTop / this.rowHeight()));
  }
}
