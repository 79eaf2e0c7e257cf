import { type SendoraBeneficiary, type SendoraTransfer, SendoraTransferInfo } from '@domains/sendora/models/sendora';
import { type BoxRows, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { rateNumber } from '@shared/display/amount-item/amount-parts';
import { accountNumberOf, recipientBox } from '@shared/sendora/recipient';
import { fullName } from '@shared/text/joined';
import { TEXTS } from './transfer-texts';

interface Page {
  readonly isSummary: boolean;
  readonly isMoneygramOption: boolean;
  /** What a rate stands after, in the customer's language: "1.00 SAR =". */
  readonly rateEquals: string;
}

const aboutBeneficiary = (to: SendoraBeneficiary): BoxRows => [
  [`${TEXTS}.beneficiary_id`, to.recipientId],
  [`${TEXTS}.first_name`, to.firstName],
  [`${TEXTS}.second_name`, to.middleName],
  [`${TEXTS}.third_name`, to.lastName],
  [`${TEXTS}.country`, to.countryName],
  [`${TEXTS}.delivery_type`, to.deliveryType],
  [`${TEXTS}.bank`, to.deliveryDetail0 || to.deliveryDetail1Description],
  [`${TEXTS}.account_number`, accountNumberOf(to)],
];

/** What the customer checks before confirming, and reads again on the receipt. */
export function transferBoxes(transfer: SendoraTransfer, { isSummary, isMoneygramOption, rateEquals }: Page): readonly RecordBox[] {
  const { beneficiary: to, transferInfo: quote = new SendoraTransferInfo(), sendoraTransferReceipt: receipt } = transfer;
  const isPromoted = isMoneygramOption && !!transfer.promoCode;
  const hasDiscount = isPromoted && !!(isSummary ? quote.promoCodeDiscount : quote.promoCodeDiscountAmount);
  const rateLine = (rate: string | number | undefined, currency?: string) =>
    rate ? `${rateEquals} ${rateNumber(rate)} ${currency || (quote.destinationAmount?.currency ?? '')}` : undefined;
  const weight = isSummary ? 'plain' : 'bold';

  const estimates = [
    [`${TEXTS}.estimated_receive_amount`, quote.estimatedReceiveAmount, 'plain'],
    [
      `${TEXTS}.estimated_exchange_rate`,
      isSummary ? rateNumber(quote.estimatedExchangeRate) : rateLine(quote.estimatedExchangeRate, quote.estimatedCurrency),
      'plain',
    ],
    [`${TEXTS}.estimated_currency`, quote.estimatedCurrency, 'plain'],
    [`${TEXTS}.total_receive_fees`, quote.totalReceiveFees, 'plain'],
    [`${TEXTS}.total_receive_taxes`, quote.totalReceiveTaxes, 'plain'],
  ] as const;

  return [
    {
      ...recipientBox({
        id: to?.recipientId,
        name: fullName(to?.firstName, to?.middleName, to?.lastName),
        deliveryType: to?.deliveryType,
        country: to?.countryName,
        accountNumber: to && accountNumberOf(to),
        currency: to?.deliveryCurrencyCode,
      }),
      step: 'main',
      folded: to && !isSummary ? aboutBeneficiary(to) : [],
    },
    { title: 'common.from', step: 'from', account: transfer.accountFrom },
    {
      title: `${TEXTS}.amount`,
      step: 'details',
      rows: [
        [`${TEXTS}.transfer_amount`, quote.netAmount, weight],
        [`${TEXTS}.fee`, quote.feeExcludingVat, weight],
        [`${TEXTS}.vat`, quote.vatAmountInSAR, weight],
        ...estimates.filter(([, value]) => isPromoted && value),
        [`${TEXTS}.total_amount`, quote.sourceAmount, 'bold'],
        [`${TEXTS}.destination_amount`, quote.destinationAmount, 'bold'],
        [`${TEXTS}.exchange_rate`, rateLine(quote.exchangeRate), 'plain'],
      ],
    },
    {
      title: 'common.details',
      step: 'details',
      rows: [
        [`${TEXTS}.purpose`, transfer.purposeGroup],
        isSummary && [`${TEXTS}.reference_number`, receipt?.bankReferenceNumber],
        isSummary && [`${TEXTS}.pickup_code`, receipt?.pickupCode],
        hasDiscount && [`${TEXTS}.discount`, quote.promoCodeDiscountAmount, 'bold'],
      ],
    },
  ];
}
