import { type Account } from '@domains/accounts/models/account';
import { type CardOwnPayment } from '@domains/cards/models/credit-cards';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The account is shown as the customer's list has it: the payment may name no more than its `id`. The list's balance is from before the payment. */
export function ownPaymentBoxes(
  payment: CardOwnPayment | null | undefined,
  accounts: readonly Account[] | null | undefined,
): readonly RecordBox<'back'>[] {
  const account = accounts?.find(({ id }) => id === payment?.accountFrom?.id) ?? payment?.accountFrom;
  const status = account?.statusDescription ?? account?.status;
  const name = [account?.nickName, status && `(${status})`].filter(Boolean).join(' ');
  return [
    { title: 'common.to', step: 'back', card: payment?.card },
    {
      title: 'common.from',
      step: 'back',
      party: { name },
      balance: payment?.accountFrom?.balance ?? account?.balance,
      lines: [account?.iban],
    },
    { title: 'common.amount', step: 'back', rows: [['common.amount', payment?.amount]] },
  ];
}
