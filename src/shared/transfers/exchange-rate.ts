import { type Amount } from '@domains/common/models/amount';
import { type ConversionRate, type CrossCurrencyDeal } from '@domains/common/models/cross-currency-deal';
import { type TextKey } from '@framework/i18n/text-key';
import { type Confirmation } from '@shared/confirmation/confirmation';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { amountText } from '@shared/display/amount-item/amount-parts';
import { leftToRight } from '@shared/text/left-to-right';

/** With all its decimals, up to six, since a rate may have more than the currency. */
function sum(amount: Amount | undefined): string {
  const { value, decimals = 2, currency = '' } = amount ?? {};
  const own = value?.toFixed(6).replace(/0+$/, '').split('.')[1].length ?? 0;
  return `${amountText({ value, decimals: Math.max(own, decimals) })} ${currency}`;
}

/** What one unit costs, as "1.00 EUR = 4.0700 SAR". It reads from left to right in Arabic too. */
export const rateText = (rate: ConversionRate | undefined) =>
  rate && leftToRight(`${sum(rate.rateFinalAmount)} = ${sum(rate.rateOriginAmount)}`);

/** What a receipt says of an exchange. */
export const usedRate = (deal: CrossCurrencyDeal | undefined): Pick<RecordBox, 'rows'> => ({
  rows: [deal && ['private.transfers.international.exchange_rate', rateText(deal.rateOriginAmount)]],
});

type Texts = Readonly<Record<'validity' | 'rate' | 'expired' | 'refresh', TextKey>>;

/** What a confirmation says of an exchange: its rate and for how long, then that it has expired, with a link for a new one. */
export function exchangeRate(
  deal: CrossCurrencyDeal | undefined,
  confirmation: Pick<Confirmation, 'rateLeft' | 'renew'>,
  texts: Texts,
): Pick<RecordBox, 'rows' | 'notice'> {
  const left = confirmation.rateLeft();
  if (!deal) return {};
  if (left === null) return { notice: { text: texts.expired, link: texts.refresh, press: () => void confirmation.renew() } };
  const validity: BoxRow[] = left === undefined ? [] : [[texts.validity, leftToRight(`${left}s`)]];
  return { rows: [...validity, [texts.rate, rateText(deal.rateOriginAmount)]] };
}
