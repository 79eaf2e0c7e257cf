/*
 * Drives the small app under /trial/ from sign-in through the history to a transfer and its
 * receipt, against the test bank. The first tests cover the normal path in both languages, the
 * entering direction of a page and what may be readable in the requests. Those under "when
 * something fails" sign in beforehand and then disturb one thing: the code, an answer, the
 * network, the server's key or a chunk. They check which page stays on show and how often a
 * transfer was really sent.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { type Bank, expect, inBothLanguages, test } from './test.ts';

const TRANSFERS = '/private/v1/transfers';

/**
 * The fields are found by their autocomplete values, which don't depend on the language on show.
 */
async function logIn(page: Page, userName: string) {
  await page.locator('[autocomplete=username]').fill(userName);
  await page.locator('[autocomplete=current-password]').fill('Palm2468');
  await page.locator('form button').click();
}
async function giveCode(page: Page, code: string) {
  await page.locator('[autocomplete=one-time-code]').fill(code);
  await page.locator('form button').click();
}
/**
 * Ends only when the first ten entries are listed, so a test can press a button of the history
 * straight away.
 */
async function signIn(page: Page, bank: Bank) {
  await page.goto('/trial/');
  await logIn(page, 'amina.all');
  await giveCode(page, await bank.code());
  await expect(page.locator('li')).toHaveCount(10);
}
/**
 * Submits the details with the amount already in the form; the history later shows it as 100.
 */
async function create(page: Page) {
  await page.locator('#transfer').click();
  await page.locator('form button').click();
}
/** The customer reads one notice, nothing loads any more, and the page on show is the one that asked. */
async function notice(page: Page, words: RegExp | string, shown: string) {
  await expect(page.getByRole('alert')).toHaveText(words);
  await expect(page.getByRole('status')).toHaveCount(0);
  await expect(page.locator(shown)).toBeVisible();
}

inBothLanguages((language) => {
  test.describe('with movement', () => {
    // Movement has to be allowed explicitly, as an app that respects reduced motion may have
    // nothing to record.
    test.use({ contextOptions: { reducedMotion: 'no-preference' } });
    test('the next page comes from where the text goes on', async ({ page }) => {
      // Runs before the page's own scripts, so that even the first animation is noted. The frames
      // are added to a data attribute of the body, and the original animate is still called with
      // the same element, so the page moves as usual.
      await page.addInitScript(() => {
        const { animate } = Element.prototype;
        Element.prototype.animate = function (frames, options) {
          document.body.dataset['moves'] = `${document.body.dataset['moves'] ?? ''} ${JSON.stringify(frames)}`;
          return animate.call(this, frames, options);
        };
      });
      await page.goto('/trial/');
      await logIn(page, 'amina.all');
      await expect(page.locator('#code')).toBeVisible();
      // Arabic reads from right to left, so the next page enters from the left, at -100%. In the
      // other language it enters from the right.
      const entering = `{"transform":"translateX(${language === 'ar' ? '-100%' : '100%'})"}`;
      expect(await page.locator('body').getAttribute('data-moves')).toContain(entering);
    });
  });

  test('signs in with a code, pages, transfers, opens the receipt, logs out', async ({ page, bank, look }) => {
    await signIn(page, bank);
    await page.locator('#next').click();
    await expect(page.locator('li')).toHaveCount(20);
    await look('trial-history');

    // Read before the transfer is created and passed to bank.code afterwards, so that the code for
    // signing in isn't taken for the new one.
    const code = await bank.code();
    await create(page);
    await expect(page.locator('#confirm')).toBeVisible();
    await giveCode(page, await bank.code(code));
    await page.locator('#open').click();
    // The wait for the download starts together with the click. Started after it, the event could
    // already be over.
    const [file] = await Promise.all([page.waitForEvent('download'), page.locator('a[download]').click()]);
    // Latin-1 turns every byte into one character, so binary content can be searched for its
    // opening mark.
    expect(readFileSync(await file.path(), 'latin1')).toMatch(/^%PDF/);

    await page.locator('#finish').click();
    await expect(page.locator('li').first()).toContainText('100');
    await page.locator('#logout').click();
    await expect(page.locator('#login')).toBeVisible();

    const sent = await bank.received();
    // Compares the whole path, which leaves out requests for a single transfer with its id behind
    // it.
    const [transfer] = sent.filter(({ path, method }) => path === TRANSFERS && method === 'POST');
    const { iban, formatedIban } = transfer.body.accountFrom;
    // The parsed body shows the IBAN while the raw text must not contain it, nor the password.
    // This holds for all requests received, not just for the transfer.
    for (const secret of ['Palm2468', iban, formatedIban]) expect(sent.map(({ raw }) => raw).join()).not.toContain(secret);
  });
});

test.describe('when something fails', () => {
  test.beforeEach(({ page, bank }) => signIn(page, bank));

  test('a wrong code, then the right one', async ({ page, bank }) => {
    const code = await bank.code();
    await create(page);
    // Fetched before the wrong attempt and used after it, so one wrong code must not use up the
    // right one.
    const next = await bank.code(code);
    await giveCode(page, '0');
    await notice(page, /code/i, '#confirm');
    await giveCode(page, next);
    await expect(page.locator('#receipt')).toBeVisible();
  });

  test('a refused transfer', async ({ page }) => {
    await page.locator('#transfer').click();
    await page.locator('[type=number]').fill('9999999');
    await page.locator('form button').click();
    await notice(page, 'There is not enough money in this account.', '#details');
  });

  // In the first case the PATCH arrives but its answer doesn't; in the second the reading that
  // follows is cut. Either way the customer must reach the receipt.
  for (const [what, rule] of [
    ['its answer', { method: 'PATCH', fault: 'lost' }],
    ['the reading after it', { method: 'GET', fault: 'cut' }],
  ] as const)
    test(`a confirmation counts and is sent once, though ${what} is lost`, async ({ page, bank }) => {
      const code = await bank.code();
      await create(page);
      await bank.next(`${TRANSFERS}/*`, rule);
      await giveCode(page, await bank.code(code));
      await expect(page.locator('#receipt')).toBeVisible();
      // A second PATCH would mean that the app confirmed again because it had no answer.
      expect((await bank.received()).filter(({ path, method }) => path.startsWith(TRANSFERS) && method === 'PATCH')).toHaveLength(1);
    });

  test('no network, then it is back', async ({ page, context }) => {
    await context.setOffline(true);
    await page.locator('#next').click();
    await notice(page, /./, '#history');
    await context.setOffline(false);
    // The same button works again without a reload, and the list grows from 10 to 20 entries.
    await page.locator('#next').click();
    await expect(page.locator('li')).toHaveCount(20);
  });

  test('a new key of the server is read after the first refusal', async ({ page, bank }) => {
    // The app still holds the key it read before, so its first transfer is refused. Pressing the
    // same button again must succeed without a new sign-in.
    await bank.newKeys();
    bank.allow(/NOT_ENCRYPTED/);
    await create(page);
    await notice(page, /./, '#details');
    await page.locator('form button').click();
    await expect(page.locator('#confirm')).toBeVisible();
  });

  test('double taps make one transfer', async ({ page, bank }) => {
    const code = await bank.code();
    // Holds the answer back for 300 ms, so that the second tap on the form falls while the first
    // request is still under way.
    await bank.next(TRANSFERS, { method: 'POST', delay: 300 });
    await page.locator('#transfer').dblclick();
    await page.locator('form button').dblclick();
    await expect(page.locator('#confirm')).toBeVisible();
    await page.locator('[autocomplete=one-time-code]').fill(await bank.code(code));
    await page.locator('form button').dblclick();
    await expect(page.locator('#receipt')).toBeVisible();
    const sent = (await bank.received()).filter(({ path }) => path.startsWith(TRANSFERS));
    expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
    expect(sent.filter(({ method }) => method === 'PATCH')).toHaveLength(1);
  });

  test('a feature that can’t load, then loads', async ({ page }) => {
    const chunks = /\/trial\/chunk-.*\.js/;
    // Signing in needs none of these chunks, so blocking them now stops only the feature behind
    // the transfer button. After unroute the next tap has to ask for them again.
    await page.route(chunks, (route) => route.abort());
    await page.locator('#transfer').click();
    await notice(page, /./, '#history');
    await page.unroute(chunks);
    await page.locator('#transfer').click();
    await expect(page.locator('#details')).toBeVisible();
  });

  test('a silent server doesn’t hold the customer, and nothing reaches the next one', async ({ page, bank }) => {
    // The answer comes after the customer has logged out, while somebody else is already signed
    // in.
    await bank.next('/private/v1/accounts/*', { delay: 1500 });
    await page.locator('#next').click();
    await expect(page.getByRole('status')).toBeVisible();
    await page.locator('#logout').click();
    await expect(page.getByRole('status')).toHaveCount(0);
    bank.allow(/UNKNOWN_ACCOUNT/);
    await logIn(page, 'mona.none');
    await notice(page, /./, '#history');
    // A real wait, since a count of 0 would pass at once. By now the late answer would have
    // arrived, and its entries must not appear in the history of the second customer.
    await page.waitForTimeout(1500);
    await expect(page.locator('li')).toHaveCount(0);
  });
});
