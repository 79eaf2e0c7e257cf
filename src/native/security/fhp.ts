/*
 * Connects the app to the fraud SDK. Plain operations are declared in the feature table alone,
 * while turning a capability on or off takes a second step: the table's call runs first, and its
 * answer is then replaced by a record that names the capability. A capability travels as a bare
 * number whose meaning depends on the phone, so the platform is asked before that number is turned
 * into a name for the message.
 */
import { inject, Injectable } from '@angular/core';
import { bare, fixed, record } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { actions } from '@native/engine/log';
import { NativeUtils, PlatformId } from '@native/engine/native-utils';
import { map } from 'rxjs';

/** What the SDK may collect on an Android phone. */
export enum FhpAndroidCapability {
  /**
   * The numbers start at 0 and follow the order of the members, so a member added in the middle
   * renumbers those after it. `LOCATION_CAPABILITY` is 2 here but 8 on an iPhone, where 2 is
   * `PASSCODE_CAPABILITY`.
   */
  CELLS_COLLECTION_CAPABILITY,
  ACCESS_POINTS_COLLECTION_CAPABILITY,
  LOCATION_CAPABILITY,
  ACTIVITY_COLLECTION_CAPABILITY,
  PACKAGE_COLLECTION_CAPABILITY,
  MOTION_COLLECTION_CAPABILITY,
  GLOBAL_IDENTIFICATION_CAPABILITY,
  CLOUD_IDENTIFICATION_CAPABILITY,
}
/** What it may collect on an iPhone. */
export enum FhpIosCapability {
  SWIZZLE_CAPABILITY,
  BEHAVIOR_CAPABILITY,
  PASSCODE_CAPABILITY,
  CALL_CAPABILITY,
  BATTERY_CAPABILITY,
  MOTION_CAPABILITY,
  CLOUD_IDENTIFIER_CAPABILITY,
  CELLULAR_CAPABILITY,
  LOCATION_CAPABILITY,
  NETWORK_CAPABILITY,
  DEVICE_STATUS_CAPABILITY,
  CAPTURE_CAPABILITY,
  PROXY_CAPABILITY,
  APPS_CAPABILITY,
  WEBVIEW_CAPABILITY,
  SECURITY_CAPABILITY,
}
/**
 * The type takes members of both enums and can't tell whether an id suits the phone at hand, so
 * the caller has to pick the right enum.
 */
export type FhpCapability = FhpAndroidCapability | FhpIosCapability;
export enum FhpAttributeFormat {
  /**
   * The positive values are separate bits. -1 has all bits set, so it has to be compared as a
   * whole and not tested with a mask.
   */
  FORMAT_CLEAR_TEXT = 1,
  FORMAT_HASHED = 2,
  FORMAT_ENCRYPTED = 4,
  FORMAT_SEND_ONCE = 8,
  FORMAT_DISABLED = -1,
}

export interface FhpConfig {
  /** The bank's id at the SDK's vendor. Empty where the environment has none. */
  readonly customerId: string;
  readonly targetUrl: URL | null;
  readonly globalUrl: URL;
  readonly enableSwizzleCapability: boolean;
}
export interface FhpLoginInfo {
  readonly isUserIdConfidential: boolean;
  readonly userId: string;
  readonly sessionId: string;
}
export interface FhpAttribute {
  readonly key: string;
  readonly value: string;
  readonly format: FhpAttributeFormat;
}

const prefix = '[FHP FEATURE]';
const said = (operation: string) => ({ answer: fixed(`${prefix} - ${operation} done successfully`) });

/** The SDK that looks for signs of fraud. */
@Injectable({ providedIn: 'root' })
export class FhpService extends nativeFeature('fhp', actions(prefix, 'done successfully'), {
  init: call('init', first<FhpConfig>, { answer: fixed('Init action done successfully, FHP SDK is up and running.') }),
  setLoginInfo: call('setLoginInfo', first<FhpLoginInfo>, { answer: fixed('setLoginInfo done successfully') }),
  setSessionId: call('setSessionId', first<string>, said('setSessionId')),
  setSessionListener: call('setSessionListener', undefined, said('setSessionListener')),
  setAttribute: call('setAttribute', first<FhpAttribute>, said('setAttribute')),
  setHeader: call('setHeader', first<unknown>, said('setHeader')),
  /** The SDK's cookies by their names. */
  getCookies: call('getCookies', undefined, { answer: bare<Readonly<Record<string, string>> | undefined>() }),
  setKeepAliveTimeout: call('setKeepAliveTimeout', first<number>, said('setKeepAliveTimeout')),
  stop: call('stop', undefined, said('stop')),
  switchOn: call('enableCapability', first<FhpCapability>),
  switchOff: call('disableCapability', first<FhpCapability>),
}) {
  readonly #platform = inject(NativeUtils);

  enableCapability(id: FhpCapability) {
    return this.switchOn(id).pipe(map(({ operation }) => this.#told(operation, 'enabled', id)));
  }

  disableCapability(id: FhpCapability) {
    return this.switchOff(id).pipe(map(({ operation }) => this.#told(operation, 'disabled', id)));
  }

  /**
   * A numeric enum also maps numbers back to names: id 5 reads `MOTION_COLLECTION_CAPABILITY` on
   * Android and `MOTION_CAPABILITY` elsewhere. Whatever isn't Android is taken for an iPhone. An
   * id outside the chosen enum, such as 9 on Android, puts "undefined" in the message.
   */
  #told(operation: string, state: string, id: FhpCapability) {
    const names = this.#platform.getPlatformId() === PlatformId.ANDROID ? FhpAndroidCapability : FhpIosCapability;
    return record(`${prefix} - ${operation} done successfully, ${state} ${names[id]}`, operation);
  }
}
