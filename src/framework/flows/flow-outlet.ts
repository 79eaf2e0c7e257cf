import {
  afterEveryRender,
  afterNextRender,
  createEnvironmentInjector,
  DestroyRef,
  Directive,
  ElementRef,
  type EnvironmentInjector,
  inject,
  Injectable,
  input,
  type OnDestroy,
} from '@angular/core';
import { LiveAnnouncer } from '@angular/cdk/a11y';
import { type ActivatedRoute, RouterOutlet } from '@angular/router';
import { FlowFacade } from './flow-facade';
import { FlowTransitionStateService, routeAnimations } from './route-transitions';
import { UNDER_WAY } from './under-way';

/** A page's own `FlowFacade`. It sends events during the navigation that creates the page, and none once the page is leaving. */
@Injectable()
class PageFlowFacade extends FlowFacade {
  readonly #arrival = this.flowManager.pageChange;
  #left = false;

  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => (this.#left = true));
  }

  override get silent(): boolean {
    return this.#left || (super.silent && this.flowManager.pageChange !== this.#arrival);
  }
}

/** Milliseconds in which a page that slides in is still outside. */
const UNSEEN = 100;

/** Shows the pages of flows: a router outlet that moves them in and out, and gives each its own handle on its flow. */
@Directive({ selector: 'flow-outlet', exportAs: 'flowOutlet' })
export class FlowOutlet extends RouterOutlet implements OnDestroy {
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #transitions = inject(FlowTransitionStateService);
  /** Ids of the elements around or in a page that say which one it is. Without them an outlet holds frames, not pages. */
  readonly namedBy = input<string>();
  readonly #announcer = inject(LiveAnnouncer);
  #page?: EnvironmentInjector;
  #leaving?: HTMLElement;
  #movingSince = 0;
  /** What has the focus in the page, or had it when it was removed. */
  #focused?: Element;

  constructor() {
    super();
    afterEveryRender(() => this.#follow());
  }

  override activateWith(route: ActivatedRoute, injector: EnvironmentInjector): void {
    this.#page = createEnvironmentInjector(
      [
        { provide: FlowFacade, useClass: PageFlowFacade },
        { provide: UNDER_WAY, useFactory: () => inject(FlowFacade).isBusy },
      ],
      injector,
    );
    // Created now, so that it records the page change that is under way.
    this.#page.get(FlowFacade);
    super.activateWith(route, this.#page);
    this.#element.parentElement?.scrollTo?.(0, 0);
    afterNextRender(() => this.#takeFocus(), { injector: this.#page });
    void this.#move();
  }

  override deactivate(): void {
    const page = this.isActivated ? (this.#element.nextElementSibling as HTMLElement) : undefined;
    // A page that is replaced before it slid in was never seen, so the one before it goes on leaving.
    const passed = this.#leaving && performance.now() - this.#movingSince < UNSEEN;
    const box = page && !passed && this.#animation && page.getBoundingClientRect();
    super.deactivate();
    this.#silence();
    if (page && box) this.#keepLooks(page, box);
  }

  override ngOnDestroy(): void {
    super.ngOnDestroy();
    this.#silence();
  }

  #silence(): void {
    this.#page?.destroy();
    this.#page = undefined;
    this.#focused = undefined;
  }

  get #animation() {
    const still = !this.#element.animate || matchMedia('(prefers-reduced-motion: reduce)').matches;
    return still ? undefined : routeAnimations[this.#transitions.transition];
  }

  /**
   * The focused element went with the old page. Focusing the new one lets screen readers and Tab continue there, and says which page
   * it is. Where the focus has stayed outside, as in the footer, that is only said.
   */
  #takeFocus(): void {
    const { activeElement } = this.#element.ownerDocument;
    const page = this.#element.nextElementSibling;
    if (!(page instanceof HTMLElement)) return;
    this.#name(page);
    page.tabIndex = -1;
    page.addEventListener('focusin', ({ target }) => (this.#focused = target as Element));
    // Of an element that is removed nothing is heard, or only before it is gone.
    page.addEventListener('focusout', ({ target }) => queueMicrotask(() => (target as Element).isConnected && (this.#focused = undefined)));
    // The frame around the page takes the focus too when both are new.
    if (!activeElement || activeElement.contains(page)) page.focus({ preventScroll: true });
    else if (page.ariaLabel && !page.contains(activeElement)) void this.#announcer.announce(page.ariaLabel);
  }

  /** While a page stays, its title may come late or change, and a pressed button may go with what it was for. */
  #follow(): void {
    const page = this.#element.nextElementSibling;
    if (!this.isActivated || !this.namedBy() || !(page instanceof HTMLElement)) return;
    const { activeElement, body } = this.#element.ownerDocument;
    const wasNamed = !!page.ariaLabel;
    this.#name(page);
    if (activeElement === body && this.#focused?.isConnected === false) page.focus({ preventScroll: true });
    else if (!wasNamed && page.ariaLabel && activeElement === page) void this.#announcer.announce(page.ariaLabel);
  }

  #name(page: HTMLElement): void {
    const ids = this.namedBy();
    if (!ids) return;
    const wordsOf = (title: Element | null | undefined) => title?.textContent.trim().replace(/\s+/g, ' ');
    // The page that is moving out still has its own.
    const titleOf = (id: string) =>
      [...this.#element.ownerDocument.querySelectorAll(`#${id}`)].find((title) => !this.#leaving?.contains(title));
    const words = ids.split(' ').map((id) => wordsOf(titleOf(id)));
    // A page without a header begins with its own title, with tabs or with a logo.
    const ownTitles = () => [
      ...page.querySelectorAll('h1, h2, h3, [role=heading]'),
      ...page.querySelectorAll('[role=tab][aria-selected=true]'),
    ];
    const name = words.filter(Boolean).join(', ') || (ownTitles().map(wordsOf).find(Boolean) ?? page.querySelector('img')?.alt);
    if (name && name !== page.ariaLabel) Object.assign(page, { role: 'region', ariaLabel: name });
  }

  /** Puts the destroyed page's element back, inert and fixed in place, for its leave animation. */
  #keepLooks(page: HTMLElement, { left, top, bottom, width, height }: DOMRect): void {
    const parent = this.#element.parentElement!;
    const frame = parent.getBoundingClientRect();
    parent.style.setProperty('--flow-frame-height', `${frame.height}px`);
    Object.assign(page.style, { position: 'fixed', inset: '0 auto auto 0', width: `${width}px`, height: `${height}px` });
    // Headers and footers stay above what had been scrolled behind them.
    page.style.clipPath = `inset(${Math.max(0, frame.top - top)}px 0 ${Math.max(0, bottom - frame.bottom)}px)`;
    page.inert = true;
    page.ariaHidden = 'true';
    this.#leaving?.remove();
    this.#leaving = page;
    this.#element.before(page);
    const origin = page.getBoundingClientRect();
    Object.assign(page.style, { left: `${left - origin.left}px`, top: `${top - origin.top}px` });
    queueMicrotask(() => {
      // Without a new page there is no animation, unless the whole outlet is moving out.
      if (!this.isActivated && this.#element.isConnected) page.remove();
    });
  }

  async #move(): Promise<void> {
    const [leaving, animation] = [this.#leaving, this.#animation];
    if (!leaving || !animation) return;
    const entering = this.#element.nextElementSibling as HTMLElement;
    const since = (this.#movingSince = performance.now());
    this.#transitions.moving.set(true);
    for (const earlier of leaving.getAnimations()) earlier.cancel();
    await Promise.allSettled([
      entering.animate(animation.entering.keyframes, animation.entering.timing).finished,
      leaving.animate(animation.leaving.keyframes, { ...animation.leaving.timing, fill: 'both' }).finished,
    ]);
    if (this.#movingSince !== since) return;
    leaving.remove();
    this.#leaving = undefined;
    this.#transitions.moving.set(false);
  }
}
