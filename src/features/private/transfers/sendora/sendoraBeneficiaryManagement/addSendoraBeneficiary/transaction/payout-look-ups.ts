import { computed, inject, type Signal } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { isCourier, isDeposit, isMoneygramDynamic, isPickup, MONEYGRAM_PICKUP } from '@domains/sendora/models/delivery-types';
import { forLog } from '@framework/core/state/failures';
import { type Asked } from '@framework/core/state/holder';
import { Inquiry } from '@framework/core/state/inquiry';
import { mapValues } from 'es-toolkit/object';
import { map, type Observable } from 'rxjs';
import { hasStates } from './field-rules';
import { type Choice, heldBy, type SendoraBeneficiaryFormModel } from './form-models';

/** The choices that say where the money goes. Each hangs on some of those before it. */
export const PAYOUT_CHOICES = [
  'country',
  'deliveryType',
  'stateSelection',
  'city',
  'bank',
  'agent',
  'courier',
  'branch',
  'location',
  'currency',
] as const;
export type PayoutChoice = (typeof PAYOUT_CHOICES)[number];
export type ChoiceName = PayoutChoice | 'occupation' | 'nationality';

/** A courier's key joins its id and that of its branch. */
export const courierId = (courier: string | undefined) => courier?.split('-')[0];

type Listed = readonly { readonly key?: string | number; readonly description?: string }[];
type Nothing = undefined | false | '';

/** Asks as soon as there is a question, and again whenever it changes. */
const lookUp = <Q, A>(question: () => Q | Nothing, request: (query: Q) => Observable<A>, failed?: (failure: unknown) => void) =>
  new Inquiry<Q, A>({ question: () => question() || undefined, request, failed });
const toLog = (failure: unknown) => console.warn('A look-up without an agent has failed:', forLog(failure));

/**
 * Which look-up hangs on which choices of a beneficiary's form. A choice counts only while its present list offers it, so nothing
 * is ever asked for a mixture of old and new choices.
 */
export class PayoutLookUps {
  readonly #sendora = inject(SendoraFacade);

  constructor(
    private readonly form: SendoraBeneficiaryFormModel,
    private readonly isMoneygramForm: boolean,
  ) {}

  /** The options of each selection; undefined until they have arrived. */
  readonly lists: Readonly<Record<ChoiceName, Signal<readonly Choice[] | undefined>>> = mapValues(
    {
      country: () => this.#initialData.answer()?.countries,
      occupation: () => this.#initialData.answer()?.occupations,
      nationality: () => this.#initialData.answer()?.nationalities,
      deliveryType: () => this.#deliveryTypes.answer(),
      stateSelection: () => this.#states.answer(),
      city: () => this.#cities.answer(),
      bank: () => this.#banks.answer(),
      agent: () => this.#agents.answer() ?? this.#agentsOfCity.answer(),
      courier: () => this.#couriers.answer(),
      branch: () => this.#branches.answer(),
      location: () => this.#locations.answer(),
      currency: () =>
        this.#currencyLists.map((list) => list.answer()).find(Boolean) ??
        (this.#currenciesOfAnyAgent.answer()?.length ? this.#currenciesOfAnyAgent.answer() : undefined),
    },
    (answer: () => Listed | undefined) =>
      computed(() => answer()?.map(({ key = '', description = '' }) => ({ key: String(key), description }))),
  );
  readonly #chosen = mapValues(this.lists, (list, name) => computed(() => list()?.find(({ key }) => key === heldBy(this.form[name]))?.key));

  chosen(name: ChoiceName): string | undefined {
    return this.#chosen[name]();
  }

  get isDynamic(): boolean {
    return this.isMoneygramForm && isMoneygramDynamic(this.chosen('deliveryType'));
  }

  get isMoneygramPickup(): boolean {
    return this.chosen('deliveryType') === MONEYGRAM_PICKUP;
  }

  /** No beneficiary in Pakistan can be added or changed for cash or a deposit. */
  get isUnavailable(): boolean {
    const type = this.chosen('deliveryType');
    return this.chosen('country') === 'PAK' && (isPickup(type) || isDeposit(type) || type === MONEYGRAM_PICKUP);
  }

  /** The bank, agent or courier. */
  get payer(): string | undefined {
    return this.chosen('bank') ?? this.chosen('agent') ?? this.chosen('courier');
  }

  /** Whose choice brings the currencies, where bank or agent alone don't. */
  get officeOfCurrencies(): 'branch' | 'location' | undefined {
    if (this.lists.location()?.length) return 'location';
    return this.lists.branch()?.length && this.chosen('deliveryType') !== 'XMDDEPOSIT' ? 'branch' : undefined;
  }

  /** Country and delivery type, once both are chosen and the type is of the given kind. */
  #way(isOfKind: (type: string) => boolean = () => true) {
    const [country, deliveryType] = [this.chosen('country'), this.chosen('deliveryType')];
    return country && deliveryType && !this.isUnavailable && isOfKind(deliveryType) ? { country, deliveryType } : undefined;
  }

  /** The same with the payer, once its configuration has arrived. */
  #atPayer(isOfKind: (type: string) => boolean) {
    const way = this.#way(isOfKind);
    return way && this.payerConfiguration.answer() && { ...way, deliveryDetail1: this.payer };
  }

  #atOffice(name: 'branch' | 'location') {
    const deliveryDetail2 = this.chosen(name);
    return deliveryDetail2 && { ...this.#way(), deliveryDetail1: this.payer, deliveryDetail2 };
  }

  /** A MoneyGram pick-up agent with its city and state. */
  #atCounter() {
    const query = this.#atPayer(() => this.isMoneygramPickup);
    return query && { ...query, city: this.chosen('city'), state: this.chosen('stateSelection') };
  }

  /** For MoneyGram's types the agent look-ups are first sent without an agent, once the type's configuration has arrived. */
  #withoutAgent() {
    return !!this.typeConfiguration.answer() && !this.chosen('agent') && this.#way();
  }

  /** Wrapped in an object, so that an empty answer, which means the default fields, still counts as answered. */
  readonly #configuration = ({ country, deliveryType, payer }: { country: string; deliveryType: string; payer?: string }) => {
    const [entityId, branchId] = isCourier(deliveryType) ? (payer?.split('-') ?? []) : [payer];
    const query = { countryCode: country, deliveryType, entityId, branchId };
    return this.#sendora.loadAddbenFieldsConfig({ query }).pipe(map((fields) => ({ fields })));
  };

  readonly #initialData = lookUp(
    () => true,
    () => this.#sendora.loadAddNewBeneficiaryInitialData(),
  );
  readonly #deliveryTypes = lookUp(
    () => this.chosen('country'),
    (country) => this.#sendora.loadDeliveryTypesByCountry({ params: { country } }),
  );
  readonly typeConfiguration = lookUp(() => this.#way(() => this.isMoneygramPickup || this.isDynamic), this.#configuration);
  readonly payerConfiguration = lookUp(() => {
    const way = this.#way(() => !this.isDynamic);
    return way && this.payer && { ...way, payer: this.payer };
  }, this.#configuration);

  // Deposit: bank, its branch if it has any, currency
  readonly #banks = lookUp(
    () => this.#way(isDeposit),
    (query) => this.#sendora.loadBanks({ query }),
  );
  readonly #bankInfo = lookUp(
    () => this.#atPayer(isDeposit),
    (query) => this.#sendora.loadBanksInfoId({ query }),
  );
  #atBank(hasBranches: boolean) {
    const info = this.#bankInfo.answer();
    return info && (info.branchTypeCheck !== 'N') === hasBranches && { ...this.#atPayer(isDeposit), branchTypeCheck: info.branchTypeCheck };
  }
  readonly #branches = lookUp(
    () => this.#atBank(true),
    (query) => this.#sendora.loadBranchesCountryAgent({ query }),
  );
  readonly branchInfo = lookUp(
    () => this.#atOffice('branch'),
    (query) => this.#sendora.loadBranchesInfo({ query }),
  );
  readonly #currenciesOfBank = lookUp(
    () => this.#atOffice('branch') || this.#atBank(false) || this.#atPayer((type) => type === 'XMDDEPOSIT'),
    (query) => this.#sendora.loadCurrenciesCountryBranch({ query }),
  );

  // Pick-up: agent, its location if it has any, currency
  readonly #agents = lookUp(
    () => this.#way((type) => isPickup(type) || this.isDynamic),
    (query) => this.#sendora.loadAgentsPickup({ query }),
  );
  readonly #pickupInfo = lookUp(
    () => this.#atPayer(isPickup),
    (query) => this.#sendora.loadAgentsPickupInd({ query }),
  );
  #atAgent(hasLocations: boolean) {
    const info = this.#pickupInfo.answer();
    return info && !info.flagPickUpInd === hasLocations && this.#atPayer(isPickup);
  }
  readonly #locations = lookUp(
    () => this.#atAgent(true),
    (query) => this.#sendora.loadLocationsCountryAgent({ query }),
  );
  readonly locationInfo = lookUp(
    () => this.#atOffice('location'),
    (query) => this.#sendora.loadLocationsId({ query }),
  );
  readonly #currenciesOfPickup = lookUp(
    () => this.#atOffice('location') || this.#atAgent(false),
    (query) => this.#sendora.loadCurrenciesCountryLocation({ query }),
  );

  // Courier: courier, currency
  readonly #couriers = lookUp(
    () => this.#way(isCourier),
    ({ country }) => this.#sendora.loadCouriers2DirByCountry({ params: { country } }),
  );
  readonly #currenciesOfCourier = lookUp(
    () => this.#atPayer(isCourier),
    ({ country, deliveryDetail1 }) =>
      this.#sendora.loadCurrenciesCouriers({ query: { country, deliveryDetail1: courierId(deliveryDetail1) } }),
  );

  // MoneyGram pick-up: state where there are any, city, agent, currency
  readonly #states = lookUp(
    () => this.#way(() => this.isMoneygramPickup && hasStates(this.chosen('country'))),
    ({ country }) => this.#sendora.loadCountriesStatesByCountry({ params: { country } }),
  );
  readonly #cities = lookUp(
    () => {
      const [country, state] = [this.#way(() => this.isMoneygramPickup)?.country, this.chosen('stateSelection')];
      return country && (!!state || !hasStates(country)) && { country, state };
    },
    (query) => this.#sendora.loadCities({ query }),
  );
  readonly #agentsOfCity = lookUp(
    () => this.chosen('city') && { country: this.chosen('country'), city: this.chosen('city'), state: this.chosen('stateSelection') },
    (query) => this.#sendora.loadAgentsCountryStateCity({ query }),
  );
  readonly agentInfo = lookUp(
    () => this.#atCounter(),
    ({ deliveryDetail1, ...query }) => this.#sendora.loadAgentsInfo({ query: { ...query, deliveryDetail0: deliveryDetail1 } }),
  );
  readonly anyAgentInfo = lookUp(
    () => (this.isDynamic ? this.typeConfiguration.answer() && this.#way() : this.#withoutAgent()),
    (query) => this.#sendora.loadAgentsInfo({ query }),
    toLog,
  );
  readonly #currenciesOfAnyAgent = lookUp(
    () => this.isMoneygramPickup && this.#withoutAgent(),
    (query) => this.#sendora.loadCurrenciesCountryAgent({ query }),
    toLog,
  );

  // MoneyGram deposit and courier: agent, currency, MoneyGram's own fields
  readonly #currenciesOfAgent = lookUp(
    () => (this.isDynamic ? this.payer && { ...this.#way(), deliveryDetail0: this.payer } : this.#atCounter()),
    (query) => this.#sendora.loadCurrenciesCountryAgent({ query }),
  );
  readonly dynamicFields = lookUp(
    () => {
      const [way, currency] = [this.#way(() => this.isDynamic), this.chosen('currency')];
      return way && currency && { countryCode: way.country, deliveryType: way.deliveryType, currency, agent: this.payer };
    },
    (query) => this.#sendora.loadAddbenFieldsDynamicFields({ query }),
  );

  readonly #currencyLists = [this.#currenciesOfBank, this.#currenciesOfPickup, this.#currenciesOfCourier, this.#currenciesOfAgent];
  /** What brings the options of each selection. */
  readonly sources: Readonly<Record<ChoiceName, readonly Asked[]>> = {
    country: [this.#initialData],
    occupation: [this.#initialData],
    nationality: [this.#initialData],
    deliveryType: [this.#deliveryTypes],
    stateSelection: [this.#states],
    city: [this.#cities],
    bank: [this.#banks],
    agent: [this.#agents, this.#agentsOfCity],
    courier: [this.#couriers],
    branch: [this.#branches],
    location: [this.#locations],
    currency: this.#currencyLists,
  };
  /** Proceed waits for these. The other look-ups only bring read-only details. */
  readonly bringingFields: readonly Asked[] = [
    ...Object.values(this.sources).flat(),
    this.typeConfiguration,
    this.payerConfiguration,
    this.dynamicFields,
    this.#bankInfo,
    this.#pickupInfo,
  ];

  /** No look-up that brings a field is open or has failed. */
  readonly settled = computed(() => this.bringingFields.every((inquiry) => inquiry.settled()));

  askAgainWhatFailed(): void {
    for (const inquiry of this.bringingFields) inquiry.ask();
  }
}
