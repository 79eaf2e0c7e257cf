import { type ZuiDropdownModel } from '../model/dropdown-model';

/** A row to choose. */
export interface ZuiDropdownEntry {
  readonly id: string;
  /** What the field gets as its value. */
  readonly key: unknown;
  readonly text: string;
  /** Nothing for the empty choice. */
  readonly item: unknown;
}

/** Rows under a heading. */
export interface ZuiDropdownGroup {
  readonly label: string;
  /** Its heading and those above it. */
  readonly path: string;
  readonly members: readonly ZuiDropdownRow[];
}
export type ZuiDropdownRow = ZuiDropdownEntry | ZuiDropdownGroup;

export const isGroup = (row: ZuiDropdownRow): row is ZuiDropdownGroup => 'members' in row;

/** All rows to choose, the empty one first. Values that are records have no text of their own for the id: they are numbered. */
export function dropdownEntries(model: ZuiDropdownModel, choices: readonly unknown[]): readonly ZuiDropdownEntry[] {
  const id = (suffix: unknown) => `zui-dropdown-option-${String(suffix)}`;
  const empty = model.nullable ? [{ id: id(null), key: null, text: model.emptyText, item: null }] : [];
  return [
    ...empty,
    ...choices.map((item, i) => {
      const key: unknown = model.resolveValue(item);
      return { id: id(typeof key === 'object' ? i : key), key, text: model.resolveText(item), item };
    }),
  ];
}

/** The paths of all headings above a choice, the outermost first. */
export function groupPaths(model: ZuiDropdownModel, item: unknown): readonly string[] {
  const labels = [(item && model.resolveGroup(item)) || []].flat() as string[];
  return labels.map((_, i) => JSON.stringify(labels.slice(0, i + 1)));
}

/** A group stands where its first choice stands. */
export function groupEntries(model: ZuiDropdownModel, entries: readonly ZuiDropdownEntry[]): readonly ZuiDropdownRow[] {
  const top: ZuiDropdownRow[] = [];
  const groups = new Map<string, ZuiDropdownRow[]>();
  for (const entry of entries) {
    let rows = top;
    for (const path of groupPaths(model, entry.item)) {
      let members = groups.get(path);
      if (!members) {
        members = [];
        groups.set(path, members);
        rows.push({ label: (JSON.parse(path) as string[]).at(-1)!, path, members });
      }
      rows = members;
    }
    rows.push(entry);
  }
  return top;
}
