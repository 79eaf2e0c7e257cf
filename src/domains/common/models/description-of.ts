interface Described {
  readonly key?: string;
  readonly description?: string;
}

/** The description of a code, from one of the bank's look-up lists. */
export const descriptionOf = (list: readonly Described[] | null | undefined, code: string | undefined): string | undefined =>
  list?.find(({ key }) => key === code)?.description;
