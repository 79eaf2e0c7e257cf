/*
 * Checks the PIN player's timing against a fake clock: what is shown at each tick, that it ends
 * once, and that it leaves no timer behind.
 */
import { TestBed } from '@angular/core/testing';
import { ViewPinComponent } from './view-pin';

// The player starts its interval in its constructor, so the fake clock has to be in place before
// show().
beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function show(pin: string) {
  const fixture = TestBed.createComponent(ViewPinComponent);
  const finished = vi.fn();
  fixture.componentRef.setInput('inputPin', pin);
  fixture.componentInstance.finish.subscribe(finished);
  const after = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds);
    fixture.detectChanges();
    return (fixture.nativeElement as HTMLElement).textContent;
  };
  return { fixture, finished, after };
}

it('shows one digit at a time, three times over, and then finishes once', () => {
  const { finished, after } = show('0917');
  expect(after(1499)).toBe('****');
  const cycle = ['0***', '*9**', '**1*', '***7', '****'];
  // Now the clock stands at 1499 + 14 × 1500 = 22499 ms, one short of the fifteenth tick, which
  // ends the third cycle of five.
  expect(Array.from({ length: 14 }, () => after(1500))).toEqual([...cycle, ...cycle, ...cycle].slice(0, 14));
  expect(finished).not.toHaveBeenCalled();
  expect([after(1), after(60_000)]).toEqual(['****', '****']);
  expect(finished).toHaveBeenCalledOnce();
});

it('stops with its page', () => {
  const { fixture, after } = show('0917');
  after(3000);
  fixture.destroy();
  vi.advanceTimersByTime(0);
  expect(vi.getTimerCount()).toBe(0);
});
