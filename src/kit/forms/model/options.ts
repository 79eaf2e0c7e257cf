import { signal, untracked, type WritableSignal } from '@angular/core';
import { NumberUtils } from '@framework/core/util/number-utils';
import { type Observable } from 'rxjs';

/** Answers what a field keeps of a given value; `before` is what it had. Called without a value it answers the default. */
export type ZuiOption<T> = (given?: unknown, before?: T) => T;
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ZuiOptionTable = Readonly<Record<string, ZuiOption<any>>>;

/** The field follows a stream until it is disposed of. */
export type OrStream<T> = T | null | undefined | Observable<T | null | undefined>;

/** The properties that a table of options gives to a field model. */
export type ZuiOptionValues<D extends ZuiOptionTable> = { -readonly [K in keyof D]: ReturnType<D[K]> };

/** What a screen may give for them. */
export type ZuiOptionParams<D extends ZuiOptionTable> = { readonly [K in keyof D]?: OrStream<ReturnType<D[K]>> };

export const text: ZuiOption<string> = (given) => String(given ?? '');
export const flag =
  (otherwise: boolean): ZuiOption<boolean> =>
  (given) =>
    Boolean(given ?? otherwise);
/** Anything else that is kept as it is given. */
export const given =
  <T>(otherwise?: T): ZuiOption<T> =>
  (value) =>
    (value ?? otherwise) as T;
const readNumber = (value: unknown) => (NumberUtils.isNumberEmpty(value) || Number.isNaN(Number(value)) ? undefined : Number(value));
/** A limit: whatever isn't a number lifts it. */
export const limit: ZuiOption<number | undefined> = readNumber;
/** A number that always has a value: whatever isn't one leaves the former. */
export const count =
  (otherwise: number): ZuiOption<number> =>
  (value, before = otherwise) =>
    readNumber(value) ?? before;

interface OptionHolder {
  readonly optionTable?: ZuiOptionTable;
  readonly optionSignals: Record<string, WritableSignal<unknown>>;
  optionChanged(name: string): void;
}

/** Puts a property on a model's prototype for each option. Reading one in a template or `computed` follows it. */
export function declareOptions(prototype: object, table: ZuiOptionTable): void {
  for (const [name, read] of Object.entries(table)) {
    const heldBy = (model: OptionHolder) => (model.optionSignals[name] ??= signal(read()));
    Object.defineProperty(prototype, name, {
      get(this: OptionHolder) {
        return heldBy(this)();
      },
      set(this: OptionHolder, value: unknown) {
        untracked(() => {
          heldBy(this).update((before) => read(value, before));
          this.optionChanged(name);
        });
      },
    });
  }
  Object.defineProperty(prototype, 'optionTable', { value: { ...(prototype as OptionHolder).optionTable, ...table } });
}

/** A field model with more options: `class Amount extends withOptions(ZuiFieldModel<number>, { currency: text }) {}`. */
export function withOptions<Model extends object, Params, D extends ZuiOptionTable>(
  base: abstract new (params?: Params) => Model,
  table: D,
): abstract new (params?: Params & ZuiOptionParams<D>) => Model & ZuiOptionValues<D> {
  abstract class Extended extends (base as abstract new (params?: Params) => object) {}
  declareOptions(Extended.prototype, table);
  return Extended as unknown as abstract new (params?: Params) => Model & ZuiOptionValues<D>;
}
