/*
 * Drives a credit card application and a prepaid one, each through its own `CardRoad` that
 * creates, reads, changes and gives the receipt. Around them sit the lookups an application needs:
 * products, pictures, cities, applicant details and the names to print. Names come from two calls,
 * the applicant's details and the prepaid name lookup, and both end in `#offer`, which works out
 * the choices for the card. The prepaid path also reads the selected account and the chosen name
 * from shared state, so both must be set before it is posted.
 */
import { CLEAR_ALL } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CitiesCcPrivateApi } from '@domains/common/api/places';
import { ResourcesApi } from '@domains/identity/api/resources';
import { type Observable, tap } from 'rxjs';
import { CardsPrivateApi } from '../api/cards-private';
import {
  type CardApplication,
  type CardApplicationDetails,
  type CardApplicationLogo,
  EmbossedNameResponse,
  PrepaidCreditCardApplication,
} from '../models/card-applications';
import { CardChanges } from './card-changes';
import { CardRoad } from './card-road';
import type { PrintedNameChoice } from './credit-cards-state';

/** How many characters fit on a card. */
const NAME_LENGTH = 21;
/** The bank offers one product of this organization for an account that can have no credit card. */
const NO_VALID_CARD = 3;

/**
 * The limit itself still fits: 21 passes, 22 doesn't. A missing length counts as not fitting, so a
 * name of unknown length isn't offered.
 */
const fits = (length: number | undefined) => length !== undefined && length <= NAME_LENGTH;

/**
 * Puts the applicant's names into the shape the prepaid name lookup answers with, so that `#offer`
 * handles both sources alike. The lengths are those before trimming; the trimmed names would hide
 * that something was cut.
 */
const namesOf = (applicant: CardApplicationDetails) =>
  new EmbossedNameResponse({
    embossedName: applicant.noneMiddleName,
    embossedNameWithInitial: applicant.initialMiddleName,
    embossedNameWithMiddleName: applicant.fullMiddleName,
    noneLengthBeforeTrimming: applicant.noneMiddleNameLengthBeforeTrimming,
    initialLengthBeforeTrimming: applicant.initialMiddleNameLengthBeforeTrimming,
    fullLengthBeforeTrimming: applicant.fullMiddleNameLengthBeforeTrimming,
  });

/** A part of `CreditCardsFacade`: applying for a credit or a prepaid card. */
export abstract class CardApplications extends CardChanges {
  /**
   * The response is handed over as a function, so it is looked up when the road asks for it and
   * not while this field is being set up.
   */
  readonly #application = new CardRoad(this.cardsApi, 'Applications', () => this.getApplicationsByIdResponse, {
    asksCode: true,
    body: (record) => record,
    receipt: (id) => this.cardsApi.getApplicationsPdfById({ params: { id } }),
  });
  readonly #prepaid = new CardRoad(this.cardsApi, 'PrepaidApplication', () => this.getPrepaidApplicationByIdResponse, {
    adds: { alreadyExecuted: false },
    // Keeps four fields of the record and drops the rest, such as the `account` and
    // `printedNameOnCardEnum` that `postPrepaidApplication` fills in. The credit card road above
    // passes its record on whole.
    body: ({ id, logoId, applicationNumber, state }) => new PrepaidCreditCardApplication({ id, logoId, applicationNumber, state }),
    receipt: (id) => this.cardsApi.getPrepaidApplicationPdfById({ params: { id } }),
  });

  readonly getPendingApplications = this.requests('pendingApplicationResponse', CardsPrivateApi, (api) => api.getApplicationsPendings);
  readonly getTrackedApplication = this.requests('trackedApplicationResponse', CardsPrivateApi, (api) => api.getTracked);
  readonly getPayrollAccount = this.loads('payrollAccountResponse', CardsPrivateApi, (api) => api.getApplicationsGetPayrollAccount);
  readonly getSIMAHForApplyCreditCard = this.loads(
    'termsConditionsVersionSIMAHResponse',
    CardsPrivateApi,
    (api) => api.getApplicationsGetSIMAHForApplyCC,
  );
  readonly loadCitiesCC = this.loads('citiesCCResponse', CitiesCcPrivateApi, (api) => api.getCitiesCcPrivate);
  /**
   * Runs the same `#offer` as the `embossedNameData` setter, so the choices follow from the names
   * whichever call brought them.
   */
  readonly getPrepaidApplicationEmbossedName = this.loads(
    'embossedNameResponse',
    CardsPrivateApi,
    (api) => api.getPrepaidApplicationEmbossedName,
    { needs: saysAnything, before: (names) => this.#offer(names) },
  );

  /**
   * Assigning does more than store: it also rebuilds the printed name choices. Setting
   * `embossedNameResponse` directly would leave the choices of the previous names in place.
   */
  set embossedNameData(names: EmbossedNameResponse) {
    this.#offer(names);
    this.embossedNameResponse.set(names);
  }

  getApplicationLogosById(accountIndex: number): Observable<CardApplicationLogo[]> {
    return this.request('cardApplicationLogoByIdResponse', this.cardsApi.getApplicationsLogosByAccountIndex({ params: { accountIndex } }));
  }

  /**
   * True just for a list of exactly one product whose organization is 3. An empty list gives
   * false, and so does a list of two where one has organization 3.
   */
  noValidCard(products: readonly CardApplicationLogo[]): boolean {
    return products.length === 1 && products[0].organization === NO_VALID_CARD;
  }

  /** The picture of a product. */
  getCreditCardType(bin: number): Observable<Blob> {
    const picture = this.injector.get(ResourcesApi).getCreditcardtypeByCardId({ params: { cardId: String(bin) } });
    return this.request('creditCardTypeByLogoIdResponse', picture);
  }

  getApplicationDetailsById(accountIndex: number): Observable<CardApplicationDetails> {
    const applicant = this.cardsApi.getApplicationsDetailsByAccountIndex({ params: { accountIndex } });
    return this.request('applicationDetailsByIdResponse', applicant, {
      needs: saysAnything,
      // The assignment goes through the setter above, so the applicant's details fill both the
      // names and the choices.
      before: (answer) => (this.embossedNameData = namesOf(answer)),
    });
  }

  /** As the bank last answered it. */
  get cardApplication() {
    return this.getApplicationsByIdResponse.value;
  }
  postApplications(application: CardApplication) {
    return this.#application.create(application);
  }
  getApplicationsById(id: string) {
    return this.#application.read(id);
  }
  patchApplicationsById(state: string, shown?: CardApplication) {
    return this.#application.change(state, shown);
  }
  getApplicationsPdfById(id?: string) {
    return this.request('applicationsPdfByIdResponse', this.#application.receipt(id), CLEAR_ALL);
  }

  /** As the bank last answered it. */
  get prepaidApplication() {
    return this.getPrepaidApplicationByIdResponse.value;
  }
  postPrepaidApplication(): Observable<PrepaidCreditCardApplication> {
    // Failures of creating are kept on this response, apart from
    // `getPrepaidApplicationByIdResponse`, which the road uses. The old error is cleared as soon
    // as the method is called, before anyone subscribes.
    const failures = this.postPrepaidApplicationResponse;
    failures.clearError();
    const application = new PrepaidCreditCardApplication({ account: this.selectedAccount, printedNameOnCardEnum: this.printedNameOnCard });
    // `tap` only notes the failure; it still reaches the subscriber, who has to handle it too.
    return this.#prepaid.create(application).pipe(tap({ error: (failure) => failures.setError(failure) }));
  }
  getPrepaidApplicationById(id?: string) {
    return this.#prepaid.read(id);
  }
  patchPrepaidApplicationById(state: string, shown?: PrepaidCreditCardApplication) {
    return this.#prepaid.change(state, shown);
  }
  patchSuccessPrepaidApplicationById() {
    return this.patchPrepaidApplicationById('SUCCESS');
  }
  patchCancelPrepaidApplicationById() {
    return this.patchPrepaidApplicationById('CANCELLED');
  }
  getPrepaidApplicationPdfById() {
    return this.request('getPrepaidApplicationPdfByIdResponse', this.#prepaid.receipt());
  }

  /** The name without the middle name is always offered: the bank has cut it if need be. */
  #offer({ noneLengthBeforeTrimming = 0, fullLengthBeforeTrimming, initialLengthBeforeTrimming }: EmbossedNameResponse): void {
    // Starts a fresh list on each call, so choices from earlier names don't pile up. With a full
    // length of 25 and an initial length of 21, the result is `NONE` and `INITIAL`.
    const choices: PrintedNameChoice[] = [{ text: '', value: 'NONE' }];
    if (fits(fullLengthBeforeTrimming)) choices.push({ text: 'FULL', value: 'FULL' });
    if (fits(initialLengthBeforeTrimming)) choices.push({ text: 'INITIAL', value: 'INITIAL' });
    this.embossedData = choices;
    // Can only switch the flag on: after a length of 24 sets it, a later name of 18 leaves it
    // true. A missing length defaults to 0, which fits, so it doesn't raise the flag.
    this.embossedNameTooLong ||= !fits(noneLengthBeforeTrimming);
  }
}
