import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { dashed } from '@shared/text/joined';

interface Recipient {
  readonly id: string | undefined;
  readonly name: string;
  readonly deliveryType: string | undefined;
  readonly country: string | undefined;
  readonly currency: string | undefined;
}

/** Who gets a remittance, and how. */
export const recipientBox = ({ id, name, deliveryType, country, currency }: Recipient): RecordBox<never> => ({
  title: 'common.to',
  party: { name: dashed(id, name) },
  lines: [dashed(deliveryType, country)],
  currency,
});
