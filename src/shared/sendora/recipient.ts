import { MONEYGRAM_DEPOSIT } from '@domains/sendora/models/delivery-types';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { dashed } from '@shared/text/joined';

/** What tells two accounts of one person at one bank apart. Who fetches the money has none. */
export const accountNumberOf = ({ deliveryType, iban, deliveryDetail3 }: SendoraBeneficiary): string | undefined =>
  deliveryType === MONEYGRAM_DEPOSIT ? deliveryDetail3 : iban || deliveryDetail3;

interface Recipient {
  readonly id: string | undefined;
  readonly name: string;
  readonly deliveryType: string | undefined;
  readonly country: string | undefined;
  readonly accountNumber?: string;
  readonly currency: string | undefined;
}

/** Who gets a remittance, and how. */
export const recipientBox = ({ id, name, deliveryType, country, accountNumber, currency }: Recipient): RecordBox<never> => ({
  title: 'common.to',
  party: { name: dashed(id, name) },
  lines: [dashed(deliveryType, country), accountNumber],
  currency,
});
