import { expect, inBothLanguages, test } from '../support/test.ts';

inBothLanguages(() => {
  test('the app starts', async ({ page, look }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.goto('/');
    await expect(page.locator('app-root')).toBeAttached();
    await look('start');
    expect(errors).toEqual([]);
  });
});
