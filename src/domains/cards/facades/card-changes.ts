/*
 * Changes an existing card: assigning or viewing its PIN, activating it, setting its limit and
 * choosing its protection program. Each change has its own `CardRoad`, tied to one response, and
 * the public methods create, read or change the transaction through it. PIN and program changes
 * start from the selected card and end without a request when there is none, while activation and
 * limit take a record built by the caller. The expense setters are separate: they store amounts by
 * group together with their total.
 */
import { CREDIT_CARD_PIN_TRANSACTION } from '@framework/core/codes/constants';
import { sum } from 'es-toolkit/math';
import { EMPTY, type Observable } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import {
  type CardActivate,
  type CardChangeLimit,
  CardChangePin,
  CardChangeTavoni,
  CardChangeTavoniEnums,
  CardShowPin,
} from '../models/credit-cards';
import { CardHistory } from './card-history';
import { CardRoad } from './card-road';

type Amounts = Readonly<Record<string, number>>;

/**
 * Shared by both PIN roads, so a change here affects assigning and viewing alike. The constant is
 * spread last and would win over `alreadyExecuted` if it had that key.
 */
const PIN = { asksCode: true, adds: { alreadyExecuted: false, ...CREDIT_CARD_PIN_TRANSACTION } } as const;

/**
 * A part of `CreditCardsFacade`: PIN, activation, limit and protection program. Here and in the other parts, a member that confirms
 * or cancels takes the transaction that the screen shows, and without one the transaction that is held.
 */
export abstract class CardChanges extends CardHistory {
  readonly #assignPin = new CardRoad(this.cardsApi, 'ChangePins', () => this.postChangePinsResponse, PIN);
  readonly #viewPin = new CardRoad(this.cardsApi, 'ShowPins', () => this.postShowPinResponse, PIN);
  readonly #activation = new CardRoad(this.cardsApi, 'Activations', () => this.cardActivationResponse, { asksCode: true });
  readonly #limit = new CardRoad(this.cardsApi, 'ChangeLimits', () => this.postChangeLimitResponse, {
    asksCode: true,
    adds: { alreadyExecuted: false, type: 'CREDIT_CARD_UPDATE_LIMIT' },
    receipt: (id) => this.cardsApi.getChangeLimitsPdfById({ params: { id } }),
  });
  readonly #tavoni = new CardRoad(this.cardsApi, 'ChangeTavoni', () => this.cardChangeTavoniResponse, {
    asksCode: true,
    adds: { alreadyExecuted: false },
    receipt: (id) => this.cardsApi.getChangeTavoniPdfById({ params: { id } }),
  });

  readonly getResponsibleLendingDetails = this.passes(CardsPrivateApi, (api) => api.getGetResponsibleLendingDetails);
  readonly postExpensesGetLimits = this.requests(
    'postCreditLimitsResponse',
    CardsPrivateApi,
    (api) => api.getChangeLimitsLimitsV2ByCardId,
    {
      clear: 'nothing',
      // Returns the limit itself and not a comparison, so a limit of 0 is as falsy as a missing
      // one.
      needs: ({ maximumLimit }) => maximumLimit,
    },
  );
  readonly getTavoniTypes = this.loads('tavoniTypesResponse', CardsPrivateApi, (api) => api.getTavoniTypes);

  postAssignPin(newCardPin: string): Observable<CardChangePin> {
    const card = this.selectedCard;
    // Without a selected card, `EMPTY` completes with neither a value nor an error, so a caller
    // that waits for a value gets none. Just the card's id and type go into the request.
    return card ? this.#assignPin.create(new CardChangePin({ card: { id: card.id, type: card.type }, newCardPin })) : EMPTY;
  }
  patchAssignPin(state: string, shown?: CardChangePin) {
    return this.#assignPin.change(state, shown);
  }

  postViewPin(): Observable<CardShowPin> {
    const card = this.selectedCard;
    return card ? this.#viewPin.create(new CardShowPin({ card: { id: card.id, type: card.type } })) : EMPTY;
  }
  patchViewPin(state: string, shown?: CardShowPin) {
    return this.#viewPin.change(state, shown);
  }

  /** As the bank last answered it. */
  get cardActivation() {
    return this.cardActivationResponse.value;
  }
  postCardActivation(activation: CardActivate) {
    return this.#activation.create(activation);
  }
  getCardActivationById(id?: string) {
    return this.#activation.read(id);
  }
  patchActivationsById(state: string, shown?: CardActivate) {
    return this.#activation.change(state, shown);
  }

  postNewLimit(change: CardChangeLimit) {
    return this.#limit.create(change);
  }
  patchChangeLimit(state: string, shown?: CardChangeLimit) {
    return this.#limit.change(state, shown);
  }
  /**
   * Called without an argument, it passes `undefined` on to the road as the id.
   */
  downloadChangeLimitsPdf(call?: { readonly params: { readonly id: string } }) {
    return this.request('pdfDataResponse', this.#limit.receipt(call?.params.id));
  }

  /** In whole halalas: sums of decimals have tails like 0.30000000000000004. */
  getTotalExpenses(amounts: Amounts): number {
    // For 0.1 and 0.2 the sum is 0.30000000000000004; times 100 it rounds to 30, and dividing
    // gives 0.3. An empty record gives 0.
    return Math.round(sum(Object.values(amounts)) * 100) / 100;
  }
  setCoreExpenses(amounts: Amounts): void {
    // The amounts must not hold a `total` of their own: it would be added in and then overwritten,
    // so `{ food: 10, total: 10 }` would end with a total of 20. The caller's object stays as it
    // was, since a new one is stored. The same holds for the two setters below.
    this.coreExpenses = { ...amounts, total: this.getTotalExpenses(amounts) };
  }
  setLiveExpenses(amounts: Amounts): void {
    this.liveExpenses = { ...amounts, total: this.getTotalExpenses(amounts) };
  }
  setOtherExpenses(amounts: Amounts): void {
    this.otherExpenses = { ...amounts, total: this.getTotalExpenses(amounts) };
  }

  /** As the bank last answered it. */
  get cardChangeTavoni() {
    return this.cardChangeTavoniResponse.value;
  }
  postTavoni(program: string | undefined): Observable<CardChangeTavoni> {
    const card = this.selectedCard;
    // Turns free text into a value of the enum by exact match. Text that matches none gives
    // `undefined`, and the transaction is still created, without a program type.
    const tavoniType = Object.values(CardChangeTavoniEnums.TavoniType).find((type) => type === program);
    // Takes the whole selected card, where the PIN requests take its id and type.
    return card ? this.#tavoni.create(new CardChangeTavoni({ card, tavoniType })) : EMPTY;
  }
  getTavoniById(id?: string) {
    return this.#tavoni.read(id);
  }
  patchTavoniById(state: string, shown?: CardChangeTavoni) {
    return this.#tavoni.change(state, shown);
  }
  getChangeTavoniPdfById() {
    return this.request('getChangeTavoniPdfByIdResponse', this.#tavoni.receipt());
  }
}
