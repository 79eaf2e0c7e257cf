/*
 * Puts the confirmation of a transfer through its cases on a trial page: with a code, with a call
 * from the bank, without either, and with refusals, slow answers and double clicks. The tests open
 * the trial as a certain user, create a transfer by two choices and confirm or cancel it. At the
 * end, sent lists what the bank received about transfers, so a request too many or in the wrong
 * order fails the test.
 */
import { type Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { back, downloadReceipt, notices, signIn } from '../support/customer.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';

const TRANSFERS = '/private/v1/transfers';
const tile = (page: Page, i = 0) => page.locator('ravo-tile [role=button]').nth(i);

async function open(page: Page, user: string) {
  await page.goto('/trial/#confirming');
  await signIn(page, user);
  // The page itself provides openTrial on its window; evaluate waits for the promise that it
  // returns.
  await page.evaluate(() => (window as unknown as { openTrial(): Promise<unknown> }).openTrial());
}
/** Chooses whom, then the account. */
async function create(page: Page) {
  // Both steps use the same locator. Without the wait for the account picker, the second click
  // could hit the tile of the first page again.
  await tile(page).click();
  await expect(page.locator('ravo-account-picker')).toBeVisible();
  await tile(page).click();
}
const giveCode = (page: Page, code: string) => page.locator('#sms input').first().pressSequentially(code);
/** What reached the bank about transfers, in order. */
const sent = async (bank: Bank) =>
  (await bank.received())
    .filter(({ path }) => path.startsWith(TRANSFERS))
    .map(({ method, path, raw }) =>
      [method, ...(path.endsWith('pdf') ? ['pdf'] : []), ...(method === 'PATCH' ? [JSON.parse(raw).state] : [])].join(' '),
    );
/**
 * Exactly one notice, and no loader left that could cover the next press.
 */
async function notice(page: Page) {
  await expect(notices(page)).toHaveCount(1);
  await expect(page.locator('zui-loader-full')).toHaveCount(0);
}

inBothLanguages(() => {
  test('a transfer is confirmed with a code, and leaves a receipt', async ({ page, bank, look }) => {
    await open(page, 'omar.nocode');
    await look('trial-to');
    await tile(page).click();
    await expect(page.locator('ravo-account-picker')).toBeVisible();
    await look('trial-from');
    await tile(page).click();
    await expect(page.locator('#sms')).toBeVisible();
    await look('trial-confirm');
    await giveCode(page, await bank.code());
    await expect(page.locator('#finish')).toBeVisible();
    await look('trial-summary');
    await downloadReceipt(page);
    expect(await sent(bank)).toEqual(['POST', 'PATCH SUCCESS', 'GET pdf']);
  });

  test('the bank calls', async ({ page, bank, look }) => {
    await bank.callBack();
    await open(page, 'dana.call');
    await create(page);
    await page.locator('#confirm button').click();
    const received = page.locator('app-ivr-verification button').nth(1);
    await expect(received).toBeDisabled();
    await look('trial-call');
    // The button is still disabled when the test gets here; click waits until it is enabled, and
    // so for the call.
    await received.click();
    await expect(page.locator('#finish')).toBeVisible();
    expect(await sent(bank)).toEqual(['POST', 'PATCH SUCCESS', 'PATCH IVR_STATUS']);
  });
});

test.describe('when something fails, the customer reads one notice and can go on', () => {
  test.beforeEach(({ page }) => open(page, 'omar.nocode'));

  test('a wrong code, then the right one', async ({ page, bank }) => {
    await create(page);
    const code = await bank.code();
    // Takes 0000 as the wrong code unless that happens to be the right one: 4821 gives 0000, and
    // 0000 gives 1111.
    await giveCode(page, code === '0000' ? '1111' : '0000');
    await notice(page);
    await giveCode(page, code);
    await expect(page.locator('#finish')).toBeVisible();
    expect(await sent(bank)).toEqual(['POST', 'PATCH SUCCESS']);
  });

  test('a refused creation', async ({ page, bank }) => {
    await bank.next(TRANSFERS, { method: 'POST', status: 400, body: { message: 'Not today.' } });
    await create(page);
    await notice(page);
    // The picker is still open after the refusal, so one press on the account is enough to create
    // the transfer again.
    await tile(page).click();
    await expect(page.locator('#sms')).toBeVisible();
  });

  test('a refused cancellation, then an accepted one', async ({ page, bank }) => {
    await create(page);
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
    await page.locator('#cancel button').click();
    await notice(page);
    await page.locator('#cancel button').click();
    await expect(page.locator('ravo-mfa-confirm')).toHaveCount(0);
    expect(await sent(bank)).toEqual(['POST', 'PATCH CANCELLED', 'PATCH CANCELLED']);
  });
});

test.describe('without a code', () => {
  test.beforeEach(({ page }) => open(page, 'zaid.free'));

  test('a failed transfer is no success', async ({ page, bank }) => {
    await create(page);
    // The request itself is answered, but with the state FAILED; the page must go by the state.
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', change: { state: 'FAILED' } });
    await page.locator('#confirm button').click();
    await notice(page);
    await back(page);
    await expect(page.locator('ravo-account-picker')).toBeVisible();
  });

  test('a slow bank gets one request for each press that counts, and none for another transfer', async ({ page, bank }) => {
    await bank.next(TRANSFERS, { method: 'POST', delay: 400 });
    await tile(page).dblclick();
    await expect(page.locator('ravo-account-picker')).toBeVisible();
    // With force, Playwright doesn't wait for the tile to be free, so both clicks fall while the
    // first creation is held up for 400 ms. The test then goes back and chooses again before that
    // answer is used.
    await tile(page).dblclick({ force: true });
    await page.locator('ravo-generic-wrapper .zui-press').first().click();
    await create(page);
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', delay: 400 });
    await page.locator('#confirm button').dblclick({ force: true });
    await expect(page.locator('#finish')).toBeVisible();
    // One POST for the double click, one for the second choice, and a single PATCH for the double
    // press on Confirm.
    expect(await sent(bank)).toEqual(['POST', 'POST', 'PATCH SUCCESS']);
    const [first, second] = await bank.received(TRANSFERS);
    expect([first.status, second.status]).toEqual([200, 200]);

    // Each press hands over its own file, also when the first is slow.
    const files: string[] = [];
    // Keeps the first four characters of each finished download. Read as latin1, every byte is one
    // character, so a PDF gives %PDF.
    page.on('download', (file) => void file.path().then((path) => files.push(readFileSync(path, 'latin1').slice(0, 4))));
    await bank.next(`${TRANSFERS}/*`, { method: 'GET', delay: 600 });
    const press = (icon: HTMLElement) => icon.click();
    // Clicking inside the page skips Playwright's checks, so the second press falls while the
    // first file is still held up for 600 ms.
    await Promise.all([1, 2].map(() => page.locator('.zui-icon-filePdf').evaluate(press)));
    await expect.poll(() => files).toEqual(['%PDF', '%PDF']);
    expect((await sent(bank)).slice(3)).toEqual(['GET pdf', 'GET pdf']);
  });
});
