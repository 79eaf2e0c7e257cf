// The simulated bank by itself: `PORT=8080 node bank/main.ts [folder of a built app]`.
import { printCustomers } from './customers.ts';
import { startBank } from './server.ts';

const { url } = await startBank({ port: Number(process.env['PORT'] ?? 0), app: process.argv[2] });
printCustomers();
console.log(`The bank answers at ${url}`);
