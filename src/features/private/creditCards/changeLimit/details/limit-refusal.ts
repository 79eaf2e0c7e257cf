import { type Card } from '@domains/cards/models/card';
import { type CardLimit } from '@domains/cards/models/credit-cards';
import { type TextKey } from '@framework/i18n/text-key';

/** Why a card can't have this limit, if so. Both bounds are allowed; without them nothing is. */
export function limitRefusal(limit: number, range: CardLimit | null | undefined, card: Card): TextKey | undefined {
  const lowest = range?.minimumLimit?.value;
  const highest = range?.maximumLimit?.value;
  if (lowest === undefined || highest === undefined) return 'common.error_message_unexpected';
  if (limit < lowest || limit > highest) return 'private.credit_cards.change_limit.out_of_range';
  return limit === card.cardLimit?.value ? 'private.credit_cards.change_limit.new_limit_equals_old' : undefined;
}
