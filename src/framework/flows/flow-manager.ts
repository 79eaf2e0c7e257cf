import { inject, Injector } from '@angular/core';
import { type NavigationBehaviorOptions } from '@angular/router';
import { AppError } from '@framework/models/app-error';
import { HotReloadStateStore } from '@framework/models/hot-reload';
import { BehaviorSubject, Subject } from 'rxjs';
import { type FlowBase } from './flow-base';
import {
  type FlowData,
  FlowErrorCode,
  type FlowEvent,
  type FlowHook,
  type FlowMetadata,
  type FlowNavigationData,
  type FlowStackEntry,
  type FlowStep,
} from './flow-records';
import { type FlowTransition } from './flow-transition';

/** What a caller may say of a change of page; the router's own options pass through. */
export interface NavigationExtras extends NavigationBehaviorOptions {
  readonly transition?: FlowTransition;
  readonly preserveQueryParams?: boolean;
}
export interface StepOptions {
  readonly data?: FlowData;
  readonly extras?: NavigationExtras;
}
export interface StartOptions {
  /** The new flow takes the place of the one on top instead of pausing it. */
  readonly finish?: boolean;
  readonly extras?: NavigationExtras;
}

/** Owns the flows: those registered, those running, the hooks on their events. A driver shows their pages. */
export abstract class FlowManager {
  OID = 'FlowManager';
  readonly flowMap = new Map<string, FlowBase>();
  readonly flowsMetadata = new Map<string, FlowMetadata>();
  /** The running flows, bottom first. */
  flowStack: readonly FlowStackEntry[] = [];
  activeFlow?: FlowBase;
  hooks: readonly FlowHook[] = [];
  nextHookId = 0;
  readonly currentFlow$ = new BehaviorSubject<FlowNavigationData | undefined>(undefined);
  readonly emptyFlow = new Subject<void>();
  readonly injector = inject(Injector);

  constructor() {
    inject(HotReloadStateStore).addObject('flow-manager', this);
  }

  /** Numbers the change of page under way; 0 while a page stands. */
  abstract readonly pageChange: number;
  abstract configureDependencies(dependencies: Record<string, unknown>): void;
  abstract registerFlows(flows: readonly FlowBase[], module: string): void;
  /** Loads a lazy module, which registers its flows, without leaving the current page. */
  abstract loadModule(module: string, extras?: NavigationExtras): Promise<boolean>;
  abstract startStep(flow: FlowBase, step: string, options?: StepOptions): Promise<boolean>;
  abstract startFlow(module: string, flow: string, data?: FlowData, options?: StartOptions): Promise<boolean>;
  abstract initFlow(flow: string, data?: FlowData, options?: StartOptions): Promise<boolean>;
  abstract finishFlow(flow: FlowBase, data?: FlowData, extras?: NavigationExtras): Promise<boolean>;
  abstract showPage(flow: FlowBase, step: string, extras?: NavigationExtras): Promise<boolean>;
  abstract restartCurrentFlow(data?: FlowData): Promise<boolean>;
  abstract resetStartFlow(
    module: string,
    flow: string,
    data?: FlowData,
    options?: StartOptions,
    flowToKeep?: string,
  ): Promise<readonly unknown[]>;
  abstract resetFlowStack(flowToKeep?: string): Promise<readonly unknown[]>;
  abstract resetFlowStackUntil(options?: { readonly flowToKeep?: string }): Promise<readonly unknown[]>;

  addHook(event: string, type: FlowHook['meta']['type'], hook: FlowHook['hook']): number {
    const id = ++this.nextHookId;
    this.hooks = [...this.hooks, { meta: { id, event, type }, hook }];
    return id;
  }

  removeHook(id: number): void {
    if (!this.hooks.some(({ meta }) => meta.id === id))
      throw this.createError(FlowErrorCode.INPUT_EXCEPTION, `There is no hook attached with ID ${id}`);
    this.hooks = this.hooks.filter(({ meta }) => meta.id !== id);
  }

  /** Pre hooks, handler and post hooks in turn. The first truthy answer ends the chain. */
  async processHooks(event: FlowEvent, stepHandler: FlowHook['hook']): Promise<unknown> {
    const hooks = (type: string) =>
      this.hooks.filter(({ meta }) => meta.event === event.name && meta.type === type).map(({ hook }) => hook);
    let answer: unknown;
    for (const call of [...hooks('pre'), stepHandler, ...hooks('post')]) {
      answer = await call(event);
      if (answer) break;
    }
    return answer;
  }

  sendEvent(event: FlowEvent): void {
    const flow = this.getCurrentFlow();
    if (!flow) throw this.createError(FlowErrorCode.INPUT_EXCEPTION, `Sending event ${event.name} when no flow is active`);
    void flow.processEvent(event);
  }

  getCurrentFlow(): FlowBase | undefined {
    return this.flowStack.at(-1)?.instance;
  }

  getCurrentFlowNavigationData(): FlowNavigationData | undefined {
    const top = this.flowStack.at(-1);
    return top && { flow: top.name, module: top.instance.module, step: top.instance.step };
  }

  getData(key?: string): unknown {
    const data = { ...this.activeFlow?.data };
    return (key && data[key]) || data;
  }

  getFlowName(flow: FlowBase): string {
    return flow.name;
  }

  isFlowActive(flow: FlowBase): boolean {
    return flow === this.activeFlow;
  }

  getFlowStep(flow: FlowBase, step: string): FlowStep | undefined {
    if (!flow.steps) console.error(`${this.OID}: Could not find provided step ${step} in provided flow ${flow.name}`);
    return flow.steps?.find(({ name }) => name === step);
  }

  createError(code: FlowErrorCode, message: string): AppError {
    return AppError.create({ code, message });
  }

  updateFlowStack(stack: readonly FlowStackEntry[]): void {
    this.flowStack = stack;
    for (const { instance } of stack) instance.flowManager = this;
  }

  getState(): { flowStack: readonly FlowStackEntry[] } {
    const [bottom] = this.flowStack;
    if (bottom) localStorage.setItem(FIRST_FLOW, bottom.name);
    return { flowStack: this.flowStack };
  }

  setState({ flowStack }: { flowStack: readonly FlowStackEntry[] }): void {
    this.updateFlowStack(flowStack);
    this.activeFlow = this.getCurrentFlow();
  }
}

/** Left in local storage by a reload during development: the stack is restored, so the first start is left out. */
export const FIRST_FLOW = 'first-flow';
