/*
 * Drives the fraud detection SDK through `FhpService`. `init` follows the API configuration: each
 * one is turned into an SDK configuration, the SDK is started with it and its capabilities are
 * enabled, and the outcome goes to `fhpInitialized$`. The other public methods tell the SDK about
 * a login, an attribute or the session through `#send`, which logs success or failure and passes
 * neither on. `#customerId` links the two halves: the start stores it, and `setCfidCookie` needs
 * it to find the cookie.
 */
import { inject, Injectable } from '@angular/core';
import { ApiConfigurationService } from '@framework/core/config/api-configuration';
import { DEPLOYMENT } from '@framework/core/config/deployment';
import { FhpFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { forLog } from '@framework/core/state/failures';
import { AppDeviceService } from '@native/device/app-device';
import { BehaviorSubject, catchError, concatMap, from, last, map, type Observable, of, switchMap, tap } from 'rxjs';
import { FhpAndroidCapability, FhpAttributeFormat, type FhpCapability, type FhpConfig, FhpIosCapability, FhpService } from './fhp';

export const FhpAttributeKey = { TRY_LOGIN: 'tryLogin', CUSTOMER_CIF: 'cif' } as const;

const { customer, collectors, identification } = DEPLOYMENT.fraudProtection;
/** By the id of an API configuration. */
type ByEnvironment = Readonly<Record<string, string | undefined>>;

/** Ends the customer id. The SDK doesn't run in an environment that has no entry. */
const FhpEnvironmentSuffix: ByEnvironment = {
  SIT_INTERNAL_API: customer.testSuffix,
  DEV_API: customer.testSuffix,
  DEV_PROXY_API: customer.testSuffix,
  QA_EXTERNAL_API: customer.testSuffix,
  UAT_API: customer.testSuffix,
  PROD_API: '',
};
/**
 * An environment may have a suffix and no entry here, as `DEV_API` does; its SDK configuration
 * then has a null `targetUrl`.
 */
const TARGET_URLS: ByEnvironment = {
  SIT_INTERNAL_API: collectors.test,
  DEV_PROXY_API: collectors.test,
  QA_EXTERNAL_API: collectors.test,
  UAT_API: collectors.test,
  PROD_API: collectors.production,
};

/** All of them, in their order. */
const ANDROID_CAPABILITIES = Object.values(FhpAndroidCapability).filter((id) => typeof id === 'number');
/**
 * Enabled in this order. The list is written by hand, unlike Android's, so a capability added to
 * the enum stays off on iOS until it is named here.
 */
const IOS_CAPABILITIES = [
  FhpIosCapability.BEHAVIOR_CAPABILITY,
  FhpIosCapability.CALL_CAPABILITY,
  FhpIosCapability.BATTERY_CAPABILITY,
  FhpIosCapability.MOTION_CAPABILITY,
  FhpIosCapability.CLOUD_IDENTIFIER_CAPABILITY,
  FhpIosCapability.CELLULAR_CAPABILITY,
  FhpIosCapability.LOCATION_CAPABILITY,
  FhpIosCapability.NETWORK_CAPABILITY,
  FhpIosCapability.CAPTURE_CAPABILITY,
  FhpIosCapability.PROXY_CAPABILITY,
  FhpIosCapability.APPS_CAPABILITY,
  FhpIosCapability.WEBVIEW_CAPABILITY,
];

const prefix = '[FHP MANAGER SERVICE]';

/** Runs the fraud detection SDK and tells it who signs in. No failure of it reaches the customer. */
@Injectable({ providedIn: 'root' })
export class FhpManagerService {
  readonly #fhp = inject(FhpService);
  readonly #facade = inject(FhpFacade);
  readonly #apiConfiguration = inject(ApiConfigurationService);
  readonly #login = inject(LoginFacade);
  readonly #device = inject(AppDeviceService);
  readonly #initialized = new BehaviorSubject<boolean | null>(null);
  /**
   * Replaced at each start and read by `setCfidCookie`, whose cookie name ends in it.
   */
  #customerId = '';

  /** `null` until the SDK runs or is known not to. */
  readonly fhpInitialized$ = this.#initialized.asObservable();

  /** Called once, at the start. */
  init(): void {
    console.debug(`${prefix} init() LAUNCHED`);
    console.debug(`${prefix} initSessionListener`);
    this.#send('setSessionListener', this.#fhp.setSessionListener());
    // `switchMap` drops a start that is still under way when another configuration arrives, so the
    // remaining capabilities of the old start aren't asked for.
    this.#apiConfiguration.currentConfiguration.valueNotNull$
      .pipe(switchMap(({ id }) => this.#initializeFhpService(this.#configFor(id))))
      .subscribe({
        next: (runs) => this.#initialized.next(runs),
        error: (error) => {
          console.error('[FHP MANAGER SERVICE ERROR]', error);
          // A failed start counts as known not to run, so those who wait for the first answer that
          // isn't null still get one.
          this.#initialized.next(false);
        },
      });
    this.#login.onLogout.subscribe(() => this.resetSessionId());
  }

  setLoginInfo({ userId, sessionId }: { readonly userId: string; readonly sessionId: string }): void {
    // The cookie is fetched in `tap`, after the SDK has accepted the login and not alongside it.
    // It goes through its own `#send`, so a failure there doesn't turn this call into a failed
    // one.
    const told = this.#fhp.setLoginInfo({ isUserIdConfidential: false, userId, sessionId });
    this.#send('setLoginInfo', told.pipe(tap(() => this.setCfidCookie())));
  }

  setLoginAttempt(userName: string): void {
    const attribute = { key: FhpAttributeKey.TRY_LOGIN, value: userName, format: FhpAttributeFormat.FORMAT_SEND_ONCE };
    this.#send('setLoginAttempt', this.#fhp.setAttribute(attribute));
  }

  setCustomerCif(cif?: string): void {
    // A missing or empty value ends here, before the SDK is asked anything.
    if (!cif) return console.debug('[setCustomerCif] Cif is empty');
    console.debug('[setCustomerCif] sendCustomerCif');
    const set = this.#fhp.setAttribute({ key: FhpAttributeKey.CUSTOMER_CIF, value: cif, format: FhpAttributeFormat.FORMAT_CLEAR_TEXT });
    this.#send('setCustomerCif', set.pipe(tap(() => console.debug('[setCustomerCif] CustomerCifAlreadySent'))));
  }

  resetSessionId(): void {
    this.#send('setSessionId', this.#fhp.setSessionId(''));
  }

  /** Hands the SDK's cookie to the bank, which asks the vendor about it. */
  setCfidCookie(): void {
    // The cookie is named after the customer: for the id `vendor-i-bank` it is
    // `cfidsvendor-i-bank`. If the SDK answers with nothing, the bank isn't called, and the log
    // still shows a success.
    const sent = this.#fhp
      .getCookies()
      .pipe(switchMap((cookies) => (cookies ? this.#facade.sendCfidsCookie(cookies[`cfids${this.#customerId}`]) : of(undefined))));
    this.#send('setCfidCookie', sent);
  }

  /** Starts the SDK, enables the platform's capabilities one after the other, and answers whether it runs. */
  #initializeFhpService(config: FhpConfig): Observable<boolean> {
    // Stored before the check below, so that changing to an environment without the SDK also drops
    // the previous customer id.
    this.#customerId = config.customerId;
    if (!config.customerId) return of(false);
    // `concatMap` waits for one capability before it asks for the next, and `last()` reduces their
    // answers to one, so `true` comes once, when the whole list is through. If the SDK's own
    // `init` fails, no capability is tried and the error goes to the subscriber in `init()`.
    return this.#fhp.init(config).pipe(
      switchMap(() => from<FhpCapability[]>(this.#device.isAndroid() ? ANDROID_CAPABILITIES : IOS_CAPABILITIES)),
      concatMap((capability) => this.#enableCapability(capability)),
      last(),
      map(() => true),
      tap(() => console.debug(`${prefix} Services and Capabilities initialized`)),
    );
  }

  #configFor(environmentId: string): FhpConfig {
    // Both are undefined for an id that isn't in the tables. The customer id is tested against
    // `undefined` and not for a falsy suffix, because an empty suffix is a valid entry and must
    // not keep the SDK from starting. With `PROD_API` on an iPhone, the tests expect
    // `vendor-i-bank`.
    const [suffix, targetUrl] = [FhpEnvironmentSuffix[environmentId], TARGET_URLS[environmentId]];
    const android = this.#device.isAndroid();
    const { vendor, product } = customer;
    return {
      customerId: suffix === undefined ? '' : `${vendor}-${android ? customer.android : customer.ios}-${product}${suffix}`,
      targetUrl: targetUrl ? new URL(targetUrl) : null,
      globalUrl: new URL(identification),
      enableSwizzleCapability: !android,
    };
  }

  /** A capability that fails doesn't stop the chain. */
  #enableCapability(capability: FhpCapability): Observable<unknown> {
    // A numeric enum also maps a number back to its name, which serves the log. The platform picks
    // the enum, as the two number their members differently.
    const id = (this.#device.isAndroid() ? FhpAndroidCapability : FhpIosCapability)[capability];
    return this.#fhp.enableCapability(capability).pipe(
      tap((r) => console.debug(`${prefix} Enabled`, { id, r })),
      catchError((error: unknown) => {
        console.error('[FHP MANAGER SERVICE CAPABILITY ERROR]', { id, r: error });
        // Turns the error into a plain value. Left as an error, it would pass through `concatMap`
        // and end the start, and the capabilities after it would stay off.
        return of(error);
      }),
    );
  }

  /**
   * Subscribes at once and returns nothing, so callers can neither wait for the SDK nor see it
   * fail. `what` names the call in the log, as in `setLoginInfoSuccess`.
   */
  #send(what: string, call: Observable<unknown>): void {
    call.subscribe({
      next: () => console.debug(`${prefix} ${what}Success`),
      // A failed request carries its body, which holds the cookie.
      error: (error) => console.debug(`${prefix} ${what}Error`, forLog(error)),
    });
  }
}
