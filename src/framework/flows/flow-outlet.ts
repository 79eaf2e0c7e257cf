import {
  createEnvironmentInjector,
  DestroyRef,
  Directive,
  type EnvironmentInjector,
  inject,
  Injectable,
  type OnDestroy,
} from '@angular/core';
import { type ActivatedRoute, RouterOutlet } from '@angular/router';
import { FlowFacade } from './flow-facade';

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

/** Shows the pages of flows: a router outlet that gives each page its own handle on its flow. */
@Directive({ selector: 'flow-outlet', exportAs: 'flowOutlet' })
export class FlowOutlet extends RouterOutlet implements OnDestroy {
  #page?: EnvironmentInjector;

  override activateWith(route: ActivatedRoute, injector: EnvironmentInjector): void {
    this.#page = createEnvironmentInjector([{ provide: FlowFacade, useClass: PageFlowFacade }], injector);
    // Made with the page, so that it knows with which change the page came.
    this.#page.get(FlowFacade);
    super.activateWith(route, this.#page);
  }

  override deactivate(): void {
    super.deactivate();
    this.#silence();
  }

  override ngOnDestroy(): void {
    super.ngOnDestroy();
    this.#silence();
  }

  #silence(): void {
    this.#page?.destroy();
    this.#page = undefined;
  }
}
