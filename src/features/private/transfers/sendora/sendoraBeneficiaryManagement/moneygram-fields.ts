/*
 * Links the fields that MoneyGram asks for to this application: by code to a label and a form
 * field, and by tag to the property of the beneficiary that holds the value. Both ways are table
 * or record look-ups that yield undefined for what they do not know, so callers have to handle
 * that.
 */
import { SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import type { FieldName } from './addSendoraBeneficiary/transaction/form-models';
import { type ShortKey } from './beneficiary-texts';

// prettier-ignore
const MG_BANK_FIELD_NAMES = [
  'BLUEMEDBANKNAME', 'CBCBANKNAME', 'CIMBBANKNAME', 'EARTHPORTBANKNAMEHRK', 'RECEIVERBANKCODEGTB', 'BANKNAME', 'WPBANKNAME', 'RCVRBANKNAME',
  'WPBANKCODE',
];
const MG_BRANCH_FIELD_NAMES = ['BRANCHNAME', 'BANKSTATEBRANCHCODE', 'BRANCHCODE'];
const MG_PURPOSE_FIELD_NAMES = ['RCVRPURPOSEOFFUNDSGTB', 'PURPOSEOFFUNDS'];

/** MoneyGram's codes, their label, and the form's field for a free text and for a list of values. */
const KNOWN: readonly (readonly [codes: readonly string[], label: ShortKey, typed: FieldName, listed?: FieldName])[] = [
  [['ACCOUNTTYPE'], 'account_type', 'accountTypeText', 'accountType'],
  [['BENEFIDNUMBER'], 'beneficiary', 'beneficiaryNumberText', 'beneficiaryNumber'],
  [['BANKCODE'], 'bank_code', 'bankCodeText'],
  [MG_BANK_FIELD_NAMES, 'bank', 'bankName', 'bank'],
  [MG_BRANCH_FIELD_NAMES, 'branch', 'branchName', 'branch'],
  [['WPBIC'], 'iban', 'iban'],
  [['RECEIVERBANKIDENTIFIER'], 'bank_id', 'bankIdText', 'bankId'],
  [['RECEIVERSOURCEOFFUNDS'], 'source_of_funds', 'sourceOfFundsText', 'sourceOfFunds'],
  [MG_PURPOSE_FIELD_NAMES, 'purpose', 'purposeText', 'purpose'],
  [['MOBILEPHONENUMBER'], 'mobile', 'mobile'],
  [['RECEIVERSTATEPROVINCE'], 'location_state', 'locationState', 'stateSelection'],
];
/**
 * Codes are compared exactly, case included, and the first row that lists the code wins.
 */
const rowOf = ({ fieldName = '' }: SendoraMGDynamicField) => KNOWN.find(([codes]) => codes.includes(fieldName));

export const labelOf = (field: SendoraMGDynamicField): ShortKey | undefined => rowOf(field)?.[1];

/**
 * ACCOUNTTYPE gives `accountType` when enumerated and `accountTypeText` otherwise. An enumerated
 * BANKCODE gives undefined, as its row has no field for a list.
 */
export const getFieldNameFromDynamicFields = (field: SendoraMGDynamicField): FieldName | undefined =>
  rowOf(field)?.[field.enumerated ? 3 : 2];

type TextField = {
  /**
   * Keeps the keys whose type is text, optional or not. Without `-?` the optional keys would bring
   * undefined into the resulting union.
   */
  [K in keyof SendoraBeneficiary]-?: SendoraBeneficiary[K] extends string | undefined ? K : never;
}[keyof SendoraBeneficiary];

/** Where a beneficiary keeps the field's value. The name comes from outside, so only a text that the record declares counts. */
export function tagOf({ addBeneficiaryTag: tag = '' }: SendoraMGDynamicField): TextField | undefined {
  // The check at run time is what justifies the cast: the name must be declared in the record's
  // `fields` with type `string`.
  return Object.entries(SendoraBeneficiary.fields).some(([name, { type }]) => name === tag && type === 'string')
    ? (tag as TextField)
    : undefined;
}

/**
 * Undefined means either that the tag is not accepted or that the beneficiary has no value there.
 */
export function valueIn(beneficiary: SendoraBeneficiary, field: SendoraMGDynamicField): string | undefined {
  const tag = tagOf(field);
  return tag && beneficiary[tag];
}
