/*
 * Walks the outer frame of the app in one go: sign in, open a feature from the footer, open the
 * side menu and log out through it. The steps share one page and depend on their order, since each
 * starts from the screen the last one left. A named look is taken at each stop before the logout.
 */
import { type Page } from '@playwright/test';
import { expect, inBothLanguages, test } from './test.ts';

async function signIn(page: Page, user: string, password = 'Palm2468') {
  await page.locator('#username').fill(user);
  await page.locator('#password').fill(password);
  await page.locator('zui-button').click();
  await expect(page.locator('ravo-private')).toBeVisible();
}

inBothLanguages(() => {
  test('sign in, a feature over the dashboard, back, log out', async ({ page, look }) => {
    await page.goto('/');
    await expect(page.locator('#username')).toBeVisible();
    await look('frame-login');
    await signIn(page, 'omar.nocode');
    const footer = page.locator('.zui-footer__items .zui-contextual-link');
    await expect(footer).not.toHaveCount(0);
    await look('frame-dashboard');

    await footer.first().click();
    await expect(footer.first()).toHaveClass(/active/);
    await look('frame-feature');

    await page.locator('#right-action .zui-icon').click();
    await expect(page.locator('zui-side-menu')).toHaveClass(/open/);
    await look('frame-menu');
    await page.locator('zui-side-menu .zui-icon').first().click();
    await expect(page.locator('#username')).toBeVisible();
    // The private area has to be gone from the DOM, not merely covered by the login form.
    await expect(page.locator('ravo-private')).toHaveCount(0);
  });
});
