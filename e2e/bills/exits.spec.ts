// Each page that confirms has its own rules for the ways out.
import { type Page } from '@playwright/test';
import { back, byFooter, goOn, open, openSetting, pick, SALARY, select, signIn, tap, toggle } from '../support/customer.ts';
import { expect, test } from '../support/test.ts';
import { amountOf, chooseOperator, fillTexts, fillNewBill, row, selects, tick } from './steps.ts';

/**
 * The two Edit ways are the first and the last button whose name starts with "Edit: ". On a page
 * with a single such button they would be the same one.
 */
type Way = 'Back' | 'Cancel' | 'first Edit' | 'last Edit';
/** The step that follows, and whether the transaction is cancelled on the way. */
type Exits = Partial<Record<Way, readonly [step: string, cancels?: 'cancels']>>;

/**
 * Stops with the amount filled in and nothing confirmed, because the recharge, the new number and
 * the removal of a number all branch off from this state.
 */
async function toMobile(page: Page) {
  await open(page, 'SADAD', 'Mobile Recharge');
  await chooseOperator(page, 'ZAIN');
  await amountOf(page, '0591234000').fill('10');
}
/**
 * The form changes its lists while it is filled in, so the counts serve as waits. Five lists must
 * be there before the mode is toggled, and the choice of "lost licence" must have brought them
 * down to four before the form is sent.
 */
async function toService(page: Page, mode: string) {
  await open(page, 'SADAD', 'Government Payments');
  await expect(selects(page)).toHaveCount(5);
  await toggle(page, mode);
  await select(selects(page).nth(1), 'lost licence');
  await expect(selects(page)).toHaveCount(4);
  await tap(page, '#confirm');
  await pick(page, SALARY);
}
async function toPayees(page: Page, tab: string) {
  await open(page, 'SADAD', 'Sadad Beneficiary Management');
  await page.getByRole('tab', { name: tab }).click();
}
/**
 * Takes the first bin on the page, whichever entry it belongs to, as these tests leave before
 * anything is deleted.
 */
const trash = (page: Page) => tap(page, page.locator('.zui-icon-trash').first());

/**
 * Pairs the route to a page that confirms with the ways out to try there. A way that is left out
 * isn't tested for that page. A route runs once per way, so it has to work repeatedly from the
 * dashboard within one session.
 */
const PAGES: Record<string, readonly [reach: (page: Page) => Promise<unknown>, Exits]> = {
  'bill payment': [
    async (page) => {
      await open(page, 'SADAD', 'Sadad Payments');
      await tick(page, '30000020');
      await tap(page, '#proceed');
      await pick(page, SALARY);
    },
    { Back: ['paymentsFrom', 'cancels'], Cancel: ['main', 'cancels'], 'first Edit': ['paymentsFrom'], 'last Edit': ['main'] },
  ],
  'new bill': [
    async (page) => {
      await open(page, 'SADAD', 'Sadad Payments');
      // The bills must be listed before the button for a new one is tapped.
      await row(page, '30000020').waitFor();
      await tap(page, '#addBill');
      await fillNewBill(page, '44556677', 'Farm');
      await tap(page, '#proceed');
    },
    { Back: ['transaction', 'cancels'], Cancel: ['sadadPayments-main', 'cancels'], 'first Edit': ['transaction'] },
  ],
  'one-time payment': [
    async (page) => {
      await open(page, 'SADAD', 'One Time Sadad Payments');
      await fillTexts(page, '55667000');
      await tap(page, '#proceed');
      await tap(page, '#proceedPayment');
      await pick(page, SALARY);
    },
    { Back: ['from'], Cancel: ['sadadHome-main'], 'last Edit': ['payBill'] },
  ],
  recharge: [
    async (page) => {
      await toMobile(page);
      await tap(page, '#sadadRechargeMobile');
      await pick(page, SALARY);
    },
    { Back: ['from', 'cancels'], Cancel: ['main', 'cancels'], 'last Edit': ['main', 'cancels'] },
  ],
  'new number': [
    async (page) => {
      await toMobile(page);
      await tap(page, '#sadadAddMobile');
      await fillTexts(page, '0590001122', 'Huda Nasser', 'Huda');
      await tap(page, '#sadadMobileRechargeAddMobileConfirm');
    },
    { Back: ['addMobile', 'cancels'], Cancel: ['main', 'cancels'], 'first Edit': ['addMobile'] },
  ],
  'removal of a number': [
    async (page) => {
      await toMobile(page);
      await tap(page, '#sadadDeleteMobile');
    },
    { Cancel: ['main', 'cancels'], 'first Edit': ['main', 'cancels'] },
  ],
  'government payment': [(page) => toService(page, 'Payments'), { Back: ['main'], Cancel: ['main'], 'first Edit': ['to'] }],
  refund: [
    (page) => toService(page, 'Refund'),
    { Back: ['main', 'cancels'], Cancel: ['sadadHome-main', 'cancels'], 'first Edit': ['main'] },
  ],
  'deletion of a bill': [
    async (page) => {
      await toPayees(page, 'SADAD Bills');
      await page.locator('#searchBills').click();
      await trash(page);
    },
    { Cancel: ['main'] },
  ],
  'deletion of a beneficiary': [
    async (page) => {
      await toPayees(page, 'Government Bills');
      await trash(page);
    },
    { Back: ['main'] },
  ],
  'new beneficiary': [
    async (page) => {
      await toPayees(page, 'Government Bills');
      await tap(page, '#gotoBeneficiariesButton');
      await fillTexts(page, 'Cook', '2999999999');
      await tap(page, '#proceedAddNewBeneficiarySadad');
    },
    { Back: ['transaction'], Cancel: ['Management-main'] },
  ],
  Absher: [
    async (page) => {
      await openSetting(page, 'Absher Activation');
      // Waits until the first field holds a digit, which shows that the customer's details have
      // arrived. Going on earlier would send a form that is still empty.
      await expect(page.locator('zui-text-field input').first()).toHaveValue(/\d/);
      await tap(page, '#proceed');
    },
    { Back: ['main', 'cancels'], 'first Edit': ['main'] },
  ],
};

const edits = (page: Page) => page.getByRole('button', { name: /^Edit: / });
/**
 * Maps the names used in PAGES to the clicks themselves. The type asks for an entry per Way, so a
 * new way without its click doesn't compile.
 */
const WAYS: Record<Way, (page: Page) => Promise<void>> = {
  Back: back,
  Cancel: (page) => page.locator('#cancel').click(),
  'first Edit': (page) => edits(page).first().click(),
  'last Edit': (page) => edits(page).last().click(),
};

// Makes one test per page, and tries its ways one after another under a single sign-in.
for (const [name, [reach, exits]] of Object.entries(PAGES)) {
  test(`the ways out of the ${name}`, async ({ page, bank }) => {
    // Lists the states of all PATCH calls since the start of the test, in the order in which the
    // bank received them.
    const changes = async () => (await bank.received()).filter(({ method }) => method === 'PATCH').map(({ body }) => body.state as string);
    await signIn(page, 'zaid.free');
    for (const [way, [step, cancels]] of Object.entries(exits)) {
      await reach(page);
      // The page has to be ready to confirm before it is left, or the way out would be tried on a
      // half-loaded page.
      await expect(page.locator('#confirm button')).toBeEnabled();
      // Counted after the page is reached and before it is left, so that the slice below holds
      // just what this way caused. With two cancellations from earlier ways, before is 2 and
      // slice(2) starts at the third.
      const before = (await changes()).length;
      await goOn(page, () => WAYS[way as Way](page));
      // The step is matched at the end of the address, so "main" would also accept
      // "sadadHome-main". The longer names in PAGES tell such pages apart.
      await expect(page, way).toHaveURL(new RegExp(`${step}$`));
      // The cancellation may reach the bank after the page has changed, hence the poll. The
      // message names the way, since several share one test.
      await expect.poll(async () => (await changes()).slice(before), way).toEqual(cancels ? ['CANCELLED'] : []);
      // Ends the round on the dashboard, where the next route begins.
      await byFooter(page, 'Home');
      await page.waitForURL(/dashboard/);
    }
  });
}
