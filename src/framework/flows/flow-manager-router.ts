/*
 * Runs flows as navigations of the Angular router. A start loads the module, which registers its
 * flows, then pauses or finishes the flow on top, puts the new one on `flowStack` and shows its
 * first or requested step; finishing resumes the flow below in the same way. Steps go through
 * `startStep`, which accepts the active flow alone, so the stack has to change before the step is
 * shown. Stack arrays are replaced, not altered, and page changes are numbered, so work that has
 * been waiting can tell whether something newer took over. `configureDependencies` must supply the
 * router before the first navigation.
 */
import { inject, Injectable, InjectionToken } from '@angular/core';
import { type Router } from '@angular/router';
import { type AppError } from '@framework/models/app-error';
import { type FlowBase, type FlowPage } from './flow-base';
import { FIRST_FLOW, FlowManager, type NavigationExtras, type StartOptions, type StepOptions } from './flow-manager';
import {
  FLOW_ALLOWED,
  FLOW_DENIED,
  type FlowAnswer,
  type FlowData,
  FlowErrorCode,
  type FlowStackEntry,
  type StepRequest,
} from './flow-records';
import { None } from './flow-transition';
import { GHOST } from './ghost';

export interface FlowRouterConfig {
  /** Addresses begin with the top-level route that holds the module. */
  readonly handleShells: boolean;
  /**
   * The default for addresses built here. `#query` joins it to the extras with "or", so an extra
   * of false does not switch it off.
   */
  readonly preserveQueryParams: boolean;
}
export const FLOW_ROUTER_CONFIG = new InjectionToken<FlowRouterConfig>('FLOW_ROUTER_CONFIG', {
  factory: () => ({ handleShells: false, preserveQueryParams: false }),
});

/** The `info` of a navigation that only loads a module. A guard sets `reached` and cancels the navigation. */
export class ModuleVisit {
  reached = false;
}

/**
 * Sorts out FLOW_ALLOWED alone, so `initFlow` and `finishFlow` test for FLOW_DENIED before they
 * call it.
 */
const stepRequest = (answer: FlowAnswer) => (answer === FLOW_ALLOWED ? undefined : (answer as StepRequest));

/** Shows every step as a route. */
@Injectable({ providedIn: 'root' })
export class FlowManagerRouter extends FlowManager {
  readonly TAG = 'OBR/lib-flows';
  readonly NAME = 'FlowManagerRouter';
  override readonly OID = `${this.NAME}${Date.now()}`;
  readonly config = inject(FLOW_ROUTER_CONFIG);
  /**
   * Each name is also the field that `configureDependencies` fills, so the two must match.
   */
  readonly dependencies = ['router'] as const;
  router!: Router;

  #pageChange = 0;
  #changes = 0;
  /** The page of each flow that really was on show last. */
  readonly #shown = new WeakMap<FlowBase, FlowPage>();
  /** Starts and ends under way. A repeated call gets the same promise. */
  readonly #running = new Map<string, Promise<boolean>>();

  override get pageChange(): number {
    return this.#pageChange;
  }

  override configureDependencies(given: Record<string, unknown>): void {
    for (const name of this.dependencies) {
      // Undefined, null and primitives fail this test, so a forgotten router shows up here and not
      // at the first navigation.
      if (!(given[name] instanceof Object))
        throw this.createError(FlowErrorCode.INPUT_EXCEPTION, `Dependency ${name} is not properly configured for FlowManager`);
      Object.assign(this, { [name]: given[name] });
    }
  }

  override registerFlows(flows: readonly FlowBase[], module: string): void {
    const error = (found: readonly FlowBase[], why: string) =>
      this.createError(
        FlowErrorCode.INPUT_EXCEPTION,
        `ERROR WHILE REGISTERING FLOW: The following flows are ${why}: ${found.map(({ name }) => name).join()}`,
      );
    if (!module) throw error(flows, 'registered without a module');
    // Both checks come before the first write, so a refused call registers none of its flows.
    // Names are unique across modules, because `flowMap` is keyed by name alone.
    const known = flows.filter(({ name }) => this.flowMap.has(name));
    if (known.length) throw error(known, 'already registered');
    for (const flow of flows) {
      this.flowMap.set(flow.name, flow);
      this.flowsMetadata.set(flow.name, { instance: flow, steps: flow.steps, module });
      flow.module = module;
      flow.flowManager = this;
    }
  }

  override async loadModule(module: string, extras?: NavigationExtras): Promise<boolean> {
    const visit = new ModuleVisit();
    const options = { ...this.#buildNavigationExtras(extras), skipLocationChange: true, info: visit };
    // The guard in the flow routes cancels this navigation, so the router answers false even when
    // the module did load; `reached` makes that a success. `info` and `skipLocationChange` are set
    // after the caller's options and can't be overridden.
    return (await this.router.navigateByUrl(`/${module}${this.#query(extras)}`, options)) || visit.reached;
  }

  override startStep(flow: FlowBase, step: string, { data, extras }: StepOptions = {}): Promise<boolean> {
    // These two checks throw at once instead of rejecting, and before a page change begins, so
    // `pageChange` is left as it was.
    if (!this.isFlowActive(flow)) throw this.#unfit(`Flow ${flow.name} is requesting step ${step} when is not active.`);
    if (!this.getFlowStep(flow, step))
      throw this.#unfit(`Step ${step} does not exists in flow ${flow.name} or is not specified in the routes.`);
    return this.#leavePage(async () => {
      // `flow.page` may hold a step that is still on its way. With A on show, B under way and C
      // requested, this is A, so a failed C goes back to A and not to B.
      const before = this.#shown.get(flow) ?? flow.page;
      // The transition is written into the caller's own `data` object when there is one, and the
      // same object is then handed to `flow.showPage`.
      const page: FlowPage = { step, navigationData: Object.assign(data ?? {}, { transition: extras?.transition ?? None }) };
      flow.page = page;
      let shown = false;
      try {
        shown = await flow.showPage(step, data, extras);
      } finally {
        if (shown) this.#shown.set(flow, page);
        else if (flow.page === page) flow.page = before;
      }
      if (shown) this.currentFlow$.next(this.getCurrentFlowNavigationData());
      return shown;
    });
  }

  override async showPage(flow: FlowBase, step: string, extras?: NavigationExtras): Promise<boolean> {
    // Built before the wait below, so a preserved query is the one in the url at the time of the
    // call.
    const address = this.#address(flow, step, extras);
    // A page may send an event while the router is still activating it. That navigation has to end before the next one starts.
    await Promise.resolve();
    const shown = await this.router.navigateByUrl(address, { replaceUrl: true, ...this.#buildNavigationExtras(extras) });
    // The router also refuses the address that it already shows.
    return shown || this.router.url === address;
  }

  override startFlow(module: string, name: string, data: FlowData = {}, options: StartOptions = {}): Promise<boolean> {
    if (localStorage.getItem(FIRST_FLOW) !== null) {
      // Removed as it is read, so one start is answered with true without running and the next one
      // runs.
      localStorage.removeItem(FIRST_FLOW);
      return Promise.resolve(true);
    }
    return this.#once(`start ${name}`, async () => {
      // Checked before the module is fetched. `initFlow` checks again, as it can be called
      // directly and the stack may change during the load.
      this.#refuseActive(name);
      if (!(await this.loadModule(module, options.extras))) return false;
      this.currentFlow$.next(this.getCurrentFlowNavigationData());
      return this.initFlow(name, data, options);
    });
  }

  override async initFlow(name: string, data: FlowData = {}, { finish = false, extras }: StartOptions = {}): Promise<boolean> {
    this.#refuseActive(name);
    const flow = this.flowMap.get(name);
    if (!flow) throw this.#unfit(`The flow ${name} does not exist. Did you type it correctly?`);
    // Kept for comparison by identity: a different array after an await means that the stack has
    // changed meanwhile.
    const before = this.flowStack;
    const top = this.getCurrentFlow();
    return this.#leavePage(async () => {
      // Read before the first await, so this is the number that `#leavePage` has just given to
      // this start.
      const change = this.#pageChange;
      if (top && !finish && (await top.pause()) === FLOW_DENIED) return this.#stay();
      const answer = await flow.start(data);
      if (top && finish) await top.finish();
      if (answer === FLOW_DENIED) return this.#stay();
      if (this.flowStack !== before) {
        // The customer went elsewhere in the meantime.
        await flow.finish();
        return false;
      }
      // From [A, B], starting C gives [A, B, C], or [A, C] with `finish`.
      const started = [...(finish ? before.slice(0, -1) : before), { name, instance: flow }];
      this.#setStack(started);
      const request = stepRequest(answer);
      let shown = false;
      try {
        shown = await this.startStep(flow, request ? request.name : flow.steps[0].name, {
          data: request ? request.data : data,
          extras: extras && { ...extras, transition: request?.transition ?? extras.transition },
        });
      } finally {
        // Unless a newer change has taken over.
        if (!shown && this.flowStack === started && [0, change].includes(this.#pageChange)) {
          // `startStep` leaves 0 behind, or `change` if it threw before its own page change began.
          // Say this start is 5 and its step 6: after a failure the number is 0 and the old stack
          // returns, but if change 7 is running, it stays untouched.
          this.#setStack(before);
          await flow.finish();
          if (!finish) await top?.resume();
          await this.#stay();
        }
      }
      return shown;
    });
  }

  override finishFlow(flow: FlowBase, data?: FlowData, extras: NavigationExtras = { transition: None }): Promise<boolean> {
    return this.#once(`finish ${flow.name}`, () => {
      const before = this.flowStack;
      const below = before.at(-2)?.instance;
      if (!below) {
        // With one flow or none there is nothing to go back to, so subscribers of `emptyFlow` are
        // told instead.
        this.flowStack = [];
        console.warn('Last flow removed, to navigate to another url use emptyFlow.');
        this.emptyFlow.next();
        return Promise.resolve(true);
      }
      if (flow !== this.getCurrentFlow()) throw this.#unfit(`A non active flow (${flow.name}) is trying to finish!!!`);
      return this.#leavePage(async () => {
        // The flow below is asked first, with the data of the one that ends; its answer decides
        // whether the stack shrinks and which step follows.
        const answer = await below.resume(data);
        await flow.finish(data);
        if (answer === FLOW_DENIED || this.flowStack !== before) return false;
        this.#setStack(before.slice(0, -1));
        const request = stepRequest(answer);
        // Without a request the flow below shows the step it stood at, not its first.
        return this.startStep(below, request ? request.name : below.step, { data: request ? request.data : data, extras });
      });
    });
  }

  override async restartCurrentFlow(data?: FlowData): Promise<boolean> {
    const top = this.flowStack.at(-1);
    if (!top) return false;
    // Read before the next line, after which another flow may be on top.
    const start = data ?? { ...this.getCurrentFlowNavigationData() };
    // A flow can't start while its name is on the stack, so GHOST first takes its place: [A, B]
    // becomes [A, GHOST], then [A, B] again.
    await this.startFlow(GHOST, GHOST, {}, { finish: true });
    return this.startFlow(top.instance.module, top.name, start, { finish: true });
  }

  override async resetStartFlow(
    module: string,
    name: string,
    data?: FlowData,
    options?: StartOptions,
    flowToKeep?: string,
  ): Promise<readonly FlowAnswer[]> {
    const removed = this.flowStack.filter((entry) => entry.name !== flowToKeep).reverse();
    this.flowStack = this.flowStack.filter((entry) => entry.name === flowToKeep);
    await this.startFlow(module, name, data, options);
    // Runs after the start has resolved; the answers are in the order of `removed`, topmost flow
    // first.
    return Promise.all(removed.map(({ instance }) => Promise.resolve(instance.finish())));
  }

  override resetFlowStack(flowToKeep?: string): Promise<readonly FlowAnswer[]> {
    return this.#cutStack(this.flowStack.filter(({ name }) => name === flowToKeep));
  }

  override async resetFlowStackUntil({ flowToKeep }: { readonly flowToKeep?: string } = {}): Promise<readonly FlowAnswer[]> {
    // With [A, B, C] and B to keep, the index is 1 and [A, B] stays. A name that isn't found gives
    // -1, so the slice is empty and all flows go.
    const kept = this.flowStack.slice(0, this.flowStack.findLastIndex(({ name }) => name === flowToKeep) + 1);
    const answers = await this.#cutStack(kept);
    const top = kept.at(-1)?.instance;
    if (top) {
      const { name, data, transition }: StepRequest = stepRequest(answers[0]) ?? { name: top.steps[0].name };
      // Not awaited: the answers are returned without waiting for the page.
      void this.startStep(top, name, { data, extras: { transition } });
    }
    return answers;
  }

  /** @deprecated Use `resetFlowStackUntil` or `resetStartFlow`. Takes the data for the bottom flow, or what `initFlow` takes. */
  async resetFlowStackDeprecated(...given: unknown[]): Promise<boolean> {
    // No argument or one means data for the bottom flow, three mean a start on top of it.
    if (given.length === 2 || given.length > 3) throw this.#unfit(`Wrong arguments provided: ${JSON.stringify(given)}`);
    for (const { instance } of this.flowStack.slice(1)) instance.cancel();
    this.#setStack(this.flowStack.slice(0, 1));
    const bottom = this.getCurrentFlow();
    if (!bottom) console.error(this.#unfit('No flows available, resetFlows used unwisely.'));
    if (given.length === 3) {
      const [name, data, options] = given as [string, FlowData, StartOptions];
      return this.initFlow(name, data, { ...options, finish: false });
    }
    if (!bottom) return false;
    const data = (given[0] ?? {}) as FlowData;
    const request = stepRequest(await bottom.resume(data)) ?? { name: bottom.steps[0].name, data };
    return this.startStep(bottom, request.name, { data: request.data });
  }

  /** The answer of the flow that is now on top, if any, then those of the flows that had to go. */
  #cutStack(kept: readonly FlowStackEntry[]): Promise<FlowAnswer[]> {
    // Entries are compared by identity, so `kept` must hold the very objects of the present stack.
    const removed = this.flowStack.filter((entry) => !kept.includes(entry)).reverse();
    this.flowStack = kept;
    // `finish` is called here, before the flow on top resumes. The async wrapper turns an error it
    // throws into a rejection, so the remaining flows are still called.
    const finished = removed.map(async ({ instance }) => instance.finish());
    const top = this.getCurrentFlow();
    if (!top) return Promise.all(finished);
    this.activeFlow = top;
    return Promise.all([top.resume(), ...finished]);
  }

  #setStack(stack: readonly FlowStackEntry[]): void {
    // Both fields change together, since `startStep` refuses a flow that isn't `activeFlow`.
    this.flowStack = stack;
    this.activeFlow = this.getCurrentFlow();
  }

  #unfit(message: string): AppError {
    return this.createError(FlowErrorCode.RUNTIME_EXCEPTION, message);
  }

  #refuseActive(name: string): void {
    if (this.flowStack.some((entry) => entry.name === name)) throw this.#unfit(`The flow ${name} is already active`);
  }

  #once(what: string, run: () => Promise<boolean>): Promise<boolean> {
    // The entry is deleted in a later microtask, so after the `set` below. The data of a repeated
    // call is ignored. If `run` throws at once, nothing is stored.
    const running = this.#running.get(what) ?? run().finally(() => this.#running.delete(what));
    this.#running.set(what, running);
    return running;
  }

  /** Sets `pageChange` while the change runs, so that events of the page on show are ignored. */
  async #leavePage<T>(change: () => Promise<T>): Promise<T> {
    // Numbers count up and are not reused, which leaves 0 free to mean that no change is running.
    const number = (this.#pageChange = ++this.#changes);
    try {
      return await change();
    } finally {
      // If 4 begins while 3 is running, the end of 3 changes nothing and the end of 4 sets 0.
      if (this.#pageChange === number) this.#pageChange = 0;
    }
  }

  /** After a denied or failed start, shows the current step again. */
  async #stay(): Promise<false> {
    const flow = this.getCurrentFlow();
    // Navigates only if the url has moved away from the current step.
    if (flow?.step && this.router.url !== this.#address(flow, flow.step)) await flow.showPage(flow.step);
    return false;
  }

  #address(flow: FlowBase, step: string, extras?: NavigationExtras): string {
    // The fallback matches the paths made by `flowRoutes`. Step `main` of flow `pay` in module
    // `bank` gives `/bank/pay-main`, or `/home/bank/pay-main` below a shell `home`.
    const path = this.getFlowStep(flow, step)?.path ?? `${flow.name}-${step}`;
    const shell = this.config.handleShells && this.#findShellPath(flow.module, path);
    return `${shell ? `/${shell}` : ''}/${flow.module}/${path}${this.#query(extras)}`;
  }

  #findShellPath(module: string, path: string): string | undefined {
    // The last match wins. A lazy child counts by its module path alone, since its pages aren't
    // listed in this configuration; otherwise the page itself must be among the children.
    return this.router.config.findLast((shell) =>
      shell.children?.some((child) => child.path === module && (child.loadChildren || child.children?.some((page) => page.path === path))),
    )?.path;
  }

  #query(extras?: NavigationExtras): string {
    // Takes the query without the fragment: `/a?x=1#top` gives `?x=1`, and a url without a query
    // gives an empty string.
    return extras?.preserveQueryParams || this.config.preserveQueryParams ? (/\?[^#]*/.exec(this.router.url)?.[0] ?? '') : '';
  }

  /**
   * Takes out the two options that belong to flows, so that the router receives just its own.
   */
  #buildNavigationExtras({ transition: _transition, preserveQueryParams: _preserve, ...options }: NavigationExtras = {}) {
    return options;
  }
}
