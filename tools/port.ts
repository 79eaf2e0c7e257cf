import { createServer, type AddressInfo } from 'node:net';

/** The wanted port if nobody has it, else any free one. */
export const freePort = (wanted = 0): Promise<number> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort()));
    probe.listen(wanted, '127.0.0.1', () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
