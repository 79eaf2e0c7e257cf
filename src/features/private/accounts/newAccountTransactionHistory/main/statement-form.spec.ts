/*
 * Fixes today's date and checks the earliest day that the statement form allows, above all where
 * the month six months back is shorter: 31 August 2024 gives 29 February.
 */
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { NewAccountTransactionHistoryForm } from './statement-form';

afterEach(() => vi.useRealTimers());

it.each([
  ['2024-03-15', '2023-09-15'],
  ['2024-08-31', '2024-02-29'],
  ['2025-12-31', '2025-06-30'],
])('on %s the statement reaches back to %s', (today, earliest) => {
  // Only Date is faked, so timers run as usual. Noon is local time, well away from midnight.
  vi.useFakeTimers({ now: new Date(`${today}T12:00`), toFake: ['Date'] });
  TestBed.configureTestingModule({
    providers: [provideObrTranslate(), { provide: API_CONFIG, useValue: { prefix: '' } }, { provide: Connection, useValue: {} }],
  });
  const form = TestBed.runInInjectionContext(() => new NewAccountTransactionHistoryForm());
  expect(form.datePickerRange.minDate?.toJSON()).toBe(earliest);
});
