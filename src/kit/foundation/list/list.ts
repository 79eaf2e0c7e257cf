/*
 * Renders the entries of `data` and watches one scroller: the element from
 * `infiniteScrollContainer`, or the host where none is found. The constructor sets up three render
 * effects: one finds the scroller and listens to it, one checks after rendering whether the last
 * item is already in view, one connects dragging. Scroll events and the second effect meet in
 * `#reportEnd`, which emits `scrollCompleted`. They share `#container` and `#hasReachedEnd`, plain
 * fields whose changes trigger no effect.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  booleanAttribute,
  ChangeDetectorRef,
  Component,
  computed,
  contentChild,
  DOCUMENT,
  ElementRef,
  inject,
  Injector,
  input,
  output,
  type TemplateRef,
  untracked,
  viewChild,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';
import { ZuiColDirective } from '../grid/col';
import { ZuiContainerComponent, ZuiRowComponent } from '../grid/grid';

export interface ZuiListColSizes {
  readonly colXs?: number;
  readonly colMd?: number;
  readonly colLg?: number;
  readonly colXl?: number;
}

export interface ZuiListItemContext<T> {
  readonly $implicit: T;
  readonly index: number;
}

/**
 * Both edges are rounded up, so that a fraction of a pixel doesn't hide the end: 600.4 against
 * 600.2 becomes 601 <= 601 and counts as in view.
 */
const isEndInView = (last: Element, container: Element) =>
  Math.ceil(last.getBoundingClientRect().bottom) <= Math.ceil(container.getBoundingClientRect().bottom);

/** Rows through the screen's template. Tells when the last one has come into view, so that the screen can load more. */
@Component({
  selector: 'zui-list',
  imports: [NgTemplateOutlet, ZuiColDirective, ZuiContainerComponent, ZuiRowComponent],
  templateUrl: './list.html',
  styleUrl: './list.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-list' },
})
export class ZuiListComponent<T = unknown> {
  readonly data = input<T[] | null>();
  /** The scrolling element, or its selector. */
  readonly infiniteScrollContainer = input<string | Element | null>();
  readonly striped = input(false, { transform: booleanAttribute });
  readonly listDragEnabled = input(false);
  /** How many of 12 columns an item takes, at every width or for each breakpoint. */
  readonly itemsColSizeConfig = input<number | ZuiListColSizes>(12);

  readonly scrollCompleted = output<{ data: T[] }>();
  readonly isScrolled = output<boolean>();
  readonly sortedList = output<T[]>();

  // Those of a list inside a row are its own.
  protected readonly itemTemplate = contentChild<TemplateRef<ZuiListItemContext<T>>>('zuiListItemTemplate', { descendants: false });
  protected readonly handleTemplate = contentChild<TemplateRef<ZuiListItemContext<T>>>('zuiListHandleTemplate', { descendants: false });
  /**
   * A plain number goes to all four breakpoints: 6 gives 6 for each. An object passes unchanged,
   * so a breakpoint it leaves out stays undefined.
   */
  protected readonly spans = computed<ZuiListColSizes>(() => {
    const size = this.itemsColSizeConfig();
    return typeof size === 'object' ? size : { colXs: size, colMd: size, colLg: size, colXl: size };
  });

  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #document = inject(DOCUMENT);
  private readonly viewport = viewChild<ElementRef<HTMLElement>>('viewport');
  private readonly items = viewChildren<ElementRef<HTMLElement>>('item');
  #container: Element | null = null;
  /**
   * Set by the first scroll event that finds the end in view, and not set back. From then on, a
   * list that can scroll reports through scroll events only.
   */
  #hasReachedEnd = false;

  constructor() {
    afterRenderEffect((onCleanup) => {
      this.#container = this.#findContainer(this.infiniteScrollContainer());
      const listening = new AbortController();
      onCleanup(() => listening.abort());
      // The set keeps one entry when container and host are the same element, so that a scroll
      // isn't handled twice. A container that is null is skipped.
      for (const element of new Set([this.#container, this.#host])) {
        element?.addEventListener('scroll', (event) => this.#scrolled(event), { passive: true, signal: listening.signal });
      }
    });

    afterRenderEffect({
      read: () => {
        if (!this.items().length) return;
        // A list too short to scroll, as after a new search, can ask for more only here.
        const canScroll = this.#scroller.scrollHeight > this.#scroller.clientHeight;
        // Untracked, so that this effect depends on the items alone and not on signals read in
        // `#reportEnd` or by those who listen to its output.
        if (!this.#hasReachedEnd || !canScroll) untracked(() => this.#reportEnd());
      },
    });

    this.#sortByDragging();
  }

  get #scroller(): Element {
    return this.#container ?? this.#host;
  }

  /** While pages change, the page that leaves may hold a container of the same name. */
  #findContainer(container?: string | Element | null): Element | null {
    if (typeof container !== 'string') return container ?? null;
    return this.#host.closest(container) ?? this.#document.querySelector(container);
  }

  #scrolled({ target }: Event): void {
    this.isScrolled.emit((target as Element).scrollTop > 0);
    this.#hasReachedEnd = this.#reportEnd() || this.#hasReachedEnd;
  }

  #reportEnd(): boolean {
    const data = this.data();
    const last = this.items().at(-1)?.nativeElement;
    const isReached = !!data && !!last && isEndInView(last, this.#scroller);
    if (isReached) this.scrollCompleted.emit({ data });
    return isReached;
  }

  /** Only a list that can be sorted pays for it. */
  #sortByDragging(): void {
    // Both have to be injected here, while the constructor runs; the effect's callback comes too
    // late for `inject`.
    const injector = inject(Injector);
    const changes = inject(ChangeDetectorRef);
    afterRenderEffect((onCleanup) => {
      const viewport = this.viewport()?.nativeElement;
      const items = this.items().map((item) => item.nativeElement);
      if (!this.listDragEnabled() || !viewport) return;
      const sorting = import('./sort-by-dragging').then(({ sortByDragging }) =>
        sortByDragging(injector, viewport, items, (from, to) => {
          const data = this.data() as T[];
          // The inner splice runs first: moving 0 to 2 in [a, b, c] leaves [b, c], then puts a at
          // 2 for [b, c, a]. The array stays the same object, so the `data` signal tells nobody,
          // and the view has to be marked by hand.
          data.splice(to, 0, ...data.splice(from, 1));
          changes.markForCheck();
          this.sortedList.emit(data);
        }),
      );
      // The import may still be under way when the items change, so the cleanup waits for it
      // before it ends the old sorting.
      onCleanup(() => void sorting.then((stop) => stop()));
    });
  }
}
