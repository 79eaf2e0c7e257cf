/*
 * Collects the records used around Sendora transfers. SendoraTransferValidateRequest wraps a
 * SendoraTransfer from the sendora domain, and KeyIntegerSendoraResponse pairs a numeric key with
 * a bank. Transaction takes its fields from the shared operation table, so a change there reaches
 * it without an edit here. The constants ending in Enums list choices for fields that are
 * themselves declared as plain text.
 */
import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { SendoraTransfer } from '@domains/sendora/models/sendora-transfer';
import { Amount } from './amount';
import { operation, operationChoices } from './operation';

export class ActivationCallbackRequest extends model('ActivationCallbackRequest', {
  autoRequest: boolean,
  mobileNumber: text,
  recipientId: text,
  recipientType: text,
  reloadCallTime: number,
  result: boolean,
}) {}

/**
 * The operation key is a text field of this record and is unrelated to the imported operation
 * table.
 */
export class HouseLaborLinkageResponse extends model('HouseLaborLinkageResponse', {
  employerCodeToDelink: text,
  employerCodeToLink: text,
  message: text,
  operation: text,
  shortCIFWorker: text,
  workerAccountIBAN: text,
  workerAccountNumber: text,
}) {}
export const HouseLaborLinkageResponseEnums = enums({
  Operation: ['LINK', 'UNLINK', 'OPEN_ACCOUNT'],
});

/**
 * SendoraBank is declared below, so it has to be named through an arrow that is resolved later.
 */
export class KeyIntegerSendoraResponse extends model('KeyIntegerSendoraResponse', {
  bank: record(() => SendoraBank),
  key: number,
}) {}

/**
 * branchTypeCheck is text, unlike the two boolean checks, so do not test it for truth: in
 * JavaScript even the text 'false' counts as true.
 */
export class SendoraBank extends model('SendoraBank', {
  accountTypeCheck: boolean,
  accountTypes: text,
  branchTypeCheck: text,
  correctionCheck: boolean,
  correspondentId: text,
  dnetType: text,
  id: number,
  name: text,
}) {}

export class SendoraCheckStatusResult extends model('SendoraCheckStatusResult', {
  result: text,
}) {}
export const SendoraCheckStatusResultEnums = enums({
  Result: ['OK', 'ADD_SENDER', 'ACT_SENDER', 'ADD_BENEFICIARY'],
});

export class SendoraTransferValidateRequest extends model('SendoraTransferValidateRequest', {
  account: text,
  recipientId: text,
  transfer: record(() => SendoraTransfer),
}) {}

/**
 * The spread brings in sixteen shared fields, and type makes seventeen.
 */
export class Transaction extends model('Transaction', {
  ...operation,
  type: text,
}) {}
export const TransactionEnums = enums({
  ...operationChoices,
});

export class TransactionInquiryFilter extends model('TransactionInquiryFilter', {
  amountFrom: record(() => Amount),
  amountTo: record(() => Amount),
  dateFrom: text,
  dateTo: text,
}) {}
