/*
 * Wraps the attribution SDK in streams. Simple operations are mapped onto methods of
 * `window.Adjust` by the table given to `nativeFeature`, while `create`, `trackEvent` and
 * `trackSubscription` first have to build an SDK object from plain options. These three go through
 * `#built`, which runs the builder, `#config` or `#record`, and passes the result to the matching
 * entry of the table. Option names such as `setCallbackId` are also the names of SDK setters, so
 * renaming one changes the method that is called. Mocks have to cover the SDK's classes as well as
 * its main object, so the service keeps a feature for each class.
 */
import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { bare, done, failure } from '@native/engine/answers';
import { call, direct, nativeFeature, only } from '@native/engine/feature';
import { type MockAnswers, NativeFeatureBase } from '@native/engine/feature-base';
import { type LogForm, steps } from '@native/engine/log';
import { NativeUtils, PlatformId } from '@native/engine/native-utils';
import { memberAt } from '@native/engine/window';
import { type Observable, switchMap, throwError, timer } from 'rxjs';

/** Indexed by the status number that iOS answers. */
export const TrackingAuthorizationStatus = ['NotDetermined', 'Restricted', 'Denied', 'Authorized'].map(
  (status) => `ATTrackingManagerAuthorizationStatus${status}`,
);

export interface Parameter {
  readonly key: string;
  readonly value: string;
}
/**
 * Shared by events and subscriptions; `#record` makes one setter call for each entry, in the order
 * of the list.
 */
interface Parameters {
  readonly addCallbackParameters?: readonly Parameter[];
  readonly addPartnerParameters?: readonly Parameter[];
}
export interface AdjustEventOptions extends Parameters {
  readonly eventToken: string;
  readonly setCallbackId?: string;
}
export interface AdjustSubscriptionOptions extends Parameters {
  readonly price: string;
  readonly currency: string;
  /** From the Play Store. */
  readonly sku?: string;
  readonly orderId?: string;
  readonly signature?: string;
  readonly purchaseToken?: string;
  /**
   * Used on Android alone, where `#record` calls the setter of the same name.
   */
  readonly setPurchaseTime?: string;
  /** From the App Store. */
  readonly transactionId?: string;
  readonly receipt?: string;
  /**
   * Reaches the SDK through `setTransactionDate`, a name that `trackSubscription` adds to the
   * options.
   */
  readonly transactionDate?: string;
  readonly setSalesRegion?: string;
}
export interface AdjustCreateOptions {
  readonly token: string;
  /** Names of the SDK's own constants. */
  readonly environment: string;
  readonly logLevel?: string;
  /**
   * Only `true` has an effect, as the SDK's setter is called without a value.
   */
  readonly deactivateSKAdNetworkHandling?: boolean;
  /** Seconds. */
  readonly startDelay?: number;
  /**
   * Handed on whenever it is defined, so `false` reaches the SDK too.
   */
  readonly setEventBufferingEnabled?: boolean;
  /**
   * The names fix which number is which; `#config` passes them on by position.
   */
  readonly setAppSecret?: Readonly<Record<'secretId' | 'info1' | 'info2' | 'info3' | 'info4', number>>;
  readonly setSendInBackground?: boolean;
  readonly trackerToken?: string;
  readonly setShouldLaunchDeeplink?: boolean;
  /** Each adds a listener, whose events the stream of `create` emits. */
  readonly setAttributionCallbackListener?: boolean;
  readonly setEventTrackingSucceededCallbackListener?: boolean;
  readonly setEventTrackingFailedCallbackListener?: boolean;
  readonly setSessionTrackingSucceededCallbackListener?: boolean;
  readonly setSessionTrackingFailedCallbackListener?: boolean;
  readonly setDeferredDeeplinkCallbackListener?: boolean;
}
/**
 * Each key is both the option and the SDK method that takes the listener; each value is the
 * property under which the event appears in the stream of `create`.
 */
const LISTENERS = {
  setAttributionCallbackListener: 'attributionCallbackListenerChange',
  setEventTrackingSucceededCallbackListener: 'eventTrackingSucceededCallbackListenerChange',
  setEventTrackingFailedCallbackListener: 'eventTrackingFailedCallbackListenerChange',
  setSessionTrackingSucceededCallbackListener: 'sessionTrackingSucceededCallbackListenerChange',
  setSessionTrackingFailedCallbackListener: 'sessionTrackingFailedCallbackListenerChange',
  setDeferredDeeplinkCallbackListener: 'deferredDeeplinkCallbackListenerChange',
} as const;

/** A configuration, event or subscription of the SDK. Only its setters are used. */
type SdkRecord = Readonly<Record<string, (...values: unknown[]) => void>>;
/**
 * The static side is a record as well, because `#config` reads constants such as the log level
 * from the class itself.
 */
type SdkClass = (new (...values: unknown[]) => SdkRecord) & Readonly<Record<string, unknown>>;
/**
 * The order matters: `hasPlugin` requires the first two, and the two classes for store
 * subscriptions may be absent.
 */
export const SDK_CLASSES = ['AdjustConfig', 'AdjustEvent', 'AdjustPlayStoreSubscription', 'AdjustAppStoreSubscription'] as const;

/** One of the classes that come with the SDK, so that mocks can replace it and put it back. */
export class AdjustRecordClass extends NativeFeatureBase {
  isSupported(): boolean {
    return this.hasPlugin();
  }
}

const prefix = 'ADJUST FEATURE';
/**
 * Replaces the two texts for `create` alone. For other operations the condition is `false`, and
 * spreading that adds nothing.
 */
const form: LogForm = (operation) => ({
  ...steps(prefix)(operation),
  ...(operation === 'create' && {
    done: `${prefix}[create Adjust session created successfully]`,
    failed: `${prefix}[create Adjust session creation failed]`,
  }),
});
const finished = { answer: done() };
/**
 * Leaves out both callbacks and spreads the record into two arguments: `{ key: 'a', value: '1' }`
 * becomes `'a', '1'`.
 */
const parameter = (_ok: unknown, _fail: unknown, { key, value }: Parameter) => [key, value];
/**
 * For SDK methods that take a success callback and nothing else, so the failure callback is not
 * passed on.
 */
const read = <const M extends string, T>(method: M, answer: (answer: T) => T) => call(method, (ok) => [ok], { answer });

/** The attribution SDK: which advertisement brought a customer. */
@Injectable({ providedIn: 'root' })
export class AdjustService extends nativeFeature(
  'window.Adjust',
  form,
  {
    addSessionCallbackParameter: direct('addSessionCallbackParameter', parameter, finished),
    addSessionPartnerParameter: direct('addSessionPartnerParameter', parameter, finished),
    removeSessionCallbackParameter: direct('removeSessionCallbackParameter', only<string>, finished),
    resetSessionPartnerParameters: direct('resetSessionPartnerParameters', undefined, finished),
    setOfflineMode: direct('setOfflineMode', only<boolean>, finished),
    setEnabled: direct('setEnabled', only<boolean>, finished),
    isEnabled: read('isEnabled', bare<boolean>()),
    getAdid: read('getAdid', bare<string>()),
    setPushToken: direct('setPushToken', only<string>, finished),
    getAttribution: read('getAttribution', bare<unknown>()),
    getSdkVersion: read('getSdkVersion', bare<string>()),
    disableThirdPartySharing: direct('disableThirdPartySharing', undefined, finished),
    start: direct('create', only<SdkRecord>, finished),
    openUrl: direct('appWillOpenUrl', only<string>, finished),
    track: direct('trackEvent', only<SdkRecord>, finished),
    trackPlayStore: direct('trackPlayStoreSubscription', only<SdkRecord>, finished),
    trackAppStore: direct('trackAppStoreSubscription', only<SdkRecord>, finished),
    getIdfa: read('getIdfa', bare<string>()),
    getGoogleAdId: read('getGoogleAdId', bare<string>()),
    authorizeTracking: call('requestTrackingAuthorizationWithCompletionHandler', (ok) => [ok], {
      answer: (status: number) => TrackingAuthorizationStatus[status],
    }),
  },
  { catches: true },
) {
  readonly #platform = inject(NativeUtils);
  /**
   * One feature for each class, so that the three mock methods below can treat the classes like
   * the main object.
   */
  readonly #classes = SDK_CLASSES.map((path) => new AdjustRecordClass(path));

  /** Starts the session. The stream stays open and emits the events of the requested listeners. */
  create(options: AdjustCreateOptions): Observable<NativeOperationResult & Readonly<Record<string, unknown>>> {
    return this.ask((observer) => {
      // Makes a listener for one key. An attribution, for example, is emitted as `{ code: '200',
      // operation: 'create', attributionCallbackListenerChange: heard }`.
      const hear = (key: string) => (heard: unknown) => observer.next({ code: '200', operation: 'create', [key]: heard });
      return this.#built('create', () => this.#config(options, hear), this.start).subscribe({
        // Completion is not passed on, since listeners may still emit after the start has been
        // answered. The answer is copied into a new object, which also gives it the wider type of
        // the stream.
        next: (answer) => observer.next({ ...answer }),
        error: (error) => observer.error(error),
      });
    });
  }

  /** The SDK needs a moment after the app has come to the front. */
  appWillOpenUrl(url: string) {
    // `timer` emits once after 300 ms, and `switchMap` calls `openUrl` only then.
    const opened = timer(300).pipe(switchMap(() => this.openUrl(url)));
    return this.ask<NativeOperationResult>((observer) => opened.subscribe(observer));
  }

  trackEvent(options: AdjustEventOptions) {
    // The token goes to the constructor, and the callback id is set afterwards if there is one.
    return this.#built('trackEvent', () => this.#record('AdjustEvent', [options.eventToken], options, ['setCallbackId']), this.track);
  }

  /** A subscription bought in the phone's store. */
  trackSubscription(options: AdjustSubscriptionOptions) {
    const { price, currency, sku, orderId, signature, purchaseToken, transactionId, receipt, transactionDate } = options;
    switch (this.#platform.getPlatformId()) {
      case PlatformId.ANDROID: {
        // The SDK's constructor takes these by position. A missing option stays in the list as
        // `undefined`, so that the values after it keep their places.
        const values = [price, currency, sku, orderId, signature, purchaseToken];
        const build = () => this.#record('AdjustPlayStoreSubscription', values, options, ['setPurchaseTime']);
        return this.#built('trackPlayStoreSubscription', build, this.trackPlayStore);
      }
      case PlatformId.IOS: {
        // `#record` finds a setter's value under the setter's own name, so the date is repeated as
        // `setTransactionDate`. Without this the setter would be skipped.
        const settings = { ...options, setTransactionDate: transactionDate };
        const values = [price, currency, transactionId, receipt];
        const build = () => this.#record('AdjustAppStoreSubscription', values, settings, ['setTransactionDate', 'setSalesRegion']);
        return this.#built('trackAppStoreSubscription', build, this.trackAppStore);
      }
      default:
        return unknownPlatform('trackAppStoreSubscription');
    }
  }

  /** The phone's id for advertisers. */
  getMarketId(): Observable<string> {
    switch (this.#platform.getPlatformId()) {
      case PlatformId.ANDROID:
        return this.getGoogleAdId();
      case PlatformId.IOS:
        return this.getIdfa();
      default:
        return unknownPlatform('getIdfa');
    }
  }

  /**
   * On iOS the status number is answered as a name: 3 becomes
   * `ATTrackingManagerAuthorizationStatusAuthorized`. On other platforms nothing is thrown at the
   * caller; the stream itself fails with code 403.
   */
  requestTrackingAuthorizationWithCompletionHandler(): Observable<string> {
    if (this.#platform.getPlatformId() === PlatformId.IOS) return this.authorizeTracking();
    const operation = 'requestTrackingAuthorizationWithCompletionHandler';
    return throwError(() => ({ code: '403', operation, message: 'This operation is only available for iOS devices' }));
  }

  /**
   * The main object and the classes are backed up, mocked and restored together. Otherwise a
   * mocked `create` could receive a configuration built by the real class, or the other way round.
   */
  override backupPristineFeature(): void {
    super.backupPristineFeature();
    for (const sdkClass of this.#classes) sdkClass.backupPristineFeature();
  }
  override activateMock(answers?: MockAnswers): void {
    super.activateMock(answers);
    for (const sdkClass of this.#classes) sdkClass.activateMock(answers);
  }
  override deactivateMock(): void {
    super.deactivateMock();
    for (const sdkClass of this.#classes) sdkClass.deactivateMock();
  }

  /**
   * Besides the main object this needs `AdjustConfig` and `AdjustEvent`, without which neither
   * `create` nor `trackEvent` could build its record.
   */
  protected override hasPlugin(): boolean {
    return super.hasPlugin() && SDK_CLASSES.slice(0, 2).every((name) => memberAt(this.window, name));
  }

  /**
   * Looked up again at each call, so a class that a mock has put in place or taken away since is
   * respected. The cast checks nothing: if the member is no constructor, `new` throws, and
   * `#built` turns that into a failure.
   */
  #class(name: (typeof SDK_CLASSES)[number]) {
    return memberAt(this.window, name) as SdkClass;
  }

  /**
   * Builds the whole configuration before `create` hands it to the SDK. `environment` and
   * `logLevel` hold names, which are looked up as static members of the class.
   */
  #config(options: AdjustCreateOptions, hear: (key: string) => (heard: unknown) => void): SdkRecord {
    const constants = this.#class('AdjustConfig');
    const config = new constants(options.token, constants[options.environment]);
    const set = (name: string, ...values: unknown[]) => config[name](...values);
    // Tests for `undefined` rather than for truth, so that a flag can be switched off explicitly
    // with `false`.
    const setFlag = (name: keyof AdjustCreateOptions) => {
      if (options[name] !== undefined) set(name, options[name]);
    };
    if (options.logLevel) set('setLogLevel', constants[options.logLevel]);
    if (options.deactivateSKAdNetworkHandling) set('deactivateSKAdNetworkHandling');
    // A delay of 0 is treated like none, and the setter is not called.
    if (options.startDelay) set('setDelayStart', options.startDelay);
    setFlag('setEventBufferingEnabled');
    if (options.setAppSecret) {
      const { secretId, info1, info2, info3, info4 } = options.setAppSecret;
      set('setAppSecret', secretId, info1, info2, info3, info4);
    }
    setFlag('setSendInBackground');
    if (options.trackerToken) set('setDefaultTracker', options.trackerToken);
    setFlag('setShouldLaunchDeeplink');
    // The entry's name selects both the option to test and the method to call; only requested
    // listeners are registered.
    for (const [name, key] of Object.entries(LISTENERS)) if (options[name as keyof typeof LISTENERS]) set(name, hear(key));
    return config;
  }

  /** Builds an event or a subscription: calls each of `setters` that has an option, then adds the parameters. */
  #record<O extends Parameters>(
    name: (typeof SDK_CLASSES)[number],
    values: unknown[],
    options: O,
    setters: (string & keyof O)[],
  ): SdkRecord {
    const built = new (this.#class(name))(...values);
    // Empty strings count as missing here, so their setter is not called.
    for (const setter of setters) if (options[setter]) built[setter](options[setter]);
    // The plural `s` leads from the setter to its option: `addCallbackParameter` reads
    // `addCallbackParameters` and is called once per entry. A missing list counts as empty.
    for (const setter of ['addCallbackParameter', 'addPartnerParameter'] as const) {
      for (const { key, value } of options[`${setter}s`] ?? []) built[setter](key, value);
    }
    return built;
  }

  /** An exception while the record is built becomes the same 500 record as one while it is sent. */
  #built<T>(operation: string, build: () => SdkRecord, send: (record: SdkRecord) => Observable<T>): Observable<T> {
    // `build` runs inside the callback, so its exception reaches the subscriber as an error of the
    // stream and not the caller of the method.
    return this.ask((observer) => {
      try {
        // `send` arrives as a bare method, such as `this.start`, and would lose its `this` without
        // `call`.
        return send.call(this, build()).subscribe(observer);
      } catch (error) {
        return observer.error(failure(error, operation));
      }
    });
  }
}

/**
 * The record is made anew for each subscriber. Standing below the class does no harm, because the
 * methods read this constant only when they are called.
 */
const unknownPlatform = (operation: string) => throwError(() => ({ code: '500', operation }));
