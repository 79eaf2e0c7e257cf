import { inject, Injectable } from '@angular/core';
import { ApiConfigurationService } from '@framework/core/config/api-configuration';
import { DEPLOYMENT } from '@framework/core/config/deployment';
import { FhpFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { AppDeviceService } from '@native/device/app-device';
import { BehaviorSubject, catchError, concatMap, from, last, map, type Observable, of, switchMap, tap } from 'rxjs';
import { FhpAndroidCapability, FhpAttributeFormat, type FhpCapability, type FhpConfig, FhpIosCapability, FhpService } from './fhp';

export const FhpAttributeKey = { TRY_LOGIN: 'tryLogin', CUSTOMER_CIF: 'cif' } as const;

const { customer, collectors, identification } = DEPLOYMENT.fraudProtection;
const test = { suffix: customer.testSuffix, collector: collectors.test };
/** By the id of the API configuration. The SDK doesn't run with any other. */
const ENVIRONMENTS: Readonly<Record<string, { readonly suffix: string; readonly collector?: string } | undefined>> = {
  SIT_INTERNAL_API: test,
  DEV_API: { suffix: customer.testSuffix },
  DEV_PROXY_API: test,
  QA_EXTERNAL_API: test,
  UAT_API: test,
  PROD_API: { suffix: '', collector: collectors.production },
};

/** All of them, in their order. */
const ANDROID_CAPABILITIES = Object.values(FhpAndroidCapability).filter((id) => typeof id === 'number');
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

/** Runs the SDK against fraud and tells it who signs in. No failure of it reaches the customer. */
@Injectable({ providedIn: 'root' })
export class FhpManagerService {
  readonly #fhp = inject(FhpService);
  readonly #facade = inject(FhpFacade);
  readonly #apiConfiguration = inject(ApiConfigurationService);
  readonly #login = inject(LoginFacade);
  readonly #device = inject(AppDeviceService);
  readonly #initialized = new BehaviorSubject<boolean | null>(null);
  #customerId = '';

  /** `null` until the SDK runs or is known not to. */
  readonly fhpInitialized$ = this.#initialized.asObservable();

  /** Called once, at the start. */
  init(): void {
    console.debug(`${prefix} init() LAUNCHED`);
    console.debug(`${prefix} initSessionListener`);
    this.#send('setSessionListener', this.#fhp.setSessionListener());
    this.#apiConfiguration.currentConfiguration.valueNotNull$.pipe(switchMap(({ id }) => this.#start(id))).subscribe({
      next: (runs) => this.#initialized.next(runs),
      error: (error) => {
        console.error('[FHP MANAGER SERVICE ERROR]', error);
        this.#initialized.next(false);
      },
    });
    this.#login.onLogout.subscribe(() => this.resetSessionId());
  }

  setLoginInfo({ userId, sessionId }: { readonly userId: string; readonly sessionId: string }): void {
    const told = this.#fhp.setLoginInfo({ isUserIdConfidential: false, userId, sessionId });
    this.#send('setLoginInfo', told.pipe(tap(() => this.setCfidCookie())));
  }

  setLoginAttempt(userName: string): void {
    this.#attribute(FhpAttributeKey.TRY_LOGIN, userName, FhpAttributeFormat.FORMAT_SEND_ONCE);
  }

  setCustomerCif(cif?: string): void {
    if (cif) this.#attribute(FhpAttributeKey.CUSTOMER_CIF, cif, FhpAttributeFormat.FORMAT_CLEAR_TEXT);
    else console.debug('[setCustomerCif] Cif is empty');
  }

  resetSessionId(): void {
    this.#send('setSessionId', this.#fhp.setSessionId(''));
  }

  /** Hands the SDK's cookie to the bank, which asks the vendor about it. */
  setCfidCookie(): void {
    const sent = this.#fhp
      .getCookies()
      .pipe(switchMap((cookies) => (cookies ? this.#facade.sendCfidsCookie(cookies[`cfids${this.#customerId}`]) : of(undefined))));
    this.#send('setCfidCookie', sent);
  }

  /** Whether the SDK runs. */
  #start(environmentId: string): Observable<boolean> {
    const config = this.#configFor(environmentId);
    this.#customerId = config.customerId;
    if (!config.customerId) return of(false);
    return this.#fhp.init(config).pipe(
      switchMap(() => from<FhpCapability[]>(this.#device.isAndroid() ? ANDROID_CAPABILITIES : IOS_CAPABILITIES)),
      concatMap((capability) => this.#enable(capability)),
      last(),
      map(() => true),
      tap(() => console.debug(`${prefix} Services and Capabilities initialized`)),
    );
  }

  #configFor(environmentId: string): FhpConfig {
    const environment = ENVIRONMENTS[environmentId];
    const android = this.#device.isAndroid();
    const { vendor, product } = customer;
    return {
      customerId: environment ? `${vendor}-${android ? customer.android : customer.ios}-${product}${environment.suffix}` : '',
      targetUrl: environment?.collector ? new URL(environment.collector) : null,
      globalUrl: new URL(identification),
      enableSwizzleCapability: !android,
    };
  }

  /** One that can't be switched on doesn't hold up the others. */
  #enable(capability: FhpCapability): Observable<unknown> {
    return this.#fhp.enableCapability(capability).pipe(
      tap(({ message }) => console.debug(`${prefix} Enabled`, message)),
      catchError((error: unknown) => {
        console.error('[FHP MANAGER SERVICE CAPABILITY ERROR]', capability, error);
        return of(error);
      }),
    );
  }

  #attribute(key: string, value: string, format: FhpAttributeFormat): void {
    this.#send(key, this.#fhp.setAttribute({ key, value, format }));
  }

  #send(what: string, call: Observable<unknown>): void {
    call.subscribe({
      next: () => console.debug(`${prefix} ${what}Success`),
      error: (error) => console.debug(`${prefix} ${what}Error`, error),
    });
  }
}
