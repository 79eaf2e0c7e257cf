import { InjectionToken } from '@angular/core';
import type { Observable } from 'rxjs';

/** What the core asks of the phone. The application's root fills these with the wrappers of the plug-ins. */
export interface NetworkInformation {
  isSupported(): boolean;
  /** The kind of the connection. `false` and "none" are offline. */
  readonly isOnlineSubject$: Observable<string | boolean>;
}
/** Without it no request is refused as offline. */
export const NETWORK_INFORMATION = new InjectionToken<NetworkInformation>('network information');

export interface DeviceInfo {
  readonly name?: string;
  readonly platform?: string;
  readonly uuid?: string;
  readonly version?: string;
  readonly model?: string;
  readonly manufacturer?: string;
  readonly deviceOS?: string;
}
export interface Device {
  getInfo(): Observable<DeviceInfo>;
  getPlatform(): Observable<unknown>;
}
export const DEVICE = new InjectionToken<Device>('device');

/** Whether this is a phone with Huawei's services. */
export const HMS_AVAILABILITY = new InjectionToken<unknown>('hms availability');
