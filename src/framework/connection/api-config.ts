import { InjectionToken } from '@angular/core';

/** Shared and changeable: every operation reads the address anew. */
export interface ApiConfig {
  prefix: string;
}
export const API_CONFIG = new InjectionToken<ApiConfig>('veviro-devuzu.api.config', {
  providedIn: 'root',
  factory: () => ({ prefix: '' }),
});
