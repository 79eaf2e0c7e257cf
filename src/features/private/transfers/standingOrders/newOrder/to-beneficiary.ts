// What the three kinds of orders to a beneficiary have in common.
import { inject } from '@angular/core';
import { Currency } from '@domains/common/models/currency';
import { isActive } from '@domains/transfers/facades/beneficiaries-facade';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { type Transfer } from '@domains/transfers/models/transfers';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type Asked } from '@framework/core/state/holder';
import { type AccountChecks } from '@shared/pickers/account-picker';
import { map, type Observable } from 'rxjs';
import { type OrderKind } from './order-kind';

/** Each visit of the first step starts a new order. */
export function toBeneficiary(
  type: 'kvb' | 'local' | 'international',
  load: () => void,
  source: () => Asked,
  held: () => Observable<readonly Beneficiary[]>,
): OrderKind['to'] {
  // Injected here because the functions below run later, outside an injection context.
  // toBeneficiary() itself must therefore be called inside one, as the factory of ORDER_KIND is.
  const orders = inject(StandingOrdersFacade);
  return {
    open() {
      orders.reset();
      orders.getInitialTransferData();
      load();
    },
    // The list has those that aren't active too, since other screens show them.
    beneficiaries: { type, source, list: () => held().pipe(map((list) => list.filter(isActive))) },
    // Reads the beneficiary from the draft and ignores the order it is given. Name A with nickname
    // B gives 'A - B'; if one is missing the other stands without a dash, and with neither the
    // line is an empty string.
    box() {
      const party = orders.transfer.beneficiary;
      const names = [party?.name, party?.nickName].filter(Boolean).join(' - ');
      return { party, currency: party?.currency?.currency, lines: [names, party?.account?.number] };
    },
  };
}

/**
 * The word picks the texts, so 'local' gives 'private.transfers.standing_orders.local.error'. The
 * account of the beneficiary is taken at the moment of the call, so the beneficiary must have been
 * chosen by then.
 */
export const paysAnother = (words: 'local' | 'international', { beneficiary }: Transfer): AccountChecks => ({
  title: `private.transfers.standing_orders.${words}.error`,
  noFunds: `private.transfers.standing_orders.${words}.error_empty_account`,
  sameAccount: `private.transfers.standing_orders.${words}.error_same_account`,
  other: beneficiary?.account,
});

/**
 * For kinds with one fixed currency. A single side means that the details page offers no choice,
 * and currencyText stands in its place.
 */
export const IN_RIYALS: OrderKind['amount'] = {
  texts: ['private.transfers.local.amount', 'private.transfers.kvb.amount_placeholder'],
  sides: () => [{ currency: new Currency({ currency: SAR_CURRENCY }) }],
  currencyText: 'private.transfers.local.saudiCurrency',
};

/**
 * Asks for the fee by account, and must be called in an injection context.
 */
export function feeOfAccount(): OrderKind['fee'] {
  const orders = inject(StandingOrdersFacade);
  return {
    shown: 'feeWithoutVAT',
    dependsOnCurrency: true,
    // The account id is read at each request, because the kind exists before the customer has
    // chosen who pays. Just two figures are passed on, so nothing else in the answer can reach the
    // order. Without an answer both are undefined, and the form treats that as a failure.
    ask: (query) =>
      orders
        .loadFeesByIndex({ params: { accIndex: orders.transfer.accountFrom?.id ?? '' }, query, silent: true })
        .pipe(map((fee) => ({ feeWithoutVAT: fee?.feeWithoutVAT, vatAmount: fee?.vatAmount }))),
  };
}

/** What an order takes from the draft. */
export const drafted = ({ accountFrom, beneficiary, purposeDescription, purposeReason }: Transfer) => ({
  accountFrom,
  beneficiary,
  purposeDescription,
  purposeReason,
});
