/*
 * Gathers the profile, settings and login records of a user as plain data. Information is the root
 * of the settings tree and nests the contact, financial, personal and professional sections. A
 * second tree starts at CurrentAccountAndCreditCardNotificationStatus and ends in lists of
 * notification states. Some nested classes are declared further down and others come from the
 * settings domain, so every nested record is named through an arrow that is resolved later.
 */
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { FinancialSettings } from '@domains/settings/models/financial-settings';
import { HomeAdress } from '@domains/settings/models/home-adress';
import { MyInformation } from '@domains/settings/models/my-information';
import { SMSCurrentAndCreditAccount } from '@domains/settings/models/sms-current-and-credit-account';
import { WorkInformation } from '@domains/settings/models/work-information';
import { POBox } from './po-box';
import { TrustedDevice } from './trusted-device';
import { Wassel } from './wassel';

/**
 * verifyAddressCodeExpiried is a flag and verifyAddressCodeExpiry is text; the names are close, so
 * check which one is meant.
 */
export class AddressVerificationSettings extends model('AddressVerificationSettings', {
  verifyAddressAttemptsLimits: boolean,
  verifyAddressCodeExpiried: boolean,
  verifyAddressCodeExpiry: text,
  verifyAddressCodeSent: text,
  verifyAddressStatusCode: text,
}) {}

/**
 * result is a boolean here but text in CheckConfirmBlockedResult and ExpiryDateNewerDto, so a
 * plain truth test suits this record alone.
 */
export class BooleanAndMessageResponse extends model('BooleanAndMessageResponse', {
  message: text,
  result: boolean,
}) {}

export class CheckConfirmBlockedResult extends model('CheckConfirmBlockedResult', {
  message: text,
  result: text,
}) {}

export class ContactSettings extends model('ContactSettings', {
  homeAdress: record(() => HomeAdress),
  personalContactInformation: record(() => PersonalContactInformation),
}) {}

/**
 * Adds one level around the lists, so readers go through currentAccountsAndCardsComunData to reach
 * them.
 */
export class CurrentAccountAndCreditCardNotificationStatus extends model('CurrentAccountAndCreditCardNotificationStatus', {
  currentAccountsAndCardsComunData: record(() => CurrentAccountsAndCardsComunData),
}) {}

/**
 * accState and accStateOnlyActive are two separate lists of the same record, so changing an entry
 * in one does not update the other.
 */
export class CurrentAccountsAndCardsComunData extends model('CurrentAccountsAndCardsComunData', {
  accState: list(record(() => SmsNotificationsState)),
  accStateOnlyActive: list(record(() => SmsNotificationsState)),
  currentAndCardAccounts: list(record(() => SMSCurrentAndCreditAccount)),
}) {}

export class CustomerRelationshipManagerDetails extends model('CustomerRelationshipManagerDetails', {
  rmBranchCity: text,
  rmBranchName: text,
  rmName: text,
}) {}

/**
 * The Hijri date must not be parsed as a Gregorian one: Hijri year 1445, for example, began in
 * 2023.
 */
export class ExpiryDateNewerDto extends model('ExpiryDateNewerDto', {
  idExpiryDateNew: text,
  message: text,
  newIdExpiryDateHijri: text,
  result: text,
}) {}

/**
 * The request names the previous language as well as the new one, so a caller must know the
 * current setting first.
 */
export class FavouriteLanguageChangeRequest extends model('FavouriteLanguageChangeRequest', {
  newFavouriteLanguageId: text,
  previousFavouriteLanguageId: text,
}) {}

/**
 * FinancialSettings and MyInformation are imported from the settings domain; the other three
 * sections are declared in this file.
 */
export class Information extends model('Information', {
  contactSettings: record(() => ContactSettings),
  financialSettings: record(() => FinancialSettings),
  myInformation: record(() => MyInformation),
  personalSettings: record(() => PersonalSettings),
  professionalSettings: record(() => ProfessionalSettings),
}) {}

/**
 * customerIdNumberExpired is a field of its own and is not worked out here from the expiry dates.
 */
export class KyCPartyInformation extends model('KyCPartyInformation', {
  canUpdate: boolean,
  customerIdNumberExpired: boolean,
  idExpiryDateG: text,
  idExpiryDateHijri: text,
  idNumber: text,
  idType: text,
  idTypeDescription: text,
  message: text,
}) {}

/**
 * Notification means the record declared below. If that class moved away without an import, the
 * name could fall back to the browser's global Notification.
 */
export class KycUpdateResult extends model('KycUpdateResult', {
  lblButton: text,
  notifications: list(record(() => Notification)),
  showKycUpdateButton: boolean,
}) {}

export class LanguageDetailsRest extends model('LanguageDetailsRest', {
  arabic: text,
  code: text,
  direction: text,
  enable: boolean,
  english: text,
}) {}

export class MobileContacts extends model('MobileContacts', {
  isDefault: boolean,
  maskedNumber: text,
  mobileMaskedNumber: text,
}) {}

export class Notification extends model('Notification', {
  message: text,
  notificationCode: text,
}) {}

export class PersonalContactInformation extends model('PersonalContactInformation', {
  email: text,
  mobileNo: text,
  phoneNo: text,
}) {}

/**
 * numberDependents is text, so convert it before comparing: as text, '10' sorts before '9'.
 */
export class PersonalSettings extends model('PersonalSettings', {
  dateOfBirth: text,
  gender: text,
  homeCountryAdress: text,
  idType: text,
  martialStatus: text,
  numberDependents: text,
  placeOfIssueID: text,
  residenceType: text,
}) {}

export class ProfessionalSettings extends model('ProfessionalSettings', {
  workAddress: record(() => WorkAddress),
  workContactInformation: record(() => WorkContactInformation),
  workInformation: record(() => WorkInformation),
}) {}

export class PublicUser extends model('PublicUser', {
  captcha: boolean,
  fullName: text,
  status: text,
  userName: text,
}) {}
/**
 * The status field itself is plain text, so its declaration alone does not limit it to these four
 * values.
 */
export const PublicUserEnums = enums({
  Status: ['ACTIVE', 'LOCKED', 'DISABLED', 'EXPIRED'],
});

export class SMSNotificationsContactDetails extends model('SMSNotificationsContactDetails', {
  maskedDefaultMobileNumber: text,
  mobileList: list(record(() => MobileContacts)),
}) {}

export class SmsNotificationsState extends model('SmsNotificationsState', {
  labelAr: text,
  labelEn: text,
  state: text,
}) {}

export class StatementSettings extends model('StatementSettings', {
  statementDeliveryCode: text,
  statementDeliveryName: text,
}) {}

/**
 * serialNumber and activationCode occur both here and in each TokenTypeDetail, so be clear about
 * which level is read. hasActiveToken is not derived here from tokensList.
 */
export class Token extends model('Token', {
  accountId: text,
  activationCode: text,
  fee: number,
  hasActiveToken: boolean,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  tokensList: list(record(() => TokenTypeDetail)),
  vat: number,
}) {}

/**
 * activationState and state are two separate fields, and a change to one does not imply a change
 * to the other.
 */
export class TokenTypeDetail extends model('TokenTypeDetail', {
  activationCode: text,
  activationState: text,
  activationStateDescription: text,
  comment: text,
  lastUsed: text,
  serialNumber: text,
  set: text,
  state: text,
  type: text,
  vendor: text,
}) {}

/**
 * The limit travels with the list but is not applied here; a caller compares the two. With a limit
 * of 3 and 3 devices listed, there is no room for another.
 */
export class TrustedDeviceListResponse extends model('TrustedDeviceListResponse', {
  maxTrustedDeviceNumber: number,
  trustedDevices: list(record(() => TrustedDevice)),
}) {}

export class UpgradeLoginDto extends model('UpgradeLoginDto', {
  password: text,
  username: encrypted(text),
}) {}

/**
 * The length limits are text, so convert them to numbers first; compared as text, '12' comes
 * before '8'.
 */
export class UserSettings extends model('UserSettings', {
  pw_pick1: text,
  pwmaxlength: text,
  pwminlength: text,
  userMaxLength: text,
  userMinLength: text,
}) {}

export class Username extends model('Username', {
  username: encrypted(text),
}) {}

/**
 * pobox is a nested record whose text sits in poBox, so the value is read as pobox.poBox, with a
 * different capital at each level.
 */
export class WorkAddress extends model('WorkAddress', {
  addressInd: text,
  city: text,
  description: text,
  district: text,
  pobox: record(() => POBox),
  postalCd: text,
  street: text,
  wassel: record(() => Wassel),
}) {}

/**
 * Has the three fields of PersonalContactInformation plus fax, but is declared separately, so the
 * two change independently.
 */
export class WorkContactInformation extends model('WorkContactInformation', {
  email: text,
  fax: text,
  mobileNo: text,
  phoneNo: text,
}) {}
