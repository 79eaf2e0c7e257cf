/*
 * Declares the models of favourites, that is payments and transfers kept under a nickname with a
 * frequency, and the requests that cancel a SARIE or a SWIFT transaction. A favourite has one
 * field for each kind of payment that it can hold, and the detailed answer adds such fields to
 * those of the listed one. The cancellations spread the common operation fields; the favourites
 * don't.
 */
import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { AccountTransaction } from '@domains/accounts/models/accounts';
import { BillPayment, MultiBillMobilityPayment, MultiBillPayment } from '@domains/bills/models/bills';
import { MoiPayment } from '@domains/bills/models/moi';
import { SadadTransfer } from '@domains/bills/models/sadad-transfer';
import { operation, operationChoices } from '@domains/common/models/operation';
import { OwnTransfer } from './own-transfer';
import { Transfer } from './transfers';

// Records of the bank that no operation sends or answers.

export class FavouriteRequest extends model('FavouriteRequest', {
  billPayment: record(() => BillPayment),
  dayOfMonth: number,
  dayOfWeek: number,
  endDate: text,
  favouriteNickname: text,
  favouriteToReplace: text,
  frequency: text,
  moiPayment: record(() => MoiPayment),
  multiBillMobilityPayment: record(() => MultiBillMobilityPayment),
  multiBillPayment: record(() => MultiBillPayment),
  ownTransfer: record(() => OwnTransfer),
  p2pTransfer: record(() => Transfer),
  pushFlag: boolean,
  sadadTransfer: record(() => SadadTransfer),
  smsFlag: boolean,
  startDate: text,
  transfer: record(() => Transfer),
}) {}
/**
 * The three favourite models each have their own copy of these frequencies; a change has to be
 * made in all three.
 */
export const FavouriteRequestEnums = enums({
  Frequency: ['WEEKLY', 'MONTHLY', 'NONE'],
});

export class FavouritesTransactionResponse extends model('FavouritesTransactionResponse', {
  dayOfMonth: number,
  dayOfWeek: number,
  description: text,
  endDate: text,
  favouriteId: text,
  favouriteNickname: text,
  favouriteTransactionType: text,
  frequency: text,
  frequencyDescription: text,
  pushFlag: boolean,
  smsFlag: boolean,
  startDate: text,
  transactionTypeDescription: text,
}) {}
export const FavouritesTransactionResponseEnums = enums({
  Frequency: ['WEEKLY', 'MONTHLY', 'NONE'],
});

/**
 * Spreads the fields of the listed favourite while the module loads, so it must stay below that
 * class. Unlike FavouriteRequest it has no billPayment.
 */
export class FavouriteTransactionDetailResponse extends model('FavouriteTransactionDetailResponse', {
  ...FavouritesTransactionResponse.fields,
  moiPayment: record(() => MoiPayment),
  multiBillMobilityPayment: record(() => MultiBillMobilityPayment),
  multiBillPayment: record(() => MultiBillPayment),
  ownTransfer: record(() => OwnTransfer),
  p2pTransfer: record(() => Transfer),
  sadadTransfer: record(() => SadadTransfer),
  transfer: record(() => Transfer),
}) {}
export const FavouriteTransactionDetailResponseEnums = enums({
  Frequency: ['WEEKLY', 'MONTHLY', 'NONE'],
});

/**
 * Names its transaction by an index and a reference number and also carries the AccountTransaction
 * itself.
 */
export class SARIECancellationRequest extends model('SARIECancellationRequest', {
  ...operation,
  accountFrom: record(() => Account),
  cancelTransactionIndex: number,
  referenceNumber: text,
  transactionSARIE: record(() => AccountTransaction),
  type: text,
}) {}
export const SARIECancellationRequestEnums = operationChoices;

/**
 * Shaped like the SARIE request, but with siebelTicket in place of referenceNumber and its own
 * name for the transaction field.
 */
export class SWIFTCancellationRequest extends model('SWIFTCancellationRequest', {
  ...operation,
  accountFrom: record(() => Account),
  cancelTransactionIndex: number,
  siebelTicket: text,
  transactionSWIFT: record(() => AccountTransaction),
  type: text,
}) {}
export const SWIFTCancellationRequestEnums = operationChoices;
