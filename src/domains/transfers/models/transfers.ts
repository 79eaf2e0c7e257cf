/*
 * Declares the models for sending transfers, for listing recent ones and for searching past
 * transactions. Models that are sent as an operation spread the common operation fields, while the
 * lists, search criteria and answers declare just their own. Nested models are passed as
 * functions, so a class can refer to one that is declared further down. Text fields with a fixed
 * set of values have their choices in an Enums constant beside the model.
 */
import { Account } from '@domains/accounts/models/account';
import { InvestmentAccount } from '@domains/accounts/models/investment-account';
import { SadadTransfer } from '@domains/bills/models/sadad-transfer';
import { Amount } from '@domains/common/models/amount';
import { CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { Fee } from '@domains/common/models/fee';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Beneficiary } from './beneficiary';
import { DonationBeneficiary } from './donation-beneficiary';
import { OwnTransfer } from './own-transfer';

/**
 * Moves money from an Account to an InvestmentAccount, so the two sides are different models.
 */
export class CapitalTransfer extends model('CapitalTransfer', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: text,
  instruction1: text,
  instruction2: text,
  investmentAccount: record(() => InvestmentAccount),
  journalId: text,
  purposeReason: text,
  totalAmount: record(() => Amount),
  type: text,
}) {}
/**
 * The same three fee values stand in TransferEnums as well; a new one has to be added to each
 * list.
 */
export const CapitalTransferEnums = enums({
  ...operationChoices,
  Fee: ['TODAY', 'NEXT_DAY', 'STANDARD'],
});

/**
 * Here fee is a Fee record, whereas CapitalTransfer and Transfer keep it as a text with choices.
 * Code that handles several kinds of transfer can't read the field in one way.
 */
export class DonationsTransfer extends model('DonationsTransfer', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  donationBeneficiary: record(() => DonationBeneficiary),
  fee: record(() => Fee),
  journalId: text,
  narration: text,
  purpose: text,
  purposeDescription: text,
  type: text,
}) {}
/**
 * No field of the donation has choices of its own, so the common ones are passed on as they are.
 */
export const DonationsTransferEnums = operationChoices;

/**
 * Describes both accounts and the date as texts, without nested Account records.
 */
export class FinancialTransaction extends model('FinancialTransaction', {
  amount: record(() => Amount),
  beneficiaryAccount: text,
  beneficiaryName: text,
  debitAccount: text,
  referenceNunmber: text,
  succes: boolean,
  transactionDate: text,
  transactionIndex: number,
  transferType: text,
  transferTypeDescription: text,
}) {}

/**
 * A flat line for a list: currency, IBAN and nickname of both sides are texts, and transferIndex
 * is a number that goes with the line.
 */
export class RecentTransfer extends model('RecentTransfer', {
  accountFromCurrency: text,
  accountFromIban: text,
  accountFromNickname: text,
  accountToCurrency: text,
  accountToIban: text,
  accountToNickname: text,
  instruction1: text,
  instruction2: text,
  purposeOfPayment: text,
  transferAmount: record(() => Amount),
  transferDate: text,
  transferIndex: number,
  transferType: text,
}) {}
export const RecentTransferEnums = enums({
  TransferType: ['OWN', 'KVB', 'LOCAL', 'INTL', 'CAPITAL', 'SENDORA', 'NONE', 'OLP_IN', 'OLP_OUT', 'DONATION'],
});

/**
 * Has a separate field for each of five kinds of transfer. Transfer is declared further down in
 * this module, so its record must stay wrapped in a function: read directly, the class wouldn't be
 * initialised yet and loading would fail.
 */
export class RecentTransferResponse extends model('RecentTransferResponse', {
  capitalTransfer: record(() => CapitalTransfer),
  donationsTransfer: record(() => DonationsTransfer),
  ownTransfer: record(() => OwnTransfer),
  sadadTransfer: record(() => SadadTransfer),
  transfer: record(() => Transfer),
}) {}

export class TransactionInquiryDropdownValues extends model('TransactionInquiryDropdownValues', {
  transferStatus: list(record(() => KeyDescriptionResponse)),
  transferTypes: list(record(() => KeyDescriptionResponse)),
}) {}

/**
 * Differs from the search by period just in how the time is given: here by dateFrom and dateTo,
 * there by one named period. Both amounts and both dates are separate fields, and nothing in the
 * model checks that the first is below the second.
 */
export class TransactionInquirySearchByDate extends model('TransactionInquirySearchByDate', {
  amountFrom: record(() => Amount),
  amountTo: record(() => Amount),
  dateFrom: text,
  dateTo: text,
  status: text,
  transactionType: text,
}) {}
export const TransactionInquirySearchByDateEnums = enums({
  Status: ['ANY', 'SUCCESS', 'ERROR'],
});

export class TransactionInquirySearchByPeriod extends model('TransactionInquirySearchByPeriod', {
  amountFrom: record(() => Amount),
  amountTo: record(() => Amount),
  period: text,
  status: text,
  transactionType: text,
}) {}
/**
 * Status repeats the list of the search by date, so a new status belongs in both.
 */
export const TransactionInquirySearchByPeriodEnums = enums({
  Period: ['TODAY', 'YESTERDAY', 'LAST_7_DAYS', 'LAST_30_DAYS', 'LAST_60_DAYS', 'LAST_90_DAYS'],
  Status: ['ANY', 'SUCCESS', 'ERROR'],
});

/**
 * The class that RecentTransferResponse above and the favourites in without-operation.ts refer to.
 */
export class Transfer extends model('Transfer', {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  beneficiary: record(() => Beneficiary),
  crossCurrencyDeal: record(() => CrossCurrencyDeal),
  fee: text,
  feeAmount: record(() => Amount),
  feeChargeTo: text,
  feeWithoutVAT: record(() => Amount),
  fullNameBancsBeneficiary: text,
  fullNameP2PBeneficiary: text,
  instruction1: text,
  instruction2: text,
  journalId: text,
  phoneBeneficiary: text,
  purposeDescription: text,
  purposeReason: text,
  reasonType: text,
  termsId: record(() => TermsConditionsVersionId),
  totalAmount: record(() => Amount),
  type: text,
  valueDate: text,
  vatAmount: record(() => Amount),
}) {}
export const TransferEnums = enums({
  ...operationChoices,
  Fee: ['TODAY', 'NEXT_DAY', 'STANDARD'],
  FeeChargeTo: ['SENDER', 'SHARED'],
});
