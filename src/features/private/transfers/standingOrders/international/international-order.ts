/*
 * Describes a standing order abroad to the shared order steps: its texts, who can be paid, from
 * which accounts, and how the order is created, changed and printed. The draft lives in
 * `orders.transfer`, which the steps fill and `create` reads.
 */
import { inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { IntlStandingOrder } from '@domains/transfers/models/standing-orders';
import { type OrderKind } from '../newOrder/order-kind';
import { drafted, feeOfAccount, paysAnother, toBeneficiary } from '../newOrder/to-beneficiary';

const WORDS = 'private.transfers.standing_orders.international';

/**
 * Must be called in an injection context, because it injects its facades and hands over the rest
 * as functions for later use.
 */
export function internationalOrder(): OrderKind<IntlStandingOrder> {
  const orders = inject(StandingOrdersFacade);
  const accounts = inject(AccountsFacade);
  const beneficiaries = inject(BeneficiariesInternationalFacade);
  return {
    titles: { flow: `${WORDS}.header_title`, to: `${WORDS}.to`, from: `${WORDS}.from`, details: `${WORDS}.details` },
    to: toBeneficiary(
      'international',
      () => beneficiaries.loadInternationalBeneficiaries(true),
      () => beneficiaries.beneficiariesResponse,
      () => beneficiaries.sortedBeneficiaresResponse,
    ),
    from: {
      // Given as a function so that each call reads the draft the facade holds at that moment; a
      // value taken here would go stale if the facade replaced it.
      draft: () => orders.transfer,
      source: () => accounts.accountsResponse,
      accounts: () => orders.activeAccounts,
      passive: orders.pasiveAccounts,
      checks: () => paysAnother('international', orders.transfer),
    },
    amount: {
      texts: [`${WORDS}.amount_label`, `${WORDS}.amount_placeholder`],
      // Names both ends of the payment, the account and the beneficiary, where the orders that use
      // IN_RIYALS take a ready-made amount.
      sides: () => [orders.transfer.accountFrom, orders.transfer.beneficiary],
      showsSingleCurrency: true,
    },
    purpose: { texts: [`${WORDS}.purpose_select`, `${WORDS}.purpose_transfer`], row: 'private.transfers.standing_orders.self.purpose' },
    fee: feeOfAccount(),
    transaction: {
      // In the spread the later keys win: what `drafted` takes from the draft replaces an entry of
      // the same name, and `type` replaces both.
      create: (entries) =>
        orders.postIntl({ body: new IntlStandingOrder({ ...entries, ...drafted(orders.transfer), type: 'STANDING_CREATE_INTL' }) }),
      held: () => orders.intlStandingOrderResponse.value,
      change: orders.patchtIntl,
      receipt: orders.getIntlPdfById,
    },
    success: { lines: [`${WORDS}.transaction_complete`, `${WORDS}.transaction_print`], reference: `${WORDS}.reference_number` },
  };
}
