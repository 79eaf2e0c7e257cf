// The four builds that browser tests and the bench open, side by side: most of a build runs on one core.
// `npm run build:browser trial` makes one of them, by its name.
import { execFile } from 'node:child_process';
import { rmSync, utimesSync } from 'node:fs';
import { promisify } from 'node:util';
import { PAGES } from '../e2e/support/fresh-build.ts';

const all: Record<keyof typeof PAGES, string[]> = {
  production: ['production'],
  'browser-test': ['browser-test'],
  trial: ['browser-test,trial', '--base-href', '/trial/'],
  kit: ['kit', '--base-href', '/kit/'],
};
const named = process.argv.slice(2);
const unknown = named.filter((name) => !Object.hasOwn(all, name));
if (unknown.length) throw new Error(`No build is called ${unknown.join(', ')}: there are ${Object.keys(all).join(', ')}.`);
const names = Object.keys(all) as (keyof typeof all)[];
const builds = names.filter((name) => !named.length || named.includes(name));

// Two of them stand inside the folder of a third, which must not clear it meanwhile.
if (!named.length) for (const folder of ['dist/app', 'dist/browser-test']) rmSync(folder, { recursive: true, force: true });
const begun = new Date();
await Promise.all(
  builds.map(async (name) => {
    const command = [
      'node_modules/@angular/cli/bin/ng.js',
      'build',
      '--no-delete-output-path',
      '--no-progress',
      '--configuration',
      ...all[name],
    ];
    // All four compile the same files, so one checks their types and templates; a build made alone does it itself.
    const env = { ...process.env, NG_BUILD_TYPE_CHECK: String(name === 'production' || builds.length === 1) };
    const { stdout, stderr } = await promisify(execFile)(process.execPath, command, { env });
    utimesSync(PAGES[name], begun, begun);
    console.log(`${stderr}Built ${name}: ${/Initial total.*/.exec(stdout)?.[0].replace(/[\s|]+/g, ' ')}`);
  }),
);
