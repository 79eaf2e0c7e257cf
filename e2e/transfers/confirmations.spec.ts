// Each confirmation's ways out, and what becomes of an answer that is lost on each path.
import { type Page } from '@playwright/test';
import { amount, back, boxes, downloadReceipt, field, goBy, notices, pick, SALARY, SAVINGS, select, tap } from '../support/customer.ts';
import { expect, test, watchRequests } from '../support/test.ts';
import { fillInstant, startAliases, startInstant } from './instant-steps.ts';
import { asked, DUNE, HARBOUR, proceed, start, TRANSFERS } from './steps.ts';

const CUSTOMER = 'zaid.free';
const MANAGE = '/private/v1/ips/proxy/manage';

/**
 * The keys are also the type of a way's first entry, so a kind can name only an exit that is
 * listed here.
 */
const exits = {
  back,
  cancel: (page: Page) => page.locator('#cancel').click(),
  'edit the first box': (page: Page) => boxes(page).getByText('Edit').first().click(),
  'edit the payer': (page: Page) => page.getByRole('button', { name: 'Edit: From' }).click(),
};

interface Kind {
  /**
   * Where the transaction is posted and, one level below, patched with its outcome. The test reads
   * its list of calls by this path.
   */
  readonly base: string;
  /**
   * Has to work a second time from the root page, because a way marked `begin` runs it again after
   * `goto('/')`.
   */
  readonly begin: (page: Page) => Promise<void>;
  /** From the flow's first page to the one whose Proceed creates the transaction. */
  readonly fill: (page: Page) => Promise<void>;
  /** In turn: the way out, whether it cancels, the page it leads to, and what brings the filled form back from there. */
  readonly ways: readonly [exit: keyof typeof exits, cancels: boolean, page: string, again?: 'fill' | 'begin'][];
}

const toSaved =
  (...tiles: (string | RegExp)[]) =>
  async (page: Page) => {
    await pick(page, ...tiles);
    await amount(page).fill('10');
    // Leaves the field here, so that whatever the form does on leaving it starts before `create`
    // waits for quiet, and not with the press on Proceed.
    await amount(page).blur();
  };

/**
 * Each key names a test. The order of `ways` matters, since each one starts from the form that the
 * one before has left. The last must also end at a filled form, because the transaction that is
 * finally confirmed is made from it.
 */
const kinds: Readonly<Record<string, Kind>> = {
  own: {
    base: '/private/v1/owntransfers',
    begin: (page) => start(page, 'private.transfers.home.my_accounts', CUSTOMER),
    fill: toSaved(SAVINGS, SALARY),
    ways: [
      ['back', true, 'self-details'],
      ['edit the first box', false, 'self-main', 'fill'],
      ['cancel', true, 'self-main', 'fill'],
    ],
  },
  abroad: {
    base: TRANSFERS,
    begin: (page) => start(page, 'private.transfers.home.international', CUSTOMER),
    fill: toSaved('Emma Brown', SALARY),
    ways: [
      ['back', true, 'international-details'],
      ['edit the first box', false, 'international-main', 'fill'],
      ['cancel', true, 'international-main', 'fill'],
    ],
  },
  'local, regular': {
    base: TRANSFERS,
    begin: (page) => start(page, 'private.transfers.home.local', CUSTOMER),
    fill: toSaved(DUNE, SALARY),
    ways: [['back', true, 'local-details']],
  },
  'local, instant': {
    base: TRANSFERS,
    begin: (page) => start(page, 'private.transfers.home.local', CUSTOMER),
    fill: toSaved(HARBOUR, SALARY),
    ways: [
      ['edit the first box', false, 'local-main', 'fill'],
      ['cancel', true, 'transfersHome-main', 'begin'],
    ],
  },
  instant: {
    base: TRANSFERS,
    begin: (page) => startInstant(page, CUSTOMER),
    async fill(page) {
      await pick(page, SALARY);
      await fillInstant(page, '10', HARBOUR, 'Mobile Number', '966551234567');
    },
    ways: [
      ['edit the first box', true, 'ipsTransfer-details'],
      ['edit the payer', true, 'ipsTransfer-main', 'fill'],
      ['cancel', true, 'ips-main', 'begin'],
    ],
  },
  registration: {
    base: MANAGE,
    async begin(page) {
      await startAliases(page, CUSTOMER);
      await goBy(page, 'Add New Account');
    },
    async fill(page) {
      await pick(page, SAVINGS);
      await field(page, 'Mobile Number').fill('966511111111');
    },
    ways: [
      ['back', true, 'registerAccountDetails'],
      ['edit the first box', false, 'registerAccount', 'fill'],
      ['cancel', true, 'ips-main', 'begin'],
    ],
  },
  deactivation: {
    base: MANAGE,
    begin: (page) => startAliases(page, CUSTOMER),
    async fill(page) {
      await page.locator('.zui-icon-trash').click();
      await select(page.locator('ravo-select'), 'I use another account');
    },
    ways: [['cancel', false, 'management', 'fill']],
  },
};

/**
 * Creates the transaction from a filled form and ends at its confirmation. The selector below
 * finds compact choices in which no enabled option is checked. A form without such choices passes
 * at once, so the same steps serve every kind.
 */
async function create(page: Page, quiet: () => Promise<void>) {
  // An answer may lead to another question, and the form takes no press in between.
  await quiet();
  // Value dates may still be on their way.
  await expect(page.locator('zui-radio-toggle-field[type=compact]:not(:has(input:checked:enabled))')).toHaveCount(0);
  await tap(page, proceed(page));
}

for (const [name, { base, begin, fill, ways }] of Object.entries(kinds)) {
  test(`${name}: each way out leads where it says, and a lost confirmation is looked up`, async ({ page, bank }) => {
    // Listens before the first page opens. A request that was already under way would not be
    // counted, and the page would seem quiet too early.
    const quiet = watchRequests(page);
    // Keeps the first word of each line, so that "CANCELLED deactivate" becomes "CANCELLED" and
    // one expectation fits all kinds.
    const states = async () => (await asked(bank, base)).map((line) => line.split(' ')[0]);
    const expected: string[] = [];
    await begin(page);
    await fill(page);
    for (const [exit, cancels, address, again] of ways) {
      await create(page, quiet);
      await exits[exit](page);
      await expect(page).toHaveURL(new RegExp(`${address}$`));
      // Grows with each way and is compared as a whole, so a missing or surplus cancellation shows
      // up at the way that caused it. For `own` the three ways add up to POST, CANCELLED, POST,
      // POST, CANCELLED. The comparison polls, as a cancellation may reach the bank after the page
      // has changed.
      expected.push('POST', ...(cancels ? ['CANCELLED'] : []));
      await expect.poll(states).toEqual(expected);
      // Starting over gives an empty form, so `begin` is followed by `fill` as well.
      if (again === 'begin') {
        await page.goto('/');
        await begin(page);
      }
      if (again) await fill(page);
    }

    await create(page, quiet);
    // Set only now, since a cancellation is a PATCH on the same path and an earlier rule would be
    // used up by it.
    await bank.next(`${base}/*`, { method: 'PATCH', fault: 'lost' });
    await goBy(page, 'Confirm');
    expect(await downloadReceipt(page)).toContain('Completed');
    await expect(notices(page)).toHaveCount(0);
    // A single SUCCESS at the end shows that the confirmation whose answer was lost wasn't sent a
    // second time.
    expect(await states()).toEqual([...expected, 'POST', 'SUCCESS']);
  });
}
