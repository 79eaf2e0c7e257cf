import { existsSync, globSync, statSync } from 'node:fs';

/** The first page of each build for tests. It bears the time at which the build began. */
export const PAGES = {
  production: 'dist/app/index.html',
  'browser-test': 'dist/browser-test/index.html',
  trial: 'dist/browser-test/trial/index.html',
  kit: 'dist/browser-test/kit/index.html',
};

const isOld = (page: string) => {
  const built = existsSync(page) ? statSync(page).mtimeMs : 0;
  return globSync(['src/**/*', 'e2e/trial/*']).some((file) => !file.endsWith('.spec.ts') && statSync(file).mtimeMs > built);
};

/** Stops the run if what a file of tests opens is older than the source. */
export function needsBuild(name: keyof typeof PAGES): void {
  // Workers read the file again, while somebody may be editing the source.
  if (!process.env['TEST_WORKER_INDEX'] && isOld(PAGES[name]))
    throw new Error(`The build "${name}" is missing or older than the source. Make it with: npm run build:browser ${name}`);
}
