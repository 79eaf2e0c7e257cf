/*
 * Drives the pages that tie mobile numbers and email addresses to an account, and those that set
 * the limit for instant transfers, against the simulated bank. The steps of a test build on each
 * other: the account that is registered first is then modified and deactivated, and `visitAgain`
 * leads from one receipt to the next task. A rule given to `bank.next` has to be in place before
 * the step whose call it answers. What reached the bank is read afterwards with `lastPosted` and
 * `asked`.
 */
import { type Page } from '@playwright/test';
import {
  amount,
  back,
  boxes,
  confirm,
  downloadReceipt,
  expectNotice,
  field,
  goBy,
  goOn,
  lastPosted,
  note,
  pick,
  press,
  SALARY,
  SAVINGS,
  select,
  tap,
  tryAgain,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { words } from '../support/words.ts';
import { bankField, startAliases } from './instant-steps.ts';
import { asked, finish, HARBOUR, proceed } from './steps.ts';

const MANAGE = '/private/v1/ips/proxy/manage';
const accounts = (page: Page) => page.locator('ravo-ips-account-list-element');
const phones = (page: Page) => field(page, 'Mobile Number');
const emails = (page: Page) => field(page, 'Email Address');
const reason = (page: Page) => page.locator('ravo-select');

/** From a receipt to the list, as on the next visit. */
async function visitAgain(page: Page) {
  await tap(page, finish(page));
  await goBy(page, 'private.transfers.ips.home.proxy_management');
}

inBothLanguages(() => {
  test('registers an account, changes its aliases and deactivates it', async ({ page, bank, look }) => {
    await startAliases(page, 'hind.noalias');
    await expect(note(page)).toBeVisible();
    await look('aliases-unregistered');
    await goBy(page, 'Register');
    await pick(page, SAVINGS);
    await page.getByText(words('Enabled')).click();
    await phones(page).fill('966511111111');
    await press(page, 'Add New Mobile Number');
    // Until the second field is there, `last()` still means the first one, and the next number
    // would overwrite 966511111111.
    await expect(phones(page)).toHaveCount(2);
    await phones(page).last().fill('966522222222');
    await look('aliases-register');
    await proceed(page).click();
    await expect(boxes(page)).toContainText('1000000020');
    // Remembered so that the code of the next transaction can be told from this one.
    let code = await bank.code();
    await look('aliases-confirm');
    await confirm(page, bank);
    await look('aliases-receipt');
    expect(await downloadReceipt(page)).toContain('966522222222');

    await visitAgain(page);
    await expect(accounts(page)).toHaveText([SAVINGS]);
    await look('aliases-list');
    await tap(page, accounts(page).getByText(SAVINGS));
    await look('aliases-details');
    await goBy(page, 'Modify');
    // Takes away the first number, 966511111111, which the deactivation further down must no
    // longer list.
    await page.locator('ravo-input-text-deletable-field .zui-icon-trash').first().click();
    await press(page, 'Add New Email Address');
    await emails(page).fill('hind@mail.example');
    await look('aliases-modify');
    await tap(page, proceed(page));
    // Returns only when the bank's last code differs from the remembered one, so the confirmation
    // doesn't begin while the registration's code is still the latest.
    code = await bank.code(code);
    await confirm(page, bank);

    await visitAgain(page);
    await tap(page, accounts(page).locator('.zui-icon-trash'));
    await expect(boxes(page)).toContainText('hind@mail.example');
    await expect(boxes(page)).not.toContainText('966511111111');
    // The pattern holds both wordings because this body runs in both languages.
    await select(reason(page), /Another reason|سبب آخر/);
    await page.locator('zui-text-field input').fill('Moving');
    await look('aliases-reason');
    await tap(page, proceed(page));
    // Waits for a third code, different from that of the modification. It isn't kept, since no
    // further transaction follows.
    await bank.code(code);
    await confirm(page, bank);
    await expect(boxes(page)).toContainText('Moving');
    await look('aliases-deactivated');
    await visitAgain(page);
    await expect(page.locator('#proceedButton')).toBeVisible();
  });

  test('a lowered limit changes what goes instantly', async ({ page, bank, look }) => {
    await startAliases(page);
    // The first reading of the limit fails. The rule for the second is set only after the notice,
    // just before the retry that uses it up.
    await bank.next('/private/v1/ipsTransfer/maxLimit', { status: 500 });
    await goBy(page, 'Change limit');
    await expectNotice(page);
    await bank.next('/private/v1/ipsTransfer/maxLimit', { change: { ipsGlobalMaxLimit: '20,000.00', ipsUserSelectedLimit: '15,000.00' } });
    await tryAgain(page);
    const limit = field(page, 'Change limit');
    await expect(limit).toHaveValue('15,000.00');
    // Exactly the maximum of 20,000.00 that the bank has just given. The field is expected to be
    // invalid already at this value, so a limit has to stay below the maximum.
    await limit.fill('20000');
    await proceed(page).click();
    await expect(limit).toHaveAttribute('aria-invalid', 'true');
    await look('aliases-limit');
    await limit.fill('1500');
    // The answer to the update gets lost, while the next reading of the limit gives 1,500.00, the
    // value just sent. `visitAgain` starts from a receipt, so the flow has to count the change as
    // made.
    await bank.next('/private/v1/ipsTransfer/maxLimit/update', { fault: 'lost' });
    await bank.next('/private/v1/ipsTransfer/maxLimit', { change: { ipsUserSelectedLimit: '1,500.00' } });
    await tap(page, proceed(page));
    await visitAgain(page);
    await goBy(page, 'Change limit');
    // This is 300.50 in Arabic digits with the Arabic decimal separator. The note on the receipt
    // must show it as 300.5 in both languages.
    await limit.fill('٣٠٠٫٥٠');
    // This time the reading of the limit fails, so the 300.5 on the receipt can't come from its
    // answer.
    await bank.next('/private/v1/ipsTransfer/maxLimit', { status: 500 });
    await tap(page, proceed(page));
    await expectNotice(page);
    await expect(note(page)).toContainText('300.5');
    await look('aliases-limit-receipt');
    await tap(page, finish(page));

    await goBy(page, 'private.transfers.ips.home.ips_transfer');
    await pick(page, SALARY);
    // Just above the limit of 300.5 set before, which is what brings up the note.
    await amount(page).fill('301');
    await select(bankField(page), HARBOUR);
    await expect(note(page)).toBeVisible();
    await look('instant-above-limit');
  });
});

test('a withdrawal alone is not sent, and a refusal leaves every field, an emptied one too', async ({ page, bank }) => {
  await startAliases(page, 'saad.nolimit');
  // An absent element passes its check at once, even on an empty page. Waiting for the account
  // first gives the missing `#change-limit` a meaning.
  await expect(accounts(page)).toHaveCount(1);
  await expect(page.locator('#change-limit')).toHaveCount(0);
  await tap(page, accounts(page).getByText(SALARY));
  await bank.next('/private/v1/ips/proxy/inquiry/customer/data', { status: 500 });
  await goBy(page, 'Modify');
  await expectNotice(page);
  await tryAgain(page);
  // Ten digits show that the retried data has arrived. The email field is emptied only after that.
  await expect(page.locator('ravo-text-radio')).toContainText(/\d{10}/);
  await emails(page).fill('');
  await proceed(page).click();
  await expectNotice(page, /at least one alias/);
  await phones(page).fill('966551234567');
  await proceed(page).click();
  await expectNotice(page, /registered already/);
  // The field was emptied above and can be filled here only because the refusal left it in place.
  await emails(page).fill('saad@mail.example');
  await phones(page).fill('966533333333');
  await tap(page, proceed(page));
  // `toMatchObject` also compares the length of an array, so exactly two entries must have gone
  // out. Both are changes: the email that was emptied and filled again counts as `MOD`, not as a
  // withdrawal and a new alias.
  expect(await lastPosted(bank, `${MANAGE}/modify`)).toMatchObject({ proxyAlias: [{ action: 'MOD' }, { action: 'MOD' }] });
});

test('a deactivation sends no words of another reason, and Back stays while its cancellation is refused', async ({ page, bank }) => {
  await startAliases(page, 'zaid.free');
  await tap(page, accounts(page).locator('.zui-icon-trash'));
  await select(reason(page), 'Another reason');
  await page.locator('zui-text-field input').fill('Private words');
  await select(reason(page), 'I use another account');
  await tap(page, proceed(page));
  await expect(boxes(page)).toContainText('I use another account');
  // The `null` has to be sent as such: the check fails both on the words typed before and on a
  // missing `description`.
  expect(await lastPosted(bank, `${MANAGE}/deactivate`)).toMatchObject({ reasonOtpOut: '2', description: null });

  // Two refusals: one for Confirm and one for the first Back. The cancellation from the second
  // Back gets through, which makes the list at the end SUCCESS, CANCELLED, CANCELLED after the
  // POST.
  await bank.next(`${MANAGE}/*`, { method: 'PATCH', status: 400, times: 2, body: { message: 'Not now.' } });
  await press(page, 'Confirm');
  await expectNotice(page, /Not now/);
  await expect(page.locator('#confirm button')).toBeEnabled();
  await back(page);
  await expectNotice(page, /Not now/);
  await goOn(page, () => back(page));
  await expect(accounts(page)).toHaveCount(1);
  await expect
    .poll(() => asked(bank, MANAGE))
    .toEqual(['POST deactivate', 'SUCCESS deactivate', 'CANCELLED deactivate', 'CANCELLED deactivate']);
});
