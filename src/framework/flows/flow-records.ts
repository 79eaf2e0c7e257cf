import { type FlowBase } from './flow-base';
import { type FlowTransition } from './flow-transition';

export type FlowData = Record<string, unknown>;

export interface FlowStep {
  readonly name: string;
  /** Not used to show the page, which is found through its route. */
  readonly component?: unknown;
  /** `<flow>-<step>` unless given. */
  readonly path?: string;
}

/** The name of a step to go to, or of a common action such as "back". */
export interface FlowEvent {
  readonly name: string;
  readonly data?: unknown;
}

/** Compared by identity: an answer that is neither of the two constants is a step request. */
export interface FlowPermission {
  readonly allowed: boolean;
  readonly auto: true;
}
export const FLOW_ALLOWED: FlowPermission = { allowed: true, auto: true };
export const FLOW_DENIED: FlowPermission = { allowed: false, auto: true };

/** Go on, but show this step with this data. */
export interface StepRequest<S extends string = string> {
  readonly name: S;
  readonly data?: FlowData;
  readonly transition?: FlowTransition;
}
export type FlowAnswer = FlowPermission | StepRequest;

/** A caller passed something wrong, or the call doesn't fit the present state of the flows. */
export const FlowErrorCode = { INPUT_EXCEPTION: 'INPUT_EXCEPTION', RUNTIME_EXCEPTION: 'RUNTIME_EXCEPTION' } as const;
export type FlowErrorCode = keyof typeof FlowErrorCode;

export interface FlowStackEntry {
  readonly name: string;
  readonly instance: FlowBase;
}
export interface FlowMetadata {
  readonly instance: FlowBase;
  readonly steps: readonly FlowStep[];
  readonly module: string;
}
export interface FlowNavigationData {
  readonly flow: string;
  readonly module: string;
  readonly step: string;
}
export interface FlowHook {
  readonly meta: { readonly id: number; readonly event: string; readonly type: 'pre' | 'post' };
  readonly hook: (event: FlowEvent) => unknown;
}
