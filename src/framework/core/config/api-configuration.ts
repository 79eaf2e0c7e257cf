import { inject, Injectable } from '@angular/core';
import { API_CONFIG } from '@framework/connection/api-config';
import { CodeStorageService } from '@framework/core/device/storage';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';

/** One address under which the bank can be reached. */
export interface ApiEndpointConfiguration {
  readonly id: string;
  readonly description: string;
  readonly api: string;
}

export function isApiEndpointConfiguration(value: unknown): value is ApiEndpointConfiguration {
  return value instanceof Object && 'api' in value && typeof value.api === 'string' && value.api !== '';
}

const STORAGE_KEY = 'apiConfigurationId';
/** Customers get these, whatever was chosen on the phone before. */
const FIXED = ['UAT_API', 'PROD_API'];

class ApiConfigurationState {
  configured = new CodeGetResponse<boolean>();
  configurations = new CodeGetResponse<readonly ApiEndpointConfiguration[]>();
  currentConfiguration = new CodeGetResponse<ApiEndpointConfiguration>();
}

/** Which of its addresses the bank is called at. Developers can choose another one, which is remembered. */
@Injectable({ providedIn: 'root' })
export class ApiConfigurationService extends facade('ApiConfigurationService', ApiConfigurationState, { keepAtLogout: true }) {
  readonly #storage = inject(CodeStorageService);
  readonly #config = inject(API_CONFIG);

  constructor() {
    super();
    this.state.configured.set(false);
  }

  async configure(catalogue: {
    readonly configurations: readonly ApiEndpointConfiguration[];
    readonly defaultApiConfiguration: ApiEndpointConfiguration;
  }): Promise<void> {
    const { configurations, defaultApiConfiguration } = catalogue;
    this.state.configurations.set(configurations);
    const chosen = FIXED.includes(defaultApiConfiguration.id) ? undefined : await this.#stored();
    this.#apply(chosen ?? defaultApiConfiguration);
    this.state.configured.set(true);
  }

  async useConfiguration(configuration: ApiEndpointConfiguration): Promise<void> {
    if (this.#apply(configuration)) await this.#storage.setItem(STORAGE_KEY, JSON.stringify(configuration));
  }

  override reset(): void {
    for (const holder of [this.state.configured, this.state.configurations, this.state.currentConfiguration]) holder.clear();
    this.state.configured.set(false);
  }

  #apply(configuration: ApiEndpointConfiguration): boolean {
    if (!isApiEndpointConfiguration(configuration)) return false;
    this.state.currentConfiguration.set(configuration);
    this.#config.prefix = configuration.api;
    return true;
  }

  async #stored(): Promise<ApiEndpointConfiguration | undefined> {
    try {
      const stored: unknown = JSON.parse((await this.#storage.getItem<string>(STORAGE_KEY)) ?? 'null');
      return isApiEndpointConfiguration(stored) ? stored : undefined;
    } catch (error) {
      console.debug('ApiConfigurationService: the stored configuration is of no use.', error);
      return undefined;
    }
  }
}
