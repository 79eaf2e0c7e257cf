import { type CardCashAdvance } from '@domains/cards/models/credit-cards';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const TEXTS = 'private.credit_cards.cash_advance';

/** "Fee" stands twice: without VAT, and with it. */
export const cashAdvanceBoxes = (advance: CardCashAdvance | null | undefined): readonly RecordBox<'back'>[] => [
  { title: 'common.to', step: 'back', account: advance?.accountTo },
  { title: 'common.from', step: 'back', card: advance?.cardFrom },
  {
    title: `${TEXTS}.amount`,
    step: 'back',
    rows: [
      [`${TEXTS}.amount`, advance?.amount, 'bold'],
      [`${TEXTS}.fee`, advance?.feeWithoutVAT, 'bold'],
      [`${TEXTS}.vat`, advance?.vat, 'plain'],
      [`${TEXTS}.fee`, advance?.fee, 'plain'],
      [`${TEXTS}.payment_date`, advance?.timestamp],
    ],
  },
];
