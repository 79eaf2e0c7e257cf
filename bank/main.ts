// The simulated bank by itself: `PORT=8080 npx node bank/main.ts [folder of a built app]`.
import { GUIDE } from './documents/guide.ts';
import { startBank } from './server/server.ts';

const { url } = await startBank({ port: Number(process.env['PORT'] ?? 0), app: process.argv[2] });
console.log(`The bank answers at ${url}; its customers are at ${url}${GUIDE}`);
