/*
 * Declares how a favourite payment is saved, listed and shown in detail. The request and the
 * detail answer have one optional place for each kind of payment, next to the schedule and the
 * notification flags.
 */
import { BillPayment, MultiBillMobilityPayment, MultiBillPayment } from '@domains/bills/models/bill-payments';
import { MoiPayment } from '@domains/bills/models/moi';
import { SadadTransfer } from '@domains/bills/models/sadad-transfer';
import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { OwnTransfer } from './own-transfer';
import { Transfer } from './transfers';

/**
 * A short form with the name, type and frequency, but without the payment.
 */
export class ZIvevoFavouriteTransactionDetailResponse extends model('ZIvevoFavouriteTransactionDetailResponse', {
  favouriteId: text,
  favouriteNickname: text,
  frequencyDescription: text,
  transactionType: text,
}) {}

/**
 * Both p2pTransfer and transfer hold a Transfer, so it is the key and not the class that tells
 * them apart.
 */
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
 * These values are written out again for both answers below; keep the three lists alike.
 */
export const FavouriteRequestEnums = enums({
  Frequency: ['WEEKLY', 'MONTHLY', 'NONE'],
});

/**
 * Describes the payment in words only; the payment records come with the detail answer.
 */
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
 * Takes over the fields of the list answer, so a field added there appears here too. That class
 * has to stand above, because its fields are read while this one is being defined.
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
