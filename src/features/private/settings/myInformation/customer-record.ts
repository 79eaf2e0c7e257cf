/*
 * Turns a customer's KYC record into titled boxes of label and value rows. The boxes are one
 * computed value: the private methods that build them read the record, the residency flag and the
 * code lists as signals, so each list that arrives rebuilds the rows. The component itself loads
 * only the cities, for the region in the record; the lists of countries and incomes have to be
 * loaded elsewhere. Missing parts of the record give rows without a value or no row, depending on
 * the row.
 */
import { booleanAttribute, Component, computed, effect, inject, input, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { descriptionOf } from '@domains/common/models/description-of';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { type CustomerKYCInformationDto, type KYCfinancialDetailsDto } from '@domains/settings/models/customer';
import { flagsSet, TAX_SLOTS } from '@domains/settings/models/kyc-options';
import { YesNoFlag } from '@framework/core/codes/choices';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { TranslateService } from '@framework/i18n/translate-service';
import { type BoxRow, type BoxRows, type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { type ViewerValue } from '@shared/display/text-viewer';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { dateText, keyOf, type TextName, titleCase } from './texts';

/**
 * Typed by TextName, so that a label without a text in this section fails to compile.
 */
const row = (label: TextName, value: ViewerValue): BoxRow => [keyOf(label), value];
/**
 * Adds the currency after a space, unless the text already contains it. Undefined and an empty
 * string come back unchanged, which lets a caller put its own word in their place with ||.
 */
const inRiyals = (sum: string | undefined) => (!sum || sum.includes(SAR_CURRENCY) ? sum : `${sum} ${SAR_CURRENCY}`);

/** What the bank knows of the customer. Any part of the record may be missing. */
@Component({
  selector: 'ravo-customer-record',
  imports: [NotLoadedComponent, RecordBoxesComponent],
  template: '<ravo-not-loaded [of]="lists" /><ravo-record-boxes [boxes]="boxes()" />',
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
})
export class CustomerRecordComponent {
  readonly record = input.required<CustomerKYCInformationDto>();
  /** Lists every income whose flag is set. The overview leaves out additional work, and all of them where "none" is declared. */
  readonly listsAllIncomes = input(false, { transform: booleanAttribute });

  readonly #customers = inject(CustomersFacade);
  readonly #common = inject(CommonFacade);
  readonly #texts = inject(TranslateService);
  /**
   * True until the stream has answered, so the home address box doesn't flash up for a Saudi
   * customer. For others it is added once the answer is there.
   */
  readonly #isSaudi = toSignal(inject(UserFacade).isSaudi$, { initialValue: true });
  /**
   * These three signals are undefined until their list arrives. Reading one while the boxes are
   * built is what makes the boxes follow that list.
   */
  readonly #countries = toSignal(this.#common.fatcaCountriesResponse.value$);
  readonly #incomes = toSignal(this.#common.additionalIncomesResponse.value$);
  readonly #cities = toSignal(this.#common.citiesByRegionResponse.value$);
  /** They have the words for the record's codes. */
  protected readonly lists = [
    this.#common.fatcaCountriesResponse,
    this.#common.additionalIncomesResponse,
    this.#common.citiesByRegionResponse,
  ];

  /**
   * Everything called from here runs inside the computed, so signals read in the private methods
   * count as its dependencies. They must stay free of side effects.
   */
  protected readonly boxes = computed((): readonly RecordBox[] => [
    { title: keyOf('personal_information'), rows: [...this.#personal(), ...this.#tax()] },
    { title: keyOf('national_address'), rows: this.#nationalAddress() },
    ...(this.#isSaudi() ? [] : [{ title: keyOf('home_country_address'), rows: this.#homeAddress() }]),
    { title: keyOf('financial_details'), rows: this.#financial() },
  ]);

  constructor() {
    // Runs again whenever the record changes. A record without a region starts no load and leaves
    // the city list as it is.
    effect(() => {
      const region = this.record().nationalAddress?.regionCode;
      // Untracked, because a signal read inside the facade's load would otherwise become a
      // dependency of this effect and could start the load again.
      if (region) untracked(() => this.#common.loadCitiesByRegions(region));
    });
  }

  #personal(): BoxRows {
    const { personalInformation: person, educationAndWork: work } = this.record();
    // Only the language leaves its row out when it is missing; the other rows stay, without a
    // value.
    return [
      row('residency', person?.residencyDesc),
      row('marital_status', person?.maritalStatusDesc),
      row('email', person?.email),
      row('academic_qualification', work?.academicQualificationDesc),
      row('occupation', titleCase(work?.occupationDesc)),
      row('expiry_date', dateText(person?.expiryDate)),
      !!person?.language && row('preferred_language', this.#customers.setPreferredLanguageDefaultValue(person.language)),
    ];
  }

  #tax(): BoxRows {
    const details = this.record().factDetails;
    if (!details) return [];
    // Each slot names the two fields that hold a country's code and its tax number. The label
    // counts slots, not visible rows: with the first slot empty and the second filled, the only
    // row is labelled with number 2. A slot whose code has no name yet gives false instead of a
    // row.
    const countries = TAX_SLOTS.map(([country, taxId], slot): BoxRow | false => {
      const name = descriptionOf(this.#countries(), details[country]);
      return !!name && [{ text: this.#texts.instant(keyOf('countries.country_number'), { number: slot + 1 }) }, [name, details[taxId]]];
    });
    // Conditions that fail leave false in the list. Permanent residency is tied to the visa and
    // appears only where the visa answer is exactly 'YES'.
    return [
      !!details.taxResident && row('tax_residency', this.#customers.setTaxResident(details.taxResident)),
      ...countries,
      !!details.inmigrantVisa && row('immigrant_visa', this.#customers.setImmigrantVisa(details.inmigrantVisa)),
      details.inmigrantVisa === 'YES' && row('permanent_residency', details.statePermanentResidency),
    ];
  }

  #nationalAddress(): BoxRows {
    const { street, district, cityCode } = this.record().nationalAddress ?? {};
    // The signal is read first so that the row is built again when the cities arrive; the lookup
    // alone takes only the code. Until then, or if the name found is blank, the city code is shown
    // instead.
    const name = this.#cities() && this.#common.setCitiesByRegion(cityCode).trim();
    return [row('street', street), row('district', district), row('city', titleCase(name || cityCode))];
  }

  #homeAddress(): BoxRows {
    const { street, district, city, homeTelephone } = this.record().homeCountryAddress ?? {};
    return [row('street', street), row('district', district), row('city', city), row('home_telephone', homeTelephone)];
  }

  #financial(): BoxRows {
    const details = this.record().financialDetails;
    const none = this.#texts.instant(keyOf('none'));
    // Becomes the last part of a text key below, so each value that the facade can return needs a
    // text under source_wealth_details_items.
    const wealth = this.#customers.getSelectedWealthType(details);
    // The additional incomes have no value until their list arrives, and only then say "none" if
    // no name is found. That way "none" isn't shown merely because the list is late. The row for
    // their amount goes away where the customer has declared no additional income.
    return [
      row('source_main_revenue', details?.sourceOfMainRevenueDesc),
      row('proof_main_income', details?.proofOfMainIncomeDesc),
      row('main_revenue_info', inRiyals(details?.mainRevenueInfoDesc)),
      row('payment_method', details?.paymentMethodDesc),
      row('additional_income_source', this.#incomes() && (this.#incomeNames(details) || none)),
      details?.none !== YesNoFlag.YES &&
        row('additional_income_info', inRiyals(details?.additionalIncomeSource?.additionalIncomeInfoDesc) || none),
      row('source_wealth_detail', this.#texts.instant(keyOf(`source_wealth_details_items.${wealth}`))),
    ];
  }

  /**
   * Gives the names joined into one text, or an empty string, which the caller replaces with the
   * word for none.
   */
  #incomeNames(details: KYCfinancialDetailsDto | undefined): string {
    const list = this.#incomes() ?? [];
    const flags = flagsSet(details?.additionalIncomeSource);
    // Say the flags set are additionalWork and rent. With listsAllIncomes both are named, in the
    // order of the list. Without it only rent is, in the order of the flags, and nothing at all if
    // none is YES.
    const keys = this.listsAllIncomes()
      ? list.map(({ key }) => key).filter((key) => key && flags.includes(key))
      : flags.filter((key) => key !== 'additionalWork' && details?.none !== YesNoFlag.YES);
    // A key without a description is dropped here, since join would otherwise leave a stray
    // separator for it.
    return keys.flatMap((key) => descriptionOf(list, key) ?? []).join(`${this.#texts.instant('common.comma')} `);
  }
}
