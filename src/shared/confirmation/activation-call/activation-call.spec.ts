import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { of, throwError } from 'rxjs';
import { activationCall, type ActivationCallOptions } from './activation-call';

const handleError = vi.fn();
const answer = of({ mobileNumber: '050', reloadCallTime: 3 });
function order(options: Partial<ActivationCallOptions>) {
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: ErrorHandler, useValue: { handleError } }] });
  return TestBed.runInInjectionContext(() => activationCall({ request: () => answer, text: 'common.call_me', ...options }));
}
beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it.each<[string, Partial<ActivationCallOptions>, waits: number, textAfterwards: string]>([
  ['the seconds that the bank says', {}, 3, ''],
  ['one less', { startsBelow: true }, 2, ''],
  ['with a text that stays', { textStays: true }, 3, 'common.call_me'],
])('waits %s', (_, options, waits, textAfterwards) => {
  const request = vi.fn(() => answer);
  const call = order({ ...options, request, atOnce: true });
  call.order();
  expect([request.mock.calls.length, call.text()]).toEqual([1, 'common.call_me']);
  vi.advanceTimersByTime(waits * 1000 - 1);
  expect(call.isWaiting()).toBe(true);
  vi.advanceTimersByTime(1);
  expect([call.isWaiting(), call.text()]).toEqual([false, textAfterwards]);
});

it('can be ordered again after a refusal', () => {
  const request = vi
    .fn()
    .mockReturnValueOnce(throwError(() => 'refused'))
    .mockReturnValueOnce(answer);
  const call = order({ request });
  call.order();
  vi.runAllTimers();
  expect([handleError.mock.calls, call.isWaiting(), call.text()]).toEqual([[['refused']], false, '']);
  call.order();
  expect(call.isWaiting()).toBe(true);
});
