/*
 * Walks one customer through a transfer, from the first beneficiary card to the summary, once in
 * each language. Most steps wait for an element of the next page before `look` takes its picture
 * and checks it, so that the page being left isn't judged instead.
 */
import { type Page } from '@playwright/test';
import { enter } from './sign-in.ts';
import { expect, inBothLanguages, test } from './test.ts';

const beneficiary = (page: Page, index: number) => page.locator('ravo-beneficiaries-card').nth(index);
const account = (page: Page, index: number) => page.locator('ravo-transfers-kvb-from-view ravo-select-account-card').nth(index);

async function open(page: Page, user = 'omar.nocode') {
  await page.goto('/');
  await enter(page, user);
  await page.locator('.zui-footer__items .zui-contextual-link').first().click();
  await page.locator('ravo-menu-item').nth(1).click();
}

inBothLanguages(() => {
  test('sends money within the bank', async ({ page, bank, look }) => {
    await open(page);
    await expect(beneficiary(page, 0)).toBeVisible();
    await look('transfer-main');
    await beneficiary(page, 0).locator('ravo-box').first().click();
    await expect(account(page, 0)).toBeVisible();
    await look('transfer-from');
    await account(page, 0).locator('ravo-box').first().click();
    await expect(page.locator('#proceed')).toBeVisible();
    await look('transfer-details');
    // Pressed once without an amount, to bring up the form's errors. The same button goes on after
    // 150.5 is filled in.
    await page.locator('#proceed').click();
    await look('transfer-errors');
    await page.locator('ravo-transfer-amount input').first().fill('150.5');
    await page.locator('#proceed').click();
    await expect(page.locator('ravo-transfer-boxes')).toBeVisible();
    await look('transfer-confirm');
    // `bank.code()` asks again every 50 ms until there is a code. Its characters are then typed
    // one by one.
    await page
      .locator('ravo-mfa input')
      .first()
      .pressSequentially(await bank.code());
    await expect(page.locator('#finish')).toBeVisible();
    await look('transfer-summary');
  });
});
