/*
 * Walks customers through viewing and updating their personal record, from the overview over
 * several forms to a confirmation in a separate Nafath window. The bank fixture is told to fail,
 * lose or alter single answers, and the tests then check the page, the order of requests or the
 * data sent. Forms are prefilled from the stored record, so the helpers wait for loaded answers
 * before they go on. Changes live in the running flow only, until the bank has accepted the
 * confirmation.
 */
import { type Page } from '@playwright/test';
import type { Json } from '../../bank/server/contract.ts';
import {
  asked,
  back,
  boxes,
  button,
  byFooter,
  choose,
  codeField,
  downloadReceipt,
  dropdown,
  expectNotice,
  finish,
  giveCode,
  goBy,
  goOn,
  lastPosted,
  note,
  notices,
  openSetting,
  press,
  signIn,
  tapTwice,
  tryAgain,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';
import { bin, expectText, openSheet, start, toggle } from './steps.ts';

/**
 * Everything the flow asks of the bank about the record lies below this path: the data, the checks
 * of mobile number and risk, and the confirmation.
 */
const KYC = '/private/v1/customer/kyc/updateCustomerKYCinfo';
const INFORMATION = ['My Information'] as const;
const INCOMES = 'Additional Income Source';

const record = (page: Page) => page.locator('ravo-customer-record');
/** Once the bank has answered what a step asked for. */
const idle = (page: Page) => expect(page.locator('zui-loader-full')).toHaveCount(0);

/**
 * A form can be on the page before its answers are. `waitsFor` is for steps whose prefilled values
 * matter; without it, only the loader has to be gone.
 */
async function proceed(page: Page, waitsFor?: string) {
  if (waitsFor) await expect(page.locator('zui-form')).toContainText(new RegExp(waitsFor));
  await idle(page);
  await goBy(page, 'Proceed');
}

/** A Saudi's way from the first form to the confirmation, with nothing changed. */
async function clickThrough(page: Page) {
  // Each lookahead searches the whole text from the same point, so the values may stand in any
  // order but must all be there.
  await proceed(page, '(?=.*Own home)(?=.*Married)(?=.*Bachelor)(?=.*Engineer)');
  await proceed(page, '(?=.*Salary)(?=.*Letter)(?=.*15,001)(?=.*Bank transfer)(?=.*Rent)(?=.*2,001)');
  await proceed(page);
}

async function atNafath(page: Page, opens: () => Promise<unknown>, does: 'approve' | 'refuse' | 'close') {
  // The wait for the popup starts together with the action that opens it. If it started
  // afterwards, a window that opens quickly would be missed.
  const [window] = await Promise.all([page.waitForEvent('popup'), opens()]);
  await window.waitForLoadState();
  // For 'close' the pattern is computed but plays no part, as no link is clicked then.
  const name = does === 'approve' ? /Approve|موافقة/ : /Refuse|رفض/;
  // The app closes the window with the result, perhaps before the click has returned.
  await goOn(page, () => (does === 'close' ? window.close() : window.getByRole('link', { name }).dispatchEvent('click')));
}
const confirmAtNafath = (page: Page, does: 'approve' | 'refuse' | 'close') => atNafath(page, () => press(page, 'Confirm'), does);

async function addCountry(page: Page, country: RegExp, taxId: string) {
  await choose(page, 'Country', country);
  await page.locator('#taxId').fill(taxId);
  await press(page, 'Add');
}

inBothLanguages(() => {
  test('a customer with an Iqama updates countries, incomes and address, and finds them in the overview', async ({ page, bank, look }) => {
    // Set before the start, because the overview asks for the countries as it opens. The failure
    // must leave a way to try again that then loads the record.
    await bank.next('/private/v1/fatca_countries', { status: 500 });
    await start(page, INFORMATION, 'maria.iqama');
    await expectNotice(page);
    await tryAgain(page);
    await expect(record(page)).toContainText(/(Philippines|الفلبين).*482915736.*(Riyadh|الرياض).*Manila/);
    await look('settings-information');
    await goBy(page, 'Update Information');

    await choose(page, 'Marital Status', /Single|أعزب/);
    // Left incomplete on purpose. It has to survive the detour through the country form, and then
    // keep Proceed from leaving the step, where it is corrected.
    await page.locator('#email').fill('maria@');
    await goBy(page, 'Add Country');
    await openSheet(page, 'Country');
    await expect(page.getByRole('listbox').getByText(/^\s*(B|ب)\s*$/)).toBeVisible();
    await look('settings-information-countries');
    await page.keyboard.press('Escape');
    // The Philippines are already on the record, as the overview showed, so the form must refuse
    // them whatever tax number is given.
    await addCountry(page, /Philippines|الفلبين/, '77');
    await expectText(page.locator('zui-form'), 'Country already added');
    await look('settings-information-add-country');
    await addCountry(page, /Canada|كندا/, '123456789012');
    // The twelve digits are still in the field, so the country has not been taken over. The next
    // line adds the same country with 77, and this is the number that the record shows in the end.
    await expect(page.locator('#taxId')).toHaveValue('123456789012');
    await goOn(page, () => addCountry(page, /Canada|كندا/, '77'));
    await expect(page.locator('#email')).toHaveValue('maria@');
    await press(page, 'Proceed');
    await page.locator('#email').fill('maria@home.example');
    await look('settings-information-personal');
    await bin(page, /Canada|كندا/).scrollIntoViewIfNeeded();
    await look('settings-information-tax');
    await proceed(page);

    await openSheet(page, INCOMES);
    // The ticks count only once the sheet is confirmed, which happens below; cancelling the sheet
    // drops them.
    for (const income of [/Bonus|مكافأة/, /Overtime|ساعات/]) await toggle(page.getByRole('checkbox', { name: income }));
    await look('settings-information-incomes');
    await press(page, 'Confirm');
    // This question belongs to the additional incomes and is shown only when at least one of them
    // has been confirmed.
    await choose(page, 'Additional Income Information', /0 - 2,000/);
    await look('settings-information-financial');
    await proceed(page);
    await page.locator('#city').fill('Cebu');
    await look('settings-information-home');
    await proceed(page);
    await expect(boxes(page)).toContainText(/(Riyadh Region|منطقة الرياض).*(Al Kharj|الخرج)/);
    await look('settings-information-work');
    await proceed(page);
    await codeField(page).waitFor();
    await look('settings-information-code');
    // This customer gives a code first, and it is the code that opens the Nafath window. For the
    // Saudi customer below, Confirm opens it directly.
    await atNafath(page, () => giveCode(page, bank), 'approve');

    // Follows the order of the record: marital status, email, the added country with its number,
    // the city, the two incomes. It is used again after the setting is reopened, to show that the
    // bank has kept the update and not just the success page.
    const updated = /(Single|أعزب).*maria@home\.example.*(Canada|كندا)\s*77.*Cebu.*(Bonus, Overtime|مكافأة، ساعات إضافية)/;
    await expect(record(page)).toContainText(updated);
    await look('settings-information-success');
    // What is no document isn't kept.
    await bank.next(`${KYC}/*`, { status: 200, body: { message: 'Gone' } });
    await page.locator('.zui-icon-filePdf').click();
    await expectNotice(page);
    await downloadReceipt(page);
    expect(await downloadReceipt(page)).toContain('maria@home.example');
    // Three downloads make two requests: the first brought no document, the second fetched it, and
    // the third was served from what the page had kept.
    expect((await bank.received()).filter(({ path }) => path.endsWith('/pdf'))).toHaveLength(2);
    expect(await asked(bank, KYC)).toEqual(['POST', 'SUCCESS']);
    await finish(page);
    await openSetting(page, 'My Information');
    await expect(record(page)).toContainText(updated);
  });

  test('each error page says why, and ends the flow', async ({ page, look }) => {
    // Each customer meets another obstacle, so the test logs out in between and starts again from
    // the login.
    await start(page, INFORMATION, 'hadi.unverified');
    await goBy(page, 'Update Information');
    await expectText(note(page), 'We could not verify your mobile number.');
    await look('settings-information-customer-care');
    await logOut(page);

    await start(page, INFORMATION, 'reem.expired');
    await goBy(page, 'Update Information');
    await expect(note(page)).toContainText(/Your ID has expired|انتهت صلاحية هويتك/);
    await expect(button(page, 'Sendora Centres Locator')).toBeVisible();
    // The reason stands on the page itself and must not be told a second time as a notice.
    await expect(notices(page)).toHaveCount(0);
    await look('settings-information-error');
    await logOut(page);

    await start(page, INFORMATION);
    await goBy(page, 'Update Information');
    // The occupation is what makes the bank stop the update, and Proceed on this first form
    // already leads to the error page.
    await choose(page, 'Occupation', /Gold dealer|تاجر ذهب/);
    await proceed(page);
    await expectText(note(page), 'Please visit a branch to update your information');
    await look('settings-information-high-risk');
    await finish(page);
    await expect(page).toHaveURL(/private\/dashboard/);
  });
});

test('an update that a Saudi clicks through changes no answer, also when its confirmation is lost', async ({ page, bank }) => {
  await start(page, INFORMATION, 'zaid.free');
  await expect(record(page)).toContainText(/Riyadh.*Source\s*Rent\s*Additional/);
  // Taken only after the pattern above has matched, when the record is complete. The same text is
  // expected at the end, so an answer that the forms drop or reorder would show.
  const before = await record(page).innerText();
  await goBy(page, 'Update Information');
  await clickThrough(page);
  // The bank's answer never reaches the page, yet the flow has to end on the success page with the
  // record shown.
  await bank.next(`${KYC}/*`, { method: 'PATCH', fault: 'lost' });
  bank.allow(/FINISHED/);
  await atNafath(page, () => tapTwice(button(page, 'Confirm')), 'approve');
  await expect(record(page)).toContainText('Rent, Additional work');
  // Two taps on Confirm must ask for the Nafath address once, or the customer would face two
  // windows.
  expect(await bank.received('/public/v1/nafath/location')).toHaveLength(1);
  await finish(page);
  await openSetting(page, 'My Information');
  await expect(record(page)).toHaveText(before, { useInnerText: true });
});

test('the outcomes of Nafath lead three ways, and a failed confirmation a fourth', async ({ page, bank, look }) => {
  await start(page, INFORMATION, 'zaid.free');
  await goBy(page, 'Update Information');
  await page.locator('#email').fill('zaid@other.example');
  await clickThrough(page);
  // First of two failures before any window is open: the address can't be had. The page stays on
  // the confirmation, so Confirm can be pressed again.
  await bank.next('/public/v1/nafath/location', { status: 500 });
  await press(page, 'Confirm');
  await expectNotice(page);
  // Second failure: the browser opens no window. The replacement puts the real `window.open` back
  // and returns null, as a browser does when it blocks a popup, so only the next call is affected.
  await page.evaluate(() => {
    const { open } = window;
    window.open = () => ((window.open = open), null);
  });
  await press(page, 'Confirm');
  await expectNotice(page);

  // Closing the window without a decision cancels the update and leads back to the last form, from
  // where Proceed posts it anew.
  await confirmAtNafath(page, 'close');
  await expect(page).toHaveURL(/educationWork/);
  await proceed(page);
  // Approved at Nafath but refused by the bank: the customer is back on the last form too, this
  // time with the bank's own words.
  await bank.next(`${KYC}/*`, { method: 'PATCH', status: 400, body: { message: 'Not today.' } });
  await confirmAtNafath(page, 'approve');
  await expect(page).toHaveURL(/educationWork/);
  await expectNotice(page, 'Not today.');

  await proceed(page);
  await confirmAtNafath(page, 'refuse');
  await expect(notices(page)).toHaveCount(0);
  await look('settings-information-nafath-error');
  // A refusal at Nafath leads to an error page. Its way out first cancels at the bank, so when
  // that fails the page stays, and the second attempt leads on.
  await bank.next(`${KYC}/*`, { method: 'PATCH', status: 400 });
  await press(page, 'common.try_again');
  await expectNotice(page);
  await goBy(page, 'common.try_again');
  // The flow starts over from the stored record, so the address typed at the beginning is gone.
  await expect(page.locator('#email')).toHaveValue('zaid.free@mail.example');
  // Read in pairs and threes: closing gives POST, CANCELLED; the refused confirmation gives POST,
  // SUCCESS, CANCELLED; the refusal at Nafath gives POST and two CANCELLED, the first of them
  // answered with 400.
  await expect
    .poll(() => asked(bank, KYC))
    .toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS', 'CANCELLED', 'POST', 'CANCELLED', 'CANCELLED']);
});

test('what is sent follows the confirmed ticks and the answers that are shown', async ({ page, bank }) => {
  await start(page, INFORMATION, 'maria.iqama');
  await goBy(page, 'Update Information');
  await bin(page, /Philippines/).click();
  await idle(page);
  await press(page, 'Proceed');
  await expectNotice(page, 'You must add at least one country');
  // Leaving the flow drops the removal, so the country is there again when the flow is reopened.
  await goOn(page, () => back(page));
  await goBy(page, 'Update Information');
  await expect(bin(page, /Philippines/)).toBeVisible();
  await choose(page, 'Are you a tax resident?', /Refused/);
  await choose(page, 'private.settings.my_information.immigrant_visa_field', /Yes/);
  // The field is shown after Yes and hidden again by No. What was typed in between must not be
  // sent, so null is expected below.
  await page.locator('#statePermanentResidency').fill('Ontario');
  await choose(page, 'private.settings.my_information.immigrant_visa_field', /No/);
  await choose(page, 'Occupation', /Engineer/);
  await proceed(page);

  await openSheet(page, INCOMES);
  // Ticked and then cancelled: Bonus must go out as N, and the question about additional incomes
  // must not appear.
  await page.getByRole('checkbox', { name: 'Bonus' }).locator('xpath=ancestor::zui-checkbox-field').click();
  await press(page, 'Cancel');
  await press(page, 'Proceed');
  await expect(dropdown(page, 'Main Revenue Information')).toContainText(someWords('Required'));
  await expect(page.getByText(words('Additional Income Information'))).toHaveCount(0);
  await choose(page, 'Main Revenue Information', /5,001 - 15,000/);
  // The number of forms left doesn't matter here; the loop ends on the step that asks for the
  // code.
  while (!page.url().endsWith('otp')) await proceed(page);

  // The last POST carries the whole record. Refusing to name a tax residence also empties the
  // country that is still on file.
  const { factDetails, financialDetails }: Json = await lastPosted(bank, KYC);
  expect(factDetails).toMatchObject({ taxResident: 'I_REFUSE_TO_DISCLOSE', country1: '', statePermanentResidency: null });
  expect(financialDetails).toMatchObject({ none: 'Y', mainRevenueInfo: '9', additionalIncomeSource: { bonus: 'N', incomeInfo: 'None' } });

  // Another customer signs in on the same page, without a reload by the test. Nothing of the
  // previous record may show, neither the email nor the section for a home address abroad.
  await logOut(page);
  await signIn(page, 'zaid.free');
  await openSetting(page, 'My Information');
  await expect(record(page)).toContainText('zaid.free@mail.example');
  await expect(record(page)).not.toContainText('Home Country Address');
});

test('a record that lacks its parts still stands, one that fails has a page of its own, and so has a refused check', async ({
  page,
  bank,
}) => {
  // Nearly all parts are missing from this answer. The form has to open with empty fields instead
  // of failing on them.
  await bank.next(`${KYC}/data`, { status: 200, body: { financialDetails: { none: 'Y' } } });
  await start(page, INFORMATION);
  await goBy(page, 'Update Information');
  await idle(page);
  // Scrolls to the end first, so that the first empty field is out of view. Proceed then has to
  // bring it back, or the customer would see no reason for staying.
  await page.locator('ravo-select').last().scrollIntoViewIfNeeded();
  await press(page, 'Proceed');
  await expect(dropdown(page, 'Residency').first()).toContainText('Required');
  await expect(dropdown(page, 'Residency').first()).toBeInViewport();

  // Three kinds of message: a code that gets a sentence of its own, a text key that is translated,
  // and plain text that is shown letter by letter, including what looks like markup.
  for (const [message, shown] of [
    ['ERROR_FULL_NAME_NOT_FOUND', 'We could not proceed with your request'],
    ['common.no_results_found', 'No results found'],
    ['<b>Closed</b>', '<b>Closed</b>'],
  ]) {
    await byFooter(page, 'Home');
    await bank.next(`${KYC}/data`, { status: 400, body: { message } });
    await openSetting(page, 'My Information');
    await expect(note(page)).toContainText(shown, { ignoreCase: true });
    await expect(notices(page)).toHaveCount(0);
  }

  await byFooter(page, 'Home');
  await openSetting(page, 'My Information');
  // The request succeeds and only the body says no, which has to lead to the error page all the
  // same.
  await bank.next(`${KYC}/validateMobileNumber`, { status: 200, body: 'N' });
  await goBy(page, 'Update Information');
  await expect(note(page)).toContainText('We could not verify your mobile number.');
  await byFooter(page, 'Home');
  await openSetting(page, 'My Information');
  await goBy(page, 'Update Information');
  await idle(page);
  // An answer that breaks off says nothing about the risk, so the customer gets a notice and can
  // try again. The 400 further down is the bank's refusal and leads to the page for high risk.
  await bank.next(`${KYC}/check_high_risk`, { fault: 'cut' });
  await press(page, 'Proceed');
  await expectNotice(page);
  await bank.next(`${KYC}/check_high_risk`, { status: 400 });
  await proceed(page);
  await expect(page).toHaveURL(/highRiskError/);
});
