/*
 * Checks the page that a customer sees after signing in: its accounts, tiles, banner and picture,
 * the ways that lead from it and back, and logging out. `card` and `tiles` are shared by the
 * tests, and the number of tiles also tells whether the dashboard is on the screen. Other tests
 * let requests, scripts or storage fail and expect the dashboard to remain usable. Time is driven
 * by a clock installed before signing in.
 */
import { type Page } from '@playwright/test';
import { back, expectNotice, goOn, open, press, signIn, tap, tryAgain } from '../support/customer.ts';
import { enter } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

/**
 * The slides that can't be reached at the moment are `inert`; a click meant for the customer has
 * to go to one that isn't.
 */
const card = (page: Page) => page.locator('ravo-dashboard-account:not([inert])').first();
const tiles = (page: Page) => page.locator('zui-card-button');

inBothLanguages((language) => {
  test.describe('with movement', () => {
    // Lets the page animate, without which there would be no movement to record.
    test.use({ contextOptions: { reducedMotion: 'no-preference' } });
    test('the next page comes from where the text goes on', async ({ page }) => {
      await signIn(page);
      // Wraps `animate` before the tap and notes the frames on the body, where they can still be
      // read after the animation has ended. The original is called with the same element, so the
      // page moves as usual.
      await page.evaluate(() => {
        const { animate } = Element.prototype;
        Element.prototype.animate = function (frames, options) {
          document.body.dataset['moves'] = `${document.body.dataset['moves'] ?? ''} ${JSON.stringify(frames)}`;
          return animate.call(this, frames, options);
        };
      });
      await tiles(page).first().click();
      // Arabic runs from right to left, so the next page enters from the left, at -100%; in
      // English it enters from the right, at 100%.
      const entering = `{"transform":"translateX(${language === 'ar' ? '-100%' : '100%'})"}`;
      await expect.poll(() => page.locator('body').getAttribute('data-moves')).toContain(entering);
    });
  });

  test('from the dashboard to everything and back', async ({ page, look, context }) => {
    // Without these permissions the browser would not let the test read back the copied IBAN.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await signIn(page);
    await expect(page.locator('ravo-banner img')).toHaveAttribute('src', /^blob:/);
    await look('dashboard');

    await press(card(page), 'private.dashboard.add_money');
    await expect(page.locator('ravo-add-money-view')).toBeVisible();
    await look('dashboard-add-money');
    await page.locator('ravo-add-money-view .zui-icon-copyToClipboard').first().click();
    // `SA`, two check digits and twenty more: two for the bank, four zeros and the fourteen of the
    // account. Grouped in fours, that is `SA00` and five groups.
    expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^SA\d\d( \d{4}){5}$/);
    await back(page);

    await tap(page, card(page).getByRole('button').first());
    await expect(page).toHaveURL(/accountTransactionHistory-main/);
    // Back from the movements goes to the list of accounts, not straight to the dashboard, so a
    // second Back is needed.
    await goOn(page, () => back(page));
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
      // The address is read after the tiles have gone, and the next tile is opened after all four
      // are back. Otherwise the address could still be that of the page before.
      await expect(tiles(page)).toHaveCount(0);
      addresses.push(page.url().split('/').at(-1));
      await back(page);
      await expect(tiles(page)).toHaveCount(4);
    }
    expect(addresses).toEqual(['transfersHome-main', 'sadadHome-main', 'homeAccounts-main', 'atmWithdrawal-main']);

    await tap(page, 'ravo-banner [role=button]');
    await expect(page).toHaveURL(/sendoraTransfer/);
    await goOn(page, () => back(page));
    await page.locator('.zui-icon-switchOff').first().click();
    await expect(page.locator('ravo-private')).toHaveCount(0);
  });
});

test('goes on without a banner and without accounts, which a tap asks for again', async ({ page, bank, look }) => {
  const ACCOUNTS = '/private/v1/accounts';
  await bank.next('/public/v1/banners', { fault: 'silent' });
  await bank.next(ACCOUNTS, { status: 500, body: { message: 'Accounts are closed.' } });
  // This customer may apply for a card, but has no menu of them.
  await bank.next('/private/v1/users', { change: { roles: 'FUNC_SND_PORT11,FUNC_SND_NEW_AFCC' } });
  await signIn(page);
  await expectNotice(page, /Accounts are closed/);
  // The banner request is never answered, so a loader that waited for it would still be there.
  await expect(page.locator('zui-loader-full')).toHaveCount(0);
  await expect(page.locator('ravo-dashboard-account')).toHaveCount(0);
  await look('dashboard-no-accounts');
  // The answer holds no more than an id and a number, and the account must be shown even so.
  await bank.next(ACCOUNTS, { status: 200, body: [{ id: 7, number: '0012' }] });
  await tryAgain(page);
  await expect(page.getByRole('button', { name: 'Details: 0012' })).toBeVisible();
  await expect(page.locator('.slide')).toHaveCount(1);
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
  // Four minutes after 11:57 it is 12:01. One locator asks for the container and the greeting
  // inside it, so a change of just one of them doesn't pass.
  await expect(page.locator('.zui-shell-container--home-afternoon .greeting')).toHaveClass(/white/);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });
  test('shows balance and tiles at once', async ({ page }) => {
    await signIn(page);
    const top = (await page.locator('.zui-footer').boundingBox())!.y;
    for (const place of [card(page).locator('.balance'), tiles(page).last()]) {
      const { y, height } = (await place.boundingBox())!;
      // The lower edge of the balance and of the last tile must lie above the footer, so that
      // neither needs scrolling.
      expect(y + height).toBeLessThan(top);
    }
  });
});

test('a picture of the customer stays on the phone, a large one as a smaller JPEG', async ({ page, look }) => {
  await signIn(page);
  const choose = async (buffer: Buffer, meanwhile = () => Promise.resolve()) => {
    // Waiting begins before the click that opens the chooser and is awaited after it; begun later,
    // it could miss the event. `meanwhile` runs while the dialog is open.
    const chooser = page.waitForEvent('filechooser');
    await page.locator('ravo-dashboard-avatar [role=button]').click();
    await meanwhile();
    await page.getByRole('dialog').getByRole('button').last().click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  };
  const start = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');
  // Zero bytes after the end of the picture make the file larger, while it still opens as the same
  // picture.
  const ofSize = (bytes: number) => Buffer.concat([start, Buffer.alloc(bytes)]);
  const picture = page.locator('ravo-dashboard-avatar img');
  await choose(ofSize(0), () => look('dashboard-picture'));
  await expect(picture).toBeVisible();
  await choose(Buffer.from('no picture'));
  await expectNotice(page, 'private.dashboard.picture_not_shown');
  // The width of one pixel shows that the earlier picture is still in place after a file that
  // isn't one.
  await expect(picture).toHaveJSProperty('naturalWidth', 1);

  const jpeg = /base64,\/9j/;
  await choose(ofSize(6_000_000));
  await expect(picture).toHaveAttribute('src', jpeg);
  await page.locator('.zui-icon-switchOff').first().click();
  // The page has to get the picture from the phone again, since logging out left the dashboard.
  await enter(page, 'omar.nocode');
  await expect(picture).toHaveAttribute('src', jpeg);

  await page.evaluate(() => {
    // Fills the storage from large pieces to small: 8,388,608 characters, then half of that, down
    // to one. Pieces that don't fit are skipped, so practically no room is left for another
    // picture.
    for (let size = 2 ** 23; size >= 1; size /= 2)
      try {
        localStorage.setItem(`full ${size}`, 'x'.repeat(size));
      } catch {
        // The rest is smaller.
      }
  });
  await choose(ofSize(400_000));
  await expectNotice(page, 'private.dashboard.picture_too_large');
});

test('a feature that can’t load, then loads', async ({ page }) => {
  await signIn(page);
  // Lets the requests of the start finish first, so that the block hits what the tap asks for.
  await page.waitForLoadState('networkidle');
  await page.route(/chunk-.*\.js/, (route) => route.abort());
  await press(page.locator('zui-card-button-list'), 'SADAD');
  await expect(page.locator('zui-notification')).toHaveCount(1);
  await expect(tiles(page).first()).toBeVisible();
  await page.unrouteAll();
  // The same page is tapped again without a reload, so the failed load must not be remembered.
  await press(page.locator('zui-card-button-list'), 'SADAD');
  await expect(page).toHaveURL(/sadadHome/);
});

test('the bank’s new key is read at the next login', async ({ page, bank }) => {
  await signIn(page);
  // The keys change while the page stays open. Logging in again works just if the page doesn't go
  // on with the key it read before.
  await bank.newKeys();
  await page.locator('.zui-icon-switchOff').first().click();
  await enter(page, 'omar.nocode');
  await expect(card(page)).toBeVisible();
});
