import { SendoraBeneficiary, SendoraTransfer, SendoraTransferInfo } from '@domains/sendora/models/sendora';
import { transferBoxes } from './transfer-boxes';
import { TEXTS } from './transfer-texts';

const BEFORE_CONFIRMING = { isSummary: false, isMoneygramOption: true, rateEquals: '1.00 SAR =' };

it.each<[beneficiary: object, account?: string, bank?: string]>([
  [{ deliveryType: 'DDEPOSIT', iban: 'EG38', deliveryDetail3: '100', deliveryDetail0: 'Papyrus' }, 'EG38', 'Papyrus'],
  [{ deliveryType: 'DDEPOSIT', deliveryDetail3: '100', deliveryDetail1Description: 'Papyrus' }, '100', 'Papyrus'],
  [{ deliveryType: 'MONEYGRAM DDEPOSIT', iban: 'EG38', deliveryDetail3: '100' }, '100'],
  [{ deliveryType: 'PICKUP' }],
])('says for %o which account gets the money, at once and among the details', (beneficiary, account, bank) => {
  const [to] = transferBoxes(new SendoraTransfer({ beneficiary: new SendoraBeneficiary(beneficiary) }), BEFORE_CONFIRMING);
  const details = to.folded?.slice(-2).map((row) => row && row[1]);
  expect([to.lines?.[1], details]).toEqual([account, [bank, account]]);
});

it.each([
  ['USD', '1.00 SAR = 0.27 USD'],
  ['', '1.00 SAR = 0.27 PHP'],
])('writes the estimated rate in the estimated currency "%s", else in that of the destination', (estimatedCurrency, expected) => {
  const transferInfo = new SendoraTransferInfo({
    estimatedCurrency,
    estimatedExchangeRate: '0.27',
    destinationAmount: { currency: 'PHP' },
  });
  const rows = transferBoxes(new SendoraTransfer({ promoCode: '1', transferInfo }), BEFORE_CONFIRMING).flatMap((box) => box.rows ?? []);
  expect(rows.find((row) => row && row[0] === `${TEXTS}.estimated_exchange_rate`)).toContain(expected);
});
