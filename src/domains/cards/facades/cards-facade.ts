/*
 * Serves the customer's debit cards: it loads their lists, changes limits and linked accounts, and
 * runs stops, re-issues and requests for a new card. Loaded answers go into the holders of
 * `CardsFacadeState`. Limits and links are changed by a post paired with a read that shows whether
 * the change took effect. Stops and re-issues each run on a `CardRoad`, while a new card has a
 * `TransactionFacade`. Updating a new card relies on an earlier create or load, because parsing
 * that answer stores the date that the update sends back.
 */
import { inject, Injectable } from '@angular/core';
import type { Amount } from '@domains/common/models/amount';
import { displayDates } from '@domains/common/models/display-dates';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { TransactionFacade } from '@framework/core/transactions/transaction';
import { copyOf } from '@framework/models/copy-of';
import { choices } from '@framework/models/model';
import { defer, map, type Observable } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import { DebitCardNewEndpoints } from '../api/transaction-endpoints';
import type {
  DebitCard,
  DebitCardChangePosLimit,
  DebitCardLinkAccounts,
  DebitCardReissue,
  DebitCardStop,
  LinkedAccount,
  NewDebitCardRequest,
} from '../models/debit-cards';
import { CardRoad } from './card-road';

// prettier-ignore
export const DebitCardStatus = choices([
  'NOT_ISSUED', 'ACTIVE', 'LOST', 'STOLEN', 'RESTRICTED', 'CLOSED', 'PERM_BLOCK_BY_CUSTOMER', 'PERM_BLOCK_BY_BANK', 'TEMP_BLOCK_BY_BANK',
]);

class CardsFacadeState {
  debitCardsResponse = new CodeGetResponse<DebitCard[]>();
  debitLinkedAccountsResponse = new CodeGetResponse<LinkedAccount[]>();
  /** The point-of-sale limits to choose from. */
  debitLimitsResponse = new CodeGetResponse<Amount[]>();
  /**
   * Holds the request with `issuanceDate` in display form. The bank's own form is kept in the
   * facade's `#issuance`.
   */
  debitCardNewResponse = new CodeGetResponse<NewDebitCardRequest>();
  debitNewPdfResponse = new CodeGetResponse<Blob>();
  debitReissueResponse = new CodeGetResponse<DebitCardReissue>();
  debitStopResponse = new CodeGetResponse<DebitCardStop>();
  debitStopReasonsResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  selectedDebitCard: DebitCard | undefined = undefined;
}

/** The customer's debit cards. Whether a stop or a re-issue needs a code is left to its confirmation. */
@Injectable({ providedIn: 'root' })
export class CardsFacade extends facade('CardsFacade', CardsFacadeState) {
  readonly #api = inject(CardsPrivateApi);
  /**
   * Without options nothing is laid over the caller's record, so a stop with the reason LOST is
   * posted as just that, and a change sends the state alone.
   */
  readonly #stop = new CardRoad(this.#api, 'DebitStops', () => this.debitStopResponse);
  readonly #reissue = new CardRoad(this.#api, 'DebitReissues', () => this.debitReissueResponse);
  /** The new card's date as the bank wrote it. The one for display could be read with day and month swapped. */
  #issuance?: { readonly id?: string; readonly issuanceDate?: string };

  readonly debitCardNewFacade = new TransactionFacade<NewDebitCardRequest>(inject(DebitCardNewEndpoints), {
    holder: () => this.debitCardNewResponse,
    parse: (request) => {
      // Taken before the date is rewritten for display. The id is stored with it, so that an
      // update can tell whether the date belongs to its request. Each parsed answer replaces the
      // pair, so only the latest request's date is known.
      this.#issuance = { id: request.id, issuanceDate: request.issuanceDate };
      return displayDates('issuanceDate')(copyOf(request));
    },
  });

  readonly loadDebitCards = this.loads('debitCardsResponse', CardsPrivateApi, (api) => api.getDebit);
  /** The list of the card opened before goes at once. */
  readonly loadDebitLinkedAccounts = this.loads('debitLinkedAccountsResponse', CardsPrivateApi, (api) => api.getDebitLinkedAccountsById, {
    clear: 'all',
  });
  readonly loadDebitLimits = this.loads('debitLimitsResponse', CardsPrivateApi, (api) => api.getDebitLimits);
  readonly loadDebitStopReasons = this.loads('debitStopReasonsResponse', CardsPrivateApi, (api) => api.getDebitStopsReasons);
  readonly loadDebitNewPdf = this.requests('debitNewPdfResponse', CardsPrivateApi, (api) => api.getDebitNewPdfByTransactionId);

  /** Answers the changed card. */
  readonly changeDebitCardLimit = lookedUpChange(
    (body: DebitCardChangePosLimit) => this.#api.postDebitChangeLimit({ body }).pipe(needs(({ id }) => id === body.debitCard?.id)),
    ({ debitCard, newLimit }) =>
      this.#api
        .getDebit()
        .pipe(map((cards) => cards.find((card) => card.id === debitCard?.id && card.posTransactionLimit?.value === newLimit?.value))),
  );
  /**
   * Posts the wanted links, then can read the card's accounts again to see whether they match. A
   * single account that differs makes the result undefined.
   */
  readonly #linkAccounts = lookedUpChange(
    (body: DebitCardLinkAccounts) => this.#api.postDebitLinkAccounts({ body }),
    ({ cardIndex, accountIdsToLink = [] }) => {
      // The ids are the complete wanted set, not an addition: an account must be linked if it is
      // listed and unlinked if it is not. With only account 1 listed, 1 linked and 2 unlinked
      // match, but 2 still linked does not. `!!` lets a missing `linked` count as unlinked, and a
      // missing list means that no account should be linked.
      const isLinked = ({ id = '', linked }: LinkedAccount) => !!linked === accountIdsToLink.includes(id);
      return this.#api
        .getDebitLinkedAccountsById({ params: { id: String(cardIndex) } })
        .pipe(map((accounts) => (accounts.every(isLinked) ? accounts : undefined)));
    },
  );

  updateDebitLinkedAccounts({ body }: { readonly body: DebitCardLinkAccounts }): void {
    // Fills the same holder as `loadDebitLinkedAccounts`, so whoever shows that list gets the
    // accounts as they are after the change. Nothing is returned, so the outcome has to be read
    // from the holder.
    this.load('debitLinkedAccountsResponse', this.#linkAccounts(body));
  }

  initDebitStopTransaction({ body }: { readonly body: DebitCardStop }) {
    return this.#stop.create(body);
  }
  getDebitCardTransactionById(id: string) {
    return this.#stop.read(id);
  }
  /**
   * The id comes from the transaction at hand, not from the caller: after a stop with the id t was
   * created, SUCCESS goes by PATCH to debit/stops/t.
   */
  updateDebitStopTransaction(state: string, shown?: DebitCardStop) {
    return this.#stop.change(state, shown);
  }

  initDebitReissueTransaction({ body }: { readonly body: DebitCardReissue }) {
    return this.#reissue.create(body);
  }
  getDebitReissueTransactionById(id: string) {
    return this.#reissue.read(id);
  }
  updateDebitReissueTransaction(state: string, shown?: DebitCardReissue) {
    return this.#reissue.change(state, shown);
  }

  createDebitNew(request: NewDebitCardRequest): Observable<NewDebitCardRequest> {
    // Laid over a copy, so it overrules a value that the caller had set and leaves the caller's
    // request alone.
    return this.debitCardNewFacade.createTransaction(copyOf(request, { alreadyExecuted: false }));
  }
  /** Null when no transaction is held. */
  loadDebitNewById(): Observable<NewDebitCardRequest | null> {
    return this.debitCardNewFacade.getTransactionResponse();
  }
  /** Confirms, cancels or asks for a call, as the record's state says. */
  updateDebitNewById(request: NewDebitCardRequest): Observable<NewDebitCardRequest> {
    // Deferred, so that the stored date is read and the model is set at the subscription. Calling
    // the method alone changes nothing.
    return defer(() => {
      // Puts the bank's date back if it belongs to this request: shown as 05/03/2024, it goes out
      // as 2024-03-05T10:00:00. For another id the request is sent with the date it has. The model
      // must be set before `executeTransaction`, which takes no argument.
      this.debitCardNewFacade.transactionModel = copyOf(request, this.#issuance?.id === request.id ? this.#issuance : {});
      return this.debitCardNewFacade.executeTransaction();
    });
  }
}
