import { inject, Injectable } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardApplicationLogo } from '@domains/cards/models/card-applications';
import { SessionEnd } from '@framework/connection/session-end';
import { EMPTY, filter, map, type Observable, of } from 'rxjs';

/** The pictures of the card products. The chosen one is shown up to the receipt, so their addresses hold until the flow ends. */
@Injectable({ providedIn: 'root' })
export class ProductPictures {
  readonly #cards = inject(CreditCardsFacade);
  readonly #addresses = new Map<number, string>();

  constructor() {
    inject(SessionEnd).subscribe(() => this.reset());
  }

  /** Ends without a value for a product that has no picture. */
  addressOf({ bin }: CardApplicationLogo): Observable<string> {
    if (bin === undefined) return EMPTY;
    const known = this.#addresses.get(bin);
    if (known) return of(known);
    return this.#cards.getCreditCardType(bin).pipe(
      filter((picture) => picture?.size > 0),
      map((picture) => {
        const address = this.#addresses.get(bin) ?? URL.createObjectURL(picture);
        this.#addresses.set(bin, address);
        return address;
      }),
    );
  }

  reset(): void {
    for (const address of this.#addresses.values()) URL.revokeObjectURL(address);
    this.#addresses.clear();
  }
}
