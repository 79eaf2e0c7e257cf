/** Keeps the digits of a number that is pasted in groups, as it stands on a bill. The bank knows it without blanks and hyphens. */
export const DIGITS_ALONE = { preventInput: /\D/g };

/** How billers, their groups and payment types stand in a select. */
export const byId = {
  valueGetter: <Id>({ id }: { readonly id?: Id }) => id,
  textGetter: ({ description }: { readonly description?: string }) => description ?? '',
};
