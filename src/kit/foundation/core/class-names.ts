/** For each input of a component the values that it knows, and the class that each one gives. */
export type ClassTables = Readonly<Record<string, ClassTable>>;
export type ClassTable = Readonly<Record<string, string>>;

/** A value of the table, proposed by the editor, or any other, which gives no class. */
export type OneOf<T extends ClassTable> = (keyof T & string) | (string & {}) | null | undefined;

/** Classes that are a prefix and the value itself. */
export const prefixed = <const V extends string>(prefix: string, values: readonly V[]) =>
  Object.fromEntries(values.map((value) => [value, prefix + value])) as Readonly<Record<V, string>>;

export function classFor(table: ClassTable, value: unknown, otherwise = ''): string {
  const key = String(value);
  return Object.hasOwn(table, key) ? table[key] : otherwise;
}

/** The classes of a component's host, read from the inputs that bear the tables' names. */
export const classesFor = <T extends ClassTables>(tables: T, inputs: { readonly [K in keyof T]: () => unknown }): string =>
  Object.keys(tables)
    .map((name) => classFor(tables[name], inputs[name]()))
    .filter(Boolean)
    .join(' ');
