import { type Amount } from '@domains/common/models/amount';
import { NumberUtils } from '@framework/core/util/number-utils';

/** An amount as it is read in every language: whole units in groups of three, and its decimals. */
export function amountParts(amount: Pick<Amount, 'value' | 'decimals'> | null | undefined): readonly [whole: string, decimals: string] {
  if (typeof amount?.value !== 'number') return ['', ''];
  const digits = amount.decimals || 0;
  // Rounded as a whole, then split: 0.999 is 1.00.
  const text = amount.value.toLocaleString('en-US', { minimumFractionDigits: digits, maximumFractionDigits: digits });
  // A zero has no minus. Web views before Chromium 106 refuse the option that leaves it out.
  const [whole, decimals = ''] = text.replace(/^-(?=[0.]*$)/, '').split('.');
  return [whole, decimals];
}

/** The same in one piece: 1,250.50. */
export const amountText = (amount: Parameters<typeof amountParts>[0]): string => amountParts(amount).filter(Boolean).join('.');

/** A rate with all its decimals, in groups of three like the amounts beside it. */
export const rateNumber = (rate: string | number | null | undefined): string =>
  String(rate ?? '').replace(/\d+/, (whole) => NumberUtils.getNumberWithThousand(whole, ','));
