/*
 * Opens a further account in two steps. `create` checks the customer and the order without
 * changing anything, and `confirm` opens the account and returns the new numbers, which the
 * receipt then prints. The check route lets the customer learn beforehand whether an order can
 * succeed.
 */
import { decline, refuse } from '../../routes/answers.ts';
import { choices } from '../../routes/choices.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account, accounts, openAccount } from './accounts.ts';

function checkEligible(call: Call) {
  // An empty list has no active account either, so a customer without accounts is declined too.
  if (!accounts(call).some(({ status }) => status === 'ACTIVE'))
    decline(400, 'NO_ACTIVE_ACCOUNT', ['You need an active account to open another one.', 'يلزم وجود حساب نشط لفتح حساب إضافي.']);
}

/** Another account for somebody who has one. */
export default domain(
  {
    'GET /private/v1/newAccounts/check': (call) => {
      checkEligible(call);
      return { showCopySignature: true };
    },
  },
  transactions('/private/v1/newAccounts', {
    create(call, { currency, reason, linkedAccountId }) {
      // Asked again, since an order can be sent without calling the check route first.
      checkEligible(call);
      // If there is no list of currencies at all, the `?.` gives undefined and every currency is
      // refused.
      if (!choices('currencies')?.some(({ key }) => key === currency)) refuse(400, 'WRONG_CURRENCY', `no account is opened in ${currency}`);
      if (!reason) refuse(400, 'NO_REASON', 'an account is opened for a reason');
      if (linkedAccountId === null) decline(400, 'ACCOUNT', ['The account to link to is missing.', 'الحساب المرتبط غير محدد.']);
      account(call, linkedAccountId);
    },
    confirm(call, { currency }) {
      const { iban, number } = openAccount(call, [`New ${currency} account`, `حساب ${currency} جديد`], currency);
      return { newAccountIBAN: iban, newAccountNumber: number };
    },
    receipt: (record) => [
      'Account opened',
      {
        IBAN: record['newAccountIBAN'],
        'Account number': record['newAccountNumber'],
        Currency: record['currency'],
        Reason: record['reasonDescription'],
        'Linked account': record['linkedAccountNumber'],
      },
    ],
  }),
);
