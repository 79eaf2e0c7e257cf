export interface EnvironmentRecord {
  readonly name: string;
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
}
