// Pages that walk what no real screen does yet, each behind its name in the address. Not shipped.
const pages: Readonly<Record<string, () => Promise<{ bootstrap(): Promise<unknown> }>>> = {
  '#newcomer': () => import('./newcomer'),
  '#phone': () => import('./phone'),
};
pages[location.hash]?.()
  .then(({ bootstrap }) => bootstrap())
  .catch((error: unknown) => console.error(error));
