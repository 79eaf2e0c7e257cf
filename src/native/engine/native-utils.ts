import { inject, Injectable } from '@angular/core';
import { memberAt, WINDOW } from './window';

export const PlatformId = { ANDROID: 'android', IOS: 'ios' } as const;

@Injectable({ providedIn: 'root' })
export class NativeUtils {
  readonly #window = inject(WINDOW);

  getPlatformId(): string {
    return this.#published || PlatformId.ANDROID;
  }

  isNativeDevice(): boolean {
    return !!this.#published;
  }

  get #published() {
    return memberAt(this.#window, 'nativeBridge.platformId') as string | undefined;
  }
}
