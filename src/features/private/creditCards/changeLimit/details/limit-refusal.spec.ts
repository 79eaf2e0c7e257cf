import { Card } from '@domains/cards/models/card';
import { CardLimit } from '@domains/cards/models/credit-cards';
import { limitRefusal } from './limit-refusal';

it.each([
  [2000, 9000, 5000, undefined],
  [9000, 9000, undefined, undefined],
  [1999.99, 9000, 5000, 'out_of_range'],
  [9000.01, 9000, 5000, 'out_of_range'],
  [5000, 9000, 5000, 'new_limit_equals_old'],
  [12_000, 9000, 12_000, 'out_of_range'],
  [3000, undefined, 5000, 'error_message_unexpected'],
])('a limit of %s, between 2000 and %s, in place of %s: %s', (limit, highest, present, refusal) => {
  const range = new CardLimit({ minimumLimit: { value: 2000 }, maximumLimit: { value: highest } });
  expect(
    limitRefusal(limit, range, new Card({ cardLimit: { value: present } }))
      ?.split('.')
      .at(-1),
  ).toBe(refusal);
});
