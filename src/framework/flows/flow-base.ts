import { InjectionToken } from '@angular/core';
import { type FlowManager, type NavigationExtras, type StepOptions } from './flow-manager';
import { FLOW_ALLOWED, type FlowAnswer, type FlowData, type FlowEvent, type FlowStep } from './flow-records';
import { type FlowTransition } from './flow-transition';

/** On in every build but the shipped one. */
export const LOG_UNKNOWN_EVENTS = new InjectionToken<boolean>('LOG_UNKNOWN_EVENTS');

export type NavigationData = FlowData & { transition?: FlowTransition; forceTransition?: FlowTransition };
type MaybePromise<T> = T | Promise<T>;

/** The step on show and what it was started with. Each change of page is a new record. */
export interface FlowPage {
  readonly step: string;
  readonly navigationData: NavigationData;
}

/**
 * A journey of the customer: an ordered list of steps, each of them a page, and for each step what follows its events.
 * An instance lives as long as the app and is reused for every run; nothing clears its `data` between two runs.
 */
export abstract class FlowBase {
  declare readonly driver: string;
  declare readonly name: string;
  declare readonly steps: readonly FlowStep[];
  declare readonly meta: FlowData;
  module = '';
  data: FlowData = {};
  flowManager!: FlowManager;
  page: FlowPage = { step: '', navigationData: {} };

  get step(): string {
    return this.page.step;
  }

  get navigationData(): NavigationData {
    return this.page.navigationData;
  }

  start(_data: FlowData): MaybePromise<FlowAnswer> {
    return FLOW_ALLOWED;
  }

  pause(): MaybePromise<FlowAnswer> {
    return FLOW_ALLOWED;
  }

  resume(_data?: FlowData): MaybePromise<FlowAnswer> {
    return FLOW_ALLOWED;
  }

  finish(_data?: FlowData): MaybePromise<FlowAnswer> {
    return FLOW_ALLOWED;
  }

  cancel(): void {
    // For flows that have something to give up when the stack is cut down.
  }

  async startStep(step: string, options?: StepOptions): Promise<boolean> {
    return this.#isCurrent('step') && this.flowManager.startStep(this, step, options);
  }

  async startFlow(module: string, flow: string, data: FlowData = {}): Promise<boolean> {
    return this.#isCurrent('flow') && this.flowManager.startFlow(module, flow, data);
  }

  showPage(step: string, _data?: FlowData, extras?: NavigationExtras): Promise<boolean> {
    return this.flowManager.showPage(this, step, extras);
  }

  /** Runs the hooks of the event and, between them, the handler of the page that is on show. */
  processEvent(event: FlowEvent): Promise<unknown> {
    const page = this.page;
    return this.flowManager.processHooks(event, () => {
      const handler = (this as unknown as Record<string, unknown>)[`${this.step}Process`];
      // A slow hook may outlast the page. What was meant for it must not drive the next one.
      if (this.page !== page) return false;
      return typeof handler === 'function' ? (handler.call(this, event) as unknown) : this.reportUnknown(event);
    });
  }

  /** A mistyped event would give a dead button without a trace. */
  reportUnknown({ name }: FlowEvent): void {
    if (this.flowManager.injector.get(LOG_UNKNOWN_EVENTS, false))
      console.error(`Flow event without a row: flow "${this.name}", step "${this.step}", event "${name}"`);
  }

  #isCurrent(what: string): boolean {
    if (this.flowManager.getCurrentFlow() === this) return true;
    console.error(`${this.name} Flow is trying to start a ${what} while not being active.`);
    return false;
  }
}
