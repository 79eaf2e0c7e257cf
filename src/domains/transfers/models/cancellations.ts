/*
 * Declares the requests to cancel a SARIE or a SWIFT transaction, both built on the shared
 * operation fields and both carrying the account and the transaction.
 */
import { Account } from '@domains/accounts/models/account';
import { AccountTransaction } from '@domains/accounts/models/account-details';
import { operation, operationChoices } from '@domains/common/models/operation';
import { model, number, record, text } from '@framework/models/model';

/**
 * Has a referenceNumber where the SWIFT request has a siebelTicket.
 */
export class SARIECancellationRequest extends model('SARIECancellationRequest', {
  ...operation,
  accountFrom: record(() => Account),
  cancelTransactionIndex: number,
  referenceNumber: text,
  transactionSARIE: record(() => AccountTransaction),
  type: text,
}) {}

/**
 * The very object that the SWIFT request exports too, so changing it would affect both.
 */
export const SARIECancellationRequestEnums = operationChoices;

export class SWIFTCancellationRequest extends model('SWIFTCancellationRequest', {
  ...operation,
  accountFrom: record(() => Account),
  cancelTransactionIndex: number,
  siebelTicket: text,
  transactionSWIFT: record(() => AccountTransaction),
  type: text,
}) {}

export const SWIFTCancellationRequestEnums = operationChoices;
