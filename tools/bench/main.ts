// `npm run bench`: figures of the optimised build, each with the limit it should stay under. Every file in `figures/` is found by
// itself. `npm run bench -- kvb kit` measures only those files, on what was built last.
import { chromium } from '@playwright/test';
import { execSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { startBank } from '../../bank/server/server.ts';
import { browser, skipLooking } from '../../e2e/support/browser.ts';
import type { Figure } from './measures.ts';

const named = process.argv.slice(2);
const files = named.length ? named : readdirSync(join(import.meta.dirname, 'figures')).map((file) => basename(file, '.ts'));
const tables = await Promise.all(files.map((file) => import(`./figures/${file}.ts`) as Promise<{ default: Figure[] }>));

if (!named.length) execSync('npm run build:browser', { stdio: ['ignore', 'ignore', 'inherit'] });
const [shipped, trial] = await Promise.all(['dist/app', 'dist/browser-test'].map((app) => startBank({ app })));
const chrome = await chromium.launch(await browser());
for (const { what, limit, unit, measure, ...figure } of tables.flatMap((table) => table.default)) {
  const context = await chrome.newContext({
    baseURL: (figure.shipped ? shipped : trial).url,
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
  });
  await context.addInitScript(skipLooking);
  await context.request.post('/control/session');
  const value = await measure(await context.newPage());
  await context.close();
  console.log(`${what.padEnd(56)} ${value.toFixed(0).padStart(6)} ${unit}  ${value <= limit ? 'good' : 'TOO MUCH'}, limit ${limit}`);
}
await chrome.close();
shipped.close();
trial.close();
