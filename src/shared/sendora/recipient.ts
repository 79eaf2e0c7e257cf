import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

type Part = string | undefined;

/** Parts that are missing leave no gap. */
export const fullName = (...parts: readonly Part[]): string => parts.filter(Boolean).join(' ');
export const dashed = (...parts: readonly Part[]): string => parts.filter(Boolean).join(' - ');

interface Recipient {
  readonly id: Part;
  readonly name: string;
  readonly deliveryType: Part;
  readonly country: Part;
  readonly currency: Part;
}

/** Who gets a remittance, and how. */
export const recipientBox = ({ id, name, deliveryType, country, currency }: Recipient): RecordBox<never> => ({
  title: 'common.to',
  party: { name: dashed(id, name) },
  lines: [dashed(deliveryType, country)],
  currency,
});
