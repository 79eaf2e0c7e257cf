// `npm start`: the app and the simulated bank behind one address. `npm start trial` shows the pages of `e2e/trial` instead, by their `#name`.
import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { customers } from '../bank/customers.ts';
import { GUIDE } from '../bank/documents/guide.ts';
import { startBank } from '../bank/server/server.ts';
import { freePort } from './port.ts';

const bank = await startBank();
const port = await freePort(4200);
const url = `http://127.0.0.1:${port}`;
const page = process.argv[2] ? ['--configuration', process.argv[2]] : [];
console.log('Building the app…');
const app = spawn(
  process.execPath,
  [
    'node_modules/@angular/cli/bin/ng.js',
    'serve',
    '--host',
    '127.0.0.1',
    '--port',
    String(port),
    '--proxy-config',
    'tools/proxy.js',
    ...page,
  ],
  {
    // The builder lists its chunks on stdout; its warnings and errors come on stderr.
    stdio: ['ignore', 'ignore', 'pipe'],
    env: { ...process.env, PORT: undefined, BANK_URL: bank.url },
  },
);
app.stderr.pipe(process.stderr);
app.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
  process.on(signal, () => {
    // Its bundler answers being stopped with a stack trace.
    app.stderr.unpipe();
    app.kill();
  });

while (
  !(await fetch(url).then(
    ({ ok }) => ok,
    () => false,
  ))
)
  await wait(300);
const [{ userName, password }] = customers;
console.log(`
The app is at ${url}

Sign in on the "Login" tab as ${userName} with the password ${password}.
One-time codes appear here.
Other customers, and numbers to type: ${url}${GUIDE}

Ctrl+C ends everything.
`);
