// How a customer gets from each entry of the card menus to its confirmation.
import { type Locator, type Page } from '@playwright/test';
import { NEW_CARD } from '../../bank/domains/cards/credit-cards.ts';
import { drawn } from '../support/browser.ts';
import { asked as askedAt, boxes, field, goBy, lastPosted, open, press, proceed, tap, toggle } from '../support/customer.ts';
import { type Bank, expect } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';

/**
 * Joined with a road's family to find its requests: `ownPayments` becomes
 * `/private/v1/cards/ownPayments`.
 */
export const CARDS = '/private/v1/cards';
/** The last digits of the cards that are no customer's own number. */
export const [ONLINE, NEW, OLD] = ['1111', '4417', '4444'];
export const EVERYDAY = /Everyday|اليومية/;

export type Look = (name: string) => Promise<void>;
/**
 * Default for walks that are called without a `look`, so they needn't test for one at each step.
 */
const unseen: Look = () => Promise.resolve();

/**
 * `first()` keeps a text that fits several tiles from failing as ambiguous, but then the order on
 * the page decides. Pass a dialog as `within` to leave out the tiles behind it.
 */
export const tile = (within: Page | Locator, text: string | RegExp) => within.locator('ravo-tile').filter({ hasText: text }).first();
export const rows = (page: Page) => page.locator('ravo-card-row');
export const amount = (page: Page) => page.locator('zui-number-field input').first();
/**
 * Counts from zero over all radio fields of the page: index 1 is the second button.
 */
export const radio = (page: Page, index: number) => page.locator('zui-radio-field').getByRole('radio').nth(index);

/**
 * Returns only when the dialog is gone; otherwise the next search for a dialog could still find
 * this one while it closes.
 */
export async function choose(page: Page, select: Locator, text: string | RegExp) {
  await select.locator('.zui-icon-chevronRight').click();
  await page.getByRole('dialog').getByText(text).first().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await drawn(page);
}
export const chooseCard = (page: Page, text: string | RegExp) => choose(page, page.locator('ravo-select[type=card]'), text);

/** Opens an entry of the card menu, from the dashboard or from that menu. */
export async function openCards(page: Page, entry: string) {
  // This waits for the navigation to end, whereas `page.url()` below reads the address at once and
  // could still see the previous page.
  await expect(page).toHaveURL(/dashboard-dashboard|Home-main/);
  // From the dashboard two menu entries lead to the card menu; when it is already open, they are
  // skipped.
  if (!page.url().includes('creditCards/Home')) await open(page, 'private.dashboard.account_management', 'private.dashboard.credit_cards');
  await open(page, `private.credit_cards.home.${entry}`);
}

/** What the bank was asked to do with one kind of transaction: "POST" for a new one, else the state that it should get. */
export const asked = (bank: Bank, family: string) => askedAt(bank, `${CARDS}/${family}`);

export const lastSent = (bank: Bank, family: string) => lastPosted(bank, `${CARDS}/${family}`);

/**
 * Unlike `openCards`, this doesn't check where it starts. The caller must already be on the
 * dashboard.
 */
async function debitLists(page: Page) {
  await open(page, 'private.dashboard.account_management', 'private.accounts.home.stop_reissue_debit_card');
}

/**
 * Turns each wheel by counting key presses from its starting value. With an expiry in May three
 * years ahead, the year gets 3 presses and the month 4, since `getMonth()` counts January as 0. An
 * expiry in a past year would leave the year wheel unturned.
 */
export async function pickExpiry(page: Page) {
  await page.locator('zui-monthpicker').click();
  const turn = async (name: RegExp, times: number) => {
    const wheel = page.getByRole('dialog').getByRole('spinbutton', { name });
    for (let turned = 0; turned < times; turned++) await wheel.press('ArrowDown');
  };
  // The wheels begin with January of this year.
  const expiry = new Date(NEW_CARD.expiry);
  await turn(/Year|سنة/, expiry.getFullYear() - new Date().getFullYear());
  await turn(/Month|شهر/, expiry.getMonth());
  await press(page, 'Done');
  await expect(page.getByRole('dialog')).toBeHidden();
}

/**
 * Pass `again` to make the two fields differ; by default they agree.
 */
export async function typePins(page: Page, pin: string, again = pin) {
  await page.locator('input#newPin').fill(pin);
  await page.locator('input#newPinRepeat').fill(again);
}

/** From the financial step of an application to its form. */
export async function declare(page: Page, look = unseen, obligations = '1500.25') {
  // Anchored at both ends, so that options such as 13 or 30 don't match.
  await choose(page, page.locator('ravo-select').nth(0), /^\s*3\s*$/);
  await choose(page, page.locator('ravo-select').nth(1), words('Rent'));
  await tap(page, page.locator('ravo-menu-item').nth(2));
  await amount(page).fill(obligations);
  // The obligations are saved first; "Next" then leaves the financial step.
  await goBy(page, 'Save');
  await look('cards-apply-financial');
  await goBy(page, 'Next');
  // Waiting for the savings account keeps the tap below from hitting a tile before the account
  // step has appeared.
  await expect(page.locator('ravo-tile').first()).toContainText(/Savings|الادخار/);
  await look('cards-apply-account');
  await tap(page, page.locator('ravo-tile').first());
  await expect(page.locator('ravo-card-product')).toHaveCount(3);
  await look('cards-apply-products');
  await tap(page, tile(page, /Gold|ذهبية/));
}

/**
 * `check()` leaves a ticked box ticked, so calling this twice does no harm.
 */
export async function consent(page: Page) {
  for (const box of [0, 1]) await page.getByRole('checkbox').nth(box).check();
}

/**
 * A walk stops on the confirmation page without confirming. The family must name the path the
 * transaction is posted to, or `asked` looks in the wrong place.
 */
export interface Road {
  /** Below the cards' path. */
  readonly family: string;
  /** From the dashboard or the card menu. */
  readonly walk: (page: Page, look?: Look) => Promise<void>;
}

/**
 * `satisfies` checks each entry against `Road` yet keeps the exact keys, so `keyof typeof roads`
 * accepts just these names and a misspelt road fails to compile.
 */
export const roads = {
  payment: {
    family: 'ownPayments',
    async walk(page, look = unseen) {
      await openCards(page, 'own_ccpayments');
      // No amount is typed: the second option settles it, and the test expects 6,150.40 on the
      // receipt.
      await radio(page, 1).check();
      await look('cards-payment');
      await proceed(page);
    },
  },
  cash: {
    family: 'cashAdvance',
    async walk(page, look = unseen) {
      await openCards(page, 'cash_advance');
      await expect(tile(page, EVERYDAY)).toBeVisible();
      await amount(page).fill('1200.5');
      await look('cards-cash');
      await proceed(page);
      // A date in the boxes shows that the confirmation has been filled in, before the caller goes
      // on.
      await expect(boxes(page)).toContainText(/\d\d\/\d\d\/\d{4}/);
    },
  },
  instalments: {
    family: 'installmentPrograms',
    async walk(page, look = unseen) {
      await openCards(page, 'installment_options');
      await expect(rows(page)).toHaveCount(10);
      await look('cards-instalments');
      // The test looks for this first purchase by its merchant's name on the receipt, so the order
      // of the rows matters.
      await tap(page, rows(page).first());
      await look('cards-instalments-details');
      await proceed(page);
    },
  },
  program: {
    family: 'changeTavoni',
    async walk(page, look = unseen) {
      await openCards(page, 'details');
      await press(page, 'More Details');
      await look('cards-details-more');
      await tap(page, 'zui-autocomplete-select-field');
      await expect(page.locator('ravo-tile')).toHaveCount(3);
      await look('cards-programs');
      // Picking the program leads straight to the confirmation, so no `proceed` follows.
      await tap(page, tile(page, /Tavoni Plus/));
    },
  },
  activation: {
    family: 'activations',
    async walk(page, look = unseen) {
      await openCards(page, 'activate_card');
      await page.locator('input#cardNumber').fill(NEW_CARD.digits);
      await look('cards-activation');
      await pickExpiry(page);
      await proceed(page);
    },
  },
  assignPin: {
    family: 'changePins',
    async walk(page, look = unseen) {
      await openCards(page, 'assign');
      await expect(page.locator('ravo-credit-card')).toHaveCount(3);
      await look('cards-pin');
      await tap(page, tile(page, EVERYDAY));
      // The test of `viewPin` expects these four digits one by one; change them in both places.
      await typePins(page, '0917');
      await look('cards-pin-assign');
      await proceed(page);
    },
  },
  viewPin: {
    family: 'showPins',
    // Shows whatever PIN the card has, so `assignPin` must come first where a known one is
    // expected. The tap on the card already leads to the confirmation.
    async walk(page) {
      await openCards(page, 'assign');
      await toggle(page, 'View PIN');
      await tap(page, tile(page, EVERYDAY));
    },
  },
  limit: {
    family: 'changeLimits',
    async walk(page, look = unseen) {
      await openCards(page, 'change_card_limit');
      await tap(page, tile(page, EVERYDAY));
      // An array demands exactly these three items in this order, which makes `nth(1)` below the
      // 4,000.00 entry.
      await expect(page.locator('ravo-menu-item')).toHaveText(['3,200.00', '4,000.00', '500.00']);
      await look('cards-limit-financial');
      await tap(page, page.locator('ravo-menu-item').nth(1));
      // Typed as 1500.5, it comes back in the summary as 1,500.50.
      await field(page, 'Housing (rent)').fill('1500.5');
      await look('cards-limit-expenses');
      await goBy(page, 'Save');
      await goBy(page, 'Next');
      await amount(page).fill('35000');
      await look('cards-limit-details');
      await proceed(page);
    },
  },
  stop: {
    family: 'stops',
    async walk(page, look = unseen) {
      await openCards(page, 'stop_reissue');
      await expect(page.locator('ravo-credit-card')).toHaveCount(3);
      await look('cards-stop-lists');
      await tap(page, tile(page, ONLINE));
      await radio(page, 3).check();
      await look('cards-stop-reasons');
      await proceed(page);
    },
  },
  reissue: {
    family: 'reissues',
    async walk(page, look = unseen) {
      await openCards(page, 'stop_reissue');
      await toggle(page, 'Re-issue');
      // A different card from the one that `stop` takes, so that one is still on the list after
      // both roads have run.
      await tap(page, tile(page, OLD));
      await look('cards-reissue-details');
      await proceed(page);
    },
  },
  debitStop: {
    family: 'debit/stops',
    async walk(page, look = unseen) {
      await debitLists(page);
      await expect(page.locator('ravo-stop-debit-card')).toHaveCount(3);
      // Waits until the tile has its balance line, so that the look and the tap find the list
      // complete.
      await expect(tile(page, '7202')).toContainText(someWords('private.accounts.debit_card.account_balance'));
      await look('cards-debit-lists');
      await tap(page, tile(page, '7202'));
      // The second reason is the one that reaches the bank as `STOLEN`.
      await radio(page, 1).check();
      await proceed(page);
    },
  },
  debitReissue: {
    family: 'debit/reissues',
    async walk(page) {
      await debitLists(page);
      await toggle(page, 'Re-issue');
      // Takes whichever card is listed first, so a test that cares must check the id that was
      // sent.
      await tap(page, page.locator('ravo-tile').first());
      await proceed(page);
    },
  },
  prepaid: {
    family: 'prepaid/application',
    async walk(page, look = unseen) {
      await openCards(page, 'apply_for_prepaid_card');
      await tap(page, tile(page, /Salary|الراتب/));
      // The savings account is tapped last, and the test expects account 2 in the request.
      await tap(page, tile(page, /Savings|الادخار/));
      await toggle(page, 'INITIAL');
      await look('cards-prepaid');
      await proceed(page);
    },
  },
  application: {
    family: 'applications',
    async walk(page, look = unseen) {
      await openCards(page, 'apply_track_card');
      await expect(rows(page).first()).toBeVisible();
      await look('cards-tracking');
      await goBy(page, 'Apply For a New Card');
      await declare(page, look);
      await look('cards-apply-form');
      // Both boxes are ticked after `declare` has reached the form and before `proceed` submits
      // it.
      await consent(page);
      await proceed(page);
    },
  },
} satisfies Record<string, Road>;
