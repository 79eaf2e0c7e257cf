/*
 * Opens the start page in both languages and waits for its root element.
 */
import { expect, inBothLanguages, test } from '../support/test.ts';

inBothLanguages(() => {
  test('the app starts', async ({ page, look }) => {
    await page.goto('/');
    await expect(page.locator('app-root')).toBeAttached();
    await look('start');
  });
});
