/*
 * Keeps the bank's lists of choices, each in its own holder, and offers a loader to fill it and
 * often a function that finds the description of a code in it. Screens call a loader first and
 * then read the holder; a description asked for before that has no list to search. Regions and
 * cities have lookups of their own, which choose between English and Arabic. The facade also runs
 * the confirmation by phone call: `generateIvr` starts it, `confirmIvr` asks for its state, and
 * `ivrIsconfirmed$` reports success. Lists stay at logout, while the customer's own answers are
 * cleared.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { CommonAuthApi } from '@domains/identity/api/common-auth';
import { OnlineAccountOpeningPublicApi } from '@domains/identity/api/online-account-opening-public';
import type { CityOpening } from '@domains/identity/models/online-account-opening';
import { RegisterUserRequest } from '@domains/identity/models/register-user-request';
import { SessionEnd } from '@framework/connection/session-end';
import { HOUSE_LABOUR_OCCUPATIONS, NON_WORKING_EMPLOYMENT_STATUSES } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { DEVICE, type DeviceInfo } from '@framework/core/device/device';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { hasStatus, raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { CommonUtil } from '@framework/core/util/common-util';
import { CodeLanguageService } from '@framework/i18n/language';
import {
  catchError,
  combineLatest,
  delay,
  distinctUntilChanged,
  filter,
  finalize,
  map,
  type Observable,
  of,
  startWith,
  Subject,
  take,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import {
  OccupationsPrivateApi,
  OccupationsPublicApi,
  AcademicQualificationsV2PrivateApi,
  AcademicQualificationsV2PublicApi,
  BusinessActivityPrivateApi,
  EducationLevelsPrivateApi,
  EmploymentsStatusOaoV2PublicApi,
  EmploymentsStatusPrivateApi,
  MaritalStatusPrivateApi,
  OccupationsV2PrivateApi,
  OccupationsV2PublicApi,
} from '../api/employment';
import {
  MonthlyIncomesInformationPrivateApi,
  MonthlyIncomesInformationV2PrivateApi,
  MonthlyIncomesInformationV2PublicApi,
  MonthlyIncomesPrivateApi,
  AdditionalIncomePrivateApi,
  MonthlyAdditionalIncomesPrivateApi,
  MonthlyAdditionalIncomesPublicApi,
  MonthlyIncomePaymentMethodPublicApi,
  MonthlyIncomesV2PrivateApi,
  MonthlyIncomesV2PublicApi,
} from '../api/income';
import { CitiesPrivateApi, CountriesPrivateApi, FatcaCountriesPrivateApi, RegionsPrivateApi, ResidencesPrivateApi } from '../api/places';
import { PurposesPrivateApi, DefaultPurposesPrivateApi, ReasonsPublicApi } from '../api/purposes';
import { CodeTree, CodeTreeNode } from '../models/code-tree';
import { descriptionOf } from '../models/description-of';
import type { KeyIntegerDescriptionResponse } from '../models/key-integer-description-response';
import { Purpose } from '../models/purpose';
import type { Region } from '../models/region';
import { RegisterUserResponse } from '../models/register-user-response';

/**
 * `loadPurposes` fills both `code` and `description` with the bank's category name, so the two are
 * equal there.
 */
export interface PurposeCategory {
  readonly code?: string;
  readonly description?: string;
  readonly purposes?: readonly Purpose[];
}

/** Names by country code. */
type FatcaCountries = Readonly<Record<string, string>>;

/**
 * Makes a new holder at each call, so no two lists share one. Its return type is also what
 * `ChoicesName` compares against.
 */
const choices = () => new CodeGetResponse<KeyDescriptionResponse[]>();

class CommonState {
  purposesResponse = new CodeGetResponse<PurposeCategory[]>();
  defaultPurposeResponse = new CodeGetResponse<Purpose>();
  citiesResponse = choices();
  academicQualificationsResponse = choices();
  employmentsStatusResponse = choices();
  employmentsStatusPublicResponse = choices();
  maritalStatusResponse = choices();
  businessActiviyResponse = choices();
  residencesResponse = choices();
  additionalIncomesResponse = choices();
  monthlyAdditionalIncomesResponse = choices();
  monthlyAdditionalIncomesPublicResponse = choices();
  monthlyIncomesInfoResponse = choices();
  monthlyIncomesInfoPrivateResponse = choices();
  /**
   * Two loaders fill this holder: one for the whole list and one for a single occupation. Readers
   * can't tell from the holder which was asked for.
   */
  monthlyIncomesInfoPublicResponse = choices();
  monthlyIncomesResponse = new CodeGetResponse<KeyIntegerDescriptionResponse[]>();
  monthlyIncomesByEmpStatusResponse = choices();
  monthlyIncomesPublicResponse = choices();
  monthlyIncomesPrivateResponse = choices();
  monthlyIncomesPaymentMethodResponse = choices();
  proofOfMainIncomeResponse = choices();
  /**
   * Comes from the account opening service. `setRegion` doesn't look here but in
   * `regionsResponsePrivate`.
   */
  regionsResponse = new CodeGetResponse<Region[]>();
  regionsResponsePrivate = new CodeGetResponse<Region[]>();
  /**
   * Holds the cities of one region at a time; `regionCode` below tells which was asked for last.
   */
  citiesByRegionResponse = new CodeGetResponse<CityOpening[]>();
  countriesResponse = choices();
  countriesPublicResponse = choices();
  fatcaCountriesResponse = choices();
  /**
   * Filled by `loadOccupations` with the general list, or by `loadOccupationsByEmpStatus` with the
   * list for one employment status.
   */
  occupationsResponse = choices();
  occupationsPublicResponse = choices();
  educationLevelResponse = choices();
  educationLevelPublicResponse = choices();
  accountOpeningReasonsResponse = choices();
  /**
   * Takes the answers of both starting and confirming a call, so it shows the latest state of
   * either.
   */
  ivrResponse = new CodeGetResponse<RegisterUserResponse>();
  /**
   * Takes just the answers that start a call. Confirming leaves it alone, so the `ivrUniqueId` it
   * holds outlasts the emptying of `ivrResponse`.
   */
  generateIvrResponse = new CodeGetResponse<RegisterUserResponse>();
  mainRevenueInfo = choices();
  /** Whose cities were asked for last. */
  regionCode?: string;
  confirmData?: unknown;
}
/**
 * The names of the holders that `choices` makes. Other members map to never and drop out of the
 * union, so `#describes` can't be given `regionCode`, for example.
 */
type ChoicesName = { [K in keyof CommonState]-?: CommonState[K] extends ReturnType<typeof choices> ? K : never }[keyof CommonState];

/** The failure isn't kept for the screens. */
const UNKEPT = { failure: 'raised' } as const;
/**
 * `UNKEPT` is spread last, so its `failure` wins should `CLEAR_ALL` have one too.
 */
const EMPTY_UNKEPT = { ...CLEAR_ALL, ...UNKEPT } as const;

/**
 * Typed as unknown so that `includes` accepts an undefined code or a code outside the constants
 * without a cast.
 */
const HOUSE_LABOUR_OCCUPATION_CODES: readonly unknown[] = Object.values(HOUSE_LABOUR_OCCUPATIONS);
const NON_WORKING_EMPLOYMENT_CODES: readonly unknown[] = Object.values(NON_WORKING_EMPLOYMENT_STATUSES);

/**
 * '007' becomes '7', and a code of zeros alone becomes an empty text. An undefined code stays
 * undefined.
 */
const withoutZeros = (code: string | undefined) => code?.replace(/^0+/, '');
/**
 * A blank and not an empty text, so callers of `#inLanguage` always get a text that counts as
 * true.
 */
const NOTHING = ' ';

/** The lists to choose from that the bank keeps, and the call by which it confirms a device. */
@Injectable({ providedIn: 'root' })
export class CommonFacade extends facade('CommonFacade', CommonState, { keepAtLogout: true }) {
  readonly #sessionEnd = inject(SessionEnd);
  readonly #language = inject(CodeLanguageService);
  readonly #util = inject(CommonUtil);
  /**
   * Null where no device is provided; `confirmIvrUuid` then goes on with empty device information.
   */
  readonly #device = inject(DEVICE, { optional: true });
  readonly #purposes = inject(PurposesPrivateApi);
  readonly #fatcaCountries = inject(FatcaCountriesPrivateApi);
  readonly #accountOpening = inject(OnlineAccountOpeningPublicApi);
  readonly #commonAuth = inject(CommonAuthApi);

  /**
   * A plain `Subject` repeats nothing to late subscribers, so a screen must subscribe before it
   * confirms the call.
   */
  readonly ivrIsconfirmed$ = new Subject<void>();

  /** Screens wait for it, so that a beneficiary never gets the purpose of another. Where there is none, the bank may answer 404. */
  readonly loadDefaultPurposesPrivateByBeneficiaryId = this.requests(
    'defaultPurposeResponse',
    DefaultPurposesPrivateApi,
    (api) => (call: Parameters<DefaultPurposesPrivateApi['getDefaultPurposesPrivateByBeneficiaryId']>[0]) =>
      api
        .getDefaultPurposesPrivateByBeneficiaryId(call)
        .pipe(catchError((failure: unknown) => (hasStatus(failure, 404) ? of(new Purpose()) : throwError(() => failure)))),
    CLEAR_ALL,
  );
  /**
   * The pattern of the loaders below: the name of the holder to fill, the service, and the method
   * to call on it. The result is a function that takes what that method takes, for example `{
   * params: { empStatus } }` where the path needs a value.
   */
  readonly loadCities = this.loads('citiesResponse', CitiesPrivateApi, (api) => api.getCitiesPrivate);
  readonly loadAcademicQualificationsResponse = this.loads(
    'academicQualificationsResponse',
    AcademicQualificationsV2PrivateApi,
    (api) => api.getAcademicQualificationsV2Private,
  );
  readonly loadEmploymentsStatus = this.loads(
    'employmentsStatusResponse',
    EmploymentsStatusPrivateApi,
    (api) => api.getEmploymentsStatusPrivate,
  );
  readonly loadEmploymentsStatusPublic = this.loads(
    'employmentsStatusPublicResponse',
    EmploymentsStatusOaoV2PublicApi,
    (api) => api.getEmploymentsStatusOaoV2Public,
  );
  readonly loadMaritalStatus = this.loads('maritalStatusResponse', MaritalStatusPrivateApi, (api) => api.getMaritalStatusPrivate);
  readonly loadBusinessActivity = this.loads(
    'businessActiviyResponse',
    BusinessActivityPrivateApi,
    (api) => api.getBusinessActivityPrivate,
  );
  readonly loadResidences = this.loads('residencesResponse', ResidencesPrivateApi, (api) => api.getResidencesPrivate);
  readonly loadMonthlyAdditionalIncomes = this.loads(
    'monthlyAdditionalIncomesResponse',
    MonthlyAdditionalIncomesPrivateApi,
    (api) => api.getMonthlyAdditionalIncomesPrivate,
  );
  readonly loadMonthlyAdditionalIncomesPublic = this.loads(
    'monthlyAdditionalIncomesPublicResponse',
    MonthlyAdditionalIncomesPublicApi,
    (api) => api.getMonthlyAdditionalIncomesPublic,
    UNKEPT,
  );
  readonly loadAdditionalIncomes = this.loads(
    'additionalIncomesResponse',
    AdditionalIncomePrivateApi,
    (api) => api.getAdditionalIncomePrivate,
    UNKEPT,
  );
  readonly loadMonthlyIncomes = this.loads('monthlyIncomesResponse', MonthlyIncomesPrivateApi, (api) => api.getMonthlyIncomesPrivate);
  readonly loadMonthlyIncomesInfo = this.loads(
    'monthlyIncomesInfoResponse',
    MonthlyIncomesInformationPrivateApi,
    (api) => api.getMonthlyIncomesInformationPrivate,
  );
  readonly loadMonthlyIncomesInfoPrivate = this.loads(
    'monthlyIncomesInfoPrivateResponse',
    MonthlyIncomesInformationV2PrivateApi,
    (api) => api.getMonthlyIncomesInformationV2Private,
  );
  readonly loadMonthlyIncomesInfoPublic = this.loads(
    'monthlyIncomesInfoPublicResponse',
    MonthlyIncomesInformationV2PublicApi,
    (api) => api.getMonthlyIncomesInformationV2Public,
  );
  /**
   * Needs `params.occupationCode`, unlike the loader above, and fills the same holder.
   * `loadPrimaryIncomeAmount` chooses between the two.
   */
  readonly loadMonthlyIncomesInfoByOccupationPublic = this.loads(
    'monthlyIncomesInfoPublicResponse',
    MonthlyIncomesInformationV2PublicApi,
    (api) => api.getMonthlyIncomesInformationV2PublicByOccupationCode,
  );
  /**
   * Has a holder apart from `monthlyIncomesResponse`, because the list for one employment status
   * has another model than the whole list.
   */
  readonly loadMonthlyIncomesbyEmpStatus = this.loads(
    'monthlyIncomesByEmpStatusResponse',
    MonthlyIncomesPrivateApi,
    (api) => api.getMonthlyIncomesPrivateByEmpStatus,
    CLEAR_ALL,
  );
  readonly loadMonthlyIncomesPublic = this.loads(
    'monthlyIncomesPublicResponse',
    MonthlyIncomesV2PublicApi,
    (api) => api.getMonthlyIncomesV2Public,
    CLEAR_ALL,
  );
  readonly loadMonthlyIncomesPrivate = this.loads(
    'monthlyIncomesPrivateResponse',
    MonthlyIncomesV2PrivateApi,
    (api) => api.getMonthlyIncomesV2Private,
    EMPTY_UNKEPT,
  );
  readonly loadMonthlyIncomesPaymentMethodPublic = this.loads(
    'monthlyIncomesPaymentMethodResponse',
    MonthlyIncomePaymentMethodPublicApi,
    (api) => api.getMonthlyIncomePaymentMethodPublic,
  );
  readonly loadProofOfMainIncome = this.loads(
    'proofOfMainIncomeResponse',
    OnlineAccountOpeningPublicApi,
    (api) => api.getProofMainIncome,
    CLEAR_ALL,
  );
  readonly loadRegions = this.loads('regionsResponse', OnlineAccountOpeningPublicApi, (api) => api.getRegions, CLEAR_ALL);
  /**
   * The list that `setRegion` searches; loading the regions of the account opening instead doesn't
   * help it.
   */
  readonly loadRegionsPrivate = this.loads('regionsResponsePrivate', RegionsPrivateApi, (api) => api.getRegionsPrivate, EMPTY_UNKEPT);
  readonly loadCountries = this.loads('countriesResponse', CountriesPrivateApi, (api) => api.getCountriesPrivate, CLEAR_ALL);
  readonly loadCountriesPublic = this.loads('countriesPublicResponse', OnlineAccountOpeningPublicApi, (api) => api.getCountries, {
    ...CLEAR_ALL,
    // `sort` reorders the answer itself and returns it. A country without a description counts as
    // an empty text, which comes before the named ones, and keeps `localeCompare` from failing.
    before: (countries) => countries.sort((a, b) => (a.description ?? '').localeCompare(b.description ?? '')),
  });
  readonly loadOccupations = this.loads('occupationsResponse', OccupationsPrivateApi, (api) => api.getOccupationsPrivate, CLEAR_ALL);
  readonly loadOccupationsPublic = this.loads(
    'occupationsPublicResponse',
    OccupationsPublicApi,
    (api) => api.getOccupationsPublic,
    CLEAR_ALL,
  );
  readonly loadEducationLevels = this.loads(
    'educationLevelResponse',
    EducationLevelsPrivateApi,
    (api) => api.getEducationLevelsPrivate,
    CLEAR_ALL,
  );
  /**
   * The public education levels come from the academic qualifications service, while the private
   * ones above have a service of their own.
   */
  readonly loadEducationLevelsPublic = this.loads(
    'educationLevelPublicResponse',
    AcademicQualificationsV2PublicApi,
    (api) => api.getAcademicQualificationsV2Public,
    CLEAR_ALL,
  );
  readonly loadAccountOpeningReasonsPublic = this.loads(
    'accountOpeningReasonsResponse',
    ReasonsPublicApi,
    (api) => api.getReasonsPublic,
    CLEAR_ALL,
  );

  // What a code stands for, if its list is there.
  readonly setCountry = this.#describes('countriesResponse');
  /**
   * These functions change nothing, despite their names: they look a code up and return its
   * description. The list is read at the time of the call, so creating them before it is loaded
   * does no harm.
   */
  readonly setResidence = this.#describes('residencesResponse');
  readonly setCities = this.#describes('citiesResponse');
  /**
   * Cities of residence and of work come from the one list of cities, so `loadCities` serves both.
   */
  readonly setWorkCities = this.#describes('citiesResponse');
  readonly setEmploymentStatus = this.#describes('employmentsStatusResponse');
  readonly setMaritalStatus = this.#describes('maritalStatusResponse');
  readonly setMainRevenue = this.#describes('monthlyIncomesInfoResponse');
  readonly setAcademicQualif = this.#describes('academicQualificationsResponse');
  readonly setProofOfMainIncome = this.#describes('proofOfMainIncomeResponse');
  /**
   * Depends on `loadMonthlyIncomesPrivate`, not on `loadMonthlyIncomes`, which fills another
   * holder.
   */
  readonly setSourceOfMainRevenue = this.#describes('monthlyIncomesPrivateResponse');
  readonly setAdditionalIncomeInfo = this.#describes('monthlyIncomesInfoPrivateResponse');
  readonly setPaymentMethod = this.#describes('monthlyIncomesPaymentMethodResponse');
  readonly setAdditionalIncomeSource = this.#describes('additionalIncomesResponse');
  readonly setOccupation = this.#describes('occupationsResponse');
  readonly setFatcaCountry = this.#describes('fatcaCountriesResponse');
  /**
   * Depends on `loadMainRevenueInfo`; after a load for one occupation it finds just the codes of
   * that occupation's list.
   */
  readonly setMainRevenueInfo = this.#describes('mainRevenueInfo');

  /**
   * Kept private because the path needs an employment status; `loadOccupationsPublicByEmpStatus`
   * takes it as a plain text and builds the parameters.
   */
  readonly #occupationsPublicV2 = this.loads(
    'occupationsPublicResponse',
    OccupationsV2PublicApi,
    (api) => api.getOccupationsV2PublicByEmpStatus,
    CLEAR_ALL,
  );
  readonly #occupationsPrivateV2 = this.loads(
    'occupationsResponse',
    OccupationsV2PrivateApi,
    (api) => api.getOccupationsV2PrivateByEmpStatus,
    CLEAR_ALL,
  );
  /**
   * Shares its holder with the loader below. It reads the same resource as
   * `loadMonthlyIncomesInfoPrivate` but keeps the answer apart, so neither replaces the other's
   * list.
   */
  readonly #mainRevenue = this.loads(
    'mainRevenueInfo',
    MonthlyIncomesInformationV2PrivateApi,
    (api) => api.getMonthlyIncomesInformationV2Private,
    UNKEPT,
  );
  readonly #mainRevenueByOccupation = this.loads(
    'mainRevenueInfo',
    MonthlyIncomesInformationV2PrivateApi,
    (api) => api.getMonthlyIncomesInformationV2PrivateByOccupationCode,
    UNKEPT,
  );

  /**
   * The facade is kept at logout, so the customer's data must be cleared here by name. A new
   * holder with personal data has to be added to this list, or it stays for the next customer.
   */
  constructor() {
    super();
    // The lists are the same for everybody; these belong to the customer.
    this.#sessionEnd.subscribe(() => {
      // The holders are emptied, not replaced, so screens that still listen to them stay
      // connected.
      const { ivrResponse, generateIvrResponse, defaultPurposeResponse } = this.state;
      for (const holder of [ivrResponse, generateIvrResponse, defaultPurposeResponse]) holder.clear();
      this.confirmData = undefined;
    });
  }
  /**
   * Kept in the state but typed as unknown, so whoever reads it must check or cast what it holds.
   */
  get confirmData(): unknown {
    return this.state.confirmData;
  }
  set confirmData(data: unknown) {
    this.state.confirmData = data;
  }

  /** Whether additional incomes are there. */
  get additionalIncomeLoader$(): Observable<boolean> {
    // Undefined means that nothing has been loaded, and just then the stream starts with false.
    // Any later value gives true, even an empty list, and `distinctUntilChanged` keeps a reload
    // from repeating it.
    const { value$, value } = this.additionalIncomesResponse;
    const loaded$ = value$.pipe(map(() => true));
    return (value === undefined ? loaded$.pipe(startWith(false)) : loaded$).pipe(distinctUntilChanged());
  }

  /**
   * Builds a new tree for each value of `purposesResponse`, with categories as branches and
   * purposes as leaves. An empty holder gives a tree without children.
   */
  get purposesHierarchicaly(): Observable<CodeTree> {
    return this.purposesResponse.value$.pipe(map((categories) => new CodeTree({ childrens: this.mapPurposes(categories ?? []) })));
  }

  /**
   * Each node keeps its category in `originalModel`, so a screen can get from the chosen node back
   * to the record. A category stays in the tree even if none of its purposes can be chosen.
   */
  mapPurposes(categories: readonly PurposeCategory[]): CodeTreeNode[] {
    return categories.map(
      (category) =>
        new CodeTreeNode({
          code: category.code,
          description: category.description,
          originalModel: category,
          childrens: this.mapPurposesChildrens(category.purposes),
        }),
    );
  }

  /** A purpose without a code can't be chosen. */
  mapPurposesChildrens(purposes: readonly Purpose[] = []): CodeTreeNode[] {
    // `flatMap` drops a purpose that maps to undefined, since that becomes an empty array: three
    // purposes of which one has no code give two nodes.
    return purposes.flatMap((purpose) => this.mapPurpose(purpose) ?? []);
  }

  /**
   * Null, undefined and a purpose with an empty code all give undefined, which the caller filters
   * out.
   */
  mapPurpose(purpose: Pick<Purpose, 'code' | 'description'> | null | undefined): CodeTreeNode | undefined {
    if (!purpose?.code) return undefined;
    return new CodeTreeNode({ code: purpose.code, description: purpose.description, originalModel: purpose });
  }

  loadPurposes(call?: Parameters<PurposesPrivateApi['getPurposesPrivate']>[0]): void {
    // The category name serves as code and description at once, since the mapping takes no
    // separate code from the answer.
    const categories = this.#purposes
      .getPurposesPrivate(call)
      .pipe(map((answer) => answer.map(({ category, purposes }) => ({ code: category, description: category, purposes }))));
    this.load('purposesResponse', categories);
  }

  loadFatcaCountries(): void {
    // The answer is an object of names by country code. `mapObject` brings it into the form of the
    // other lists, which `setFatcaCountry` needs to look up a code.
    const countries = this.#fatcaCountries.getFatcaCountriesPrivate().pipe(map((answer) => this.#util.mapObject(answer as FatcaCountries)));
    this.load('fatcaCountriesResponse', countries, EMPTY_UNKEPT);
  }

  /** The same region asked for again is one request, unless that failed or was ended by a logout. */
  loadCitiesByRegions(regionID: string): void {
    // Compares the texts as they are, so '1' and '01' count as two regions and make two requests.
    if (regionID === this.state.regionCode) return;
    // Set before the request is sent, so that a second call for the same region stops above while
    // the first is still under way.
    this.state.regionCode = regionID;
    // Belongs to this one request, so an answer for one region can't mark the request for another
    // as done.
    let isAnswered = false;
    const cities = this.#accountOpening.getCitiesByRegionID({ params: { regionID } }).pipe(
      tap(() => (isAnswered = true)),
      finalize(() => {
        // `finalize` runs on completion, failure and unsubscription alike, so the flag tells an
        // answer from the rest. The second check protects a newer request: if '1' ends unanswered
        // after '2' was asked for, `regionCode` is '2' and stays, while without the check '2'
        // would be requested again.
        if (!isAnswered && this.state.regionCode === regionID) this.state.regionCode = undefined;
      }),
    );
    this.load('citiesByRegionResponse', cities, EMPTY_UNKEPT);
  }

  /**
   * With a call, the list for its occupation is loaded, otherwise the whole list. Both land in
   * `monthlyIncomesInfoPublicResponse`, so the screen reads one place.
   */
  loadPrimaryIncomeAmount(call?: Parameters<CommonFacade['loadMonthlyIncomesInfoByOccupationPublic']>[0]): void {
    if (call) this.loadMonthlyIncomesInfoByOccupationPublic(call);
    else this.loadMonthlyIncomesInfoPublic();
  }

  loadOccupationsPublicByEmpStatus(empStatus: string): void {
    this.#occupationsPublicV2({ params: { empStatus } });
  }

  /**
   * The answer goes to `occupationsResponse`, so afterwards `setOccupation` finds just the
   * occupations of this employment status.
   */
  loadOccupationsByEmpStatus(empStatus: string): void {
    this.#occupationsPrivateV2({ params: { empStatus } });
  }

  /**
   * An empty code counts as none and loads the whole list, which avoids a path that ends without
   * its value.
   */
  loadMainRevenueInfo(occupationCode?: string): void {
    if (occupationCode) this.#mainRevenueByOccupation({ params: { occupationCode } });
    else this.#mainRevenue();
  }

  setRegion(code?: string): string {
    // The zeros are taken from the given code alone, so '05' finds the region whose `regionIndex`
    // is '5'. `loadRegionsPrivate` must have filled the list; without a match the result is a
    // blank.
    const region = this.regionsResponsePrivate.value?.find(({ regionIndex }) => regionIndex === withoutZeros(code));
    return this.#inLanguage(region?.name, region?.nameArabic);
  }

  /**
   * Searches just the cities loaded by `loadCitiesByRegions`, so a city of another region gives a
   * blank. Leading zeros of the given code don't count.
   */
  setCitiesByRegion(code?: string): string {
    const city = this.citiesByRegionResponse.value?.find(({ cityCode }) => cityCode === withoutZeros(code));
    return this.#inLanguage(city?.descEn, city?.descAr);
  }

  /**
   * Leading zeros are dropped before the comparison, so a padded occupation code is recognised as
   * well.
   */
  isHouseLabourOccupationRelated(code?: string): boolean {
    return HOUSE_LABOUR_OCCUPATION_CODES.includes(withoutZeros(code));
  }

  /**
   * Compares the code as it is, without dropping zeros as the occupation check does.
   */
  isEmployerNotWorking(code?: string): boolean {
    return NON_WORKING_EMPLOYMENT_CODES.includes(code);
  }

  /** The number that is called, and how long each button waits, in seconds. An empty record comes before each real one. */
  get ivrData$() {
    // `ivrResponse` also takes the answers of `confirmIvr`, so these values can change after a
    // confirmation too. An empty record isn't null and passes, with all three members undefined.
    return this.ivrResponse.valueNotNull$.pipe(
      map(({ mobileNumber, ivrTimer, ivrTimerInquire }) => ({
        phoneNumber: mobileNumber,
        callMeFreezeTime: ivrTimer,
        confirmCallFreezeTime: ivrTimerInquire,
      })),
    );
  }

  generateIvrRegister(userId: string, password: string): void {
    this.generateIvr(new RegisterUserRequest({ flow: 0, userId, password }));
  }

  generateIvrGeneric(password: string): void {
    this.generateIvr(new RegisterUserRequest({ flow: 1, password }));
  }

  /**
   * Sends the same `flow` as `confirmIvrUuid`, without user id or password; that method later
   * picks up the id from this answer.
   */
  generateIvrUuid(): void {
    this.generateIvr(new RegisterUserRequest({ flow: 3 }));
  }

  /**
   * Fills both holders: `ivrResponse` for the screens, and `generateIvrResponse` so that the id is
   * still there when the call is confirmed.
   */
  generateIvr(body: RegisterUserRequest): void {
    this.#keepIvr(this.#commonAuth.postGenerateIVR({ body }), ['ivrResponse', 'generateIvrResponse']);
  }

  /** Tells the bank that its call to this phone was taken. */
  confirmIvrUuid(): void {
    // The empty record that `#keepIvr` sets before each answer has no id; without the filter it
    // could be taken for the answer, and the confirmation would go out without an id.
    const called$ = this.generateIvrResponse.valueNotNull$.pipe(filter(({ ivrUniqueId }) => !!ivrUniqueId));
    // Waits until both the id and the device information are there, in whichever order they come.
    // `take(1)` makes it one confirmation for each call of this method; otherwise the next
    // generated call would be confirmed unasked.
    combineLatest([called$, this.#device?.getInfo() ?? of<DeviceInfo>({})])
      .pipe(take(1), takeUntil(this.#sessionEnd))
      .subscribe(([{ ivrUniqueId: uniqueId }, { uuid, name: nameDevice }]) =>
        this.confirmIvr(new RegisterUserRequest({ flow: 3, uniqueId, uuid, nameDevice })),
      );
  }

  /**
   * Names `ivrResponse` alone, so the id in `generateIvrResponse` survives and a further attempt
   * can use it. Any status other than 'CONFIRMED' is stored without a signal.
   */
  confirmIvr(body: RegisterUserRequest): void {
    this.#keepIvr(this.#commonAuth.postInquireIVR({ body }), ['ivrResponse'], ({ ivrStatus }) => {
      if (ivrStatus === 'CONFIRMED') this.ivrIsconfirmed$.next();
    });
  }

  /**
   * Stores one answer in the named holders, in two steps: an empty record when the answer arrives,
   * and the answer itself in a later task, after which `then` runs. Listeners so see a change even
   * when two answers are alike. A failure skips both steps, so the holders keep what they had.
   * `takeUntil` must stay after `delay`: placed before it, an answer already waiting would still
   * be delivered after the session ended and refill the cleared holders.
   */
  #keepIvr(
    call: Observable<RegisterUserResponse>,
    names: readonly ('ivrResponse' | 'generateIvrResponse')[],
    then?: (answer: RegisterUserResponse) => void,
  ): void {
    // With two names, both holders get the same object, so changing it through one would show in
    // the other.
    const keep = (answer: RegisterUserResponse) => {
      for (const name of names) this.state[name].set(answer);
    };
    call
      .pipe(
        take(1),
        tap(() => keep(new RegisterUserResponse())),
        delay(0),
        takeUntil(this.#sessionEnd),
      )
      .subscribe({
        next: (answer) => {
          // Stored before `then` runs, so whoever hears `ivrIsconfirmed$` already finds the new
          // answer in `ivrResponse`.
          keep(answer);
          then?.(answer);
        },
        // The handler is looked up when a call fails, not when the facade is created.
        error: (failure) => raise(failure, this.injector.get(ErrorHandler)),
      });
  }

  /**
   * Returns a function that reads the holder anew at each call, so it follows a reload without
   * being made again.
   */
  #describes(name: ChoicesName): (code?: string) => string | undefined {
    return (code) => descriptionOf(this.state[name].value, code);
  }

  /**
   * Every language but English gets the Arabic text. A missing or empty text isn't replaced by the
   * other language but by a blank: with English chosen and no English name, the result is ' '.
   */
  #inLanguage(english: string | undefined, arabic: string | undefined): string {
    return (this.#language.currentLanguageCode === 'en' ? english : arabic) || NOTHING;
  }
}
