/*
 * Walks from the login into the playground, through its pages, and out again, at phone width. The
 * table of pages drives the loop: each name picks a button, and its count says how many examples
 * must be listed and then open. Console errors are gathered from the start and judged last, so
 * they cover the whole walk.
 */
import { toFullLogin } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

/** The pages and how many examples each has. */
const pages = [
  ['Components HTML', 10],
  ['Components Angular', 5],
  ['Layouts', 2],
  ['Components playground', 3],
  ['Native', 0],
] as const;

inBothLanguages(() => {
  test('the playground opens from the login, shows every example and leads back', async ({ page, look }) => {
    test.slow();
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await page.setViewportSize({ width: 360, height: 780 });
    await page.goto('/');
    await toFullLogin(page);
    await page.locator('.zui-icon-cog').click();
    await page.getByRole('button', { name: 'Playground' }).click();

    const titles = page.locator('.c-playground-title [aria-expanded]');
    for (const [name, examples] of pages) {
      await page.locator('.c-playground-button', { hasText: name }).click();
      // The count is awaited before `all()` takes its list, since `all()` would otherwise take the
      // titles of the page before. For Native it is 0, and the loop below does nothing.
      await expect(titles).toHaveCount(examples);
      for (const title of await titles.all()) await title.click();
      await expect(page.locator('.c-playground-pages')).toHaveCount(examples);
      // Letter by letter, so most of the time no icon has that name.
      for (const option of await page.locator('playground-options [type=text]').all()) await option.pressSequentially('bell');
      await look(`playground-${name}`);
      const spill = await page
        .locator('.c-playground-content')
        .first()
        .evaluate((content) => content.scrollWidth - content.clientWidth);
      expect(spill, `${name} is too wide`).toBe(0);
    }

    await page.locator('.c-playground-button', { hasText: 'Layouts' }).click();
    await titles.first().click();
    await page.getByRole('button', { name: 'full' }).click();
    await expect(page.locator('.zui-playground--fullscreen')).toBeInViewport({ ratio: 1 });
    // The way back from the whole screen lies over the way out.
    const corner = (await page.locator('.back-button-nav').first().boundingBox())!;
    // Pressed by coordinates measured once, so both presses hit the same spot: the first leaves
    // the whole screen, the second leaves the playground.
    const pressCorner = () => page.mouse.click(corner.x + 20, corner.y + 20);
    await pressCorner();
    // The layer has to be gone before the second press, or that press would land on it again.
    await expect(page.locator('.zui-playground--fullscreen')).toHaveCount(0);
    await expect(page.locator('ravo-app-layouts-view')).toBeVisible();
    await pressCorner();
    await expect(page.locator('ravo-public')).toBeVisible();
    expect(errors).toEqual([]);
  });
});
