/*
 * Walks through a transfer, a payment of bills and a new beneficiary by what a screen reader would
 * say: names of buttons, fields and regions, descriptions of errors, and where the focus is.
 * Buttons are pressed with Enter, and each new page or wrong field has to take the focus by
 * itself. Typing relies on that, as it goes to whatever is focused, so the order of the steps
 * matters.
 */
import { type Locator, type Page } from '@playwright/test';
import { signIn } from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';

/** Said in this order, with anything between. */
const said = (...parts: (string | RegExp)[]) =>
  new RegExp(parts.map((part) => `(?:${typeof part === 'string' ? someWords(part).source : part.source})`).join('.*'), 's');
/**
 * Takes a part of the page as well, so that a button can be looked for in the navigation alone
 * when its words may also stand elsewhere.
 */
async function follow(page: Page | Locator, ...name: (string | RegExp)[]) {
  const button = page.getByRole('button', { name: said(...name) });
  // A key doesn't wait for the loader, as a tap does.
  await button.click({ trial: true });
  await button.press('Enter');
}
const field = (page: Page, ...name: (string | RegExp)[]) => page.getByRole('textbox', { name: said(...name) });
/** A new page takes the focus and says its title, and the step with its number. */
const expectPage = (page: Page, ...name: (string | RegExp)[]) => expect(page.getByRole('region', { name: said(...name) })).toBeFocused();
/** The first wrong field takes the focus and says what is wrong. */
async function expectFault(wrong: ReturnType<typeof field>, fault: string | RegExp) {
  await expect(wrong).toBeFocused();
  await expect(wrong).toHaveAccessibleDescription(said(fault));
}

inBothLanguages(() => {
  test('a transfer, a bill among several and a new beneficiary can be followed by ear', async ({ page }) => {
    const kvb = 'private.transfers.kvb.title';
    // While a page moves out, its titles are still there.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await signIn(page, 'zaid.free');
    await expectPage(page, /Zaid|زيد/);
    await follow(page.getByRole('navigation'), 'Transfers');
    await follow(page, kvb);
    // Matches the title, then a 1, then a 3, with anything between: the first step of three. The
    // next pages raise the first number and keep the second.
    await expectPage(page, kvb, /1/, /3/);
    await follow(page, /Majid|ماجد/);
    await expectPage(page, kvb, /2/, /3/);
    await follow(page, /Salary|الراتب/);
    await expectPage(page, kvb, 'Details', /3/, /3/);
    await follow(page, 'Proceed');
    await expectFault(field(page, 'Amount'), 'Required');
    // No field is named here: the 50 reaches the amount only because the failed Proceed has put
    // the focus there.
    await page.keyboard.type('50');
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await follow(page, 'Proceed');
    await expectPage(page, kvb, 'Confirm');
    // The anchors demand the whole name of the button, where a plain string would also be found
    // inside a longer one.
    await follow(page, /^(Confirm|تأكيد)$/);
    await expectPage(page, kvb, 'common.result');
    await follow(page, 'Finish');

    const bills = 'private.sadad.payments.sadad_payments_title';
    await follow(page, 'My Bills');
    // The focus stays in the footer.
    await expect(page.locator('.cdk-live-announcer-element')).toHaveText(said(bills, /1/, /2/));
    await follow(page, 'Proceed');
    // With no bill chosen there is no single wrong field, so the alert itself takes the focus.
    await expect(page.getByRole('alert').filter({ hasText: said('private.sadad.payments.error_bill_required') })).toBeFocused();
    // Several bills have an amount, and the number of the bill in the field's name tells them
    // apart. The focus is on the alert, so the field is filled directly.
    await field(page, 'Amount', /30000151/).fill('50');
    await follow(page, 'Proceed');
    await expectPage(page, bills, /2/, /2/);
    await follow(page, /Salary|الراتب/);
    await expectPage(page, bills, 'Confirm');

    await follow(page.getByRole('navigation'), 'Transfers');
    await follow(page, 'Beneficiary Management');
    await follow(page, 'Add New Beneficiary');
    await expectPage(page, 'private.transfers.kvb.add_beneficiary_title');
    // Each Proceed stops at the first wrong field: the account number, then, once that is given,
    // the short name.
    await follow(page, 'Proceed');
    await expectFault(field(page, 'Account Number'), 'Required');
    await page.keyboard.type('20000000004321');
    await follow(page, 'Proceed');
    await expectFault(field(page, 'Short Name'), 'Required');
    await page.keyboard.type('Cousin');
    await follow(page, 'Proceed');
    await expectPage(page, 'Confirm');
  });
});
