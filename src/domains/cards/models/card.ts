/*
 * Declares the basic card record whose field map CardDetail spreads into its own, so a field added
 * or renamed here changes that model too.
 */
import { Amount } from '@domains/common/models/amount';
import { boolean, enums, model, number, record, text } from '@framework/models/model';

export class Card extends model('Card', {
  balance: record(() => Amount),
  cardLevelLimit: record(() => Amount),
  cardLimit: record(() => Amount),
  cardType: text,
  city: text,
  expiryDate: text,
  hidden: boolean,
  holderName: text,
  id: number,
  locked: boolean,
  mobileNumber1: text,
  nickName: text,
  number: text,
  primary: boolean,
  productId: text,
  status: text,
  statusDescription: text,
  type: text,
}) {}
/**
 * Open cards have two values, OPEN_0 and OPEN_1; a comparison with 'OPEN' matches neither.
 */
export const CardEnums = enums({
  Status: ['OPEN_0', 'OPEN_1', 'CLOSED'],
  Type: ['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'],
});
