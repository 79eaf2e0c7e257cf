import { model, number, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class ConversionRate extends model('ConversionRate', {
  rateFinalAmount: record(() => Amount),
  rateOriginAmount: record(() => Amount),
}) {}

export class CrossCurrencyDeal extends model('CrossCurrencyDeal', {
  convertedAmount: record(() => Amount),
  currencyExpiryTime: number,
  rateOriginAmount: record(() => ConversionRate),
  timeOfConversion: text,
}) {}
