import type { Injector } from '@angular/core';
import { WINDOW } from '../engine/window';
import { type MockFeaturesConfig, MockFeaturesService } from './mock-features';

/**
 * What mocks answer while somebody works on the app, where the samples won't do.
 * The sample message would type a code that the simulated bank has never sent.
 */
const ANSWERS: MockFeaturesConfig = {
  SmsReadService: { startWatch: { resultHasError: true, data: 'The code stands on the console of the simulated bank.' } },
};

/**
 * Lets samples answer for the phone, and tells whether they do.
 *
 * A browser test can put answers of its own into `window.nativeMockConfig` before the app starts, and change them while it
 * runs: `{ FingerprintAioService: { show: { resultHasError: true, data: { code: -102 } } } }`. `false` leaves the mocks off.
 */
export function startNativeMocks(injector: Injector): boolean {
  const window = injector.get(WINDOW) as { nativeMockConfig?: MockFeaturesConfig | false };
  const own = window.nativeMockConfig;
  if (own === false) return false;
  const config: Record<string, object | undefined> & MockFeaturesConfig = own ?? {};
  for (const [key, answers] of Object.entries(ANSWERS)) config[key] = { ...answers, ...config[key] };
  window.nativeMockConfig = config;
  injector.get(MockFeaturesService).activateMocks(config);
  return true;
}
