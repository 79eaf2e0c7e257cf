/*
 * Checks what texts the customer sees while the labels of the bank are late, missing or refused.
 * The Arabic test first holds back the labels to see the built-in words, then lets them through,
 * and at last reloads with the label service cut off. The other test runs in both languages and
 * goes through three kinds of failure, each time using the sign-in page to show that it still
 * works.
 */
import { type Page } from '@playwright/test';
import { expect, inBothLanguages, test } from '../support/test.ts';

const LABELS = '/public/v1/labels';
const login = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.describe('in Arabic', () => {
  test.use({ language: 'ar' });

  test('the words of the bank take their place on the page, and are there again without the bank', async ({ page, bank }) => {
    const { promise: seen, resolve: release } = Promise.withResolvers<void>();
    // Holds just the first label request until `release` is called. Without the hold the labels
    // could arrive before the built-in text has been seen.
    await page.route(`**${LABELS}*`, (route) => seen.then(() => route.continue()), { times: 1 });
    await page.goto('/');
    await expect(login(page, '[AR] Login')).toBeVisible();
    release();
    await expect(login(page, 'تسجيل الدخول')).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');

    // With the service cut off, the Arabic words after the reload can only come from what the
    // browser has kept.
    await bank.next(LABELS, { fault: 'cut', times: 9 });
    // Whatever shows for a moment counts: no marked text may flash by.
    await page.addInitScript(() => {
      // The mark stays on the root element after the text itself has gone, so the check at the end
      // still finds a flash of a few milliseconds. The body may not exist yet at the first
      // changes.
      const watch = new MutationObserver(() => {
        if (document.body?.innerText.includes('[AR]')) document.documentElement.dataset['flashed'] = 'yes';
      });
      watch.observe(document, { childList: true, subtree: true, characterData: true });
    });
    await page.reload();
    await expect(login(page, 'تسجيل الدخول')).toBeVisible();
    await expect(page.locator('html')).not.toHaveAttribute('data-flashed');
  });
});

inBothLanguages((language) => {
  test('every text stands, and the page can be used, while the label service is slow, down or refusing', async ({ page, bank }) => {
    for (const rule of [{ fault: 'silent' }, { fault: 'cut' }, { status: 500 }] as const) {
      await bank.calm();
      // The browser itself tries again when a connection is cut.
      await bank.next(LABELS, { ...rule, times: 9 });
      await page.goto('/');
      // Without labels the built-in texts stand: plain words in English, words marked with [AR] in
      // Arabic.
      const start = login(page, language === 'en' ? 'Login' : '[AR] Login');
      await expect(start).toBeVisible();
      // Looks for unfilled templates and bare label keys, such as `common.language_settings` shown
      // in place of its text.
      expect(await page.locator('body').innerText()).not.toMatch(/{{|\b(public|private|common|components|login|zui-component)\.\w/);
      await start.click();
      await page.getByRole('textbox').first().click();
      await page.keyboard.type('5888');
      await expect(page.getByRole('textbox').first()).toHaveValue('5888');
      await expect(page.getByRole('alert')).toHaveCount(0);
    }
  });
});
