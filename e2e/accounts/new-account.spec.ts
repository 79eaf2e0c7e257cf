/*
 * Opens a new account from the form to the dashboard, then disturbs the same path. A check of the
 * customer goes to the bank when the form opens, and Proceed stays off while it has no good
 * answer. The later tests let that check or the confirmation fail or get lost, and send a customer
 * without accounts through the services.
 */
import { back, boxes, codeField, confirm, downloadReceipt, expectNotice, goOn, open, signIn, tap, tryAgain } from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { bodies, chooseNewAccount, openService } from './service-steps.ts';

inBothLanguages(() => {
  test('a customer opens an account and finds it on the dashboard', async ({ page, bank, look }) => {
    await signIn(page);
    await openService(page, 'Open New Account');
    await page.locator('#proceedOpenNewAccount').click();
    // Two fields are still to be chosen. The filter counts only errors that have text, so empty
    // error elements do no harm.
    await expect(page.locator('zui-form-field-error').filter({ hasText: /\S/ })).toHaveCount(2);
    await look('new-account-main');
    await chooseNewAccount(page);
    await tap(page, '#proceedOpenNewAccount');
    await codeField(page).waitFor();
    await look('new-account-confirm');
    await confirm(page, bank);
    await look('new-account-summary');
    const [iban] = /SA\d{22}/.exec(await boxes(page).innerText())!;
    expect(await downloadReceipt(page)).toContain(iban);
    // The array must match in length, and bodies also takes in paths below this one, so exactly
    // one POST may have gone to newAccounts or beneath it. Further fields in that body are
    // allowed.
    expect(await bodies(bank, '/private/v1/newAccounts', 'POST')).toMatchObject([
      {
        currency: 'EUR',
        reason: '2',
        copySignature: true,
        showCopySignature: true,
        linkedAccountId: 1,
        primaryAccountId: '77001020000001',
      },
    ]);
    await tap(page, '#finishOpenNewAccount');
    await expect(page.locator('ravo-dashboard-account').last()).toContainText(/New EUR account|حساب EUR جديد/);
  });
});

test('a check that wasn’t sent is asked for again', async ({ page }) => {
  await signIn(page, 'zaid.free');
  await open(page, 'Account Management');
  // These are the events that Cordova fires on the document. Dispatching them here tells the app
  // that it is offline while the browser's own network stays up.
  const tell = (...events: string[]) => page.evaluate((all) => all.forEach((name) => document.dispatchEvent(new Event(name))), events);
  await tell('deviceready', 'offline');
  await open(page, 'Open New Account');
  await expectNotice(page, 'common.no_connection');
  await tell('online');
  await page.locator('ravo-page-foot ravo-not-loaded button').click();
  await expect(page.locator('ravo-page-foot ravo-not-loaded button')).toHaveCount(0);
});

test('a refused confirmation can be tried again, and one whose answer is lost is found', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await bank.next('/private/v1/newAccounts/check', { fault: 'lost' });
  await openService(page, 'Open New Account');
  await expectNotice(page);
  await expect(page.locator('#proceedOpenNewAccount button')).toBeDisabled();
  await tryAgain(page);
  await chooseNewAccount(page);
  await tap(page, '#proceedOpenNewAccount');
  await bank.next('/private/v1/newAccounts/*', { method: 'PATCH', status: 400 });
  await page.locator('#confirm button').click();
  await expectNotice(page);
  // The lost answer comes after the refused one, each used up by one press. The summary must still
  // show the IBAN, although the bank's answer to the confirmation never arrived.
  await bank.next('/private/v1/newAccounts/*', { method: 'PATCH', fault: 'lost' });
  await confirm(page, bank);
  await expect(boxes(page)).toContainText(/SA\d{22}/);
});

test('a customer without accounts gets words and a way back from every service', async ({ page }) => {
  await signIn(page, 'mona.none');
  await openService(page, 'Open New Account');
  await expectNotice(page, /need an active account/);
  await expect(page.locator('#proceedOpenNewAccount button')).toBeDisabled();
  // Each turn first goes back from the page before it and then opens its entries from the menu.
  // The path with two entries lies a level deeper and stands last, so one step back is enough for
  // every turn.
  for (const [entries, words] of [
    [['Debit Card Issuance Master Card'], 'No accounts found'],
    [['Debit Card'], 'Cards not found.'],
    [['New Account Transaction History'], 'No transactions found'],
    [['Incidents/Complaints'], 'No Complaints available'],
    [['Iban Letter/Balance Certificate', 'IBAN Letter'], 'No Accounts Available'],
  ] as const) {
    await goOn(page, () => back(page));
    await open(page, ...entries);
    await expect(page.locator('ravo-no-results')).toHaveText(words);
  }
});
