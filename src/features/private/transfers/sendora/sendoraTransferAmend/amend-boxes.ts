/*
 * Lays out the reference and the beneficiary's names as one box of rows, and holds the text keys
 * the steps of this flow share. The confirm and summary steps both build their box here from a
 * request, so the two pages show the same rows.
 */
import { type SendoraAmendRequest } from '@domains/sendora/models/sendora';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** What the keys of this flow's texts begin with. */
export const TEXTS = 'private.transfers.sendora.sendora_transfer_amend';
export const TITLE = `${TEXTS}.sendora_transfer_amend_title` as const;

/**
 * A null request still gives the box, with its values undefined. The `!!` turns a missing or empty
 * fourth name into plain `false` in place of a row, so '' never ends up in the list.
 */
export const amendBoxes = (request: SendoraAmendRequest | null): readonly RecordBox<'details'>[] => [
  {
    title: 'common.details',
    step: 'details',
    rows: [
      [`${TEXTS}.reference`, request?.bankReferenceNumber],
      [`${TEXTS}.beneficiary_first_name`, request?.benFirstName],
      [`${TEXTS}.beneficiary_second_name`, request?.benMiddleName],
      [`${TEXTS}.beneficiary_last_name`, request?.benLastName],
      !!request?.benFourthName && [`${TEXTS}.beneficiary_fourth_name`, request.benFourthName],
    ],
  },
];
