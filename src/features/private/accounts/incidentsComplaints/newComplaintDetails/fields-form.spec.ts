/*
 * Checks `ComplaintFieldsForm` with one field at a time, and through it the kinds, validators and
 * presets of the fields. The first table covers which inputs appear and what is sent untouched,
 * the second which values pass. The last test follows a date and its time through entering,
 * restoring and clearing.
 */
import { TestBed } from '@angular/core/testing';
import type { ComplaintValue } from '@domains/settings/facades/complaints-facade';
import { ComplaintsFields } from '@domains/settings/models/complaints';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import type { Json } from '@framework/models/model';
import { ZuiDateParts } from '@kit/forms/dates/date';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ComplaintFieldsForm } from './fields-form';

type Field = Json<ComplaintsFields>;

// The models take their labels and placeholders from the translation service, so it has to be
// provided.
beforeEach(() => TestBed.configureTestingModule({ providers: [provideObrTranslate()] }));

/** The name is one that every form has as a member. */
const formOf = (field: Field, kept?: Record<string, ComplaintValue>) =>
  TestBed.runInInjectionContext(() => new ComplaintFieldsForm([new ComplaintsFields({ attributeName: 'group', ...field })], kept));
/**
 * `1` is the code of the first option and the description of the second, which shows that the code
 * wins.
 */
const selectValues = [
  { code: '1', description: 'One' },
  { code: '2', description: '1' },
  { code: '3', description: 'Three' },
];

// Each row holds the field, the expected inputs in order, and the text sent. The lengths 500 and
// 501 stand on both sides of the limit for a text area. The late evening in UTC must stay on 5
// March, whatever the time zone of the machine.
it.each<[Field, string[], string | undefined]>([
  [{ selectable: true, selectValues, maxLength: 1000 }, ['select'], undefined],
  [{ selectable: true, selectValues, fixedValue: '1' }, ['select'], '1'],
  [{ selectable: true, selectValues, fixedValue: 'Three' }, ['select'], '3'],
  [{ selectable: true, selectValues, fixedValue: 'Four' }, ['select'], undefined],
  [{ dataType: 'NUMBER', maxLength: 501 }, ['text-area'], ''],
  [{ dataType: 'NUMBER', maxLength: 500, fixedValue: '007' }, ['number'], '007'],
  [{ dataType: 'BOOLEAN', fixedValue: 'Y', readOnly: true }, ['text'], 'Y'],
  [{}, ['text'], ''],
  [{ dataType: 'DATE' }, ['date'], undefined],
  [{ dataType: 'DATE', fixedValue: '2024-03-05T23:30:00Z' }, ['date'], '2024-03-05'],
  [{ dataType: 'DATE', fixedValue: 'yesterday' }, ['date'], undefined],
  [{ dataType: 'DATETIME' }, ['date', 'time'], undefined],
  [{ dataType: 'DATETIME', fixedValue: '2024-03-05T09:07:00', readOnly: true }, ['date', 'time'], '2024-03-05T9:07'],
  [{ dataType: 'DATETIME', fixedValue: '05/03/2024 9:07 PM' }, ['date', 'time'], '2024-03-05T21:07'],
])('%j is shown as %j and sends %j untouched', (field, types, sent) => {
  const form = formOf(field);
  expect(form.fieldList.map(({ type }) => type)).toEqual(types);
  // Even the read-only and empty fields must pass, since none of them is required.
  expect(form.check()).toBe(true);
  expect(form.details().map(({ key, description }) => [key, description])).toEqual([['group', sent]]);
});

// The value comes in as one kept from before, so no typing is needed. `a.b_c d` passes as a short
// text, while `a.b` fails with a length of 600, because long texts have a different rule for
// special characters.
it.each<[Field, string, boolean]>([
  [{ required: true }, '', false],
  [{ required: true }, '  ', false],
  [{ maxLength: 3 }, 'abcd', false],
  [{ maxLength: 0 }, 'a.b_c d', true],
  [{ maxLength: 600 }, 'a.b', false],
  [{}, 'a,b', false],
  [{}, 'نص', false],
  [{}, '🙂', false],
  [{ dataType: 'NUMBER' }, '1.5', false],
  [{ dataType: 'VARCHAR', digitType: 'NUMERIC' }, '12a', false],
])('%j with %j is valid: %s', (field, value, isValid) => {
  expect(formOf(field, { group: value }).check()).toBe(isValid);
});

it('wants a time once there is a date, and gives both back', () => {
  const field = { dataType: 'DATETIME' };
  const form = formOf(field);
  // The models come in the order of the entries, the date before its time.
  const [date, time] = form.generated.values();
  date.value = TestBed.inject(ZuiDateService).createGregorianDate(new ZuiDateParts(2024, 2, 5));
  expect(form.check()).toBe(false);
  // Fails by the pattern, whose hours end at 23, and not for want of a value.
  time.value = '24:00';
  expect(form.check()).toBe(false);
  time.value = '09:05';
  // The kept values of the first form fill a second one. What was typed as `09:05` is sent as
  // `9:05`, without the leading zero of the hour.
  const restored = formOf(field, form.values());
  expect([restored.check(), restored.details()[0].description]).toEqual([true, '2024-03-05T9:05']);

  // The time is still filled in, but without a date there is nothing to keep or to send.
  date.value = null;
  expect([form.values(), form.details()[0].description]).toEqual([{ group: null }, undefined]);
  // With the date gone the time is optional again, so the form passes with both empty.
  time.value = null;
  expect(form.check()).toBe(true);
});
