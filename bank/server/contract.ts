import { readFileSync } from 'node:fs';
import { refuse } from '../routes/answers.ts';

/** JSON as it travels. Records are checked against their tables while the bank runs, so they need no types here. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Json = any;

export interface Operation {
  readonly method: string;
  readonly path: string;
  readonly answer: string;
  readonly body?: string;
  readonly requestModel?: string;
  /** The body may leave fields out, in place of sending them as null. */
  readonly partial?: boolean;
  readonly paged?: boolean;
  /** Absent: the usual JSON type. Null: whatever a browser sets by itself. */
  readonly contentType?: string | null;
  readonly nextContentType?: string;
  readonly override?: string;
  readonly values?: Readonly<Record<string, readonly string[]>>;
}
export interface RecordTable {
  readonly fields?: Readonly<Record<string, string>>;
  readonly encrypted?: readonly string[];
  readonly enums?: Readonly<Record<string, readonly string[]>>;
}

export const data = (name: string): Json => JSON.parse(readFileSync(new URL(`../data/${name}.json`, import.meta.url), 'utf8'));

export const records: Readonly<Record<string, RecordTable>> = data('records');
const { services, direct } = data('operations') as { services: Record<string, { operations: Operation[] }>; direct: Operation[] };

const USUAL_TYPE = 'application/json;charset=UTF-8';
export const operations = [...direct, ...Object.values(services).flatMap((service) => service.operations)];

const isName = (segment: string) => segment.startsWith('{{');
/** Literal segments come before placeholders, so that `transfers/alive` isn't taken for a transfer's id. */
const order = (path: string) => path.replaceAll('{{', '\uffff');
const candidates = Map.groupBy(
  operations
    .map((operation) => ({ operation, segments: operation.path.split('/') }))
    .sort((a, b) => (order(a.operation.path) < order(b.operation.path) ? -1 : 1)),
  ({ segments }) => segments.length,
);

export interface Match {
  readonly operation: Operation;
  readonly params: Readonly<Record<string, string>>;
  /** A further page of a search: a plain GET, whatever the first page was. */
  readonly next: boolean;
  readonly contentTypes: readonly (string | null)[];
}

export function find(method: string, path: string): Match {
  const segments = path.split('/');
  const matches = (candidates.get(segments.length) ?? []).flatMap(({ operation, segments: wanted }) => {
    const params: Record<string, string> = {};
    const fits = wanted.every((want, i) => {
      const value = decodeURIComponent(segments[i] ?? '');
      if (!isName(want)) return want === value;
      const name = want.slice(2, -2);
      params[name] = value;
      return value !== '' && !isName(value) && (operation.values?.[name]?.includes(value) ?? true);
    });
    return fits ? [{ operation, params }] : [];
  });
  const best = matches.filter(({ operation }) => operation.method === method);
  const following = matches.find(({ operation }) => method === 'GET' && operation.method === 'POST' && operation.paged);
  const found = best[0] ?? following;
  if (!found) {
    const others = [...new Set(matches.map(({ operation }) => operation.method))];
    return others.length
      ? refuse(405, 'WRONG_METHOD', `${path} takes ${others.join(', ')}, not ${method}`)
      : refuse(404, 'UNKNOWN_PATH', `${method} ${path} is no operation of the bank`);
  }
  const next = !best[0];
  const same = next ? [found] : best.filter(({ operation }) => operation.path === found.operation.path);
  return {
    ...found,
    next,
    contentTypes: same.map(({ operation: { contentType = USUAL_TYPE, nextContentType } }) => (next && nextContentType) || contentType),
  };
}

const LIST = /\[\]$/;
const MAP = /\{\}$/;
export const modelName = (type: string) => type.replace(/(\[\]|\{\})+$/, '');
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

/** What is wrong with a value of a declared type, or nothing. Null is right everywhere: it stands for an unset field. */
export function fault(type: string, value: unknown, where: string, complete: boolean): string | undefined {
  if (value === null || type === 'any' || (value === undefined && !complete)) return undefined;
  if (value === undefined) return `${where} is missing`;
  const wrong = `${where} must be ${type}, not ${JSON.stringify(value)?.slice(0, 60)}`;
  const first = (entries: Iterable<[unknown, string, string]>) => {
    for (const [entry, entryType, place] of entries) {
      const found = fault(entryType, entry, place, complete);
      if (found) return found;
    }
    return undefined;
  };
  if (LIST.test(type)) {
    if (!Array.isArray(value)) return wrong;
    const of = type.replace(LIST, '');
    return first(value.map((entry, i) => [entry, of, `${where}[${i}]`]));
  }
  if (MAP.test(type)) {
    if (!isRecord(value)) return wrong;
    const of = type.replace(MAP, '');
    return first(Object.entries(value).map(([key, entry]) => [entry, of, `${where}.${key}`]));
  }
  const fields = records[type]?.fields;
  if (!fields) return typeof value === (type === 'Blob' ? 'string' : type) ? undefined : wrong;
  if (!isRecord(value)) return wrong;
  const unknown = Object.keys(value).find((key) => !Object.hasOwn(fields, key));
  if (unknown) return `${where}.${unknown} is no field of ${type}`;
  return first(Object.entries(fields).map(([key, fieldType]) => [value[key], fieldType, `${where}.${key}`]));
}

/** Every text that travels encrypted in a value of the model, as its holder and key. */
export function* secrets(model: string, value: Json): Generator<[holder: Record<string, string>, key: string, path: string]> {
  if (Array.isArray(value)) {
    for (const entry of value) yield* secrets(model, entry);
  } else if (isRecord(value)) {
    const { fields = {}, encrypted = [] } = records[model] ?? {};
    for (const [key, entry] of Object.entries(value)) {
      if (/^\d/.test(key)) yield* secrets(model, entry);
      else if (encrypted.includes(key)) {
        if (entry && typeof entry === 'string') yield [value as Record<string, string>, key, `${model}.${key}`];
      } else if (fields[key] && records[modelName(fields[key])]) yield* secrets(modelName(fields[key]), entry);
    }
  }
}

/** Only what the record declares, for answers made from a record of another kind. */
export const pick = (type: string, value: Record<string, unknown>) => {
  const fields = records[modelName(type)]?.fields;
  return fields ? Object.fromEntries(Object.entries(value).filter(([key]) => Object.hasOwn(fields, key))) : value;
};
