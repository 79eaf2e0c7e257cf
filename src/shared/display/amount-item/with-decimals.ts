import { type Amount } from '@domains/common/models/amount';
import { type Currency } from '@domains/common/models/currency';
import { copyOf } from '@framework/models/copy-of';

/**
 * The bank may hand an amount back as it was sent, with other decimals than its currency has or none: then it would be shown rounded
 * to whole riyals. An account in that currency knows better.
 */
export function withDecimals(amount: Amount | undefined, ...accounts: readonly ({ readonly currency?: Currency } | undefined)[]) {
  const own = accounts.find((account) => account?.currency?.currency === amount?.currency)?.currency;
  return amount && copyOf(amount, { decimals: own?.decimals ?? amount.decimals ?? 2 });
}
