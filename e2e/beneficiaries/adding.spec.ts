/*
 * Adds beneficiaries of three kinds, at this bank, at another local bank and abroad, from the form
 * through confirmation and activation to the receipt and the hub. The tests in both languages take
 * the straight way with pictures; the others cover failed look-ups, refused posts, lost answers
 * and the ways out of the flow. Most of them enter data in the browser and then compare the
 * requests that the simulated bank has recorded. Faults are queued with `bank.next` just before
 * the step that should meet them, so the order of those lines matters.
 */
import { type Page } from '@playwright/test';
import { foreignBanks, foreignIban } from '../../bank/domains/beneficiaries/abroad.ts';
import { grouped, iban } from '../../bank/values/money.ts';
import {
  asked,
  back,
  boxes,
  button,
  confirm,
  edit,
  expectNotice,
  fill,
  finish,
  goBy,
  goOn,
  input,
  keepReceipt,
  open,
  openSetting,
  posted,
  press,
  proceed,
  signIn,
  tapTwice,
  toggle,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { BENEFICIARIES, card, confirmAndActivate, expectFilled, openHub, select, startAdding, tile } from './steps.ts';

const ADD = `${BENEFICIARIES}/add`;
const CALL = `${BENEFICIARIES}/activation_callback`;
const BANK_INFO = '/private/v1/accounts/bankInfo';
/**
 * OWN is made from the same account number that INTRA_BANK holds. The hand-over test relies on
 * this when it expects the one form to be filled from the IBAN typed in the other.
 */
const [CEDAR, HARBOUR, OWN] = [iban('32000000005678', '92'), iban('31000000001234', '91'), iban('20000000004321')];

const INTRA_BANK = { 'Account Number': '20000000004321', 'Short Name': 'Cousin' };
const LOCAL = { 'Account Number': CEDAR, 'Short Name': 'Plumber', 'Full Name': 'Abdulrahman Mohammed Alshammarani Trading' };
const PERSON = {
  'Beneficiary Short Name': 'Nephew',
  'Beneficiary Full Name': 'Christopher Alexander Montgomery-Smith',
  'Beneficiary Address': '14 Harbour Lane',
  'Beneficiary City': 'Portside',
  'Remitter Address': 'Olaya Street 7',
};
const ACCOUNT = { 'Beneficiary Account Number': '445566778899' };

/**
 * Enter starts the look-up of the bank. The callers then wait for its result or its failure
 * themselves.
 */
async function identify(page: Page, label: string, code: string) {
  await input(page, label).fill(code);
  await input(page, label).press('Enter');
}

/**
 * The country comes first because the currencies are loaded for it. Both patterns cover English
 * and Arabic, as the callers run in either.
 */
async function chooseIndia(page: Page) {
  await select(page, 0, /India|الهند/);
  await select(page, 1, /rupee|روبية/);
}

/**
 * The status on the card shows that the activation has reached the list, and not only the summary
 * page.
 */
async function finishInHub(page: Page, section: string, name: string) {
  await finish(page);
  await toggle(page, section);
  await expect(card(page, name)).toContainText(/\((active|نشط)\)/i);
}

inBothLanguages(() => {
  test('adds somebody at this bank', async ({ page, bank, look }) => {
    await openHub(page);
    await startAdding(page, 'Within KVB');
    // Sixteen digits once the blanks are gone. The error has to name 15, and nothing may be
    // posted.
    await fill(page, { ...INTRA_BANK, 'Account Number': '0123 0001 0098 7654' });
    await press(page, 'Proceed');
    await expect(page.locator('zui-form-field-error').first()).toContainText('15');
    expect(await posted(bank, ADD)).toEqual([]);
    await fill(page, INTRA_BANK);
    await look('beneficiary-kvb-form');
    await proceed(page);
    // Going back to edit must bring the form up with the entries still in it, which the next line
    // checks before they are sent again.
    await edit(page);
    await expectFilled(page, INTRA_BANK);
    await proceed(page);
    await look('beneficiary-kvb-confirm');
    await confirmAndActivate(page, bank);
    await look('beneficiary-kvb-summary');
    expect(await keepReceipt(page)).toContain('20000000004321');
    await finishInHub(page, 'Within KVB', 'Cousin');
    expect(await posted(bank, CALL)).toMatchObject([{ type: 'BANK' }]);
  });

  test('adds somebody at another bank, with one tap straight from the IBAN', async ({ page, bank, look }) => {
    await openHub(page);
    await startAdding(page, 'Local');
    // The IBAN is typed in groups and in lower case, yet the form is later expected to hold it
    // plain and in capitals, as in CEDAR.
    await fill(page, {
      'Short Name': LOCAL['Short Name'],
      'Full Name': LOCAL['Full Name'],
      'Account Number': grouped(CEDAR).toLowerCase(),
    });
    // The delay keeps the look-up of the bank running while Proceed is tapped. That one tap must
    // wait for the bank's name and then go on to the confirmation, without a second tap.
    await bank.next(BANK_INFO, { delay: 300 });
    await proceed(page);
    await edit(page);
    await expectFilled(page, LOCAL);
    await expect(input(page, 'Bank')).toHaveValue(/Cedar|الأرز/);
    await look('beneficiary-local-form');
    await proceed(page);
    await look('beneficiary-local-confirm');
    await confirmAndActivate(page, bank);
    await look('beneficiary-local-summary');
    expect(await keepReceipt(page)).toContain(CEDAR);
    await finishInHub(page, 'Local', 'Plumber');
    // Going back to edit cancels the first request at the bank. Only the second is confirmed, so
    // no open request is left behind.
    expect(await asked(bank, ADD)).toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS']);
  });

  test('adds somebody abroad by SWIFT code', async ({ page, bank, look }) => {
    await openHub(page);
    await startAdding(page, 'International');
    await chooseIndia(page);
    await identify(page, 'SWIFT / BIC Code', 'NOSUCHBK');
    await expect(page.locator('zui-text-field')).toContainText(someWords('No Results Found'));
    await look('beneficiary-abroad-unknown');
    // Eight letters in lower case. The form later shows them as LTSVINBBXXX, in capitals and
    // filled up to eleven characters.
    await identify(page, 'SWIFT / BIC Code', 'ltsvinbb');
    await fill(page, { 'Beneficiary Account Number': '0123 0001 0098 7654', 'Beneficiary Short Name': 'Nephew' });
    await press(page, 'Proceed');
    // The full name is still empty, so Proceed has to bring that field into view. The account
    // number has sixteen digits and gets its own error at the same time.
    await expect(input(page, 'Beneficiary Full Name')).toBeInViewport();
    await expect(page.locator('zui-form-field-error').filter({ hasText: '15' })).toBeVisible();
    await look('beneficiary-abroad-errors');
    await fill(page, { ...ACCOUNT, ...PERSON });
    await look('beneficiary-abroad-form');
    await proceed(page);
    await edit(page, 1);
    await expectFilled(page, { 'SWIFT / BIC Code': 'LTSVINBBXXX', 'Bank Name': 'Lotus Valley Bank', ...ACCOUNT, ...PERSON });
    await proceed(page);
    await look('beneficiary-abroad-confirm');
    await confirmAndActivate(page, bank);
    await look('beneficiary-abroad-summary');
    expect(await keepReceipt(page)).toContain('445566778899');
    await finishInHub(page, 'International', 'Nephew');
    // The look-up at index 0 was for the unknown code, so index 1 is the one for the real code. It
    // must go out in capitals although it was typed in lower case.
    expect((await bank.received(`${BENEFICIARIES}/matching_banks`))[1].path).toContain('LTSVINBB');
    // The form was left and sent again without a change, so both bodies must be equal. A field
    // lost on the way back would show up here.
    const [first, second] = await posted(bank, ADD);
    expect(second).toEqual(first);
    expect(await posted(bank, CALL)).toMatchObject([{ type: 'INTL' }]);
  });
});

test('adds somebody abroad by IBAN and by route code, after a failed look-up', async ({ page, bank }) => {
  const abroad = foreignIban(foreignBanks.london, '31926819');
  await openHub(page, 'zaid.free');
  await startAdding(page, 'International');
  await bank.next(`${BENEFICIARIES}/beneficiary_currencies/*`, { status: 400, body: { message: 'No currencies.' } });
  await select(page, 0, /United Kingdom/);
  await expectNotice(page, /No currencies/);
  // After the failed look-up, opening the currency field asks again and this time gets an empty
  // list. The dialog is closed with Escape, and the next opening must ask once more, since an
  // empty answer may not be kept as the final one.
  await bank.next(`${BENEFICIARIES}/beneficiary_currencies/*`, { status: 200, body: [] });
  await page.locator('ravo-select').nth(1).click();
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await select(page, 1, /Euro/);
  // Far more failures than needed, because both Enter and leaving the field can start a look-up.
  // `calm` ends them below.
  await bank.next(`${BENEFICIARIES}/matching_banks`, { status: 500, times: 99 });
  await identify(page, 'Iban', grouped(abroad));
  await expectNotice(page);
  await bank.calm();
  // The IBAN is still in the field after the failure, so Enter alone is enough to repeat the
  // look-up.
  await input(page, 'Iban').press('Enter');
  await fill(page, PERSON);
  await proceed(page);
  await edit(page);
  await expectFilled(page, { Iban: abroad, 'Bank Name': 'Northgate Bank', ...PERSON });
  await proceed(page);
  await confirmAndActivate(page, bank);

  // Back leaves the next form filled. Another country keeps the names, but nothing of the bank or the IBAN.
  await goOn(page, () => back(page));
  await startAdding(page, 'International');
  await expectFilled(page, PERSON);
  await select(page, 0, /United States/);
  await select(page, 1, /dollar/);
  await toggle(page, 'Bank Route Code');
  await identify(page, 'Bank Route Code', foreignBanks.denver.nationalId);
  // The names and addresses have outlived the change of country, while the account number is empty
  // again.
  await expectFilled(page, { 'Bank City': 'Denver', 'Beneficiary Account Number': '', ...PERSON });
  await fill(page, ACCOUNT);
  await proceed(page);
  await confirmAndActivate(page, bank);
  // Two posts by IBAN, because the first form was edited and sent again, then one by the bank
  // chosen through its route code.
  expect((await posted(bank, ADD)).map(({ popupateBankDataType }) => popupateBankDataType)).toEqual(['IBAN', 'IBAN', 'BANK']);
});

test('a local beneficiary is posted only with the bank of the IBAN in the field', async ({ page, bank }) => {
  await openHub(page, 'zaid.free');
  await startAdding(page, 'Local');
  // One changed digit is enough, as the check digits of an IBAN catch it. The form can therefore
  // refuse it by itself, without asking the bank.
  await fill(page, { ...LOCAL, 'Account Number': `${CEDAR.slice(0, -1)}0` });
  await press(page, 'Proceed');
  await expect(page.locator('zui-text-field').first().locator('zui-form-field-error')).toContainText(/IBAN/i);
  expect(await posted(bank, BANK_INFO)).toEqual([]);

  await fill(page, LOCAL);
  await expect(input(page, 'Bank')).toHaveValue('Cedar Bank');
  await input(page, 'Account Number').fill(HARBOUR);
  // The bank's name goes as soon as the IBAN changes, before any new look-up. If it stayed, Cedar
  // Bank could be posted with an IBAN of Harbour Bank.
  await expect(input(page, 'Bank')).toHaveValue('');
  await bank.next(BANK_INFO, { status: 400, body: { message: 'Try later.' } });
  await input(page, 'Account Number').press('Enter');
  await expectNotice(page, /Try later/);
  // A 204 is a success without content. It names no bank, so it has to end in a notice just like a
  // refusal.
  await bank.next(BANK_INFO, { status: 204 });
  // Not by a click: leaving the field asks too. If that answer came first, the click would ask again, or miss the button that has moved.
  await input(page, 'Account Number').press('Enter');
  await expectNotice(page);
  await bank.next(ADD, { status: 400, body: { message: 'Not today.' } });
  // The look-up succeeds this time and the same Enter goes on to post the form. The refusal comes
  // from the post, and the form must keep its entries.
  await input(page, 'Account Number').press('Enter');
  await expectNotice(page, /Not today/);
  await expectFilled(page, { ...LOCAL, 'Account Number': HARBOUR });

  // Two quick taps may create one request only. With the refused one before, that makes the two
  // POST entries expected below.
  await goOn(page, () => tapTwice(button(page, 'Proceed')));
  await expect(boxes(page)).toContainText('Harbour Bank');
  // The answer to the confirmation gets lost, although the bank has recorded it as SUCCESS. The
  // app must still reach the summary, and must not confirm a second time.
  await bank.next(`${ADD}/*`, { method: 'PATCH', fault: 'lost' });
  await confirmAndActivate(page, bank);
  expect(await asked(bank, ADD)).toEqual(['POST', 'POST', 'SUCCESS']);
  expect(await posted(bank, CALL)).toMatchObject([{ type: 'LOCAL' }]);
});

test('an IBAN of this bank is handed over, and the hand-over ends with that flow', async ({ page }) => {
  await openHub(page);
  await startAdding(page, 'Local');
  await fill(page, { 'Account Number': OWN, 'Short Name': 'Cousin' });
  // The IBAN belongs to this bank, so the local form can't be sent. The button below leads to the
  // right form and takes the account number and short name along.
  await expect(button(page, 'Proceed')).toBeDisabled();
  await goBy(page, 'Add KVB Beneficiaries');
  await expectFilled(page, INTRA_BANK);

  // Going to the settings leaves the flow. The handed-over entries must not wait there for the
  // next beneficiary, so the form is expected to be empty afterwards.
  await openSetting(page, 'common.language_settings');
  await page.waitForURL(/language-main/);
  await goOn(page, () => back(page));
  await open(page, 'Transfers', 'Beneficiary Management');
  await startAdding(page, 'Within KVB');
  await expectFilled(page, { 'Account Number': '', 'Short Name': '' });
});

for (const [within, entries] of [
  ['transfer', ['Within KVB']],
  ['standing order', ['Standing Orders', 'Within KVB']],
] as const)
  test(`somebody added from within a ${within} can be chosen there at once`, async ({ page, bank }) => {
    await signIn(page, 'zaid.free');
    await open(page, 'Transfers', ...entries);
    await goBy(page, 'Add New Beneficiary');
    await fill(page, INTRA_BANK);
    await proceed(page);
    await confirmAndActivate(page, bank);
    // Leads back to the list where the adding began. The new tile must be there without starting
    // the transfer anew, and a tap on it must go on to the choice of the account.
    await goOn(page, () => back(page));
    await tile(page, 'Cousin').click();
    await expect(page).toHaveURL(/-from$/);
  });

test('a confirmation that the bank answers with a call leads to the receipt', async ({ page, bank }) => {
  await openHub(page, 'zaid.free');
  await startAdding(page, 'Within KVB');
  await fill(page, INTRA_BANK);
  await proceed(page);
  // Rewrites the bank's answer to the confirmation: still pending, with validation by a call. The
  // customer must see the summary all the same.
  await bank.next(`${ADD}/*`, { method: 'PATCH', change: { state: 'PENDING', validationType: 'IVR' } });
  await confirm(page, bank);
  await expect(page).toHaveURL(/beneficiaryAddSummary/);
});

test('a refused cancellation ends a local add, and keeps the customer on the confirmation of one abroad', async ({ page, bank }) => {
  // The refusal is queued after `proceed` and before leaving, so that it meets the PATCH that
  // cancels the request and not an earlier step.
  const refuse = async (leave: () => Promise<unknown>) => {
    await proceed(page);
    await bank.next(`${ADD}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
    await leave();
    await expectNotice(page, /Not now/);
  };
  await openHub(page, 'zaid.free');
  await startAdding(page, 'Local');
  await fill(page, LOCAL);
  await refuse(() => edit(page));
  // A new add can be started right away, which shows that the local flow was left for the hub in
  // spite of the refusal.
  await startAdding(page, 'International');
  await chooseIndia(page);
  await identify(page, 'SWIFT / BIC Code', 'LTSVINBBDEL');
  await fill(page, { ...ACCOUNT, ...PERSON });
  await refuse(() => press(page, 'Cancel'));
  // The details of the branch are still on the page, so the customer has stayed on the
  // confirmation.
  await expect(boxes(page)).toContainText('New Delhi');

  // The refused local add could have left its entries behind. Another customer who signs in on the
  // same page must find an empty form.
  await logOut(page);
  await openHub(page);
  await startAdding(page, 'Local');
  await expectFilled(page, { 'Account Number': '', 'Short Name': '', Bank: '' });
});
