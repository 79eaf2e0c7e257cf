// `npm test`. The builds that browser tests open leave cores idle, on which the unit tests and those of the bank run meanwhile.
import { spawn } from 'node:child_process';
import { once } from 'node:events';

async function passes(command: string): Promise<boolean> {
  const [code] = (await once(spawn(command, { shell: true, stdio: 'inherit' }), 'exit')) as [number | null];
  return code === 0;
}

const first = await Promise.all([passes('npm run build:browser'), passes('npm run test:unit && npm run test:node')]);
process.exitCode = first.every(Boolean) && (await passes('playwright test')) ? 0 : 1;
