import { runInInjectionContext } from '@angular/core';
import { type FlowNames } from './flow';
import { type FlowBase, type FlowPage } from './flow-base';
import { type FlowData, type FlowEvent } from './flow-records';
import { Back, type FlowTransition } from './flow-transition';

/** What follows an event; it may inject what it needs. `S` names the steps that it may show. */
export class Row<S extends string = never> {
  declare readonly steps?: S;
  constructor(readonly run: (flow: FlowBase, event: FlowEvent) => unknown) {}
}
type Decision<S extends string> = Row<S> | void;
type Entry<S extends string> = Row<S> | ((event: FlowEvent) => Decision<S> | Promise<Decision<S>>);

export interface Handler<S extends string = string> {
  (this: FlowBase, event: FlowEvent): unknown;
  readonly steps?: S;
}

/**
 * The handler of a step, as a table from the events of its page to what follows. An event without a row is a mistake,
 * unless there is one for all others; `nothing` is the row of an event that is meant to be ignored. A function picks the row by state, or does something first.
 */
export function on<const S extends string = never>(events: Readonly<Record<string, Entry<S>>>, others?: Entry<S>): Handler<S> {
  return async function (event) {
    const page = this.page;
    const entry = Object.hasOwn(events, event.name) ? events[event.name] : others;
    if (!entry) return this.reportUnknown(event);
    const row = typeof entry === 'function' ? await entry(event) : entry;
    if (row && stillShown(this, page)) await runInInjectionContext(this.flowManager.injector, () => row.run(this, event));
  };
}
/** A decision may outlast its page, and must not drive the next one. */
const stillShown = (flow: FlowBase, page: FlowPage) => flow.page === page && flow.flowManager.isFlowActive(flow);

type StepData = FlowData | ((event: FlowEvent) => FlowData);
const dataOf = (data: StepData | undefined, event: FlowEvent): FlowData => ({ ...(typeof data === 'function' ? data(event) : data) });

export const nothing: Row = /* @__PURE__ */ new Row(() => undefined);

/** Shows a step, with fixed data or with data taken from the event. */
export const step = <const S extends string>(name: S, transition: FlowTransition, data?: StepData): Row<S> =>
  new Row((flow, event) => flow.flowManager.startStep(flow, name, { data: dataOf(data, event), extras: { transition } }));

/** Shows the step that the event names. */
export const stepNamed = (transition: FlowTransition, data?: StepData): Row =>
  new Row((flow, event) => flow.flowManager.startStep(flow, event.name, { data: dataOf(data, event), extras: { transition } }));

/** Ends this flow. The one below shows its step again. */
export const finish = (transition: FlowTransition = Back, data?: FlowData): Row =>
  new Row((flow) => flow.flowManager.finishFlow(flow, { ...data }, { transition }));

const starter =
  (inPlace: boolean) =>
  ({ moduleName, flowName }: Omit<FlowNames, 'steps'>, transition: FlowTransition, data?: StepData): Row =>
    new Row((flow, event) =>
      flow.flowManager.startFlow(moduleName, flowName, dataOf(data, event), { finish: inPlace, extras: { transition } }),
    );
/** Starts another flow on top of this one. */
export const start = starter(false);
/** Starts another flow in place of this one. */
export const replace = starter(true);
