/*
 * Runs the kit's checks on real Angular controls and compares the errors they return. A table
 * gives each check values that must yield no error and values that must yield one error under the
 * check's own name. Two smaller tests cover what the table leaves out: the value an error carries
 * for its text, and checks that count the ticks of a whole group.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { type ZuiValidatorFunction } from './validator-record';
import { ZuiValidators } from './validators';

/**
 * Calls the check directly on a fresh control for each value, so no error or state is left over
 * from the value before.
 */
const errorsOf = (validator: ZuiValidatorFunction, value: unknown) => validator.validatorFn(new FormControl(value));
/**
 * Enough to pass for a range of days, because the checks recognise one by its hasFromAndTo method
 * alone. With a null end isToLessThanFrom counts it as 0, so range(3, null) claims 0 < 3; it
 * passes only because toGreaterThanFromDates asks hasFromAndTo first.
 */
const range = (from: number | null, to: number | null) => ({
  hasFromAndTo: () => from !== null && to !== null,
  isToLessThanFrom: () => (to ?? 0) < (from ?? 0),
});
/**
 * Has no content, since acceptFileType reads nothing but the type.
 */
const file = (type: string) => new File([], 'x', { type });

describe('ZuiValidators', () => {
  /** Validator, values that pass, values that don't. */
  it.each<[ZuiValidatorFunction, unknown[], unknown[]]>([
    [ZuiValidators.pattern('[0-9]{3}|[a-z]{2}'), ['123', 'ab', ''], ['1234', '1ab']],
    [ZuiValidators.pattern('^a|b$'), ['a', 'b'], ['ax', 'xb']],
    [ZuiValidators.required, ['a', 0, false, range(1, 2)], [null, undefined, '', [], range(1, null)]],
    [ZuiValidators.requiredNoSpaces, ['a', ' a\nb '], [null, '', ' \n ']],
    [ZuiValidators.requiredTrue, [true], [false, 'true', null]],
    [ZuiValidators.amount, ['', '12', '-3', '1.50', 7], ['1,50', '12.', '.5', '1,000.50', '1.2.3', 'x']],
    [ZuiValidators.amountFn([',', '.']), ['1,50', '1.5'], ['1,000.50']],
    [ZuiValidators.email, ['', 'a.b+c@mail.example.com', 'Ann@Example.COM'], ['write to a@b.com', 'a@b', 'a..b@c.com', 'a@-b.com']],
    [ZuiValidators.strictEmail, ['ann.b1@example.com', 'ann1@[1.2.3.4]'], ['', null, 'a1b@example.com', 'ann@example']],
    [
      ZuiValidators.iban,
      ['', 'DE89 3704 0044 0532 0130 00', 'de89-3704-0044-0532-0130-00'],
      ['DE89 3704 0044 0532 0130 01', 'SA03 8000', 'XX00'],
    ],
    [ZuiValidators.mfa, ['Z123'], ['z123', 'A1']],
    [ZuiValidators.phoneNumber, ['+966 50-123', '(05)0 1'], ['abc']],
    [ZuiValidators.noEmojis, ['a1#*', 'مرحبا'], ['a👍🏽b', '1️⃣', '🇸🇦']],
    [ZuiValidators.arabicWithSpaces, ['مرحبا بك'], ['hello']],
    [ZuiValidators.url, ['https://www.example.com/a?b=c'], ['example.com', 'ftp://example.com', 'https://example.com/a b']],
    [ZuiValidators.minOptionsSelected(0), [[]], [null]],
    [ZuiValidators.maxOptionsSelected(1), [['a']], [['a', 'b'], 'a']],
    [ZuiValidators.minNumber(100), ['', null, '100', 100.5], ['50', 'x']],
    [ZuiValidators.greaterThan(5), ['5.1'], ['5']],
    [ZuiValidators.includeDigits(3), ['a123b', ''], ['1a2b3']],
    [
      ZuiValidators.toGreaterThanFrom(),
      [{ from: 5, to: 5 }, { from: 5, to: null }, null],
      [
        { from: '5', to: '4' },
        { from: 5, to: 0 },
      ],
    ],
    [
      ZuiValidators.toDifferentThanFrom(),
      [
        { from: 5, to: 6 },
        { from: '', to: '' },
      ],
      [{ from: '5', to: 5 }],
    ],
    [ZuiValidators.toGreaterThanFromDates(), [null, range(3, 3), range(3, null)], [range(3, 2)]],
    [
      ZuiValidators.acceptFileType('image/*,application/pdf'),
      [null, file('image/png'), file('application/pdf')],
      [file('text/plain'), file('')],
    ],
  ])('$name', (validator, passing, failing) => {
    // The value stands on both sides so that a failure shows which one of the list caused it.
    for (const value of passing) expect({ value, errors: errorsOf(validator, value) }).toEqual({ value, errors: null });
    // Comparing all the keys also catches a second, unexpected error. A value that passes by
    // mistake gives an empty list here instead of throwing on null.
    for (const value of failing)
      expect({ value, names: Object.keys(errorsOf(validator, value) ?? {}) }).toEqual({ value, names: [validator.name] });
  });

  it('report what their texts show', () => {
    // The error carries the limit, 100, and not the 50 that was entered.
    expect(errorsOf(ZuiValidators.minNumber(100), '50')).toEqual({ minNumber: 100 });
    // This one is Angular's own check, so its key is written in lower case and its error also
    // holds the actual length, which toMatchObject leaves aside.
    expect(errorsOf(ZuiValidators.maxLength(2), 'abc')).toMatchObject({ maxlength: { requiredLength: 2 } });
    expect(errorsOf(ZuiValidators.acceptFileType('image/*'), file(''))).toEqual({ 'file-accept': { accept: 'image/*' } });
  });

  it('count the ticks of a group, disabled ones too', () => {
    // Two ticks, one of them disabled. The value of a group omits disabled controls and would give
    // a count of 1, while getRawValue gives 2.
    const group = new FormGroup({
      a: new FormControl(true),
      b: new FormControl({ value: true, disabled: true }),
      c: new FormControl(false),
    });
    expect(ZuiValidators.minItemsChecked(2).validatorFn(group)).toBeNull();
    // Fails as 2 > 1; without the disabled tick the count would be 1 and the check would pass.
    expect(ZuiValidators.maxItemsChecked(1).validatorFn(group)).toEqual({ maxItemsChecked: 1 });
  });
});
