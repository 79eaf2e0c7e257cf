/*
 * Follows complaints from the choice of a subject through the form and the code to the list, and
 * reads the request that the bank received. The first test fills the kinds of field that a form
 * can have, wrongly and then rightly. The others cover a list that loads as it is scrolled or
 * searched, and a subject that needs neither service nor fields. What one customer chose must be
 * gone when the next signs in.
 */
import { type Page } from '@playwright/test';
import { back, boxes, confirm, expectNotice, field, goBy, goOn, scrollTo, select, signIn, tap, tryAgain } from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { bodies, chooseSubject, openService } from './service-steps.ts';

/**
 * Also the beginning of the path that files a complaint, which is this with `Registration`
 * appended.
 */
const COMPLAINTS = '/private/v1/complaints';
const rows = (page: Page) => page.locator('zui-list ravo-tile');
/**
 * Error elements may be there without a text, so just those that say something are counted.
 */
const errors = (page: Page) => page.locator('zui-form-field-error').filter({ hasText: /\S/ });

inBothLanguages(() => {
  test('a complaint with every kind of field is filed, and heads the list', async ({ page, bank, look }) => {
    await signIn(page);
    await openService(page, 'Incidents/Complaints');
    await expect(rows(page)).toHaveCount(10);
    await look('complaints');
    await tap(page, rows(page).nth(2));
    await look('complaint');
    await goOn(page, () => back(page));
    await expect(rows(page)).toHaveCount(10);

    await chooseSubject(page, /Cards|البطاقات/, /Cash machines|أجهزة الصراف/, /Cash was not paid out|لم يتم صرف المبلغ/);
    // Going back from the fields must keep the three choices: the last select still shows the
    // subject.
    await goOn(page, () => back(page));
    await expect(page.locator('ravo-select').last()).toContainText(/Cash was not paid out|لم يتم صرف المبلغ/);
    await look('complaint-subject');
    await tap(page, '#newComplaint');
    await look('complaint-fields');
    await page.locator('#PLACE').fill('Mall, gate 2');
    // Typed key by key, as a customer would. The point is refused with an error but stays in the
    // field, so the customer can see what to correct.
    await page.locator('#AMOUNT').pressSequentially('50.75');
    await page.locator('#proceedButton').click();
    await expect(errors(page)).toHaveCount(6);
    await expect(errors(page).filter({ hasText: /^\s*(You must enter only numbers|يجب إدخال أرقام فقط)\s*$/ })).toHaveCount(1);
    await expect(page.locator('#AMOUNT')).toHaveValue('50.75');
    await scrollTo(page, 'end');
    await look('complaint-errors');

    // Enter begins a new line there, whatever else is wrong.
    await page.locator('#STORY').fill('The machine counted');
    // Typed as a key press, since `fill` would set the text without pressing Enter. The line break
    // has to arrive in the filed story.
    await page.locator('#STORY').pressSequentially('\nand kept the notes');
    await select(page.locator('ravo-select', { hasText: /Whose ATM|مالك الصراف/ }), /Another local bank|بنك محلي آخر/);
    await page.locator('#PLACE').fill('Mall gate 2');
    // Arabic digits with a space, wrapped in invisible marks of writing direction, as pasted text
    // can be. The marks and the space are dropped and the digits turned, so the bank gets `0500`,
    // with its leading zero.
    await page.locator('#AMOUNT').fill('\u202A٠٥ ٠٠\u202C');
    await page.locator('#MOMENT').fill('05/03/2024');
    await page.locator('zui-timepicker-field .zui-form-field__data').click();
    await page.locator('zui-timepicker-modal').waitFor();
    await look('complaint-time');
    // The picker is accepted with the time it opens on. That is why the filed moment is checked by
    // a pattern with a fixed day and an open time.
    await page
      .locator('zui-timepicker-modal')
      .getByRole('button', { name: /Done|تم/ })
      .click();
    await tap(page, '#proceedButton');
    await expect(boxes(page)).toContainText('05/03/2024');
    await look('complaint-confirm');
    await confirm(page, bank);
    await look('complaint-summary');
    const [{ fields }] = await bodies(bank, `${COMPLAINTS}Registration`, 'POST');
    // The objects in `fields` hold a value first and its code second. Reversing the pairs makes
    // them entries, so the comparison doesn't depend on the order of the fields. `NOTICED` was
    // left empty and is sent as null.
    expect(Object.fromEntries(fields.map(Object.values).map((pair: string[]) => pair.toReversed()))).toEqual({
      ...{ CUSTOMER: '7700102', OWNER: 'LOCAL', PLACE: 'Mall gate 2', AMOUNT: '0500', NOTICED: null, CONTACT: 'SMS' },
      ...{ MOMENT: expect.stringMatching(/^2024-03-05T\d\d?:\d\d$/), STORY: 'The machine counted\nand kept the notes' },
    });

    await tap(page, '#finishButton');
    await tap(page, 'ravo-menu-item:has(.zui-icon-alertNotification)');
    // The new complaint has to be the first row, and its page has to show the story that was just
    // written.
    await tap(page, rows(page).first());
    await expect(page.locator('ravo-generic-wrapper')).toContainText('kept the notes');
  });
});

test('a failed page is asked for again, and the search finds a number in any case on pages that are still to come', async ({
  page,
  bank,
}) => {
  await signIn(page);
  await openService(page, 'Incidents/Complaints');
  await expect(rows(page)).toHaveCount(10);
  // Queued after the first ten rows have come, so the failure hits the second page.
  await bank.next(COMPLAINTS, { status: 500 });
  await scrollTo(page, 'end');
  await expectNotice(page);
  await tryAgain(page);
  await expect(rows(page)).toHaveCount(20);
  // Small letters find a number in capitals. Its row needn't have been loaded before, as the
  // search goes on to further pages.
  await field(page, 'Search').fill('sr-e204988');
  await expect(rows(page)).toHaveText([/SR-E204988/]);
  await field(page, 'Search').fill('nothing');
  await expect(page.locator('ravo-no-results')).toContainText('No Complaints');
  await field(page, 'Search').fill('');
  // A search without a match reads on to the end, so clearing it shows the whole list: 10, 10 and
  // 4 rows.
  await expect(rows(page)).toHaveCount(24);
  // A page that was loaded twice would repeat rows, and the set would then be smaller than 24.
  expect(new Set(await rows(page).allInnerTexts()).size).toBe(24);
});

test('from a movement, a subject without a service or fields is filed; the next customer finds nothing of it', async ({ page, bank }) => {
  await signIn(page);
  await page.locator('ravo-dashboard-account:not([inert])').first().getByRole('button').first().click();
  await tap(page, page.locator('ravo-movement').first());
  await goBy(page, 'New Complaint');
  await chooseSubject(page, /Cards/, /Purchases/, /Charged twice/);
  await goOn(page, () => back(page));
  // Another area must clear what was chosen below it. The one error shows that the subject is
  // missing, so nothing of the cards is left to be filed.
  await select(page.locator('ravo-select').first(), /Customer service/);
  await page.locator('#newComplaint').click();
  await expect(errors(page)).toHaveCount(1);
  await select(page.locator('ravo-select').last(), /Nobody called/);
  await tap(page, '#newComplaint');
  await tap(page, '#proceedButton');
  await confirm(page, bank);
  // The body has no service, and `fields` is an empty list rather than left out. The array of one
  // also proves that nothing was filed for the first choice.
  expect(await bodies(bank, `${COMPLAINTS}Registration`, 'POST')).toEqual([
    {
      areaCode: 'Customer service',
      subAreaCode: 'No call back',
      complaintType: 'COMPLAINT',
      fields: [],
      state: 'INITIATE',
      alreadyExecuted: false,
      checkDuplicity: true,
    },
  ]);

  await logOut(page);
  await signIn(page, 'nadia.new');
  await openService(page, 'Incidents/Complaints');
  await expect(page.locator('ravo-no-results')).toBeVisible();
  await goBy(page, 'New Complaint');
  // An array of one pattern demands exactly one select, so neither the area nor the lists below it
  // are left from the customer before.
  await expect(page.locator('ravo-select')).toHaveText([/Select area/]);
});
