/*
 * Leaves the confirmation step of many settings by Back and by Cancel, while the bank refuses the
 * first attempt to cancel. Each row of the table gives the way to the confirmation and, for both
 * exits, the page it leads to and what the bank hears. One loop makes a test of each row and runs
 * both exits in the same session, so an exit has to end where the next can open the setting again.
 */
import { type Page } from '@playwright/test';
import {
  asked,
  back,
  button,
  byFooter,
  closeNotices,
  codeField,
  expectNotice,
  goBy,
  goOn,
  openSetting,
  press,
  proceed,
  signIn,
  tap,
} from '../support/customer.ts';
import { PASSWORD } from '../support/sign-in.ts';
import { expect, test } from '../support/test.ts';
import { bin, PASSWORDS } from './steps.ts';

/** Where it leads, and whether the bank hears of it: `awaited` stays on the step when the bank refuses. */
type Exit = readonly [page: string, bank: 'cancelled' | 'awaited' | 'not told'];

/**
 * `entries` has at least one name, as the tuple type demands, because it is spread into
 * `openSetting` and its last one names the test. `path` stands without a trailing part: the POST
 * goes to it, the cancellation to a path below it. `toConfirm` starts on the opened setting and
 * ends on the confirmation.
 */
interface Row {
  readonly entries: readonly [string, ...string[]];
  readonly path: string;
  readonly toConfirm: (page: Page) => Promise<unknown>;
  readonly back: Exit;
  readonly cancel: Exit;
}

const by = (name: string) => (page: Page) => goBy(page, name);
const USERS = '/private/v1/users';

/**
 * No row completes its change, since both exits are taken before anything is confirmed. That is
 * why all of them can share one customer, and why each can be opened twice.
 */
const TABLE: readonly Row[] = [
  {
    entries: [PASSWORDS, 'Change Password'],
    path: `${USERS}/change_passwords`,
    // The new password may equal the current one here: the form only has to lead to the
    // confirmation.
    async toConfirm(page) {
      for (const name of ['current', 'new', 'confirm']) await page.locator(`#${name}LoginPassword`).fill(PASSWORD);
      await proceed(page);
    },
    back: ['usernamePasswordHome-main', 'cancelled'],
    cancel: ['usernamePasswordHome-main', 'cancelled'],
  },
  {
    entries: [PASSWORDS, 'Change User ID'],
    path: `${USERS}/change_user_ids`,
    async toConfirm(page) {
      await page.locator('#newUserId').fill('zaid.other');
      await proceed(page);
    },
    back: ['changeUserId-transaction', 'cancelled'],
    cancel: ['usernamePasswordHome-main', 'cancelled'],
  },
  {
    entries: ['Registered Devices'],
    path: `${USERS}/remove-trusted-device`,
    async toConfirm(page) {
      await goBy(page, 'Deactivate All');
      await codeField(page).waitFor();
    },
    back: ['registeredDevices-main', 'not told'],
    cancel: ['dashboard', 'awaited'],
  },
  {
    entries: ['Biometric ID Settings'],
    path: '/private/v1/finger/multiple_unregistration',
    toConfirm: by('Deactivate All'),
    back: ['fingerprint-main', 'not told'],
    cancel: ['fingerprint-main', 'not told'],
  },
  {
    entries: ['ID Expiry Update'],
    path: `${USERS}/amend/update_expiry_info`,
    toConfirm: by('Update ID Expiry'),
    back: ['updateIdExpiry-main', 'cancelled'],
    cancel: ['updateIdExpiry-main', 'cancelled'],
  },
  {
    entries: ['National Address'],
    path: `${USERS}/national_address`,
    toConfirm: by('Update'),
    back: ['nationalAddress-main', 'cancelled'],
    cancel: ['dashboard', 'cancelled'],
  },
  {
    entries: ['Daily Limits Management'],
    path: '/private/v1/dailyLimitTransfer',
    // The amount is left as it is; Proceed leads on all the same.
    async toConfirm(page) {
      await tap(page, page.getByRole('button', { name: 'IPS Limit' }));
      await proceed(page);
    },
    back: ['dailyLimitsManagement-details', 'awaited'],
    cancel: ['dailyLimitsManagement-main', 'awaited'],
  },
  {
    entries: ['VarentaSMS', 'Varenta Marketing SMS'],
    path: `${USERS}/sms_notification_activation_update/enable_or_disable`,
    toConfirm: by('Enabled'),
    back: ['marketingSms-transaction', 'cancelled'],
    cancel: ['marketingSms-transaction', 'cancelled'],
  },
  {
    entries: ['VarentaSMS', 'Monthly Statement Preference'],
    path: `${USERS}/change_monthly_statements`,
    toConfirm: by('Modify'),
    back: ['monthlyStatementPreferences-transaction', 'not told'],
    cancel: ['monthlyStatementPreferences-transaction', 'not told'],
  },
  {
    entries: ['Notifications', 'Communication Preferences'],
    path: '/private/v1/notificationCenter/notifications/product_preferences',
    // The step can only be left once the accounts are there, so the first card is awaited.
    async toConfirm(page) {
      await page.locator('ravo-select-account-card').first().waitFor();
      await proceed(page);
    },
    back: ['communicationPreferences-main', 'cancelled'],
    cancel: ['communicationPreferences-main', 'cancelled'],
  },
  {
    entries: ['Notifications', 'Push devices'],
    path: '/private/v1/cnc/deactivateDevice',
    toConfirm: (page) => goOn(page, () => bin(page, /Pixel 9/).click()),
    back: ['pushDevices-main', 'not told'],
    cancel: ['dashboard', 'not told'],
  },
];

// The rest pattern leaves `back` and `cancel`, in the order in which the rows write them, so Back
// is tried first.
for (const { entries, path, toConfirm, ...exits } of TABLE) {
  test(`Back and Cancel on the confirmation of ${entries.at(-1)}, against a bank that refuses once`, async ({ page, bank }) => {
    await signIn(page, 'zaid.free');
    for (const [name, [next, hears]] of Object.entries(exits)) {
      const leave = () => (name === 'back' ? back(page) : press(page, 'Cancel'));
      await openSetting(page, ...entries);
      await toConfirm(page);
      await button(page, 'Cancel').waitFor();
      // Requests of the first exit are still on record. For a change of password they are POST and
      // CANCELLED; with the POST of the second round `before` is 3, and only what the second exit
      // sends is compared.
      const before = (await asked(bank, path)).length;

      // Refuses one PATCH only. It is set after the confirmation is reached, so that it meets the
      // cancellation and nothing earlier.
      await bank.next(`${path}/*`, { method: 'PATCH', status: 400 });
      await leave();
      // The refusal is shown in both remaining cases, whether the page has moved on or not.
      if (hears !== 'not told') await expectNotice(page);
      // An exit that waits for the bank is still on the step after the refusal. The second attempt
      // is accepted and leads away.
      if (hears === 'awaited') await leave();
      await expect(page).toHaveURL(new RegExp(next));
      // For 'awaited' the refused attempt counts too, hence two entries; for 'not told' the list
      // stays empty.
      const sent = { cancelled: ['CANCELLED'], awaited: ['CANCELLED', 'CANCELLED'], 'not told': [] }[hears];
      // Polled, because the page may have changed before the bank has recorded the request.
      await expect.poll(async () => (await asked(bank, path)).slice(before)).toEqual(sent);

      await bank.calm();
      await closeNotices(page);
      // The next round opens its setting from the dashboard, so any other page is left by the
      // footer first.
      if (next !== 'dashboard') await byFooter(page, 'Home');
    }
  });
}
