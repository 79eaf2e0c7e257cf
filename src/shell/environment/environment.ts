import { DEPLOYMENT } from '@framework/core/deployment';
import type { EnvironmentRecord } from './environment-record';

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
  api: DEPLOYMENT.api.production,
};
