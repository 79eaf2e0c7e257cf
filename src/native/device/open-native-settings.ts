/*
 * Opens a screen of the phone's settings through the container's plug-in. The two maps of targets
 * are built from their upper-case names, and their values form the type of what `open` accepts.
 * That type admits the targets of both platforms, so choosing one that suits the phone is up to
 * the caller.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { call, first, nativeFeature } from '@native/engine/feature';

/**
 * `targets('WIFI_IP')` gives { WIFI_IP: 'wifi_ip' }. `Object.fromEntries` forgets which keys it
 * was given, so the cast restores the literal names and values for the type check.
 */
const targets = <const K extends string>(...names: K[]) =>
  Object.fromEntries(names.map((name) => [name, name.toLowerCase()])) as { readonly [N in K]: Lowercase<N> };

/** Screens of an Android phone's settings. */
export const NativeSettingsTarget = /* @__PURE__ */ targets(
  'ACCESSIBILITY',
  'ACCOUNT',
  'AIRPLANE_MODE',
  'APN',
  'APPLICATION_DETAILS',
  'APPLICATION_DEVELOPMENT',
  'APPLICATION',
  'BATTERY_OPTIMIZATION',
  'BIOMETRIC',
  'BLUETOOTH',
  'CAPTIONING',
  'CAST',
  'DATA_ROAMING',
  'DATE',
  'DISPLAY',
  'DREAM',
  'HOME',
  'KEYBOARD',
  'KEYBOARD_SUBTYPE',
  'LOCALE',
  'LOCATION',
  'MANAGE_ALL_APPLICATIONS',
  'MANAGE_APPLICATIONS',
  'MEMORY_CARD',
  'NETWORK',
  'NFCSHARING',
  'NFC_PAYMENT',
  'NFC_SETTINGS',
  'NOTIFICATION_ID',
  'PRINT',
  'PRIVACY',
  'QUICK_LAUNCH',
  'SEARCH',
  'SECURITY',
  'SETTINGS',
  'SHOW_REGULATORY_INFO',
  'SOUND',
  'STORAGE',
  'STORE',
  'SYNC',
  'USAGE',
  'USER_DICTIONARY',
  'VOICE_INPUT',
  'WIFI_IP',
  'WIFI',
  'WIRELESS',
);
/** Screens of an iPhone's settings. */
export const IosSettingsTarget = /* @__PURE__ */ targets('APPLICATION_DETAILS', 'APP_NOTIFICATION_ID', 'LOCATIONS', 'SETTINGS');

/**
 * The union of a map's values, so that `open` takes 'wifi' but not 'WIFI'.
 */
type Target<T> = T[keyof T];

@Injectable({ providedIn: 'root' })
export class OpenNativeSettingsService extends nativeFeature('nativeBridge.plugins.settings', '', {
  open: call('open', first<Target<typeof NativeSettingsTarget> | Target<typeof IosSettingsTarget>>, {
    // Puts the plug-in's reply in `message` and leaves out the `data` that `record` would add.
    answer: (message: unknown, operation): NativeOperationResult => ({ code: '200', message, operation }),
  }),
}) {}
