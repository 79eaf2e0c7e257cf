/*
 * Checks two choices in kvbBoxes: which line names the beneficiary's account, and when the total
 * gets a row of its own.
 */
import { Transfer } from '@domains/transfers/models/transfers';
import { kvbBoxes } from './kvb-boxes';

/**
 * Neither side is given a currency, so there is no exchange to bring in the total.
 */
const transfer = (account: object, total: number) =>
  new Transfer({
    beneficiary: { account },
    amount: { value: 333.33, currency: 'SAR', decimals: 2 },
    totalAmount: { value: total, currency: 'SAR', decimals: 2 },
  });

it.each([
  ['the IBAN that only the draft has', { number: '20000000000001' }, { formatedIban: 'SA03 8000' }, 'SA03 8000'],
  ['the number, where there is no IBAN', { number: '20000000000001' }, {}, '20000000000001'],
])('names the account by %s', (_name, answered, drafted, line) => {
  const [{ lines }] = kvbBoxes(transfer(answered, 333.33), transfer(drafted, 333.33), {});
  expect(lines).toEqual([line]);
});

it.each([
  [344.84, 'private.transfers.kvb.total_amount'],
  [333.33, undefined],
])('333.33 that take %s from the account', (total, label) => {
  const boxes = kvbBoxes(transfer({}, total), transfer({}, total), {});
  // The filter drops the false of hidden rows, and slice the transfer amount in front. A total of
  // 344.84 leaves one row, 333.33 none.
  expect(boxes[2].rows?.filter(Boolean).slice(1)).toEqual(label ? [[label, expect.objectContaining({ value: total })]] : []);
});
