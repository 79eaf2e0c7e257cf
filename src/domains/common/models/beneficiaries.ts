import { boolean, model, number, text } from '@framework/models/model';

export class ActivationCallbackTransRequest extends model('ActivationCallbackTransRequest', {
  autoRequest: boolean,
  beneficiaryIndex: number,
  mobileNumber: text,
  reloadCallTime: number,
  result: boolean,
  type: text,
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
