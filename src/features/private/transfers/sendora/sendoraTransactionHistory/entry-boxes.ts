/*
 * Builds the boxes of labels and values in which this flow shows a remittance. Three builders
 * cover the details page, the cancellation with a reason and the direct one; the first two share
 * the amount box. The rows written here pair a text key with a value taken from the entry as it
 * is, apart from the exchange rate.
 */
import { type SendoraTransactionInquiry as Entry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { type TranslateService } from '@framework/i18n/translate-service';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { rateNumber } from '@shared/display/amount-item/amount-parts';
import { recipientBox } from '@shared/sendora/recipient';
import { fullName } from '@shared/text/joined';

/** What the keys of this flow's texts begin with. */
export const TEXTS = 'private.transfers.sendora.sendora_transaction_history';
/**
 * The const assertion keeps the literal type of the key instead of widening it to string.
 */
export const TITLE = `${TEXTS}.transaction_history_title` as const;

/** What a page shows of a past remittance. */
export type EntryBoxes = (entry: Entry, texts: TranslateService) => readonly RecordBox[];

function amountBox({ transferAmt, fee, netAmnt, exRate }: Entry, texts: TranslateService): RecordBox {
  // Translated here, with rate and currency filled in, so the row receives a finished text.
  // Without a transfer amount the currency is an empty text.
  const rate = texts.instant(`${TEXTS}.exchange_rate_equivalency`, { exchange: rateNumber(exRate), currency: transferAmt?.currency ?? '' });
  return {
    title: `${TEXTS}.label_amount`,
    rows: [
      [`${TEXTS}.label_transfer_amount`, transferAmt],
      [`${TEXTS}.label_fee`, fee],
      [`${TEXTS}.label_total_amount`, netAmnt],
      [`${TEXTS}.label_exchange_rate`, rate],
    ],
  };
}

export const detailBoxes: EntryBoxes = (entry, texts) => [
  recipientBox({
    id: entry.benId,
    name: fullName(entry.benFirstName, entry.benMiddleName, entry.benLastName),
    deliveryType: entry.benDeliveryTypeDescription,
    country: entry.benCountryName,
    currency: entry.benDeliveryCurrency?.currency,
  }),
  amountBox(entry, texts),
  {
    title: 'common.details',
    rows: [
      [`${TEXTS}.label_ref_number`, entry.ref],
      [`${TEXTS}.label_pick_code`, entry.pickUpCode],
      [`${TEXTS}.label_status`, entry.status],
    ],
  },
];

export const cancellationBoxes: EntryBoxes = (entry, texts) => [
  {
    title: 'common.details',
    rows: [
      [`${TEXTS}.label_transaction_date`, entry.transDate],
      [`${TEXTS}.label_beneficiary_ref`, entry.benId],
      [`${TEXTS}.label_beneficiary_fn`, entry.benFirstName],
      [`${TEXTS}.label_beneficiary_sn`, entry.benMiddleName],
      [`${TEXTS}.label_beneficiary_tn`, entry.benLastName],
    ],
  },
  amountBox(entry, texts),
];

/**
 * Accepts a missing entry, as the summary may have a record without its remittance; the rows then
 * keep their labels and carry undefined. It has no texts parameter and still fits EntryBoxes,
 * since a function may take fewer arguments than its type offers.
 */
export const directCancellationBoxes = (entry: Entry | undefined): readonly RecordBox[] => [
  {
    title: 'common.details',
    rows: [
      [`${TEXTS}.label_ref_number`, entry?.ref],
      [`${TEXTS}.label_transaction_date`, entry?.transDate],
      [`${TEXTS}.label_transfer_amount`, entry?.transferAmt],
      [`${TEXTS}.label_beneficiary_fn`, entry?.benFirstName],
    ],
  },
];
