import { model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class FineDetailsResponse extends model('FineDetailsResponse', {
  amount: record(() => Amount),
  verdictDate: text,
  verdictNumber: text,
  violationsCount: text,
}) {}
