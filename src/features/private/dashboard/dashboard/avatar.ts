import { inject, Injectable } from '@angular/core';
import { CodeStorageService } from '@framework/core/storage';

/** The pictures that customers chose of themselves. They never leave the phone. */
@Injectable({ providedIn: 'root' })
export class AvatarStore {
  readonly #storage = inject(CodeStorageService);

  /** Base64 text. */
  async read(userId: string | undefined): Promise<string | null> {
    return userId ? this.#storage.getItem<string>(userId) : null;
  }

  async write(userId: string | undefined, picture: string): Promise<void> {
    if (userId) await this.#storage.setItem(userId, picture);
  }
}
