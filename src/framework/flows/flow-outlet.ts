import {
  createEnvironmentInjector,
  DestroyRef,
  Directive,
  ElementRef,
  type EnvironmentInjector,
  inject,
  Injectable,
  type OnDestroy,
} from '@angular/core';
import { type ActivatedRoute, RouterOutlet } from '@angular/router';
import { FlowFacade } from './flow-facade';
import { FlowTransitionStateService, routeAnimations } from './route-transitions';

/** Speaks from the first moment of its page, though the change that brings it is still under way, and never after the last. */
@Injectable()
class PageFlowFacade extends FlowFacade {
  readonly #arrival = this.flowManager.pageChange;
  #left = false;

  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => (this.#left = true));
  }

  protected override get silent(): boolean {
    return this.#left || (super.silent && this.flowManager.pageChange !== this.#arrival);
  }
}

/** Shows the pages of flows: a router outlet that moves them in and out, and gives each its own handle on its flow. */
@Directive({ selector: 'flow-outlet', exportAs: 'flowOutlet' })
export class FlowOutlet extends RouterOutlet implements OnDestroy {
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #transitions = inject(FlowTransitionStateService);
  #page?: EnvironmentInjector;
  #leaving?: HTMLElement;

  override activateWith(route: ActivatedRoute, injector: EnvironmentInjector): void {
    this.#page = createEnvironmentInjector([{ provide: FlowFacade, useClass: PageFlowFacade }], injector);
    // Made with the page, so that it knows with which change the page came.
    this.#page.get(FlowFacade);
    super.activateWith(route, this.#page);
    void this.#move();
  }

  override deactivate(): void {
    const page = this.isActivated ? (this.#element.nextElementSibling as HTMLElement) : undefined;
    if (page && this.#leaving) for (const animation of page.getAnimations()) animation.finish();
    const box = page && this.#animation && page.getBoundingClientRect();
    super.deactivate();
    this.#silence();
    if (!page || !box) return;
    // The page is gone; what the customer sees of it stays until it has moved out.
    const { left, top, width, height } = box;
    Object.assign(page.style, { position: 'fixed', left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
    page.inert = true;
    page.ariaHidden = 'true';
    this.#leaving?.remove();
    this.#leaving = page;
    this.#element.before(page);
    queueMicrotask(() => {
      // Nothing came in its place, unless the whole outlet is moving out.
      if (!this.isActivated && this.#element.isConnected) page.remove();
    });
  }

  override ngOnDestroy(): void {
    super.ngOnDestroy();
    this.#silence();
  }

  #silence(): void {
    this.#page?.destroy();
    this.#page = undefined;
  }

  get #animation() {
    const still = !this.#element.animate || matchMedia('(prefers-reduced-motion: reduce)').matches;
    return still ? undefined : routeAnimations[this.#transitions.transition];
  }

  async #move(): Promise<void> {
    const [leaving, animation, { parentElement }] = [this.#leaving, this.#animation, this.#element];
    if (!leaving || !animation || !parentElement) return;
    const entering = this.#element.nextElementSibling as HTMLElement;
    const frame = { clipPath: 'inset(-100vh 0)', overflowX: 'clip' };
    Object.assign(parentElement.style, frame);
    this.#transitions.moving.set(true);
    await Promise.allSettled([
      entering.animate(animation.entering.keyframes, animation.entering.timing).finished,
      leaving.animate(animation.leaving.keyframes, { ...animation.leaving.timing, fill: 'both' }).finished,
    ]);
    leaving.remove();
    if (this.#leaving !== leaving) return;
    this.#leaving = undefined;
    Object.assign(parentElement.style, { clipPath: '', overflowX: '' });
    this.#transitions.moving.set(false);
  }
}
