/*
 * Opens the kit in each language at phone width, unfolds the samples listed after the heading one
 * by one, checks width and text, and folds each again. Failed responses are only gathered on the
 * way and judged at the end, so they don't cut the round short.
 */
import { needsBuild } from '../support/fresh-build.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

needsBuild('kit');

inBothLanguages((language) => {
  test('every sample below those of the playground fits a small phone', async ({ page, look }) => {
    test.slow();
    const errors: string[] = [];
    page.on('response', (response) => response.status() >= 400 && errors.push(response.url()));

    await page.setViewportSize({ width: 360, height: 780 });
    await page.goto(`/kit/index.html#/?language=${language}`);
    const content = page.locator('.kit-page__samples');
    const titles = await content.locator('h1 ~ playground-panels .c-playground-title [aria-expanded]').all();
    // `all()` doesn't wait and may return an empty list, with which the loop would pass without
    // checking a sample.
    expect(titles.length).toBeGreaterThan(0);
    for (const title of titles) {
      const name = await title.innerText();
      await title.click();
      await expect(page.locator('.c-playground-pages')).toBeVisible();
      await title.evaluate((element) => element.scrollIntoView());
      await look(`kit-${name}`);
      expect(await content.evaluate((main) => main.scrollWidth - main.clientWidth), `${name} is too wide`).toBe(0);
      await expect(content, `${name} shows a key in place of its text`).not.toContainText('zui-component.');
      // Folded again because the visibility check above accepts one match only; a second open
      // sample would make it fail.
      await title.click();
    }
    expect(errors).toEqual([]);
  });
});
