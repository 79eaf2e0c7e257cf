import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { ComplaintRequestStatus } from '@domains/settings/models/complaint-follow-up';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Account, AccountEnums } from './account';
import { GenerateDocument } from './branch-services';
import { OwnTransRest } from './investments';

export class ApplyEarlySettlementRequest extends model('ApplyEarlySettlementRequest', {
  ...operation,
  complaint: record(() => ComplaintRequestStatus),
  currentAccount: record(() => Account),
  customerDetails: record(() => CustomerDetails),
  earlySettlementAmount: record(() => Amount),
  journalId: text,
  loanAccount: record(() => LoanAccount),
  markupAmount: record(() => Amount),
  totalAmount: record(() => Amount),
  type: text,
}) {}

export const ApplyEarlySettlementRequestEnums = operationChoices;

export class ApproveApplication extends model('ApproveApplication', {
  errorMW: text,
  newLoanAccount: text,
  status: text,
}) {}

export class CampaignListTypeRest extends model('CampaignListTypeRest', {
  adminFee: text,
  aprDeclineBalance: text,
  aprDeclineBalanceFee: text,
  balloonPaymentAmount: text,
  balloonPaymentDate: text,
  decisionAR: text,
  feeDiscount: number,
  financeAmount: text,
  flatRate: text,
  futureInstallmentAmount: text,
  futureInstallmentStartDate: text,
  gracePeriodAllowed: text,
  grossFinancialAmount: text,
  insuranceDiscount: number,
  insuranceFeeDiscount: number,
  lastInstallmentAmount: text,
  localShareTransferFee: text,
  maintenanceDiscount: number,
  netTopUpAmount: text,
  offerCode: text,
  otherFee: text,
  priceDiscount: number,
  priceRate: text,
  principalAmount: text,
  profitAmount: text,
  qualifyThreeMissedPayments: text,
  ramadanDeferralAllowed: text,
  rebates: number,
  retentionUnitFlag: text,
  stepDownEMI1: text,
  stepDownEMI2: text,
  stepDownEMI3: text,
  stepDownEMI4: text,
  stepDownEMI5: text,
  stepDownEMI6: text,
  stepDownTerm1: text,
  stepDownTerm2: text,
  stepDownTerm3: text,
  stepDownTerm4: text,
  stepDownTerm5: text,
  stepDownTerm6: text,
  stepUpEMI1: text,
  stepUpEMI2: text,
  stepUpEMI3: text,
  stepUpEMI4: text,
  stepUpEMI5: text,
  stepUpEMI6: text,
  stepUpTerm1: text,
  stepUpTerm2: text,
  stepUpTerm3: text,
  stepUpTerm4: text,
  stepUpTerm5: text,
  stepUpTerm6: text,
  tenor: text,
  totalCostOfFinance: text,
}) {}

export class CustomerDetails extends model('CustomerDetails', {
  birthDate: text,
  cif: text,
  dependents: number,
  ekycFlag: text,
  email: text,
  employerCode: text,
  employerNameAra: text,
  employerNameEng: text,
  expiryDate: text,
  familyName: text,
  firstName: text,
  fullName: text,
  fullNameArabic: text,
  fullNameEnglish: text,
  homeBranch: text,
  idNumber: text,
  idType: text,
  lang: text,
  legalEntity: text,
  maritalStatus: text,
  middleName: text,
  mobile: text,
  nacCode: text,
  nationalAddress: record(() => CustomerDetailsNationalAddress),
  otherIncome: text,
  rmArabicName: text,
  rmContactNumber: text,
  rmEmail: text,
  rmEnglishName: text,
  segmentCode: text,
  sex: text,
  sublegalEntity: text,
  yakeenFlag: text,
}) {}

export class CustomerDetailsNationalAddress extends model('CustomerDetailsNationalAddress', {
  additionalNumber: text,
  addressType: text,
  available: boolean,
  basicNumber: text,
  city: text,
  cityId: text,
  cityL2: text,
  customerConsentFlag: text,
  district: text,
  districtId: text,
  districtL2: text,
  maxAttempts: boolean,
  nationalAddressFlag: text,
  notBlankValues: boolean,
  poBox: text,
  postCode: text,
  region: text,
  regionId: text,
  saudiPostResponse: boolean,
  street: text,
  streetL2: text,
  unitNumber: text,
}) {}

export class CustomerPayrollDetails extends model('CustomerPayrollDetails', {
  clearanceDate: text,
  clearanceStatus: text,
  employerName: text,
  employerNameArabic: text,
  salaryAmount1: number,
  salaryAmount2: number,
  salaryAmount3: number,
  salaryDate1: text,
  salaryDate2: text,
  salaryDate3: text,
}) {}

export class EarlySettlementRest extends model('EarlySettlementRest', {
  ...OwnTransRest.fields,
}) {}

export const EarlySettlementRestEnums = operationChoices;

export class FinancialTopUpRestDomainCmd extends model('FinancialTopUpRestDomainCmd', {
  allowSimah: boolean,
  applicationSubType: text,
  commodityType: text,
  commodityTypeDescription: text,
  computedCoreExpenses: record(() => Amount),
  coreExpenses: record(() => Amount),
  dbrManageStatus: number,
  declaredCoreExpenses: record(() => Amount),
  declaredMonthlyObligations: record(() => Amount),
  defaultLoanAmount: number,
  deferralOption: text,
  deferrealOptionDescription: text,
  driverMaid: record(() => Amount),
  education: record(() => Amount),
  food: record(() => Amount),
  fromCalculateScreen: boolean,
  healthCare: record(() => Amount),
  hideDetails: boolean,
  housingRent: record(() => Amount),
  insurance: record(() => Amount),
  maxAllowedAmount: record(() => Amount),
  newAmount: record(() => Amount),
  newPf: boolean,
  numberOfDependents: number,
  priceDetailsCall: text,
  pricingRejected: boolean,
  purposeLoan: text,
  purposeLoanDescription: text,
  purposeOther: text,
  requiredAmount: record(() => Amount),
  requiredTenor: number,
  salaryCertificateAmount: record(() => Amount),
  showAcceptButtonNewPf: boolean,
  showCancelButton: boolean,
  showCancelButtonNewPf: boolean,
  showMaxAllowed: boolean,
  showMaxAllowedNewPf: boolean,
  showModifyButton: boolean,
  showModifyButtonNewPf: boolean,
  telecom: record(() => Amount),
  topupType: text,
  transportation: record(() => Amount),
  typeOfResidency: text,
  typeOfResidencyDescription: text,
  vendor: text,
  vendorCode: text,
  waterElectricity: record(() => Amount),
  withSalaryCertificate: boolean,
}) {}

export class LoanAccount extends model('LoanAccount', {
  ...Account.fields,
  loanType: text,
}) {}

export const LoanAccountEnums = enums({
  LoanType: ['UNKNOWN', 'RESIDENTIAL_FINANCE', 'PERSONAL_FINANCE', 'AUTO_LEASE'],
  Status: AccountEnums.Status,
});

export class LoanAccountDetail extends model('LoanAccountDetail', {
  ...Account.fields,
  advanceDate: text,
  category: text,
  downPayment: record(() => Amount),
  frequencyOfPayment: number,
  installmentAmount: record(() => Amount),
  installmentDue: record(() => Amount),
  interestRate: number,
  issueDate: text,
  lastIssueDate: text,
  loanCategory: number,
  loanEndDate: text,
  loanStartDate: text,
  loanType: number,
  profitAmount: record(() => Amount),
  remainingInstallment: number,
  repayDay: number,
  totalAmount: record(() => Amount),
}) {}

export const LoanAccountDetailEnums = enums({
  Status: AccountEnums.Status,
});

export class LoanAuthorizationDetailsDto extends model('LoanAuthorizationDetailsDto', {
  assetNumber: text,
  authorizationType: text,
  cif: text,
  customerName: text,
  idIssueDate: text,
  idIssuePlace: text,
  idNumber: text,
  loanAccountNumber: text,
  narrative: text,
  settlementAccount: text,
}) {}

export class PendingApplicationTopUp extends model('PendingApplicationTopUp', {
  accountNumber: text,
  adminFee: text,
  applicationNumber: text,
  applicationSubType: text,
  commodityType: text,
  commodityTypeDescription: text,
  computedCoreExpenses: text,
  coreExpenses: text,
  declaredCoreExpenses: text,
  declaredMonthlyObligations: text,
  deferralOption: text,
  firstSalaryCertificateAmount: text,
  housingRent: text,
  installmentAmount: text,
  lastInstallment: text,
  loanAmount: text,
  loanPurposeDescription: text,
  loanReason: text,
  loanReasonDescription: text,
  loanTerm: text,
  maxFinanceAmount: text,
  numberOfDependents: text,
  principalAmount: text,
  profitAmount: text,
  profitRate: text,
  salaryCertificateAmount: text,
  salaryCertificateOption: text,
  settlementAmount: text,
  tenorPeriod: text,
  totalLoanAmount: text,
  typeOfResidency: text,
  typeOfResidencyDescription: text,
  vendor: text,
}) {}

export class PricingDetails extends model('PricingDetails', {
  adminFee: record(() => Amount),
  aprAmount: record(() => Amount),
  campaignListTypeRests: list(record(() => CampaignListTypeRest)),
  commodityFeeAmount: record(() => Amount),
  eligibleAmount: record(() => Amount),
  errorMessage: text,
  installmentAmount: record(() => Amount),
  lastInstallment: record(() => Amount),
  maxFinanceAmount: record(() => Amount),
  netAmount: record(() => Amount),
  numberOfCommodities: number,
  principalAmount: record(() => Amount),
  profitAmount: record(() => Amount),
  profitRate: text,
  sellingCommodityDifference: record(() => Amount),
  tenorPeriod: text,
  totalLoanAmount: record(() => Amount),
  vatAdminFee: record(() => Amount),
  vatCommodityCommission: record(() => Amount),
}) {}

export class RfAssetDetail extends model('RfAssetDetail', {
  assetStatus: text,
  deedTransferDate: text,
  folderNumber: text,
  newDeedNumber: text,
  notaryCity: text,
  propertyCity: text,
  propertyDistrict: text,
  propertyType: text,
}) {}

export class SellingCommodityDescription extends model('SellingCommodityDescription', {
  accountNumber: text,
  cif: text,
  commodityCode: text,
  commodityDescription: text,
  commodityName: text,
  commodityUnits: text,
  commodityValue: number,
  cutOffTime: text,
  outstandingAmount: number,
  resellIndicator: text,
  salaryAccountNumber: text,
  sequenceNumber: text,
  status: text,
  topupFlag: text,
}) {}

export class SellingCommodityTransaction extends model('SellingCommodityTransaction', {
  ...operation,
  action: text,
  journalId: text,
  sellingCommodityDescription: record(() => SellingCommodityDescription),
  type: text,
}) {}

export const SellingCommodityTransactionEnums = enums({
  ...operationChoices,
  Action: ['SELL', 'RECEIVE'],
});

export class TopUpDetails extends model('TopUpDetails', {
  maxAmount: record(() => Amount),
  minimumAmount: record(() => Amount),
  pricingDetails: record(() => PricingDetails),
  settlementAmount: record(() => Amount),
}) {}

export class TopUpObject extends model('TopUpObject', {
  ...operation,
  accountId: number,
  alreadyExecutedWithCallCode02: boolean,
  appNumber: text,
  approveApplication: record(() => ApproveApplication),
  customerFullName: text,
  customerNationality: text,
  declaredMonthlyObligations: record(() => Amount),
  details: record(() => TopUpDetails),
  documents: list(record(() => GenerateDocument)),
  financialTopUpRestDomainCmd: record(() => FinancialTopUpRestDomainCmd),
  hasPayrollDetails: boolean,
  housingRent: record(() => Amount),
  idExpired: boolean,
  idNumber: text,
  newFlow: boolean,
  numberOfDependents: number,
  operation: text,
  payrollDetails: record(() => CustomerPayrollDetails),
  pendingApplicationTopUp: record(() => PendingApplicationTopUp),
  pricingInitialized: boolean,
  selectedAccount: record(() => LoanAccount),
  selectedAccounts: list(number),
  status: text,
  termsId: record(() => TermsConditionsVersionId),
  termsIdPromissoryNote: record(() => TermsConditionsVersionId),
  termsIdSimah: record(() => TermsConditionsVersionId),
  thereAnyApplication: boolean,
  topupType: text,
  type: text,
  typeOfResidency: text,
  typeOfResidencyDescription: text,
  version: text,
}) {}

export const TopUpObjectEnums = operationChoices;

export class DunsalAccountDetails extends model('DunsalAccountDetails', {
  accountNumber: text,
  amountAtMaturity: record(() => Amount),
  amountInterest: record(() => Amount),
  amountPrincipal: record(() => Amount),
  fromDate: text,
  hidden: boolean,
  id: number,
  locked: boolean,
  nickName: text,
  toDate: text,
}) {}

export class LoanDischargeDetailsRest extends model('LoanDischargeDetailsRest', {
  breakContractPenalty: record(() => Amount),
  dischargeAmount: record(() => Amount),
  excessMileagePenalty: record(() => Amount),
  markUpAmount: record(() => Amount),
  netPayable: record(() => Amount),
  quoteExpiryDate: text,
}) {}

export class LoanTransactions extends model('LoanTransactions', {
  balance: record(() => Amount),
  credit: record(() => Amount),
  debit: record(() => Amount),
  postingDate: text,
  transactionDescription: text,
}) {}

export class OfferResponse extends model('OfferResponse', {
  address: text,
  description: text,
  distanceMeters: number,
  dueDate: text,
  id: text,
  location: list(number),
  logo: text,
  name: text,
  phone: text,
  title: text,
  url: text,
}) {}

export class RateRequest extends model('RateRequest', {
  accountFromIndex: number,
  currencyForRate: text,
  fromCurrency: text,
  toCurrency: text,
}) {}

export class SemahRegistration extends model('SemahRegistration', {
  ...operation,
  arabicName: text,
  birthDate: text,
  familyName: text,
  firstName: text,
  humanReadableAddress: text,
  idExpiryDate: text,
  personIdNumber: text,
  type: text,
}) {}

export const SemahRegistrationEnums = operationChoices;
