import type { EnvironmentRecord } from '@framework/core/config/environment-record';
import { API_CONFIGURATIONS } from './api-configurations';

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
  apiConfigurations: API_CONFIGURATIONS,
};
