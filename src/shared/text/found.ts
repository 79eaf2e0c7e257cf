type Field = string | number | null | undefined;

/** Where a search looks: into words, in any case of letters, and into numbers as they stand. */
export type Searched<T> = (item: T) => { readonly words: readonly Field[]; readonly numbers?: readonly Field[] };

/** Without a text the very list. A missing field doesn't match. */
export function found<T, Items extends readonly T[]>(
  items: Items & readonly T[],
  text: string | null | undefined,
  searched: Searched<T>,
): Items | T[] {
  if (!text) return items;
  const sought = text.toLowerCase();
  return items.filter((item) => {
    const { words, numbers = [] } = searched(item);
    return (
      words.some((field) => field?.toString().toLowerCase().includes(sought)) || numbers.some((field) => field?.toString().includes(text))
    );
  });
}
