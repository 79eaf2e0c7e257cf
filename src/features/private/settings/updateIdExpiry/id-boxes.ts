/*
 * Builds the one box that each page of this flow shows; the pages differ in which pair of expiry
 * dates they ask for.
 */
import { type KycIdInformation } from '@domains/settings/models/user-settings';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The ID with the expiry date that the bank has on record, or with that of the registry. */
export function idBoxes(id: KycIdInformation | null | undefined, dates: 'on record' | 'of the registry'): readonly RecordBox[] {
  // A missing ID gives no box, so a page can call this before its data has arrived.
  if (!id) return [];
  // Both dates are taken from the same source, so the two calendars cannot disagree: 'on record'
  // gives expiryDate with expiryDateHijri, the other choice gives elmExpiryDate with
  // elmExpiryDateHijri.
  const [expiry, expiryHijri] = dates === 'on record' ? [id.expiryDate, id.expiryDateHijri] : [id.elmExpiryDate, id.elmExpiryDateHijri];
  return [
    {
      title: 'private.settings.update_id_expiry.id_information',
      rows: [
        ['private.settings.update_id_expiry.id_number', id.idNumber],
        ['private.settings.update_id_expiry.id_type', id.idTypeDescription],
        ['private.settings.update_id_expiry.issue_id', id.idIssuePlace],
        ['private.settings.update_id_expiry.id_expiry_date', expiry],
        ['private.settings.update_id_expiry.id_expiry_date_hijri', expiryHijri],
        ['private.settings.update_id_expiry.occupation', id.occupationDescription],
      ],
    },
  ];
}
