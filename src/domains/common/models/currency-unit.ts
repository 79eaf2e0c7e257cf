import { boolean, list, model, number, text } from '@framework/models/model';

export class CurrencyUnit extends model('CurrencyUnit', {
  code: text,
  countryCodes: list(text),
  currencyCode: text,
  decimalPlaces: number,
  defaultFractionDigits: number,
  numeric3Code: text,
  numericCode: number,
  pseudoCurrency: boolean,
  symbol: text,
}) {}
