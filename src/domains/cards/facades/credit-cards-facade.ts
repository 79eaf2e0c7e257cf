/*
 * Completes the credit card facade with the stopping and re-issuing of a card, and is the class to
 * inject. Each of the two runs on a `CardRoad` with a holder of its own: a create or a read fills
 * it, and an update then changes that transaction. The reasons for a stop are loaded apart from
 * it.
 */
import { Injectable } from '@angular/core';
import { needs } from '@framework/core/state/failures';
import { map } from 'rxjs';
import type { CardReissue, CardStop } from '../models/credit-cards';
import { CardPayments } from './card-payments';
import { CardRoad } from './card-road';

/**
 * Laid over the caller's record at the creation, so a stop with the reason Q is posted with the
 * type CREDIT as well. `as const` keeps that type a literal; otherwise it would widen to `string`.
 */
const CREDIT = { asksCode: true, adds: { alreadyExecuted: false, type: 'CREDIT' } } as const;

/** Everything about the customer's credit cards. Stopping and re-issuing one stand here, the other subjects in the classes that it extends. */
@Injectable({ providedIn: 'root' })
export class CreditCardsFacade extends CardPayments {
  readonly #stop = new CardRoad(this.cardsApi, 'Stops', () => this.cardStopResponse, CREDIT);
  readonly #reissue = new CardRoad(this.cardsApi, 'Reissues', () => this.cardReissueResponse, CREDIT);

  /** Codes, whose words are among the app's texts. */
  loadCreditStopReasons(): void {
    // The array check works at run time but says nothing about the elements, so each one is turned
    // into a string: a code 5 becomes '5'.
    this.load(
      'cardStopReasonsResponse',
      this.cardsApi.getStopsReasons().pipe(
        needs(Array.isArray),
        map((codes) => (codes as unknown[]).map(String)),
      ),
    );
  }

  initCreditStopTransaction(stop: CardStop) {
    return this.#stop.create(stop);
  }
  getCreditStopTransactionById(id: string) {
    return this.#stop.read(id);
  }
  updateCreditStopTransaction(state: string, shown?: CardStop) {
    return this.#stop.change(state, shown);
  }

  initCreditReissueTransaction(reissue: CardReissue) {
    return this.#reissue.create(reissue);
  }
  getCreditReissueTransactionById(id: string) {
    return this.#reissue.read(id);
  }
  updateCreditReissueTransaction(state: string, shown?: CardReissue) {
    return this.#reissue.change(state, shown);
  }
}
