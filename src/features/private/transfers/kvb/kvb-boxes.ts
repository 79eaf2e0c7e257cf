/*
 * Turns a transfer into the boxes for beneficiary, paying account, amount and details, in that
 * order, for both the confirm and the summary page. The draft fills in what the bank's answer
 * lacks and decides whether there is an exchange.
 */
import { type Transfer } from '@domains/transfers/models/transfers';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { hasCosts } from '@shared/transfers/fee-rows';

interface More {
  /**
   * These rows follow those of the amount box, and the notice becomes its notice.
   */
  readonly amount?: Pick<RecordBox, 'rows' | 'notice'>;
  /**
   * Put after purpose and notes in the last box.
   */
  readonly details?: readonly BoxRow[];
}

/** Whether the money changes its currency on the way. */
export function isExchange({ accountFrom, beneficiary }: Transfer): boolean {
  // A currency missing on either side counts as no exchange: SAR to USD gives true, SAR to SAR or
  // to an unknown one false.
  const [from, to] = [accountFrom, beneficiary].map((side) => side?.currency?.currency);
  return !!from && !!to && from !== to;
}

/** What the customer checks before confirming, and reads again on the receipt. The bank may leave out an IBAN that the draft has. */
export function kvbBoxes(transfer: Transfer, draft: Transfer, { amount = {}, details = [] }: More): readonly RecordBox[] {
  const { beneficiary } = transfer;
  // An IBAN from either object goes before a number from either, and the || also passes over empty
  // strings.
  const [account, drafted] = [beneficiary?.account, draft.beneficiary?.account];
  const hasExchange = isExchange(draft);
  return [
    {
      title: 'common.to',
      step: 'main',
      party: beneficiary,
      lines: [account?.formatedIban || drafted?.formatedIban || account?.number || drafted?.number],
    },
    { title: 'common.from', step: 'from', account: transfer.accountFrom },
    {
      title: 'private.transfers.kvb.amount',
      step: 'details',
      rows: [
        ['private.transfers.kvb.transfer_amount', withDecimals(transfer.amount, transfer.accountFrom, beneficiary)],
        (hasExchange || hasCosts(transfer)) && ['private.transfers.kvb.total_amount', transfer.totalAmount],
        hasExchange && ['private.transfers.kvb.destination_amount', transfer.crossCurrencyDeal?.convertedAmount],
        ...(amount.rows ?? []),
      ],
      notice: amount.notice,
    },
    {
      title: 'common.details',
      step: 'details',
      rows: [
        ['private.transfers.kvb.purpose', transfer.purposeDescription],
        ['private.transfers.kvb.notes', transfer.instruction1],
        ...details,
      ],
    },
  ];
}
