import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/type-tests';
import type { Observable } from 'rxjs';
import { AppDeviceService } from '../app-device';
import type { NativeFeatureBase } from '../engine/feature-base';
import { ObservableFactoryService } from '../engine/observable-factory';
import { share } from './apps';
import {
  device,
  geolocation,
  hmsAvailability,
  networkInformation,
  openNativeSettings,
  screenOrientation,
  splashScreen,
  webView,
} from './device';
import { inAppBrowser } from './in-app-browser';
import { camera } from './media';
import type { Mock } from './mock';
import { secureStorage } from './secure-storage';
import { certificatePinning, fhp, fingerprintAio, smsRead } from './security';
import { fileManager, fileOpener } from './storage';

/** The wrappers with their names, since a class loses its own when the code is minified. */
const FEATURES = {
  splashScreenFeature: ['SplashScreenFeature', splashScreen],
  shareFeature: ['ShareFeature', share],
  smsReadFeature: ['SmsReadFeature', smsRead],
  fingerprintAioFeature: ['FingerprintAioService', fingerprintAio],
  secureStorageFeature: ['SecureStorageFeature', secureStorage],
  fileManagerFeature: ['FileManagerFeature', fileManager],
  fileOpenerFeature: ['FileOpenerFeature', fileOpener],
  inappbrowserFeature: ['InAppBrowserService', inAppBrowser],
  geolocationFeature: ['GeolocationService', geolocation],
  screenOrientationFeature: ['ScreenOrientationFeature', screenOrientation],
  deviceFeature: ['DeviceFeature', device],
  cameraService: ['CameraService', camera],
  networkInformationService: ['NetworkInformationService', networkInformation],
  openNativeSettingsService: ['OpenNativeSettingsService', openNativeSettings],
  certificatePinningService: ['CertificatePinningService', certificatePinning],
  webViewService: ['WebViewService', webView],
  fhpService: ['FhpService', fhp],
  hmsAvailabilityService: ['HmsAvailabilityService', hmsAvailability],
} as const satisfies Readonly<Record<string, readonly [string, Mock]>>;

type Features = typeof FEATURES;
/** What the mocks are to answer: for each of them the plug-in's methods. */
export type MockFeaturesConfig = {
  [P in keyof Features as Exclude<Features[P][1]['key'], ''>]?: NonNullable<Features[P][1]['entry']>;
};
type Wrappers = { readonly [P in keyof Features]: InstanceType<Features[P][1]['feature']> };

function wrappers() {
  class Base {
    constructor() {
      for (const [property, [, { feature }]] of Object.entries(FEATURES)) Object.assign(this, { [property]: inject<unknown>(feature) });
    }
  }
  return Base as unknown as new () => Wrappers;
}

/** Replaces all plug-ins by mocks, and puts them back. */
@Injectable({ providedIn: 'root' })
export class MockFeaturesService extends wrappers() {
  readonly OID = 'MockFeaturesService';
  readonly observableFactoryService = inject(ObservableFactoryService);
  readonly #appDevice = inject(AppDeviceService);
  readonly #names = new Map(Object.entries(FEATURES).map(([property, [name]]) => [this[property as keyof Features], name]));
  readonly listFeatures: NativeFeatureBase<unknown>[] = [...this.#names.keys()];

  /** A second call keeps the plug-ins that were saved, and changes the answers. */
  activateMocks(config: MockFeaturesConfig = {}): Observable<NativeOperationResult> {
    // Mocks would make a browser look like a phone, where a receipt isn't saved as a file.
    void this.#appDevice.isNative;
    // All before the first mock: it makes things that others would take for the phone's.
    for (const feature of this.listFeatures) feature.backupPristineFeature();
    for (const feature of this.listFeatures) feature.activateMock(config);
    this.bubbleSortText(this.listFeatures);
    return this.#told('activateMocks', 'activated');
  }

  deactivateMocks(): Observable<NativeOperationResult> {
    for (const feature of this.listFeatures) feature.deactivateMock();
    return this.#told('deactivateMocks', 'deactivated');
  }

  /** By name, in place. */
  bubbleSortText(features: NativeFeatureBase<unknown>[]): NativeFeatureBase<unknown>[] {
    const name = (feature: unknown) => this.#names.get(feature as Wrappers[keyof Features])!;
    return features.sort((one, other) => name(one).localeCompare(name(other)));
  }

  #told(operation: string, done: string) {
    return this.observableFactoryService.createObservable<NativeOperationResult>((observer) =>
      observer.next({ operation, code: '200', message: `Mocks for all features have been ${done}` }),
    );
  }
}
