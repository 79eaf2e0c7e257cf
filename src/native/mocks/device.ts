import { AppIconChangerService } from '@native/device/app-icon-changer';
import { DeviceFeature, type DeviceRecord } from '@native/device/device';
import { GeolocationService } from '@native/device/geolocation';
import { HmsAvailabilityService } from '@native/device/hms-availability';
import { KeyboardService } from '@native/device/keyboard';
import { ConnectionType, NetworkInformationService } from '@native/device/network-information';
import { OpenNativeSettingsService } from '@native/device/open-native-settings';
import { PermissionsService } from '@native/device/permissions';
import { ScreenOrientationFeature } from '@native/device/screen-orientation';
import { SplashScreenFeature } from '@native/device/splash-screen';
import { StatusBarFeature } from '@native/device/status-bar';
import { WebViewService } from '@native/device/web-view';
import { defineAt, memberAt } from '@native/engine/window';
import { answer, byHand, mock, mockBy, outcomeOf } from './mock';

const DEVICE: DeviceRecord = {
  available: true,
  uuid: '4ABFF61D-9FAC-4FF1-BCD9-7FDF3A33050D',
  version: '14.5',
  manufacturer: 'Apple',
  isVirtual: true,
  serial: '1123123123',
  nativeBridgeVersion: '1.0.0',
  model: 'iPhone13,4',
  platform: 'Android',
  name: 'iPhone 12 Pro Max',
  isTablet: false,
  userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 14_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
  deviceLocale: 'en_US',
};

export const device = mockBy(DeviceFeature, 'DeviceFeature', (entry: () => { readonly device?: DeviceRecord } | undefined, window) => {
  defineAt(window, 'tessarol.device', true);
  const called = (name: string) => console.debug(`DEVICE FEATURE MOCK ${name} called`);
  const answering = (name: string, value?: () => unknown) => (ok: (answer?: unknown) => void) => {
    called(name);
    ok(value?.());
  };
  const sample = {
    ...DEVICE,
    isDarkModeEnabled: answering('isDarkModeEnabled', () => true),
    enableAndroidAutofill: answering('enableAndroidAutofill'),
    disableAndroidAutofill: answering('disableAndroidAutofill'),
    getInfo: answering('getInfo', (): unknown => sample),
    ...entry()?.device,
  };
  return sample;
});

export const splashScreen = mock(SplashScreenFeature, '', { show: '', hide: '' });

export const screenOrientation = mock(
  ScreenOrientationFeature,
  'ScreenOrientationService',
  { lock: '', unlock: '' },
  { log: '[SCREEN-ORIENTATION MOCK]' },
);

type Answers = { readonly isVpnActive?: unknown };
export const networkInformation = mockBy(NetworkInformationService, 'NetworkInformationService', (entry: () => Answers | undefined) => ({
  type: ConnectionType.WIFI,
  isVpnActive: (ok: () => void, fail: () => void) => answer(outcomeOf(entry()?.isVpnActive, false), ok, fail),
}));

export const hmsAvailability = mock(
  HmsAvailabilityService,
  'HmsAvailabilityService',
  { isHMSAvailable: false },
  { log: 'HMS AVAILABILITY FEATURE MOCK executed' },
);

export const openNativeSettings = mock(OpenNativeSettingsService, 'OpenNativeSettingsService', { open: 'Opened' });

export const webView = mock(WebViewService, 'WebViewService', {
  /** Only a failure is answered, as on a phone. */
  modifyHostname: byHand((configured, hostname: string, _data, fail: (error: unknown) => void) => {
    if (!/^https?:\/\/.+/.test(hostname)) return fail('You must add Scheme and Hostname, as: https://www.example.com');
    console.debug('[WEBVIEW MOCK] modifyHostname success, your app will be reset in a native device.');
    const { resultHasError, data } = outcomeOf(configured);
    if (resultHasError) fail(data);
  }),
  getModifyHostnameData: { key: 'data' },
});

/** The middle of Riyadh. */
const coords = {
  accuracy: 30,
  altitude: null,
  altitudeAccuracy: null,
  heading: null,
  latitude: 24.7136,
  longitude: 46.6753,
  speed: null,
};
const position = { coords, timestamp: 1_571_229_398 };

export const geolocation = mock(
  GeolocationService,
  'GeolocationService',
  {
    getCurrentPosition: position,
    getHMSPosition: position,
    requestPermission: true,
    watchPosition: byHand((configured, ok: () => void, fail: () => void) => {
      setTimeout(() => answer(outcomeOf(configured, { coords, watchPositionID: { watchID: 1 } }), ok, fail));
    }),
    clearWatch: '',
  },
  {
    log: '[GEOLOCATION MOCK]',
    says: {
      getCurrentPosition: 'got current position',
      getHMSPosition: 'got current position',
      requestPermission: 'got current location permission',
      watchPosition: 'watching position',
      clearWatch: 'position watcher cleared',
    },
  },
);

export const statusBar = mock(
  StatusBarFeature,
  '',
  { overlaysWebView: '', backgroundColorByHexString: '', styleDefault: '', styleLightContent: '' },
  {
    log: '[STATUSBAR MOCK]',
    says: {
      overlaysWebView: 'setting statusbar webview overlay value',
      backgroundColorByHexString: 'setting statusbar color',
      styleDefault: 'statusbar style set to default',
      styleLightContent: 'statusbar style set to lightcontent',
    },
  },
);

export const permissions = mock(
  PermissionsService,
  'PermissionsService',
  { checkPermission: { hasPermission: true }, requestPermission: { hasPermission: true }, requestPermissions: { hasPermission: true } },
  { log: '[PERMISSIONS FEATURE MOCK]' },
);

export const appIconChanger = mock(
  AppIconChangerService,
  'AppIconChangerService',
  { isSupported: 'App icon changer feature supported.', changeIcon: ({ iconName }: { iconName: string }) => `OK ${iconName}` },
  { log: '[APP ICON CHANGER FEATURE MOCK]' },
);

/** A browser fires no keyboard events, so the mock does. */
export const keyboard = mockBy(KeyboardService, '', (_, window) => {
  const said = (words: string) => console.debug(`[KEYBOARD MOCK] ${words}`);
  const moves = (name: 'Hide' | 'Show', doing: string) => () => {
    const event = `native.keyboard${name.toLowerCase()}`;
    said(`${doing} Keyboard (emits ${event} HTML event)`);
    const own = memberAt(window, 'nativeBridge.platformId') ? [] : [`keyboardWill${name}`, `keyboardDid${name}`];
    for (const type of [event, ...own]) window.dispatchEvent(new Event(type));
  };
  return {
    hide: moves('Hide', 'hiding'),
    show: moves('Show', 'showing'),
    setKeyboardStyle: (style: string) => said(`setting keyboard style to: ${style}`),
    hideFormAccessoryBar: (hide: boolean) => said(`setting hide accessory bar to: ${hide}`),
  };
});
