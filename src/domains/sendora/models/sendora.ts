import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { operation, operationChoices } from '@domains/common/models/operation';
import { SendoraBeneficiary, SendoraBeneficiaryEnums } from './sendora-beneficiary';
import { SendoraTransactionInquiry } from './sendora-transaction-inquiry';

export class HouseLaborTransaction extends model('HouseLaborTransaction', {
  ...operation,
  employerCodeToDelink: text,
  employerCodeToLink: text,
  identificationNumber: text,
  shortCIFWorker: text,
  smsTemplate: text,
  type: text,
  workerAccount: text,
  workerAccountIBAN: text,
}) {}
export const HouseLaborTransactionEnums = enums({
  ...operationChoices,
});

export class HouseLaborNewAccountTransaction extends model('HouseLaborNewAccountTransaction', {
  ...HouseLaborTransaction.fields,
  currency: text,
  currencyDescription: text,
  reason: text,
  reasonDescription: text,
}) {}
export const HouseLaborNewAccountTransactionEnums = enums({
  ...operationChoices,
});

export class SendoraAdditionalInfo extends model('SendoraAdditionalInfo', {
  accountTypes: list(text),
  agentAddress: text,
  agentName: text,
  agentPhone: text,
  bankId: text,
  bankName: text,
  branchAddress: text,
  branchCity: text,
  branchName: text,
  branchTypeCheck: text,
  flagPickUpInd: boolean,
  locationAddress: text,
  locationName: text,
  locationState: text,
}) {}

export class SendoraAmendRequest extends model('SendoraAmendRequest', {
  ...operation,
  bankReferenceNumber: text,
  benFirstName: text,
  benFourthName: text,
  benLastName: text,
  benMiddleName: text,
  cif: text,
  isInProcess: boolean,
  recipientId: text,
  type: text,
}) {}
export const SendoraAmendRequestEnums = enums({
  ...operationChoices,
});

export class SendoraBeneficiaryRequest extends model('SendoraBeneficiaryRequest', {
  ...operation,
  sendoraBeneficiary: record(() => SendoraBeneficiary),
  type: text,
}) {}
export const SendoraBeneficiaryRequestEnums = enums({
  ...operationChoices,
});

export class SendoraBeneficiaryRequestV extends model('SendoraBeneficiaryRequestV', {
  ...operation,
  sendoraBeneficiary: record(() => SendoraBeneficiaryV),
  type: text,
}) {}
export const SendoraBeneficiaryRequestVEnums = enums({
  ...operationChoices,
});

export class SendoraBeneficiaryV extends model('SendoraBeneficiaryV', {
  ...SendoraBeneficiary.fields,
  firstName: encrypted(text),
  firstNameArabic: encrypted(text),
  fourthName: encrypted(text),
  iban: encrypted(text),
  lastName: encrypted(text),
  lastNameArabic: encrypted(text),
  middleName: encrypted(text),
  middleNameArabic: encrypted(text),
  middleNameArabic2: encrypted(text),
  mobile: encrypted(text),
}) {}
export const SendoraBeneficiaryVEnums = enums({
  BaseBeneficiaryType: SendoraBeneficiaryEnums.BaseBeneficiaryType,
});

export class SendoraCancellationRequest extends model('SendoraCancellationRequest', {
  ...operation,
  bankReferenceNumber: text,
  cancelTransactionIndex: number,
  sendoraTransaction: record(() => SendoraTransactionInquiry),
  responseCodeTransaction: text,
  responseDescriptionMessage: text,
  siebelTicket: text,
  type: text,
}) {}
export const SendoraCancellationRequestEnums = enums({
  ...operationChoices,
});

export class SendoraSender extends model('SendoraSender', {
  actionBy: text,
  actionDate: text,
  actionTime: text,
  actionType: text,
  actionUsing: text,
  address1: text,
  address2: text,
  bankReferenceNumber: text,
  ccrIdType: text,
  city: text,
  country: text,
  countryName: text,
  dateofBirth: text,
  email: text,
  firstName: text,
  firstNameArabic: text,
  hasBeneficiaries: boolean,
  iban: text,
  idExpiryDate: text,
  idNumber: text,
  language: text,
  lastName: text,
  lastNameArabic: text,
  mgFlag: number,
  mgIdType: text,
  middleName: text,
  middleNameArabic: text,
  mobile: text,
  nationality: text,
  occupation: text,
  postalCode: text,
  senderId: text,
  status: text,
}) {}

export class SendoraSenderRequest extends model('SendoraSenderRequest', {
  ...operation,
  sendoraSenderActivated: boolean,
  sendoraSenderId: text,
  sendoraTransferSender: record(() => SendoraSender),
  transactionTypeSendoraSender: text,
  type: text,
}) {}
export const SendoraSenderRequestEnums = enums({
  ...operationChoices,
  TransactionTypeSendoraSender: ['SNDREGADDSENDER', 'SNDREGMODSENDER', 'SNDREGACTSENDER'],
});
