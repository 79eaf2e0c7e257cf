/** The number by which the bank tells refusals apart, whether it came as text or as number. NaN without one. */
export const nativeCodeOf = (failure: unknown): number =>
  Number((failure as { readonly json?: { readonly nativeCode?: unknown } | null } | null)?.json?.nativeCode ?? NaN);
