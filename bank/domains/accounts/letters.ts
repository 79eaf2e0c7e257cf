/*
 * Two letters about one account are ordered and printed here. `create` checks the letter type and
 * the account, then hands back the account's details. `receipt` and `document` print from the
 * record alone, so neither looks the account up again.
 */
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { domain } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account } from './accounts.ts';

const TITLES: Readonly<Record<string, string>> = { IBAN: 'IBAN letter', BALANCE: 'Balance certificate' };

/**
 * Shared by receipt and letter, so that both state the same facts. An IBAN letter leaves the
 * balance undefined.
 */
const facts = ({ iban, bban, typeLetter, accountFrom }: Json) => ({
  IBAN: iban,
  BBAN: bban,
  Balance: typeLetter === 'BALANCE' ? accountFrom.balance : undefined,
});

/** The IBAN letter and the balance certificate. Each has a receipt for the order, and the letter itself. */
export default domain(
  transactions('/private/v1/eStatementStamp', {
    create(call, { accountIndex, typeLetter }) {
      if (!TITLES[typeLetter]) refuse(400, 'WRONG_LETTER', `there is no letter of type ${typeLetter}`);
      const chosen = account(call, accountIndex);
      if (chosen.status !== 'ACTIVE') decline(400, 'ACCOUNT', ['This account is not active.', 'هذا الحساب غير نشط.']);
      // The BBAN is the IBAN without its first four characters, the country code and the check
      // digits.
      return { accountFrom: { ...chosen }, iban: chosen.iban, bban: chosen.iban.slice(4) };
    },
    receipt: (record) => [`Receipt: ${TITLES[record['typeLetter']]}`, facts(record)],
    document: (record, { customer }) => [
      TITLES[record['typeLetter']],
      {
        'To whom it may concern': 'We certify that this account is held with our bank.',
        'Account holder': customer.fullName,
        ...facts(record),
        'Issued on': record['timestamp'],
        Reference: record['journalId'],
      },
    ],
  }),
);
