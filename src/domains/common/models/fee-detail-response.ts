import { model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class FeeDetailResponse extends model('FeeDetailResponse', {
  amount: record(() => Amount),
  type: text,
}) {}
