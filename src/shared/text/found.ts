import { NumberUtils } from '@framework/core/util/number-utils';

type Field = string | number | null | undefined;

/** Where a search looks: into words, in any case of letters, and into numbers as they stand. */
export type Searched<T> = (item: T) => { readonly words: readonly Field[]; readonly numbers?: readonly Field[] };

const latin = (field: Field) => NumberUtils.getNumberFromArabicNumber(field?.toString());

/** It doesn't matter in whose digits they are written. Without a text the very list. */
export function found<T, Items extends readonly T[]>(
  items: Items & readonly T[],
  text: string | null | undefined,
  searched: Searched<T>,
): Items | T[] {
  const sought = latin(text).trim();
  if (!sought) return items;
  return items.filter((item) => {
    const { words, numbers = [] } = searched(item);
    return (
      words.some((field) => latin(field).toLowerCase().includes(sought.toLowerCase())) ||
      numbers.some((field) => latin(field).includes(sought))
    );
  });
}
