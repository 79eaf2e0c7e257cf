import { inject } from '@angular/core';
import { Interceptor } from '@framework/connection/interceptor';
import type { ApiRequest } from '@framework/connection/request';
import type { ConnectionResponse } from '@framework/connection/response';
import { AppService } from '@framework/core/application/app-service';
import { unexpected } from '@framework/core/state/failures';
import { DecryptionFromServerUtil, EncryptionToServerUtil } from '@framework/core/util/rsa';
import { nestedModel, travelsEncrypted } from '@framework/models/encrypted-fields';
import { kindOf } from '@framework/models/model';
import { from, type Observable, of } from 'rxjs';

type Json = Record<string, unknown>;
/** A field whose text travels encrypted. */
type Place = readonly [holder: Record<string, string>, field: string];

/** All such fields of a record, however deep, or of a list of records. */
export function encryptedPlaces(model: string | undefined, value: unknown): Place[] {
  if (!model || !value) return [];
  if (Array.isArray(value)) return value.flatMap((one) => encryptedPlaces(model, one));
  if (kindOf(value) !== 'object') return [];
  return Object.entries(value as Json).flatMap(([field, held]): Place[] => {
    // A list can also arrive as an object keyed by index.
    if (/^\s*[+-]?\d/.test(field)) return encryptedPlaces(model, held);
    if (!held) return [];
    if (!travelsEncrypted(model, field)) return held instanceof Object ? encryptedPlaces(nestedModel(model, field), held) : [];
    if (typeof held === 'string') return [[value as Record<string, string>, field]];
    console.debug(`ObrEncryptDecryptInterceptor: the property ${model}.${field} should by encrypted/decrypted but is not a string value.`);
    return [];
  });
}

export const needsKey = ({ requestModelName, body }: ApiRequest) => encryptedPlaces(requestModelName, body).length > 0;

/** Encrypts the listed fields of bodies and decrypts those of answers. */
export class ObrEncryptDecryptInterceptor extends Interceptor {
  readonly #encrypter = inject(EncryptionToServerUtil);
  readonly #decrypter = inject(DecryptionFromServerUtil);
  readonly #app = inject(AppService);

  override shouldInterceptRequest = () => true;
  override shouldInterceptResponse = ({ status }: ConnectionResponse) => String(status).startsWith('2');
  override shouldInterceptError = ({ status, request }: ConnectionResponse) => status >= 400 && needsKey(request);

  override request(request: ApiRequest): Observable<ApiRequest> {
    const { requestModelName: model, body } = request;
    if (!model || kindOf(body) !== 'object') return of(request);
    const sent = request.clone();
    // A deep copy is encrypted, so that a retry doesn't encrypt the body twice.
    sent.body = JSON.parse(JSON.stringify(body)) as typeof body;
    const places = encryptedPlaces(model, sent.body);
    return places.length ? from(this.#encrypt(places).then(() => sent)) : of(sent);
  }

  override response(response: ConnectionResponse): Observable<ConnectionResponse> {
    const model = response.request.responseModelName;
    if (!encryptedPlaces(model, response.json).length) return of(response);
    const readable = response.clone();
    readable.json = structuredClone(response.json);
    return from(this.#decrypt(encryptedPlaces(model, readable.json)).then(() => readable));
  }

  /** The server may have changed its key, and no error code says so. The next request with encrypted fields re-reads the key first. */
  override error(response: ConnectionResponse): Observable<ConnectionResponse> {
    this.#app.isKeyInDoubt = true;
    return of(response);
  }

  async #encrypt(places: readonly Place[]) {
    for (const [holder, field] of places) {
      const encrypted = await this.#encrypter.encrypt(holder[field]);
      if (!encrypted) {
        console.debug(`ObrEncryptDecryptInterceptor: ${field} can't be encrypted, so the request isn't sent.`);
        throw unexpected();
      }
      holder[field] = encrypted;
    }
  }

  async #decrypt(places: readonly Place[]) {
    let pause = performance.now();
    for (const [holder, field] of places) {
      // What doesn't decrypt stays as it came.
      holder[field] = (await this.#decrypter.decrypt(holder[field])) || holder[field];
      // Each field takes some milliseconds: a long list would make the page stand still.
      if (performance.now() - pause > 30) {
        await new Promise((next) => setTimeout(next));
        pause = performance.now();
      }
    }
  }
}
