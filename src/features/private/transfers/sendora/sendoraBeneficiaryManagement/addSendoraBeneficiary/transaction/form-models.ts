/*
 * Builds the two form models behind a beneficiary's form, the plain one and the MoneyGram one,
 * from tables that map a field's name to a function making that field. Nothing is made while the
 * tables are read: constructing a form runs the functions, puts the results in a map and also on
 * the form itself, under the field's name. Since labels come from an injected translation service,
 * a form has to be constructed within an injection context. Visibility then passes through one
 * setter, and the look-ups read what a field holds through a helper that also knows of values set
 * aside.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFieldModel } from '@kit/forms/model/field-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { type OrStream } from '@kit/forms/model/options';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { key, type ShortKey } from '../../beneficiary-texts';

/** An option of a selection. Its key is a text, also where the bank sends a number. */
export interface Choice {
  /**
   * Look-ups turn the bank's key into a string, so 12 becomes '12' and a missing key ''. The held
   * value is compared with it by ===, which a number would never pass.
   */
  readonly key: string;
  readonly description: string;
}
export type Selection = ZuiAutocompleteModel<Choice, string | null>;

const { required, noEmojis } = ZuiValidators;
/**
 * Without a text it gives undefined and injects nothing, so a field may lack a placeholder.
 */
const words = (short: ShortKey | undefined) => short && inject(TranslateService).stream(key(short));

export const selectionOf = (
  texts: Partial<Record<'label' | 'placeholder' | 'emptyText', OrStream<string>>>,
  validators?: readonly ZuiValidator[],
): Selection =>
  new ZuiAutocompleteModel<Choice, string | null>({
    ...texts,
    validators,
    searchBy: 'description',
    // The field's value is the key alone, not the whole choice. Whoever needs the description has
    // to find it in the list again.
    valueGetter: (choice) => choice.key,
    textGetter: (choice) => choice.description,
  });

/**
 * The outer call only remembers the texts; the inner function does the work, once for each form,
 * so no two forms share a field.
 */
const selection = (label: ShortKey, placeholder: ShortKey, empty: ShortKey, validators?: readonly ZuiValidator[]) => () =>
  selectionOf({ label: words(label), placeholder: words(placeholder), emptyText: words(empty) }, validators);
/**
 * Emojis are refused unless a table passes its own validators; an empty list therefore lifts that
 * check instead of keeping the default.
 */
const text =
  (label: ShortKey, placeholder?: ShortKey, validators = [noEmojis]) =>
  () =>
    new ZuiTextFieldModel({ label: words(label), placeholder: words(placeholder), validators });
const date = (label: ShortKey, placeholder: ShortKey) => () =>
  new ZuiDatepickerModel({ label: words(label), placeholder: words(placeholder), calendarType: 'gregorian', allowControls: false });

/** In the order of the screen. The bank's configurations name fields by these names. */
const PAYOUT_FIELDS = {
  country: selection('country', 'country_search_text', 'country_empty', [required]),
  deliveryType: selection('delivery_type', 'delivery_type_placeholder', 'delivery_type_empty', [required]),
  stateSelection: selection('state_selection', 'state_selection_search_text', 'state_selection_empty'),
  city: selection('city', 'city_search_text', 'city_empty'),
  agent: selection('agent', 'agent_search_text', 'agent_empty'),
  agentAddress: text('agent_address'),
  agentPhone: text('agent_phone'),
  location: selection('location', 'location_search_text', 'location_empty'),
  locationName: text('location_name'),
  locationAddress: text('location_address'),
  locationState: text('location_state'),
  bank: selection('bank', 'bank_search_text', 'bank_empty'),
  branch: selection('branch', 'branch_search_text', 'branch_empty'),
  branchName: text('branch_name'),
  branchAddress: text('branch_address'),
  branchCity: text('branch_city'),
  courier: selection('courier', 'courier_search_text', 'courier_empty'),
  currency: selection('currency', 'currency_placeholder', 'currency_empty'),
};
const MONEYGRAM_FIELDS = {
  bankName: text('bank', 'bank_empty', []),
  bankCodeText: text('bank_code', 'bank_code_empty', []),
  accountType: selection('account_type', 'account_type_search_text', 'account_type_empty'),
  accountTypeText: text('account_type', 'account_type_empty', []),
  beneficiaryNumber: selection('beneficiary', 'beneficiary_search_text', 'beneficiary_empty'),
  beneficiaryNumberText: text('beneficiary', 'beneficiary_empty', []),
  bankId: selection('bank_id', 'bank_id_search_text', 'bank_id_empty'),
  bankIdText: text('bank_id', 'bank_id_empty', []),
  sourceOfFunds: selection('source_of_funds', 'source_of_funds_search_text', 'source_of_funds_empty'),
  sourceOfFundsText: text('source_of_funds', 'source_of_funds_empty', []),
  purpose: selection('purpose', 'purpose_search_text', 'purpose_empty'),
  purposeText: text('purpose', 'purpose_empty', []),
  mobile: text('mobile', 'mobile_placeholder'),
};
const PERSONAL_FIELDS = {
  accountNumber: text('account_number', 'account_number_placeholder'),
  iban: text('iban', 'iban_placeholder'),
  cityTextField: text('city_text_field', 'city_text_field_placeholder'),
  state: text('state', 'state_placeholder'),
  firstName: text('english_name', 'english_name_placeholder'),
  middleName: text('english_second_name', 'english_second_name_placeholder'),
  lastName: text('english_third_name', 'english_third_name_placeholder'),
  fourthName: text('english_fourth_name', 'english_fourth_name_placeholder'),
  postalCode: text('postal_code', 'postal_code_placeholder'),
  phone: text('phone', 'phone_placeholder'),
  placeOfBirth: text('place_of_birth', 'place_of_birth_placeholder'),
  dateOfBirth: date('date_of_birth', 'date_of_birth_placeholder'),
  occupation: selection('occupation', 'occupation_search_text', 'occupation_empty'),
  occupationOther: text('occupation_other', 'occupation_other_placeholder'),
  nationality: selection('nationality', 'nationality_search_text', 'nationality_empty'),
  email: text('email', 'email_placeholder'),
  address1: text('beneficiary_address', 'beneficiary_address_placeholder'),
  address2: text('beneficiary_address_default', 'beneficiary_address2_placeholder', []),
  remiterRelation: text('relationship_with_remitter', 'relationship_with_remitter_placeholder'),
};

export type PersonalName = keyof typeof PERSONAL_FIELDS;
export type FieldName = keyof typeof PAYOUT_FIELDS | keyof typeof MONEYGRAM_FIELDS | PersonalName;
/**
 * Asks for own properties only, so a configured key such as 'toString' isn't taken for a field.
 * The field rules rely on this to narrow the bank's keys to names that exist.
 */
export const isPersonal = (name: string): name is PersonalName => Object.hasOwn(PERSONAL_FIELDS, name);

type Table = Readonly<Record<string, () => ZuiFieldModel>>;

/** Every field that can ever be shown. A field is shown while it is enabled, and hiding empties it. */
class FieldsWithFlags extends ZuiFormModel {
  /**
   * Keeps the order of the table, as a Map iterates in the order of insertion.
   */
  readonly fields = new Map<FieldName, ZuiFieldModel<unknown>>();

  constructor(table: Table) {
    super();
    for (const [name, make] of Object.entries(table) as [FieldName, () => ZuiFieldModel][]) {
      const field = make();
      this.fields.set(name, field);
      // A new form shows the country alone; the others wait until something makes them visible.
      field.disabled = name !== 'country';
      Object.assign(this, { [name]: field });
      // For 'bank' this adds bankVisible. Reading it looks at the field's disabled flag, so there
      // is no second state to keep in step, and setting it goes through setVisible, so that hiding
      // also clears the field.
      Object.defineProperty(this, `${name}Visible`, { get: () => !field.disabled, set: (shown: boolean) => this.setVisible(name, shown) });
    }
    this.init();
  }

  /** The country is always there. */
  setVisible(name: FieldName, shown: boolean): void {
    // A name that this form's table lacks, such as one of MoneyGram's on the plain form, is passed
    // over silently.
    const field = this.fields.get(name);
    if (!field || name === 'country') return;
    field.disabled = !shown;
    // Showing a field leaves its value alone, so repeating it for a visible field loses nothing
    // the customer has entered.
    if (shown) return;
    field.clear();
    field.hideErrorsInView();
  }
}

/**
 * Types what the constructor adds at run time: a table with country gives country, typed as what
 * its function returns, and a boolean countryVisible.
 */
type Members<T extends Table> = { readonly [N in keyof T]: ReturnType<T[N]> } & { [N in keyof T & string as `${N}Visible`]: boolean };

/**
 * The cast is needed because the compiler can't see members that are assigned by name in a loop.
 * It holds as long as the constructor adds both members for each entry of the same table.
 */
const formWith = <T extends Table>(table: T) =>
  class extends FieldsWithFlags {
    constructor() {
      super(table);
    }
  } as new () => FieldsWithFlags & Members<T>;

export class SendoraBeneficiaryFormModel extends formWith({ ...PAYOUT_FIELDS, ...PERSONAL_FIELDS }) {}
/**
 * The order of the spreads is the order of the fields: MoneyGram's stand between payout and
 * personal ones. As it has all members of the plain form, it can be passed wherever that one is
 * expected.
 */
export class SendoraBeneficiaryMgFormModel extends formWith({ ...PAYOUT_FIELDS, ...MONEYGRAM_FIELDS, ...PERSONAL_FIELDS }) {}

/** What a field holds, or nothing. A selection on screen puts its value aside while its list is being replaced. */
export function heldBy(field: ZuiFieldModel<unknown>): unknown {
  // The waiting value comes first, so a choice still counts while the field itself may be empty.
  // Null and '' both end as undefined, which matches no option's key.
  return (field instanceof ZuiAutocompleteModel && (field.waitingValue as unknown)) || field.value || undefined;
}
