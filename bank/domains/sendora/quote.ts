/*
 * Prices one remittance from the beneficiary's delivery type and currency and the amount typed in.
 * It works in riyals: the charges come first, then the net amount, and from that what arrives and
 * what the account pays in total. Nothing is stored, so the same input can be quoted again to
 * check a total.
 */
import { refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { amount, convert, currency, vatOn } from '../../values/money.ts';
import { isMoneygram } from './network.ts';

export const PROMOTION_CODE = '007100200';
const DISCOUNT = 10;

/** What a remittance costs and what arrives. Without `addFee`, fee and VAT come out of the amount that is sent. */
export function quote(person: Json, { amount: given, radioAmount, addFee, promoCode }: Json): Json {
  const to: string = person.deliveryCurrencyCode;
  const isDestination = radioAmount === 'DEST_AMOUNT';
  // An amount counts only in the currency of its side, riyals or the beneficiary's.
  if (given?.currency !== (isDestination ? to : 'SAR'))
    refuse(400, 'WRONG_CURRENCY', `${radioAmount} can't be given in ${given?.currency}`);
  const byMoneygram = isMoneygram(person.deliveryType);
  if (promoCode && !byMoneygram) refuse(400, 'PROMOTION', `a promotion code doesn't go with ${person.deliveryType}`);

  const isPromoted = promoCode === PROMOTION_CODE;
  const fee = amount((byMoneygram ? 20 : 15) - (isPromoted ? DISCOUNT : 0));
  const vat = vatOn(fee);
  const charges = amount(fee.value + vat.value);
  const exchangeRate = amount(convert(1, 'SAR', to), to, 4).value;
  // An amount for the destination ignores `addFee`: 1000 EGP at 13.1579 is 76 riyals net, and
  // 17.25 of charges bring the total to 93.25.
  const net = amount(isDestination ? given.value / exchangeRate : given.value - (addFee ? 0 : charges.value));
  const destinationAmount = amount(isDestination ? given.value : net.value * exchangeRate, to);
  return {
    ...{ netAmount: net, feeExcludingVat: fee, vatAmountInSAR: vat, fee: charges, sourceAmount: amount(net.value + charges.value) },
    ...{ exchangeRate, destinationAmount, destinationCurrency: currency(to), sourceCurrency: currency('SAR') },
    ...(promoCode && !isPromoted && { promoErrorCode: 1102 }),
    ...(isPromoted && {
      ...{ promoCodeDiscount: String(DISCOUNT), promoCodeDiscountAmount: amount(DISCOUNT) },
      ...{ estimatedReceiveAmount: destinationAmount, estimatedExchangeRate: String(exchangeRate), estimatedCurrency: to },
    }),
  };
}
