/*
 * Checks digit grouping, digit conversion and the separators read from the platform's own number
 * formatting.
 */
import { NumberUtils } from './number-utils';

describe('NumberUtils', () => {
  // Three digits get no separator, nor does the place after a minus sign. The last row shows that
  // `$&` is inserted literally, not expanded as a replacement pattern.
  it.each([
    ['123', ',', '123'],
    ['1000', '.', '1.000'],
    ['9876543', ',', '9,876,543'],
    ['-1234', ',', '-1,234'],
    ['1234567', '$&', '1$&234$&567'],
  ])('groups %s with %s', (text, separator, grouped) => expect(NumberUtils.getNumberWithThousand(text, separator)).toBe(grouped));

  it('turns Arabic digits into Latin ones', () => {
    expect(NumberUtils.getNumberFromArabicNumber('٢٠٢٤/9')).toBe('2024/9');
    // Persian and Urdu keyboards have digits of their own.
    expect(NumberUtils.getNumberFromArabicNumber('۰۱۲۳۴۵۶۷۸۹')).toBe('0123456789');
    expect(NumberUtils.getNumberFromArabicNumber(null)).toBe('');
  });

  it('knows the separators of a language, and the phone’s own for a code that no language has', () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    expect([NumberUtils.getDecimalSeparator('en'), NumberUtils.getThousandSeparator('en')]).toEqual(['.', ',']);
    expect(NumberUtils.getDecimalSeparator('de')).toBe(',');
    expect(NumberUtils.getDecimalSeparator('not a language')).toBe('.');
    // Only the malformed code makes toLocaleString throw, so the four valid lookups log nothing.
    expect(error).toHaveBeenCalledOnce();
  });
});
