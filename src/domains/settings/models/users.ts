import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { TrustedDevice } from '@domains/common/models/trusted-device';
import { UnregisteredAccount } from '@domains/common/models/unregistered-account';

export class AddressVerification extends model('AddressVerification', {
  ...operation,
  type: text,
  verificationNumber: text,
}) {}
export const AddressVerificationEnums = enums({
  ...operationChoices,
});

export class ChangeMonthlyStatementPreference extends model('ChangeMonthlyStatementPreference', {
  ...operation,
  statementDeliveryCode: text,
  type: text,
}) {}
export const ChangeMonthlyStatementPreferenceEnums = enums({
  ...operationChoices,
});

export class ChangePassword extends model('ChangePassword', {
  ...operation,
  currentPassword: encrypted(text),
  newPassword: encrypted(text),
  type: text,
}) {}
export const ChangePasswordEnums = enums({
  ...operationChoices,
});

export class ChangeUserId extends model('ChangeUserId', {
  ...operation,
  newUserId: text,
  type: text,
}) {}
export const ChangeUserIdEnums = enums({
  ...operationChoices,
});

export class CustomerFATCADetails extends model('CustomerFATCADetails', {
  ...operation,
  atinNumber: text,
  capacityOfSignature: text,
  country1: text,
  country2: text,
  country3: text,
  customerName: text,
  customerNumber: text,
  fatcaClass: text,
  fatcaStatus: text,
  function: text,
  idNumber: text,
  idType: text,
  inmigrantVisa: text,
  isDueDiligencePerformed: text,
  lastAmendmentChannel: text,
  lastAmendmentDate: text,
  lastAmendmentUser: text,
  lastObtainedInquiry: text,
  ownerBirthCountry: text,
  ownerBirthCountryDescription: text,
  ownerNationality: text,
  ownerNationalityDescription: text,
  rmInquiryProvidedBy: text,
  ssNumber: text,
  statePermanentResidency: text,
  taxIdNumber1: text,
  taxIdNumber1Text: text,
  taxIdNumber2: text,
  taxIdNumber2Text: text,
  taxIdNumber3: text,
  taxIdNumber3Text: text,
  taxResident: text,
  type: text,
  usTIN: text,
  usaCLN: text,
  usaCLNSubmittingDate: text,
  usaNationalityRenouncingDate: text,
}) {}
export const CustomerFATCADetailsEnums = enums({
  ...operationChoices,
  InmigrantVisa: ['NO', 'YES'],
  TaxResident: ['NO', 'YES', 'I_REFUSE_TO_DISCLOSE'],
});

export class CustomerFATCADetailsv extends model('CustomerFATCADetailsv', {
  ...operation,
  atinNumber: text,
  capacityOfSignature: text,
  country1: text,
  country2: text,
  country3: text,
  customerName: encrypted(text),
  customerNumber: encrypted(text),
  fatcaClass: text,
  fatcaStatus: text,
  function: text,
  idNumber: encrypted(text),
  idType: text,
  isDueDiligencePerformed: text,
  lastAmendmentChannel: text,
  lastAmendmentDate: text,
  lastAmendmentUser: text,
  lastObtainedInquiry: text,
  ownerBirthCountry: encrypted(text),
  ownerBirthCountryDescription: encrypted(text),
  ownerNationality: encrypted(text),
  ownerNationalityDescription: encrypted(text),
  rmInquiryProvidedBy: text,
  ssNumber: text,
  taxIdNumber1: text,
  taxIdNumber2: text,
  taxIdNumber3: text,
  taxResident: text,
  type: text,
  usTIN: text,
  usaCLN: text,
  usaCLNSubmittingDate: text,
  usaNationalityRenouncingDate: text,
}) {}
export const CustomerFATCADetailsvEnums = enums({
  ...operationChoices,
  TaxResident: ['NO', 'YES', 'I_REFUSE_TO_DISCLOSE'],
});

export class KycIdInformation extends model('KycIdInformation', {
  ...operation,
  birthDate: text,
  birthDateHijri: text,
  canUpdate: boolean,
  elmExpiryDate: text,
  elmExpiryDateHijri: text,
  expiryDate: text,
  expiryDateHijri: text,
  idExpiryMessage: text,
  idIssuePlace: text,
  idNumber: text,
  idType: text,
  idTypeDescription: text,
  nationalityCode: text,
  occupation: text,
  occupationDescription: text,
  termsId: record(() => TermsConditionsVersionId),
  type: text,
}) {}
export const KycIdInformationEnums = enums({
  ...operationChoices,
});

export class NationalAddressODS extends model('NationalAddressODS', {
  additionalNumber: text,
  addressType: text,
  basicNumber: text,
  city: text,
  cityId: text,
  customerConsentFlag: text,
  district: text,
  districtId: text,
  nationalAddressFlag: text,
  poBox: text,
  postCode: text,
  region: text,
  regionId: text,
  street: text,
  unitNumber: text,
}) {}

export class NationalAddress extends model('NationalAddress', {
  ...NationalAddressODS.fields,
  alreadyExecuted: boolean,
  autoConfirmIVR: boolean,
  correlationId: text,
  id: text,
  ivrService: text,
  ivrStatus: text,
  ivrTimer: number,
  ivrTimerInquire: number,
  ivrUniqueId: text,
  maxAttempts: boolean,
  mfatype: text,
  mobileNumber: text,
  otpCode: text,
  owner: text,
  saudiPostResponse: boolean,
  state: text,
  termsConditionsVersionId: record(() => TermsConditionsVersionId),
  timestamp: text,
  type: text,
  unregisteredAccount: record(() => UnregisteredAccount),
  validationType: text,
}) {}
export const NationalAddressEnums = enums({
  ...operationChoices,
});

export class ResetIVRPINPassword extends model('ResetIVRPINPassword', {
  ...operation,
  newIVRPIN: text,
  renewIVRPIN: text,
  type: text,
}) {}
export const ResetIVRPINPasswordEnums = enums({
  ...operationChoices,
});

export class SMSNotificationActivationUpdate extends model('SMSNotificationActivationUpdate', {
  ...operation,
  phoneNumber: text,
  type: text,
}) {}
export const SMSNotificationActivationUpdateEnums = enums({
  ...operationChoices,
});

export class TokenActivate extends model('TokenActivate', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}
export const TokenActivateEnums = enums({
  ...operationChoices,
});

export class TokenChange extends model('TokenChange', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}
export const TokenChangeEnums = enums({
  ...operationChoices,
});

export class TokenCreate extends model('TokenCreate', {
  ...operation,
  account: record(() => Account),
  accountId: text,
  activationCode: text,
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  journalId: text,
  serialNumber: text,
  type: text,
  vat: record(() => Amount),
}) {}
export const TokenCreateEnums = enums({
  ...operationChoices,
});

export class TokenDeactivate extends model('TokenDeactivate', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}
export const TokenDeactivateEnums = enums({
  ...operationChoices,
});

export class TrustedDeviceTransaction extends model('TrustedDeviceTransaction', {
  ...operation,
  trustedDevices: list(record(() => TrustedDevice)),
  type: text,
}) {}
export const TrustedDeviceTransactionEnums = enums({
  ...operationChoices,
});

export class UpdateMyInformation extends model('UpdateMyInformation', {
  ...operation,
  cityHome: text,
  cityWork: text,
  contactAddressType: text,
  contactDescription: text,
  contactDistrict: text,
  contactEmail: text,
  contactPoBoxPoBox: text,
  contactPostalCode: text,
  contactStreet: text,
  contactWasselAdditionalNumber: text,
  contactWasselBasicNumber: text,
  contactWasselUnitNumber: text,
  personalNumberOfDependents: text,
  personalResidenceType: text,
  profAcademic: text,
  profAddressType: text,
  profDescription: text,
  profDistrict: text,
  profEmail: text,
  profPoBoxPoBox: text,
  profPostalCode: text,
  profStreet: text,
  profWasselAdditionalNumber: text,
  profWasselBasicNumber: text,
  profWasselUnitNumber: text,
  type: text,
}) {}
export const UpdateMyInformationEnums = enums({
  ...operationChoices,
});
