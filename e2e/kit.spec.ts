/*
 * Opens the samples of the kit one after another on a small screen, in both languages, and checks
 * that nothing is too wide, lacks its text, throws or fails to load. The errors are gathered over
 * a whole share and judged at its end.
 */
import { expect, inBothLanguages, test } from './test.ts';

/** The samples are shared out, so that they are looked at side by side. */
const SHARES = 4;

inBothLanguages((language) => {
  for (let share = 0; share < SHARES; share++)
    test(`the samples of the kit fit a small phone, part ${share + 1}`, async ({ page, look }) => {
      test.slow();
      const errors: string[] = [];
      // Both listeners are set before the first page is opened, so that errors during loading
      // count too.
      page.on('pageerror', ({ message }) => errors.push(message));
      page.on('response', (response) => response.status() >= 400 && errors.push(response.url()));

      await page.setViewportSize({ width: 360, height: 780 });
      await page.goto(`/kit/index.html#/?language=${language}`);
      const samples = await page.getByLabel('Sample').locator('option').all();
      expect(samples.length).toBeGreaterThan(0);
      const names = await Promise.all(samples.map((sample) => sample.getAttribute('value')));
      // Every fourth sample belongs to a share: with ten samples, part 2 takes those at index 1, 5
      // and 9.
      for (const name of names.filter((_, i) => i % SHARES === share)) {
        await page.getByLabel('Sample').selectOption(name);
        await expect(page).toHaveURL(new RegExp(`/${name}\\b`));
        await expect(page.locator('main > router-outlet + *')).toBeVisible();
        await look(`kit-${name}`);
        const content = page.getByRole('main');
        expect(await content.evaluate((main) => main.scrollWidth - main.clientWidth), `${name} is too wide`).toBe(0);
        await expect(content, `${name} shows a key in place of its text`).not.toContainText('zui-component.');
      }
      expect(errors).toEqual([]);
    });
});
