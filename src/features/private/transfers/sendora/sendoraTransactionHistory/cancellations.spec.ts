/*
 * Checks which road cancellationRoad picks for eight entries, with the MoneyGram option and
 * without it.
 */
import { SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { cancellationRoad } from './cancellations';

const moneygram = { benDeliveryTypeDescription: 'MONEYGRAM COURIER' };

// In the sixth row the option makes a disbursed MoneyGram entry end at undefined although
// isSNDAYCancellable is set; without the option that flag gives 'remittance'.
it.each<[entry: object, withOption: string | undefined, without: string | undefined]>([
  [{ benDeliveryTypeDescription: 'PICKUP', status: 'PENDING' }, undefined, undefined],
  [{ isSNDAYCancellable: true }, 'remittance', 'remittance'],
  [{ isSNDAYCancellable: true, isSNDMGCancellable: true }, 'moneygram', 'moneygram'],
  [{ ...moneygram, status: 'SENT' }, 'direct', undefined],
  [{ ...moneygram, status: 'REFUNDED' }, undefined, undefined],
  [{ ...moneygram, status: 'DISBURSED', isSNDAYCancellable: true }, undefined, 'remittance'],
  [{ ...moneygram, status: 'DISBURSED', isSNDMGCancellable: true }, 'direct', 'moneygram'],
  [{ ...moneygram, status: 'SENT', isSNDMGCancellable: true, siebelTicketSn: '1-1' }, undefined, undefined],
])('%j is cancelled as %s with the MoneyGram option, and as %s without', (entry, ...roads) => {
  // The option is tried as true first, to match the column order of the table.
  expect([true, false].map((option) => cancellationRoad(new SendoraTransactionInquiry(entry), option))).toEqual(roads);
});
