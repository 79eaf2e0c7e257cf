/*
 * Runs single texts through the parser's `interpolate` and compares what comes out, with one table
 * for values and formats and one test for placeholders that drop out. Each case builds its own
 * parser through the TestBed.
 */
import { TestBed } from '@angular/core/testing';
import { ObrTranslateParser } from './translate-parser';

describe('a text with placeholders', () => {
  const filled = (text: string, params?: Record<string, unknown>) =>
    TestBed.configureTestingModule({ providers: [ObrTranslateParser] })
      .inject(ObrTranslateParser)
      .interpolate(text, params);
  afterEach(() => vi.restoreAllMocks());

  // 1.005 gives 1.00 because 1.005 * 100 is 100.49999999999999 in floating point and rounds to
  // 100. The milliseconds give nothing because only strings are read as dates.
  it.each([
    ['{{a|decimal::2}}', 12.5, '12.50'],
    ['{{a|decimal::2}}', '7', '7.00'],
    ['{{a|decimal::0}}', 2.5, '3'],
    ['{{a|decimal::2}}', 1.005, '1.00'],
    ['{{a|decimal::2}}', 'abc', ''],
    ['{{a|decimal}}', 5, ''],
    ['{{a|amount}}', '9876543.215', '9,876,543.215'],
    ['{{a|amount::comma}}', '9876543.215', '9.876.543,215'],
    ['{{a|amount}}', '9876543', '9876543'],
    ['{{a|symbol}}', 'CAD', '$'],
    ['{{a|symbol::wide}}', 'CAD', 'CA$'],
    ['{{a|date::dd/MM/yyyy}}', '2024-03-05T10:00:00', '05/03/2024'],
    ['{{a|date::dd/MM/yyyy}}', '2024-03-05', '05/03/2024'],
    ['{{a|date::dd/MM/yyyy}}', 1709632800000, ''],
    ['{{a|date::dd/MM}}, {{a|date::yyyy}}', '2024-03-05', '05/03, 2024'],
    ['Ref {{a}}.', null, 'Ref .'],
    ['Ref {{a}}{{b.c}}.', 0, 'Ref 0.'],
  ])('%s of %j is "%s"', (text, a, result) => {
    const params = { a };
    expect(filled(text, params)).toBe(result);
    // Formatted values go into a copy, so the caller's object must come out unchanged.
    expect(params).toEqual({ a });
  });

  it('loses only a placeholder that can not be filled', () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    // Format names are case-sensitive, a space inside the braces belongs to the path (` a` finds
    // nothing), and `b` is absent.
    expect(filled('Pay {{a|Decimal::2}}now{{ a|decimal::2 }}{{b.c|date::dd}}', { a: 1 })).toBe('Pay now');
    expect(error.mock.calls).toEqual([
      ['ObrTranslateParser: The format Decimal is not valid.', '{{a|Decimal::2}}'],
      ['ObrTranslateParser: The value is not valid.', '{{ a|decimal::2 }}'],
      ['ObrTranslateParser: The value is not valid.', '{{b.c|date::dd}}'],
    ]);
  });
});
