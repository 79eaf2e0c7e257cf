/*
 * Declares the records of the settings area: personal and work details, FATCA and KYC data,
 * addresses, notifications, tokens and trusted devices. The classes are lists of typed fields
 * handed to `model` and add no logic of their own. Those that include the `operation` fields have
 * a companion constant with the choices. Nested records are named through functions, so a class
 * may refer to one declared further down. The spreads are read at once, though, so `fatcaDetails`
 * and `NationalAddressODS` must stay above the classes that use them.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { UnregisteredAccount } from '@domains/common/models/unregistered-account';
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';

/** The fields that both versions of the FATCA details share. */
const fatcaDetails = {
  ...operation,
  atinNumber: text,
  capacityOfSignature: text,
  country1: text,
  country2: text,
  country3: text,
  fatcaClass: text,
  fatcaStatus: text,
  function: text,
  idType: text,
  isDueDiligencePerformed: text,
  lastAmendmentChannel: text,
  lastAmendmentDate: text,
  lastAmendmentUser: text,
  lastObtainedInquiry: text,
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
};

/**
 * The number is text, so leading zeros survive: '0042' converted to a number would become 42.
 */
export class AddressVerification extends model('AddressVerification', {
  ...operation,
  type: text,
  verificationNumber: text,
}) {}

/**
 * The same object as `operationChoices`, as are the other constants below that add no choices of
 * their own. Changing it in place would change them all; spread it into `enums` to extend one, as
 * the FATCA constants do.
 */
export const AddressVerificationEnums = operationChoices;

/**
 * `verifyAddressAttemptsLimits` is a flag, not a count. The expiry appears twice, as the flag
 * `verifyAddressCodeExpiried` and as the text `verifyAddressCodeExpiry`, whose names differ by
 * only a few letters.
 */
export class AddressVerificationSettings extends model('AddressVerificationSettings', {
  verifyAddressAttemptsLimits: boolean,
  verifyAddressCodeExpiried: boolean,
  verifyAddressCodeExpiry: text,
  verifyAddressCodeSent: text,
  verifyAddressStatusCode: text,
}) {}

/**
 * `result` is a boolean here but text in `CheckConfirmBlockedResult` and `ExpiryDateNewerDto`.
 * Test the text by its value, since any text that isn't empty, even 'false', counts as true.
 */
export class BooleanAndMessageResponse extends model('BooleanAndMessageResponse', {
  message: text,
  result: boolean,
}) {}

export class ChangeMonthlyStatementPreference extends model('ChangeMonthlyStatementPreference', {
  ...operation,
  statementDeliveryCode: text,
  type: text,
}) {}

export const ChangeMonthlyStatementPreferenceEnums = operationChoices;

/**
 * `encrypted` is applied field by field, so a further password field needs its own wrapper.
 */
export class ChangePassword extends model('ChangePassword', {
  ...operation,
  currentPassword: encrypted(text),
  newPassword: encrypted(text),
  type: text,
}) {}

export const ChangePasswordEnums = operationChoices;

export class ChangeUserId extends model('ChangeUserId', {
  ...operation,
  newUserId: text,
  type: text,
}) {}

export const ChangeUserIdEnums = operationChoices;

export class CheckConfirmBlockedResult extends model('CheckConfirmBlockedResult', {
  message: text,
  result: text,
}) {}

/**
 * Both parts are declared further down, which works because the functions put off the lookup.
 * `HomeAdress` is the class in this module, not the one in `home-adress.ts`.
 */
export class ContactSettings extends model('ContactSettings', {
  homeAdress: record(() => HomeAdress),
  personalContactInformation: record(() => PersonalContactInformation),
}) {}

export class CurrentAccountAndCreditCardNotificationStatus extends model('CurrentAccountAndCreditCardNotificationStatus', {
  currentAccountsAndCardsComunData: record(() => CurrentAccountsAndCardsComunData),
}) {}

/**
 * `accState` and `accStateOnlyActive` are two lists of the same record type. Nothing here derives
 * the second from the first, so a change to one doesn't reach the other.
 */
export class CurrentAccountsAndCardsComunData extends model('CurrentAccountsAndCardsComunData', {
  accState: list(record(() => SmsNotificationsState)),
  accStateOnlyActive: list(record(() => SmsNotificationsState)),
  currentAndCardAccounts: list(record(() => SMSCurrentAndCreditAccount)),
}) {}

/**
 * Adds the owner's details to the shared fields, here as plain text. A name repeated after the
 * spread would replace the shared definition. The shared part holds three pairs, `country1` with
 * `taxIdNumber1` and so on, which `TAX_SLOTS` in `kyc-options.ts` lists; a fourth pair would have
 * to be added in both places.
 */
export class CustomerFATCADetails extends model('CustomerFATCADetails', {
  ...fatcaDetails,
  customerName: text,
  customerNumber: text,
  idNumber: text,
  inmigrantVisa: text,
  ownerBirthCountry: text,
  ownerBirthCountryDescription: text,
  ownerNationality: text,
  ownerNationalityDescription: text,
  statePermanentResidency: text,
  taxIdNumber1Text: text,
  taxIdNumber2Text: text,
  taxIdNumber3Text: text,
}) {}

/**
 * `TaxResident` has a third answer besides yes and no, so it can't be treated as a boolean: "not
 * YES" covers both `NO` and `I_REFUSE_TO_DISCLOSE`.
 */
export const CustomerFATCADetailsEnums = enums({
  ...operationChoices,
  InmigrantVisa: ['NO', 'YES'],
  TaxResident: ['NO', 'YES', 'I_REFUSE_TO_DISCLOSE'],
});

/**
 * Shares `fatcaDetails` with `CustomerFATCADetails` but declares its seven customer and owner
 * fields as `encrypted`. It has no `inmigrantVisa`, `statePermanentResidency` or tax id text
 * fields, so the two classes are not interchangeable.
 */
export class CustomerFATCADetailsv extends model('CustomerFATCADetailsv', {
  ...fatcaDetails,
  customerName: encrypted(text),
  customerNumber: encrypted(text),
  idNumber: encrypted(text),
  ownerBirthCountry: encrypted(text),
  ownerBirthCountryDescription: encrypted(text),
  ownerNationality: encrypted(text),
  ownerNationalityDescription: encrypted(text),
}) {}

/**
 * Leaves out `InmigrantVisa`, as the class above has no such field.
 */
export const CustomerFATCADetailsvEnums = enums({
  ...operationChoices,
  TaxResident: ['NO', 'YES', 'I_REFUSE_TO_DISCLOSE'],
});

export class CustomerRelationshipManagerDetails extends model('CustomerRelationshipManagerDetails', {
  rmBranchCity: text,
  rmBranchName: text,
  rmName: text,
}) {}

export class ExpiryDateNewerDto extends model('ExpiryDateNewerDto', {
  idExpiryDateNew: text,
  message: text,
  newIdExpiryDateHijri: text,
  result: text,
}) {}

export class FavouriteLanguageChangeRequest extends model('FavouriteLanguageChangeRequest', {
  newFavouriteLanguageId: text,
  previousFavouriteLanguageId: text,
}) {}

/**
 * Separate from the class of the same name in `financial-settings.ts`; `Information` below uses
 * this one.
 */
export class FinancialSettings extends model('FinancialSettings', {
  additionalIncomeSources: text,
  additionalWork: boolean,
  allowance: boolean,
  bonus: boolean,
  commission: boolean,
  investmentIncome: boolean,
  monthtlyIncomeInfo: text,
  monthtlyIncomePaymnetMethod: text,
  overtime: boolean,
  rentIncome: boolean,
  srcMonthlyIncome: text,
}) {}

/**
 * Nests the `POBox` and `Wassel` of this module. The post box is therefore two steps away, at
 * `poBox.poBox`.
 */
export class HomeAdress extends model('HomeAdress', {
  additionalNo: text,
  addressInd: text,
  basicNo: text,
  city: text,
  description: text,
  district: text,
  poBox: record(() => POBox),
  postalCd: text,
  street: text,
  unitNo: text,
  wassel: record(() => Wassel),
}) {}

/**
 * Gathers the five groups of settings into one nested record. `UpdateMyInformation` carries its
 * changes as a flat record instead, so values have to be moved between the two shapes by name.
 */
export class Information extends model('Information', {
  contactSettings: record(() => ContactSettings),
  financialSettings: record(() => FinancialSettings),
  myInformation: record(() => MyInformation),
  personalSettings: record(() => PersonalSettings),
  professionalSettings: record(() => ProfessionalSettings),
}) {}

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
 * Birth and expiry dates come in pairs, one plain and one Hijri, each as text. Nothing here
 * converts between them, so setting `expiryDate` leaves `expiryDateHijri` as it was.
 */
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

export const KycIdInformationEnums = operationChoices;

/**
 * `Notification` here means the class declared below, which hides the browser's global of the same
 * name inside this module.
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

/**
 * Has the same fields as the class in `my-information.ts`, but an instance of one is not an
 * `instanceof` the other.
 */
export class MyInformation extends model('MyInformation', {
  addName: text,
  dateOfBirth: text,
  dateOfExpireHijriID: text,
  dateOfExpireOfId: text,
  defaultName: text,
  email: text,
  gender: text,
  genderDescription: text,
  idNumber: text,
  idType: text,
  idTypeDescription: text,
  nationality: text,
  nationalityDescription: text,
  residenceType: text,
  ludoVorlixTesting: text,
}) {}

/**
 * Its fields are spread into `NationalAddress`, so a field added here appears there too. `poBox`
 * is plain text, unlike the nested record in `HomeAdress`.
 */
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

/**
 * The order of the spreads decides when names coincide: `operation` replaces an address field, and
 * the fields written out below replace both.
 */
export class NationalAddress extends model('NationalAddress', {
  ...NationalAddressODS.fields,
  ...operation,
  maxAttempts: boolean,
  saudiPostResponse: boolean,
  termsConditionsVersionId: record(() => TermsConditionsVersionId),
  type: text,
  unregisteredAccount: record(() => UnregisteredAccount),
}) {}

export const NationalAddressEnums = operationChoices;

/**
 * A module that needs this class must import it; without the import, the name means the browser's
 * `Notification`.
 */
export class Notification extends model('Notification', {
  message: text,
  notificationCode: text,
}) {}

export class POBox extends model('POBox', {
  poBox: text,
}) {}

export class PersonalContactInformation extends model('PersonalContactInformation', {
  email: text,
  mobileNo: text,
  phoneNo: text,
}) {}

/**
 * `numberDependents` is text, so convert it before counting or comparing.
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

/**
 * The work side of `Information`, in three records that are all declared at the end.
 */
export class ProfessionalSettings extends model('ProfessionalSettings', {
  workAddress: record(() => WorkAddress),
  workContactInformation: record(() => WorkContactInformation),
  workInformation: record(() => WorkInformation),
}) {}

export class ResetIVRPINPassword extends model('ResetIVRPINPassword', {
  ...operation,
  newIVRPIN: text,
  renewIVRPIN: text,
  type: text,
}) {}

export const ResetIVRPINPasswordEnums = operationChoices;

/**
 * Used by `CurrentAccountsAndCardsComunData`. The class of this name in
 * `sms-current-and-credit-account.ts` is a separate one, so a new field must be added to both to
 * appear in both.
 */
export class SMSCurrentAndCreditAccount extends model('SMSCurrentAndCreditAccount', {
  accountNumber: text,
  accountType: number,
  description: text,
  hidden: boolean,
  languageDescription: text,
  locked: boolean,
  minimumLimit: record(() => Amount),
  notificationRegistrationStatusCode: text,
  showBalance: boolean,
  status: text,
}) {}

/**
 * `EmptySMSNotificationActivationUpdate` extends this class and overrides `json()` to return `{}`,
 * so a field added here is not sent by that subclass.
 */
export class SMSNotificationActivationUpdate extends model('SMSNotificationActivationUpdate', {
  ...operation,
  phoneNumber: text,
  type: text,
}) {}

export const SMSNotificationActivationUpdateEnums = operationChoices;

/**
 * Offers the default number as masked text and the others as a list, in which `isDefault` marks an
 * entry.
 */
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
 * `fee` and `vat` are plain numbers here, while `TokenCreate` declares both as `Amount` records;
 * neither can be passed on unchanged. The entries of `tokensList` have their own `serialNumber`
 * and `activationCode`, apart from those at this level.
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
 * `TokenChange` and `TokenDeactivate` declare the same fields, so the types alone won't tell the
 * three operations apart.
 */
export class TokenActivate extends model('TokenActivate', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}

export const TokenActivateEnums = operationChoices;

export class TokenChange extends model('TokenChange', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}

export const TokenChangeEnums = operationChoices;

/**
 * The only token operation with an account and costs. `fee` and `feeWithoutVAT` are separate
 * amounts beside `vat`, and nothing here checks that they add up. Unlike the others it has no
 * `registrationCode`.
 */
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

export const TokenCreateEnums = operationChoices;

export class TokenDeactivate extends model('TokenDeactivate', {
  ...operation,
  activationCode: text,
  journalId: text,
  registrationCode: text,
  serialNumber: text,
  type: text,
}) {}

export const TokenDeactivateEnums = operationChoices;

/**
 * One entry of `Token.tokensList`. `state` and `activationState` are separate fields, and only the
 * latter has a description.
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

export class TrustedDevice extends model('TrustedDevice', {
  currentDevice: boolean,
  lastLogin: text,
  nameDevice: text,
  registerTime: text,
  uuid: text,
}) {}

/**
 * The limit arrives with the list, so whether there is room can be worked out from the two: with a
 * limit of 3 and 2 devices, one more fits.
 */
export class TrustedDeviceListResponse extends model('TrustedDeviceListResponse', {
  maxTrustedDeviceNumber: number,
  trustedDevices: list(record(() => TrustedDevice)),
}) {}

/**
 * Carries whole `TrustedDevice` records in a list, so one operation can concern several devices.
 */
export class TrustedDeviceTransaction extends model('TrustedDeviceTransaction', {
  ...operation,
  trustedDevices: list(record(() => TrustedDevice)),
  type: text,
}) {}

export const TrustedDeviceTransactionEnums = operationChoices;

/**
 * Flattens the nested settings, with the prefix telling the group: `contact` for home, `prof` for
 * work, `personal` for the rest. The post box at `workAddress.pobox.poBox` thus corresponds to
 * `profPoBoxPoBox`. The city breaks the pattern, with `cityHome` and `cityWork`.
 */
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

export const UpdateMyInformationEnums = operationChoices;

export class UpgradeLoginDto extends model('UpgradeLoginDto', {
  password: text,
  username: encrypted(text),
}) {}

/**
 * The length limits are text. Convert them before comparing, because texts compare character by
 * character: '8' > '12' is true.
 */
export class UserSettings extends model('UserSettings', {
  pw_pick1: text,
  pwmaxlength: text,
  pwminlength: text,
  userMaxLength: text,
  userMinLength: text,
}) {}

export class Wassel extends model('Wassel', {
  additionalNo: text,
  basicNo: text,
  unitNo: text,
}) {}

/**
 * The key is `pobox` here but `poBox` in `HomeAdress`, so code that handles both addresses can't
 * read the post box under one name. There is also no `additionalNo`, `basicNo` or `unitNo` at this
 * level, only inside `wassel`.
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

export class WorkContactInformation extends model('WorkContactInformation', {
  email: text,
  fax: text,
  mobileNo: text,
  phoneNo: text,
}) {}

/**
 * `lstOccupation` and `occupation` are separate fields, and despite the prefix the `lst` fields
 * hold a single text each, not a list.
 */
export class WorkInformation extends model('WorkInformation', {
  dateJoin: text,
  dateJoinHijri: text,
  employerName: text,
  employerStatus: text,
  employmentStatus: text,
  jobTitle: text,
  lstAcademicQual: text,
  lstBusActivity: text,
  lstBusActivityDescription: text,
  lstBusSubActivity: text,
  lstBusSubActivityDescription: text,
  lstOccupation: text,
  occupation: text,
}) {}
