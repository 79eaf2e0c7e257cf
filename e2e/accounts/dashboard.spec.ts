import { type Page } from '@playwright/test';
import { back, open, press, signIn } from '../support/customer.ts';
import { enter } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

const card = (page: Page) => page.locator('ravo-dashboard-account:not([inert])').first();
const tiles = (page: Page) => page.locator('zui-card-button');

inBothLanguages((language) => {
  test.describe('with movement', () => {
    test.use({ contextOptions: { reducedMotion: 'no-preference' } });
    test('the next page comes from where the text goes on', async ({ page }) => {
      await signIn(page);
      await page.evaluate(() => {
        const { animate } = Element.prototype;
        Element.prototype.animate = function (frames, options) {
          document.body.dataset['moves'] = `${document.body.dataset['moves'] ?? ''} ${JSON.stringify(frames)}`;
          return animate.call(this, frames, options);
        };
      });
      await tiles(page).first().click();
      const entering = `{"transform":"translateX(${language === 'ar' ? '-100%' : '100%'})"}`;
      await expect.poll(() => page.locator('body').getAttribute('data-moves')).toContain(entering);
    });
  });

  test('from the dashboard to everything and back', async ({ page, look, context }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await signIn(page);
    await expect(page.locator('ravo-banner img')).toHaveAttribute('src', /^blob:/);
    await look('dashboard');

    await press(card(page), 'private.dashboard.add_money');
    await expect(page.locator('ravo-add-money-view')).toBeVisible();
    await look('dashboard-add-money');
    await page.locator('ravo-add-money-view .zui-icon-copyToClipboard').first().click();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^SA\d\d( \d{4}){5}$/);
    await back(page);

    await card(page).getByRole('button').first().click();
    await expect(page).toHaveURL(/accountTransactionHistory-main/);
    await back(page);
    await expect(page).toHaveURL(/homeAccounts-main/);
    await back(page);

    await page.locator('.zui-carousel-pagination__item').last().click();
    await page.locator('.zui-icon-circleAdd').last().click();
    await expect(page.locator('ravo-add-new-credit-card-view ravo-menu-item')).toHaveCount(2);
    await look('dashboard-new-card');
    await back(page);

    const addresses = [];
    for (const tile of ['Transfers', 'SADAD', 'Account Management', 'ATM Withdrawal']) {
      await open(page, tile);
      await expect(tiles(page)).toHaveCount(0);
      addresses.push(page.url().split('/').at(-1));
      await back(page);
      await expect(tiles(page)).toHaveCount(4);
    }
    expect(addresses).toEqual(['transfersHome-main', 'sadadHome-main', 'homeAccounts-main', 'atmWithdrawal-main']);

    await page.locator('ravo-banner [role=button]').click();
    await expect(page).toHaveURL(/sendoraTransfer/);
    await back(page);
    await page.locator('.zui-icon-switchOff').first().click();
    await expect(page.locator('ravo-private')).toHaveCount(0);
  });
});

test('goes on without a banner, and without accounts', async ({ page, bank }) => {
  await bank.next('/public/v1/banners', { fault: 'silent' });
  await bank.next('/private/v1/accounts', { status: 500, body: { message: 'Accounts are closed.' } });
  await signIn(page);
  await expect(page.locator('zui-notification')).toHaveText(/Accounts are closed/);
  await expect(page.locator('zui-loader-full')).toHaveCount(0);
  await expect(page.locator('ravo-dashboard-account')).toHaveCount(0);
  await tiles(page).first().click();
  await expect(page).toHaveURL(/transfersHome/);
});

test('picture and greeting turn to the afternoon together; an empty banner picture is replaced', async ({ page, bank }) => {
  await page.clock.install({ time: '2026-03-01T11:57:00' });
  await bank.next('/resources/banner/*', { status: 204 });
  await signIn(page);
  await expect(page.locator('ravo-banner img')).toHaveAttribute('src', /bank-image/);
  await expect(page.locator('.greeting')).toHaveClass(/black/);
  await page.clock.fastForward('04:00');
  await expect(page.locator('.zui-shell-container--home-afternoon .greeting')).toHaveClass(/white/);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });
  test('shows balance and tiles at once', async ({ page }) => {
    await signIn(page);
    const top = (await page.locator('.zui-footer').boundingBox())!.y;
    for (const place of [card(page).locator('.balance'), tiles(page).last()]) {
      const { y, height } = (await place.boundingBox())!;
      expect(y + height).toBeLessThan(top);
    }
  });
});

test('a picture of the customer stays on the phone, unless it is too large', async ({ page, look }) => {
  await signIn(page);
  const choose = async (bytes: number) => {
    const chooser = page.waitForEvent('filechooser');
    await page.locator('ravo-dashboard-avatar [role=button]').click();
    await look('dashboard-picture');
    await page.getByRole('dialog').getByRole('button').last().click();
    const start = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.concat([start, Buffer.alloc(bytes)]) });
  };
  const picture = page.locator('ravo-dashboard-avatar img');
  await choose(0);
  await expect(picture).toBeVisible();
  await page.locator('.zui-icon-switchOff').first().click();
  await enter(page, 'omar.nocode');
  await expect(picture).toBeVisible();
  await choose(6_000_000);
  await expect(page.locator('zui-notification')).toHaveText(/too large/);
});

test('a feature that can’t load, then loads', async ({ page }) => {
  await signIn(page);
  await page.waitForLoadState('networkidle');
  await page.route(/chunk-.*\.js/, (route) => route.abort());
  await press(page.locator('zui-card-button-list'), 'SADAD');
  await expect(page.locator('zui-notification')).toHaveCount(1);
  await expect(tiles(page).first()).toBeVisible();
  await page.unrouteAll();
  await press(page.locator('zui-card-button-list'), 'SADAD');
  await expect(page).toHaveURL(/sadadHome/);
});

test('the bank’s new key is read at the next login', async ({ page, bank }) => {
  await signIn(page);
  await bank.newKeys();
  await page.locator('.zui-icon-switchOff').first().click();
  await enter(page, 'omar.nocode');
  await expect(card(page)).toBeVisible();
});
