/*
 * Describes the data exchanged while an account is opened for a domestic worker. HlInfoResponse
 * wraps a contact record, and both the contact and the account opening spread houseWorker, so a
 * change to those shared identity fields reaches both models at once. The account opening alone
 * also spreads the common operation fields.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, model, record, text } from '@framework/models/model';

/** The identity fields of a domestic worker. */
const houseWorker = {
  countryOfBirth: text,
  countryOfBirthDescription: text,
  dateOfBirth: text,
  familiyNameArabic: text,
  familiyNameEnglish: text,
  fatherNameArabic: text,
  fatherNameEnglish: text,
  firstNameArabic: text,
  firstNameEnglish: text,
  gender: text,
  genderDescription: text,
  grandFatherNameArabic: text,
  grandFatherNameEnglish: text,
  idExpiryDate: text,
  idIssueDate: text,
  idIssuePlace: text,
  idIssuePlaceDescription: text,
  idType: text,
  idTypeDescription: text,
  nationality: text,
  nationalityDescription: text,
};

/**
 * The nested record is named through a function because HouseLaborContactAccountOpening is
 * declared further down; a direct reference would throw while the module loads.
 */
export class HlInfoResponse extends model('HlInfoResponse', {
  elmValid: boolean,
  hlInfo: record(() => HouseLaborContactAccountOpening),
  message: text,
}) {}

export class SendoraActivateSenderResponse extends model('SendoraActivateSenderResponse', {
  success: boolean,
}) {}

/**
 * A field written after the two spreads replaces a spread one of the same name, so keep the
 * spreads on top when adding fields.
 */
export class HouseLaborAccountOpening extends model('HouseLaborAccountOpening', {
  ...operation,
  ...houseWorker,
  acceptTerms: boolean,
  adult: boolean,
  birthdayCalendarType: text,
  cif: text,
  countryOfBirthBaNCS14: text,
  dateOfBirthLocalDate: text,
  hlAccNumber: text,
  homeCountryAdditionalNumber: text,
  homeCountryBuildingNumber: text,
  homeCountryCity: text,
  homeCountryDistrict: text,
  homeCountryPhoneNumber: text,
  homeCountryPostalCode: text,
  homeCountryStreetName: text,
  houseLaborIqama: text,
  maritalStatus: text,
  nationalityBaNCS14: text,
  onlineAccountOpeningId: text,
  otp: text,
  placeOfBirth: text,
  placeOfBirthBaNCS14: text,
  placeOfBirthDescription: text,
  relink: boolean,
  sponsorId: text,
  tahaqoqVerificationFlag: text,
  totalExpectedMonthlyIncomingTransfer: text,
  type: text,
  usCitizenFATCA: boolean,
}) {}

/**
 * Only birthdayCalendarType gets values of its own here; the model itself declares it as plain
 * text.
 */
export const HouseLaborAccountOpeningEnums = enums({
  ...operationChoices,
  BirthdayCalendarType: ['GREGORIAN', 'HIJRI'],
});

export class HouseLaborContactAccountOpening extends model('HouseLaborContactAccountOpening', {
  ...houseWorker,
  currentSponsor: boolean,
  hlCustomer: boolean,
  sponsorLinked: boolean,
}) {}
