/*
 * Covers the SMS settings and the language page, then how settings pages behave when their data
 * fails to load and what a customer with few roles gets to see. The tests move by menu entries and
 * compare the page with the requests that the bank logged. Several leave a page and open it again,
 * because a choice may last on the way back from a confirmation but must not outlive the visit.
 */
import { type Page } from '@playwright/test';
import {
  back,
  boxes,
  button,
  confirm,
  expectNotice,
  finish,
  goBy,
  goOn,
  lastPosted,
  note,
  open,
  openSetting,
  openSideMenu,
  press,
  signIn,
  tap,
  tryAgain,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';
import { expectText, start, toggle } from './steps.ts';

const SMS = 'VarentaSMS';
const STATEMENT = 'Monthly Statement Preference';
const SWITCH = '/private/v1/users/sms_notification_activation_update/enable_or_disable';
const STATUS = '/private/v1/users/notification_activation_update/check_service_notification_status';

/**
 * Finds a kind of statement by the start of its label, in either language. The anchor keeps out
 * labels that mention the word later on, and the brackets hold all alternatives behind the anchor.
 */
const statement = (page: Page, type: string) => page.getByRole('checkbox', { name: new RegExp(`^\\s*(${someWords(type).source})`) });

inBothLanguages(() => {
  test('reads the status, switches marketing, changes the statement and orders a letter', async ({ page, bank, look }) => {
    await start(page, [SMS], 'salma.outdated');
    await look('settings-sms');
    await open(page, 'Notification Status');
    await expect(boxes(page)).toContainText('77001820000001');
    await look('settings-sms-status');
    // Switches from accounts to cards within the same page, so there is no new page to wait for.
    await page.locator('label', { hasText: words('Credit Cards') }).click();
    await expect(boxes(page)).toContainText('****');
    await goOn(page, () => back(page));

    await open(page, 'Varenta Marketing SMS');
    await expect(page.getByRole('checkbox').first()).toBeChecked();
    await look('settings-marketing');
    // The button names the present state and pressing it leads to the opposite: "Enabled" here,
    // "Disabled" after the confirmation.
    await goBy(page, 'Enabled');
    // Compared as the raw text that was sent, so the body has to be an empty object and nothing
    // else.
    expect((await bank.received(SWITCH, 'POST'))[0].raw).toBe('{}');
    await look('settings-marketing-confirm');
    await confirm(page, bank);
    await finish(page);
    await expect(button(page, 'Disabled')).toBeVisible();
    await goOn(page, () => back(page));

    await open(page, STATEMENT);
    await expect(statement(page, 'Mail')).toBeChecked();
    await toggle(statement(page, 'eBanking'));
    await look('settings-statement');
    await goBy(page, 'Modify');
    await confirm(page, bank);
    await expectText(boxes(page), 'eBanking');
    await look('settings-statement-receipt');
    await finish(page);
    await open(page, STATEMENT);
    // Once changed to eBanking the statement is settled: the box is ticked but locked, and there
    // is no button left to modify it.
    await expect(statement(page, 'eBanking')).toBeDisabled();
    await expect(statement(page, 'eBanking')).toBeChecked();
    await expect(button(page, 'Modify')).toHaveCount(0);
    await goOn(page, () => back(page));

    await open(page, 'Address Verification');
    await expectText(note(page), 'private.settings.varenta_sms.address_verification_message_expired');
    await look('settings-letter');
    await goBy(page, 'Send Verification Letter');
    await open(page, 'Address Verification');
    // Ordering the letter changes the state from expired to unverified, which is seen only on
    // opening the page again.
    await expectText(note(page), 'Your mail address is unverified');
  });

  test('changes the language, which everything follows and a restart keeps', async ({ page, bank, look, language }) => {
    // The choice is written in the language of this run, while the name and the pattern for the
    // footer are in the one switched to. A run in English picks "Arabic", then expects عمر and
    // Arabic letters.
    const [other, choice, name, entry] =
      language === 'en' ? ['ar', 'Arabic', 'عمر', /[\u0600-\u06ff]/] : ['en', 'الإنجليزية', 'Omar', /[a-z]/];
    await start(page, ['Language Settings']);
    await expect(page.getByRole('radio').last()).toBeDisabled();
    await look('settings-language');
    await page.getByText(choice, { exact: true }).click();
    // A lost answer is looked up.
    await bank.next('/private/v1/users/favourite_language', { fault: 'lost' });
    await goBy(page, 'Save Changes');
    // The previous language is EN in both runs, so it is not simply the language on display.
    // toEqual allows no further fields.
    expect(await lastPosted(bank, '/private/v1/users/favourite_language')).toEqual({
      newFavouriteLanguageId: other,
      previousFavouriteLanguageId: 'EN',
    });
    await expect(page.locator('ravo-private')).toContainText(name);
    await expect(page.locator('.zui-footer__items .zui-contextual-link').first()).toHaveText(entry);
    // Loading the app afresh drops all that was held in memory, so the language has to come from
    // something that lasts.
    await page.reload();
    await expect(page.locator('html')).toHaveAttribute('lang', other);
  });
});

test('nothing of an earlier visit is taken for the present setting', async ({ page, bank }) => {
  await start(page, [SMS, STATEMENT], 'zaid.free');
  await toggle(statement(page, 'None'));
  await goBy(page, 'Modify');
  await goOn(page, () => back(page));
  // Coming back from the confirmation keeps the choice that wasn't confirmed yet.
  await expect(statement(page, 'None')).toBeChecked();
  await goOn(page, () => back(page));
  await open(page, STATEMENT);
  // Leaving the page altogether drops it, and the statement is again the one that the bank holds.
  await expect(statement(page, 'Mail')).toBeChecked();
  await goOn(page, () => back(page));

  await open(page, 'Varenta Marketing SMS');
  await expect(button(page, 'Enabled')).toBeVisible();
  await goOn(page, () => back(page));
  // Never chosen.
  await bank.next(STATUS, { status: 204 });
  // With no content from the bank, the page must show "Disabled" and not the "Enabled" of the
  // visit before.
  await open(page, 'Varenta Marketing SMS');
  await expect(button(page, 'Disabled')).toBeVisible();
  await goOn(page, () => back(page));
  await bank.next(STATUS, { status: 500 });
  await open(page, 'Varenta Marketing SMS');
  await expectNotice(page);
  // A failed status offers no button at all, since either label would claim a state that isn't
  // known.
  await expect(page.locator('#actionButton')).toHaveCount(0);
});

test("a page that couldn't be loaded says so, and a tap loads it", async ({ page, bank }) => {
  await signIn(page);
  const users = '/private/v1/users';
  const fails = { status: 500 };
  const isEmpty = { status: 200, body: {} };
  // Each row holds the bank's answer, the path it is for, an element that is there only once the
  // page has loaded, and the way through the menus. In the first, an empty body for the statements
  // must keep #modifyButton away until the second try. An answer of 200 without content thus
  // counts as not loaded too.
  for (const [answer, path, shown, entry, ...further] of [
    [isEmpty, `${users}/statements`, '#modifyButton', SMS, STATEMENT],
    [isEmpty, `${users}/address_verification`, 'ravo-dear-note', SMS, 'Address Verification'],
    [isEmpty, `${users}/sms_contacts`, '#actionButton', SMS, 'Varenta Marketing SMS'],
    [fails, `${users}/available_languages`, 'zui-radio-field input', 'Language Settings'],
    [fails, `${users}/national_address/ods`, '#settingsUpdateNationalAdress', 'National Address'],
    [isEmpty, `${users}/remove-trusted-device`, 'ravo-removable', 'Registered Devices'],
    [isEmpty, '/private/v2/users/kycid_information', '#settingsUpdateIdExpiry', 'ID Expiry Update'],
    [fails, '/private/v1/customer/kyc/updateCustomerKYCinfo/data', '#updateInformation', 'My Information'],
    [
      isEmpty,
      '/private/v1/notificationCenter/notifications/inquire_product_preferences',
      '#proceed',
      'Notifications',
      'Communication Preferences',
    ],
  ] as const) {
    // Only the next answer is spoilt, so the tap on try again gets the usual one.
    await bank.next(path, answer);
    await openSetting(page, entry, ...further);
    await expectNotice(page);
    // Checked after the notice, when the failure has been dealt with; before it, the element could
    // be missing just because the page was still loading.
    await expect(page.locator(shown)).toHaveCount(0);
    await tryAgain(page);
    await page.locator(shown).first().waitFor();
    await expect(page.locator('ravo-not-loaded button')).toHaveCount(0);
  }
});

test('the customer keeps tiles and name when the record fails after the language page, and can sign out on it', async ({ page, bank }) => {
  await signIn(page);
  await openSetting(page, 'Language Settings');
  // Queued once the language page is open, so that the failures meet the requests made on leaving
  // it.
  await bank.next('/private/v1/users', { status: 500, times: 2 });
  await goOn(page, () => back(page));
  await expectNotice(page);
  await expect(page.locator('ravo-private')).toContainText('Omar');
  await expect(page.locator('zui-card-button').first()).toBeVisible();
  await bank.calm();
  await openSetting(page, 'Language Settings');
  await logOut(page);
});

test('a customer with few roles sees only what they open', async ({ page }) => {
  await signIn(page, 'badr.few');
  await openSideMenu(page);
  const menu = page.locator('ravo-private > zui-side-menu');
  // A list of texts has to match in number and order, so one entry too many fails as well.
  await expect(menu.locator('zui-side-menu-item')).toHaveText(['User Name / Password Settings', SMS, 'Notifications']);
  await goOn(page, () => press(menu, SMS));
  await expect(page.locator('ravo-menu-item')).toHaveText(['Notification Status']);
  await openSetting(page, 'User Name / Password Settings');
  await expect(page.locator('ravo-menu-item')).toHaveText(['Change Password']);

  await openSetting(page, 'Notifications', 'Communication Preferences');
  // The check needs exactly one match, so Push Notifications has to be the only box that can still
  // be changed.
  await expect(page.getByRole('checkbox', { disabled: false })).toHaveAccessibleName('Push Notifications');
  await expect(page.locator('#email')).toBeDisabled();
  await expect(button(page, 'Verify')).toHaveCount(0);
  await tap(page, page.locator('ravo-select-account-card [role=button]').first());
  await expect(page.locator('ravo-title')).toHaveText(['Non-Financial transactions']);
  // The title above and this count together show that the account offers one group with a single
  // box.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
});
