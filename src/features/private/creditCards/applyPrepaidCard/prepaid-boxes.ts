import { type CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

export const prepaidBoxes = (title: TextKey, { embossedName, selectedAccount }: CreditCardsFacade): readonly RecordBox<'back'>[] => [
  {
    title,
    step: 'back',
    rows: [
      ['private.credit_cards.apply_prepaid_card.name_printed_on_card', embossedName],
      ['private.credit_cards.apply_prepaid_card.account', selectedAccount?.iban],
    ],
  },
];
