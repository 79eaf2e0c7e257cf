/*
 * Turns a change of program into a single box of label and value rows for the confirm and summary
 * views. A missing change still gives the box. If showsCurrent is false, the last entry is false
 * itself and not a row, so the code that draws the rows must skip it.
 */
import { type CardChangeTavoni } from '@domains/cards/models/credit-cards';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const TEXTS = 'private.credit_cards.details';

/** The receipt leaves out the program before the change. */
export const tavoniBoxes = (change: CardChangeTavoni | null | undefined, showsCurrent: boolean): readonly RecordBox<'back'>[] => [
  {
    title: `${TEXTS}.tavoni_program_management`,
    step: 'back',
    rows: [
      [`${TEXTS}.short_name`, change?.card?.cardType],
      [`${TEXTS}.card_number`, change?.card?.number],
      [`${TEXTS}.new_tavoni_program`, change?.tavoniType],
      [`${TEXTS}.change_date`, formatDate(change?.date, DATE_FORMAT)],
      showsCurrent && [`${TEXTS}.current_tavoni_program`, change?.oldCurrentType],
    ],
  },
];
