import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { amountText, rateNumber } from './amount-parts';
import { withDecimals } from './with-decimals';

it.each([
  [1000000.89, 2, '1,000,000.89'],
  [0.5, 2, '0.50'],
  [-0.5, 2, '-0.50'],
  [-1500.5, 2, '-1,500.50'],
  [999, 0, '999'],
  [999.7, 0, '1,000'],
  [0.999, 2, '1.00'],
  [-0.001, 2, '0.00'],
  [-0.4, 0, '0'],
  [1.005, 2, '1.01'],
  [12, undefined, '12'],
  [undefined, 2, ''],
])('%s with %s decimals reads %s', (value, decimals, text) => {
  expect(amountText({ value, decimals })).toBe(text);
});

it.each([
  ['SAR', 3, '100.00'],
  ['SAR', undefined, '100.00'],
  ['KWD', undefined, '100.000'],
  ['USD', undefined, '100.00'],
  ['JPY', 0, '100'],
])('an amount in %s that the bank answers with %s decimals reads %s', (currency, decimals, text) => {
  const accounts = [
    {},
    ...[
      { currency: 'SAR', decimals: 2 },
      { currency: 'KWD', decimals: 3 },
    ].map((of) => ({ currency: new Currency(of) })),
  ];
  expect(amountText(withDecimals(new Amount({ value: 100, currency, decimals }), ...accounts))).toBe(text);
});

it.each([
  [22145.6789, '22,145.6789'],
  ['4312', '4,312'],
  [0.26666, '0.26666'],
  [undefined, ''],
])('the rate %s reads %s', (rate, text) => expect(rateNumber(rate)).toBe(text));
