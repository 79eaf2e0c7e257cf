/*
 * Declares the records exchanged about accounts: statements, transfer searches, standing orders
 * and changes to an account. Each class extends model() with a map from field names to field
 * types, and nested records are named through arrow functions. Those are resolved later, so a
 * record may refer to a class declared further down. Spread field maps and reused enum lists are
 * read at once, so their sources have to stand above them.
 */
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { AccountTransactionDetailsType } from '@domains/accounts/models/account-transaction-details-type';
import { HeaderType } from '@domains/accounts/models/header-type';
import { StandingOrders } from '@domains/transfers/models/standing-orders';
import { Amount } from './amount';

export class AccountBankRequest extends model('AccountBankRequest', {
  bankType: text,
  iban: text,
}) {}
export const AccountBankRequestEnums = enums({
  BankType: ['BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'SENDORA', 'P2P', 'IPS'],
});

/**
 * Has the same fields as AccountBankRequest, except that the iban is declared as encrypted. A
 * field added to one isn't carried over to the other.
 */
export class AccountBankEncryptedRequest extends model('AccountBankEncryptedRequest', {
  bankType: text,
  iban: encrypted(text),
}) {}
/**
 * Reuses the list above, so a bank type added there counts for both requests.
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

export class AccountEStatements extends model('AccountEStatements', {
  cacheIndex: number,
  fromDate: text,
  monthDesc: text,
  statementDate: text,
  statementId: text,
  toDate: text,
}) {}

/**
 * FooterType and PagingParamsType are declared below. Without the arrow functions, naming them
 * here would throw while the module loads.
 */
export class AccountNewStatement extends model('AccountNewStatement', {
  data: list(record(() => AccountTransactionDetailsType)),
  footer: record(() => FooterType),
  header: record(() => HeaderType),
  pagingParams: record(() => PagingParamsType),
}) {}

/**
 * Credit and debit totals each come twice, once as text and once as a number.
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
 * The id is a number but the account number is text, which keeps any leading zeros.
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
 * The flag for further transactions is a boolean here but a number in FooterType, and the two are
 * spelled differently, so one can't be copied to the other as it stands.
 */
export class PagingParamsType extends model('PagingParamsType', {
  endBal: number,
  lastRecNo: text,
  moreTrxnFlag: boolean,
  prevNextInd: text,
  startRecNo: text,
  strtBal: number,
}) {}

/**
 * Limits the search by two dates, where the request by period has a single period field; the other
 * fields are the same in both.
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
 * Takes its fields from the search by date, so a filter added there reaches the PDF request too.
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
 * Follows the search by period in the same way, and must stay below it because the fields are read
 * on loading.
 */
export class SearchAccountTransfersHistoryByPeriodPdfRequest extends model('SearchAccountTransfersHistoryByPeriodPdfRequest', {
  ...SearchAccountTransfersHistoryByPeriodRequest.fields,
}) {}

export class StandingOrderFee extends model('StandingOrderFee', {
  feeWithoutVAT: record(() => Amount),
  vatAmount: record(() => Amount),
}) {}

export class StandingOrdersByStatus extends model('StandingOrdersByStatus', {
  active: list(record(() => StandingOrders)),
  inactive: list(record(() => StandingOrders)),
}) {}

/**
 * In the first field the key is the field's name and the value is the imported text type.
 */
export class StandingOrdersFrequency extends model('StandingOrdersFrequency', {
  text: text,
  value: text,
}) {}

export class StandingOrdersPaymentHistory extends model('StandingOrdersPaymentHistory', {
  amount: record(() => Amount),
  postingDate: text,
}) {}

export class TrackSwiftGPIPaymentRequestDTO extends model('TrackSwiftGPIPaymentRequestDTO', {
  accountId: text,
  currency: text,
  gpiReference: text,
  transInitDate: text,
  transUTIReference: text,
}) {}

/**
 * Carries the hidden flag along with the new nickname, while UpdateVisibilityRequest carries that
 * flag alone.
 */
export class UpdateAccountNicknameRequest extends model('UpdateAccountNicknameRequest', {
  accountNumber: text,
  accountType: text,
  hidden: boolean,
  id: number,
  newNickname: text,
}) {}

/**
 * Both dates are text, so nothing in this declaration fixes their format.
 */
export class UpdateAccountTransactionDetailRequest extends model('UpdateAccountTransactionDetailRequest', {
  accountId: text,
  category: text,
  customizedDescription: text,
  journalId: text,
  postingDate: text,
  processingDate: text,
}) {}

export class UpdateVisibilityRequest extends model('UpdateVisibilityRequest', {
  hidden: boolean,
}) {}
