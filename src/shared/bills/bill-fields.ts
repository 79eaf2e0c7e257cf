/** How billers, their groups and payment types stand in a select. */
export const byId = {
  valueGetter: <Id>({ id }: { readonly id?: Id }) => id,
  textGetter: ({ description }: { readonly description?: string }) => description ?? '',
};
