/*
 * Builds the boxes that describe a transfer: who gets it, which account pays, the amount with its
 * fees, and the details. One function serves both the check before confirming and the receipt, and
 * isDone switches between them. The step in each box is a step name of the local flow.
 */
import { type Transfer } from '@domains/transfers/models/transfers';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { feeRows } from '@shared/transfers/fee-rows';

/** What the customer checks before confirming; with `isDone`, what the receipt shows. */
export function localBoxes(transfer: Transfer, isDone = false): readonly RecordBox[] {
  const { beneficiary } = transfer;
  const number = beneficiary?.account?.number;
  // Before confirming, the bank name comes first and then the account number. The receipt leads
  // with the IBAN; `||` also replaces an empty IBAN by the number.
  const lines = isDone ? [beneficiary?.iban || number, beneficiary?.bankName] : [beneficiary?.bankName, number];
  return [
    { title: 'common.to', step: 'main', party: beneficiary, lines },
    { title: 'common.from', step: 'from', account: transfer.accountFrom },
    {
      title: 'private.transfers.local.amount',
      step: 'details',
      rows: feeRows(transfer, {
        amount: 'private.transfers.local.transferAmount',
        fee: 'private.transfers.local.fee',
        vat: 'private.transfers.local.vat',
        total: 'private.transfers.local.totalAmount',
      }),
    },
    {
      title: 'private.transfers.local.details',
      step: 'details',
      rows: [
        ['private.transfers.local.valueDate', formatDate(transfer.valueDate, DATE_FORMAT)],
        ['private.transfers.local.purpose', transfer.purposeDescription],
        ['private.transfers.local.notes', transfer.instruction1],
        isDone && ['private.transfers.local.referenceNumber', transfer.journalId],
      ],
    },
  ];
}
