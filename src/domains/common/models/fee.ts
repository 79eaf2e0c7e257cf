import { model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class Fee extends model('Fee', {
  amount: record(() => Amount),
  date: text,
}) {}
