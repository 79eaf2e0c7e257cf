/*
 * Turns a transfer into the boxes for beneficiary, account, amounts and details. The rate is
 * worked out by the caller and passed in, so this stays a plain function of its arguments, and one
 * flag switches between the texts before and after the transfer is done.
 */
import { type Transfer } from '@domains/transfers/models/transfers';
import { DAY_MONTH_FORMAT, formatDate } from '@framework/core/util/dates';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { feeRows } from '@shared/transfers/fee-rows';

/** What the customer checks before confirming; with `isDone`, what the receipt shows. */
export function internationalBoxes(transfer: Transfer, rate: Pick<RecordBox, 'rows' | 'notice'>, isDone = false): readonly RecordBox[] {
  // There may be no deal, and the destination amount is then the transfer's own amount, formatted
  // with the paying account at hand.
  const { beneficiary, crossCurrencyDeal: deal } = transfer;
  // Each `step` names the flow step where that part can be changed; the confirmation page passes
  // it on when an edit link is used, so it has to match the flow's steps. An empty IBAN also gives
  // way to the account number, because `||` is used. Missing rate rows add nothing, and before the
  // transfer is done the row for the reference number is `false` instead of a pair.
  return [
    {
      title: 'common.to',
      step: 'main',
      party: beneficiary,
      currency: beneficiary?.currency?.currency,
      lines: [beneficiary?.iban || beneficiary?.account?.number],
    },
    { title: 'common.from', step: 'from', account: transfer.accountFrom },
    {
      title: 'private.transfers.international.amount_label',
      step: 'details',
      rows: [
        ...feeRows(transfer, {
          amount: 'private.transfers.international.transfer_amount',
          fee: 'private.transfers.international.fee',
          vat: 'private.transfers.international.vat',
          total: 'private.transfers.international.total_amount',
        }),
        [
          'private.transfers.international.destination_amount',
          deal ? deal.convertedAmount : withDecimals(transfer.amount, transfer.accountFrom),
        ],
        ...(rate.rows ?? []),
      ],
      notice: rate.notice,
    },
    {
      title: isDone ? 'private.transfers.international.details' : 'common.details',
      step: 'details',
      rows: [
        ['private.transfers.international.value_date', formatDate(transfer.valueDate, DAY_MONTH_FORMAT)],
        ['private.transfers.international.fee_type', transfer.feeChargeTo],
        ['private.transfers.international.purpose_label', transfer.purposeDescription],
        ['private.transfers.international.notes_label', transfer.instruction1],
        isDone && ['private.transfers.international.reference_number', transfer.journalId],
      ],
    },
  ];
}
