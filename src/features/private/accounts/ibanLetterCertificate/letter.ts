import { inject } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type EStatementStamp } from '@domains/accounts/models/e-statement-stamp';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

type TextName =
  | 'title'
  | 'select_account'
  | 'no_accounts_available'
  | 'account'
  | 'iban_number'
  | 'bban_number'
  | 'download_letter_certificate'
  | 'note_message';

const textsOf =
  (group: 'iban_letter' | 'iban_certificate') =>
  (name: TextName): TextKey =>
    `private.accounts.iban_letter_certificate.${group}.${name}`;

/** All that sets the IBAN letter and the balance certificate apart, by the name of the flow. */
const LETTERS = {
  ibanLetter: {
    text: textsOf('iban_letter'),
    create: 'postBalanceLetterEStatementStamps',
    showsBalance: false,
    backResetsAccounts: true,
  },
  ibanCertificate: {
    text: textsOf('iban_certificate'),
    create: 'postBalanceCertificateEStatementStamps',
    showsBalance: true,
    backResetsAccounts: false,
  },
} as const;
type Letter = (typeof LETTERS)[keyof typeof LETTERS];

/** The one that the running flow orders. */
export const injectLetter = (): Letter => LETTERS[inject(FlowFacade).getName() as keyof typeof LETTERS];

/** The rows stay empty until the bank has made the letter. */
export const letterBoxes = ({ text, showsBalance }: Letter, account?: Account, stamp?: EStatementStamp): RecordBox<'back'>[] => [
  { title: text('account'), step: 'back', account },
  {
    title: 'common.details',
    rows: [
      [text('iban_number'), stamp?.iban],
      [text('bban_number'), stamp?.bban],
      showsBalance && ['private.accounts.iban_letter_certificate.iban_certificate.balance', stamp?.accountFrom?.balance],
    ],
  },
];
