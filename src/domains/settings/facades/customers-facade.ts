/*
 * Loads the customer's KYC record, keeps a draft of it for the edit steps, and sends the update
 * through its creation, identity check, confirmation and receipt. The loaded record stays as the
 * source from which the draft and the list of tax countries are begun again. The list is edited
 * apart from the draft, so `saveCountries()` has to run before the draft is sent. Creating the
 * update fills `eKYCInformationResponse`; reading it back, confirming it and fetching the PDF take
 * the id from there. The state of the identity check lives in the facade of Nafath, and is reset
 * along with the flow here.
 */
import { inject, Injectable } from '@angular/core';
import { descriptionOf } from '@domains/common/models/description-of';
import { type Transaction } from '@domains/common/models/transaction';
import { NafathFacade } from '@domains/identity/facades/nafath-facade';
import { ApplicationService } from '@framework/core/application/application';
import { KycPreferredLanguage, YesNoFlag } from '@framework/core/codes/choices';
import { NO_ADDITIONAL_INCOME, NO_ADDITIONAL_WEALTH } from '@framework/core/codes/constants';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { saidNothing } from '@framework/core/transactions/outcome';
import { isTransaction, TransactionRoad } from '@framework/core/transactions/transaction-road';
import { onlyPdf } from '@framework/core/util/only-pdf';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { BehaviorSubject, catchError, defer, finalize, map, type Observable, of, switchMap, take, throwError } from 'rxjs';
import { CustomerPrivateApi } from '../api/customer-private';
import {
  CustomerFatcaDetailsDom,
  CustomerKYCInformationDto,
  type KYCfinancialDetailsDto,
  KYCSourceOfWealthDetailsDto,
  type ValidateKYCDataDto,
} from '../models/customer';
import { flagOf, flagsSet, SOURCES_OF_WEALTH, TAX_SLOTS, type TaxCountryEntry } from '../models/kyc-options';

class CustomersFacadeState {
  kycCustomerDataResponse = new CodeGetResponse<CustomerKYCInformationDto>();
  isUpdatableKYCCustomerDataResponse = new CodeGetResponse<boolean>();
  isPEPAndHighRiskCustomerResponse = new CodeGetResponse<unknown>();
  isValidEKYCInformationData = new CodeGetResponse<ValidateKYCDataDto>();
  validateMobileNumberResponse = new CodeGetResponse<unknown>();
  /** The update as it was created, as it was read back, and as it was confirmed. */
  eKYCInformationResponse = new CodeGetResponse<CustomerKYCInformationDto>();
  getKYCinfoByIdResponse = new CodeGetResponse<Transaction>();
  patchEKYCInformationResponse = new CodeGetResponse<CustomerKYCInformationDto>();
  postUpdateKYCCustomerDataResponse = new CodeGetResponse<CustomerKYCInformationDto>();
  pdfKYCDataResponse = new CodeGetResponse<Blob>();
  /** What the edit steps change: a deep copy of the held record, and its tax countries. */
  kycCustomerDataDraft = new CustomerKYCInformationDto();
  /**
   * The array is replaced and not changed in place, so subscribers get a new value with each edit.
   */
  selectedCountries$ = new BehaviorSubject<readonly TaxCountryEntry[]>([]);
}

export type NafathOutcome = 'approved' | 'closed' | 'refused';

const YES_NO = [
  ['NO', 'common.no'],
  ['YES', 'common.yes'],
] as const;

/** What the bank knows of the customer (KYC), and its update. */
@Injectable({ providedIn: 'root' })
export class CustomersFacade extends facade('CustomersFacade', CustomersFacadeState) {
  readonly #api = inject(CustomerPrivateApi);
  readonly #application = inject(ApplicationService);
  readonly #nafath = inject(NafathFacade);
  readonly #texts = inject(TranslateService);
  /**
   * The confirmation has a holder of its own, so the created record stays unchanged beside it. An
   * answer with `personalInformation` is taken as it is; another goes through `#asSent`, which
   * would otherwise leave the holder with an id and a state but no customer data.
   */
  readonly #update = new TransactionRoad<CustomerKYCInformationDto>({
    holder: () => this.state.patchEKYCInformationResponse,
    read: (id) => this.#api.getKycUpdateCustomerKYCinfoById({ params: { id } }).pipe(map((read) => this.#asSent(read))),
    change: (id, body) => this.#api.patchKycUpdateCustomerKYCinfoById({ params: { id }, body }),
    parse: (answer) => (answer.personalInformation ? answer : this.#asSent(answer)),
    keepsOnCancel: true,
  });

  /**
   * One entry for each pair of tax fields in the draft. `saveCountries()` walks these slots, so an
   * entry beyond them would not be written.
   */
  readonly maxCountries = TAX_SLOTS.length;
  readonly getValidateEKYCInformationData = this.requests(
    'isValidEKYCInformationData',
    CustomerPrivateApi,
    (api) => api.getKycUpdateCustomerKYCinfoValidateCustomerKYC,
    CLEAR_ALL,
  );

  readonly loadPostUpdateKYCCustomerDataResponse = this.loads(
    'postUpdateKYCCustomerDataResponse',
    CustomerPrivateApi,
    (api) => api.postKycUpdateCustomerKYCinfo,
    CLEAR_ALL,
  );
  readonly patchUpdateKYCCustomerDataResponse = this.passes(CustomerPrivateApi, (api) => api.patchKycUpdateCustomerKYCinfoById);
  /**
   * Drops one leading zero if exactly nine characters follow it, after the spaces around the
   * number are gone. "0512345678" becomes "512345678", while "512345678" and "00512345678" stay as
   * they are.
   */
  readonly prefixMobile = (mobile: string) => mobile.trim().replace(/^0(?=.{9}$)/, '');

  // The text of an option, by its key.
  readonly setTaxResident = (key?: string) => descriptionOf(this.taxResidentOpts, key);
  readonly setImmigrantVisa = (key?: string) => descriptionOf(this.immigrantVisaOpts, key);
  readonly setPreferredLanguageDefaultValue = (key?: string) => descriptionOf(this.preferredLanguageData, key);

  get selectedCountries(): readonly TaxCountryEntry[] {
    return this.state.selectedCountries$.value;
  }
  get taxResidentOpts(): KeyDescriptionResponse[] {
    return this.#options([...YES_NO, ['I_REFUSE_TO_DISCLOSE', 'private.settings.my_information.tax_resident_opts.refused_to_say']]);
  }
  get immigrantVisaOpts(): KeyDescriptionResponse[] {
    return this.#options(YES_NO);
  }
  get preferredLanguageData(): KeyDescriptionResponse[] {
    return this.#options([
      [KycPreferredLanguage.ENGLISH, 'private.settings.my_information.preferred_language_en'],
      [KycPreferredLanguage.ARABIC, 'private.settings.my_information.preferred_language_ar'],
    ]);
  }

  /** Loads the record once. Each call begins the draft anew. A failure is only stored. */
  loadKycCustomerdata(): void {
    // A held record is not fetched again; the draft is begun from it, and the Nafath state is
    // reset as well.
    if (this.state.kycCustomerDataResponse.value) return this.restartUpdateFlow();
    // A load is under way, and its `before` step will begin the draft.
    if (this.awaits('kycCustomerDataResponse')) return;
    this.load('kycCustomerDataResponse', this.#api.getKycUpdateCustomerKYCinfoData(), {
      clear: 'all',
      failure: 'stored',
      needs: saysAnything,
      // Changes the record in place, so the held record and its draft agree. Leading zeros of the
      // employer status go: "007" becomes "7".
      before: (record) => {
        const work = record.educationAndWork;
        if (work?.employerStatus) work.employerStatus = work.employerStatus.replace(/^0+/, '');
        record.updateFatca = true;
        // Has to come last, because the draft is a copy and would miss changes made to the record
        // after it.
        this.#beginDraft(record);
      },
    });
  }

  /** Drops all edits. */
  restartUpdateFlow(): void {
    this.#beginDraft(this.state.kycCustomerDataResponse.value);
    this.#nafath.reset();
  }

  loadIsUpdatableKYCCustomerData(): void {
    // An answer without the flag counts as false.
    const updatable = this.#api.getKycUpdateCustomerKYCinfoCheckUpdatable().pipe(map(({ updatable }) => !!updatable));
    this.load('isUpdatableKYCCustomerDataResponse', updatable, CLEAR_ALL);
  }

  /** "Y" for a number that passes, which the bank says with no content. */
  validateMobileNumber(): Observable<unknown> {
    // An empty text or an empty list has the length 0 and becomes "Y". For null the length is
    // undefined, so null passes through unchanged, as does an object without a length.
    const isBlank = (answer: unknown) => (answer as { length?: number } | null)?.length === 0;
    const checked = this.#api
      .getKycUpdateCustomerKYCinfoValidateMobileNumber()
      .pipe(map((answer) => (isBlank(answer) ? YesNoFlag.YES : answer)));
    return this.request('validateMobileNumberResponse', checked, CLEAR_ALL);
  }

  /** For the draft's occupation. A refused check counts as high risk; one without an answer fails, and can be made again. */
  loadIsPEPAndHighRiskCustomer(): Observable<unknown> {
    // Read at the call, so the occupation has to be in the draft by then; a later edit needs a new
    // check.
    const occupation = this.state.kycCustomerDataDraft.educationAndWork?.occupationCode ?? '';
    const checked = this.#api
      .getKycUpdateCustomerKYCinfoCheckHighRisk({ query: { occupation } })
      .pipe(catchError((failure: unknown) => (saidNothing(failure) ? throwError(() => failure) : of(true))));
    // The type is tested and not the value, because false is a full answer here: the customer is
    // not high risk.
    return this.request('isPEPAndHighRiskCustomerResponse', checked, { clear: 'all', needs: (answer) => typeof answer === 'boolean' });
  }

  postUserInformationUpdate(body: CustomerKYCInformationDto): Observable<CustomerKYCInformationDto> {
    // All of this waits for a subscription, and runs again with each new one. `take(1)` lets one
    // answer of the application information start one POST; a second emission would otherwise
    // create a second update.
    const created = defer(() => {
      // The confirmation of an earlier update would otherwise still be held while a new one is
      // under way.
      this.state.patchEKYCInformationResponse.clear();
      // Changes the caller's body: without an immigrant visa, a state of permanent residency left
      // from an earlier choice must not be sent. Other answers leave the field alone.
      if (body.factDetails?.inmigrantVisa === 'NO') body.factDetails.overwrite({ statePermanentResidency: null });
      // Application information renews the CSRF token and the key to which the body is encrypted.
      return this.#application.getAppInfoAsObservable();
    }).pipe(
      take(1),
      switchMap(() => this.#api.postKycUpdateCustomerKYCinfo({ body })),
    );
    // The answer has to be a transaction, because reading, confirming and the receipt take its id.
    return this.request('eKYCInformationResponse', created, { needs: isTransaction });
  }

  /** Answers the created update in the state that the bank has for it. */
  getKycUpdateCustomerKYCinfoById(): Observable<CustomerKYCInformationDto> {
    // The id is taken at the call and not at the subscription, so the update must have been
    // created before.
    const read = this.#api.getKycUpdateCustomerKYCinfoById({ params: { id: this.#updateId } });
    // The holder keeps the bare answer of the bank. The customer's data is joined to it for the
    // subscriber alone.
    return this.request('getKYCinfoByIdResponse', read, CLEAR_ALL).pipe(map((answer) => this.#asSent(answer)));
  }

  /** Fails only if the window of Nafath can't be opened. */
  validateNafath(): Observable<NafathOutcome> {
    // Gives each subscription its own `refusal`, so that an earlier attempt can't decide the
    // outcome of this one.
    return defer(() => {
      let refusal: unknown;
      // Listens before Nafath starts, so that the refusal is noted by the time the error arrives.
      // The two are compared by identity: the same object gives "refused", and another failure is
      // thrown on. `finalize` ends the listening on completion, error and unsubscribe alike.
      const refusals = this.#nafath.nafathSuccessResponse.errorNotNull$.subscribe((event) => (refusal = event));
      return this.#nafath.doNafath().pipe(
        map((isApproved): NafathOutcome => (isApproved ? 'approved' : 'closed')),
        catchError((failure: unknown) => (failure === refusal ? of('refused' as const) : throwError(() => failure))),
        finalize(() => refusals.unsubscribe()),
      );
    });
  }

  /** Confirms or cancels. Each PATCH sends the record as it was created. */
  patchEKYCInformationData(state: string): Observable<CustomerKYCInformationDto> {
    // The body is the created record and not the draft, so edits made after the creation are not
    // sent. The road keeps the answer in `patchEKYCInformationResponse`.
    return this.#update.change(state, this.state.eKYCInformationResponse.value);
  }

  /** The receipt is fetched once. */
  getKycUpdateCustomerPdfById(): Observable<Blob> {
    const held = this.state.pdfKYCDataResponse.value;
    // An empty PDF has the size 0 and doesn't count as held, so it is fetched again.
    if (held?.size) return of(held);
    // A second caller joins the request under way and gets its first value, so no second one is
    // sent.
    if (this.awaits('pdfKYCDataResponse')) return this.state.pdfKYCDataResponse.valueNotNull$.pipe(take(1));
    const fetched = this.#api.getKycUpdateCustomerKYCinfoPdfById({ params: { id: this.#updateId } }).pipe(switchMap(onlyPdf));
    return this.request('pdfKYCDataResponse', fetched, { clear: 'all' });
  }

  addCountry({ country, taxId }: TaxCountryEntry): void {
    // The two fields are copied into a new entry, so a form that later changes its own object
    // doesn't change the list.
    this.state.selectedCountries$.next([...this.selectedCountries, { country, taxId }]);
  }

  /** Every entry with this number. */
  removeCountry(taxId: string | undefined): void {
    // With undefined, the entries that have no number go, all of them at once.
    this.state.selectedCountries$.next(this.selectedCountries.filter((entry) => entry.taxId !== taxId));
  }

  removeAllCountries(): void {
    this.state.selectedCountries$.next([]);
  }

  /** Writes the list into the draft. A slot without an entry gets empty texts. */
  saveCountries(): void {
    // Creates the FATCA details if the draft has none, and otherwise changes them in place.
    const details = (this.state.kycCustomerDataDraft.factDetails ??= new CustomerFatcaDetailsDom());
    // Walks the slots and not the entries, so that removed countries leave the draft too. With one
    // entry, the first slot gets its key and number, and each later slot is emptied.
    TAX_SLOTS.forEach(([country, taxId], slot) => {
      const entry = this.selectedCountries.at(slot);
      details[country] = entry?.country.key ?? '';
      details[taxId] = entry?.taxId ?? '';
    });
  }

  /**
   * The way back from `saveCountries()`. Slots without a country are skipped, which closes gaps:
   * if the first is empty and the second is filled, the second becomes the first entry, and the
   * next save writes it to the first slot. Missing details give an empty list.
   */
  setTaxCountriesList(details: CustomerFatcaDetailsDom | undefined): void {
    this.state.selectedCountries$.next(
      TAX_SLOTS.flatMap(([country, taxId]) => (details?.[country] ? [{ country: { key: details[country] }, taxId: details[taxId] }] : [])),
    );
  }

  getSourceOfWealthList(): KeyDescriptionResponse[] {
    return this.#options(SOURCES_OF_WEALTH.map((key) => [key, `private.settings.my_information.source_wealth_details_items.${key}`]));
  }

  /**
   * If several sources are set, the first in the order of `SOURCES_OF_WEALTH` is taken. Without
   * one, the value for no additional wealth is the answer.
   */
  getSelectedWealthType(financial: KYCfinancialDetailsDto | undefined): (typeof SOURCES_OF_WEALTH)[number] {
    return SOURCES_OF_WEALTH.find((source) => financial?.sourceOfWealthDetails?.[source] === YesNoFlag.YES) ?? NO_ADDITIONAL_WEALTH;
  }

  /**
   * Writes a single choice into the given object: the chosen source gets the flag for true and the
   * others the flag for false. An undefined choice matches no source, so it unsets them all.
   */
  setWealthTypes(financial: KYCfinancialDetailsDto, chosen: string | undefined): void {
    const details = (financial.sourceOfWealthDetails ??= new KYCSourceOfWealthDetailsDto());
    for (const source of SOURCES_OF_WEALTH) details[source] = flagOf(source === chosen);
  }

  /** The keys of all additional incomes, or "none" alone. */
  getSelectedAdditionalIncomes(financial: KYCfinancialDetailsDto | undefined): string[] {
    // A set `none` outweighs the single flags, so the marker for no income can't stand beside a
    // real one. The marker is also given when no flag is set.
    const keys = financial?.none === YesNoFlag.YES ? [] : flagsSet(financial?.additionalIncomeSource);
    return keys.length ? keys : [NO_ADDITIONAL_INCOME];
  }

  /**
   * Forgets the created update and what was read back, and leaves the record, the draft and the
   * last confirmation. That confirmation is cleared when the next update is posted.
   */
  resetEKYCResponse(): void {
    this.state.eKYCInformationResponse.clear();
    this.state.getKYCinfoByIdResponse.clear();
    this.#nafath.reset();
  }

  override reset(): void {
    super.reset();
    // Nafath belongs to another facade, whose state is reset here by its own call.
    this.#nafath.reset();
  }

  get #updateId(): string {
    return this.state.eKYCInformationResponse.value?.id ?? '';
  }

  /**
   * The copy is made through `json()`, so edits of the draft don't reach the held record. Without
   * a record the draft starts blank and the list of countries empty. Both are set together,
   * because the list is edited apart from the draft.
   */
  #beginDraft(record: CustomerKYCInformationDto | null | undefined): void {
    this.state.kycCustomerDataDraft = new CustomerKYCInformationDto(record?.json());
    this.setTaxCountriesList(record?.factDetails);
  }

  /** The bank reads back only how far the update has come, and none of the customer's data. */
  #asSent({ id, state }: Pick<Transaction, 'id' | 'state'>): CustomerKYCInformationDto {
    // `id` and `state` stand last so that they win over those of the created record. If that one
    // was created with one state and the bank now answers "SUCCESS", the result has the data as
    // sent and the state "SUCCESS".
    return new CustomerKYCInformationDto({ ...this.state.eKYCInformationResponse.value?.json(), id, state });
  }

  /**
   * The texts are looked up at each call and a new array is built, so a caller that compares by
   * identity has to keep its own.
   */
  #options(options: readonly (readonly [key: string, text: TextKey])[]): KeyDescriptionResponse[] {
    return options.map(([key, text]) => new KeyDescriptionResponse({ key, description: this.#texts.instant(text) }));
  }
}
