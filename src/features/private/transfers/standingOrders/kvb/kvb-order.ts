/*
 * Describes a standing order between accounts of this bank to the shared order steps.
 * Beneficiaries come from their own facade, while the draft, the calls and their responses belong
 * to the standing orders facade. The steps read the draft through functions, and `create` merges
 * it with the customer's entries.
 */
import { inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { BeneficiariesKvbFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { StandingOrder } from '@domains/transfers/models/standing-orders';
import { type OrderKind } from '../newOrder/order-kind';
import { drafted, feeOfAccount, IN_RIYALS, toBeneficiary } from '../newOrder/to-beneficiary';

const WORDS = 'private.transfers.standing_orders.kvb';

export function kvbOrder(): OrderKind<StandingOrder> {
  const orders = inject(StandingOrdersFacade);
  const accounts = inject(AccountsFacade);
  const beneficiaries = inject(BeneficiariesKvbFacade);
  // Two loads stand behind the one function that toBeneficiary accepts: the user's and the
  // beneficiaries'. Neither waits for the other here.
  const load = () => {
    beneficiaries.loadUser();
    beneficiaries.loadKvbBeneficiaries(true);
  };
  return {
    titles: { flow: `${WORDS}.title`, to: `${WORDS}.to`, from: `${WORDS}.from`, details: `${WORDS}.details` },
    to: toBeneficiary(
      'kvb',
      load,
      () => beneficiaries.beneficiariesResponse,
      () => beneficiaries.beneficiariesResponse.valueNotNull$,
    ),
    from: {
      // Unlike the local and international kinds, this one gives no `checks` next to the account
      // to pay from.
      draft: () => orders.transfer,
      source: () => accounts.accountsResponse,
      accounts: () => orders.activeAccounts,
      passive: orders.pasiveAccounts,
    },
    amount: IN_RIYALS,
    purpose: { texts: ['private.transfers.local.transferPurposeLabel', 'private.transfers.local.purpose_select'], row: `${WORDS}.purpose` },
    fee: feeOfAccount(),
    transaction: {
      // `type` stands last, so neither an entry nor the draft can replace it. The draft is read
      // when `create` runs, not when the kind is built.
      create: (entries) =>
        orders.postBank({ body: new StandingOrder({ ...entries, ...drafted(orders.transfer), type: 'STANDING_CREATE_WITHIN_KVB' }) }),
      held: () => orders.bankStandingOrderResponse.value,
      change: orders.patchBank,
      receipt: orders.getBankPdfById,
    },
    success: { lines: [`${WORDS}.transaction_complete`, `${WORDS}.transaction_print`], reference: `${WORDS}.reference_number` },
  };
}
