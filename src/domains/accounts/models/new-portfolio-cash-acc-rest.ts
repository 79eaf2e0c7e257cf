import { model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

export class NewPortfolioCashAccRest extends model('NewPortfolioCashAccRest', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  status: text,
  statusDescription: text,
}) {}
