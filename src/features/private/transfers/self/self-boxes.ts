/*
 * Builds the boxes that sum up a transfer between own accounts: the two accounts, the amounts and
 * the notes. Each box names the flow step that its content comes from, main, from or details.
 */
import { type OwnTransfer } from '@domains/transfers/models/own-transfer';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { hasCosts } from '@shared/transfers/fee-rows';

/** What the customer checks before confirming, and reads again on the receipt. */
export function selfBoxes(
  transfer: OwnTransfer,
  rate: Pick<RecordBox, 'rows' | 'notice'>,
  ...details: readonly BoxRow[]
): readonly RecordBox[] {
  // With a deal, both the total and the converted amount get a row. Without one, the total needs
  // hasCosts to agree, and a falsy entry takes the place of a row left out.
  const deal = transfer.crossCurrencyDeal;
  return [
    { title: 'common.to', step: 'main', account: transfer.accountTo },
    { title: 'common.from', step: 'from', account: transfer.accountFrom },
    {
      title: 'private.transfers.self.amount',
      step: 'details',
      rows: [
        ['private.transfers.self.transfer_amount', withDecimals(transfer.amount, transfer.accountFrom, transfer.accountTo)],
        (deal || hasCosts(transfer)) && ['private.transfers.self.total_amount', transfer.totalAmount],
        deal && ['private.transfers.self.destination_amount', deal.convertedAmount],
        ...(rate.rows ?? []),
      ],
      notice: rate.notice,
    },
    { title: 'common.details', step: 'details', rows: [['private.transfers.self.notes', transfer.narration], ...details] },
  ];
}
