/*
 * Goes from the login through every entry that the playground's menu shows, opens the examples of
 * each, and returns to the public page. The entries are read from the page, so no list of names or
 * counts has to be kept here. Errors from the whole walk are gathered in one list and judged at
 * the end.
 */
import { toFullLogin } from './sign-in.ts';
import { expect, inBothLanguages, test } from './test.ts';

inBothLanguages(() => {
  test('the playground opens from the login, shows every example and leads back', async ({ page, look }) => {
    test.slow();
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    // Uncaught exceptions come by this event and not as console messages, so both are listened to.
    page.on('pageerror', ({ message }) => errors.push(message));
    await page.setViewportSize({ width: 360, height: 780 });
    await page.goto('/');
    await toFullLogin(page);
    await page.locator('.zui-icon-cog').click();
    await page.getByRole('button', { name: 'Playground' }).click();

    const content = page.locator('.c-playground-content').first();
    for (const entry of await page.locator('.c-playground-button').all()) {
      const name = await entry.innerText();
      await entry.click();
      await expect(content).toBeVisible();
      for (const title of await page.locator('.c-playground-title [aria-expanded]').all()) {
        await title.click();
        // Waits until the example is open, so that the width below is measured with its content
        // unfolded.
        await expect(title).toHaveAttribute('aria-expanded', 'true');
      }
      expect(await content.evaluate((page) => page.scrollWidth - page.clientWidth), `${name} is too wide`).toBe(0);
      await look(`playground-${name}`);
    }
    await page.locator('.back-button-nav').click();
    await expect(page.locator('ravo-public')).toBeVisible();
    expect(errors).toEqual([]);
  });
});
