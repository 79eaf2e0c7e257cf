import { amountText } from './amount-parts';

it.each([
  [1000000.89, 2, '1,000,000.89'],
  [0.5, 2, '0.50'],
  [-0.5, 2, '-0.50'],
  [-1500.5, 2, '-1,500.50'],
  [999, 0, '999'],
  [999.7, 0, '1,000'],
  [0.999, 2, '1.00'],
  [-0.001, 2, '0.00'],
  [1.005, 2, '1.01'],
  [12, undefined, '12'],
  [undefined, 2, ''],
])('%s with %s decimals reads %s', (value, decimals, text) => {
  expect(amountText({ value, decimals })).toBe(text);
});
