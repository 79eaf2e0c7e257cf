/*
 * Answers questions about where the app runs. The CDK's browser checks answer synchronously, while
 * what needs a plug-in comes as an observable. The Harmony check feeds the lookup of the operating
 * system, which falls back to the name in the login facade's device record when the phone isn't
 * Harmony. The version check reads the device plug-in and leaves the comparison to a pure
 * function.
 */
import { Platform } from '@angular/cdk/platform';
import { inject, Injectable } from '@angular/core';
import { DeviceOsType } from '@framework/core/codes/choices';
import { CodePlatformService } from '@framework/core/device/platform';
import { HmsFacade } from '@framework/core/login/device-facades';
import { catchError, defer, map, type Observable, of, take } from 'rxjs';
import { DeviceFeature } from './device';
import { HmsAvailabilityService } from './hms-availability';

type OsType = (typeof DeviceOsType)[keyof typeof DeviceOsType];

/** Questions about the platform: container or browser, operating system and its version. */
@Injectable({ providedIn: 'root' })
export class AppDeviceService {
  readonly #device = inject(DeviceFeature);
  readonly #platform = inject(Platform);
  readonly #codePlatform = inject(CodePlatformService);
  readonly #hms = inject(HmsAvailabilityService);
  readonly deviceInfoFacade = inject(HmsFacade);
  #isNative?: boolean;

  /** Whether the app runs in the phone's container. The first answer is kept, since mocks create `nativeBridge` too. */
  get isNative(): boolean {
    return (this.#isNative ??= this.#codePlatform.isNative());
  }
  set isNative(isNative: boolean) {
    this.#isNative = isNative;
  }

  isAndroid(): boolean {
    return this.#platform.ANDROID;
  }

  isIOS(): boolean {
    return this.#platform.IOS;
  }

  isHarmony(): Observable<boolean> {
    // `defer` looks for the plug-in at each subscription, as it may be published late. An error
    // from the plug-in isn't caught here, so it fails `getOSType` too.
    return defer(() => (this.#hms.isSupported() ? this.#hms.isHMSAvailable() : of(false))).pipe(
      take(1),
      map((answer) => answer === true),
    );
  }

  getOSType(): Observable<OsType | undefined> {
    const name = this.deviceInfoFacade.device?.deviceOS?.toUpperCase();
    // Without a device, or with a name that isn't a key of `DeviceOsType`, this emits undefined.
    return this.isHarmony().pipe(map((harmony) => (harmony ? DeviceOsType.HARMONYOS : DeviceOsType[name as keyof typeof DeviceOsType])));
  }

  /** `version` has three numbers, as "15.0.0". Answers false where the two can't be compared. */
  OSIsOlderThan(version: string): Observable<boolean> {
    return this.#device.getOSVersion().pipe(
      map((own) => isOlder(String(own), version)),
      catchError(() => of(false)),
    );
  }
}

function isOlder(own: string, than: string): boolean {
  // Takes the first number with up to two further parts, so "14.2" becomes [14, 2].
  const numbers = /\d+(\.\d+){0,2}/.exec(own)?.[0].split('.').map(Number);
  if (!numbers || !/^\d+\.\d+\.\d+$/.test(than)) return false;
  // Parts that `own` lacks count as 0. "14.2" against "15.0.0" gives [1, -2, 0]; the first
  // difference that isn't 0 decides, and 1 means older. Equal versions give false.
  const differences = than.split('.').map((number, i) => Number(number) - (numbers[i] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) > 0;
}
