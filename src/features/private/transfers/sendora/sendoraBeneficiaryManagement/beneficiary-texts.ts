import { type TextKey } from '@framework/i18n/text-key';

const TEXTS = 'private.transfers.sendora.sendora_beneficiary_management';

type RestOf<Key> = Key extends `${typeof TEXTS}.${infer Rest}` ? Rest : never;
/** The key of a text of these flows, without what they all begin with. */
export type ShortKey = RestOf<TextKey>;

export const key = (short: ShortKey): TextKey => `${TEXTS}.${short}`;

export const formTitle = (isEdit: boolean) => key(isEdit ? 'edit_sendora_beneficiary_title' : 'add_sendora_beneficiary_title');
