/*
 * Runs decideStart over a table of customer states, twice per row: once as opened from the tile
 * and once without a menu choice.
 */
import { decideStart } from './start-decision';

// The flag goes down only for a registered customer whose status is PENDING or
// NO_EXISTING_REQUEST; EXPIRED leaves it up.
it.each([
  // registered, status, flag before, redirect, flag after
  [false, undefined, false, 'register', false],
  [false, 'PENDING', true, 'register', true],
  [true, 'PENDING', false, 'pending', false],
  [true, 'PENDING', true, undefined, false],
  [true, 'NO_EXISTING_REQUEST', true, undefined, false],
  [true, 'EXPIRED', true, undefined, true],
  [true, undefined, false, undefined, false],
])(
  'registered %s, %s, just cancelled %s: the tile leads to %s, and nothing else redirects',
  (isRegistered, status, flag, redirect, after) => {
    const facts = { isRegistered, status, requestCancelled: flag };
    expect(decideStart({ ...facts, menuSelected: 'atmWithdrawal' })).toEqual({ redirect, requestCancelled: after });
    // Without menuSelected there is no redirect, yet the flag changes just the same.
    expect(decideStart(facts)).toEqual({ redirect: undefined, requestCancelled: after });
  },
);
