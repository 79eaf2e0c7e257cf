import type { Injector } from '@angular/core';
import { type MockFeaturesConfig, MockFeaturesService } from './mock-features';

/**
 * What mocks answer during development, where the samples won't do.
 * The sample message would type a code that the simulated bank has never sent.
 */
const ANSWERS: MockFeaturesConfig = {
  SmsReadService: { startWatch: { resultHasError: false, isSilent: true } },
};

const host = window as { nativeMockConfig?: MockFeaturesConfig | false };

/** A browser test can do without them. */
export const areMocksWanted = () => host.nativeMockConfig !== false;

/**
 * Lets samples answer for the phone, and tells whether they do.
 *
 * A browser test can put answers of its own into `window.nativeMockConfig` before the app starts, and change them while it
 * runs: `{ FingerprintAioService: { show: { resultHasError: true, data: { code: -102 } } } }`. `false` leaves the mocks off.
 */
export function startNativeMocks(injector: Injector): boolean {
  if (!areMocksWanted()) return false;
  const config: Record<string, object | undefined> & MockFeaturesConfig = host.nativeMockConfig || {};
  for (const [key, answers] of Object.entries(ANSWERS)) config[key] = { ...answers, ...config[key] };
  host.nativeMockConfig = config;
  injector.get(MockFeaturesService).activateMocks(config);
  return true;
}
