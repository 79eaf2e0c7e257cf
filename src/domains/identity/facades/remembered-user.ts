import { inject, Injectable } from '@angular/core';
import { CodeStorageService } from '@framework/core/device/storage';
import { injectLate } from '@framework/core/util/late-code';
import { User } from '../models/user';
import { readRecord } from './stored-record';

const USER_KEY = 'user';

export interface RememberedUser extends Pick<User, 'userName' | 'firstName' | 'id' | 'fullLogin'> {
  /** The picture that this customer chose, as Base64 text. */
  readonly avatar?: string | null;
}

const logFailure = (error: unknown) => {
  console.warn('The storage failed on the remembered user.', error);
  return null;
};

/** The last customer on this phone, whom the login greets by name. A failing storage only costs the greeting, never the login. */
@Injectable({ providedIn: 'root' })
export class RememberedUserService {
  readonly #storage = inject(CodeStorageService);
  /** Loaded late, to keep it out of the login page's download. */
  readonly #fingerprints = injectLate(() => import('./user-fingerprint-data').then((m) => m.UserFingerprintDataService));

  /** Null when there is none. What can't be used is removed. */
  async read(): Promise<RememberedUser | null> {
    const user = await readRecord<User>(this.#storage, USER_KEY);
    if (!user?.userName) {
      await this.forget();
      return null;
    }
    const avatar = user.id ? await this.#storage.getItem<string>(user.id).catch(logFailure) : null;
    return { ...user, avatar };
  }

  /** Of all that the bank says of a customer, only what the login needs stays on the phone. */
  async remember({ userName, firstName, id, fullLogin }: User): Promise<void> {
    (await this.#fingerprints()).username = userName;
    await this.#storage.setItem(USER_KEY, JSON.stringify(new User({ userName, firstName, id, fullLogin }).json())).catch(logFailure);
  }

  async forget(): Promise<void> {
    await this.#storage.removeItem(USER_KEY).catch(logFailure);
  }
}
