import { isDeposit, isPickup } from '@domains/sendora/models/delivery-types';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type TextKey } from '@framework/i18n/text-key';

const TEXTS = 'private.transfers.sendora.sendora_beneficiary_management';

type RestOf<Key> = Key extends `${typeof TEXTS}.${infer Rest}` ? Rest : never;
/** The key of a text of these flows, without what they all begin with. */
export type ShortKey = RestOf<TextKey>;

export const key = (short: ShortKey): TextKey => `${TEXTS}.${short}`;

export const formTitle = (isEdit: boolean) => key(isEdit ? 'edit_sendora_beneficiary_title' : 'add_sendora_beneficiary_title');

/** Some countries use the second line of the address for something else. */
export function secondAddressLabel({ country, deliveryType }: Pick<SendoraBeneficiary, 'country' | 'deliveryType'>) {
  if (country === 'EGY' && isPickup(deliveryType)) return 'beneficiary_address_PICKUPEGY';
  return country === 'IND' && isDeposit(deliveryType) ? 'beneficiary_address_INDIA' : 'beneficiary_address_default';
}
