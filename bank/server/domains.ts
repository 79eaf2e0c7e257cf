import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Routes } from '../routes/routes.ts';

const folder = join(import.meta.dirname, '../domains');

/** The routes of each file below `domains/`. One without a default export holds data or helpers. */
export const domains = new Map<string, Routes>();
for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
  if (!name.endsWith('.ts') || name.endsWith('.test.ts')) continue;
  const { default: routes } = (await import(pathToFileURL(join(folder, name)).href)) as { default?: Routes };
  if (routes) domains.set(name, routes);
}
