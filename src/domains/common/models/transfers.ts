/*
 * Supports looking back at transfers: a wrapper for a recent one, the choices for a search form,
 * and two kinds of search. Both searches share the amount bounds, status and type. They differ in
 * the time span, which one gives as two dates and the other as a named period.
 */
import { enums, list, model, record, text } from '@framework/models/model';
import { KeyDescriptionResponse } from '@framework/core/key-description';
import { SadadTransfer } from '@domains/bills/models/sadad-transfer';
import { CapitalTransfer } from '@domains/transfers/models/capital-transfer';
import { DonationsTransfer } from '@domains/transfers/models/donations-transfer';
import { OwnTransfer } from '@domains/transfers/models/own-transfer';
import { Transfer } from '@domains/transfers/models/transfer';
import { Amount } from './amount';

/**
 * Each kind of transfer has its own field, and the declaration does not say which are filled, so
 * test a field before reading into it.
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

export class TransactionInquirySearchByDate extends model('TransactionInquirySearchByDate', {
  amountFrom: record(() => Amount),
  amountTo: record(() => Amount),
  dateFrom: text,
  dateTo: text,
  status: text,
  transactionType: text,
}) {}
/**
 * A failure is called ERROR here but FAILED in the State choices of operation.ts, so the two lists
 * are not interchangeable.
 */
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
 * Status repeats the list of TransactionInquirySearchByDateEnums, so a new value has to be added
 * in both places.
 */
export const TransactionInquirySearchByPeriodEnums = enums({
  Period: ['TODAY', 'YESTERDAY', 'LAST_7_DAYS', 'LAST_30_DAYS', 'LAST_60_DAYS', 'LAST_90_DAYS'],
  Status: ['ANY', 'SUCCESS', 'ERROR'],
});
