import { inject, Injectable } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { translate } from '@framework/i18n/translate-service';

export interface DearNote {
  readonly greeting: string;
  readonly message: string;
}

/** Speaks to the customer by name. */
@Injectable({ providedIn: 'root' })
export class CommonUtilUI {
  readonly #users = inject(UserFacade);
  readonly #dear = translate('common.dear');
  readonly #dearCustomer = translate('common.dear_customer');

  /** The message comes in the customer's language. The greeting follows the user record, which may arrive later. */
  getDearNote(message: string): DearNote {
    const greeting = () => {
      const name = this.#users.userInfo?.fullName;
      return name ? `${this.#dear()} ${name},` : this.#dearCustomer();
    };
    return {
      get greeting() {
        return greeting();
      },
      message,
    };
  }
}
