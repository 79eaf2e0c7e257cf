/** One line of a record's table: what a value must be, and how it is held. `T` is the type that a reader sees. */
export interface Field<T = unknown> {
  readonly type: Primitive | (() => ModelType);
  readonly set: 'single' | 'array' | 'map' | 'matrix';
  readonly encrypted?: true;
  readonly value?: T;
}
type Primitive = 'string' | 'number' | 'boolean' | 'Blob' | 'any' | 'itself';
export type Fields = Readonly<Record<string, Field>>;
export type ModelType<T = object> = new (json?: object) => T;

export interface Model {
  parse(json: object | null | undefined): void;
  json(): Record<string, unknown>;
}
/** Stands for the record that is being declared; a class can't name itself in its own table. */
declare const self: unique symbol;
interface Self {
  readonly [self]: true;
}
type Value<F, R> = F extends Field<infer T> ? (T extends Self ? R : T extends Self[] ? R[] : T) : never;

/** The name on the wire is part of the type, so a record of another kind with similar fields doesn't pass. */
export type Instance<N extends string, F> = Model & { readonly modelName: N } & { [K in keyof F]?: Value<F[K], Instance<N, F>> };

const field = <T>(type: Field['type']): Field<T> => ({ type, set: 'single' });
export const text = /* @__PURE__ */ field<string>('string');
export const number = /* @__PURE__ */ field<number>('number');
export const boolean = /* @__PURE__ */ field<boolean>('boolean');
export const bytes = /* @__PURE__ */ field<Blob>('Blob');
export const any = /* @__PURE__ */ field<unknown>('any');
export const itself = /* @__PURE__ */ field<Self>('itself');
export const record = <T extends object>(type: () => ModelType<T>): Field<T> => field(type);
export const list = <T>(of: Field<T>): Field<T[]> => ({ ...of, set: of.set === 'array' ? 'matrix' : 'array' }) as Field<T[]>;
export const map = <T>(of: Field<T>): Field<Record<string, T>> => ({ ...of, set: 'map' }) as Field<Record<string, T>>;
export const encrypted = <T>(of: Field<T>): Field<T> => ({ ...of, encrypted: true });

export const registry = new Map<string, ModelType>();

const kind = (v: unknown) => Object.prototype.toString.call(v).slice(8, -1).toLowerCase();

export function model<const N extends string, const F extends Fields>(name: N, fields: F): ModelType<Instance<N, F>> {
  /** The accessors are made with the first instance, so that a loaded file costs nothing until then. */
  let ready = false;
  const define = () => {
    ready = true;
    for (const [key, line] of Object.entries(fields)) {
      Object.defineProperty(Base.prototype, key, {
        configurable: true,
        enumerable: true,
        get(this: Base) {
          return this.read(key);
        },
        set(this: Base, value: unknown) {
          this.write(key, line, value);
        },
      });
    }
  };
  class Base {
    readonly #values = new Map<string, unknown>();
    constructor(json?: object) {
      if (!ready) define();
      this.parse(json);
    }
    get modelName() {
      return name;
    }
    parse(json: object | null | undefined) {
      for (const key of Object.keys(fields))
        if (json && Object.hasOwn(json, key)) (this as Record<string, unknown>)[key] = (json as Record<string, unknown>)[key];
    }
    json() {
      const plain = (v: unknown): unknown => (v instanceof Object && 'json' in v && typeof v.json === 'function' ? v.json() : v);
      return Object.fromEntries(
        Object.keys(fields).map((key) => {
          const v = this.#values.get(key);
          return [key, Array.isArray(v) ? v.map(plain) : (plain(v) ?? null)];
        }),
      );
    }
    read(key: string) {
      return this.#values.get(key);
    }
    write(key: string, line: Field, value: unknown) {
      const type = line.type === 'itself' ? () => this.constructor as ModelType : line.type;
      const passes = (v: unknown) =>
        typeof type === 'function' ? kind(v) === 'object' : type === 'any' || type === 'Blob' || kind(v) === type;
      const make = (v: unknown) => {
        const C = typeof type === 'function' ? type() : undefined;
        return C && !(v instanceof C) ? new C(v as object) : v;
      };
      if (line.set === 'array') {
        if (Array.isArray(value) && value.every(passes)) this.#values.set(key, value.map(make));
      } else if (passes(value)) this.#values.set(key, make(value));
    }
  }
  return Base as unknown as ModelType<Instance<N, F>>;
}

type Choices<T extends Record<string, readonly string[]>> = { readonly [K in keyof T]: { readonly [V in T[K][number]]: V } };
export function enums<const T extends Record<string, readonly string[]>>(groups: T): Choices<T> {
  return Object.fromEntries(Object.entries(groups).map(([k, names]) => [k, Object.fromEntries(names.map((n) => [n, n]))])) as Choices<T>;
}
