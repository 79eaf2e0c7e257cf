import { inject } from '@angular/core';
import { displayDates } from '@domains/common/models/display-dates';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { defer, EMPTY, map, type Observable } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import { type Card, CardEnums } from '../models/card';
import { type CardDetail, CardDetailEnums } from '../models/credit-cards';
import { CreditCardsFacadeState } from './credit-cards-state';

const visible = ({ hidden }: Card) => !hidden;
const active = (card: Card) => visible(card) && card.status !== CardEnums.Status.CLOSED;

/** The value, if it is one of the levels that the bank knows. */
export const cardLevel = (value: string | undefined) => Object.values(CardDetailEnums.CardLevelType).find((level) => level === value);
export const withStatementDates = displayDates('dueDate', 'lastStatementDate');

/** The first part of `CreditCardsFacade`: the customer's credit cards, and the one that is chosen. */
export abstract class CardList extends facade('CreditCardsFacade', CreditCardsFacadeState) {
  protected readonly cardsApi = inject(CardsPrivateApi);

  /** Neither closed nor hidden. */
  readonly activeCards$ = this.#follows(active);
  readonly filteredCards = this.activeCards$;
  /** Closed ones too. */
  readonly visibleCards = this.#follows(visible);

  readonly loadCreditCards = this.loads('cards', CardsPrivateApi, (api) => api.getCredit, CLEAR_ALL);
  readonly loadCreditCardsById = this.loads('cardsByIdResponse', CardsPrivateApi, (api) => api.getCreditByCardId);
  readonly hasCards = this.loads('hasCardsResponse', CardsPrivateApi, (api) => api.getDebitHasCards);

  get selectedCardDetail(): CardDetail | undefined {
    return this.state.selectedCardDetail;
  }
  set selectedCardDetail(detail: CardDetail | undefined) {
    this.resetTransactions();
    this.state.selectedCardDetail = detail;
  }

  /** Whose purchases are listed: those of all cards, or of the primary one. */
  get transactionTypeValue(): string | undefined {
    return this.state.transactionTypeValue;
  }
  set transactionTypeValue(type: string | undefined) {
    this.resetTransactions();
    this.state.transactionTypeValue = type;
  }

  loadCardCreditWithTavoni(card = this.selectedCard): Observable<CardDetail> {
    if (card?.id === undefined) return EMPTY;
    const detail = this.cardsApi.getCreditWithTavoniByCardId({ params: { cardId: card.id } });
    return this.request('creditTavoniResponse', detail.pipe(needs(), map(withStatementDates)), CLEAR_ALL);
  }

  doesCardHasSuplementaryCards(card = this.selectedCard): Observable<unknown> {
    if (card?.id === undefined) return EMPTY;
    const detail = this.selectedCardDetail;
    const cardLevelType = cardLevel(detail?.id === card.id ? detail.cardLevelType : undefined) ?? 'PRIMARY';
    const answer = this.cardsApi.getCreditHasSuplemetaryCardsByCardId({ params: { cardId: card.id }, query: { cardLevelType } });
    return this.request('hasMoreCardsResponse', answer, { clear: 'nothing' });
  }

  /** Pages under way are dropped too: they belong to the card or the filter before. */
  resetTransactions(): void {
    this.clearPages('completedTransactionsResponse', 'pendingTransactionsResponse', 'underTransactionsResponse');
    this.cardOwnPaymentFormValues = null;
  }

  /** Does nothing for a member that is no holder. */
  resetResponse(name: keyof CreditCardsFacadeState): void {
    if (this.state[name] instanceof CodeGetResponse) this.clearPages(name as Parameters<CardList['clearPages']>[0]);
  }

  /** Without a name all holders. */
  resetResponses(name?: keyof CreditCardsFacadeState): void {
    for (const key of name ? [name] : (Object.keys(this.state) as (keyof CreditCardsFacadeState)[])) this.resetResponse(key);
  }

  /** Deferred, because a `reset` replaces the holder. */
  #follows(keeps: (card: Card) => boolean): Observable<Card[]> {
    return defer(() => this.cards.value$).pipe(map((cards) => cards?.filter(keeps) ?? []));
  }
}
