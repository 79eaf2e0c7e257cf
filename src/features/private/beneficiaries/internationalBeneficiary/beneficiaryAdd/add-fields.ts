/*
 * Declares the fields, labels and validators of the form for a beneficiary abroad, without the
 * rules that link them. Some fields are typed by the customer, others are disabled and filled from
 * the answers to the bank and remitter look-ups. The form that extends this class reads the codes,
 * asks for the bank and writes those answers back. The fields call `inject`, so an instance must
 * be created in an injection context.
 */
import { inject } from '@angular/core';
import { type BeneficiaryCountryDto } from '@domains/transfers/models/beneficiary-requests';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ACCOUNT_NUMBER, type FieldLabel, labelled, REQUIRED_TEXT, SHORT_NAME, textField } from '@shared/beneficiaries/beneficiary-fields';
import { translatedChoices } from '@shared/fields/translated-choices';

const ADD = 'private.transfers.international.beneficiary_add';
const { required, noEmojis, maxLength } = ZuiValidators;

/** How a bank is named in a country without IBANs. */
export const TypeAccountSection = { SWIFT: 1, BANK_ROUTE: 2 } as const;
const TYPE_ACCOUNT_SECTION_OPTIONS = [
  [TypeAccountSection.SWIFT, `${ADD}_swift_code_label`],
  [TypeAccountSection.BANK_ROUTE, `${ADD}_bank_route_label`],
] as const;

function choice(label: FieldLabel) {
  const texts = labelled(label);
  return { ...texts, emptyText: texts.placeholder, validators: [required] };
}
/**
 * Disabled because the value comes from a look-up: the form writes it, the customer only reads it.
 */
const fromBank = (label: FieldLabel) => textField(label, REQUIRED_TEXT, { disabled: true });
/** Pasted in groups or with a blank behind it, a code would lose its last letters. */
const code = { preventInput: /[^a-z0-9]/gi };
/**
 * Holds a code that is sent but needs no label, as the customer is shown the description next to
 * it.
 */
const unseen = () => new ZuiTextFieldModel({ disabled: true });

/** The fields for a beneficiary abroad. `BeneficiariesInternationalAddForm` says how they depend on each other. */
export class InternationalAddFields extends ZuiFormModel {
  /**
   * Starts at SWIFT, so a country without IBANs asks for a SWIFT code until the customer switches.
   * For a country with IBANs the form ignores this choice.
   */
  readonly typeAccountSections = new ZuiSelectModel<{ readonly value: number }, number>({
    data: translatedChoices(inject(TranslateService), TYPE_ACCOUNT_SECTION_OPTIONS),
    defaultValue: TypeAccountSection.SWIFT,
  });
  readonly bankCountry = new ZuiAutocompleteModel<BeneficiaryCountryDto, BeneficiaryCountryDto | null>({
    ...choice(`${ADD}_country_label`),
    // The value is the whole country, not its code: the form reads `ibanCountry` from it to choose
    // the code field, and `countryCode` for its requests.
    valueGetter: (country) => country,
    textGetter: ({ countryName = '' }) => countryName,
    searchBy: 'countryName',
  });
  readonly currency = new ZuiAutocompleteModel<KeyDescriptionResponse, string | null | undefined>({
    ...choice(`${ADD}_currency_label`),
    // Here only the key is the value, such as "USD", and it goes into the request as it is.
    valueGetter: ({ key }) => key,
    textGetter: ({ description = '' }) => description,
  });

  /**
   * Eleven characters are the long form of a SWIFT code, with its branch; the short form has
   * eight. The bank's full code replaces a short one here, so "LTSVINBB" can turn into
   * "LTSVINBBXXX".
   */
  readonly swiftbic = textField(`${ADD}_swift_code_label`, [noEmojis, maxLength(11)], code);
  readonly iban = textField(`${ADD}_international_iban`, [noEmojis], code);
  /** Finds the bank, and isn't sent. */
  readonly bankRouteCode = textField(`${ADD}_bank_route_label`, [noEmojis]);
  /** Optional, and sent. */
  readonly routeCode = textField(`${ADD}_bank_route_label`, [noEmojis]);
  readonly bankName = fromBank(`${ADD}_bank_name_label`);
  readonly bankCity = fromBank(`${ADD}_bank_city_label`);
  /**
   * Disabled by the form for a country with IBANs, where the IBAN is sent as the account number.
   * It is emptied when the country changes or a bank with another name is found.
   */
  readonly accNumber = textField(`${ADD}_ben_account_num_label`, ACCOUNT_NUMBER);

  readonly nickName = textField(`${ADD}_ben_short_name_label`, SHORT_NAME);
  readonly name = textField(`${ADD}_ben_full_name_label`, REQUIRED_TEXT);
  readonly beneficiaryAddress = textField(`${ADD}_ben_address_label`, REQUIRED_TEXT);
  readonly beneficiaryCity = textField(`${ADD}_ben_city_label`, REQUIRED_TEXT);

  readonly remitterName = fromBank(`${ADD}_remit_name_label`);
  readonly remitterPhone = fromBank(`${ADD}_remit_phone_label`);
  readonly remitterNationalityDesc = fromBank(`${ADD}_remit_nationality_label`);
  readonly remitterNationality = unseen();
  readonly remitterCountryDesc = fromBank(`${ADD}_remit_country_label`);
  readonly remitterCountry = unseen();
  /**
   * The one remitter field that the customer fills in. The look-up leaves it alone, so a new
   * answer can't overwrite what was typed.
   */
  readonly remitterAddress = textField(`${ADD}_remit_address_label`, REQUIRED_TEXT);
  readonly remitterCity = fromBank(`${ADD}_remit_city_label`);
}
