import { type SMSNotificationActivationUpdate } from '@domains/settings/models/user-settings';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The number that the change is about, if the bank names it. */
export const phoneBoxes = (change: SMSNotificationActivationUpdate | null | undefined): readonly RecordBox<'transaction'>[] =>
  change?.phoneNumber
    ? [{ title: 'common.details', step: 'transaction', rows: [['private.settings.varenta_sms.selected_phone', change.phoneNumber]] }]
    : [];
