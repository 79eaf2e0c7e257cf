/*
 * Form for one further tax country and the tax number that goes with it. The country choices come
 * from the shared FATCA country response, which is only read here, so whoever shows the form has
 * to start the load. Countries that the customers facade already lists as selected are refused by
 * a validator, next to the usual required rule.
 */
import { inject } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { type TaxCountryEntry } from '@domains/settings/models/kyc-options';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { atMost, onlyNumbers } from '@shared/fields/validators/app-validators';
import { keyOf } from '../texts';

const { required } = ZuiValidators;

/**
 * Compares keys, not objects, so the same country taken from another response still counts as a
 * duplicate. The array is taken once, when the form is built.
 */
const countryAlreadyAdded = (added: readonly TaxCountryEntry[]): ZuiValidatorRecord => ({
  type: 'error',
  customResourceKey: keyOf('countries.country_already_added'),
  function: {
    name: 'countryAlreadyAdded',
    // A cleared field has the value null; its key is then undefined and matches no entry that has
    // a key, which leaves the empty case to the required rule.
    validatorFn: ({ value }) =>
      added.some(({ country }) => country.key === (value as KeyDescriptionResponse | null)?.key) ? { countryAlreadyAdded: true } : null,
  },
});

export class MyInformationAddCountryFormModel extends ZuiFormModel {
  /**
   * Has to stand above the fields, since their initialisers already read it.
   */
  readonly #texts = inject(TranslateService);

  readonly country = new ZuiAutocompleteModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    id: 'country',
    label: this.#texts.stream(keyOf('countries.country')),
    emptyText: this.#texts.stream(keyOf('countries.add_country')),
    data: inject(CommonFacade).fatcaCountriesResponse,
    // The value is the whole entry and not just its key; the duplicate check reads the key from
    // it.
    valueGetter: (country) => country,
    textGetter: ({ description }) => description ?? '',
    // Decomposed, so that أ, إ and آ stand under ا, as in a dictionary.
    groupGetter: ({ description }: KeyDescriptionResponse) =>
      description?.normalize('NFD')[0]?.toUpperCase() ?? this.#texts.instant(keyOf('countries.others')),
    searchBy: 'description',
    validators: [required, countryAlreadyAdded(inject(CustomersFacade).selectedCountries)],
  });
  readonly taxId = new ZuiTextFieldModel({
    id: 'taxId',
    ...fieldTexts(keyOf('countries.tax_id'), keyOf('countries.tax_id_write_number')),
    validators: [onlyNumbers, required, atMost(11)],
  });

  constructor() {
    super();
    // Field initialisers run as soon as super() returns, so both fields exist by now.
    this.init();
  }
}
