/*
 * Wraps the plug-in for other apps as a table of operations, without methods of its own. Each
 * entry puts the app's arguments and the two callbacks into the order the plug-in expects: the
 * launching calls take the callbacks last, after the options and the fallback.
 */
import { Injectable } from '@angular/core';
import { done, says } from '@native/engine/answers';
import { call, direct, first, nativeFeature, only } from '@native/engine/feature';
import { colons } from '@native/engine/log';

/**
 * Shared by both ways of launching, so callers read the same shape, with an identifier that may be
 * absent.
 */
const launched = says<{ readonly identifier?: string }>('Application has been launched.');

/** Other apps on the phone: whether they are there, starting them, and being called by them. */
@Injectable({ providedIn: 'root' })
export class InterAppCommunicationService extends nativeFeature(
  'window.InterAppCommunication',
  colons('[INTERAPP COMMUNICATION FEATURE]'),
  {
    isAppInstalled: call('isAppInstalled', first<unknown>, { answer: done('Application is installed.') }),
    launchApp: call('launchApp', (ok, fail, app: unknown, options?: unknown) => [app, options, ok, fail], { answer: launched }),
    launchAppOrFallbackUrl: call(
      'launchAppOrFallbackUrl',
      (ok, fail, app: unknown, options: unknown, fallback: unknown) => [app, options, fallback, ok, fail],
      { answer: launched },
    ),
    setCallbackListener: direct('setCallbackListener', only<(call: unknown) => void>, {
      answer: done('Success setting the message receiver callback.'),
    }),
  },
) {}
