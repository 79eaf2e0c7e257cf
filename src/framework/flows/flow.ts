import { FlowBase } from './flow-base';
import { FLOW_ALLOWED, type FlowAnswer, type FlowData, type FlowStep } from './flow-records';
import { type Handler } from './flow-table';
import { Forward } from './flow-transition';

/** What a flow is called, where its module lies (the address under which it is loaded) and which steps it has. */
export interface FlowNames<S extends string = string> {
  readonly flowName: string;
  readonly moduleName: string;
  readonly steps: readonly S[];
}

export interface FlowDeclaration {
  readonly driver: string;
  readonly name: string;
  readonly steps: readonly FlowStep[];
  readonly meta?: FlowData;
  readonly guards?: readonly unknown[];
}

/** Declares a flow class, once; all its instances share the declaration. */
export const FlowDecorator =
  ({ driver, name, steps, meta = {} }: FlowDeclaration) =>
  <T extends abstract new () => FlowBase>(flowClass: T): T => {
    const missing = !driver ? '"driver" must not be empty' : !name ? '"name" must not be empty' : undefined;
    if (missing || !steps?.length) throw new Error(`Flow decorator property ${missing ?? '"steps" must have at least one item'}`);
    Object.assign(flowClass.prototype, { driver, name, steps, meta });
    return flowClass;
  };

/**
 * What a flow says of itself; all of it may be left out. Mapped types, because their members need no `override`.
 * - `<step>Process`: what follows the events of that step.
 * - `first`: picks the first step by the data of the start. Without it the first one declared is shown, with that data.
 * - `resets`: the facades that start afresh after each run.
 */
type Members<S extends string> = { readonly [K in `${S}Process`]?: Handler<S> } & {
  readonly [K in 'first']?: (data: never) => S;
} & { readonly [K in 'resets']?: readonly { reset(): void }[] };

export interface FlowClass<S extends string = string, M = object> {
  new (): FlowBase & M;
  readonly names: FlowNames<S>;
}

/** The base of a flow with these names: `class KvbFlow extends flow(TransfersFlowNames.kvb)`. */
export function flow<const S extends string>(names: FlowNames<S>): FlowClass<S, Members<S>> {
  class NamedFlow extends FlowBase {
    static readonly names = names;
    declare readonly first?: (data: FlowData) => S;
    declare readonly resets?: readonly { reset(): void }[];

    override start(data: FlowData): FlowAnswer | Promise<FlowAnswer> {
      return this.first ? { name: this.first(data), data: {}, transition: Forward } : FLOW_ALLOWED;
    }

    override finish(_data?: FlowData): FlowAnswer | Promise<FlowAnswer> {
      for (const facade of this.resets ?? []) facade.reset();
      return FLOW_ALLOWED;
    }
  }
  const steps = names.steps.map((name) => ({ name, component: '' }));
  return FlowDecorator({ driver: 'router', name: names.flowName, steps })(NamedFlow);
}
