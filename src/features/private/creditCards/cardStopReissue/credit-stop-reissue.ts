/*
 * Fits the credit card facade to the shared pages for stopping and reissuing. Those pages list the
 * cards, take the branch that sectionOf() names, create a transaction and then confirm it. Cards
 * and transactions stay in the facade, and the accessors here only pass them through.
 */
import { inject, Injectable } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card, CardEnums } from '@domains/cards/models/card';
import { CardReissue, CardStop } from '@domains/cards/models/credit-cards';
import { TranslateService } from '@framework/i18n/translate-service';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { type StopReason, StopReissueCards, StopReissueSection } from '@shared/cards/stop-reissue/stop-reissue-cards';
import { confirmation, type Exit } from '@shared/confirmation/confirmation';
import { map } from 'rxjs';

@Injectable()
export class CreditStopReissue extends StopReissueCards<Card, CardStop, CardReissue> {
  readonly #cards = inject(CreditCardsFacade);
  readonly #texts = inject(TranslateService);
  /**
   * Shared by both confirmations. Going back keeps what the facade holds, while cancelling clears
   * it as well.
   */
  readonly #exits: Record<string, Exit> = {
    back: { cancels: 'meanwhile', event: 'back' },
    cancel: { cancels: 'meanwhile', event: 'finish', clear: () => this.reset() },
  };

  readonly texts = 'private.credit_cards.stop_reissue';
  readonly cardTitle = 'private.credit_cards.stop_reissue.credit_card';

  get card() {
    return this.#cards.selectedCard;
  }
  set card(card) {
    this.#cards.selectedCard = card;
  }
  get source() {
    return this.#cards.cards;
  }
  get reasonsSource() {
    return this.#cards.cardStopReasonsResponse;
  }
  /**
   * Read anew on each access, so it gives the transaction that is current at that moment.
   */
  get stop() {
    return this.#cards.cardStopResponse.value;
  }
  get reissue() {
    return this.#cards.cardReissueResponse.value;
  }

  loadCards() {
    this.#cards.loadCreditCards();
    return this.#cards.visibleCards;
  }

  /**
   * The status is compared in capitals, so 'Closed' and 'CLOSED' count alike. A card without a
   * status falls to the stop branch.
   */
  sectionOf({ status }: Card) {
    return status?.toUpperCase() === CardEnums.Status.CLOSED ? StopReissueSection.REISSUE : StopReissueSection.STOP;
  }

  /**
   * Starts the request and returns the stream of choices. The words are looked up when the codes
   * arrive.
   */
  loadReasons() {
    this.#cards.loadCreditStopReasons();
    const codes = this.#cards.cardStopReasonsResponse.valueNotNull$;
    return codes.pipe(map((list) => list.map((value) => ({ value, text: this.reasonText(value) }))));
  }

  /** A code that the app has no words for is shown as it is. */
  reasonText(code = '') {
    return this.#texts.find(this.text(code)) ?? code;
  }

  /**
   * The reason goes out twice, as its code and as the words that the customer saw.
   */
  createStop(card: Card, { value, text }: StopReason) {
    return this.#cards.initCreditStopTransaction(new CardStop({ card, reason: value, reasonDescription: text }));
  }

  createReissue(card: Card) {
    return this.#cards.initCreditReissueTransaction(new CardReissue({ card }));
  }

  /**
   * Call it only after createStop() has been answered, because `stop` is read here, once, and not
   * when the customer confirms.
   */
  confirmStop() {
    return confirmation<CardStop, string>({
      ...CREDIT_CONFIRMATION,
      transaction: this.stop,
      read: (id) => this.#cards.getCreditStopTransactionById(id),
      // The confirmation gives the transaction first and the state second, and the facade wants
      // them the other way round.
      send: (stop, state) => this.#cards.updateCreditStopTransaction(state, stop),
      done: 'stopSummary',
      exits: this.#exits,
    });
  }

  confirmReissue() {
    return confirmation<CardReissue, string>({
      ...CREDIT_CONFIRMATION,
      transaction: this.reissue,
      read: (id) => this.#cards.getCreditReissueTransactionById(id),
      send: (reissue, state) => this.#cards.updateCreditReissueTransaction(state, reissue),
      done: 'reissueSummary',
      exits: this.#exits,
    });
  }

  /**
   * Clears the facade itself, and with it the chosen card and the transactions that this class
   * passes through.
   */
  reset(): void {
    this.#cards.reset();
  }
}
