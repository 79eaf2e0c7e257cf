/*
 * Declares the data around an account as models: bank lookups, details, movements, statements,
 * transfer searches and change requests. Each class extends what `model` builds from a table of
 * fields, and that table is available again as `fields`, which lets one model take over another's.
 * Nested models are given as functions, because some of them are declared further down and don't
 * exist yet when the outer table is built. Dates are text throughout, and some amounts are
 * `Amount` records while others are bare numbers or text.
 */
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { Account, AccountEnums } from './account';

export class AccountBankRequest extends model('AccountBankRequest', {
  bankType: text,
  iban: text,
}) {}

export const AccountBankRequestEnums = enums({
  BankType: ['BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'SENDORA', 'P2P', 'IPS'],
});

/**
 * Has the fields of `AccountBankRequest`, but with the IBAN marked as encrypted. The two tables
 * are written out separately, so a new field has to be added to both.
 */
export class AccountBankEncryptedRequest extends model('AccountBankEncryptedRequest', {
  bankType: text,
  iban: encrypted(text),
}) {}

/**
 * Takes over the list from above, so both requests accept the same bank types.
 */
export const AccountBankEncryptedRequestEnums = enums({
  BankType: AccountBankRequestEnums.BankType,
});

export class AccountBankInfo extends model('AccountBankInfo', {
  accountNumber: text,
  addKvbBeneficiary: boolean,
  bankName: text,
  localBankCode: text,
  message: text,
}) {}

/**
 * Spreads the fields of `Account`, which must therefore be loaded before this module runs. A field
 * listed below the spread would replace one of the same name.
 */
export class AccountDetail extends model('AccountDetail', {
  ...Account.fields,
  accountCreatedDate: text,
  balanceSAR: record(() => Amount),
  creditReturnDate: text,
  heldFunds: record(() => Amount),
  maxBalance: record(() => Amount),
  minBalance: record(() => Amount),
  overdraftLimits: record(() => Amount),
  profitRate: number,
  returnsAccrued: record(() => Amount),
}) {}

/**
 * The same values as for `Account`, so a status can be compared across both models.
 */
export const AccountDetailEnums = enums({
  Status: AccountEnums.Status,
});

export class AccountEStatements extends model('AccountEStatements', {
  cacheIndex: number,
  fromDate: text,
  monthDesc: text,
  statementDate: text,
  statementId: text,
  toDate: text,
}) {}

/**
 * The rows are in `data`; totals, holder and paging stand beside them.
 * `AccountTransactionDetailsType` and the others follow later, and naming them without the arrow
 * functions would throw while the module loads.
 */
export class AccountNewStatement extends model('AccountNewStatement', {
  data: list(record(() => AccountTransactionDetailsType)),
  footer: record(() => FooterType),
  header: record(() => HeaderType),
  pagingParams: record(() => PagingParamsType),
}) {}

/**
 * `amount` and `balance` are `Amount` records, but `cancellationFeeAmount` is text. `category` is
 * a number here and text in `UpdateAccountTransactionDetailRequest`.
 */
export class AccountTransaction extends model('AccountTransaction', {
  accountHolder: text,
  accountHolderName: text,
  additionalInfo: text,
  alreadyCancelledOrNotCancellable: boolean,
  amount: record(() => Amount),
  atmMachineId: text,
  balance: record(() => Amount),
  branch: text,
  cancellationDate: text,
  cancellationFeeAmount: text,
  category: number,
  channelId: text,
  currency: record(() => Currency),
  formattedProcessingDate: text,
  hasComplaints: boolean,
  hideExtraDescription: boolean,
  id: number,
  journalId: text,
  orderDate: text,
  paymenentStatus: text,
  paymentCancellationFlag: text,
  postingDate: text,
  processingDate: text,
  promoCode: text,
  sariecanellableCandidate: boolean,
  swiftcanellableCandidate: boolean,
  transactionAccount: text,
  transactionCode: text,
  transactionCodeDescription: text,
  transactionDescription: text,
  transactionDescription4: text,
  transactionExtraDescription: text,
  transactionType: text,
  uti: text,
  valueDate: text,
}) {}

/**
 * A row of a statement, not interchangeable with `AccountTransaction`: it has no category or
 * currency field, and its kind is in `txnsType` instead of `transactionType`.
 */
export class AccountTransactionDetailsType extends model('AccountTransactionDetailsType', {
  amount: record(() => Amount),
  balance: record(() => Amount),
  creditBal: record(() => Amount),
  debitBal: record(() => Amount),
  hasComplaints: boolean,
  id: number,
  journalId: text,
  postingDate: text,
  processingDate: text,
  promoCode: text,
  time: text,
  transactionCode: text,
  transactionDescription: text,
  txnsType: text,
  uti: text,
}) {}

/**
 * Each total comes as text and as a number; calculate with the `Amt` fields. `moreTxnsFlag` is a
 * number, whereas `moreTrxnFlag` in `PagingParamsType` is a boolean, so a comparison with true
 * fits only the latter.
 */
export class FooterType extends model('FooterType', {
  moreTxnsFlag: number,
  numberOfTxns: number,
  totalCred: text,
  totalCredAmt: number,
  totalDeb: text,
  totalDebAmt: number,
}) {}

/**
 * The balances are bare numbers. Their currency is in separate fields, so the two have to be shown
 * together.
 */
export class HeaderType extends model('HeaderType', {
  acctNum: text,
  branchCode: text,
  branchName: text,
  currBalance: number,
  currency: text,
  currencyCode: text,
  currencyDescription: text,
  custAddr1: text,
  custAddr2: text,
  custAddr3: text,
  custAddr4: text,
  custName: text,
  custNum: text,
  fromDate: text,
  fromHijriDate: text,
  holdBalance: number,
  ibanNumber: text,
  postCode: text,
  prodType: text,
  title: text,
  toDate: text,
  toHijriDate: text,
}) {}

/**
 * Lists its own fields instead of spreading those of `Account`, so additions there don't arrive
 * here.
 */
export class ZIvevoAccount extends model('ZIvevoAccount', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  primary: boolean,
}) {}

export class ZIvevoAccountTransaction extends model('ZIvevoAccountTransaction', {
  amount: record(() => Amount),
  id: number,
  processingDate: text,
  transactionDescription: text,
}) {}

export class InvoicesDetails extends model('InvoicesDetails', {
  invoiceDate: text,
  invoiceNumber: text,
  month: text,
  monthDesc: text,
  year: text,
}) {}

export class KeyNumberResponse extends model('KeyNumberResponse', {
  key: text,
  number: number,
}) {}

/**
 * `chequeCount` is text: adding 1 to '25' gives '251' unless it is converted first.
 */
export class OrderChequeBookStatus extends model('OrderChequeBookStatus', {
  autoReorder: text,
  branch: text,
  cacheId: number,
  chequeCount: text,
  formattedOrderDate: text,
  from: text,
  orderDate: text,
  pickUp: text,
  status: text,
  to: text,
  type: text,
}) {}

export class PagingParamsType extends model('PagingParamsType', {
  endBal: number,
  lastRecNo: text,
  moreTrxnFlag: boolean,
  prevNextInd: text,
  startRecNo: text,
  strtBal: number,
}) {}

/**
 * Limits the time by two dates, where the search by period names a `period` instead. The other
 * filters are the same in both and have to be kept in step by hand.
 */
export class SearchAccountTransfersHistoryByDateRequest extends model('SearchAccountTransfersHistoryByDateRequest', {
  amountFrom: number,
  amountTo: number,
  beneficiaryId: text,
  beneficiaryType: text,
  dateFrom: text,
  dateTo: text,
  inOut: text,
  transactionType: text,
}) {}

/**
 * Spreads the fields of the search, so a filter added there applies to the PDF as well and both
 * can cover the same transfers.
 */
export class SearchAccountTransfersHistoryByDatePdfRequest extends model('SearchAccountTransfersHistoryByDatePdfRequest', {
  ...SearchAccountTransfersHistoryByDateRequest.fields,
}) {}

export class SearchAccountTransfersHistoryByPeriodRequest extends model('SearchAccountTransfersHistoryByPeriodRequest', {
  amountFrom: number,
  amountTo: number,
  beneficiaryId: text,
  beneficiaryType: text,
  inOut: text,
  period: text,
  transactionType: text,
}) {}

/**
 * Follows its search in the same way, `period` included.
 */
export class SearchAccountTransfersHistoryByPeriodPdfRequest extends model('SearchAccountTransfersHistoryByPeriodPdfRequest', {
  ...SearchAccountTransfersHistoryByPeriodRequest.fields,
}) {}

export class TrackSwiftGPIPaymentRequestDTO extends model('TrackSwiftGPIPaymentRequestDTO', {
  accountId: text,
  currency: text,
  gpiReference: text,
  transInitDate: text,
  transUTIReference: text,
}) {}

/**
 * `AccountsFacade` fills `accountType` with the category of the account's type, and later looks
 * for an account with this `id` and `newNickname` to see whether the change went through.
 */
export class UpdateAccountNicknameRequest extends model('UpdateAccountNicknameRequest', {
  accountNumber: text,
  accountType: text,
  hidden: boolean,
  id: number,
  newNickname: text,
}) {}

/**
 * `accountId` and `category` are text, so a category of 5 from an `AccountTransaction` has to be
 * passed as '5'.
 */
export class UpdateAccountTransactionDetailRequest extends model('UpdateAccountTransactionDetailRequest', {
  accountId: text,
  category: text,
  customizedDescription: text,
  journalId: text,
  postingDate: text,
  processingDate: text,
}) {}
