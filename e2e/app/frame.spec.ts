import { type Locator, type Page } from '@playwright/test';
import { back, backKey, closeNotices, expectNotice, goOn, notices, open, openSideMenu, press, signIn } from '../support/customer.ts';
import { enter, logOut, publicArea } from '../support/sign-in.ts';
import { expect, inBothLanguages, test, watchRequests } from '../support/test.ts';
import { words } from '../support/words.ts';

const USER = '/private/v1/users';
const footer = (page: Page) => page.locator('.zui-footer__items .zui-contextual-link');
const menu = (page: Page) => page.locator('ravo-private > zui-side-menu');
const loader = (page: Page) => page.locator('zui-loader-full');

inBothLanguages(() => {
  test('sign in, go from feature to feature and back, log out', async ({ page, look }) => {
    await signIn(page);
    await look('frame-dashboard');

    await footer(page).first().click();
    await expect(footer(page).first()).toHaveClass(/active/);
    await look('frame-home');
    await open(page, 'Within KVB');
    await expect(page.locator('ravo-home-menu')).toHaveCount(0);
    await look('frame-feature');
    await back(page);
    await expect(page.locator('ravo-home-menu')).toBeVisible();
    await openSideMenu(page);
    await expect(menu(page)).toHaveClass(/open/);
    await look('frame-menu');
    await goOn(page, () => press(menu(page), 'My Information'));
    await expect(page).toHaveURL(/private\/settings\/myInformation/);
    await back(page);
    await expect(page).toHaveURL(/private\/dashboard/);
    await logOut(page);
  });

  test('an idle session warns, can be extended, and ends at the login', async ({ page, bank, look }) => {
    // The wall clock counts, as after a long sleep. It stands still, so that the warning waits for the test.
    const start = Date.now();
    await page.clock.setFixedTime(start);
    const quiet = watchRequests(page);
    await signIn(page);
    // Every answer restarts the countdown.
    await expect(page.locator('ravo-banner img')).toBeVisible();
    await quiet();
    await page.clock.setFixedTime(start + 580_000);
    const warning = page.getByRole('dialog');
    await expect(warning).toBeVisible();
    await look('frame-session');
    const extend = warning.locator('zui-button').first();
    await bank.next(USER, { status: 500 });
    await extend.click();
    await notices(page).getByRole('button').click();
    await expect(notices(page)).toHaveCount(0);

    // Pressed in time, answered late.
    const release = await bank.hold(USER);
    await extend.click();
    await page.clock.setFixedTime(start + 605_000);
    await expect(extend).toHaveCount(0);
    await look('frame-session-over');
    await release();
    await expect(warning).toHaveCount(0);
    expect(await bank.received('/public/logout')).toEqual([]);

    await quiet();
    await bank.next('/public/logout', { fault: 'silent' });
    await page.clock.setFixedTime(start + 1_300_000);
    await expect(publicArea(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(loader(page)).toHaveCount(0);
  });

  test('says once what went wrong', async ({ page, bank, look }) => {
    await signIn(page);
    await bank.next('/public/logout', { status: 500, body: { message: 'The bank is closed.' } });
    await openSideMenu(page);
    await menu(page).locator('.zui-icon-switchOff').click();
    await expect(notices(page)).toHaveText(/The bank is closed\./);
    await look('frame-error');
    await closeNotices(page);
    await bank.next('/public/logout', { status: 500, times: 2 });
    await menu(page).locator('.zui-icon-switchOff').click();
    await expect(notices(page)).toHaveCount(1);
    await expect(loader(page)).toHaveCount(0);
    // By key, since the notice lies over it.
    await menu(page).locator('.zui-icon-switchOff').press('Enter');
    await expect.poll(async () => (await bank.received('/public/logout')).at(2)?.status).toBe(500);
    await expect(loader(page)).toHaveCount(0);
    await expectNotice(page);
    await menu(page).locator('.zui-icon-switchOff').click();
    await expect(publicArea(page)).toBeVisible();
    await expect(notices(page)).toHaveCount(0);
  });
});

inBothLanguages((language) => {
  test('an app that is too old asks to be upgraded, and the back key does not help', async ({ page, bank, look }) => {
    const upgrade = {
      platformId: 'ANDROID',
      minimunVersionSND: '9.0.0',
      titleEn: 'Too old',
      titleAr: 'قديم',
      messageEn: 'Get it.',
      messageAr: 'حدّث',
    };
    await bank.inform({ enforceUpgrade: [upgrade] });
    await page.goto('/');
    const prompt = page.getByRole('dialog', { name: language === 'en' ? upgrade.titleEn : upgrade.titleAr });
    await expect(prompt).toBeVisible();
    await look('frame-upgrade');
    await backKey(page);
    await expect(prompt.locator('zui-button')).toBeVisible();
  });
});

test('the back key closes the menu, then leads back as far as the dashboard', async ({ page }) => {
  await signIn(page);
  await footer(page).first().click();
  await open(page, 'Within KVB');
  await expect(page.locator('ravo-home-menu')).toHaveCount(0);
  await openSideMenu(page);
  await backKey(page);
  await expect(menu(page)).not.toHaveClass(/open/);
  await expect(page.locator('ravo-home-menu')).toHaveCount(0);
  await goOn(page, () => backKey(page));
  await expect(page.locator('ravo-home-menu')).toBeVisible();
  await goOn(page, () => backKey(page));
  await expect(page).toHaveURL(/private\/dashboard/);
  await backKey(page);
  await expect(page).toHaveURL(/private\/dashboard/);
});

test('nothing of one customer reaches the next, not even late', async ({ page, bank }) => {
  const quiet = watchRequests(page);
  await page.goto('/');
  const release = await bank.hold(USER);
  await enter(page, 'omar.nocode');
  // Without an answer there is no menu yet; the session ends meanwhile.
  await expect.poll(() => bank.received(USER)).toHaveLength(1);
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() + 700_000;
  });
  await expect(publicArea(page)).toBeVisible();
  await signIn(page, 'khalid.many');
  await openSideMenu(page);
  await expect(menu(page)).toContainText('Khalid');
  await release();
  await quiet();
  await expect(menu(page)).toContainText('Khalid');
});

test('a menu that stayed empty after a failure fills when it is opened', async ({ page, bank }) => {
  await page.goto('/');
  await bank.next(USER, { status: 500 });
  await enter(page, 'omar.nocode');
  await expectNotice(page);
  await expect(footer(page)).toHaveCount(0);
  await openSideMenu(page);
  await expect(menu(page).locator('zui-side-menu-item')).not.toHaveCount(0);
  await expect(footer(page)).not.toHaveCount(0);
});

test('a private address, signed out, ends at the login', async ({ page }) => {
  await page.goto('/private/transfers/kvb/kvb-main');
  await expect(publicArea(page)).toBeVisible();
  await expect(page).toHaveURL(/public\/auth/);
});

/** As a screen reader does: the element itself, whatever lies over it. An access key does the same. */
async function pressThrough(spot: Locator) {
  await spot.evaluate((element: HTMLElement) => (element.accessKey = 'p'));
  const browser = await spot.page().context().newCDPSession(spot.page());
  const key = { modifiers: 1, windowsVirtualKeyCode: 80, text: 'p', unmodifiedText: 'p' };
  for (const type of ['keyDown', 'keyUp'] as const) await browser.send('Input.dispatchKeyEvent', { type, ...key });
}

test('while something loads a screen reader says so, and a second press does nothing, by key or screen reader neither', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  const release = await bank.hold('/public/v1/oauth/token');
  await enter(page, 'omar.nocode');
  await page.keyboard.press('Enter');
  await publicArea(page).locator('zui-button:visible').click({ force: true });
  await pressThrough(publicArea(page).getByRole('tab', { selected: false }));
  await expect(page.getByRole('status').filter({ hasText: words('common.please_wait') })).toBeAttached();
  const name = page.locator('#username');
  await name.pressSequentially('x');
  await expect(name).toHaveValue(/x/);
  await release();
  await expect(footer(page)).not.toHaveCount(0);
  expect(await bank.received('/public/v1/oauth/token')).toHaveLength(1);
});

test('a silent server does not hold the customer', async ({ page, bank }) => {
  await page.clock.install();
  await page.goto('/');
  await bank.next('/public/v1/oauth/token', { fault: 'silent' });
  await enter(page, 'omar.nocode');
  await expect.poll(async () => (await bank.received('/public/v1/oauth/token')).length).toBe(1);
  await page.clock.fastForward(61_000);
  await expect(notices(page)).toHaveCount(1);
  await expect(loader(page)).toHaveCount(0);
  await enter(page, 'omar.nocode');
  await expect(footer(page)).not.toHaveCount(0);
});
