import { type TextKey } from '@framework/i18n/text-key';

/** Why a customer with this status can't remit, if the bank says that they can't. */
export function whyNoRemittance(status: string | null | undefined): TextKey | null {
  if (status === 'ADD_SENDER' || status === 'ACT_SENDER')
    return 'private.transfers.sendora.sendora_beneficiary_management.sender_status_error';
  return status === 'ADD_BENEFICIARY' ? 'private.transfers.sendora.sendora_transfer.sender_status_error' : null;
}
