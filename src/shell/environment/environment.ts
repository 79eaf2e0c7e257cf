import { DEPLOYMENT } from '@framework/core/config/deployment';
import type { EnvironmentRecord } from '@framework/core/config/environment-record';

const api = DEPLOYMENT.api.production;

/** The shipped build: every developer aid is off. */
export const environment: EnvironmentRecord = {
  name: 'prod',
  hmr: false,
  production: true,
  apiConfigurable: false,
  playground: false,
  allowExportLabels: false,
  allowShowVersion: false,
  errorMonitoring: false,
  nativeMocks: false,
  api,
  apiConfigurations: [{ id: 'PROD_API', description: 'Production (for natives)', api }],
};
