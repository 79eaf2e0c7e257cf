import { model, number, text } from '@framework/models/model';

export class Amount extends model('Amount', {
  currency: text,
  customDisplay: text,
  decimals: number,
  display: text,
  value: number,
}) {}
