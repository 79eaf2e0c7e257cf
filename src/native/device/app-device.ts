import { Platform } from '@angular/cdk/platform';
import { inject, Injectable } from '@angular/core';
import { DeviceOsType } from '@framework/core/codes/choices';
import { CodePlatformService } from '@framework/core/device/platform';
import { HmsFacade } from '@framework/core/login/device-facades';
import { catchError, defer, map, type Observable, of, take } from 'rxjs';
import { DeviceFeature } from './device';
import { HmsAvailabilityService } from './hms-availability';

type OsType = (typeof DeviceOsType)[keyof typeof DeviceOsType];

/** What the app runs on, for those who do things another way there. */
@Injectable({ providedIn: 'root' })
export class AppDeviceService {
  readonly #device = inject(DeviceFeature);
  readonly #platform = inject(Platform);
  readonly #codePlatform = inject(CodePlatformService);
  readonly #hms = inject(HmsAvailabilityService);
  readonly deviceInfoFacade = inject(HmsFacade);
  #isNative?: boolean;

  /** Inside of the phone's app. The first answer stays, since mocks look like a phone. */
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
    return defer(() => (this.#hms.isSupported() ? this.#hms.isHMSAvailable() : of(false))).pipe(
      take(1),
      map((answer) => answer === true),
    );
  }

  getOSType(): Observable<OsType | undefined> {
    const name = this.deviceInfoFacade.device?.deviceOS?.toUpperCase();
    return this.isHarmony().pipe(map((harmony) => (harmony ? DeviceOsType.HARMONYOS : DeviceOsType[name as keyof typeof DeviceOsType])));
  }

  /** The version has three numbers. What can't be compared isn't older. */
  OSIsOlderThan(version: string): Observable<boolean> {
    return this.#device.getOSVersion().pipe(
      map((own) => isOlder(String(own), version)),
      catchError(() => of(false)),
    );
  }
}

function isOlder(own: string, than: string): boolean {
  const numbers = /\d+(\.\d+){0,2}/.exec(own)?.[0].split('.').map(Number);
  if (!numbers || !/^\d+\.\d+\.\d+$/.test(than)) return false;
  const differences = than.split('.').map((number, i) => Number(number) - (numbers[i] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) > 0;
}
