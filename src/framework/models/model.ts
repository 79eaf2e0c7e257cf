/** One line of a record's table: what a value must be, and how it is held. `T` is the type that a reader sees. */
export interface Field<T = unknown> {
  readonly type: Primitive | (() => AnyModel);
  /** The containers around the value, from the outside in: a list of lists is `['list', 'list']`. */
  readonly held: readonly ('list' | 'map')[];
  readonly encrypted?: true;
  readonly value?: T;
}
type Primitive = 'string' | 'number' | 'boolean' | 'Blob' | 'any' | 'itself';
export type Fields = Readonly<Record<string, Field>>;

/** A record's class. It takes the JSON of the record, or as much of it as is known. */
export interface ModelType<T> {
  new (json?: Json<T>): T;
  readonly modelName: string;
}
/** The class of whichever record; `make` calls it. */
export interface AnyModel {
  new (json?: never): object;
  readonly modelName: string;
}
export const make = (Type: AnyModel, json: unknown) => new Type(json as never);

/** What a record can be made from: its fields, with nested records as they are or as JSON. */
export type Json<T> = T extends Model
  ? { readonly [K in Exclude<keyof T, keyof ModelBase | 'modelName'>]?: T[K] | Json<T[K]> }
  : T extends readonly (infer U)[]
    ? readonly (U | Json<U>)[]
    : T;

export type Model = ModelBase & { readonly modelName: string };

/** Stands for the record that is being declared; a class can't name itself in its own table. */
declare const self: unique symbol;
interface Self {
  readonly [self]: true;
}
type Value<F, R> = F extends Field<infer T> ? (T extends Self ? R : T extends Self[] ? R[] : T) : never;

/** The name on the wire is part of the type, so a record of another kind with similar fields doesn't pass. */
export type Instance<N extends string, F> = ModelBase & { readonly modelName: N } & {
  -readonly [K in keyof F]?: Value<F[K], Instance<N, F>>;
};

const field = <T>(type: Field['type']): Field<T> => ({ type, held: [] });
export const text = /* @__PURE__ */ field<string>('string');
export const number = /* @__PURE__ */ field<number>('number');
export const boolean = /* @__PURE__ */ field<boolean>('boolean');
export const bytes = /* @__PURE__ */ field<Blob>('Blob');
export const any = /* @__PURE__ */ field<unknown>('any');
export const itself = /* @__PURE__ */ field<Self>('itself');
export const record = <T extends object>(type: () => ModelType<T>): Field<T> => field(type);
export const list = <T>(of: Field<T>): Field<T[]> => ({ ...of, held: ['list', ...of.held] }) as Field<T[]>;
export const map = <T>(of: Field<T>): Field<Record<string, T>> => ({ ...of, held: ['map', ...of.held] }) as Field<Record<string, T>>;
/** The text travels encrypted, in bodies and in answers. */
export const encrypted = (of: Field<string>): Field<string> => ({ ...of, encrypted: true });

/** The fields of each record that is loaded, by its name on the wire. */
export const registry = new Map<string, Fields>();

/** The lower-case name of a value's built-in class: a record of any kind is an "object", a list an "array". */
export const kindOf = (value: unknown) => Object.prototype.toString.call(value).slice(8, -1).toLowerCase();

/** An own property, so that two records with other values don't pass for equal; no field has this name. */
const values = Symbol('values');

export abstract class ModelBase {
  private readonly [values]: Record<string, unknown> = {};

  /** Takes over the declared fields that the JSON holds; the others keep what they have. */
  parse(json: object | null | undefined): void {
    for (const key of Object.keys(fieldsOf(this))) {
      if (json && Object.hasOwn(json, key)) (this as Record<string, unknown>)[key] = (json as Record<string, unknown>)[key];
    }
  }

  /** Sets these fields, and empties those that are given `undefined` or `null`. An assignment would keep their old value. */
  overwrite<T extends ModelBase>(this: T, fields: { readonly [K in Exclude<keyof T, keyof ModelBase | 'modelName'>]?: T[K] | null }): void {
    for (const key of Object.keys(fields)) delete this[values][key];
    this.parse(fields);
  }

  /** The record as it travels: every declared field, an unset one as null. */
  json(): Record<string, unknown> {
    return Object.fromEntries(Object.keys(fieldsOf(this)).map((key) => [key, plain(this[values][key])]));
  }

  toJSON() {
    return this.json();
  }

  static define(this: { prototype: ModelBase }, fields: Fields) {
    for (const [key, line] of Object.entries(fields)) {
      Object.defineProperty(this.prototype, key, {
        configurable: true,
        enumerable: true,
        get(this: ModelBase) {
          return this[values][key];
        },
        set(this: ModelBase, value: unknown) {
          if (passes(value, line)) this[values][key] = made(value, line, this);
        },
      });
    }
  }
}

const fieldsOf = (model: ModelBase) => registry.get((model as Model).modelName) as Fields;

/** A value of another shape is dropped without a word; one wrong element drops the whole list. */
function passes(value: unknown, { type, held }: Field, depth = 0): boolean {
  const inner = (v: unknown) => passes(v, { type, held }, depth + 1);
  if (held[depth] === 'list') return Array.isArray(value) && value.every(inner);
  if (held[depth] === 'map') return kindOf(value) === 'object' && Object.values(value as object).every(inner);
  if (type === 'any' || type === 'Blob') return true;
  return kindOf(value) === (typeof type === 'function' || type === 'itself' ? 'object' : type);
}

function made(value: unknown, line: Field, owner: ModelBase, depth = 0): unknown {
  const { type, held } = line;
  if (type !== 'Blob' && type !== 'itself' && typeof type !== 'function') return value;
  const inner = (v: unknown) => made(v, line, owner, depth + 1);
  if (held[depth] === 'list') return (value as unknown[]).map(inner);
  if (held[depth] === 'map') return Object.fromEntries(Object.entries(value as object).map(([k, v]) => [k, inner(v)]));
  if (type === 'Blob') return typeof value === 'string' ? decoded(value) : value;
  const Type = type === 'itself' ? (owner.constructor as unknown as AnyModel) : type();
  return value instanceof Type ? value : make(Type, value);
}

/** Bytes arrive as Base64, with or without a data address's head that names their kind. */
function decoded(text: string) {
  const [, type = '', data] = /^data:(.*?);base64,(.*)$/s.exec(text) ?? [text, '', text];
  return new Blob([Uint8Array.from(atob(data), (c) => c.charCodeAt(0))], { type });
}

function plain(value: unknown): unknown {
  const one = (v: unknown) => (v instanceof ModelBase ? v.json() : v);
  if (Array.isArray(value)) return value.map(one);
  if (value instanceof ModelBase || kindOf(value) !== 'object') return one(value) ?? null;
  return Object.fromEntries(Object.entries(value as object).map(([k, v]) => [k, one(v)]));
}

/**
 * A record that travels between app and bank: `class Amount extends model('Amount', { value: number }) {}`.
 * Such a class declares no fields of its own, which would hide these.
 */
export function model<const N extends string, const F extends Fields>(
  name: N,
  fields: F,
): ModelType<Instance<N, F>> & { readonly fields: F } {
  registry.set(name, fields);
  class Record extends ModelBase {
    static readonly modelName = name;
    /** For records that hold all of these and more. */
    static readonly fields = fields;
    /** The accessors are made with the first instance, so that a loaded file costs nothing until then. */
    static ready = false;

    constructor(json?: object) {
      super();
      if (!Record.ready) Record.define(fields);
      Record.ready = true;
      this.parse(json);
    }
    get modelName() {
      return name;
    }
  }
  return Record as unknown as ModelType<Instance<N, F>> & { readonly fields: F };
}

type Choices<V extends string> = { readonly [K in V]: K };
type Groups = Readonly<Record<string, readonly string[] | Readonly<Record<string, string>>>>;

/** Texts that can be picked by name: `choices(['READY', 'MFA']).MFA`. */
// @__NO_SIDE_EFFECTS__
export const choices = <const V extends string>(names: readonly V[]) => Object.fromEntries(names.map((n) => [n, n])) as Choices<V>;

/** What a record's fields may hold, a line for each field: `enums({ State: ['READY', 'MFA'] }).State.MFA`. */
// @__NO_SIDE_EFFECTS__
export function enums<const T extends Groups>(groups: T) {
  return Object.fromEntries(Object.entries(groups).map(([field, of]) => [field, Array.isArray(of) ? choices(of) : of])) as {
    readonly [K in keyof T]: T[K] extends readonly (infer V extends string)[] ? Choices<V> : T[K];
  };
}
