/*
 * Checks that values outside a table give no class, or the fallback where one is passed.
 */
import { classesFor, classFor, prefixed } from './class-names';

describe('class names', () => {
  const TABLES = { size: { s: 'small', m: 'medium' }, columns: { 2: 'two' }, color: prefixed('color--', ['primary']) };

  it('come from the tables, for known values only', () => {
    const classes = (size: unknown, columns: unknown, color: unknown) =>
      classesFor(TABLES, { size: () => size, columns: () => columns, color: () => color });
    expect(classes('s', 2, 'primary')).toBe('small two color--primary');
    // 'toString' is inherited, not an own key; '2' matches because object keys are strings; null
    // is looked up as 'null'.
    expect(classes('toString', '2', null)).toBe('two');
  });

  it('fall back where a value is unknown', () => expect(classFor(TABLES.size, 'huge', 'medium')).toBe('medium'));
});
