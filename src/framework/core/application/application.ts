import { inject, Injectable } from '@angular/core';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { ApiRequest } from '@framework/connection/request';
import type { ConnectionResponse } from '@framework/connection/response';
import { facade } from '@framework/core/state/facade';
import { answerTo, forLog } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { CommonUtil } from '@framework/core/util/common-util';
import { EncryptionToServerUtil } from '@framework/core/util/rsa';
import { kindOf, type Json } from '@framework/models/model';
import { defer, map, type Observable, retry } from 'rxjs';
import { AppService } from './app-service';
import type { AppInfo } from './application-records';

/** The server's settings as they came, with the token from the answer's header. */
export type ApplicationInformation = Json<AppInfo> & { readonly csrfToken?: string };

class ApplicationState {
  applicationResponse = new CodeGetResponse<ApplicationInformation>();
}

/** Reads what the server tells every client: its public key, waiting times, versions, what is switched on. */
@Injectable({ providedIn: 'root' })
export class ApplicationService extends facade('ApplicationService', ApplicationState, { keepAtLogout: true }) {
  readonly #connection = inject(Connection);
  readonly #config = inject(API_CONFIG);
  readonly #app = inject(AppService);
  readonly #util = inject(CommonUtil);
  readonly #encrypter = inject(EncryptionToServerUtil);

  /** The record, or null when the answer holds none. Only a silent call raises no loader. */
  getAppInfo({ silent = false } = {}): Observable<ApplicationInformation | null> {
    const call = defer(() =>
      this.#connection.request(
        new ApiRequest({
          method: 'GET',
          url: this.getApplicationUrl(),
          headersType: 'default',
          silent,
          // Of each attempt.
          timeout: 15_000,
          headersExtra: { 'Content-Type': 'application/json;charset=UTF-8' },
        }),
      ),
    );
    return this.request('applicationResponse', call.pipe(retry(3), map(read)), {
      clear: 'nothing',
      before: (info) => this.#adopt(info),
    });
  }

  getAppInfoAsObservable(): Observable<ApplicationInformation | null> {
    return this.getAppInfo();
  }

  getApplicationUrl(): string {
    return `${this.#config.prefix}/public/v1/applications`;
  }

  setApplicationFromResponse(response: ConnectionResponse): void {
    const info = read(response);
    this.#adopt(info);
    this.state.applicationResponse.set(info);
  }

  refreshApplication(): Promise<ApplicationInformation | null> {
    this.reset();
    return answerTo(this.getAppInfo());
  }

  /** Asks unless the record is there or on its way. */
  ensureApplicationLoaded(): void {
    if (this.applicationResponse.value || this.awaits('applicationResponse')) return;
    // Nobody waits for it yet. A failure is in the holder, for those who need the record.
    const error = (failure: unknown) => console.warn('The application information can not be read.', forLog(failure));
    this.getAppInfo({ silent: true }).subscribe({ error });
  }

  override reset(): void {
    this.state.applicationResponse.clear();
  }

  #adopt(info: ApplicationInformation | null) {
    if (info?.publicKey) this.#encrypter.setPublicKey(this.#util.sanitizePublicKey(info.publicKey));
    if (info?.otpCooldown) this.#app.setMFACooldown(info.otpCooldown);
  }
}

function read({ json, headers, isError }: ConnectionResponse): ApplicationInformation | null {
  if (isError || kindOf(json) !== 'object') return null;
  const csrfToken = headers['x-csrf-token'];
  return { ...(json as Json<AppInfo>), ...(csrfToken && { csrfToken }) };
}
