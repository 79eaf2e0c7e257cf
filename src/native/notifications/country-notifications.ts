/*
 * Offers the country notification plug-in as a service with two calls. `nativeFeature` builds the
 * base class from the plug-in's path, the log words of `form` and a table of calls, in which
 * `configure` spreads its settings object into positional arguments.
 */
import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import type { LogForm } from '@native/engine/log';

/**
 * Handed over by position, with the callbacks after them. These are all strings, so the compiler
 * wouldn't notice two that were swapped.
 */
export interface CountrySettings {
  readonly homeCountryCode: string;
  readonly language: string;
  readonly androidNotificationColor: string;
}

/**
 * For `configure`, `called` reads `[COUNTRY NOTIFICATIONS FEATURE] starting configure..`.
 */
const form: LogForm = (operation) => {
  const prefix = '[COUNTRY NOTIFICATIONS FEATURE]';
  return {
    prefix,
    called: `${prefix} starting ${operation}..`,
    done: `${prefix} Success operation: ${operation}`,
    failed: `${prefix} Error operation: ${operation}`,
  };
};

/** Notifications when the phone comes to another country. */
@Injectable({ providedIn: 'root' })
export class CountryNotificationsService extends nativeFeature('window.plugins.countryNotifications', form, {
  configure: call(
    'configure',
    (ok, fail, { homeCountryCode, language, androidNotificationColor }: CountrySettings) => [
      homeCountryCode,
      language,
      androidNotificationColor,
      ok,
      fail,
    ],
    { answer: done() },
  ),
  saveLocationsNotifications: call('saveLocationsNotifications', first<unknown>, { answer: done() }),
}) {}
