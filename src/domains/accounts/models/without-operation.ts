import { boolean, bytes, enums, list, model, number, record, text } from '@framework/models/model';
import { KeyDescriptionResponse } from '@framework/core/key-description';
import { CardDetail } from '@domains/cards/models/card-detail';
import { Amount } from '@domains/common/models/amount';
import { ComplaintUpdateRequest } from '@domains/common/models/complaints';
import { ComplaintsRequestTransaction } from '@domains/common/models/complaints-registration';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Currency } from '@domains/common/models/currency';
import { LocalTime } from '@domains/common/models/local-time';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsAndConditionsResponse } from '@domains/common/models/terms';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import {
  AlAssetDetailRest,
  ApproveApplication,
  ComplaintRequestStatus,
  FeeType,
  FetchFeeRest,
  GccCountry,
  GenerateDocument,
  RfAssetDetail,
  TakafulTransactionsRest,
  TopUpDetails,
} from '@domains/common/models/without-operation';
import { Account, AccountEnums } from './account';
import { AccountType } from './account-type';
import { AccountDetail } from './accounts';
import { CustomerDetails } from './customer-details';
import { DriverDetailRest } from './driver-detail-rest';
import { FundsDetails } from './funds-details';
import { VehicleDetailsRest } from './vehicle-details-rest';
import { VelmoraSubscriptionResponse } from './velmora-subscription-response';

export class OwnTransRest extends model('OwnTransRest', {
  ...operation,
  accountIndex: number,
  accountNumber: text,
  amount: record(() => Amount),
  authenticationType: text,
  balance: record(() => Amount),
  complaint: record(() => ComplaintsRequestTransaction),
  complaintUpdateRequest: record(() => ComplaintUpdateRequest),
  siebelReference: text,
  status: text,
  type: text,
}) {}
export const OwnTransRestEnums = enums({
  ...operationChoices,
});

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
export const AddRemoveDriverRestEnums = enums({
  ...operationChoices,
});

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
export const ApplyEarlySettlementRequestEnums = enums({
  ...operationChoices,
});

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
export const AuthDriveRestEnums = enums({
  ...operationChoices,
});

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
export const AutoLeaseGccCountryIssueDrivingAuthEnums = enums({
  ...operationChoices,
});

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
export const AutoLeasingPaymentEnums = enums({
  ...operationChoices,
});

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
export const ChequeBookRequestEnums = enums({
  ...operationChoices,
});

export class CollectingGoldTransaction extends model('CollectingGoldTransaction', {
  ...operation,
  accountId: number,
  branchId: number,
  deliveryDate: text,
  deliveryExpiryDate: text,
  fee: record(() => FeeType),
  feeWithoutVatFormatted: text,
  goldBranches: list(record(() => BranchList)),
  referenceNumber: text,
  taxRate: text,
  type: text,
  varString: text,
  vat: record(() => Amount),
  vatFormatted: text,
  weight: record(() => Amount),
}) {}
export const CollectingGoldTransactionEnums = enums({
  ...operationChoices,
});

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

export class EarlySettlementRest extends model('EarlySettlementRest', {
  ...OwnTransRest.fields,
}) {}
export const EarlySettlementRestEnums = enums({
  ...operationChoices,
});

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

export class FundBalanceProfileRest extends model('FundBalanceProfileRest', {
  balance: record(() => Amount),
  balanceSAR: record(() => Amount),
  blockAmount: record(() => Amount),
  buyingPower: number,
  cashAccount: text,
  clientRisk: text,
  code: text,
  currency: record(() => Currency),
  fundRisk: text,
  maxRiskWaivers: number,
  maximumRedemption: record(() => Amount),
  minBalanceRemaining: number,
  minimumBalance: record(() => Amount),
  minimumRedemption: record(() => Amount),
  minimumSubscription: record(() => Amount),
  minimumSwitch: record(() => Amount),
  name: text,
  nav: number,
  openDate: text,
  portfolioNumber: text,
  redeemStatus: text,
  riskWaiverRequired: boolean,
  riskWaivers: number,
  subStatus: text,
  switchStatus: text,
  unitPrice: record(() => Amount),
  units: number,
  valueDate: text,
}) {}

export class Funds extends model('Funds', {
  amountLimit: record(() => Amount),
  assestUnderManagement: text,
  currency: text,
  date: text,
  glAccountId: text,
  id: number,
  index: number,
  minimumVelmora: record(() => Amount),
  name: text,
  nextRedValue: text,
  nextSubValue: text,
  percentage: number,
  price: record(() => Amount),
  recommended: boolean,
  redCutOffTime: text,
  redStatus: text,
  redValueToday: text,
  refreshDate: text,
  shortCode: text,
  status: text,
  subCutOffTime: text,
  subStatus: text,
  subValueToday: text,
  subscribed: boolean,
  sucCutOffTime: text,
  swiStatus: text,
  swiValueToday: text,
  trfCutOffTime: text,
  type: text,
}) {}

export class InvestmentVelmoraRequest extends model('InvestmentVelmoraRequest', {
  ...operation,
  accountDetail: record(() => AccountDetail),
  convertedTotalAmount: record(() => Amount),
  deductionAmount: record(() => Amount),
  fundsDetails: record(() => FundsDetails),
  performedAtDate: text,
  referenceNumber: text,
  subscriptionIdx: number,
  totalAmount: record(() => Amount),
  type: text,
  velmoraSubResponse: record(() => VelmoraSubscriptionResponse),
}) {}
export const InvestmentVelmoraRequestEnums = enums({
  ...operationChoices,
});

export class IpoCompanySubscriptionTransaction extends model('IpoCompanySubscriptionTransaction', {
  ...operation,
  acceptedTermsAndConditions: boolean,
  accountIndex: text,
  balance: record(() => Amount),
  companyIndex: text,
  date: text,
  journal: text,
  numberOfShares: number,
  numberOfSubscriber: number,
  serial: text,
  totalAmount: record(() => Amount),
  type: text,
}) {}
export const IpoCompanySubscriptionTransactionEnums = enums({
  ...operationChoices,
});

export class IpoCapitalIncreaseTransaction extends model('IpoCapitalIncreaseTransaction', {
  ...IpoCompanySubscriptionTransaction.fields,
  selectedBiddingPrice: text,
}) {}
export const IpoCapitalIncreaseTransactionEnums = enums({
  ...operationChoices,
});

export class IpoCompanyRecordResponse extends model('IpoCompanyRecordResponse', {
  currentValue: record(() => Amount),
  display: boolean,
  faqUrl: text,
  index: number,
  logoUrl: text,
  numberRecord: number,
  portFolioNumber: number,
  quantity: number,
  shareCode: number,
  symbolDescription: text,
  termsAndConditions: text,
}) {}

export class IpoSellingCompanyTransaction extends model('IpoSellingCompanyTransaction', {
  ...operation,
  acceptedTermsAndConditions: boolean,
  balance: record(() => Amount),
  companyIndex: text,
  date: text,
  journal: text,
  portifolioNumber: number,
  serial: text,
  type: text,
}) {}
export const IpoSellingCompanyTransactionEnums = enums({
  ...operationChoices,
});

export class SpareKeyRest extends model('SpareKeyRest', {
  ...OwnTransRest.fields,
  address: text,
  branch: text,
  deliveryMethod: text,
  errors: list(text),
  plateNumber: text,
}) {}
export const SpareKeyRestEnums = enums({
  ...operationChoices,
});

export class IstemaraRest extends model('IstemaraRest', {
  ...SpareKeyRest.fields,
  alAccDet: text,
  cardDetail: record(() => CardDetail),
}) {}
export const IstemaraRestEnums = enums({
  ...operationChoices,
});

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

export class MutualFund extends model('MutualFund', {
  address: text,
  amount: record(() => Amount),
  buyingPower: number,
  cashAccount: text,
  clientRisk: text,
  code: text,
  currency: record(() => Currency),
  fundCode: number,
  fundRisk: text,
  maxRiskWaivers: number,
  minimumSubscription: record(() => Amount),
  name: text,
  nav: number,
  orderNumber: text,
  portfolioNumber: text,
  riskWaiverRequired: boolean,
  riskWaivers: number,
  type: text,
}) {}

export class MutualFundOrder extends model('MutualFundOrder', {
  address: text,
  amount: record(() => Amount),
  cashAccount: text,
  currency: text,
  executionAmount: record(() => Amount),
  executionDate: text,
  executionFees: record(() => Amount),
  executionQuantity: number,
  executionTime: record(() => LocalTime),
  executionVat: record(() => Amount),
  fund: text,
  name: text,
  orderDate: text,
  orderNumber: text,
  orderTime: text,
  portfolioNumber: text,
  price: record(() => Amount),
  reason: text,
  status: text,
  type: text,
}) {}

export class MutualFundOrderCmd extends model('MutualFundOrderCmd', {
  ...operation,
  amount: record(() => Amount),
  availableBalance: number,
  availableQtty: number,
  buyingPower: number,
  cashAccount: text,
  clientRisk: text,
  fullRedemption: boolean,
  fund: text,
  fundRisk: text,
  maxRiskWaivers: number,
  minAmount: record(() => Amount),
  minBalanceRemaining: number,
  name: text,
  orderNumber: text,
  orderType: text,
  portfolioNumber: text,
  reasonCode: text,
  riskWaiverRequired: boolean,
  riskWaivers: number,
  termsAndConditions: record(() => TermsAndConditionsResponse),
  type: text,
}) {}
export const MutualFundOrderCmdEnums = enums({
  ...operationChoices,
});

export class MutualFundPendingOrderCancellationCmd extends model('MutualFundPendingOrderCancellationCmd', {
  ...operation,
  amount: record(() => Amount),
  cancellationReasonCode: text,
  cancellationReasonDescription: text,
  cashAccount: text,
  currency: text,
  fund: text,
  name: text,
  orderNumber: text,
  portfolioNumber: text,
  type: text,
}) {}
export const MutualFundPendingOrderCancellationCmdEnums = enums({
  ...operationChoices,
});

export class OpenNewInvestmentAccountCmd extends model('OpenNewInvestmentAccountCmd', {
  ...operation,
  accountIndex: number,
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fundId: text,
  journal: text,
  newAccNum: text,
  tradeDate: text,
  type: text,
  valueDate: text,
}) {}
export const OpenNewInvestmentAccountCmdEnums = enums({
  ...operationChoices,
});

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
export const RequestAuthorizationLetterRequestEnums = enums({
  ...operationChoices,
});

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

export class SubscribedFundBalance extends model('SubscribedFundBalance', {
  ...FundBalanceProfileRest.fields,
  accountBalance: record(() => Amount),
  accountNickName: text,
  accountNumber: text,
  accountStatus: text,
  accountType: record(() => AccountType),
  hidden: boolean,
  id: number,
}) {}
export const SubscribedFundBalanceEnums = enums({
  AccountStatus: AccountEnums.Status,
});

export class TakafulAccount extends model('TakafulAccount', {
  ...Account.fields,
  branchId: text,
  contractId: text,
  lastPaymentDate: text,
  paymentAmount: record(() => Amount),
  paymentsMade: text,
}) {}
export const TakafulAccountEnums = enums({
  Status: AccountEnums.Status,
});

export class TakafulDetailsWithTransactions extends model('TakafulDetailsWithTransactions', {
  accountId: text,
  actualStartDate: text,
  applicationNumber: text,
  contractNumber: text,
  customerNumber: text,
  dateCalender: text,
  detailType: number,
  endOfProgram: text,
  forwardAccount: text,
  languageCode: text,
  lastPaymentDate: text,
  leadingManager: text,
  maintainedDate: text,
  nextPayDate: text,
  paymentAmount: record(() => Amount),
  paymentsMade: number,
  prodSuppNumber: text,
  programCurrency: record(() => Currency),
  programFrequency: number,
  programTerm: number,
  relationManager: text,
  startOfProgram: text,
  totalAmountPaid: record(() => Amount),
  transactionBranch: text,
  transactions: list(record(() => TakafulTransactionsRest)),
  transcationUser: text,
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
export const TopUpObjectEnums = enums({
  ...operationChoices,
});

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
