/*
 * Tests the wheel through a host component that binds its list, shape and value, and checks the
 * motion formulas directly. The DOM tests go through `show`, which renders the host and hands back
 * a `press` that sends a key and waits until Angular is stable.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiIosSelectorComponent } from './wheel';
import { runOut, turnTime, wrap } from './wheel-motion';

@Component({
  imports: [ZuiIosSelectorComponent],
  template: '<zui-ios-selector [items]="items()" [shrinkWheel]="isFlat()" [(selectedValue)]="value" />',
})
class Host {
  readonly items = signal(entries(1, 31));
  readonly isFlat = signal(false);
  readonly value = signal<unknown>(31);
}

const entries = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => ({ value: first + i, description: `${first + i}` }));

describe('zui-ios-selector', () => {
  // The value is set before the first render, so the wheel starts on it without a turn.
  async function show(value: unknown, isFlat = false) {
    const fixture = TestBed.createComponent(Host);
    const host = fixture.componentInstance;
    host.value.set(value);
    host.isFlat.set(isFlat);
    await fixture.whenStable();
    const wheel: HTMLElement = fixture.nativeElement.querySelector('[role=spinbutton]');
    const press = async (key: string) => {
      wheel.dispatchEvent(new KeyboardEvent('keydown', { key }));
      await fixture.whenStable();
    };
    return { fixture, host, wheel, press };
  }

  // In the last case 31 stands at index 30; the new list ends at index 27, so the wheel rests
  // there, on 28.
  it.each([
    ['the value', 15, [1, 28], 15],
    ['the value at the first place', 1, [1, 28], 1],
    ['the value at another place', 15, [10, 20], 15],
    ['its place, as far as the list goes', 31, [1, 28], 28],
  ])('keeps %s when the list changes', async (_, value, [first, last], expected) => {
    const { fixture, host, wheel } = await show(value);
    host.items.set(entries(first, last));
    await fixture.whenStable();
    expect([host.value(), wheel.getAttribute('aria-valuetext')]).toEqual([expected, `${expected}`]);
  });

  it('selects the first entry for a value that it lacks, and keeps its entries when it gets none', async () => {
    const { fixture, host, wheel } = await show('unknown');
    expect(host.value()).toBe(1);
    host.items.set([]);
    await fixture.whenStable();
    expect(wheel.textContent).toContain('1');
  });

  // A drum goes from index 30 to 31, which wraps to 0. The flat list clamps instead: PageUp from
  // index 2 aims at -3 and stops at 0.
  it.each([
    [false, 31, 'ArrowDown', 1],
    [false, 1, 'ArrowUp', 31],
    [true, 31, 'ArrowDown', 31],
    [true, 3, 'PageUp', 1],
  ])('turns by the arrow keys (flat: %s), from %i by %s to %i', async (isFlat, from, key, to) => {
    const { host, press } = await show(from, isFlat);
    await press(key);
    expect(host.value()).toBe(to);
  });

  it('runs out like a real one', () => {
    // Speed 8 gives 8² / 16 = 4 entries in 8 / 8 = 1 second. Speed 100 is capped at 30, hence 900
    // / 16 = 56.25 entries in 3.75 seconds.
    expect([0, 8, -8, 100].map(runOut)).toEqual([
      { distance: 0, seconds: 0 },
      { distance: 4, seconds: 1 },
      { distance: -4, seconds: 1 },
      { distance: 56.25, seconds: 3.75 },
    ]);
    expect([turnTime(-8), turnTime(2), wrap(-1, 12), wrap(25, 12)]).toEqual([1, 0.5, 11, 1]);
  });
});
