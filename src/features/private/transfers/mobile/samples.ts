/*
 * Holds the made-up accounts and boxes that the sample steps display.
 */
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const SAMPLE_IBAN = 'SA03 8000 0000 6080 1016';

/**
 * The index starts at 0, so the ids run from acc1 to acc4. The list of cards is tracked by them,
 * so they must stay distinct.
 */
export const SAMPLE_ACCOUNTS = ['Main Account', 'Secondary Account', 'Another Account', 'Not Important Account'].map((name, i) => ({
  id: `acc${i + 1}`,
  name,
  account: SAMPLE_IBAN,
}));

export const SAMPLE_BOXES: readonly RecordBox[] = [
  { title: 'private.transfers.mobile.from', step: 'from', rows: [[{ text: SAMPLE_IBAN }, '123,456.76 SAR']] },
  {
    title: 'private.transfers.mobile.details',
    step: 'main',
    rows: [
      ['private.transfers.mobile.bills', 'SAD - Saudy Ryals'],
      ['private.transfers.mobile.payment_date', '01 - Savings'],
    ],
  },
];
