import { inject, Injectable, signal } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardApplicationLogo } from '@domains/cards/models/card-applications';
import { SessionEnd } from '@framework/connection/session-end';
import { logged } from '@framework/core/state/failures';
import { catchError, filter } from 'rxjs';

/** The pictures of the card products. The chosen one is shown up to the receipt, so their addresses hold until the flow ends. */
@Injectable({ providedIn: 'root' })
export class ProductPictures {
  readonly #cards = inject(CreditCardsFacade);
  /** By the product's `bin`. */
  readonly #addresses = signal<ReadonlyMap<number | undefined, string>>(new Map());

  constructor() {
    inject(SessionEnd).subscribe(() => this.reset());
  }

  load(products: readonly CardApplicationLogo[]): void {
    for (const { bin } of products) {
      if (bin === undefined || this.#addresses().has(bin)) continue;
      const picture = this.#cards.getCreditCardType(bin).pipe(
        filter((file) => file?.size > 0),
        catchError(logged),
      );
      picture.subscribe((file) => this.#addresses.update((known) => new Map(known).set(bin, known.get(bin) ?? URL.createObjectURL(file))));
    }
  }

  /** Undefined until the picture is there. */
  addressOf(product: CardApplicationLogo | undefined): string | undefined {
    return this.#addresses().get(product?.bin);
  }

  reset(): void {
    for (const address of this.#addresses().values()) URL.revokeObjectURL(address);
    this.#addresses.set(new Map());
  }
}
