/*
 * Walks a customer through the three notification settings in a browser and checks both what the
 * page shows and what the test bank received. Each test signs in and follows the menu through
 * start, then acts with helpers that wait for the next page wherever an action leads to one.
 * Answers queued with bank.next must be set before the action that asks for them, so some come
 * before start and others only after the first load. The longer flows run through inBothLanguages
 * and take pictures with look; the plain tests cover failures and odd data.
 */
import { type Page } from '@playwright/test';
import {
  asked,
  back,
  button,
  choose,
  confirm,
  downloadReceipt,
  dropdown,
  expectNotice,
  finish,
  goBy,
  goOn,
  lastPosted,
  note,
  openSetting,
  press,
  proceed,
  scrollTo,
  tap,
  tapTwice,
  tryAgain,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { words } from '../support/words.ts';
import { bin, expectText, start, toggle } from './steps.ts';

const CENTRE = '/private/v1/notificationCenter/notifications';
const SEARCH = `${CENTRE}/search_by_period`;
/**
 * A path through the menus, spread into start or openSetting: the first word is pressed in the
 * side menu, the rest are followed as entries of the next pages. The const tuple lets the compiler
 * see that there is at least one entry, as start demands.
 */
const PREFERENCES = ['Notifications', 'Communication Preferences'] as const;
const PUSH = ['Notifications', 'Push devices'] as const;
const HISTORY = ['Notifications', 'Notification history'] as const;

const box = (page: Page, id: string) => page.locator(`input#${id}`);
/**
 * A name given as text matches a part of the accessible name, so the label may hold more than the
 * device's name.
 */
const device = (page: Page, name: string) => page.getByRole('checkbox', { name });
const messages = (page: Page) => page.locator('ravo-removable');

const openAccount = (page: Page) => tap(page, page.locator('ravo-select-account-card [role=button]').first());
/**
 * Choosing the cards stays on the same page, so it is a plain click; tap would wait for a new
 * address in vain. Only the card itself leads on.
 */
async function openCard(page: Page) {
  await page.locator('label', { hasText: words('Credit Card') }).click();
  await tap(page, page.locator('ravo-credit-card [role=button]').first());
}

inBothLanguages(() => {
  test("verifies a new address, changes an account's and a card's notices, and finds them at the next visit", async ({
    page,
    bank,
    look,
  }) => {
    await start(page, PREFERENCES);
    await expect(box(page, 'marketingEmail')).toBeChecked();
    await look('settings-preferences');
    // Another address takes the tick from the marketing e-mail box at once; only the accepted code
    // further down brings it back.
    await page.locator('#email').fill('omar@new.example');
    await expect(box(page, 'marketingEmail')).not.toBeChecked();
    await press(page, 'Verify');
    await expectNotice(page, 'Code has been sent');
    await page.locator('#verifyCode').fill('0');
    await page.locator('#send_verify_code button').click();
    // A pattern goes to expectNotice untranslated, so it has to carry the wording of both
    // languages itself.
    await expectNotice(page, /not correct|غير صحيح/);
    await page.locator('#verifyCode').fill(await bank.code());
    await look('settings-preferences-code');
    await page.locator('#send_verify_code button').click();
    await expectNotice(page, 'Verify email succes');
    await expect(box(page, 'marketingEmail')).toBeChecked();
    await expect(button(page, 'Verify')).toBeDisabled();

    await toggle(box(page, 'marketingPushNotifications'));
    await openAccount(page);
    await toggle(box(page, 'financial_email'));
    await page.locator('zui-number-field input').fill('250');
    await look('settings-preferences-details');
    await goBy(page, 'Save');
    await openCard(page);
    await choose(page, 'Language', words('common.languages.arabic'));
    await goBy(page, 'Save');
    await proceed(page);
    await look('settings-preferences-confirm');
    await confirm(page, bank);
    await look('settings-preferences-summary');
    // The [^] in the pattern also matches line breaks, which a dot would not, so the address and
    // the channels may lie far apart in the PDF, but only in this order.
    expect(await downloadReceipt(page)).toMatch(/omar@new\.example[^]*sms, push, email/);
    await finish(page);

    // Coming in again by the side menu shows that the address, the tick and the amount of 250
    // outlast the page on which they were entered.
    await openSetting(page, ...PREFERENCES);
    await expect(page.locator('#email')).toHaveValue('omar@new.example');
    await openAccount(page);
    await expect(box(page, 'financial_email')).toBeChecked();
    await expect(page.locator('zui-number-field input')).toHaveValue('250');
    // back only clicks; goOn adds the wait for the other page, without which openCard could act on
    // the page being left.
    await goOn(page, () => back(page));
    await openCard(page);
    await expectText(dropdown(page, 'Language'), 'common.languages.arabic');
  });

  test('activates push, changes the primary device, and deactivates one', async ({ page, bank, look }) => {
    await start(page, PUSH);
    await expect(device(page, 'Pixel 9')).toBeChecked();
    await look('settings-push');
    await goBy(page, 'Activate');
    await page.getByText(words('Activate Financial Notifications')).click();
    await look('settings-push-activate');
    await confirm(page, bank);
    // The device that was ticked before is named as the old one. toMatchObject lets the body hold
    // further fields.
    expect(await lastPosted(bank, '/private/v1/cncRegistrationTransaction')).toMatchObject({
      oldPushId: 'pixel-9',
      activateFinancial: true,
    });
    await expectText(note(page), 'Your activation has been successfull.');
    await finish(page);

    await openSetting(page, ...PUSH);
    // The locator is looked up afresh at each use, so it means whichever card is first at that
    // time. After the activation this is the ticked one.
    const own = page.locator('ravo-push-device-card').first().getByRole('checkbox');
    await expect(own).toBeChecked();
    // Ticking another device moves the primary mark: the iPad Air becomes disabled, so it can't
    // simply be unticked, while the former primary loses its tick and can be chosen again.
    await toggle(device(page, 'iPad Air'));
    await expect(device(page, 'iPad Air')).toBeDisabled();
    await expect(own).toBeEnabled();
    await expect(own).not.toBeChecked();
    await look('settings-push-active');
    await tap(page, bin(page, /Pixel 9/));
    await look('settings-push-deactivate');
    await confirm(page, bank);
    await finish(page);
    await openSetting(page, ...PUSH);
    await expect(page.locator('ravo-push-device-card')).toHaveCount(2);
  });

  test('pages through the messages, opens one and deletes one', async ({ page, bank, look }) => {
    await start(page, HISTORY);
    await expect(messages(page)).toHaveCount(10);
    await look('settings-messages');
    // Reaching the end loads the next ten below those already there, so 10 become 20.
    await scrollTo(page, 'end');
    await expect(messages(page)).toHaveCount(20);
    await tap(page, messages(page).locator('.message').nth(1));
    await expect(page.locator('ravo-generic-wrapper')).toContainText(/SMS.*187\.00/);
    await look('settings-message');
    await goOn(page, () => back(page));
    // Coming back from a message starts the list anew with its first ten, not with the 20 loaded
    // before.
    await expect(messages(page)).toHaveCount(10);
    // Both clicks fall into one step of the browser, before the page can redraw, so the page
    // itself has to ignore the second. The single DELETE expected below proves it.
    await tapTwice(bin(page, /Purchase|عملية شراء/).first());
    // The message with 187.00 was the second one when it was opened above; now that it is first,
    // the one before it has gone.
    await expect(messages(page).first()).toContainText('187.00');
    expect(await bank.received(`${CENTRE}/M1001`, 'DELETE')).toHaveLength(1);
  });
});

test('typing never verifies an address, and one that was only typed is not sent', async ({ page, bank }) => {
  // Set before start, because the page asks for the preferences as it opens.
  await bank.next(`${CENTRE}/inquire_product_preferences`, { change: { emailVerified: false } });
  await start(page, PREFERENCES, 'zaid.free');
  await expect(button(page, 'Verify')).toBeEnabled();
  await page.locator('#email').fill('zaid.free@mail.exampl');
  // This is the address that the bank is sent further down, so typing it in full must not count as
  // verifying it. The next line then leaves a different one in the field.
  await page.locator('#email').fill('zaid.free@mail.example');
  await page.locator('#email').fill('zaid@typed.example');
  await openAccount(page);
  await expect(box(page, 'financial_email')).toBeDisabled();
  // An emptied amount is posted as "0", which the pattern on the sent body checks.
  await page.locator('zui-number-field input').fill('');
  await goBy(page, 'Save');
  await expect(page.locator('#email')).toHaveValue('zaid@typed.example');
  await proceed(page);
  await expect(page.locator('zui-note')).toBeVisible();
  const sent = await lastPosted(bank, `${CENTRE}/product_preferences`);
  expect(sent).toMatchObject({ email: 'zaid.free@mail.example', emailVerified: false });
  // The pattern works on the text of the body and so relies on the order of its keys. Since [^\]]*
  // can't leave the array, "email" has to be the last channel of the marketing entry itself.
  expect(JSON.stringify(sent)).toMatch(
    /"channels":\[[^\]]*"email"\],"productCategoryLabel":"marketing".*"key":"minAmount","type":"number","value":"0"/,
  );
  await goOn(page, () => back(page));
  await expect(page.locator('#email')).toHaveValue('zaid@typed.example');
  await expect(button(page, 'Verify')).toBeEnabled();
});

test('a failed page is asked for again, and a failed search keeps the messages', async ({ page, bank }) => {
  await start(page, HISTORY);
  await expect(messages(page)).toHaveCount(10);
  // Queued only once the first ten are there, so that the failure hits the request made by
  // scrolling.
  await bank.next(SEARCH, { status: 500 });
  await scrollTo(page, 'end');
  await expectNotice(page);
  await tryAgain(page);
  await expect(messages(page)).toHaveCount(20);
  // The repeated request is for page=1, the second ten, and keeps the period. The two lookaheads
  // accept the parameters in either order.
  expect((await bank.received(SEARCH)).at(-1)?.path).toMatch(/(?=.*LAST_30_DAYS)(?=.*page=1)/);

  await bank.next(SEARCH, { status: 500 });
  await choose(page, 'Select Period', /Last 7 days/);
  await press(page, 'Search');
  await expectNotice(page);
  // The failed search leaves the 20 messages of the former one standing instead of an empty list.
  await expect(messages(page)).toHaveCount(20);

  await bank.next(SEARCH, { status: 200, body: [{ messageId: 'M1', sentDate: '01/02/2026' }, { messageId: 'M2' }] });
  await press(page, 'Search');
  // One message has a date and the other has none, so their bins are named differently. Without
  // exact, "Delete" would match both buttons and the check would fail for ambiguity.
  for (const name of ['Delete: 01/02/2026', 'Delete']) await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
});

test('after a failed change of the primary device the ticks are those of the bank; a failed activation is none', async ({ page, bank }) => {
  await start(page, PUSH);
  await expect(device(page, 'Pixel 9')).toBeChecked();
  await bank.next('/private/v1/cnc/makePrimary', { status: 500 });
  await toggle(device(page, 'iPad Air'));
  await expectNotice(page);
  // The tick set by the tap has to be taken back, since the bank still holds Pixel 9 as the
  // primary device.
  await expect(device(page, 'iPad Air')).not.toBeChecked();
  await expect(device(page, 'Pixel 9')).toBeChecked();

  await goBy(page, 'Activate');
  // The failure hits the look-up of the transaction, so this round never gets as far as sending a
  // state.
  await bank.next('/private/v1/cncRegistrationTransaction/*', { method: 'GET', status: 500 });
  await press(page, 'Confirm');
  await expectNotice(page);
  await expect(button(page, 'Confirm')).toBeDisabled();
  await goOn(page, () => back(page));
  await goBy(page, 'Activate');
  await bank.next('/private/v1/cncRegistrationTransaction/*', { method: 'PATCH', change: { state: 'FAILED' } });
  await press(page, 'Confirm');
  await expectNotice(page);
  await expect(page).toHaveURL(/activateConfirm/);
  // Each of the two rounds made one new transaction, but only the second sent SUCCESS, which the
  // bank answered with FAILED. asked leaves out the GETs, so the failed look-up doesn't appear.
  expect(await asked(bank, '/private/v1/cncRegistrationTransaction')).toEqual(['POST', 'POST', 'SUCCESS']);
});

test('a phone without an id sees the list, and is told why it can not be activated', async ({ page, bank }) => {
  // An init script runs before the scripts of the page, so it has to be added before start loads
  // the app.
  await page.addInitScript(() => Object.assign(window, { nativeMockConfig: { DeviceFeature: { device: { uuid: '' } } } }));
  await start(page, PUSH);
  await expect(device(page, 'Pixel 9')).toBeChecked();
  await press(page, 'Activate');
  await expectNotice(page, 'private.settings.notifications.push_devices.error_push_id');
  // The prefix covers both the change of the primary device and the registration, so neither may
  // have been posted.
  expect((await bank.received(undefined, 'POST')).filter(({ path }) => path.startsWith('/private/v1/cnc'))).toEqual([]);
});
