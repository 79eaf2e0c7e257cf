/*
 * Pins down `isNewer` by example: parts compare as numbers, so 1.10.0 is newer than 1.9.9, and a
 * missing minimum is never newer.
 */
import { isNewer } from './enforce-upgrade';

describe('a required version', () => {
  it.each([
    ['1.13.0', '1.12.4', true],
    ['1.12.4', '1.12.4', false],
    ['1.12.4', '1.13', false],
    ['2', '1.99.99', true],
    ['1.12.4.1', '1.12.4', false],
    ['1.10.0', '1.9.9', true],
    ['1.13.0-beta', '1.12.4', false],
    ['', '1.12.4', false],
    [undefined, undefined, false],
  ])('%s is newer than %s: %s', (minimum, market, newer) => expect(isNewer(minimum, market)).toBe(newer));
});
