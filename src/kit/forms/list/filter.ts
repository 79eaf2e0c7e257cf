import { type ZuiAutocompleteModel } from '../model/autocomplete-model';
import { type ZuiIosSelectorItem } from '../wheel/wheel';

/** The choices that a search leaves. A function among the model's options searches by itself. */
export function autocompleteFilter<T>(choices: readonly T[], text: string, searchBy: ZuiAutocompleteModel['searchBy']): readonly T[] {
  if (!text) return choices;
  if (typeof searchBy === 'function') return searchBy(choices, text);
  const sought = text.toLowerCase();
  return choices.filter((choice) => {
    const member = (choice as Readonly<Record<string, unknown>>)[searchBy];
    return (typeof member === 'string' || typeof member === 'number') && `${member}`.toLowerCase().includes(sought);
  });
}

/** The choices as entries of a wheel, the empty one first. */
export function autocompleteIosSelect<T>(choices: readonly T[], model: ZuiAutocompleteModel<T, unknown>): readonly ZuiIosSelectorItem[] {
  const empty = model.nullable ? [{ value: null, description: model.emptyText }] : [];
  return [...empty, ...choices.map((choice) => ({ value: model.resolveValue(choice), description: model.resolveText(choice) }))];
}

/** A row of a list: a heading, or a choice below it. */
export type ZuiListRow<T> = { readonly heading: string } | { readonly choice: T };

/** What was found, by group, each below its heading. A search doesn't change the order of the groups. */
export function groupRows<T>(
  choices: readonly T[],
  found: readonly T[],
  groupOf: (choice: T) => string | null | undefined,
): readonly ZuiListRow<T>[] {
  const groups = new Map<string, T[]>(choices.map((choice) => [groupOf(choice) ?? '', []]));
  for (const choice of found) groups.get(groupOf(choice) ?? '')?.push(choice);
  return [...groups]
    .filter(([, members]) => members.length)
    .flatMap(([heading, members]) => [{ heading }, ...members.map((choice) => ({ choice }))]);
}
