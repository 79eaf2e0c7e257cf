import { type Account } from '@domains/accounts/models/account';
import { type NewDebitCardRequest } from '@domains/cards/models/debit-cards';
import { type BoxRows, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The account of the new card, and what else the page knows of it. */
export const issuanceBoxes = (
  request: NewDebitCardRequest | null | undefined,
  accounts: readonly Account[] | null | undefined,
  more: BoxRows = [],
): RecordBox<'main'>[] => [
  {
    title: 'common.from',
    step: 'main',
    rows: [
      [
        'private.accounts.debit_card_issuance_master_card.account_label',
        accounts?.find(({ id }) => String(id) === request?.accountId)?.iban,
      ],
      ...more,
      ['private.accounts.debit_card_issuance_master_card.disclaimer', null, 'bold'],
    ],
  },
];
