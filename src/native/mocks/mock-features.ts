/*
 * Gathers the mocks of all plug-ins in one table and switches the whole set on and off. A
 * generated base class injects the wrapper of each row into a property of the same name, and the
 * service builds its name lookup and its list from those properties. Activating backs up every
 * wrapper before it installs the first mock; deactivating goes through the same list. Both do
 * their work during the call, and the observable they return only reports it.
 */
import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { AppDeviceService } from '@native/device/app-device';
import type { NativeFeatureBase } from '@native/engine/feature-base';
import { ObservableFactoryService } from '@native/engine/observable-factory';
import type { Observable } from 'rxjs';
import { adjust, advertisement, appsflyer, rateUs } from './analytics';
import {
  appLinks,
  calendar,
  clipboard,
  contacts,
  emailComposer,
  interAppCommunication,
  share,
  siriShortcuts,
  systemBrowser,
  threeDeeTouch,
  watchConnectivity,
} from './apps';
import {
  appIconChanger,
  device,
  geolocation,
  hmsAvailability,
  keyboard,
  networkInformation,
  openNativeSettings,
  permissions,
  screenOrientation,
  splashScreen,
  statusBar,
  webView,
} from './device';
import { inAppBrowser } from './in-app-browser';
import { augmentedReality, camera, qrScanner, screenshot } from './media';
import type { Mock } from './mock';
import { countryNotifications, geofences, localNotification, pushNotifications, richPushNotificationsKvb } from './notifications';
import { secureStorage } from './secure-storage';
import { certificatePinning, fhp, fingerprintAio, screenSecurity, smsRead, softToken, softTokenWidget } from './security';
import { appDirectories, cookies, fileManager, fileOpener, nativeStorage, secureShare, sqliteDatabase } from './storage';
import { appleWallet, creditCardReader, hyperpay, passes, samsungWallet } from './wallets';

/** The wrappers with their names, since a class loses its own when the code is minified. */
const FEATURES = {
  splashScreenFeature: ['SplashScreenFeature', splashScreen],
  pushNotificationsFeature: ['PushNotificationsFeature', pushNotifications],
  shareFeature: ['ShareFeature', share],
  smsReadFeature: ['SmsReadFeature', smsRead],
  fingerprintAioFeature: ['FingerprintAioService', fingerprintAio],
  secureStorageFeature: ['SecureStorageFeature', secureStorage],
  fileManagerFeature: ['FileManagerFeature', fileManager],
  fileOpenerFeature: ['FileOpenerFeature', fileOpener],
  statusBarFeature: ['StatusBarFeature', statusBar],
  appleWalletFeature: ['AppleWalletFeature', appleWallet],
  inappbrowserFeature: ['InAppBrowserService', inAppBrowser],
  geolocationFeature: ['GeolocationService', geolocation],
  screenshotfeature: ['ScreenshotFeature', screenshot],
  screenOrientationFeature: ['ScreenOrientationFeature', screenOrientation],
  watchConnectivity: ['WatchConnectivityService', watchConnectivity],
  augmentedRealityFeature: ['AugmentedRealityFeature', augmentedReality],
  softTokenFeature: ['SoftTokenFeature', softToken],
  deviceFeature: ['DeviceFeature', device],
  geofencesFeature: ['GeofencesFeature', geofences],
  sqliteDatabaseFeature: ['SqliteDatabaseFeature', sqliteDatabase],
  softTokenWidgetFeature: ['SoftTokenWidgetFeature', softTokenWidget],
  countryNotificationsService: ['CountryNotificationsService', countryNotifications],
  cameraService: ['CameraService', camera],
  qrScannerService: ['QrScannerService', qrScanner],
  threeDeeTouchService: ['ThreeDeeTouchService', threeDeeTouch],
  systemBrowserService: ['SystemBrowserService', systemBrowser],
  contactsService: ['ContactsService', contacts],
  networkInformationService: ['NetworkInformationService', networkInformation],
  siriShortcutsService: ['SiriShortcutsService', siriShortcuts],
  adjustService: ['AdjustService', adjust],
  clipboardService: ['ClipboardService', clipboard],
  richPushNotificationsKvbService: ['RichPushNotificationsKvbService', richPushNotificationsKvb],
  localNotificationService: ['LocalNotificationService', localNotification],
  interAppCommunicationService: ['InterAppCommunicationService', interAppCommunication],
  passesService: ['PassesService', passes],
  appLinksService: ['AppLinksService', appLinks],
  cookiesService: ['CookiesService', cookies],
  nativeStorageService: ['NativeStorageService', nativeStorage],
  permissionsService: ['PermissionsService', permissions],
  emailComposerService: ['EmailComposerService', emailComposer],
  openNativeSettingsService: ['OpenNativeSettingsService', openNativeSettings],
  screenSecurityService: ['ScreenSecurityService', screenSecurity],
  certificatePinningService: ['CertificatePinningService', certificatePinning],
  keyboardService: ['KeyboardService', keyboard],
  appIconChangerService: ['AppIconChangerService', appIconChanger],
  advertisementService: ['AdvertisementService', advertisement],
  webViewService: ['WebViewService', webView],
  creditCardReaderService: ['CreditCardReaderService', creditCardReader],
  fhpService: ['FhpService', fhp],
  hyperpayService: ['HyperpayService', hyperpay],
  appDirectoriesService: ['AppDirectoriesService', appDirectories],
  hmsAvailabilityService: ['HmsAvailabilityService', hmsAvailability],
  rateUsService: ['RateUsService', rateUs],
  samsungWalletService: ['SamsungWalletService', samsungWallet],
  appsflyerService: ['AppsflyerService', appsflyer],
  secureShareService: ['SecureShareService', secureShare],
  calendarService: ['CalendarService', calendar],
} as const satisfies Readonly<Record<string, readonly [string, Mock]>>;

/**
 * The table is the single source for the types below. `as const` keeps each row's literal key and
 * wrapper class, while `satisfies` checks the shape without widening it; a plain type annotation
 * would lose the keys that `MockFeaturesConfig` is made of.
 */
type Features = typeof FEATURES;
/** What the mocks are to answer: for each of them the plug-in's methods. */
export type MockFeaturesConfig = {
  /**
   * The name comes from the mock's own key, not from the table's property: the answers for
   * `inappbrowserFeature` go under `InappbrowserService`. Rows with the key `''` drop out of the
   * type.
   */
  [P in keyof Features as Exclude<Features[P][1]['key'], ''>]?: NonNullable<Features[P][1]['entry']>;
};
/**
 * Each property has the type of an instance of its row's wrapper class, so `cameraService` is a
 * `CameraService`.
 */
type Wrappers = { readonly [P in keyof Features]: InstanceType<Features[P][1]['feature']> };

/**
 * Builds the base class from the table, so a new row becomes an injected property without a
 * declaration of its own.
 */
function wrappers() {
  class Base {
    constructor() {
      // `inject` works only in an injection context, so the service has to be created by Angular's
      // injector; a bare `new` elsewhere would throw.
      for (const [property, [, { feature }]] of Object.entries(FEATURES)) Object.assign(this, { [property]: inject<unknown>(feature) });
    }
  }
  // The compiler can't see properties assigned in a loop, hence the cast by way of `unknown`. It
  // is sound as long as the loop and `Wrappers` both go by `FEATURES`.
  return Base as unknown as new () => Wrappers;
}

/** Replaces all plug-ins by mocks, and puts them back. */
@Injectable({ providedIn: 'root' })
export class MockFeaturesService extends wrappers() {
  readonly OID = 'MockFeaturesService';
  readonly observableFactoryService = inject(ObservableFactoryService);
  readonly #appDevice = inject(AppDeviceService);
  /**
   * Looks up a name by wrapper instance, for instance `this.cameraService` gives "CameraService".
   * This relies on the base constructor having run, which it has, since a subclass's fields are
   * initialised after `super()`.
   */
  readonly #names = new Map(Object.entries(FEATURES).map(([property, [name]]) => [this[property as keyof Features], name]));
  /**
   * Must stay below `#names`, because fields are initialised in the order they are written. It
   * starts in the table's order, and `activateMocks` later sorts this same array.
   */
  readonly listFeatures: NativeFeatureBase<unknown>[] = [...this.#names.keys()];

  /** A second call keeps the plug-ins that were saved, and changes the answers. */
  activateMocks(config: MockFeaturesConfig = {}): Observable<NativeOperationResult> {
    // Mocks would make a browser look like a phone, where a receipt isn't saved as a file.
    void this.#appDevice.isNative;
    // All backups come first: a mock creates parent objects, which a later backup would take for the phone's own.
    for (const feature of this.listFeatures) feature.backupPristineFeature();
    // Every wrapper gets the whole configuration, and each mock picks its part by its key when one
    // of its methods is called.
    for (const feature of this.listFeatures) feature.activateMock(config);
    // Sorts the public list itself, so readers of `listFeatures` and a later `deactivateMocks`
    // find it in order of name. The activation above doesn't depend on it.
    this.bubbleSortText(this.listFeatures);
    // By now the mocks are in place, so a caller may ignore the result, as `startNativeMocks`
    // does.
    return this.#told('activateMocks', 'activated');
  }

  /**
   * Takes effect at once, without a subscription.
   */
  deactivateMocks(): Observable<NativeOperationResult> {
    for (const feature of this.listFeatures) feature.deactivateMock();
    return this.#told('deactivateMocks', 'deactivated');
  }

  /** By name, in place. */
  bubbleSortText(features: NativeFeatureBase<unknown>[]): NativeFeatureBase<unknown>[] {
    // Only wrappers held by this service have a name here. For another one the lookup gives
    // `undefined`, which the `!` hides from the compiler.
    const name = (feature: unknown) => this.#names.get(feature as Wrappers[keyof Features])!;
    // The comparison uses the second column's names, so `fingerprintAioFeature` is placed as
    // "FingerprintAioService". The result is the array that was passed in, not a copy.
    return features.sort((one, other) => name(one).localeCompare(name(other)));
  }

  #told(operation: string, done: string) {
    // Both operations report code "200" in the same form; only the operation and the last word of
    // the message differ.
    return this.observableFactoryService.createObservable<NativeOperationResult>((observer) =>
      observer.next({ operation, code: '200', message: `Mocks for all features have been ${done}` }),
    );
  }
}
