import { ErrorHandler, inject, Injectable } from '@angular/core';
import { ShareFeature } from '@native/apps/share';

/** Hands texts, such as an account's number, to the phone's other apps. */
@Injectable({ providedIn: 'root' })
export class TextShareService {
  readonly #share = inject(ShareFeature);
  readonly #errors = inject(ErrorHandler);

  shareText(text: string): void {
    this.#share.shareText(text).subscribe({
      next: () => console.debug('Shared success'),
      error: (error) => this.#errors.handleError(error),
    });
  }
}
