/*
 * Picks a beneficiary's addition out of the facade and lays it out as a box, for the pages that
 * enter, confirm and acknowledge it.
 */
import { type MoiFacade } from '@domains/bills/facades/moi-facade';
import { AddMOIBeneficiary } from '@domains/bills/models/moi';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The last one that was created. The facade keeps a deletion in the same place. */
export const heldAddition = ({ currentTransaction }: MoiFacade): AddMOIBeneficiary | undefined =>
  currentTransaction instanceof AddMOIBeneficiary ? currentTransaction : undefined;

/**
 * An empty field puts false in the place of its row. The step is 'back' because the confirm page
 * leaves with that name when the box is edited.
 */
export const additionBoxes = (addition: AddMOIBeneficiary | undefined): readonly RecordBox<'back'>[] => [
  {
    title: 'common.details',
    step: 'back',
    rows: [
      !!addition?.nickname && ['private.sadad.beneficiary_management.short_name_placeholder', addition.nickname],
      !!addition?.subscription && ['private.sadad.beneficiary_management.beneficiary_id_placeholder', addition.subscription],
    ],
  },
];
