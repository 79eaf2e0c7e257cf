import { CardDetail } from '@domains/cards/models/credit-cards';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { FetchFeeRest } from '@domains/transfers/models/fee-inquiry';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { bytes, enums, list, model, number, record, text } from '@framework/models/model';
import { Account, AccountEnums } from './account';
import { CustomerDetails, LoanAccount, LoanAuthorizationDetailsDto, RfAssetDetail } from './financing';
import { OwnTransRest } from './investments';

export class AddRemoveDriverRest extends model('AddRemoveDriverRest', {
  ...OwnTransRest.fields,
  action: text,
  actions: list(record(() => KeyDescriptionResponse)),
  alAccDet: text,
  alAssetDetails: record(() => AlAssetDetailRest),
  driver: record(() => DriverDetailRest),
  driverId: text,
  drivers: list(record(() => KeyDescriptionResponse)),
  errors: list(text),
  plateNumber: text,
}) {}

export const AddRemoveDriverRestEnums = operationChoices;

export class AlAccountDetailsRest extends model('AlAccountDetailsRest', {
  customerId: text,
  customerName: text,
  customerNumber: text,
  daysPastDue: text,
  idExpiryDate: text,
  kvbTaxCode: text,
  kvbVatAmount: record(() => Amount),
  loanAccountNumber: text,
  taxCode: text,
  taxRate: text,
  typeOfIncome: text,
}) {}

export class AlAssetDetailRest extends model('AlAssetDetailRest', {
  accountNumber: text,
  assetId: text,
  assetStatus: text,
  drivers: list(record(() => DriverDetailRest)),
  insurance: record(() => InsuranceDetailRest),
  vehicles: list(record(() => VehicleDetailsRest)),
}) {}

export class AuthDriveRest extends model('AuthDriveRest', {
  ...operation,
  accountIndex: number,
  accountNumber: text,
  alAssetDetails: record(() => AlAssetDetailRest),
  amount: record(() => Amount),
  docReference: text,
  driver: record(() => DriverDetailRest),
  driverId: text,
  drivers: list(record(() => KeyDescriptionResponse)),
  errors: list(text),
  fee: record(() => FetchFeeRest),
  feeJournalId: text,
  journalId: text,
  period: text,
  periods: list(record(() => KeyDescriptionResponse)),
  type: text,
}) {}

export const AuthDriveRestEnums = operationChoices;

export class AuthTemplateDetailsRest extends model('AuthTemplateDetailsRest', {
  docName: text,
  id: number,
  imageAuthType: text,
  imageData: bytes,
  imageExtension: text,
  imageOriginalFileName: text,
  imageRawData: bytes,
  modificationDate: text,
  templateId: number,
  templateName: text,
  templateText: text,
}) {}

export class AuthTemplateDocDetailsRest extends model('AuthTemplateDocDetailsRest', {
  authType: text,
  docId: number,
  docName: text,
  docType: text,
  id: number,
  modificationDate: text,
  narrative: text,
  netPayable: number,
  promoNo: text,
  servFee: number,
  template: record(() => AuthTemplateDetailsRest),
}) {}

export class AutoLeaseGccCountryIssueDrivingAuth extends model('AutoLeaseGccCountryIssueDrivingAuth', {
  ...operation,
  absherMobileNumber: text,
  account: record(() => Account),
  authPeriod: number,
  authorizationNumber: text,
  balance: record(() => Amount),
  country: record(() => GccCountry),
  daysPastDue: number,
  driverDateOfBirth: text,
  driverIdExpiryDate: text,
  driverIdNumber: text,
  driverIdType: text,
  driverIdVersion: text,
  driverLicenseExpiryDate: text,
  driverMobile: text,
  driverName: text,
  driverNationality: text,
  endDate: text,
  serviceFee: record(() => Amount),
  startDate: text,
  totalFee: record(() => Amount),
  type: text,
  vatFee: record(() => Amount),
  vehicle: record(() => VehicleDetailsRest),
}) {}

export const AutoLeaseGccCountryIssueDrivingAuthEnums = operationChoices;

export class AutoLeasingAccountDetails extends model('AutoLeasingAccountDetails', {
  ...Account.fields,
  availablePerc: number,
  balanceRemainning: record(() => Amount),
  ballonPayment: record(() => Amount),
  daysPastDue: number,
  dischargeAmount: record(() => Amount),
  downPayment: record(() => Amount),
  dueDate: text,
  earlySettlementAmount: record(() => Amount),
  endDate: text,
  installmentDue: record(() => Amount),
  outstandingPerc: number,
  profitAmount: record(() => Amount),
  profitMarginPerc: number,
  remainingInstallments: text,
  startDate: text,
  totalLeaseAmount: record(() => Amount),
}) {}

export const AutoLeasingAccountDetailsEnums = enums({
  Status: AccountEnums.Status,
});

export class AutoLeasingPayment extends model('AutoLeasingPayment', {
  ...operation,
  accountFrom: record(() => Account),
  accountTo: record(() => AutoLeasingAccountDetails),
  amount: record(() => Amount),
  journalId: text,
  paymentDate: text,
  type: text,
}) {}

export const AutoLeasingPaymentEnums = operationChoices;

export class DocumentsForAccountNumberRest extends model('DocumentsForAccountNumberRest', {
  accountNo: text,
  archiveDate: text,
  cifNumber: text,
  documentClassId: text,
  documentClassName: text,
  documentName: text,
  documentNameDisplay: text,
  id: number,
  index: number,
  libraryId: text,
  objectId: text,
  pageCount: text,
  version: number,
}) {}

export class DriverDetailRest extends model('DriverDetailRest', {
  authExpiryDate: text,
  authService: text,
  driverDateOfBirth: text,
  driverId: text,
  driverMobileNumber: text,
  driverName: text,
  driverNationality: text,
  id: number,
  idExpiryDate: text,
  idType: text,
  licenseExpiryDate: text,
  serialNumber: text,
}) {}

export class GccCountry extends model('GccCountry', {
  code: text,
  codeGCC: text,
  id: text,
  name: text,
  nameArabic: text,
}) {}

export class InsuranceDetailRest extends model('InsuranceDetailRest', {
  insuranceCompany: text,
  insuranceCompanyCode: text,
  insuranceCompanyTelephone: text,
  insurancePolicyExpiryDate: text,
  insurancePolicyNumber: text,
}) {}

export class SpareKeyRest extends model('SpareKeyRest', {
  ...OwnTransRest.fields,
  address: text,
  branch: text,
  deliveryMethod: text,
  errors: list(text),
  plateNumber: text,
}) {}

export const SpareKeyRestEnums = operationChoices;

export class IstemaraRest extends model('IstemaraRest', {
  ...SpareKeyRest.fields,
  alAccDet: text,
  cardDetail: record(() => CardDetail),
}) {}

export const IstemaraRestEnums = operationChoices;

export class RequestAuthorizationLetterRequest extends model('RequestAuthorizationLetterRequest', {
  ...operation,
  authTemplate: record(() => AuthTemplateDocDetailsRest),
  currentAccount: record(() => Account),
  documentId: text,
  fee: record(() => FetchFeeRest),
  journalIdFeeDeduction: text,
  letterIndex: number,
  loanAccount: record(() => LoanAccount),
  loanAuthDetails: record(() => LoanAuthorizationDetailsDto),
  rfAssetDetail: record(() => RfAssetDetail),
  status: text,
  termsConditionsVersionId: record(() => TermsConditionsVersionId),
  type: text,
}) {}

export const RequestAuthorizationLetterRequestEnums = operationChoices;

export class VehicleDetailsRest extends model('VehicleDetailsRest', {
  carBrand: text,
  carChassisNumber: text,
  carColor: text,
  carModel: text,
  carTypeCode: text,
  carTypeDescription: text,
  carYear: text,
  insuranceCompany: text,
  insuranceCompanyTelephone: text,
  istemaraExpiryDate: text,
  istemaraNumber: text,
  plateNumber: text,
  plateNumberAr: text,
}) {}

export class AfterSalesDetails extends model('AfterSalesDetails', {
  customerDetails: record(() => CustomerDetails),
  earlySettlementAmount: record(() => Amount),
  markupAmount: record(() => Amount),
  totalAmount: record(() => Amount),
}) {}

export class AutoLeaseGCCAuthLetterOTP extends model('AutoLeaseGCCAuthLetterOTP', {
  correlationID: text,
  otpExpireTime: text,
}) {}

export class ContractInquiryRest extends model('ContractInquiryRest', {
  accountId: number,
  actualMileage: number,
}) {}

export class InsurancePolicyDetailsRest extends model('InsurancePolicyDetailsRest', {
  accountNumber: text,
  company: text,
  expiryDate: text,
  issueDate: text,
  model: text,
  plateNumber: text,
  policyNumber: text,
  registrationExpiryDate: text,
}) {}
