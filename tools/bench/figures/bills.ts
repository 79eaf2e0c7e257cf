/*
 * Measures the SADAD pages in two ways: the tap from their home to a page with a slow bank, and
 * the answer of a long list to one input. The first slows the bank once the home is open. The
 * second leaves it at full speed and takes its times in the page, around a single event.
 */
import { type Page } from '@playwright/test';
import { open, signIn } from '../../../e2e/support/customer.ts';
import { type Figure, median, slowBank, tap } from '../measures.ts';

/** Milliseconds from an entry of the SADAD home to its page, with a bank that takes 100 ms for each answer. */
async function fromHome(page: Page, entry: number, shown: string) {
  await signIn(page);
  await open(page, 'SADAD');
  await slowBank(page);
  return tap(page, `ravo-menu-item:nth-child(${entry})`, shown);
}

/** Milliseconds from a tick or a digit to the next frame, in a list of 200 bills. */
async function inLongList(page: Page, action: 'tick' | 'digit') {
  await signIn(page, 'wafa.landlord');
  await open(page, 'SADAD', 'Sadad Payments');
  const inputs = page.locator(`ravo-selectable-wrapper input[type=${action === 'tick' ? 'checkbox' : 'text'}]`);
  // Index 199 is the two-hundredth input, so nothing is timed before the whole list stands.
  await inputs.nth(199).waitFor();
  const times: number[] = [];
  // Each run takes another row, so a tick never undoes an earlier one; the median is the fourth of
  // seven times.
  for (let row = 0; row < 7; row++) {
    const time = await inputs.nth(row).evaluate(async (input: HTMLInputElement) => {
      const painted = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      // Focus gets a frame of its own, to keep its cost out of the time.
      input.focus();
      await painted();
      const start = performance.now();
      if (input.type === 'checkbox') input.click();
      else Object.assign(input, { value: '5' }).dispatchEvent(new Event('input'));
      await painted();
      return performance.now() - start;
    });
    times.push(time);
  }
  return median(times);
}

export default [
  {
    what: 'SADAD home to bills, slow bank',
    limit: 700,
    unit: 'ms',
    measure: (page) => fromHome(page, 1, 'ravo-selectable-wrapper ravo-box'),
  },
  { what: 'SADAD home to government form, slow bank', limit: 700, unit: 'ms', measure: (page) => fromHome(page, 3, '#BirthDate') },
  { what: 'tick among 200 bills', limit: 100, unit: 'ms', measure: (page) => inLongList(page, 'tick') },
  { what: 'digit among 200 bills', limit: 100, unit: 'ms', measure: (page) => inLongList(page, 'digit') },
] satisfies Figure[];
