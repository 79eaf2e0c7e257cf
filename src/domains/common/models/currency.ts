import { model, number, text } from '@framework/models/model';

export class Currency extends model('Currency', {
  currency: text,
  decimals: number,
}) {}
