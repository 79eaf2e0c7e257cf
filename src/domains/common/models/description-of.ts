interface Described {
  readonly key?: string;
  readonly description?: string;
}

/** The words for a code, from one of the bank's lists of codes. */
export const descriptionOf = (list: readonly Described[] | null | undefined, code: string | undefined): string | undefined =>
  list?.find(({ key }) => key === code)?.description;
