/*
 * Turns the branch and card stored in the facade into the title, box and note that the
 * confirmation and summary pages show.
 */
import { type CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

export const AssignOrViewType = { ASSIGN: 'Assign', VIEW: 'View' } as const;

const TEXTS = 'private.credit_cards.assign';

/** What the two branches say on the pages that they share. */
export function pinBranch({ assignOrView, selectedCard }: CreditCardsFacade) {
  // Anything but 'View', even a branch not yet set, counts as assigning.
  const isView = assignOrView === AssignOrViewType.VIEW;
  // 'edit' is the event that the confirmation page hands to its exits.
  const box: RecordBox<'edit'> = {
    title: isView ? `${TEXTS}.view_pin_of` : `${TEXTS}.assign_pin_to`,
    step: 'edit',
    card: selectedCard ?? undefined,
  };
  const note: Note = { lines: [isView ? `${TEXTS}.your_pin` : `${TEXTS}.assign_pin_succesful`] };
  return { isView, title: isView ? `${TEXTS}.view_pin` : `${TEXTS}.assign_pin`, boxes: [box], note } as const;
}
