import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { SendoraPrivateApi } from './sendora-private';

@Injectable({ providedIn: 'root' })
export class SendoraApiCustom extends SendoraPrivateApi {
  /** The rules of the fields of a new beneficiary, which may arrive as text that holds JSON. */
  loadAddbenFieldsConfigAsObject(call?: Parameters<SendoraPrivateApi['getAddbenFieldsConfig']>[0]): Observable<unknown> {
    return this.getAddbenFieldsConfig(call).pipe(map((config) => (config && typeof config === 'string' ? (JSON.parse(config) as unknown) : config)));
  }
}
