import { afterNextRender, Component, contentChild, DestroyRef, ElementRef, inject, Injector, signal } from '@angular/core';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { showFirstErrorOf } from './first-error';

/** What the customer does next, and what else the visible part of a foot may end with. */
const ACTIONS = 'zui-button, zui-pin-code-field';
const ENDS = `${ACTIONS}, ravo-terms-and-conditions`;
/** Shares of the scrolling area: what a foot usually covers at most, and what it may cover to show what comes next. */
const USUAL_SHARE = 0.38;
const LARGEST_SHARE = 0.6;
/** Pixels that stay free below the last visible part. */
const MARGIN = 8;

/** How many pixels of a foot stay in view, given where its parts end. None if that would leave too little of the page to read. */
export function heightInView(area: number, actions: readonly number[], ends: readonly number[]): number {
  const within = (share: number) => (end: number) => end <= area * share;
  return Math.max(0, ...actions.filter(within(LARGEST_SHARE)), ...ends.filter(within(USUAL_SHARE)));
}

/**
 * The last thing in a step's page or form: its main button, which stays in view while the page scrolls behind it.
 * Further buttons stay in view as far as there is room, and come up with the end of the page.
 * A main button that isn't the first one is marked `data-main`.
 *
 *     <ravo-page-foot><zui-button id="proceed" … /></ravo-page-foot>
 *
 * It is sticky and not in the shell's bottom area, so that it stays in its form and slides in and out with its page.
 */
@Component({
  selector: 'ravo-page-foot',
  template: '<ng-content />',
  styleUrl: './page-foot.css',
  host: {
    '[class.floats]': 'floats()',
    '[style.inset-block-end.px]': 'offset()',
    '(click)': 'pressed($event)',
    '(focusin)': 'measure()',
    '(focusout)': 'measure()',
  },
})
export class PageFootComponent {
  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #destroyed = inject(DestroyRef);
  readonly #injector = inject(Injector);

  /** Zero or less: by so much it hangs out of the scrolling area. */
  protected readonly offset = signal(0);
  protected readonly floats = signal(false);
  #area?: HTMLElement | null;
  private readonly button = contentChild(ZuiButtonComponent);

  constructor() {
    inject(ZuiFormComponent, { optional: true })?.submit.subscribe(() => this.submitted());
    afterNextRender(() => {
      this.#area = this.#host.closest<HTMLElement>('.zui-shell__content');
      if (this.#area) this.#watch(this.#area);
    });
  }

  protected pressed({ target }: Event): void {
    if ((target as Element).closest('zui-button')) this.showFirstError();
  }

  /**
   * Enter in a field is a press on the main button; in a text area it begins a new line. Only a form that the foot isn't in has to
   * call this.
   */
  submitted(): void {
    if (document.activeElement?.matches('textarea')) return;
    this.button()?.showStarted();
    this.showFirstError();
  }

  /** The button stays in view, while the field that says what is wrong may be far from it. */
  showFirstError(): void {
    const page = this.#host.closest('.margin-top-views');
    if (!this.#destroyed.destroyed) afterNextRender(() => showFirstErrorOf(page, this.#host), { injector: this.#injector });
  }

  #watch(area: HTMLElement): void {
    const page = this.#host.closest('.margin-top-views');
    const uncover = (isLower = false) => this.#uncover(page?.querySelector(':is(input, textarea):focus'), isLower);
    let height = area.clientHeight;
    // The keyboard changes the area's height; a code entry or an error text changes the foot's.
    const sizes = new ResizeObserver(() => {
      this.measure();
      uncover(area.clientHeight < height);
      height = area.clientHeight;
    });
    sizes.observe(area);
    sizes.observe(this.#host);
    // Only while it sticks does it touch the area's lower edge.
    const edge = new IntersectionObserver((seen) => seen.forEach(({ intersectionRatio }) => this.floats.set(intersectionRatio < 1)), {
      root: area,
      rootMargin: '100% 100% -1px',
      threshold: 1,
    });
    edge.observe(this.#host);
    const growth = new ResizeObserver(() => uncover());
    if (page) growth.observe(page);
    this.#destroyed.onDestroy(() => [sizes, edge, growth].forEach((observer) => observer.disconnect()));
  }

  /**
   * The keyboard lifts the foot over the field in use, or above it, and an error that appears above the field pushes it behind the
   * foot. A field further down is otherwise one that the customer has scrolled away from.
   */
  #uncover(field: Element | null | undefined, isLower: boolean): void {
    if (!field || this.#host.contains(field)) return;
    const [{ top, bottom }, foot] = [field, this.#host].map((element) => element.getBoundingClientRect());
    if (bottom > foot.top && (isLower || top < foot.bottom)) field.scrollIntoView({ block: 'nearest' });
  }

  protected measure(): void {
    if (!this.#area) return;
    const { top, height } = this.#host.getBoundingClientRect();
    const endsOf = (parts: string) =>
      [...this.#host.querySelectorAll(parts)].map((part) => part.getBoundingClientRect().bottom - top + MARGIN);
    const actions = [...endsOf(ACTIONS).slice(0, 1), ...endsOf('[data-main]')];
    // Whoever types here sees what they type, however little room the keyboard leaves.
    const typed = this.#host.matches(':focus-within') ? endsOf('input') : [];
    const inView = Math.max(heightInView(this.#area.clientHeight, actions, [...endsOf(ENDS), height]), ...typed);
    this.offset.set(Math.min(0, inView - height));
    // A field that gets the focus scrolls clear of the foot.
    this.#host.closest<HTMLElement>('.margin-top-views')?.style.setProperty('--page-foot-height', `${inView}px`);
  }
}
