import { computed, DestroyRef, ErrorHandler, inject, Injectable, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Params, Router } from '@angular/router';
import { raise } from '@framework/core/state/failures';
import { finalize, type Observable, take } from 'rxjs';
import { type NavigationData } from './flow-base';
import { FlowManager } from './flow-manager';
import { type FlowEvent, type FlowStep } from './flow-records';

/**
 * How a page sends events to its flow; injected as `activeFlow`. Each page has its own instance, which ignores events once it is left.
 * The root instance sends to the current page's flow.
 */
@Injectable({ providedIn: 'root' })
export class FlowFacade {
  protected readonly flowManager = inject(FlowManager);
  readonly #errors = inject(ErrorHandler);
  readonly #route = inject(Router).routerState.root;
  readonly #destroyRef = inject(DestroyRef);
  readonly #isAwaiting = signal(false);
  /** Events that the flow is still working on. The page isn't silent yet while the next flow's code loads. */
  readonly #openEvents = signal(0);
  /** A request or an event of the page is under way. */
  readonly isBusy = computed(() => this.#isAwaiting() || this.#openEvents() > 0);

  getName(): string | undefined {
    return this.flowManager.getCurrentFlow()?.name;
  }

  /** A copy. */
  getSteps(): FlowStep[] {
    return (this.flowManager.getCurrentFlow()?.steps ?? []).map((step) => ({ ...step }));
  }

  getParams(): Observable<Params> {
    return this.#route.params;
  }

  getQueryParams(): Observable<Params> {
    return this.#route.queryParams;
  }

  /** What the step was started with. */
  getData(): NavigationData;
  getData<T = unknown>(key: string): T | undefined;
  getData(key?: string): unknown {
    const data = this.flowManager.getCurrentFlow()?.navigationData;
    return key && data ? data[key] : (data ?? {});
  }

  sendEvent(event: FlowEvent): void {
    const flow = this.flowManager.getCurrentFlow();
    if (this.silent || !flow) return;
    const processed = flow.processEvent(event);
    this.#openEvents.update((open) => open + 1);
    processed.catch((error: unknown) => this.#errors.handleError(error)).finally(() => this.#openEvents.update((open) => open - 1));
  }

  /**
   * Sends the event once the request is answered. A refusal leaves the customer on the page, with a notice, and another press
   * asks again; until then further presses do nothing, nor do they once the page is leaving. Leaving the page gives the request
   * up. The answer may decide on the event.
   */
  sendEventAfter<T>(request: Observable<T>, event: FlowEvent | ((answer: T) => FlowEvent | undefined)): void {
    if (this.silent || untracked(this.isBusy)) return;
    const next = (answer: T) => {
      const decided = typeof event === 'function' ? event(answer) : event;
      if (decided) this.sendEvent(decided);
    };
    this.#isAwaiting.set(true);
    request
      .pipe(
        take(1),
        takeUntilDestroyed(this.#destroyRef),
        finalize(() => this.#isAwaiting.set(false)),
      )
      .subscribe({ next, error: (failure) => raise(failure, this.#errors) });
  }

  /** The page on show is leaving, so its events are ignored. */
  get silent(): boolean {
    return this.flowManager.pageChange !== 0;
  }
}
