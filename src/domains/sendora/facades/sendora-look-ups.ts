/*
 * Supplies the lists and details that a beneficiary's form offers, such as countries, banks,
 * branches and currencies. Most look-ups pair one field of the state with one endpoint; the
 * methods further down first join, parse or reshape the answers. Both the holder and the caller
 * are served by the same request. When the form closes,
 * `resetSendoraBeneficiaryManagementResponses` empties the holders, so the next form doesn't begin
 * with lists chosen for somebody else.
 */
import { inject } from '@angular/core';
import { OccupationsPrivateApi } from '@domains/common/api/employment';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { CommonUtil } from '@framework/core/util/common-util';
import { forkJoin, map, type Observable } from 'rxjs';
import { SendoraApiCustom as Api } from '../api/sendora-custom';
import { SendoraMGDynamicField } from '../models/sendora-mg-dynamic-field';
import { BeneficiaryLookUps, type NewBeneficiaryLists, SendoraFacadeState } from './sendora-state';

/**
 * Takes the parameter type from the API method, so signatures here follow the endpoint when it
 * changes. An optional parameter keeps its undefined, and a key that isn't a method gives `never`.
 */
export type CallOf<N extends keyof Api> = Api[N] extends (call: infer Call) => unknown ? Call : never;

/**
 * What there is to choose from in a beneficiary's form. Each look-up asks when it is subscribed to and answers its own caller:
 * an answer counts only for the choices that it was asked for.
 */
export abstract class SendoraLookUps extends facade('SendoraFacade', SendoraFacadeState) {
  /**
   * Protected because the facades built on this class send their own requests through it.
   */
  protected readonly api = inject(Api);
  readonly #occupationsApi = inject(OccupationsPrivateApi);
  readonly #commonUtil = inject(CommonUtil);

  /**
   * In this and the following fields the text names a holder in the state and the arrow picks the
   * endpoint that fills it. A new look-up needs its holder in `BeneficiaryLookUps` if it should be
   * emptied with the others.
   */
  readonly loadDeliveryTypesByCountry = this.requests('deliveryTypesByCountryResponse', Api, (api) => api.getDeliveryTypesByCountry);
  readonly loadCouriersDirByCountry = this.requests('couriersDirByCountryResponse', Api, (api) => api.getCouriersDirByCountry);
  readonly loadCouriers2DirByCountry = this.requests('couriers2DirByCountryResponse', Api, (api) => api.getCouriers2DirByCountry);
  readonly loadCurrenciesCouriers = this.requests('sendoraCurrenciesCouriersResponse', Api, (api) => api.getCurrenciesCouriers);
  readonly loadBanks = this.requests('sendoraBanksResponse', Api, (api) => api.getBanks);
  readonly loadBanksInfoId = this.requests('sendoraBanksInfoIdResponse', Api, (api) => api.getBanksInfoId);
  readonly loadBranchesCountryAgent = this.requests('sendoraBranchesCountryAgentResponse', Api, (api) => api.getBranchesCountryAgent);
  readonly loadBranchesInfo = this.requests('sendoraBranchesInfoResponse', Api, (api) => api.getBranchesInfo);
  readonly loadCurrenciesCountryBranch = this.requests(
    'sendoraCurrenciesCountryBranchResponse',
    Api,
    (api) => api.getCurrenciesCountryBranch,
  );
  readonly loadCountriesStatesByCountry = this.requests(
    'sendoraCountriesStatesByCountryResponse',
    Api,
    (api) => api.getCountriesStatesByCountry,
  );
  readonly loadCities = this.requests('sendoraCitiesResponse', Api, (api) => api.getCities);
  readonly loadAgentsPickup = this.requests('sendoraAgentsPickupResponse', Api, (api) => api.getAgentsPickup);
  readonly loadAgentsPickupInd = this.requests('sendoraAgentsPickupIndResponse', Api, (api) => api.getAgentsPickupInd);
  readonly loadAgentsCountryStateCity = this.requests('sendoraAgentsCountryStateCityResponse', Api, (api) => api.getAgentsCountryStateCity);
  readonly loadAgentsInfo = this.requests('sendoraAgentsInfoResponse', Api, (api) => api.getAgentsInfo);
  readonly loadCurrenciesCountryAgent = this.requests('sendoraCurrenciesCountryAgentResponse', Api, (api) => api.getCurrenciesCountryAgent);
  readonly loadLocationsId = this.requests('sendoraLocationsIdResponse', Api, (api) => api.getLocationsId);
  readonly loadCurrenciesCountryLocation = this.requests(
    'sendoraCurrenciesCountryLocationResponse',
    Api,
    (api) => api.getCurrenciesCountryLocation,
  );

  loadAddNewBeneficiaryInitialData(): Observable<NewBeneficiaryLists> {
    // `forkJoin` answers once, when all three requests have completed, so the form gets its lists
    // together. If one of them fails, the whole look-up fails and no partial result is delivered.
    const lists = forkJoin({
      countries: this.api.getCountries(),
      nationalities: this.api.getNationalities(),
      occupations: this.#occupationsApi.getOccupationsPrivate(),
    });
    return this.request('addNewBeneficiaryInitialDataResponse', lists);
  }

  loadAddbenFieldsConfig(call: CallOf<'loadAddbenFieldsConfigAsObject'>) {
    // Uses the parsing variant, so the holder gets an object even when the rules came as text.
    // Text that isn't valid JSON makes `JSON.parse` throw, which reaches the subscriber as an
    // error of the stream.
    return this.request('addbenFieldsConfigResponse', this.api.loadAddbenFieldsConfigAsObject(call));
  }

  loadLocationsCountryAgent(call: CallOf<'getLocationsCountryAgent'>): Observable<KeyDescriptionResponse[]> {
    return this.request('sendoraLocationsCountryAgentResponse', this.asChoices(this.api.getLocationsCountryAgent(call)));
  }

  loadAddbenFieldsDynamicFields(call: CallOf<'getAddbenFieldsDynamicFields'>): Observable<SendoraMGDynamicField[]> {
    // A missing answer counts as no fields and gives an empty list. Otherwise each plain object is
    // wrapped in a `SendoraMGDynamicField`.
    const asRecords = (fields: unknown) => ((fields || []) as object[]).map((field) => new SendoraMGDynamicField(field));
    return this.request('addbenFieldsDynamicFieldsResponse', this.api.getAddbenFieldsDynamicFields(call).pipe(map(asRecords)));
  }

  resetSendoraBeneficiaryManagementResponses(): void {
    // A fresh instance is made just for its field names. A holder added to `BeneficiaryLookUps` is
    // therefore emptied here without further changes, but each field of that class needs a `clear`
    // method. `addbenFieldsDynamicFieldsResponse` is declared in the subclass, so it isn't among
    // the names and survives.
    for (const name of Object.keys(new BeneficiaryLookUps())) this.state[name as keyof BeneficiaryLookUps].clear();
    // This is a plain value and not a holder, so it is reset by hand.
    this.transfersAmendRequest = null;
  }

  /** Some lists arrive as an object that maps keys to names. */
  protected asChoices(call: Observable<unknown>): Observable<KeyDescriptionResponse[]> {
    // Null or undefined becomes an empty object before the mapping, so `mapObject` gets an object
    // even when the answer is missing.
    return call.pipe(map((names) => this.#commonUtil.mapObject((names ?? {}) as Record<string, string>)));
  }
}
