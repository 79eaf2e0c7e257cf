import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { Account } from './account';

export class BranchList extends model('BranchList', {
  address: text,
  addressArabic: text,
  addressEnglish: text,
  branchId: text,
  branchName: text,
  branchNameArabic: text,
  branchNameEnglish: text,
  city: text,
  cityArabic: text,
  cityEnglish: text,
  latitude: number,
  longitude: number,
  regionArabic: text,
  regionEnglish: text,
  url: text,
}) {}

export class ChequeBookRequest extends model('ChequeBookRequest', {
  ...operation,
  accountCacheId: number,
  accountId: text,
  autoReissuance: text,
  autoReissuanceDescription: text,
  bookType: text,
  bookTypeDescription: text,
  journalId: text,
  nBooks: text,
  receivingBranch: text,
  receivingBranchDescription: text,
  type: text,
}) {}

export const ChequeBookRequestEnums = operationChoices;

export class GenerateDocument extends model('GenerateDocument', {
  dmsReferenceId: text,
  documentCode: text,
  documentNameArabic: text,
  documentNameDefault: text,
  documentNameEnglish: text,
}) {}

export class VerifiableDigitalDocument extends model('VerifiableDigitalDocument', {
  account: record(() => Account),
  closingBalance: record(() => Amount),
  closingDate: text,
  customerName: text,
  documentType: text,
  ibanNumber: text,
  letterTo: text,
  numberOfPages: number,
  openingBalance: record(() => Amount),
  openingDate: text,
  pendingAmount: record(() => Amount),
  printDate: text,
  serialNumber: text,
}) {}

export class GenerateATMReference extends model('GenerateATMReference', {
  accountId: text,
  cif: text,
  expiryDate: text,
  referenceNumber: text,
}) {}

export class NewUpdateAccountNicknameRequest extends model('NewUpdateAccountNicknameRequest', {
  id: number,
  newNickname: text,
}) {}

export class UserIbanRequest extends model('UserIbanRequest', {
  accountId: text,
  accountNumber: text,
  id: number,
  medium: text,
}) {}

export const UserIbanRequestEnums = enums({
  Medium: ['EMAIL', 'SMS'],
});

export class UserIbanResponse extends model('UserIbanResponse', {
  email: text,
  message: text,
  phone: text,
  result: boolean,
}) {}
