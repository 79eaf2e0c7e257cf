/*
 * Searches and deletes the customer's messages, and edits the preferences that say by which ways
 * the bank sends them. The first inquiry turns into a model that the screens change; creating a
 * change sends that model, and the answer replaces it. Confirming, cancelling and the receipt then
 * go through one transaction road with its own holder. The accounts and cards come from their own
 * facades, whose holders are handed out as they are. An email address is verified in two calls
 * that share one holder.
 */
import { inject, Injectable } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { byNumber } from '@framework/core/state/paged-list';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { combineLatest, EMPTY, type Observable, tap } from 'rxjs';
import { NotificationCenterPrivateApi } from '../api/notification-center-private';
import { type CommunicationProductModel, CommunicationProductPreferenceModel } from '../models/communication-preferences';
import {
  type CommunicationProductPreference,
  type CustomerNotificationHistory,
  type CustomerVerifyEmailCommunicationProductPreference,
} from '../models/notification-center';

type Verification = CustomerVerifyEmailCommunicationProductPreference;

/**
 * `page` is the number at which the search begins; the other values go unchanged with each page.
 */
export interface SearchByPeriodRequest {
  readonly query: { readonly period: string; readonly page: number; readonly size: number };
}

class NotificationsFacadeState {
  categories = new CodeGetResponse<KeyDescriptionResponse[]>();
  period = new CodeGetResponse<KeyDescriptionResponse[]>();
  searchNotificationsResponse = new CodeGetResponse<CustomerNotificationHistory[]>();
  communicationProductPreferenceResponse = new CodeGetResponse<CommunicationProductPreference>();
  notificationsCustomerVerifyEmailResponse = new CodeGetResponse<unknown>();
  communicationProductPreferenceTransactionResponse = new CodeGetResponse<CommunicationProductPreference>();
  selectedNotification: CustomerNotificationHistory | undefined = undefined;
  /** What the screens edit, from the first inquiry until the next reset. */
  communicationProductPreferenceModel: CommunicationProductPreferenceModel | undefined = undefined;
  selectedComunicationProduct: CommunicationProductModel | undefined = undefined;
  /** An address that the customer has typed, and that still needs a code. */
  unverifiedEmail: string | undefined = undefined;
}

/** The messages that the bank has sent, and by which ways it sends them. */
@Injectable({ providedIn: 'root' })
export class NotificationsFacade extends facade('NotificationsFacade', NotificationsFacadeState) {
  readonly #api = inject(NotificationCenterPrivateApi);
  readonly #accounts = inject(AccountsFacade);
  readonly #cards = inject(CreditCardsFacade);
  /**
   * `receipt` stands after the spread steps, so it would win over one of the same name there. The
   * holder is given as a function, so the state is read when the road asks for it.
   */
  readonly #change = new TransactionRoad<CommunicationProductPreference>({
    holder: () => this.state.communicationProductPreferenceTransactionResponse,
    ...transactionSteps(this.#api, 'NotificationsProductPreferences'),
    receipt: (id) => this.#api.getNotificationsProductPreferencesPdfById({ params: { id } }),
  });

  readonly loadCategories = this.loads('categories', NotificationCenterPrivateApi, (api) => api.getNotificationsCategories, {
    clear: 'all',
  });
  readonly loadPeriods = this.loads('period', NotificationCenterPrivateApi, (api) => api.getNotificationsPeriods);
  readonly loadNotificationsInquireProductPreferences = this.loads(
    'communicationProductPreferenceResponse',
    NotificationCenterPrivateApi,
    (api) => api.getNotificationsInquireProductPreferences,
    {
      needs: saysAnything,
      // `??=` builds the model from the first answer and leaves it alone after that. If the
      // customer has switched off a channel and the inquiry is loaded again, the edit stays; a new
      // model needs the old one to be gone.
      before: (answer) => (this.state.communicationProductPreferenceModel ??= new CommunicationProductPreferenceModel(answer)),
    },
  );

  /**
   * This is the very holder of the accounts facade, so clearing it here would clear it for its
   * other readers too.
   */
  get accountsResponse() {
    return this.#accounts.accountsResponse;
  }
  get cardsResponse() {
    return this.#cards.cards;
  }

  /** The messages found before stay, with their own paging, until this search is answered. */
  searchByPeriod({ query }: SearchByPeriodRequest): void {
    // `page` stands after `...query` so that it replaces the number in the search. In the other
    // order each further request would ask for the starting page again.
    const pages = byNumber((page, call) => this.#api.getNotificationsSearchByPeriod({ ...call, query: { ...query, page } }), query.page);
    this.loadFirstPage('searchNotificationsResponse', pages, {
      clear: 'error',
      // Changes each message in place, so `sentDate` holds the text for the screen from then on
      // and no longer the bank's value.
      parse: (message) => Object.assign(message, { sentDate: formatDate(message.sentDate, DATE_FORMAT) }),
    });
  }

  loadNextNotificationsPage(): void {
    // Goes on with the pages of the last search, its period and size included, so
    // `searchByPeriod()` has to come first.
    this.loadNextPage('searchNotificationsResponse');
  }

  deleteNotification(messageId: string): Observable<unknown> {
    const messages = this.state.searchNotificationsResponse;
    // The message leaves the list after the bank has deleted it; a failure leaves the list as it
    // was. The list is read when the answer comes, so a page that arrived in the meantime is not
    // lost.
    return this.#api
      .deleteNotificationsByMessageId({ params: { messageId } })
      .pipe(tap(() => messages.set(messages.value?.filter((message) => message.messageId !== messageId))));
  }

  /** Emits once preferences, accounts and cards are there, and again with each answer. */
  loadCommunicationPreferencesData() {
    // The three loads start at the call, and a later subscription does not start them again. The
    // emitted array has the order preferences, accounts, cards.
    this.loadNotificationsInquireProductPreferences();
    this.#accounts.loadAccounts();
    this.#cards.loadCreditCards();
    return combineLatest([
      this.state.communicationProductPreferenceResponse.value$,
      this.accountsResponse.value$,
      this.cardsResponse.value$,
    ]);
  }

  /** Sends the whole model, which is then built anew from the answer. */
  createNotificationsProductPreferences(): Observable<CommunicationProductPreference> {
    const body = this.state.communicationProductPreferenceModel?.restore();
    // Without a model there is nothing to send. The result then completes without a value, so a
    // caller must not count on one to go on.
    if (!body) return EMPTY;
    body.alreadyExecuted = false;
    // The model is replaced after a good answer alone. After a failure the customer's edits are
    // still there, and can be sent again.
    return this.#change
      .create(body)
      .pipe(tap((created) => (this.state.communicationProductPreferenceModel = new CommunicationProductPreferenceModel(created))));
  }

  loadNotificationsProductPreferences({ params }: { readonly params: { readonly id: string } }): void {
    // Returns nothing, so a caller has to follow the state of the holder that the road was given.
    this.#change.load(params.id);
  }

  /** Confirms or cancels, as the record's `state` says. */
  updateNotificationsProductPreferencesById(change: CommunicationProductPreference): Observable<CommunicationProductPreference> {
    // The state is read from the record, so the caller sets it there before the call. The whole
    // record goes to the road with it.
    return this.#change.change(change.state ?? '', change);
  }

  /** The receipt of a change of preferences. */
  loadSendoraCanceledTransactionPdfById(id: string | undefined): Observable<Blob> {
    // Uses the same road as the change, so the id is that of the preferences transaction.
    return this.#change.receipt(id);
  }

  postNotificationsCustomerVerifyEmail(body: Verification): Observable<unknown> {
    // Shares its holder with the code step below, so the answer of one takes the place of the
    // other's. Neither step touches `unverifiedEmail`; whoever sets it has to clear it.
    return this.request('notificationsCustomerVerifyEmailResponse', this.#api.postNotificationsCustomerVerifyEmail({ body }));
  }

  postNotificationsCustomerVerifyEmailCode(body: Verification): Observable<unknown> {
    return this.request('notificationsCustomerVerifyEmailResponse', this.#api.postNotificationsCustomerVerifyEmailCode({ body }));
  }
}
