/*
 * Manages saved bills and government beneficiaries, and activates Absher, while checking that the
 * page never claims more than the bank has done. Bills appear after a search, whereas the
 * beneficiaries are under the last tab, which has to be chosen again after each return to the
 * page. Entries are found by their number, since names change during the tests. A government
 * rename is sent by position in the list, so a list has to be loaded afresh after an addition or a
 * deletion.
 */
import { type Page } from '@playwright/test';
import {
  advertise,
  back,
  confirm,
  expectNotice,
  goOn,
  lastPosted,
  note,
  open,
  openSetting,
  select,
  signIn,
  tap,
  tryAgain,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { BILLS, fillNewBill, fillTexts, MOI, selects, start, texts } from './steps.ts';

const ENTRY = 'Sadad Beneficiary Management';
const payees = (page: Page) => page.locator('ravo-bills-wrapper');
const payee = (page: Page, number: string) => payees(page).filter({ hasText: number });
const rename = (page: Page, number: string) => tap(page, payee(page, number).locator('.text'));
const remove = (page: Page, number: string) => tap(page, payee(page, number).locator('.zui-icon-trash'));
/**
 * The page has one tab for bills and this last one for government beneficiaries. Picking it by
 * position works in both languages.
 */
const toGovernment = (page: Page) => page.getByRole('tab').last().click();

inBothLanguages((language) => {
  test('searches, renames and deletes a bill', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await select(selects(page).first(), /Utilities|المرافق/);
    await look('payees-search');
    await page.locator('#searchBills').click();
    // Four bills belong to the chosen group, utilities.
    await expect(payees(page)).toHaveCount(4);
    await expect(payee(page, '30000212')).toContainText(language === 'ar' ? '(مسددة)' : '(PAID)');
    await look('payees-bills');
    await rename(page, '30000020');
    await fillTexts(page, 'Beach house');
    await look('payees-rename');
    // A lost answer is looked up in the list.
    await bank.next(`${BILLS}/*/updateNickname`, { fault: 'lost' });
    await tap(page, '#proceedEditBillSadad');
    await expect(payee(page, '30000020')).toContainText('Beach house');

    await remove(page, '30000020');
    await look('payees-delete');
    await confirm(page, bank);
    await look('payees-deleted');
    await tap(page, '#finishDeleteBill');
    await open(page, ENTRY);
    await page.locator('#searchBills').click();
    // The page was opened afresh and no group is chosen, so this counts the bills of all groups
    // that are left after the deletion.
    await expect(payees(page)).toHaveCount(6);
  });

  test('adds, renames and deletes a government beneficiary', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await toGovernment(page);
    await tap(page, '#gotoBeneficiariesButton');
    await fillTexts(page, 'Cook', '2999999999');
    await look('payees-add');
    await tap(page, '#proceedAddNewBeneficiarySadad');
    await look('payees-add-confirm');
    await confirm(page, bank);
    await look('payees-added');
    await goOn(page, () => back(page));
    // Back from the receipt doesn't return to this tab, so it is chosen again before the four
    // beneficiaries are counted, the new one included.
    await toGovernment(page);
    await expect(payees(page)).toHaveCount(4);
    await look('payees-government');

    // The search ignores case: "cook" finds "Cook".
    await texts(page).fill('cook');
    await expect(payees(page)).toHaveCount(1);
    await rename(page, '2999999999');
    await fillTexts(page, 'Chef');
    await bank.next(`${MOI}/add/update_nickname`, { fault: 'lost' });
    await tap(page, '#proceedEditBeneficiarySadad');
    // Positions count from 0 in the whole list of four, so the new beneficiary is 3. The search
    // shows one row, and its position there, 0, would rename someone else.
    expect(await lastPosted(bank, `${MOI}/add/update_nickname`)).toMatchObject({ beneficiaryIndex: 3, newNickName: 'Chef' });
    await toGovernment(page);
    await expect(payee(page, '2999999999')).toContainText('Chef');
    await remove(page, '2999999999');
    await confirm(page, bank);
    await tap(page, '#finishDeleteBill');
    await open(page, 'SADAD', ENTRY);
    await toGovernment(page);
    await expect(payees(page)).toHaveCount(3);
  });

  test('activates Absher from the side menu', async ({ page, bank, look }) => {
    await signIn(page);
    // Makes the first request for the details fail, so the test sees the page without them before
    // it tries again.
    await bank.next('/private/v1/absher/activate/details', { status: 500 });
    await openSetting(page, 'Absher Activation');
    await expectNotice(page);
    await look('absher-not-loaded');
    await tryAgain(page);
    // The filled address shows that the retry has loaded the details, which the next step needs.
    await expect(page.locator('zui-text-field input').last()).toHaveValue('omar.nocode@mail.example');
    await look('absher-main');
    await tap(page, '#proceed');
    await look('absher-confirm');
    await confirm(page, bank);
    await expect(page.locator('ravo-record-boxes')).toContainText('0500000002');
    await look('absher-summary');
  });
});

test('a chosen biller stays through a change of group, and what fails never reads as done', async ({ page, bank }) => {
  await start(page, ENTRY, 'zaid.free');
  // This biller isn't in the group chosen next. The test shows that the change of group leaves it
  // chosen, even if the two together find nothing.
  await select(selects(page).last(), 'Shield Insurance');
  await select(selects(page).first(), 'Education');
  await page.locator('#searchBills').click();
  await expect(page.locator('ravo-no-results')).toBeVisible();
  await expect(selects(page).last()).toContainText('Shield Insurance');
  // Exactly one search was sent, with both choices in it.
  expect((await bank.received(BILLS)).map(({ path }) => path)).toEqual([`${BILLS}?groupId=3&billerCompany=077`]);
  await bank.next(BILLS, { status: 500 });
  await page.locator('#searchBills').click();
  await expectNotice(page);
  // The same element serves an empty result and a failed one, so the text has to say that loading
  // failed, not that there are no bills.
  await expect(page.locator('ravo-no-results')).toContainText('couldn’t be loaded');

  await toGovernment(page);
  await rename(page, '1012345678');
  // An empty name can't be sent: the button is disabled and the field reports what is missing.
  await fillTexts(page, '');
  await expect(page.locator('#proceedEditBeneficiarySadad button')).toBeDisabled();
  await expect(page.locator('zui-text-field')).toContainText(/required/i);
  await fillTexts(page, 'Dad');
  await bank.next(`${MOI}/add/update_nickname`, { status: 400 });
  await page.locator('#proceedEditBeneficiarySadad button').click();
  await expectNotice(page);
  // Leaving the rename asks for the list again, and this makes that request fail as well.
  await bank.next(`${MOI}/add/beneficiaries`, { status: 500 });
  await tap(page, '#cancelEditBeneficiarySadad');
  await expectNotice(page);
  await toGovernment(page);
  // The bank refused the new name, so the old one has to be shown.
  await expect(payee(page, '1012345678')).toContainText('Father');

  await remove(page, '1012345678');
  // Changes the state in the answer and sets no error status. The page has to read the state, or a
  // failed deletion would look done.
  await bank.next(`${MOI}/delete/*`, { method: 'PATCH', change: { state: 'FAILED' } });
  await page.locator('#confirm button').click();
  await expectNotice(page);
  // After this failure the deletion can't be confirmed a second time.
  await expect(page.locator('#confirm button')).toBeDisabled();
});

test('a list from before an addition or a deletion is not offered again, since a rename goes by position', async ({ page, bank }) => {
  // The banner leads straight to this page, a way in that must not bring back an older list.
  await advertise(bank, 'SND_SADAD_BEN_MANAGEMENT');
  await signIn(page, 'zaid.free');
  await tap(page, 'ravo-banner');
  await page.locator('#searchBills').click();
  await expect(payees(page)).toHaveCount(7);
  await tap(page, '#gotoBillsButton');
  await fillNewBill(page, '44556677', 'Farm');
  await tap(page, '#proceed');
  await confirm(page, bank);
  await expect(note(page)).toContainText('has been registered');
  await goOn(page, () => back(page));
  // The list from before the addition is gone, and the customer has to search again to see the new
  // bill.
  await expect(payees(page)).toHaveCount(0);
  await page.locator('#searchBills').click();
  await remove(page, '44556677');
  await confirm(page, bank);
  await tap(page, '#finishDeleteBill');
  await tap(page, 'ravo-banner');
  // The same holds after a deletion, when the page is entered by the banner.
  await expect(payees(page)).toHaveCount(0);

  await toGovernment(page);
  await remove(page, '1012345678');
  await confirm(page, bank);
  await tap(page, '#finishDeleteBill');

  // With the reload failing, any rows on the page could only come from the list before the
  // deletion. The notice shows that a new list was asked for, and the count of 0 that the old one
  // wasn't used instead.
  await bank.next(`${MOI}/add/beneficiaries`, { status: 500 });
  await tap(page, 'ravo-banner');
  await expectNotice(page);
  await expect(payees(page)).toHaveCount(0);
});
