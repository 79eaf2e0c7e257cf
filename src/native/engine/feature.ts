import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { failure, nothing, record, type Result } from './answers';
import { NativeFeatureBase, notSupported } from './feature-base';
import { type LogForm, sentences, type Words } from './log';
import { NativeUtils, PlatformId } from './native-utils';
import { memberAt } from './window';

type Callback = (answer?: unknown) => void;
/** How a plug-in's method answers: through callbacks, by a promise, or by returning. A `member` is a property that is read. */
type Reply = 'callbacks' | 'promise' | 'return' | 'member';

interface Options<X, T> {
  /** The name in records and in the log, where it differs from the method's. */
  readonly operation?: string;
  /** What subscribers get, from the plug-in's answer and the caller's arguments. It may throw what the stream fails with. */
  readonly answer?: (answer: X, operation: string, ...given: never[]) => T;
  readonly failure?: (error: unknown, operation: string) => unknown;
  /** More answers may follow, so the stream doesn't complete. */
  readonly stays?: true;
  /** Marks an operation that only Android has: the message of the 403 record on other platforms. */
  readonly android?: string;
  /** The object to call the method on, where that isn't the plug-in itself. */
  readonly of?: (...given: never[]) => object;
  readonly log?: Words<X>;
}

/** An operation of a wrapper: the plug-in's method, its arguments in the plug-in's order, and what becomes of the answer. */
export interface Line<M extends string, A extends unknown[], T> extends Options<never, T> {
  readonly method: M;
  readonly reply: Reply;
  readonly args: Args<A>;
}
type Args<A extends unknown[]> = (ok: Callback, fail: Callback, ...given: A) => readonly unknown[];
type AnyLine = Line<string, never[], unknown>;
/** Leaves out `args`, or TypeScript would infer each line's argument types from this constraint. */
export type Table = Readonly<Record<string, Pick<AnyLine, 'method' | 'reply'>>>;

const line =
  (reply: Reply) =>
  <const M extends string, A extends unknown[] = [], X = unknown, T = Result>(
    method: M,
    args: Args<A> = (...callbacks) => (reply === 'callbacks' ? callbacks.slice(0, 2) : []),
    options?: Options<X, T>,
  ) =>
    ({ method, reply, args, ...options }) as unknown as Line<M, A, Exclude<T, typeof nothing>>;

export const call = line('callbacks');
export const later = line('promise');
/** Answered as soon as the plug-in's method has returned. */
export const direct = line('return');
export const member = line('member');

/** Argument orders that recur: one value before the callbacks, or one value without them. */
export const first = <T>(ok: Callback, fail: Callback, value: T) => [value, ok, fail];
export const only = <T>(_ok: Callback, _fail: Callback, value: T) => [value];
/** For plug-ins with one callback that takes the error first. */
export const errorFirst = (ok: Callback, fail: Callback) => (error: unknown, answer?: unknown) => (error ? fail(error) : ok(answer));

interface Traits {
  readonly path: string;
  readonly form: LogForm;
  /** What the plug-in throws becomes a record too. */
  readonly catches?: boolean;
  /** Browsers have something of their own at the path, which isn't the plug-in. */
  readonly onlyOnPhones?: boolean;
}

class TableFeature extends NativeFeatureBase {
  readonly #utils = inject(NativeUtils);

  constructor(private readonly traits: Traits) {
    super(traits.path);
  }

  isSupported(): boolean {
    return this.hasPlugin();
  }

  protected override hasPlugin(): boolean {
    return super.hasPlugin() && (!this.traits.onlyOnPhones || !!memberAt(this.window, 'nativeBridge'));
  }

  run(line: AnyLine, given: never[]): Observable<unknown> {
    const { operation = line.method, answer = record, failure: failed = failure } = line;
    const form = this.traits.form(operation);
    const write = (moment: keyof Words, to: (...said: unknown[]) => void, ...said: unknown[]) => {
      const own = line.log?.[moment];
      const words = typeof own === 'function' ? own(said[0] as never, ...given) : own;
      const text = words ? `${form.prefix} ${words}`.trimStart() : form[moment];
      if (text) to(text, ...(moment === 'failed' ? said : []));
    };
    write('called', console.debug);

    return this.observableFactoryService.createObservable<unknown>((observer) => {
      const ok = (value?: unknown) => {
        try {
          write('done', console.debug, value);
          const told = answer(value as never, operation, ...given);
          if (told !== nothing) observer.next(told);
          if (!line.stays) observer.complete();
        } catch (error) {
          observer.error(error);
        }
      };
      const fail = (error?: unknown) => {
        write('failed', console.error, error);
        observer.error(failed(error, operation));
      };

      write('started', console.debug);
      this.ensureSupportSync(() => {
        const plugin = (line.of?.(...given) ?? this.plugin) as Readonly<Record<string, unknown>>;
        const asked = plugin[line.method];
        if (line.reply === 'member') return ok(asked);
        // A browser may have something of its own at the path.
        if (typeof asked !== 'function') return this.throwFeatureNotSupported(observer);
        if (line.android && this.#utils.getPlatformId() !== PlatformId.ANDROID) {
          write('failed', console.error);
          return observer.error(notSupported(line.android));
        }
        try {
          const returned: unknown = asked.apply(plugin, line.args(ok, fail, ...given));
          if (line.reply === 'return') ok(returned);
          else if (line.reply === 'promise') Promise.resolve(returned).then(ok, fail);
        } catch (error) {
          if (!this.traits.catches) throw error;
          fail(error);
        }
      }, observer);
    });
  }
}

type Operations<T> = {
  readonly [K in keyof T]: T[K] extends Line<string, infer A, infer R> ? (...given: A) => Observable<R> : never;
};
export interface FeatureClass<T> {
  new (): TableFeature & Operations<T>;
  readonly table: T;
}

/**
 * A wrapper from its table of operations: the plug-in's path, how the wrapper writes to the log, and a line for each operation.
 * Where the plug-in or its method is missing, the operation fails and nothing is called.
 */
export function nativeFeature<const T extends Table>(
  path: string,
  log: string | LogForm,
  table: T,
  more?: Pick<Traits, 'catches' | 'onlyOnPhones'>,
) {
  const traits = { path, form: typeof log === 'string' ? sentences(log) : log, ...more };
  class Feature extends TableFeature {
    static readonly table = table;
    constructor() {
      super(traits);
    }
  }
  for (const [name, line] of Object.entries(table)) {
    Object.assign(Feature.prototype, {
      [name](this: Feature, ...given: never[]) {
        return this.run(line as AnyLine, given);
      },
    });
  }
  return Feature as unknown as FeatureClass<T>;
}
