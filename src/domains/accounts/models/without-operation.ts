/*
 * Declares record shapes for accounts, vehicle leasing, loans, top-ups, funds, share offers and
 * takaful, without behaviour of its own. Larger records are built in two ways: by spreading
 * another model's fields, which copies them at load time and requires that model to be defined
 * already, and by nesting through arrow functions, which lets a class point to one declared later.
 * Several names are also declared in sibling modules as separate classes, so the import path
 * decides which one a caller gets. The Enums constants mostly share operationChoices, or take
 * their statuses from AccountEnums.
 */
import { boolean, bytes, enums, list, model, number, record, text } from '@framework/models/model';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CardDetail, LocalTime } from '@domains/cards/models/cards';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Currency } from '@domains/common/models/currency';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsAndConditionsResponse } from '@domains/common/models/terms';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { ComplaintUpdateRequest } from '@domains/settings/models/complaints';
import { ComplaintsRequestTransaction } from '@domains/settings/models/complaints-registration';
import { Account, AccountEnums } from './account';
import { AccountType } from './account-type';
import { AccountDetail } from './accounts';

// Records of the bank that no operation sends or answers.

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
/**
 * An alias of the shared choices object, as are the other constants set directly to
 * operationChoices; mutating one would change them all.
 */
export const OwnTransRestEnums = operationChoices;

/**
 * The drivers list holds KeyDescriptionResponse entries, whereas the single driver is a full
 * DriverDetailRest. Full driver records in list form are found under alAssetDetails.
 */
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

/**
 * All values are text except kvbVatAmount, so daysPastDue must be converted before a numeric
 * comparison; AutoLeasingAccountDetails declares the same key as a number.
 */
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

/**
 * Ties one asset to its drivers, vehicles and a single insurance record. The three nested classes
 * are all declared further down, so their arrow functions cannot be replaced by direct references.
 */
export class AlAssetDetailRest extends model('AlAssetDetailRest', {
  accountNumber: text,
  assetId: text,
  assetStatus: text,
  drivers: list(record(() => DriverDetailRest)),
  insurance: record(() => InsuranceDetailRest),
  vehicles: list(record(() => VehicleDetailsRest)),
}) {}

/**
 * Takes two different account shapes: currentAccount is a plain Account, while loanAccount is a
 * LoanAccount with its loanType. The settlement, markup and total amounts are stored separately
 * and not computed here.
 */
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

/**
 * Nested in TopUpObject as approveApplication; its errorMW is a text field, separate from status,
 * so read both when handling a result.
 */
export class ApproveApplication extends model('ApproveApplication', {
  errorMW: text,
  newLoanAccount: text,
  status: text,
}) {}

/**
 * The fee has its own feeJournalId, separate from the journalId of the request. As in
 * AddRemoveDriverRest, drivers holds key and description entries, while driver carries the full
 * details.
 */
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

/**
 * imageData and imageRawData are two separate byte fields, described by the text fields for
 * extension, original file name and authorization type. The record id and templateId are also
 * distinct numbers.
 */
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

/**
 * Wraps a template together with document data. Three numeric identifiers meet here: id, docId and
 * the template's own id, so take care which one is passed on. servFee and netPayable are plain
 * numbers, not Amount records.
 */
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

/**
 * Driver data is flattened into this request instead of nested as a DriverDetailRest, so a chosen
 * driver has to be copied field by field. The key names differ too: driverMobile here is
 * driverMobileNumber there, and driverIdExpiryDate is idExpiryDate.
 */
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

/**
 * Adds lease figures to the copied account fields; any key here that also exists in Account
 * replaces the account's definition. The percentages and daysPastDue are numbers, but
 * remainingInstallments is text. Keys such as balanceRemainning and ballonPayment must be used as
 * spelled.
 */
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
/**
 * Exposes only the status choices, since the leasing fields added above have no choice list here.
 */
export const AutoLeasingAccountDetailsEnums = enums({
  Status: AccountEnums.Status,
});

/**
 * The two sides differ in type: accountFrom is a plain Account and accountTo a leasing account
 * with its instalment and settlement figures. Swapping them would lose those figures.
 */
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

/**
 * One instance describes a single branch; CollectingGoldTransaction wraps it in a list to hold
 * several. Name, address and city have a general form plus Arabic and English forms, whereas
 * region has just the two language forms.
 */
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

/**
 * Money, rates and terms are text, while the discounts and rebates are numbers. The step-up and
 * step-down plans use six numbered EMI and Term fields each instead of lists: stepUpEMI2 goes with
 * stepUpTerm2, so code that walks a plan must keep the suffixes together.
 */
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

/**
 * accountCacheId is a number and accountId a text, so they are not interchangeable. Book type,
 * reissuance and receiving branch each keep a code field and a description field, which should be
 * updated together. The count nBooks is text.
 */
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

/**
 * FeeType and BranchList refer to the classes declared in this module, not to the ones imported by
 * investments.ts. The tax appears twice, as vat here and as vat inside fee, and the model does not
 * keep them equal.
 */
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
export const CollectingGoldTransactionEnums = operationChoices;

/**
 * Used by ApplyEarlySettlementRequest for its complaint, whereas OwnTransRest uses
 * ComplaintsRequestTransaction under the same key, so code handling complaint must know which
 * model it came from.
 */
export class ComplaintRequestStatus extends model('ComplaintRequestStatus', {
  reference: text,
  status: text,
  statusDescription: text,
}) {}

/**
 * Flags such as ekycFlag and yakeenFlag are text, not booleans, so a truth test would accept any
 * non-empty string, including one that means no. The address is a nested record, and dependents is
 * the one number.
 */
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

/**
 * Mixes real booleans with text flags: available and saudiPostResponse can be tested directly, but
 * customerConsentFlag and nationalAddressFlag need a string comparison. maxAttempts is a boolean,
 * not a count. The L2 keys hold second forms of city, district and street.
 */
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

/**
 * Holds three salary entries as numbered fields; the shared suffix links a date to its amount, as
 * in salaryDate2 and salaryAmount2. The amounts are plain numbers, so no currency comes with them.
 */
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

/**
 * Carries a numeric id, a numeric index and a text objectId, which are separate references.
 * pageCount is text although version is a number, so convert it before counting pages.
 */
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

/**
 * The numeric id is the record's own field, while driverId is text like the driverId in
 * AuthDriveRest and AddRemoveDriverRest. Match on the text one when looking up a selected driver.
 */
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

/**
 * Adds nothing to the fields of OwnTransRest but registers them under its own model name, so the
 * two remain distinct classes with the same shape.
 */
export class EarlySettlementRest extends model('EarlySettlementRest', {
  ...OwnTransRest.fields,
}) {}
export const EarlySettlementRestEnums = operationChoices;

/**
 * Holds the fee with and without VAT next to the VAT itself. The model does not calculate any of
 * them, so whoever fills it must keep the three amounts consistent.
 */
export class FeeType extends model('FeeType', {
  fee: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  taxRate: text,
  vat: record(() => Amount),
}) {}

/**
 * Serves both AuthDriveRest and RequestAuthorizationLetterRequest. Its keys differ from FeeType:
 * the VAT is kvbVatAmount and the sum is totalAmount, so one cannot stand in for the other.
 */
export class FetchFeeRest extends model('FetchFeeRest', {
  kvbTaxCode: text,
  kvbVatAmount: record(() => Amount),
  taxCode: text,
  taxRate: text,
  totalAmount: record(() => Amount),
  typeOfIncome: text,
}) {}

/**
 * Combines the applicant's expenses, the requested loan and the switches for what the screen
 * shows. Several switches come in pairs, such as showMaxAllowed and showMaxAllowedNewPf, so a
 * change to one flow should set the matching key. Core expenses are kept as declared, computed and
 * final fields, and nothing here picks between them.
 */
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

/**
 * Read by SubscribedFundBalance at load time, so it must be declared first. The balance and
 * balanceSAR are independent Amount records; no conversion between them happens here.
 */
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

/**
 * Each kind of order has its own status key, such as redStatus, subStatus and swiStatus, besides
 * the general status. These are text without a choice list in this module, so their accepted
 * values are not stated here.
 */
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

/**
 * Block, minimum and unit values are Amount records, and so is units. Code that reads units as a
 * number, as it can with FundBalanceProfileRest, would get a record instead.
 */
export class FundsDetails extends model('FundsDetails', {
  blockAmnt: record(() => Amount),
  currencyCode: record(() => Currency),
  fundId: text,
  glAccountId: text,
  minRedemption: record(() => Amount),
  minSwitch: record(() => Amount),
  minVelmora: record(() => Amount),
  minimumBalance: record(() => Amount),
  minimumISubscription: record(() => Amount),
  minimumSubscription: record(() => Amount),
  name: text,
  subStatus: text,
  unitPrice: record(() => Amount),
  units: record(() => Amount),
}) {}

/**
 * Keeps two codes, code and codeGCC, plus a text id. Code using the country nested in
 * AutoLeaseGccCountryIssueDrivingAuth has to choose among the three keys.
 */
export class GccCountry extends model('GccCountry', {
  code: text,
  codeGCC: text,
  id: text,
  name: text,
  nameArabic: text,
}) {}

/**
 * TopUpObject collects these in its documents list. The default name stands beside the Arabic and
 * English ones as a field of its own, with no fallback between them built in.
 */
export class GenerateDocument extends model('GenerateDocument', {
  dmsReferenceId: text,
  documentCode: text,
  documentNameArabic: text,
  documentNameDefault: text,
  documentNameEnglish: text,
}) {}

/**
 * Holds the policy of an AlAssetDetailRest. The company name and telephone also exist on
 * VehicleDetailsRest, so an update to one record does not change the other.
 */
export class InsuranceDetailRest extends model('InsuranceDetailRest', {
  insuranceCompany: text,
  insuranceCompanyCode: text,
  insuranceCompanyTelephone: text,
  insurancePolicyExpiryDate: text,
  insurancePolicyNumber: text,
}) {}

/**
 * Nests the fund and subscription records whole, so the request carries copies of their fields
 * rather than identifiers to look up. subscriptionIdx is a separate number, and the converted,
 * deducted and total amounts are each stored.
 */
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
export const InvestmentVelmoraRequestEnums = operationChoices;

/**
 * Defined before IpoCapitalIncreaseTransaction because that model spreads its fields immediately.
 * Acceptance of the terms is a plain boolean that the model does not require to be true.
 */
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
export const IpoCompanySubscriptionTransactionEnums = operationChoices;

/**
 * Inherits the operation fields indirectly through the subscription's field list, which is why it
 * does not spread operation again.
 */
export class IpoCapitalIncreaseTransaction extends model('IpoCapitalIncreaseTransaction', {
  ...IpoCompanySubscriptionTransaction.fields,
  selectedBiddingPrice: text,
}) {}
export const IpoCapitalIncreaseTransactionEnums = operationChoices;

/**
 * showBiddingPrices is a separate switch from the nine price fields, so the presence of a price
 * does not turn it on. The display flag is independent of both.
 */
export class IpoCompanyInfoResponse extends model('IpoCompanyInfoResponse', {
  amountShare: record(() => Amount),
  biddingPrice1: record(() => Amount),
  biddingPrice2: record(() => Amount),
  biddingPrice3: record(() => Amount),
  biddingPrice4: record(() => Amount),
  biddingPrice5: record(() => Amount),
  biddingPrice6: record(() => Amount),
  biddingPrice7: record(() => Amount),
  biddingPrice8: record(() => Amount),
  biddingPrice9: record(() => Amount),
  companyId: text,
  display: boolean,
  endDate: text,
  faqUrl: text,
  index: number,
  logoUrl: text,
  maximumShareNumber: text,
  minimumShareNumber: text,
  multiShare: text,
  name: text,
  shortName: text,
  showBiddingPrices: boolean,
  startDate: text,
  termsAndConditions: text,
}) {}

/**
 * Describes a holding rather than an offer: it has a quantity and a current value, but no dates or
 * bidding prices. The portfolio number is numeric here and text in the fund models.
 */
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

/**
 * The applicant's name is kept in parts, as fullName and as names, all text and none derived from
 * another. zipCode is a number, unlike in IpoInquiryNoRegisterResponse.
 */
export class IpoInquiryNewResponse extends model('IpoInquiryNewResponse', {
  address1: text,
  address2: text,
  bankCode: number,
  cif: text,
  city: text,
  country: text,
  dateBirth: text,
  familyName: text,
  fatherName: text,
  firstName: text,
  fullName: text,
  gender: text,
  grandFatherName: text,
  names: text,
  nin: text,
  ninType: text,
  noOfSubscriber: number,
  phone: text,
  poBox: number,
  subsCat: number,
  zipCode: number,
}) {}
export const IpoInquiryNewResponseEnums = enums({
  Gender: ['M', 'F'],
});

/**
 * Names arrive in the single text field customerNames, so code that needs first and family names
 * separately cannot read them from this shape.
 */
export class IpoInquiryNoRegisterResponse extends model('IpoInquiryNoRegisterResponse', {
  address1: text,
  address2: text,
  cif: text,
  city: text,
  clientType: text,
  country: text,
  customerNames: text,
  gender: text,
  ipoType: text,
  nin: text,
  ninType: text,
  noOfShares: number,
  noOfSubscriber: number,
  phone: text,
  poBox: number,
  sharesSubscribe: number,
  zipCode: text,
}) {}

/**
 * fullName points to the StringBuilder declared in this module, which has no fields, so the nested
 * record offers no declared text to read; use name or the separate name parts instead.
 */
export class IpoInquiryRegisterResponse extends model('IpoInquiryRegisterResponse', {
  addShares: number,
  applNo: text,
  banckAcc: text,
  bankCode: number,
  biddingPrice: record(() => Amount),
  branchCode: text,
  cif: text,
  datePaid: text,
  familyName: text,
  fatherName: text,
  firstName: text,
  fullName: record(() => StringBuilder),
  grandFatherName: text,
  grandGFatherName: text,
  holdingShare: text,
  name: text,
  nin: text,
  ninType: text,
  noOfShares: number,
  noOfSubscriber: number,
  sharesReqElegible: text,
  sharesSubscribe: number,
  totalShares: number,
  totalValue: record(() => Amount),
}) {}

/**
 * Has no share count or total amount, unlike the subscription transaction. companyIndex is text,
 * while index on the company record is a number.
 */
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
export const IpoSellingCompanyTransactionEnums = operationChoices;

/**
 * Sits between OwnTransRest and IstemaraRest in a chain of spreads, so the three must keep this
 * order. Its errors field is a list of plain strings.
 */
export class SpareKeyRest extends model('SpareKeyRest', {
  ...OwnTransRest.fields,
  address: text,
  branch: text,
  deliveryMethod: text,
  errors: list(text),
  plateNumber: text,
}) {}
export const SpareKeyRestEnums = operationChoices;

/**
 * Receives the delivery fields and plateNumber from SpareKeyRest, and the transaction fields that
 * model had already copied from OwnTransRest. It adds only card and account details of its own.
 */
export class IstemaraRest extends model('IstemaraRest', {
  ...SpareKeyRest.fields,
  alAccDet: text,
  cardDetail: record(() => CardDetail),
}) {}
export const IstemaraRestEnums = operationChoices;

/**
 * Adds only a text loanType to the account fields, and is nested in the settlement, authorization
 * letter and top-up models, so a change here affects all three.
 */
export class LoanAccount extends model('LoanAccount', {
  ...Account.fields,
  loanType: text,
}) {}
/**
 * LoanType belongs to the text loanType of LoanAccount. It does not fit LoanAccountDetail, where
 * loanType is a number.
 */
export const LoanAccountEnums = enums({
  LoanType: ['UNKNOWN', 'RESIDENTIAL_FINANCE', 'PERSONAL_FINANCE', 'AUTO_LEASE'],
  Status: AccountEnums.Status,
});

/**
 * The loanType here is numeric, as is loanCategory, while category is a separate text. Because the
 * account fields are spread first, these definitions win over any account key of the same name.
 * interestRate is a number and profitAmount an Amount.
 */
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

/**
 * A flat text record nested in RequestAuthorizationLetterRequest as loanAuthDetails. It names the
 * accounts by number, whereas the request also carries the complete account records, so the two
 * must describe the same loan.
 */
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

/**
 * buyingPower and nav are plain numbers, yet amount and minimumSubscription are Amount records, so
 * a comparison must first take the numeric value out of the record.
 */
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

/**
 * Keeps what was ordered apart from what was executed: amount beside executionAmount, and
 * orderDate beside executionDate. Fees and VAT of the execution are further Amount records, not
 * included by any calculation here.
 */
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

/**
 * The type and orderType fields are separate texts, so setting one leaves the other alone.
 * availableBalance and availableQtty are numbers to compare with, and minBalanceRemaining is a
 * number although minAmount is an Amount.
 */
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
export const MutualFundOrderCmdEnums = operationChoices;

/**
 * Has no field for the execution figures of MutualFundOrder, and calls its reason fields
 * cancellationReasonCode and cancellationReasonDescription instead of reason.
 */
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
export const MutualFundPendingOrderCancellationCmdEnums = operationChoices;

/**
 * Trade date and value date are two text fields with no ordering check. fundId is text like the
 * one in FundsDetails, not the numeric id of Funds.
 */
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
export const OpenNewInvestmentAccountCmdEnums = operationChoices;

/**
 * Every field is text, including counts and money. FinancialTopUpRestDomainCmd declares
 * housingRent as an Amount and numberOfDependents as a number, so values moved from a pending
 * application into that model have to be parsed first.
 */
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

/**
 * Nests a list of campaign offers beside the main price. Shared keys change type between the
 * levels: principalAmount and adminFee are Amount records here but text inside a campaign.
 * profitRate and tenorPeriod are text at this level as well. The errorMessage field travels in the
 * same record as the figures.
 */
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

/**
 * Gathers the template, fee, both accounts, the property and the accepted terms version in one
 * request. documentId is text while letterIndex is a number. The journal of the fee deduction has
 * its own key, journalIdFeeDeduction.
 */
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

/**
 * Describes a property, not a vehicle, and so shares little beyond assetStatus with
 * AlAssetDetailRest. The request above can refer to it early because its lookup is delayed.
 */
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

/**
 * commodityValue and outstandingAmount are numbers, but commodityUnits is text, so multiplying
 * units by a value needs a conversion. resellIndicator and topupFlag are text as well and should
 * be compared, not tested for truth.
 */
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

/**
 * Nests the commodity description whole and adds an action, whose choices are listed in the
 * constant that follows.
 */
export class SellingCommodityTransaction extends model('SellingCommodityTransaction', {
  ...operation,
  action: text,
  journalId: text,
  sellingCommodityDescription: record(() => SellingCommodityDescription),
  type: text,
}) {}
/**
 * Builds a new set from the shared choices and adds Action. Since Action comes after the spread,
 * it would replace a shared entry of the same name; the shared object itself stays unchanged.
 */
export const SellingCommodityTransactionEnums = enums({
  ...operationChoices,
  Action: ['SELL', 'RECEIVE'],
});

/**
 * Declares an empty field list, so the model keeps the nested position of fullName in
 * IpoInquiryRegisterResponse without describing any content.
 */
export class StringBuilder extends model('StringBuilder', {}) {}

/**
 * hidden is a boolean on the account side and does not affect the fund's own status fields.
 * accountType is a nested record, while accountStatus is text with its choices below.
 */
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
/**
 * Points at the account status list, so the fund balance and the account models cannot drift apart
 * in their statuses.
 */
export const SubscribedFundBalanceEnums = enums({
  AccountStatus: AccountEnums.Status,
});

/**
 * Leaves the account fields as they are unless a key below repeats one, and adds the contract and
 * payment data. lastPaymentDate is text, so date comparisons depend on its format.
 */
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

/**
 * Term, frequency and payments made are numbers, and the start, end and next payment dates are
 * text. actualStartDate is kept apart from startOfProgram, and paymentAmount apart from
 * totalAmountPaid; none is calculated from another or from the transactions list.
 */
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

/**
 * Has no identifier other than a text referenceNumber, and no link back to its contract, so a
 * transaction taken out of its list loses that connection.
 */
export class TakafulTransactionsRest extends model('TakafulTransactionsRest', {
  amount: record(() => Amount),
  date: text,
  referenceNumber: text,
}) {}

/**
 * Puts the allowed range, the settlement amount and the pricing together. The limits are only
 * stored; checking that a requested amount lies between minimumAmount and maxAmount is up to the
 * caller.
 */
export class TopUpDetails extends model('TopUpDetails', {
  maxAmount: record(() => Amount),
  minimumAmount: record(() => Amount),
  pricingDetails: record(() => PricingDetails),
  settlementAmount: record(() => Amount),
}) {}

/**
 * Holds the whole state of a top-up: details contains the limits and pricing,
 * financialTopUpRestDomainCmd the input, and pendingApplicationTopUp an application already
 * present. Some input keys, such as housingRent and numberOfDependents, exist both here and in the
 * nested command, so they can differ. The operation key is an ordinary text field, separate from
 * the spread object of that name. selectedAccounts lists numbers, while selectedAccount is a full
 * LoanAccount. Three separate keys hold terms versions: general, promissory note and Simah.
 */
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
/**
 * Covers only the shared operation choices; status, topupType and typeOfResidency in the model
 * have no list here.
 */
export const TopUpObjectEnums = operationChoices;

/**
 * Reached from AlAssetDetailRest as a list and from AutoLeaseGccCountryIssueDrivingAuth as a
 * single vehicle. plateNumber and plateNumberAr are separate texts, so a search by plate must use
 * the matching one.
 */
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

/**
 * The dates, the priorities and autoChaseDays are text, whereas pmtPercentage and index are
 * numbers. Transfer amount and application fee are separate Amount records, with no total field.
 */
export class VelmoraSubscriptionResponse extends model('VelmoraSubscriptionResponse', {
  acceptRiskflag: boolean,
  acceptfundflag: boolean,
  accountNumber: text,
  amtToXfer: record(() => Amount),
  autoChaseDays: text,
  bankID: text,
  calendar: text,
  channelcode: text,
  endDate: text,
  fill: text,
  fromAcctNumComments: text,
  functionOpt: text,
  index: number,
  orderDate: text,
  ownerIndCode: text,
  pmtPercentage: number,
  pmtType: text,
  postingFreqCode: text,
  priorityFrom: text,
  priorityTo: text,
  pymtPurpose: text,
  recordForFNSUse: text,
  refNum: text,
  soAcctNum: text,
  standingOrdTypeCode: text,
  startOrNextDt: text,
  systemIdentifier: text,
  toAcctCurCode: text,
  velmoraAppFee: record(() => Amount),
}) {}

/**
 * Keeps opening and closing balances with their own text dates, plus a separate pendingAmount. The
 * balances are not checked against each other. The account is nested whole, yet ibanNumber and
 * customerName are also stored directly, so both places need filling consistently.
 */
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
