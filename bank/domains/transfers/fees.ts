import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { daysAgo } from '../../values/dates.ts';
import { amount, vatOn } from '../../values/money.ts';
import { domain } from '../../routes/routes.ts';

export type Rail = 'LOCAL' | 'IPS' | 'INTERNATIONAL';

const GULF = ['AE', 'BH', 'KW', 'OM', 'QA'];
/** A bank of the country, and currencies, that money doesn't reach on the same day. */
const SLOW_BANK = '93';
const SLOW_CURRENCIES = ['INR', 'PHP', 'PKR', 'BDT', 'EGP'];

/** The `DatedFee`s for riyals without VAT: today, on the next day, and the day after. */
const dated = (riyals: readonly number[], { today = true, reasonType = 'OTHER' } = {}) =>
  riyals.map((value, days) => {
    const [feeWithoutVAT, vat] = [amount(value), vatOn(amount(value))];
    return {
      ...{ type: ['TODAY', 'NEXT_DAY', 'STANDARD'][days], date: daysAgo(-days), status: days || today ? 'E' : 'D', reasonType },
      ...{ fee: amount(value + vat.value), feeWithoutVAT, vat },
    };
  });

/** Each takes a `FeeRequest` or a `Transfer`, whose amount may be missing. */
const options: Readonly<Record<Rail, (asked: Json) => ReturnType<typeof dated>>> = {
  // Up to five riyals are sent free of charge.
  IPS: ({ amount: sent }) => (sent?.value <= 5 ? [] : dated([sent?.value > 500 ? 1 : 0.5])),
  LOCAL: ({ beneficiary }) => dated([7, 5], { today: beneficiary?.bankId !== SLOW_BANK }),
  INTERNATIONAL: ({ beneficiary }) =>
    GULF.includes(beneficiary?.bankCountry)
      ? dated([15, 15, 15], { reasonType: 'GCC' })
      : dated([75, 60, 50], { today: !SLOW_CURRENCIES.includes(beneficiary?.currency?.currency) }),
};

/** Value date and fee of a new transfer, which must be one of the options that the bank has for it. */
export function feeOf(rail: Rail, transfer: Json) {
  const offered = options[rail](transfer);
  if (!offered.length) {
    if (transfer.fee || transfer.feeAmount || transfer.vatAmount) refuse(400, 'WRONG_FEE', 'this transfer is free of charge');
    return { valueDate: daysAgo(0) };
  }
  const chosen =
    offered.find(({ type, status }) => type === transfer.fee && status !== 'D') ??
    decline(400, 'VALUE_DATE', ['This value date is not available.', 'تاريخ الاستحقاق هذا غير متاح.']);
  const { date: valueDate, fee: feeAmount, feeWithoutVAT, vat: vatAmount } = chosen;
  if (transfer.feeAmount?.value !== feeAmount.value)
    refuse(400, 'WRONG_FEE', `this transfer costs ${feeAmount.display}, not ${transfer.feeAmount?.value}`);
  return { valueDate, feeAmount, feeWithoutVAT, vatAmount };
}

export default domain({
  'POST /private/v1/fee/local': ({ body }) => options.LOCAL(body),
  'POST /private/v1/fee/ips': ({ body }) => options.IPS(body),
  'POST /private/v1/fee/int': ({ body }) => options.INTERNATIONAL(body),
});
