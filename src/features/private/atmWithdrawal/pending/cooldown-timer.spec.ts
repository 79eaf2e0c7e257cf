/*
 * Checks the text of the cooldown timer at once and after time has passed, with fake timers in
 * place of the real clock.
 */
import { TestBed } from '@angular/core/testing';
import { CooldownTimerComponent } from './cooldown-timer';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function timer(milliseconds: number | null | undefined) {
  const fixture = TestBed.createComponent(CooldownTimerComponent);
  // Change detection has to run before the text is read, or the effect and the new text wouldn't
  // show yet.
  const shown = () => {
    fixture.detectChanges();
    return (fixture.nativeElement as HTMLElement).textContent.trim();
  };
  const give = (value: typeof milliseconds) => fixture.componentRef.setInput('milliseconds', value);
  give(milliseconds);
  return { shown, give };
}

// The running second is left out: 60,000 ms are 60 seconds and show 59. 90,061,000 ms leave 90,060
// seconds, or 25:01:00, which wraps to 01:01:00. A missing value counts as three hours, and a
// negative one stays at zero.
it.each([
  [60_000, '00:00:59', '00:00:49'],
  [59_500, '00:00:58', '00:00:48'],
  [1500, '00:00:00', '00:00:00'],
  [400, '00:00:00', '00:00:00'],
  [0, '00:00:00', '00:00:00'],
  [-5000, '00:00:00', '00:00:00'],
  [90_061_000, '01:01:00', '01:00:50'],
  [undefined, '02:59:59', '02:59:49'],
  [null, '02:59:59', '02:59:49'],
])('%s ms show %s at once, and %s ten seconds later', (milliseconds, first, later) => {
  const { shown } = timer(milliseconds);
  expect(shown()).toBe(first);
  vi.advanceTimersByTime(10_000);
  expect(shown()).toBe(later);
});

it('starts again from another value, and is right after the phone has slept', () => {
  const { shown, give } = timer(undefined);
  shown();
  give(600_000);
  expect(shown()).toBe('00:09:59');
  // Moves the clock by 299 seconds without firing a timer, as in sleep. With the next second 300
  // have passed, and 599 less 300 leaves 299, or 00:04:59.
  vi.setSystemTime(Date.now() + 299_000);
  vi.advanceTimersByTime(1000);
  expect(shown()).toBe('00:04:59');
});
