/*
 * Drives a change of password and a change of user ID through the settings pages, against a bank
 * fixture that records requests and can be told how to answer the next one. A test opens a
 * setting, fills the form, confirms by code or by phone call, then compares the requests the bank
 * got with an expected sequence. Every test ends with a login, because that alone shows which
 * credentials hold afterwards.
 */
import { type Page } from '@playwright/test';
import {
  asked,
  back,
  boxes,
  button,
  byFooter,
  confirm,
  expectNotice,
  finish,
  goOn,
  note,
  notices,
  open,
  press,
  proceed,
  signIn,
  takeCall,
  tapTwice,
} from '../support/customer.ts';
import { enterPassword, logOut, PASSWORD } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { expectText, PASSWORDS, start } from './steps.ts';

const CHANGES = '/private/v1/users/change_passwords';
const RENAMES = '/private/v1/users/change_user_ids';
const NEW_PASSWORD = 'Date135';

/**
 * With the defaults the form is valid. A different `current` is for the bank to refuse, a
 * different `again` for the form itself.
 */
async function typePasswords(page: Page, current = PASSWORD, again = NEW_PASSWORD) {
  await page.locator('#currentLoginPassword').fill(current);
  await page.locator('#newLoginPassword').fill(NEW_PASSWORD);
  await page.locator('#confirmLoginPassword').fill(again);
}

/** On the page that greets the last customer and asks only for the password. */
async function signInAgain(page: Page, password: string) {
  // The icon tells this page from the login that also asks for the user ID; only the password is
  // typed below, so the page must still know the customer.
  await expect(page.locator('ravo-auth-login-view .zui-icon-switchUser')).toBeVisible();
  await enterPassword(page, password);
  await expect(page).toHaveURL(/private\/dashboard/);
}

inBothLanguages(() => {
  test('changes the password with a code, and signs in with it', async ({ page, bank, look }) => {
    // Listens before the first page is opened, so that nothing logged on the way is missed by the
    // check at the end.
    const logged: string[] = [];
    page.on('console', (line) => logged.push(line.text()));
    await start(page, [PASSWORDS]);
    await look('settings-credentials');
    await open(page, 'Change Password');
    await typePasswords(page, PASSWORD, 'other');
    await press(page, 'Proceed');
    await expectText(page.locator('zui-form'), "Passwords doesn't match");
    await look('settings-password');
    await typePasswords(page);
    await proceed(page);
    await look('settings-password-confirm');
    await confirm(page, bank);
    await expectText(note(page), 'Your password has been updated successfully');
    await look('settings-password-summary');
    await finish(page);
    // The single POST also shows that the form with the two different passwords never reached the
    // bank.
    expect(await asked(bank, CHANGES)).toEqual(['POST', 'SUCCESS']);

    await logOut(page);
    await signInAgain(page, NEW_PASSWORD);
    // Read after the new login, so that anything the login stores is covered too. Storage, console
    // and raw requests are joined into one text, in which the new password must not occur as
    // typed.
    const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
    expect([kept, ...logged, ...(await bank.received()).map(({ raw }) => raw)].join()).not.toContain(NEW_PASSWORD);
  });

  test('changes the user ID, and signs in on the page that greets the customer', async ({ page, bank, look }) => {
    await start(page, [PASSWORDS, 'Change User ID']);
    await expect(page.locator('#currentUserId')).toHaveValue('omar.nocode');
    await page.locator('#newUserId').fill('amina.all');
    await press(page, 'Proceed');
    // Proceed checks the ID as well: the refused one keeps the customer on the form, where the
    // next one is typed over it.
    await expectNotice(page, 'This User ID can not be selected');
    await page.locator('#newUserId').fill('omar.new1');
    await press(page, 'Check');
    await expectNotice(page, 'This User ID can be selected');
    await look('settings-user-id');
    await proceed(page);
    await expect(boxes(page)).toContainText(/omar\.nocode.*omar\.new1/);
    await look('settings-user-id-confirm');
    await confirm(page, bank);
    await expect(page.locator('#right-action .zui-icon')).toHaveCount(0);
    await look('settings-user-id-summary');
    await page.locator('#login').click();
    await signInAgain(page, PASSWORD);
    // Only the password was typed, so the name in the last token request comes from what the page
    // remembers. It has to be the new ID, not the one used at the first login.
    expect((await bank.received('/public/v1/oauth/token')).at(-1)?.body.username).toBe('omar.new1');
  });
});

test('a wrong current password is told and what was typed stays; a call confirms the right one', async ({ page, bank }) => {
  // Installed before the page loads, so that its timers run on the test's clock from the
  // beginning.
  await page.clock.install();
  await start(page, [PASSWORDS, 'Change Password'], 'dana.call');
  await press(page, 'Proceed');
  await typePasswords(page, 'Wrong123');
  // Two taps must make one request. The sequence below has one POST for the wrong password and one
  // for the right one; a second request from this double tap would add a third.
  await tapTwice(button(page, 'Proceed'));
  await expectNotice(page, 'Your current password is not correct.');
  await expect(page.locator('#newLoginPassword')).toHaveValue(NEW_PASSWORD);
  await typePasswords(page);
  await proceed(page);
  await press(page, 'Confirm');
  await goOn(page, () => takeCall(page));
  // The Proceed on the empty form left no trace here. The last entry is the question about the
  // call, which follows the confirmation.
  expect(await asked(bank, CHANGES)).toEqual(['POST', 'POST', 'SUCCESS', 'IVR_STATUS']);
  await logOut(page);
  await signInAgain(page, NEW_PASSWORD);
});

test('a user ID is corrected, its call is ordered, and the footer signs out too', async ({ page, bank }) => {
  await page.clock.install();
  await start(page, [PASSWORDS, 'Change User ID'], 'dana.call');
  await page.locator('#newUserId').fill('dana.first');
  await proceed(page);
  // Going back cancels the change at the bank but keeps the typed ID, which can then be corrected.
  await goOn(page, () => back(page));
  await expect(page.locator('#newUserId')).toHaveValue('dana.first');
  await page.locator('#newUserId').fill('dana.second');
  await proceed(page);
  await press(page, 'Confirm');
  await goOn(page, () => takeCall(page));
  // POST and CANCELLED belong to the first ID, the second POST and SUCCESS to the corrected one.
  // Unlike the change of password, this one orders its call before asking for the status.
  expect(await asked(bank, RENAMES)).toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS', 'IVR_CALLME_AGAIN', 'IVR_STATUS']);
  // The dashboard asks for its data while the logout is under way.
  bank.allow(/NOT_SIGNED_IN/);
  await byFooter(page, 'Home');
  await expect(page.locator('ravo-auth-login-view')).toBeVisible();
  await expect(notices(page)).toHaveCount(0);
  await signInAgain(page, PASSWORD);
});

test('a failed change of the user ID signs nobody out, and one whose answer is lost holds', async ({ page, bank }) => {
  await start(page, [PASSWORDS, 'Change User ID'], 'zaid.free');
  await page.locator('#newUserId').fill('zaid.second');
  await proceed(page);
  // The status is 200 and only the state says that the change failed, so the page has to read the
  // body and not just the status.
  await bank.next(`${RENAMES}/*`, { method: 'PATCH', status: 200, body: { state: 'FAILED' } });
  await press(page, 'Confirm');
  await expectNotice(page);
  await expect(button(page, 'Confirm')).toBeDisabled();
  await goOn(page, () => back(page));

  // Nothing is typed again: the form still holds the ID from before the failure.
  await proceed(page);
  await bank.next(`${RENAMES}/*`, { method: 'PATCH', fault: 'lost' });
  bank.allow(/FINISHED/);
  await confirm(page, bank);
  await expect(notices(page)).toHaveCount(0);
  // Covers both attempts: neither the failed change nor the one without an answer has asked for a
  // logout.
  expect(await bank.received('/public/logout')).toEqual([]);
  await page.locator('#login').click();
  await signInAgain(page, PASSWORD);
});

test('after a logout before the confirmation is answered, the login asks for the user ID', async ({ page, bank }) => {
  const now = Date.now();
  await page.clock.setFixedTime(now);
  await start(page, [PASSWORDS, 'Change User ID'], 'zaid.free');
  await page.locator('#newUserId').fill('zaid.third');
  await proceed(page);
  // Has to be in place before Confirm is pressed, or the answer could arrive while the customer is
  // still signed in.
  const release = await bank.hold(`${RENAMES}/*`, { method: 'PATCH' });
  await press(page, 'Confirm');
  // The bank must have the confirmation before the time jumps; otherwise the logout could come
  // first and nothing would be under way.
  await expect.poll(() => asked(bank, RENAMES)).toContain('SUCCESS');
  // 1,200,000 ms are 20 minutes. The fixed time changes only what the page reads as now, while its
  // timers go on running, and that is enough to bring up the login.
  await page.clock.setFixedTime(now + 1_200_000);
  await page.locator('ravo-auth-login-view').waitFor();
  await release();
  // The answer comes after the logout, so the page can't greet the customer by an ID that may be
  // out of date. The full login with the new ID shows that the change itself went through.
  await expect(page.locator('.zui-icon-switchUser')).toHaveCount(0);
  await signIn(page, 'zaid.third');
});
