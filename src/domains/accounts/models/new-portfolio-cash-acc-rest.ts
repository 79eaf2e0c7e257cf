/*
 * Describes a portfolio's cash account; the key named number is text and does not shadow the
 * imported number helper.
 */
import { Amount } from '@domains/common/models/amount';
import { model, number, record, text } from '@framework/models/model';

export class NewPortfolioCashAccRest extends model('NewPortfolioCashAccRest', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  status: text,
  statusDescription: text,
}) {}
