import { DOCUMENT, inject, InjectionToken } from '@angular/core';

/** The page's global object, on which the phone publishes its plug-ins. */
export const WINDOW = new InjectionToken<Window & typeof globalThis>('Window', { factory: () => inject(DOCUMENT).defaultView! });

type Holder = Record<string, unknown>;

/** What stands at a dotted path. A leading "window" names the global object itself. */
export const memberAt = (root: object, path: string): unknown =>
  path.split('.').reduce<unknown>((holder, name) => (holder as Holder | undefined)?.[name], root);

/** Defines a read-only value at a dotted path, also over a getter of the browser's own. Missing parents are created. */
export function defineAt(root: object, path: string, value: unknown): void {
  const define = (holder: Holder, name: string, value: unknown) =>
    Object.defineProperty(holder, name, { value, configurable: true, enumerable: true, writable: false });
  const names = path.split('.');
  const last = names.pop()!;
  const parent = names.reduce((holder, name) => {
    if (!holder[name]) define(holder, name, {});
    return holder[name] as Holder;
  }, root as Holder);
  define(parent, last, value);
}

export function removeAt(root: object, path: string): void {
  const dot = path.lastIndexOf('.');
  const parent = dot < 0 ? root : memberAt(root, path.slice(0, dot));
  if (parent) delete (parent as Holder)[path.slice(dot + 1)];
}
