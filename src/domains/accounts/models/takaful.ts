/*
 * Declares the takaful account and its detailed view with a list of transactions. The account
 * spreads the shared account fields, while the detailed view stands alone and refers to its
 * account by a text accountId.
 */
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { enums, list, model, number, record, text } from '@framework/models/model';
import { Account, AccountEnums } from './account';

/**
 * paymentsMade is text here but a number in TakafulDetailsWithTransactions, so the two need
 * converting before they are compared.
 */
export class TakafulAccount extends model('TakafulAccount', {
  ...Account.fields,
  branchId: text,
  contractId: text,
  lastPaymentDate: text,
  paymentAmount: record(() => Amount),
  paymentsMade: text,
}) {}

/**
 * Takes the Status list from AccountEnums instead of repeating it, so a new account status appears
 * here too.
 */
export const TakafulAccountEnums = enums({
  Status: AccountEnums.Status,
});

/**
 * TakafulTransactionsRest comes later, hence the arrow function inside the list. The key
 * transcationUser must be used as spelled.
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

export class TakafulTransactionsRest extends model('TakafulTransactionsRest', {
  amount: record(() => Amount),
  date: text,
  referenceNumber: text,
}) {}
