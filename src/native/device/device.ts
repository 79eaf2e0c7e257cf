/*
 * Turns the container's `window.device` object into observables. The field operations read one
 * property at subscription and emit its bare value, while dark mode and autofill call methods that
 * answer through callbacks. The check in `hasPlugin` comes before each of them, and where it says
 * no, the stream fails with a 403 record.
 */
import { Injectable } from '@angular/core';
import type { DeviceInfo } from '@framework/core/device/device';
import { bare, fixed } from '@native/engine/answers';
import { call, member, nativeFeature } from '@native/engine/feature';
import { memberAt } from '@native/engine/window';

/** The device as its plug-in describes it. */
export interface DeviceRecord extends DeviceInfo {
  readonly available?: boolean;
  readonly isVirtual?: boolean;
  readonly serial?: string;
  readonly nativeBridgeVersion?: string;
  readonly isTablet?: boolean;
  readonly userAgent?: string;
  /** Language and region, as in "en_US". */
  readonly deviceLocale?: string;
}
/**
 * A property that the plug-in doesn't have emits undefined instead of failing, because reading a
 * member skips the check for a function.
 */
const field = <const K extends keyof DeviceRecord>(name: K) => member(name, undefined, { answer: bare<DeviceRecord[K]>() });
const android = 'This method is not supported in iOS';

@Injectable({ providedIn: 'root' })
export class DeviceFeature extends nativeFeature('window.device', 'DEVICE FEATURE', {
  getDeviceUUID: field('uuid'),
  getOSVersion: field('version'),
  getManufacturer: field('manufacturer'),
  getIsVirtual: field('isVirtual'),
  getSerial: field('serial'),
  getNativeBridgeVersion: field('nativeBridgeVersion'),
  getModel: field('model'),
  getPlatform: field('platform'),
  getName: field('name'),
  isTablet: field('isTablet'),
  getUserAgent: field('userAgent'),
  getDeviceLocale: field('deviceLocale'),
  isDarkModeEnabled: call('isDarkModeEnabled', (ok) => [ok], { answer: bare<boolean>() }),
  enableAndroidAutofill: call('enableAndroidAutofill', undefined, { answer: fixed('Enabled Autofill'), android }),
  disableAndroidAutofill: call('disableAndroidAutofill', undefined, { answer: fixed('Disabled Autofill'), android }),
}) {
  /** The whole record. */
  getInfo() {
    // `ask` runs this only once `hasPlugin` has said yes, so the cast needs no check for a missing
    // plug-in.
    return this.ask<DeviceRecord>((observer) => {
      observer.next(this.plugin as DeviceRecord);
      observer.complete();
    });
  }

  /**
   * `window.device` alone doesn't count as the plug-in: `tessarol.device` must exist as well.
   * `isSupported` and the operations of the table all go through this check.
   */
  protected override hasPlugin(): boolean {
    return super.hasPlugin() && !!memberAt(this.window, 'tessarol.device');
  }
}
