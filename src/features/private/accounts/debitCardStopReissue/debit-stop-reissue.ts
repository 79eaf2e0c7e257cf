/*
 * Fits debit cards to the shared stop and re-issue pages by answering their questions from the
 * cards facade. Card, lists, reasons and transactions all live in the facade, and this class holds
 * no copies. A transaction is created first, and the matching confirm method then reads it from
 * the facade's response and wires up its sending and its exits.
 */
import { inject, Injectable } from '@angular/core';
import { CardsFacade, DebitCardStatus } from '@domains/cards/facades/cards-facade';
import { type DebitCard, DebitCardReissue, DebitCardStop, DebitCardStopEnums } from '@domains/cards/models/debit-cards';
import { descriptionOf } from '@domains/common/models/description-of';
import { type StopReason, StopReissueCards, StopReissueSection } from '@shared/cards/stop-reissue/stop-reissue-cards';
import { confirmation, type Exit } from '@shared/confirmation/confirmation';
import { map } from 'rxjs';

const SECTIONS: Readonly<Partial<Record<string, StopReissueSection>>> = {
  [DebitCardStatus.ACTIVE]: StopReissueSection.STOP,
  [DebitCardStatus.LOST]: StopReissueSection.REISSUE,
  [DebitCardStatus.STOLEN]: StopReissueSection.REISSUE,
};

@Injectable()
export class DebitStopReissue extends StopReissueCards<DebitCard, DebitCardStop, DebitCardReissue> {
  readonly #cards = inject(CardsFacade);

  readonly texts = 'private.accounts.debit_card_stop_ressue';
  readonly cardTitle = 'private.accounts.debit_card_stop_ressue.debit_card';

  /**
   * The selection is the facade's own, so a card chosen on its details page is already here when
   * the flow skips the lists.
   */
  get card() {
    return this.#cards.selectedDebitCard;
  }
  set card(card) {
    this.#cards.selectedDebitCard = card;
  }
  get source() {
    return this.#cards.debitCardsResponse;
  }
  get reasonsSource() {
    return this.#cards.debitStopReasonsResponse;
  }
  get stop() {
    return this.#cards.debitStopResponse.value;
  }
  get reissue() {
    return this.#cards.debitReissueResponse.value;
  }

  loadCards() {
    this.#cards.loadDebitCards();
    return this.#cards.debitCardsResponse.valueNotNull$;
  }

  sectionOf({ status = '' }: DebitCard) {
    // A missing status becomes an empty key, and that or a status outside the table gives
    // undefined, so the card belongs to neither section.
    return SECTIONS[status.toUpperCase()];
  }

  loadReasons() {
    this.#cards.loadDebitStopReasons();
    const reasons = this.#cards.debitStopReasonsResponse.valueNotNull$;
    // A reason without a key or description gets empty text instead of undefined.
    return reasons.pipe(map((list) => list.map(({ key = '', description = '' }) => ({ value: key, text: description }))));
  }

  reasonText(code: string | undefined) {
    return descriptionOf(this.#cards.debitStopReasonsResponse.value, code);
  }

  createStop(card: DebitCard, { value }: StopReason) {
    // Only a value that the enum knows is passed on; for another code find gives undefined and the
    // stop is created without a reason.
    const reason = Object.values(DebitCardStopEnums.Reason).find((known) => known === value);
    return this.#cards.initDebitStopTransaction({ body: new DebitCardStop({ card, reason, alreadyExecuted: false, type: 'STOP_ATM' }) });
  }

  createReissue(card: DebitCard) {
    return this.#cards.initDebitReissueTransaction({ body: new DebitCardReissue({ card, alreadyExecuted: false, type: 'REISSUE_ATM' }) });
  }

  confirmStop() {
    // The transaction is read at the moment of this call, so createStop must have been answered
    // before.
    return confirmation<DebitCardStop, string>({
      transaction: this.stop,
      read: (id) => this.#cards.getDebitCardTransactionById(id),
      // The facade takes the state first and the transaction second, the reverse of what the
      // confirmation passes.
      send: (stop, state) => this.#cards.updateDebitStopTransaction(state, stop),
      callBack: 'answered',
      done: 'stopSummary',
      exits: this.#exits('meanwhile'),
    });
  }

  /**
   * Differs from confirmStop in the facade calls, the event when done, and the exits, which cancel
   * 'first' here and 'meanwhile' there.
   */
  confirmReissue() {
    return confirmation<DebitCardReissue, string>({
      transaction: this.reissue,
      read: (id) => this.#cards.getDebitReissueTransactionById(id),
      send: (reissue, state) => this.#cards.updateDebitReissueTransaction(state, reissue),
      callBack: 'answered',
      done: 'reissueSummary',
      exits: this.#exits('first'),
    });
  }

  reset(): void {
    this.#cards.reset();
  }

  /**
   * 'edit' sends 'main', which the flow turns into the lists or the caller. 'cancel' sends
   * 'finish', which leads to the dashboard, and is the only exit that brings a reset.
   */
  #exits(cancels: Exit['cancels']): Record<string, Exit> {
    return {
      back: { cancels, event: 'back' },
      edit: { cancels, event: 'main' },
      cancel: { cancels, event: 'finish', clear: () => this.reset() },
    };
  }
}
