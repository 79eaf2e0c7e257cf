/*
 * Removes registered phones and switches the fingerprint on and off, for this phone and for
 * others. The bank's lists show what is registered, while the fingerprintUsers entry of the local
 * storage shows what the phone itself remembers; the tests compare both after each step. The first
 * two tests follow the normal course, the others let answers get lost or fail and replace what the
 * phone's fingerprint service says through phoneAnswers.
 */
import { type Page } from '@playwright/test';
import {
  asked,
  back,
  boxes,
  button,
  codeField,
  confirm,
  expectNotice,
  finish,
  goBy,
  goOn,
  note,
  notices,
  openSetting,
  press,
  tap,
} from '../support/customer.ts';
import { enter, enterPassword, logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { bin, expectText, start } from './steps.ts';

const FINGERPRINT = 'Biometric ID Settings';
const REGISTER = '/private/v1/finger/register';

const cards = (page: Page) => page.locator('ravo-removable');
/**
 * A missing entry reads as an empty text, so the checks can search it without a case for null.
 */
const preferences = (page: Page) => page.evaluate(() => localStorage.getItem('fingerprintUsers') ?? '');
/**
 * The service's answers are replaced as a whole, not merged: each call drops those of the call
 * before, and an empty object leaves none. The app must be loaded first, as Object.assign throws
 * if there is no configuration yet.
 */
const phoneAnswers = (page: Page, FingerprintAioService: object) =>
  page.evaluate((answers) => Object.assign((window as { nativeMockConfig?: object }).nativeMockConfig!, answers), {
    FingerprintAioService,
  });

/**
 * What comes next tells the two states apart: the dashboard while the fingerprint is active, the
 * code field once it is not.
 */
async function signOutAndIn(page: Page) {
  await logOut(page);
  await enterPassword(page);
}

inBothLanguages(() => {
  test('removes another phone, and then this one, which signs the customer out', async ({ page, bank, look }) => {
    await start(page, ['Registered Devices'], 'zaid.free');
    await expect(cards(page)).toHaveCount(3);
    await look('settings-devices');
    await tap(page, bin(page, /Pixel 9/));
    await expect(boxes(page)).toContainText(/Pixel 9.*\d\d\/\d\d\/\d{4} \d\d:\d\d/);
    await codeField(page).waitFor();
    await look('settings-devices-confirm');
    await confirm(page, bank);
    await look('settings-devices-summary');
    await finish(page);
    await expect(cards(page)).toHaveCount(2);
    // Removing another phone must not sign this one out.
    expect(await bank.received('/public/logout')).toEqual([]);

    // confirm takes the bank's code without saying which one it wants, so the code spent on the
    // first removal is noted here and handed to bank.code before the second.
    const used = await bank.code();
    await goBy(page, 'Deactivate All');
    await bank.code(used);
    await confirm(page, bank);
    // Only pressed, because the wait is for the login view itself and not for a changed address,
    // as it would be with finish.
    await press(page, 'Finish');
    await expect(page.locator('ravo-auth-login-view')).toBeVisible();
  });

  test('activates the fingerprint, signs in with it, and removes it', async ({ page, bank, look }) => {
    // Signed in step by step, since this customer has to confirm with a code and start is for
    // those who need none.
    await page.goto('/');
    await enter(page, 'amina.all');
    await confirm(page, bank);
    await openSetting(page, FINGERPRINT);
    await expect(cards(page)).toHaveCount(2);
    await look('settings-fingerprint');
    await goBy(page, 'Activate Fingerprint');
    await look('settings-fingerprint-activate');
    await goBy(page, 'Activate');
    await confirm(page, bank);
    await look('settings-fingerprint-activated');
    await finish(page);
    await expect(cards(page)).toHaveCount(3);
    // The lookahead refuses the text if fingerToken occurs in it at all, so the phone may note the
    // kind of sign-in but not the token under that name.
    expect(await preferences(page)).toMatch(/^(?!.*fingerToken).*BIOMETRIC/);

    await signOutAndIn(page);
    await expect(page).toHaveURL(/private\/dashboard/);
    await openSetting(page, FINGERPRINT);
    await tap(page, bin(page, /Pixel 9/));
    await codeField(page).waitFor();
    await look('settings-fingerprint-deactivate');
    await confirm(page, bank);
    await finish(page);
    // The list falls from 3 to 2, but it was another phone's fingerprint that went, so this phone
    // keeps its own entry.
    expect(await preferences(page)).toContain('BIOMETRIC');

    await expect(cards(page)).toHaveCount(2);
    await goBy(page, 'Deactivate All');
    await confirm(page, bank);
    await expectText(note(page), 'Your Fingerprint(s) has been successfully deactivated.');
    await signOutAndIn(page);
    await expect(codeField(page)).toBeVisible();
    expect(await preferences(page)).not.toContain('BIOMETRIC');
  });
});

test('a removal or an activation whose answer is lost is looked up, and a failed logout leaves the customer signed in', async ({
  page,
  bank,
}) => {
  bank.allow(/FINISHED/);
  // Lets the answer to the PATCH get lost and then confirms. As no notice may appear, the app has
  // to find out by itself how the transaction ended.
  const confirmUnheard = async (base: string) => {
    await bank.next(`${base}/*`, { method: 'PATCH', fault: 'lost' });
    await confirm(page, bank);
    await expect(notices(page)).toHaveCount(0);
  };
  await start(page, [FINGERPRINT], 'zaid.free');
  await goBy(page, 'Activate Fingerprint');
  await goBy(page, 'Activate');
  await confirmUnheard(REGISTER);
  expect(await preferences(page)).toContain('BIOMETRIC');
  await finish(page);
  await goBy(page, 'Deactivate All');
  await confirmUnheard('/private/v1/finger/multiple_unregistration');
  expect(await preferences(page)).not.toContain('BIOMETRIC');

  await openSetting(page, 'Registered Devices');
  await goBy(page, 'Deactivate All');
  await confirmUnheard('/private/v1/users/remove-trusted-device');
  await bank.next('/public/logout', { status: 500 });
  await finish(page);
  await expectNotice(page);
  // The phones are removed by now, but the logout failed, so the customer is told and stays on the
  // page of devices.
  await expect(page).toHaveURL(/registeredDevices-main/);
});

test('no fingerprint is activated without a list, a sensor, a passed prompt and a token', async ({ page, bank }) => {
  await bank.next('/private/v1/finger/list/*', { status: 500 });
  await start(page, [FINGERPRINT], 'zaid.free');
  await expectNotice(page);
  await expect(note(page)).toHaveCount(0);
  await press(page, 'common.try_again');
  await goBy(page, 'Activate Fingerprint');
  await phoneAnswers(page, { isAvailable: { resultHasError: true, data: { code: -106 } } });
  await press(page, 'Activate');
  await expectNotice(page, 'public.auth.not_enrolled');
  // This also drops the failing isAvailable, so the check for a sensor passes and it is the prompt
  // that fails.
  await phoneAnswers(page, { show: { resultHasError: true, data: { code: -108 } } });
  await press(page, 'Activate');
  await expectNotice(page, 'public.auth.dismissed');
  // Neither failure may have reached the bank: the registration starts only after a passed prompt.
  expect(await asked(bank, REGISTER)).toEqual([]);

  await phoneAnswers(page, {});
  await bank.next(REGISTER, { status: 400, body: { message: 'Only three phones.' } });
  await press(page, 'Activate');
  await expectNotice(page, /Only three phones\./);
  await goBy(page, 'Activate');
  // The bank accepts the PATCH but gives no token. That counts as a failure: Confirm stays
  // disabled and nothing is noted on the phone.
  await bank.next(`${REGISTER}/*`, { method: 'PATCH', change: { fingerToken: null } });
  await press(page, 'Confirm');
  await expectNotice(page);
  await expect(button(page, 'Confirm')).toBeDisabled();
  expect(await preferences(page)).not.toContain('BIOMETRIC');
  await goOn(page, () => back(page));
});
