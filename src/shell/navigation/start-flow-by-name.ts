import { type FlowNames } from '@framework/flows/flow';
import { type FlowManager, type StartOptions } from '@framework/flows/flow-manager';
import { type FlowData } from '@framework/flows/flow-records';
import { Row } from '@framework/flows/flow-table';
import { type FlowTransition } from '@framework/flows/flow-transition';
import * as tables from './flow-names';

/** These are started only by the flow that leads to them. */
const STARTED_BY_ANOTHER = ['onboarding', 'atmWithdrawalRegister', 'atmWithdrawalPending', 'tavoniTitle'] as const;

type NamesIn<T> = T extends readonly unknown[] | string | number
  ? never
  : (T extends { flowName: infer N; moduleName: string } ? N : never) | { [K in keyof T]: NamesIn<T[K]> }[keyof T];
/** The name of a flow that can be started by its name alone. */
export type FlowName = Exclude<NamesIn<typeof tables>, (typeof STARTED_BY_ANOTHER)[number]>;

const flowsIn = (table: object): readonly FlowNames[] =>
  Object.values(table).flatMap((entry: object) =>
    typeof entry !== 'object' || Array.isArray(entry) ? [] : [...('moduleName' in entry ? [entry as FlowNames] : []), ...flowsIn(entry)],
  );
/** Every flow of the app. */
export const ALL_FLOWS = flowsIn(tables);

export const FLOW_MODULE_BY_NAME = Object.fromEntries(
  ALL_FLOWS.filter(({ flowName }) => !STARTED_BY_ANOTHER.some((name) => name === flowName)).map((flow) => [flow.flowName, flow.moduleName]),
) as Readonly<Record<FlowName, string>>;

/** A name that comes from outside and that no flow has leaves the screen as it is. */
export const startFlowByName = async (
  flowManager: FlowManager,
  flowName: FlowName,
  data: FlowData,
  options?: StartOptions,
): Promise<boolean> =>
  Object.hasOwn(FLOW_MODULE_BY_NAME, flowName) && flowManager.startFlow(FLOW_MODULE_BY_NAME[flowName], flowName, data, options);

/** Starts the flow that the event names, on top of this one. */
export const startNamed = (transition: FlowTransition): Row =>
  new Row(({ flowManager }, { name }) => startFlowByName(flowManager, name as FlowName, {}, { extras: { transition } }));
