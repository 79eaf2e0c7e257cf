import { inject, Injectable } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { TranslateService } from '@framework/i18n/translate-service';

export interface DearNote {
  readonly greeting: string;
  readonly message: string;
}

/** "Dear Omar Haddad,", the same without its comma, "Dear Customer" or "Dear User". */
export type Greeting = 'name' | 'nameWithoutComma' | 'customer' | 'user';

/** The greetings of notes. */
@Injectable({ providedIn: 'root' })
export class CommonUtilUI {
  readonly #users = inject(UserFacade);
  readonly #texts = inject(TranslateService);

  /** Somebody whose name isn't known yet is greeted as a customer. */
  greet(greeting: Greeting = 'name'): string {
    if (greeting === 'user') return this.#texts.instant('common.dear_user');
    const name = this.#users.userInfo?.fullName;
    if (greeting === 'customer' || !name) return this.#texts.instant('common.dear_customer');
    return `${this.#texts.instant('common.dear')} ${name}${greeting === 'name' ? this.#texts.instant('common.comma') : ''}`;
  }

  /** The message comes in the customer's language. The greeting follows the user record, which may arrive later. */
  getDearNote(message: string): DearNote {
    const greet = () => this.greet();
    return {
      get greeting() {
        return greet();
      },
      message,
    };
  }
}
