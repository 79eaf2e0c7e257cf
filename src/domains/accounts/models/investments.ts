/*
 * Declares the data shapes for funds, fund orders, portfolios, time deposits and gold collection,
 * with no logic beyond their field lists. Models that carry an operation spread the shared
 * operation fields and export operationChoices under an Enums name of their own. Nested models are
 * wrapped in arrow functions, so a class may point to one declared further down, while a spread of
 * another model's fields is read at load time and needs that model above it. Dates are text, and
 * money is either an Amount record or a plain number, so check the field type before doing
 * arithmetic.
 */
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Currency } from '@domains/common/models/currency';
import { operation, operationChoices } from '@domains/common/models/operation';
import { LocalTime } from '@domains/common/models/server-values';
import { TermsAndConditionsResponse } from '@domains/common/models/terms';
import { ComplaintUpdateRequest } from '@domains/settings/models/complaints';
import { ComplaintsRequestTransaction } from '@domains/settings/models/complaints-registration';
import { FeeType } from '@domains/transfers/models/fee-inquiry';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { AccountEnums } from './account';
import { AccountDetail } from './account-details';
import { AccountType } from './account-type';
import { BranchList } from './branch-services';
import { NewPortfolioCashAccRest } from './new-portfolio-cash-acc-rest';

/**
 * The operation fields are spread first, so a key listed below them, such as type or status, wins
 * if both declare it.
 */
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
 * This is the same object as operationChoices, not a copy, so a change made through one name shows
 * under the others.
 */
export const OwnTransRestEnums = operationChoices;

/**
 * VAT can be reached both as vat here and as vat inside the fee record on models that carry it;
 * the Formatted fields are text for display and hold no Amount.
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
 * SubscribedFundBalance copies these fields, so a field added or retyped here changes that model
 * too. Note that nav, units and buyingPower are plain numbers, while unitPrice and the balances
 * are Amount records.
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
 * The id is a number here, whereas FundsDetails has a text fundId, so comparing the two needs a
 * conversion. The keys subCutOffTime and sucCutOffTime are two separate fields.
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
 * Despite its name, currencyCode holds a Currency record, and units is an Amount rather than the
 * number used in FundBalanceProfileRest. minimumISubscription and minimumSubscription are distinct
 * fields.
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
 * VelmoraSubscriptionResponse is declared further down, so the arrow function is required: naming
 * the class directly would read it before it is initialised and fail at load.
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
 * Carries both a text code and a numeric fundCode, which cannot be swapped for one another.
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
 * Only executionTime is a LocalTime record; orderTime and the dates are text. The currency is also
 * text here, unlike the Currency record in MutualFund.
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
 * The limits travel with the order: riskWaivers sits beside maxRiskWaivers, and amount beside
 * minAmount. Nothing in the declaration compares them or links fullRedemption to amount, so such
 * rules belong to the code that uses the model.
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
 * Refers to the order through a text orderNumber and keeps the cancellation reason as a code plus
 * its description.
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
 * The source account is given by a numeric accountIndex, while newAccNum is text;
 * crossCurrencyDeal nests a whole record rather than a reference to one.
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
 * Copies the field list of FundBalanceProfileRest without extending the class, so an instance of
 * this model is not an instance of that one. The copied balance and the added accountBalance
 * remain separate fields.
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
 * The key is AccountStatus, to go with the accountStatus field, but the choices are those of the
 * account Status.
 */
export const SubscribedFundBalanceEnums = enums({
  AccountStatus: AccountEnums.Status,
});

/**
 * Shared by InvestmentVelmoraRequest and InvestmentVelmoraInformation, so a change here reaches
 * both. The casing of acceptRiskflag and acceptfundflag differs, and code must use each key
 * exactly as written.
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

export class ClientRiskOfInvestmentsInEnglish extends model('ClientRiskOfInvestmentsInEnglish', {
  riskDescriptionInEnglish: text,
}) {}

/**
 * The amount is an Amount record, but unitPrice is a plain number and so carries no currency of
 * its own.
 */
export class FundTransactions extends model('FundTransactions', {
  acuUnits: number,
  amount: record(() => Amount),
  date: text,
  description: text,
  status: text,
  type: text,
  unitPrice: number,
  units: number,
}) {}

/**
 * Has the fields of InvestmentVelmoraRequest apart from the operation spread, performedAtDate,
 * referenceNumber and type.
 */
export class InvestmentVelmoraInformation extends model('InvestmentVelmoraInformation', {
  accountDetail: record(() => AccountDetail),
  convertedTotalAmount: record(() => Amount),
  deductionAmount: record(() => Amount),
  fundsDetails: record(() => FundsDetails),
  subscriptionIdx: number,
  totalAmount: record(() => Amount),
  velmoraSubResponse: record(() => VelmoraSubscriptionResponse),
}) {}

/**
 * NewPortfolioDetailsRest starts from this field list, so this class must stay above it.
 */
export class PortfolioDetailsRest extends model('PortfolioDetailsRest', {
  arabic: text,
  costPrice: record(() => Amount),
  costValue: record(() => Amount),
  english: text,
  lastTradePrice: record(() => Amount),
  quantity: number,
  shareCode: number,
  unrealizedProfit: record(() => Amount),
  value: record(() => Amount),
}) {}

/**
 * The second shareCode replaces the numeric one from the spread because the later key wins; placed
 * before the spread it would be lost. As text, a code such as 0012 keeps its zeros, where a number
 * would give 12.
 */
export class NewPortfolioDetailsRest extends model('NewPortfolioDetailsRest', {
  ...PortfolioDetailsRest.fields,
  shareCode: text,
}) {}

/**
 * Groups several cash accounts and holdings under one portfolioNumber. The details use the variant
 * whose shareCode is text.
 */
export class NewPortfolioRest extends model('NewPortfolioRest', {
  cashAccounts: list(record(() => NewPortfolioCashAccRest)),
  details: list(record(() => NewPortfolioDetailsRest)),
  portfolioNumber: text,
  spaNumber: text,
}) {}

/**
 * Principal, interest and maturity amounts are three independent fields; the model does not derive
 * one from the others.
 */
export class TimeDepositDetails extends model('TimeDepositDetails', {
  amountAtMaturity: record(() => Amount),
  amountInterest: record(() => Amount),
  amountPrincipal: record(() => Amount),
  contractId: text,
  fromDate: text,
  nickName: text,
  toDate: text,
}) {}
