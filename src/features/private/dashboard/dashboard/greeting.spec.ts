/*
 * Checks the first and last hour of each greeting, so that a shifted boundary fails.
 */
import { greetingAt } from './greeting';

it.each([
  [0, 'evening'],
  [4, 'evening'],
  [5, 'morning'],
  [11, 'morning'],
  [12, 'afternoon'],
  [16, 'afternoon'],
  [17, 'evening'],
  [23, 'evening'],
])('at %i it says good %s', (hour, time) => expect(greetingAt(hour)).toBe(`private.dashboard.greeting_${time}`));
