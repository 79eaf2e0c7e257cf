import { cleanAmount, editedAmount, fitAmount, plainNumber, shownAmount } from './amount-text';

const english = { decimalSeparator: '.', thousandsSeparator: ',' };
const indonesian = { decimalSeparator: ',', thousandsSeparator: '.' };

describe('The text of an amount', () => {
  it.each([
    ['12.345', 2, '12.34'],
    ['1.2.3', 2, '1.2'],
    ['00.5', 2, '00.5'],
    ['.5', 2, '.5'],
    ['12.', 2, '12.'],
    ['2,345.5', 2, '2345.5'],
    ['1,234,567', 2, '1234567'],
    ['2,345', 2, '2345'],
    ['SAR ١٢٣،٤٥٦', 0, '123456'],
    ['0,345', 2, '0.34'],
    ['2,34', 2, '2.34'],
    ['2345,678', 2, '2345.67'],
    ['8.75', 0, '8'],
    ['007', 0, '7'],
    ['00', 0, '00'],
    ['-', 0, '-'],
    ['5-', 0, '5'],
    ['SAR -5', 0, '-5'],
    ['٧٫٢٥', 2, '7.25'],
    ['١٬٢٣٤٫٥', 2, '1234.5'],
    ['٧،٥', 2, '7.5'],
    ['abc', 2, ''],
  ])('typed as %s with %i decimals leaves %s', (typed, decimals, left) => expect(cleanAmount(typed, english, decimals)).toBe(left));

  it('follows the separators of the language, and has no minus where none is allowed', () => {
    expect(cleanAmount('2.345,5', indonesian, 2)).toBe('2345.5');
    expect(['7.5', '7.500', '7,500'].map((typed) => cleanAmount(typed, indonesian, 2))).toEqual(['7.5', '7500', '7.50']);
    expect(cleanAmount('-5', english, 2, false)).toBe('5');
  });

  it.each([
    ['12.349', 2, '12.34', '12.34'],
    ['12', 2, '12', '12.00'],
    ['12.', 2, '12', '12.00'],
    ['.5', 2, '0.5', '0.50'],
    ['1,5', 2, '1.5', '1.50'],
    ['-0.001', 2, '0.00', '0.00'],
    ['99999999999999999.99', 2, '99999999999999999.99', '99999999999999999.99'],
    ['0.0000001', 0, '0', '0'],
    ['-', 2, '', ''],
    [null, 2, '', ''],
  ])('%s with %i decimals is kept as %s and edited as %s', (text, decimals, kept, edited) => {
    expect(fitAmount(text, decimals)).toBe(kept);
    expect(editedAmount(text, decimals, english)).toBe(edited);
  });

  it('is read with groups', () => {
    expect(shownAmount('5000.5', 2, english, true)).toBe('5,000.50');
    expect(shownAmount('-1234567', 0, indonesian, true)).toBe('-1.234.567');
    expect(shownAmount('', 2, english, true)).toBe('');
  });

  it('never comes as a power of ten', () => {
    expect(plainNumber(1e-7)).toBe('0.0000001');
    expect(plainNumber(1e21)).toBe('1000000000000000000000');
    expect(plainNumber(0.1)).toBe('0.1');
  });
});
