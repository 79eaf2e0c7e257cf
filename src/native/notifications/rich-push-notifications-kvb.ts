/*
 * Wraps the plug-in for the bank's rich push messages as a table of calls, each with its own log
 * text. Registration is the one call whose answer is checked and rebuilt here; the others give no
 * `answer` of their own.
 */
import { Injectable } from '@angular/core';
import { failure } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { operations } from '@native/engine/log';

export const RichPushPlatform = { APNS: 'APNS', FCM: 'FCM', HMS: 'HMS' } as const;
export interface RichPushRegistration {
  readonly platform: keyof typeof RichPushPlatform;
  readonly token: string;
}

const prefix = 'BANK RICH PUSH FEATURE';

/** The bank's own messages, with pictures and buttons. */
@Injectable({ providedIn: 'root' })
export class RichPushNotificationsKvbService extends nativeFeature(
  'RichPushNotifications',
  operations(prefix),
  {
    richPushKvbInitialize: call('initialize', first<unknown>, { log: { started: 'calling push notifications initialization' } }),
    requestPermissions: call('requestPermissions', undefined, { log: { started: 'calling push notifications requestPermissions' } }),
    richPushKvbRegister: call('register', first<unknown>, {
      // Accepts an answer that has both fields. A token without a platform, or no answer at all,
      // is thrown as a failure; `?? {}` lets the missing answer reach that check instead of
      // breaking the destructuring.
      answer: (registration: Partial<RichPushRegistration> | undefined, operation) => {
        const { token, platform } = registration ?? {};
        if (!token || !platform) throw failure(`${prefix} Error, response from register operation is wrong`, operation);
        // Built from the two checked fields, so anything else the plug-in sent is left behind.
        return { code: '200', operation, registrationData: { platform, token } };
      },
      log: { started: 'REGISTERING WITH OPTIONS' },
    }),
    richPushKvbUnregister: call('unregister', undefined, { log: { started: 'UNREGISTERING' } }),
    richPushKvbRegisterCategories: call('registerCategories', first<unknown>, { log: { started: 'Registering categories' } }),
  },
  { onlyOnPhones: true },
) {}
