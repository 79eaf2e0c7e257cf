/*
 * Wraps the push plug-in and registers the phone for messages. `register` is the entry for
 * callers: it leaves the choice of arguments to `#byPlatform`, which on Android creates a
 * notification channel and then calls `makeRegistration`, and on iOS calls `makeRegistration`
 * directly. The first answer is the result. `createChannel` and `makeRegistration` are entries of
 * the same table as the other plug-in calls, so they can also be called on their own.
 */
import { inject, Injectable } from '@angular/core';
import { bare, failure } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { NativeUtils, PlatformId } from '@native/engine/native-utils';
import { catchError, concatMap, type Observable, take, tap, throwError } from 'rxjs';

export const PushEventType = { registered: 'registered', listenerStarted: 'started' } as const;
export const PushRegistrationType = { FCM: 'FCM', HMS: 'HMS', IOS: 'IOS' } as const;

/**
 * Both platforms read `serverUrl` and `deviceId`. The channel, icon and `clearNotifications`
 * fields count on Android alone, and `isSandboxed` on iOS alone; the other platform drops them
 * without an error.
 */
export interface PushRegistrationOptions {
  /** Android's notification channel. */
  readonly channelId?: string;
  /**
   * Becomes the channel's `description`.
   */
  readonly channelname?: string;
  readonly iconName?: string;
  readonly iconColor?: string;
  readonly clearNotifications?: boolean;
  /** On an iPhone: registers with the servers for tests. */
  readonly isSandboxed?: boolean;
  readonly serverUrl?: string;
  readonly deviceId?: string;
}
export interface PushRegistration {
  readonly event: (typeof PushEventType)[keyof typeof PushEventType];
  /** The push token. */
  readonly regid: string;
  readonly registrationType: keyof typeof PushRegistrationType;
}

const registering = '[PUSH NOTIFICATION][PUSH REGISTRATION]';
/**
 * `asking('registerCategories', 'Registering categories')` logs `[PUSH NOTIFICATIONS FEATURE]
 * Operation registerCategories: Registering categories`.
 */
const asking = (operation: string, words: string) => ({
  log: { started: `[PUSH NOTIFICATIONS FEATURE] Operation ${operation}: ${words}` },
});

/** Messages that reach the phone while the app is closed. */
@Injectable({ providedIn: 'root' })
export class PushNotificationsFeature extends nativeFeature('PushNotification', '', {
  initialize: call('initialize', first<unknown>, {
    log: { started: '[PUSH NOTIFICATION] Operation initialize: calling push notifications initialization' },
  }),
  unregister: call('unregister', first<unknown>, { log: { started: 'UNREGISTERING WITH OPTIONS' } }),
  registerCategories: call('registerCategories', first<unknown>, asking('registerCategories', 'Registering categories')),
  requestPermissions: call('requestPermissions', undefined, asking('requestPermissions', 'calling push notifications requestPermissions')),
  createChannel: call('createChannel', (ok, fail, channel: object) => [ok, fail, channel], {
    log: { done: `${registering}[SUCCESS] Push notification channel created successfully` },
  }),
  makeRegistration: call('register', first<object>, {
    answer: bare<PushRegistration>(),
    log: { started: `${registering} initiating push notifications registration with google` },
  }),
}) {
  readonly #platform = inject(NativeUtils);

  register(options: PushRegistrationOptions): Observable<PushRegistration> {
    console.debug('REGISTERING WITH OPTIONS');
    // `#byPlatform` runs right here, so the platform is read when `register` is called, not when
    // someone subscribes. `take(1)` ends the stream after the first answer, even if the plug-in
    // calls back again.
    const registration = this.#byPlatform(options).pipe(
      take(1),
      tap({
        // The registration holds the push token, so the data itself stays out of this line.
        next: () => console.debug(`${registering}[SUCCESS] Push notification registration data`),
        error: (error) => console.error(`${registering}[ERROR] Push notification registration error:`, error),
      }),
    );
    return this.ask((observer) => registration.subscribe(observer));
  }

  #byPlatform(options: PushRegistrationOptions): Observable<PushRegistration> {
    const { serverUrl, deviceId, clearNotifications, iconName: icon, iconColor, isSandboxed: fcmSandbox } = options;
    switch (this.#platform.getPlatformId()) {
      case PlatformId.ANDROID: {
        const { channelId: id, channelname: description } = options;
        // Booleans here, while the iOS branch passes the text `'true'`.
        const on = { forceShow: true, clearBadge: true, sound: true, vibrate: true };
        // `concatMap` calls `makeRegistration` once `createChannel` has answered, so the channel
        // exists before the phone registers. If the channel fails, no registration is tried.
        // `catchError` covers both steps and reports either failure under the name
        // `makeRegistration`.
        return this.createChannel({ id, description, importance: 5, vibration: true, visibility: 1 }).pipe(
          concatMap(() => this.makeRegistration({ icon, iconColor, ...on, serverUrl, deviceId, clearNotifications })),
          catchError((error: unknown) => throwError(() => failure(error, 'makeRegistration'))),
        );
      }
      // No channel step here, and `isSandboxed` reaches the plug-in under the name `fcmSandbox`.
      case PlatformId.IOS: {
        const on = { alert: 'true', badge: 'true', sound: 'true' };
        return this.makeRegistration({ ...on, fcmSandbox, serverUrl, deviceId });
      }
      // Any other platform gets an error record, and the plug-in isn't called. The error still
      // passes the `tap` in `register`, so it is logged like the others.
      default:
        return throwError(() => ({ code: '500', message: 'Platform not recognized', operation: 'registerByPlatform' }));
    }
  }
}
