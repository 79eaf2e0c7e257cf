import { type ApiEndpointConfiguration } from './api-configuration';

export const EnvironmentKind = { dev: 'dev', prod: 'prod', uat: 'uat', qa: 'qa', proxy: 'proxy', hmr: 'hmr' } as const;
export type EnvironmentKind = keyof typeof EnvironmentKind;

/** What a build is made for: which back end it talks to, and which aids developers get. */
export interface EnvironmentRecord {
  readonly name: EnvironmentKind;
  readonly hmr: boolean;
  readonly production: boolean;
  /** Another back end can be chosen on the login page. */
  readonly apiConfigurable: boolean;
  readonly playground: boolean;
  readonly allowExportLabels: boolean;
  readonly allowShowVersion: boolean;
  readonly errorMonitoring: boolean;
  /** Device features answer from samples. */
  readonly nativeMocks: boolean;
  /** The back end's base address. */
  readonly api: string;
  /** What there is to choose from. The one with the address above comes first. */
  readonly apiConfigurations: readonly ApiEndpointConfiguration[];
}
