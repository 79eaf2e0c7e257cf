/*
 * Runs CommonUtil together with the real date code and KeyDescriptionResponse. The date table
 * covers guessed input, where text is tried against known patterns before the platform parses it;
 * a separate case fixes the input pattern. The others cover key text, row identity and records
 * turned into data.
 */
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CommonUtil } from './common-util';
import { DATE_FORMAT, DATE_TIME_FORMAT, DAY_MONTH_FORMAT, ISO_DATE_FORMAT, YEAR_MONTH_DAY_FORMAT } from './dates';

describe('CommonUtil', () => {
  const util = new CommonUtil();

  // Texts with a time carry no offset, so they are read as local time and the results hold in any
  // time zone.
  it.each([
    ['2024-03-05T14:07', DATE_TIME_FORMAT, '05/03/2024 2:07 PM'],
    ['2024-03-05T00:07:00.000', DATE_TIME_FORMAT, '05/03/2024 12:07 AM'],
    ['2024-03-05', DATE_FORMAT, '05/03/2024'],
    [new Date(2024, 11, 31), YEAR_MONTH_DAY_FORMAT, '2024/12/31'],
    [new Date(2024, 2, 5).getTime(), DAY_MONTH_FORMAT, '05/03'],
    // Written before, by whoever had the record first.
    ['05/03/2024', DATE_FORMAT, '05/03/2024'],
    ['05/03', DAY_MONTH_FORMAT, '05/03'],
    ['05/03/2024 2:07 PM', DATE_TIME_FORMAT, '05/03/2024 2:07 PM'],
    ['1446-02-30', DATE_FORMAT, '30/02/1446'],
    ['2024-02-30', DATE_FORMAT, ''],
    ['soon', DATE_FORMAT, ''],
    ['', DATE_FORMAT, ''],
    [null, DATE_FORMAT, ''],
  ])('writes %s as %s', (date, pattern, text) => expect(util.getFormattedDate(date, pattern)).toBe(text));

  it('reads a date in a given pattern', () => {
    expect(util.getFormattedDateFormat('31/12/2024', DATE_FORMAT, ISO_DATE_FORMAT)).toBe('2024-12-31');
    // Only the given input pattern is tried, so ISO text that the table above accepts comes out
    // empty.
    expect(util.getFormattedDateFormat('2024-12-31', DATE_FORMAT, ISO_DATE_FORMAT)).toBe('');
  });

  it('leaves the text of a public key', () => {
    const key = '-----BEGIN PUBLIC KEY-----\r\nMIGf\r\nMA0G\r\n-----END PUBLIC KEY-----\r\n';
    expect(util.sanitizePublicKey(key)).toBe('MIGfMA0G');
  });

  it('finds what identifies a row', () => {
    // An id of 0 counts as unset, so billerId answers.
    expect(util.trackByIdFn(3, { id: 0, billerId: 7 })).toBe(7);
    expect(util.trackByIdFn(3, undefined)).toBe(3);
    expect(util.trackByIPSAccountDataIdFn(3, { accountDetails: { aliasId: 'a' } })).toBe('a');
  });

  it('turns records into plain data, also inside of lists', () => {
    const record = new KeyDescriptionResponse({ key: 'a' });
    expect(util.deserializeModelObjProps({ list: [record, 1], text: 'b' })).toEqual({
      list: [{ description: null, key: 'a' }, 1],
      text: 'b',
    });
  });
});
