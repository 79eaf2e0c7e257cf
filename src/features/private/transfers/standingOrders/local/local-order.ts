/*
 * Describes a standing order to another bank of the country to the shared order steps. It differs
 * from its siblings mostly in the accounts it offers, which come from the accounts facade and not
 * from the standing orders facade. The draft and the calls that create, change and print the order
 * stay with the standing orders facade.
 */
import { inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { LocalStandingOrder } from '@domains/transfers/models/standing-orders';
import { type OrderKind } from '../newOrder/order-kind';
import { drafted, feeOfAccount, IN_RIYALS, paysAnother, toBeneficiary } from '../newOrder/to-beneficiary';

const WORDS = 'private.transfers.standing_orders.local';

export function localOrder(): OrderKind<LocalStandingOrder> {
  const orders = inject(StandingOrdersFacade);
  const accounts = inject(AccountsFacade);
  const beneficiaries = inject(BeneficiariesLocalFacade);
  return {
    titles: { flow: `${WORDS}.title`, to: `${WORDS}.to`, from: `${WORDS}.from`, details: `${WORDS}.details` },
    to: toBeneficiary(
      'local',
      () => beneficiaries.loadLocalBeneficiaries(true),
      () => beneficiaries.beneficiariesResponse,
      () => beneficiaries.beneficiariesResponse.valueNotNull$,
    ),
    from: {
      draft: () => orders.transfer,
      source: () => accounts.accountsResponse,
      // Narrows the choice to the accounts in `sarActiveAccounts`, in line with the amount, which
      // is fixed to IN_RIYALS. `source` above is still the whole accounts response that the list
      // depends on.
      accounts: () => accounts.sarActiveAccounts,
      passive: accounts.sarActiveAndPassiveAccounts,
      // Evaluated on demand, so it judges the draft as it is at that time, with the beneficiary
      // and account chosen so far.
      checks: () => paysAnother('local', orders.transfer),
    },
    amount: IN_RIYALS,
    purpose: {
      texts: ['private.transfers.local.transferPurposeLabel', 'private.transfers.local.purpose_select'],
      row: 'private.transfers.standing_orders.self.purpose',
    },
    fee: feeOfAccount(),
    transaction: {
      // Later spreads win, so a field found in both the entries and the draft takes the draft's
      // value, and `type` is fixed whatever they hold.
      create: (entries) =>
        orders.postLocal({ body: new LocalStandingOrder({ ...entries, ...drafted(orders.transfer), type: 'STANDING_CREATE_LOCAL' }) }),
      held: () => orders.localStandingOrderResponse.value,
      change: orders.patchLocal,
      receipt: orders.getLocalPdfById,
    },
    success: { lines: [`${WORDS}.transaction_complete`, `${WORDS}.transaction_print`], reference: `${WORDS}.referenceNumber` },
  };
}
