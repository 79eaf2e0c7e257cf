import { ConversionRate } from '@domains/common/models/cross-currency-deal';
import { rateText } from './exchange-rate';

it.each<[value: number, decimals: number | undefined, text: string]>([
  [0.0134, 2, '0.0134'],
  [0.00000149, 2, '0.000001'],
  [3.75, 2, '3.75'],
  [4.07, 4, '4.0700'],
  [1250.1 + 0.2, 2, '1,250.30'],
  [4, undefined, '4.00'],
])('a rate of %s with %s decimals reads %s', (value, decimals, text) => {
  const rate = new ConversionRate({
    rateFinalAmount: { value: 1, currency: 'PKR', decimals: 2 },
    rateOriginAmount: { value, currency: 'SAR', decimals },
  });
  expect(rateText(rate)).toContain(`1.00 PKR = ${text} SAR`);
});
