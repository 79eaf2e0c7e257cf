/*
 * Describes an order between two accounts of the customer as a set of texts and callbacks for the
 * shared order pages. The callbacks read the facade's draft at the moment they are called, so the
 * chosen accounts reach the account list, the checks, the fee request and the final order without
 * being handed along. Both accounts have to be in the draft before the order is created.
 */
import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { OwnStandingOrder, SimpleStandingOrder } from '@domains/transfers/models/standing-orders';
import { map } from 'rxjs';
import { type OrderKind } from '../newOrder/order-kind';

const WORDS = 'private.transfers.standing_orders.self';

export function selfOrder(): OrderKind<OwnStandingOrder> {
  const orders = inject(StandingOrdersFacade);
  // A function and not a value, so that each callback sees the accounts chosen by then and not
  // those at the start.
  const draft = () => orders.ownTransferRequest;
  return {
    titles: { flow: `${WORDS}.title`, to: `${WORDS}.to`, from: `${WORDS}.from`, details: 'common.details' },
    to: { open: () => orders.loadAccounts(), box: ({ accountTo }) => ({ account: accountTo }) },
    from: {
      draft,
      source: () => orders.accountsResponse,
      // The receiving account can't also pay: with accounts 1, 2 and 3 and account 2 in accountTo,
      // the list offers 1 and 3. The draft is read when the accounts arrive; a later change of
      // accountTo doesn't filter the list again by itself.
      accounts: () => orders.accountsResponse.valueNotNull$.pipe(map((all) => all.filter(({ id }) => id !== draft().accountTo?.id))),
      none: 'common.no_results_found',
      checks: () => ({
        title: `${WORDS}.error`,
        noFunds: `${WORDS}.error_empty_account`,
        allowsUnknownBalance: true,
        sameAccount: `${WORDS}.error_same_account`,
        other: draft().accountTo,
      }),
    },
    amount: { texts: [`${WORDS}.amount`, `${WORDS}.placeholder_amount`], sides: () => [draft().accountFrom, draft().accountTo] },
    fee: {
      shown: 'feeAmount',
      ask({ frequency }) {
        const { accountFrom, accountTo } = draft();
        const body = new SimpleStandingOrder({
          accountFromId: accountFrom?.id,
          accountTo: accountTo?.id,
          frequencyTransfer: frequency,
          // The fee doesn't depend on the amount, but the bank wants one.
          amount: new Amount({ currency: accountFrom?.currency?.currency, value: 1 }),
        });
        return orders
          .postPopulateAccount({ body, silent: true })
          .pipe(map((fee) => ({ feeAmount: fee?.feeAmount, feeWithoutVAT: fee?.feeWithoutVAT, vatAmount: fee?.vat })));
      },
    },
    transaction: {
      create(entries) {
        const { accountFrom, accountTo } = draft();
        // The entries are spread first, so the draft's accounts and the type win over entries of
        // the same name.
        return orders.postOwnStandingOrder({
          body: new OwnStandingOrder({ ...entries, accountFrom, accountTo, type: 'STANDING_CREATE_BETWEEN' }),
        });
      },
      held: () => orders.ownStandingOrderResponse.value,
      change: orders.patchOwnStandingOrder,
      receipt: orders.getOwnStandingOrderPdf,
    },
    success: { lines: [`${WORDS}.transfer_success`], reference: `${WORDS}.ref_number` },
  };
}
