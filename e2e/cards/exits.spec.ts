/*
 * Checks where a customer lands on leaving the confirmation of a card service, and what the bank
 * is told about it. A table gives the outcome of each way out, and a loop turns each of its
 * entries into a test that walks the road anew for every way, then once more to confirm by a call.
 * The tests after the loop take what doesn't fit the table: a failed cancellation that holds the
 * customer back, a confirmation that fails or gets no answer, and a debit card's own screen.
 */
import { type Page } from '@playwright/test';
import {
  back,
  boxes,
  button,
  codeField,
  confirm,
  expectNotice,
  giveCode,
  goBy,
  goOn,
  open,
  press,
  proceed,
  signIn,
  takeCall,
  tap,
} from '../support/customer.ts';
import { expect, test } from '../support/test.ts';
import { words } from '../support/words.ts';
import { asked, CARDS, lastSent, openCards, radio, type Road, roads, rows, tile } from './roads.ts';

const WAYS = {
  back,
  cancel: (page: Page) => press(page, 'Cancel'),
  // The word can stand on the page more than once, and the first is the one taken.
  edit: (page: Page) => page.getByText(words('Edit')).first().click(),
};
const DASHBOARD = 'dashboard-dashboard';

/** The step that each way out of a confirmation leads to. All cancel the transaction, unless they leave it `open`. */
const EXITS: Record<keyof typeof roads, Partial<Record<keyof typeof WAYS, string>>> = {
  payment: { back: 'ownPayments-main', cancel: 'ownPayments-main' },
  cash: { edit: 'cashAdvance-main', cancel: DASHBOARD },
  instalments: { back: 'installmentOptions-details', cancel: 'Home-main' },
  program: { edit: 'tavoniTitle-main' },
  activation: { cancel: 'activateCard-main' },
  assignPin: { back: 'assignViewPin-assignPin', edit: 'assignViewPin-main', cancel: 'Home-main' },
  viewPin: { back: 'assignViewPin-main', edit: 'assignViewPin-main open', cancel: 'Home-main' },
  limit: { edit: 'changeLimit-details open', cancel: 'Home-main open' },
  stop: { back: 'cardStopReissue-stopDetails', cancel: 'Home-main' },
  reissue: { back: 'cardStopReissue-reissueDetails', cancel: 'Home-main' },
  debitStop: { edit: 'debitCardStopReissue-main', cancel: DASHBOARD },
  debitReissue: { back: 'debitCardStopReissue-reissueDetails', cancel: DASHBOARD },
  prepaid: { back: 'applyPrepaidCard-main', cancel: 'Home-main' },
  application: { edit: 'applyTrackCreditCard-requestNewCard', cancel: 'Home-main' },
};

/**
 * Goes back step by step until a home screen is reached, so that the next walk has the same start.
 * It does nothing if the way out already led there.
 */
async function leaveFlow(page: Page) {
  while (!/dashboard-dashboard|Home-main/.test(page.url())) await goOn(page, () => back(page));
}

for (const [name, exits] of Object.entries(EXITS)) {
  const { walk, family }: Road = roads[name as keyof typeof roads];

  test(`${name}: each way out of the confirmation, also when cancelling fails, and the bank’s call`, async ({ page, bank }) => {
    await page.clock.install();
    await signIn(page, 'dana.call');
    // The bank's record isn't emptied between the ways, so the expected list grows along with it.
    const expected: string[] = [];
    for (const [way, outcome] of Object.entries(exits)) {
      // Takes `assignViewPin-main open` apart into the step and the mark. Without the mark
      // `staysOpen` is undefined, and a cancellation is expected.
      const [step, staysOpen] = outcome.split(' ');
      await walk(page);
      // Here the bank refuses to cancel. The customer must get to the same step as otherwise, with
      // the bank's message shown there.
      const fails = way === 'cancel' && !staysOpen;
      if (fails) await bank.next(`${CARDS}/${family}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
      await WAYS[way as keyof typeof WAYS](page);
      await expect(page).toHaveURL(new RegExp(`/${step}$`));
      if (fails) await expectNotice(page, /Not now/);
      expected.push('POST', ...(staysOpen ? [] : ['CANCELLED']));
      // Polled, because the cancellation may still be on its way when the next screen is already
      // there. For `viewPin` the list ends up as POST, CANCELLED for back, POST for edit, and
      // POST, CANCELLED for cancel.
      await expect.poll(() => asked(bank, family)).toEqual(expected);
      await leaveFlow(page);
    }

    await walk(page);
    await page.locator('#confirm button').click();
    await takeCall(page);
    await expect(button(page, 'Finish')).toBeVisible();
    expect(await asked(bank, family)).toEqual([...expected, 'POST', 'SUCCESS', 'IVR_STATUS']);
  });
}

test('Cancel on a change of program leaves once the bank has cancelled', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await roads.program.walk(page);
  // Unlike the cancellations in the table, this one holds the customer on the confirmation when it
  // fails. That is why `program` has no `cancel` there, and why two attempts are recorded below.
  await bank.next(`${CARDS}/changeTavoni/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
  await press(page, 'Cancel');
  await expectNotice(page, /Not now/);
  await expect(page).toHaveURL(/tavoniTitle-confirm/);
  await goBy(page, 'Cancel');
  await expect(page).toHaveURL(/tavoniTitle-main/);
  expect(await asked(bank, 'changeTavoni')).toEqual(['POST', 'CANCELLED', 'CANCELLED']);
});

test('a failed confirmation is no success, and one whose answer is lost no failure', async ({ page, bank }) => {
  await signIn(page);
  await roads.cash.walk(page);
  await codeField(page).waitFor();
  await bank.next(`${CARDS}/cashAdvance/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
  const first = await bank.code();
  await giveCode(page, bank);
  await expectNotice(page, /Not now/);
  await goOn(page, () => back(page));
  // After a refused confirmation the way back leads to the form, with the amount still in it.
  await expect(page.locator('zui-number-field input')).toHaveValue(/1,200.5/);

  await proceed(page);
  await bank.code(first);
  // No answer comes at all this time. The customer must reach the end all the same, as the bank
  // may well have done what was asked.
  await bank.next(`${CARDS}/cashAdvance/*`, { method: 'PATCH', fault: 'lost' });
  bank.allow(/FINISHED/);
  await confirm(page, bank);
  await expect(button(page, 'Finish')).toBeVisible();
});

test('a debit card is stopped from its own screen, and a purchase leads to the complaints and back', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await open(page, 'private.dashboard.account_management', 'private.accounts.home.debit_card');
  await tap(page, tile(page, '7202'));
  await open(page, 'common.stop');
  await radio(page, 0).check();
  await proceed(page);
  await confirm(page, bank);
  await press(page, 'Finish');
  await expect(page).toHaveURL(new RegExp(DASHBOARD));
  // The card pressed on the accounts screen must be the one that is stopped, with the reason taken
  // from the first choice.
  expect(await lastSent(bank, 'debit/stops')).toMatchObject({ reason: 'LOST', card: { id: 2 } });

  await openCards(page, 'details');
  await tap(page, rows(page).first());
  await goBy(page, 'Report a problem');
  await expect(page).toHaveURL(/incidentsComplaints-main/);
  await goOn(page, () => back(page));
  // Back from the complaints, the same purchase is open again and not the list.
  await expect(boxes(page)).toContainText('Palm Market');
});
