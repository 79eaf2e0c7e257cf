/*
 * Measures parts of the kit on its own demo pages, without signing in. One figure opens the date
 * wheels again and again and takes the median; the other two fill or open a long list and then
 * hand its scrolling element to the shared frame measure.
 */
import { type Figure, frameWhileScrolling, median, tap } from '../measures.ts';

export default [
  {
    what: 'wheels with four hundred years',
    limit: 100,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/dates');
      await page.locator('zui-datepicker-field').first().waitFor();
      const times: number[] = [];
      for (let run = 0; run < 11; run++) {
        times.push(await tap(page, 'zui-datepicker-field input', '.zui-picker__wheels .highlight-item'));
        await page.keyboard.press('Escape');
        // `tap` ends as soon as its target is found, so the wheels of the last run must be gone
        // first.
        await page.getByRole('dialog').waitFor({ state: 'hidden' });
      }
      return median(times);
    },
  },
  {
    what: 'frame while a thousand rows scroll',
    limit: 20,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/lists');
      const list = page.locator('.more');
      await list.waitFor();
      while ((await list.locator('.zui-list__item').count()) < 1000)
        await list.evaluate((element) => (element.scrollTop = element.scrollHeight));
      return frameWhileScrolling(page, '.more');
    },
  },
  {
    what: 'frame while a thousand choices scroll',
    limit: 20,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/list-fields');
      await page.locator('zui-autocomplete-select-field').nth(2).click();
      // The exact match keeps entries such as Branch 10 from ending the wait.
      await page.getByText('Branch 1', { exact: true }).waitFor();
      return frameWhileScrolling(page, 'zui-virtual-rows');
    },
  },
] satisfies Figure[];
