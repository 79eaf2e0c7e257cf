// `npm start`: the app and the simulated bank behind one address. `npm start trial` shows the pages of `e2e/trial` instead, by their `#name`.
import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { printCustomers } from '../bank/customers.ts';
import { startBank } from '../bank/server.ts';
import { freePort } from './port.ts';

const bank = await startBank();
const port = await freePort(4200);
const url = `http://127.0.0.1:${port}`;
const page = process.argv[2] ? ['--configuration', process.argv[2]] : [];
const app = spawn(
  process.execPath,
  ['node_modules/@angular/cli/bin/ng.js', 'serve', '--host', '127.0.0.1', '--proxy-config', 'tools/proxy.js', ...page],
  {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, PORT: String(port), BANK_URL: bank.url },
  },
);
app.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => app.kill());

while (
  !(await fetch(url).then(
    ({ ok }) => ok,
    () => false,
  ))
)
  await wait(300);
printCustomers();
console.log(`\nThe app is at ${url}\nOne-time codes appear here. Ctrl+C ends everything.\n`);
