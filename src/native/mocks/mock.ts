import type { Table } from '@native/engine/feature';
import { type NativeFeatureBase, setMock } from '@native/engine/feature-base';

/** A configured answer that says whether it is a failure. Any other value is a success. */
export interface MockOperationResult {
  readonly resultHasError: boolean;
  readonly data?: unknown;
  /** No callback is called, as when a phone waits for an SMS. */
  readonly isSilent?: boolean;
}
const isAOperationResult = (value: unknown): value is MockOperationResult =>
  value instanceof Object && Object.hasOwn(value, 'resultHasError');

export const outcomeOf = (configured: unknown, sample?: unknown): MockOperationResult =>
  isAOperationResult(configured) ? configured : { resultHasError: false, data: configured ?? sample };

type Callback = (...answer: unknown[]) => void;
/** Without `fail`, a failure goes to `ok` too. */
export function answer({ resultHasError, data, isSilent }: MockOperationResult, ok?: Callback, fail = ok): void {
  if (!isSilent) (resultHasError ? fail : ok)?.(data);
}

type Wrapper = new () => NativeFeatureBase<unknown>;
export interface Mock<F extends Wrapper = Wrapper, K extends string = string, E = unknown> {
  readonly feature: F;
  /** Its key in `MockFeaturesConfig`. Empty if it reads no configuration. */
  readonly key: K;
  readonly entry?: E;
}

/** A plug-in's stand-in, made by hand. Its configured answers are read when they are needed. */
export function mockBy<F extends Wrapper, const K extends string, E = never>(
  feature: F,
  key: K,
  make: (entry: () => E | undefined, window: Window) => unknown,
): Mock<F, K, E> {
  setMock(feature, ({ window }, answers) => make(() => (key ? (answers[key] as E | undefined) : undefined), window));
  return { feature, key };
}

type Method = (...args: never[]) => unknown;
/** Replaces a method as a whole. It gets the configured answer, and then what the plug-in would get. */
class ByHand {
  constructor(readonly act: (configured: unknown, ...args: never[]) => unknown) {}
}
export const byHand = (act: ByHand['act']) => new ByHand(act);

interface Options {
  /** What its lines in the log begin with, or the whole line. Without it there are none. */
  readonly log?: string | ((method: string) => string);
  /** Words in place of a method's name. */
  readonly says?: Readonly<Record<string, string>>;
  /** Milliseconds until an answer; else it comes within the call. */
  readonly delay?: number | Readonly<Record<string, number>>;
  /** Methods with one callback, which takes the error first. */
  readonly errorFirst?: readonly string[];
  /** Methods that answer what is configured for another one. */
  readonly entries?: Readonly<Record<string, string>>;
  /** A configured failure is thrown, for plug-ins without error callbacks. */
  readonly throws?: boolean;
}

type Methods<F> = F extends { readonly table: infer T extends Table } ? T[keyof T]['method'] : never;
/** A sample answer for each method. A function makes it from the arguments. */
type Samples<F> = { readonly [M in Methods<F>]: unknown };

/** Stands in for a plug-in: each method answers what is configured, or its sample. */
export function mock<F extends Wrapper & { readonly table: Table }, const K extends string, const S extends Samples<F>>(
  feature: F,
  key: K,
  samples: S,
  { log, says, delay, errorFirst, entries, throws }: Options = {},
): Mock<F, K, { readonly [M in keyof S]?: unknown }> {
  const replies = new Map(Object.values(feature.table).map(({ method, reply }) => [method, reply]));

  const answering = (name: string, sample: unknown, configured: () => unknown) => {
    const reply = replies.get(name);
    const wait = typeof delay === 'object' ? delay[name] : delay;
    const later = (act: () => void) => void (wait ? setTimeout(act, wait) : act());

    return (...args: unknown[]): unknown => {
      if (log) console.debug(typeof log === 'string' ? `${log} ${says?.[name] ?? name}`.trimEnd() : log(name));
      if (sample instanceof ByHand) return sample.act(configured(), ...(args as never[]));

      const outcome = outcomeOf(configured(), typeof sample === 'function' ? (sample as Method)(...(args as never[])) : sample);
      if (reply === 'promise') return new Promise((resolve, reject) => later(() => answer(outcome, resolve, reject)));
      if (outcome.resultHasError && throws) throw new Error(String(outcome.data));

      const [ok, fail] = args.filter((arg): arg is Callback => typeof arg === 'function');
      if (errorFirst?.includes(name)) return later(() => answer(outcome, (data) => ok(null, data), ok));
      later(() => answer(outcome, ok, fail));
      return reply === 'return' ? outcome.data : undefined;
    };
  };

  return mockBy(feature, key, (entry: () => { readonly [M in keyof S]?: unknown } | undefined) =>
    Object.fromEntries(
      Object.entries(samples).map(([name, sample]) => [
        name,
        replies.get(name) === 'member' ? sample : answering(name, sample, () => entry()?.[(entries?.[name] ?? name) as keyof S]),
      ]),
    ),
  );
}
