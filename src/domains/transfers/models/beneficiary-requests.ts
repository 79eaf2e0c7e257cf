/*
 * Declares the messages for adding, renaming and listing beneficiaries, with the bank, address and
 * template details that go with them. Messages that run as operations spread the shared operation
 * fields first, so a field of the same name listed after them would win. Nested records are
 * wrapped in functions, which lets a class refer to one that is declared further down.
 */
import { Currency } from '@domains/common/models/currency';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Beneficiary, BeneficiaryEnums } from './beneficiary';

/**
 * Refers to the beneficiary by number and doesn't carry the record itself.
 */
export class ActivationCallbackTransRequest extends model('ActivationCallbackTransRequest', {
  autoRequest: boolean,
  beneficiaryIndex: number,
  mobileNumber: text,
  reloadCallTime: number,
  result: boolean,
  type: text,
}) {}

/**
 * TemplateDetails is declared later in the file; without the function around it, reading it here
 * would fail on loading.
 */
export class BeneficiaryAddCmd extends model('BeneficiaryAddCmd', {
  ...operation,
  beneficiaryType: text,
  newBeneficiary: record(() => Beneficiary),
  newBeneficiaryDetails: record(() => TemplateDetails),
  numberAccount: text,
  popupateBankDataType: text,
  referenceResult: text,
  type: text,
}) {}

/**
 * Adds no choices, so the shared object is exported as it is.
 */
export const BeneficiaryAddCmdEnums = operationChoices;

/**
 * Codes and keys are text, which keeps leading zeros: a zip code of 01234 would become 1234 as a
 * number.
 */
export class BeneficiaryBankDetails extends model('BeneficiaryBankDetails', {
  bicCode: text,
  branch: text,
  chipsId: text,
  city: text,
  headOfficeKey: text,
  institutionName: text,
  institutionNameAddress: text,
  institutionStatus: text,
  nationalId: text,
  officeType: text,
  parentOfficeKey: text,
  recordKey: text,
  streetAddress1: text,
  streetAddress2: text,
  streetAddress3: text,
  streetAddress4: text,
  zipCode: text,
}) {}

export class BeneficiaryBankName extends model('BeneficiaryBankName', {
  accountNumber: text,
  addKvbBeneficiary: boolean,
  bankName: text,
  iban: text,
  message: text,
}) {}

export class BeneficiaryCountryDto extends model('BeneficiaryCountryDto', {
  countryCode: text,
  countryName: text,
  ibanCountry: boolean,
}) {}

/**
 * Names several beneficiaries at once by their numbers. The result is a list of lists, so a single
 * text takes two subscripts.
 */
export class BeneficiaryListOperationRequest extends model('BeneficiaryListOperationRequest', {
  ...operation,
  beneficiaryType: text,
  indexBeneficiaries: list(number),
  result: list(list(text)),
  type: text,
}) {}

/**
 * Takes the types from the Beneficiary model, so a type added there is available here as well.
 */
export const BeneficiaryListOperationRequestEnums = enums({
  ...operationChoices,
  BeneficiaryType: BeneficiaryEnums.Type,
});

/**
 * Names one beneficiary by a single number, where the list request takes several.
 */
export class BeneficiaryUpdateNickNameRequest extends model('BeneficiaryUpdateNickNameRequest', {
  ...operation,
  beneficiaryIndex: number,
  beneficiaryType: text,
  msgResult: text,
  newNickName: text,
  type: text,
}) {}

/**
 * Draws on the same source as the list request, which keeps the two in step.
 */
export const BeneficiaryUpdateNickNameRequestEnums = enums({
  ...operationChoices,
  BeneficiaryType: BeneficiaryEnums.Type,
});

/**
 * Two keys begin with a capital and the others don't. The keys are the model's field names, so
 * evening out the spelling would change the fields.
 */
export class CustomerAddressType extends model('CustomerAddressType', {
  RemitterCity: text,
  RemitterName1: text,
  remitterAddress1: text,
  remitterAddress2: text,
  remitterCountry: text,
  remitterCountryDesc: text,
  remitterHomePhone: text,
  remitterNationality: text,
  remitterNationalityDesc: text,
}) {}

/**
 * The currency field is a whole record, while beneficiaryCurrency is text; one can't stand in for
 * the other.
 */
export class TemplateDetails extends model('TemplateDetails', {
  bankAddress: text,
  bankAddress3: text,
  bankCity: text,
  bankCountry: text,
  bankIdx: number,
  bankName: text,
  bankRouteCode: text,
  beneficiaryAddress: text,
  beneficiaryCity: text,
  beneficiaryCountry: text,
  beneficiaryCurrency: text,
  beneficiaryPhone: text,
  chargesPaidBy: text,
  currency: record(() => Currency),
  dateCreated: text,
  dateLastPayment: text,
  instructions1: text,
  instructions2: text,
  instructions3: text,
  instructions4: text,
  localBankCode: text,
  remitterAddress: text,
  remitterCity: text,
  remitterCountry: text,
  remitterCountryDesc: text,
  remitterName: text,
  remitterNationality: text,
  remitterNationalityDesc: text,
  remitterPhone: text,
  service: text,
  swiftbic: text,
  templateId: text,
}) {}
