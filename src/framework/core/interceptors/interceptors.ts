/*
 * Prepares requests for the bank and draws tokens, session time and the end of the loader from
 * what comes back. `provideConnection` creates the chosen interceptors once, when the injector
 * starts, and hands them to `Connection`, which calls their hooks for requests, answers, failures
 * and endings. A request hook returns the request to go on with, or an error that stops it.
 * Between calls the interceptors remember the tokens, the state of the network and the calls under
 * way, so one instance has to serve all requests.
 */
import { provideHttpClient, withNoXsrfProtection } from '@angular/common/http';
import { type EnvironmentProviders, inject, InjectionToken, makeEnvironmentProviders, provideEnvironmentInitializer } from '@angular/core';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { Interceptor } from '@framework/connection/interceptor';
import { type ApiRequest, headersTemplates } from '@framework/connection/request';
import type { ConnectionResponse } from '@framework/connection/response';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { NETWORK_INFORMATION } from '@framework/core/device/device';
import { LoginFacade } from '@framework/core/login/login';
import { ownFailure, unexpected } from '@framework/core/state/failures';
import { DecryptionFromServerUtil } from '@framework/core/util/rsa';
import { CodeLanguageService } from '@framework/i18n/language';
import { from, map, type Observable, of, throwError } from 'rxjs';
import { needsKey, ObrEncryptDecryptInterceptor } from './field-encryption';

const always = () => true;
/**
 * HEAD requests go out without the tokens, and also without the language that the customer has
 * chosen.
 */
const hasTokens = ({ method }: ApiRequest) => method !== 'HEAD';

/**
 * The header map is built anew rather than written to, so the request passed in keeps its own
 * headers even if the clone shares the map with it.
 */
function withHeader(request: ApiRequest, name: string, value: string | undefined): ApiRequest {
  const copy = request.clone();
  copy.headersExtra = { ...copy.headersExtra, [name]: value };
  return copy;
}

export class ForceLogoutInterceptor extends Interceptor {
  readonly #login = inject(LoginFacade);

  /** A 401 arrives as a failure and skips response hooks, so its caller handles it and nobody is logged out. */
  override shouldInterceptResponse = ({ status }: ConnectionResponse) => status === 401;
  override response(response: ConnectionResponse) {
    return from(this.#login.doLogout()).pipe(map(() => response));
  }
}

export class PublicKeyInterceptor extends Interceptor {
  readonly #decrypter = inject(DecryptionFromServerUtil);

  override shouldInterceptRequest = always;
  /**
   * The request waits for the key. Trimming comes before the split, since a line break at the end
   * would otherwise count as the last line and leave the END marker in the header. BEGIN, a, b,
   * END becomes a and b.
   */
  override request(request: ApiRequest) {
    return from(this.#decrypter.getPublicKey()).pipe(
      // Lines can't break in a header: the server reads a backslash and an n.
      map((key) => withHeader(request, 'X-CLIENT-PLUBLIC-KEY', key.trim().split('\n').slice(1, -1).join('\\n'))),
    );
  }
}

export class NoConnectionInterceptor extends Interceptor {
  /**
   * Stays undefined where the device can't tell. Then requests pass, because only `false` and
   * "none" count as offline.
   */
  #status?: string | boolean;

  constructor(priority: number) {
    super(priority);
    const network = inject(NETWORK_INFORMATION, { optional: true });
    if (network?.isSupported()) network.isOnlineSubject$.subscribe((status) => (this.#status = status));
  }

  override shouldInterceptRequest = always;
  /**
   * The failure carries no status, by which callers can tell that nothing was sent.
   */
  override request(request: ApiRequest): Observable<ApiRequest> {
    const offline = this.#status === false || this.#status === 'none';
    return offline ? throwError(() => ownFailure('common.no_connection')) : of(request);
  }
}

export class MaxInactiveIntervalInterceptor extends Interceptor {
  readonly #login = inject(LoginFacade);

  override shouldInterceptResponse = always;
  /**
   * Only successful answers prolong the session, as there is no hook for failures here. The facade
   * may still decline, if the time is already over.
   */
  override response(response: ConnectionResponse) {
    this.#login.refreshMaxInactiveIntervalCountdown();
    return of(response);
  }
}

export class LanguageInterceptor extends Interceptor {
  readonly #language = inject(CodeLanguageService);
  readonly #locales: Readonly<Record<string, string>> = { en: 'en-US', ar: 'ar-SA' };

  override shouldInterceptRequest = hasTokens;
  override request(request: ApiRequest) {
    const code = this.#language.currentLanguageCode;
    // The code is read for each request, so a change of language takes effect with the next one. A
    // code without an entry goes out as it is: "ar" becomes "ar-SA", but "fr" stays "fr".
    return of(withHeader(request, 'Accept-Language', this.#locales[code] ?? code));
  }
}

/** Sends back the newest token that an answer or a failure brought. */
class TokenInterceptor extends Interceptor {
  /**
   * Belongs to the instance, so the MFA and the CSRF token don't mix.
   */
  #token = '';

  constructor(
    priority: number,
    protected readonly header: string,
  ) {
    super(priority);
  }

  override shouldInterceptRequest = hasTokens;
  override shouldInterceptResponse = always;
  override shouldInterceptError = always;

  /**
   * Until a first token has arrived, the header is left out altogether.
   */
  override request(request: ApiRequest): Observable<ApiRequest> {
    return of(this.#token ? withHeader(request, this.header, this.#token) : request);
  }
  override response(response: ConnectionResponse) {
    // An answer without the header keeps the token from before. The lookup takes the exact key, so
    // subclasses give the name in lower case.
    this.#token = response.headers[this.header] || this.#token;
    return of(response);
  }
  /**
   * Only takes the token from the failure and passes it on, so it remains a failure for the
   * caller.
   */
  override error(response: ConnectionResponse) {
    return this.response(response);
  }
}

export class MfaInterceptor extends TokenInterceptor {
  constructor(priority: number) {
    super(priority, 'x-mfa-token');
  }
}

export class CsrfInterceptor extends TokenInterceptor {
  readonly #app = inject(AppService);
  readonly #application = inject(ApplicationService);

  constructor(priority: number) {
    super(priority, 'x-csrf-token');
  }

  /** Not for application information: it would wait for itself. */
  override shouldInterceptRequest = (request: ApiRequest) => hasTokens(request) && request.url !== this.#application.getApplicationUrl();

  /**
   * Waits for fresh information if a refresh was asked for, or if the bank's key is in doubt and
   * this request has something to encrypt. The waiting request gets the token from the body of
   * that information. Others get the one that the base class remembers from headers.
   */
  override request(request: ApiRequest): Observable<ApiRequest> {
    const waits = this.#app.getRefreshApplication() || (this.#app.isKeyInDoubt && needsKey(request));
    if (!waits) return super.request(request);
    // Comes before the answer, so that requests made in the meantime don't each start a refresh of
    // their own.
    this.#app.applicationRefreshed();
    return from(this.#application.refreshApplication()).pipe(
      map((info) => {
        // Thrown inside `map`, this becomes the failure of the waiting request, which is then not
        // sent.
        if (!info) throw unexpected();
        return withHeader(request, this.header, info.csrf);
      }),
    );
  }
}

/** Milliseconds. A server that never answers must not hold the customer, behind the loader or at a Proceed that waits. Files take their time. */
const patience = ({ responseType, body }: ApiRequest) => (responseType === 'blob' || body instanceof FormData ? 300_000 : 60_000);

/**
 * Shows the loader from the first call that isn't silent until the last one has ended, and gives
 * every request its time limit. `sending` identifies a call from start to end, so clones made by
 * other interceptors must keep it.
 */
export class LoaderInterceptor extends Interceptor {
  readonly #loader = inject(AppService).loaderSubject$;
  /** The calls under way. Each counts once, however it ends. */
  readonly #calls = new Set<symbol | undefined>();

  override shouldInterceptRequest = always;
  override shouldInterceptError = always;
  override shouldInterceptFinalize = always;

  override request(request: ApiRequest) {
    if (!isSilent(request)) {
      this.#calls.add(request.sending);
      this.#loader.next(true);
    }
    // A limit set by the caller wins. Silent calls get one as well: 60,000 milliseconds, or
    // 300,000 for files.
    return of(Object.assign(request.clone(), { timeout: request.timeout || patience(request) }));
  }
  /**
   * Ends the call at once. When `finalize` follows for the same call, it finds nothing left to
   * delete and does nothing.
   */
  override error(response: ConnectionResponse) {
    this.finalize(response.request);
    return of(response);
  }
  /** Not with the response: the loader stays until the answer is decrypted. */
  override finalize({ sending }: ApiRequest) {
    // `delete` is false for silent calls and for those already ended, so neither can hide the
    // loader of others. With two calls open, the first to end leaves one in the set and the loader
    // stays; the second empties it.
    if (this.#calls.delete(sending) && !this.#calls.size) this.#loader.next(false);
  }
}
/**
 * Only reading this address is silent by itself. Another method on it shows the loader unless the
 * caller says otherwise.
 */
const isSilent = ({ silent, method, url }: ApiRequest) => silent || (method === 'GET' && url.includes('public/v1/nafath-biometrics'));

export class NoContentInterceptor extends Interceptor {
  override shouldInterceptResponse = ({ status }: ConnectionResponse) => status === 204;
  /**
   * A 204 has no body, so an empty list takes its place. It is set on a clone, which leaves the
   * received response alone.
   */
  override response(response: ConnectionResponse) {
    return of(Object.assign(response.clone(), { json: [] }));
  }
}

/** Each with its priority: the higher, the earlier in every stage. */
const INTERCEPTORS = {
  ForceLogoutInterceptor: () => new ForceLogoutInterceptor(100),
  PublicKeyInterceptor: () => new PublicKeyInterceptor(95),
  NoConnectionInterceptor: () => new NoConnectionInterceptor(90),
  MaxInactiveIntervalInterceptor: () => new MaxInactiveIntervalInterceptor(70),
  LanguageInterceptor: () => new LanguageInterceptor(60),
  CsrfInterceptor: () => new CsrfInterceptor(55),
  // Below the network check and the wait for application information: a request that fails at
  // either was never added to the calls.
  LoaderInterceptor: () => new LoaderInterceptor(50),
  MfaInterceptor: () => new MfaInterceptor(40),
  // Has to come after `CsrfInterceptor`, whose refresh brings the key that this one encrypts with.
  EncryptDecryptInterceptor: () => new ObrEncryptDecryptInterceptor(15),
  NoContentInterceptor: () => new NoContentInterceptor(10),
};
export type InterceptorKey = keyof typeof INTERCEPTORS;

export interface FacadeAppConfig {
  /** Handed on under "oauth.config". */
  readonly connection?: object;
  readonly baseUrl: string;
  /** All, if none are named. */
  readonly interceptors?: readonly InterceptorKey[];
}
export const FACADE_APP_CONFIG = new InjectionToken<FacadeAppConfig>('');
export const OAUTH_CONFIG = new InjectionToken<object>('oauth.config');

/** The connection to the bank with all that happens to its requests and answers. For the application's root. */
export function provideConnection(config: FacadeAppConfig): EnvironmentProviders {
  return makeEnvironmentProviders([
    // `CsrfInterceptor` sends the bank's own CSRF token.
    provideHttpClient(withNoXsrfProtection()),
    { provide: FACADE_APP_CONFIG, useValue: config },
    { provide: OAUTH_CONFIG, useValue: config.connection ?? {} },
    { provide: API_CONFIG, useFactory: () => ({ prefix: config.baseUrl }) },
    provideEnvironmentInitializer(() => {
      // Both templates share this object. For methods other than HEAD, `LanguageInterceptor` sets
      // the customer's language over it.
      const language = { 'Accept-Language': 'en-US' };
      Object.assign(headersTemplates, { default: language, identification: language });
      // An empty list counts like a missing one and registers all of them.
      const keys = (Object.keys(INTERCEPTORS) as InterceptorKey[]).filter(
        (key) => !config.interceptors?.length || config.interceptors.includes(key),
      );
      console.debug('** Registered Interceptors: ', keys);
      // The interceptors are made here and not earlier, because their fields call `inject`, which
      // works only in an injection context such as this initializer.
      inject(Connection).registerInterceptors(keys.map((key) => INTERCEPTORS[key]()));
    }),
  ]);
}
