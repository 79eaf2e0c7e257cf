/*
 * Decides, before the app's injector exists, which device providers the app gets. With mocks
 * wanted, they are the wrappers plus a starter for the mocks; on a phone, the wrappers plus a
 * network service made early; otherwise none.
 */
import { type EnvironmentProviders, inject, Injector, type Provider, provideEnvironmentInitializer } from '@angular/core';
import { DEVICE, HMS_AVAILABILITY, NETWORK_INFORMATION } from '@framework/core/device/device';
import { CodePlatformService } from '@framework/core/device/platform';
import { HmsFacade } from '@framework/core/login/device-facades';
import { DeviceFeature } from '@native/device/device';
import { HmsAvailabilityService } from '@native/device/hms-availability';
import { NetworkInformationService } from '@native/device/network-information';
import { NativeUtils } from '@native/engine/native-utils';
import { ObservableFactoryService } from '@native/engine/observable-factory';
import { WINDOW } from '@native/engine/window';
import { SECURE_ZONE } from '@native/storage/secure-zone';
import { environment } from '@shell/environment/environment';

type Providers = (Provider | EnvironmentProviders)[];

/** The phone's wrappers. A plain browser goes without them, and so without the offline check and the forced upgrade. */
const features: Providers = [
  { provide: NETWORK_INFORMATION, useExisting: NetworkInformationService },
  { provide: DEVICE, useExisting: DeviceFeature },
  { provide: HMS_AVAILABILITY, useExisting: HmsAvailabilityService },
  { provide: SECURE_ZONE, useValue: 'bank' },
  provideEnvironmentInitializer(() => {
    inject(HmsFacade).device = { deviceOS: inject(CodePlatformService).getDeviceOS() };
  }),
];

/** Resolves when the phone is ready. What reads it must not be made before. */
export async function preparePhone(): Promise<Providers> {
  // The mocks are imported on demand, so they are loaded just where the environment asks for them.
  if (environment.nativeMocks) {
    const { areMocksWanted, startNativeMocks } = await import('@native/mocks/start');
    // Placed before `features`, so that the mocks' initializer runs ahead of the one that reads
    // the device's system.
    if (areMocksWanted()) return [provideEnvironmentInitializer(() => void startNativeMocks(inject(Injector))), ...features];
  }
  return 'nativeBridge' in window ? [await networkOfReadyPhone(), ...features] : [];
}

/** `deviceready` fires only once, so the network wrapper has to exist before it. */
async function networkOfReadyPhone(): Promise<Provider> {
  // A small injector of its own, holding just what the network wrapper needs, since the app's
  // isn't there yet.
  const early = Injector.create({
    providers: [
      { provide: WINDOW, useValue: window },
      { provide: NativeUtils, deps: [] },
      { provide: ObservableFactoryService, deps: [] },
      { provide: NetworkInformationService, deps: [] },
    ],
  });
  const network = early.get(NetworkInformationService);
  await new Promise((ready) => document.addEventListener('deviceready', ready, { once: true }));
  // Hands over the finished instance. `NETWORK_INFORMATION` points to this class with
  // `useExisting`, so it resolves to the same object instead of a second one made after the event.
  return { provide: NetworkInformationService, useValue: network };
}
