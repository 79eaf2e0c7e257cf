import type { EnvironmentRecord } from './environment-record';

/** `npm start` and the browser tests: the simulated bank answers on the page's own origin. */
export const environment: EnvironmentRecord = {
  name: 'dev',
  hmr: true,
  production: false,
  apiConfigurable: true,
  playground: true,
  allowExportLabels: true,
  allowShowVersion: true,
  errorMonitoring: true,
  nativeMocks: true,
  api: '/sndapi',
};
