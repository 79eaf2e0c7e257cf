/*
 * Drives the opening of an account from the registration page to a signed-in dashboard, and the
 * ways that leave this path: refusals, failed requests, wrong codes and repeated sending. Small
 * helpers each fill one step and the tests chain them, so a helper expects its own step to be on
 * screen already. The wait for Nafath is shortened by moving the page clock, which has to be
 * installed before the app loads. The bank fixture is told beforehand how to answer a coming
 * request, and the requests it has received are read afterwards to check what the app sent.
 */
import { type Page } from '@playwright/test';
import {
  back,
  button,
  choose,
  closeNotices,
  codeField,
  expectNotice,
  finish,
  giveCode,
  goBy,
  goOn,
  notices,
  openSetting,
  posted,
  press,
  proceed,
  takeCall,
  tap,
} from '../support/customer.ts';
import { needsBuild } from '../support/fresh-build.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';
import { at, fillById, giveId, NEW_PASSWORD, signInWith, start, toRegistration, withCode } from './enrolment.ts';

needsBuild('trial');

const OPENING = '/public/v1/online_account_opening';
const NAFATH = '/public/v1/nafath-biometrics';
const SAUDI = '1200000001';

/**
 * A strict locator fails on two matches; taking the last one keeps the checks working while more
 * than one onboarding page is in the DOM.
 */
const shown = (page: Page) => page.locator('ravo-onboarding-page').last();
const close = (page: Page) => tap(page, '#right-action .zui-icon');
const box = (page: Page, name: string) => page.locator(`input#${name}`);
/**
 * Toggles instead of setting: a second call for the same box undoes the first, which the newcomer
 * test relies on.
 */
const tick = (page: Page, name: string) => box(page, name).press('Space');
const createCredentials = (page: Page) => goBy(page, 'Create Credentials');

async function toNafath(page: Page, id: string) {
  // A fresh page is still at about:blank and needs the clock and the app. A later call on the same
  // page skips this, so the next applicant meets the app as the last one left it, without a
  // reload.
  if (page.url() === 'about:blank') await start(page);
  await toRegistration(page);
  await giveId(page, id);
  await press(page, 'Open New Account');
  await page.locator('.number').waitFor();
}

/** Moves the clock from one poll to the next, until Nafath has had its say. */
async function awaitNafath(page: Page, hasAnswered: () => Promise<unknown>) {
  // Each try jumps 5 seconds ahead, checks, and pauses 50 ms of real time before the next. The
  // check has to bring a short timeout of its own, 700 ms with the callers here, because a long
  // one would hold up the next jump.
  await expect(async () => {
    await page.clock.fastForward(5000);
    await hasAnswered();
  }).toPass({ intervals: [50] });
}
/**
 * The step is what the address ends on after a hyphen. The default waits for -personalDetails; a
 * refusal is awaited by naming its step, such as minor.
 */
const passNafath = (page: Page, step = 'personalDetails') =>
  awaitNafath(page, () => expect(page).toHaveURL(new RegExp(`-${step}$`), { timeout: 700 }));

async function personalDetails(page: Page) {
  // The keys have to match the ids of the inputs letter for letter, or fill waits for an input
  // that is not there.
  await fillById(page, {
    placeOfBirth: 'Riyadh',
    familiyNameArabic: 'سعد علي',
    additionalTypeOfRelationship: 'Brother',
    mobileNumber: '+966 55 500 0111',
  });
  // Options are given as a pattern with both languages, since tests run by inBothLanguages use
  // this helper too.
  await choose(page, 'Educational Level', /Diploma|دبلوم/);
}

async function income(page: Page) {
  await choose(page, 'Source of Income', /Salary|راتب/);
  await choose(page, 'Monthly Income Method', /Cash|نقداً/);
}

async function totals(page: Page) {
  await choose(page, 'Expected Monthly Cash Deposits', '2,001 - 5,000');
  // The word boundary keeps the 0 from matching as the last digit of a longer number.
  await choose(page, 'Expected Monthly Cash Withdrawals', /\b0 - 2,000/);
}

/**
 * Fills the step without sending it, so a test can still overwrite a field, as the one that tries
 * the taken name amina.all does.
 */
const login = (page: Page, mobileNumber = '+966 55 500 0222') =>
  fillById(page, { userName: 'new.comer', password: NEW_PASSWORD, confirmPassword: NEW_PASSWORD, mobileNumber });

/** As a pensioner, who has least to fill in. */
async function toCreateLogin(page: Page) {
  // Ends on the login step with nothing typed there. No home country is filled in on this path,
  // unlike on the one with an Iqama, so personal details lead straight to the employment.
  await toNafath(page, SAUDI);
  await passNafath(page);
  await personalDetails(page);
  await proceed(page);
  await choose(page, 'Employers Status', 'Retired');
  await choose(page, 'Occupation', 'Pensioner');
  await income(page);
  await proceed(page);
  await totals(page);
  await createCredentials(page);
}

/**
 * The functions that the trial page offers on window. The browser's own Window type does not know
 * them, hence the casts through unknown.
 */
interface Trial {
  openProducts(): Promise<unknown>;
  sendEvent(name: string): void;
}
/** Nothing in the app leads to the products. */
async function startPlainly(page: Page) {
  // Without this wait, evaluate could call the function before the page's script has set it, and
  // throw.
  await page.waitForFunction(() => 'openProducts' in window);
  await page.evaluate(() => (window as unknown as Trial).openProducts());
}

inBothLanguages(() => {
  test('a newcomer with an Iqama opens an account, looks back at every step, and signs in', async ({ page, bank, look }) => {
    await toNafath(page, '2200000002');
    await expect(button(page, 'Start Again')).toBeDisabled();
    await look('open-nafath');
    await passNafath(page);
    await look('open-personal');
    await personalDetails(page);
    // The address opens on the same page as the personal details, so this press is checked by the
    // unit number coming into view, and one proceed below sends both parts.
    await press(page, 'Proceed');
    await expect(page.locator('input#unitNumber')).toBeInViewport();
    await expect(page.locator('input#streetName')).toBeDisabled();
    await look('open-address');
    await fillById(page, { unitNumber: '4', postalCode: '12333', additionalNumber: '0555000333' });
    await proceed(page);

    await choose(page, 'Country', /Pakistan|باكستان/);
    await fillById(page, { homeCountryCity: 'Lahore', homeCountryStreetName: 'Mall Road', homeCountryPostalCode: '54000' });
    await fillById(page, { homeCountryPOBox: '123456', homeCountryUnitNumber: '0012', homeCountryPhoneNumber: '3001234567' });
    // Six digits in the PO box hold the step back: after the press the field is still there with
    // its 123456. With the five digits below, proceed gets through.
    await press(page, 'Proceed');
    await expect(box(page, 'homeCountryPOBox')).toHaveValue('123456');
    await look('open-home-country');
    await fillById(page, { homeCountryPOBox: '12345' });
    await proceed(page);

    // Anchored at both ends, so that an option which merely contains the word is not taken.
    await choose(page, 'Employers Status', /^\s*(Employed|موظف)\s*$/);
    await fillById(page, { employerName: 'Trading Company', jobTitle: 'Driver' });
    // The date is whatever the picker offers when Done is pressed, which is why the request is
    // later checked for the form of a date and not for a fixed day.
    await page.locator('input#dateOfJoining').click();
    await page.locator('.zui-picker__done').click();
    await income(page);
    // No step above picks an amount; the range has to appear by itself.
    await expect(shown(page)).toContainText('0 - 2,000');
    await look('open-occupation');
    await proceed(page);

    await totals(page);
    // A tick here blocks the way on. The second tick below takes it back, or createCredentials
    // would meet a disabled button.
    await tick(page, 'politicallyIdentifiedPerson');
    await expect(button(page, 'Create Credentials')).toBeDisabled();
    await look('open-purpose');
    await tick(page, 'politicallyIdentifiedPerson');
    // This box starts ticked, so one press clears it; the request must then carry false.
    await tick(page, 'allowedToReceivePromotions');
    await tick(page, 'personWithDisability');
    await fillById(page, { typeOfDisability: 'Hearing' });
    await createCredentials(page);

    await login(page);
    await fillById(page, { email: 'new@mail.example' });
    await expectNotice(page, 'This User ID can be selected');
    await look('open-login');
    await proceed(page);
    await codeField(page).waitFor();
    await look('open-code');

    // Walks back from the code, one step for each id: login, purpose, occupation, home country,
    // personal details. The order of the ids is therefore the order of the steps reversed, and an
    // answer lost on the way shows as an empty input.
    for (const id of ['userName', 'typeOfDisability', 'dateOfJoining', 'homeCountryCity', 'mobileNumber']) {
      await goOn(page, () => back(page));
      await expect(page.locator(`input#${id}`)).not.toHaveValue('');
    }
    // Goes forward over the same steps, recognising each by what its list shows. The address needs
    // no round of its own, as it shares the page with the personal details.
    for (const select of ['Diploma|دبلوم', 'Pakistan|باكستان', '0 - 2,000']) {
      await expect(shown(page)).toContainText(new RegExp(select));
      await proceed(page);
    }
    await expect(box(page, 'allowedToReceivePromotions')).not.toBeChecked();
    // Clearing the box has to drop the text that came with it: Hearing was typed before, yet the
    // request must carry typeOfDisability null.
    await tick(page, 'personWithDisability');
    await expect(shown(page)).toContainText('2,001 - 5,000');
    await createCredentials(page);
    await proceed(page);
    await goOn(page, () => giveCode(page, bank));
    await page.locator('app-ivr-verification').waitFor();
    await look('open-call');
    await goOn(page, () => takeCall(page));
    await expect(shown(page)).toContainText('SA3999000078000020000001');
    await look('open-success');
    // Two numbers are at work. The one from the personal details, +966 55 500 0111, is sent as
    // additionalMobileNumber 0555000111, while the one from the login step, +966 55 500 0222,
    // becomes mobileNumber 966555000222. Mixing them up would send the code to the wrong phone.
    expect(await posted(bank, OPENING)).toMatchObject([
      {
        ...{ idType: '0002', homeCountry: 'PK', occupation: '57', primaryIncomeAmount: '7', accountOpeningReason: '15' },
        ...{ mobileNumber: '966555000222', additionalMobileNumber: '0555000111', tahaqoqVerificationFlag: 'Y' },
        ...{ allowedToReceivePromotions: false, theRealBeneficiaryOfTheAccount: true, typeOfDisability: null },
        dateOfJoining: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
      },
    ]);
    // The occupation step, which asks for the risk, was sent twice: at first and after walking
    // back. Unchanged answers must not ask the bank again.
    expect(await posted(bank, `${OPENING}/risk`)).toHaveLength(1);

    await press(page, 'Take me to Login');
    await signInWith(page, bank, 'new.comer');
    await expect(page.locator('ravo-private')).toContainText(/Imran|عمران/i);
    // Balance and account number stand next to each other in the text without a space, so 0.00 SAR
    // runs straight into SA39.
    await expect(page.locator('ravo-dashboard-view')).toContainText('0.00 SARSA3999000078000020000001');
    await openSetting(page, 'My Information');
    await expect(page.locator('ravo-customer-record')).toContainText('new@mail.example');
  });

  test('the products lead each person to their own way', async ({ page, look }) => {
    // Begins at the products again, so a call can follow whatever page the person before was led
    // to.
    const giveIqama = async (iqama: string) => {
      await startPlainly(page);
      await tap(page, page.getByText(someWords('Sendora E-Wallet')));
      await fillById(page, { iqama });
      await proceed(page);
    };
    await start(page, '/trial/#newcomer');
    await startPlainly(page);
    await look('open-products');
    await tap(page, page.getByText(someWords('House Labour')));
    await look('open-visit-centre');
    await close(page);

    await giveIqama('2234567890');
    await look('open-terms');
    // Going back from the terms must keep the number, so that the next proceed works without
    // typing it again.
    await goOn(page, () => back(page));
    await expect(page.locator('input#iqama')).toHaveValue('2234567890');
    await look('open-iqama');
    await proceed(page);
    await page.getByText(someWords('Tax resident in any other country')).click();
    await proceed(page);
    await at(page, 'anotherCountry');
    await close(page);

    await giveIqama('1200000015');
    await at(page, 'currentAccountOpening');
    await close(page);
    await giveIqama('1000000001');
    await look('open-has-credentials');
    await press(page, 'Reset Credentials');
    await at(page, 'forgotUserPassword');
    await giveIqama('1100000001');
    await at(page, 'registrationAtmIvr');

    await giveIqama('2200000007');
    // The proceed inside giveIqama leads to the terms; this one accepts them and goes on to
    // Nafath.
    await proceed(page);
    await passNafath(page, 'restrictedError');
    await look('open-restricted');
    await close(page);

    await toRegistration(page);
    // The event is sent by hand, and goOn is wrapped around it because here the change of page
    // comes from a script instead of a tap.
    await goOn(page, () => page.evaluate(() => (window as unknown as Trial).sendEvent('registrationSme')));
    await look('register-corporate');
    await press(page, 'Cancel');
    await at(page, 'login');
  });
});

test('the e-wallet leads to a centre while the bank opens none online', async ({ page, bank }) => {
  await bank.inform({ sndOnboardingEnabled: false });
  await start(page, '/trial/#newcomer');
  await startPlainly(page);
  // This test runs outside inBothLanguages, so the English text is matched as it stands.
  await tap(page, page.getByText('Sendora E-Wallet'));
  await at(page, 'eWalletDisabled');
  await expect(button(page, 'Sendora Centres Locator')).toBeVisible();
});

test('a Saudi gets past a risky occupation, failed lists and each failed mobile check to one account', async ({ page, bank, look }) => {
  // One answer for the educational levels is cut off. By the time personalDetails chooses Diploma
  // the list must have been fetched again, or there is nothing to choose.
  await bank.next('/public/v2/academic_qualifications', { fault: 'cut' });
  await toNafath(page, SAUDI);
  await passNafath(page);
  await expectNotice(page);
  await press(page, 'Proceed');
  await personalDetails(page);
  await proceed(page);

  await choose(page, 'Employers Status', 'Self-employed');
  await expect(shown(page)).toContainText('30,001 - 100,000');
  // Changing the status has to clear what the former one brought: 30,001 - 100,000 came with
  // Self-employed and may not stay for a pensioner.
  await choose(page, 'Employers Status', 'Retired');
  await expect(shown(page)).not.toContainText('30,001');
  await choose(page, 'Occupation', 'Pensioner');
  await income(page);
  // This answer holds for one request. The refusal keeps the applicant on the step, and the
  // proceed after it asks again and passes.
  await bank.next(`${OPENING}/risk`, { status: 400, body: { message: 'Too risky.' } });
  await press(page, 'Proceed');
  await expectNotice(page, /Too risky/);
  await proceed(page);
  await totals(page);
  await createCredentials(page);

  // Three numbers show three ends of the mobile check. 500003004 leads to a page that offers
  // another number, 500000999 stays on the code step with a notice and an emptied field, and
  // 500000500 leads to tahqoqError, where the application can be tried again.
  await login(page, '500003004');
  await fillById(page, { userName: 'amina.all' });
  await press(page, 'Proceed');
  await expectNotice(page, 'public.onboarding.login.notifications.error_user_is_taken');
  await fillById(page, { userName: 'new.comer' });
  await withCode(page, bank, () => proceed(page));
  await at(page, 'tahqoqMobileError');
  await look('open-mobile-refused');
  await goBy(page, 'Use Another Mobile Number');
  await fillById(page, { mobileNumber: '500000999' });
  await withCode(page, bank, () => proceed(page));
  await expectNotice(page, 'public.onboarding.tahqoq.mobile_error_sub_title');
  await expect(codeField(page)).toHaveValue('');
  await goOn(page, () => back(page));
  await fillById(page, { mobileNumber: '500000500' });
  await withCode(page, bank, () => proceed(page));
  await at(page, 'tahqoqError');

  await bank.next(OPENING, { status: 400, body: { message: 'Application refused.' } });
  await press(page, 'Try again');
  await expectNotice(page, /Application refused/);
  // With the answer lost, the app can't know whether the bank has made the account. It has to say
  // that one may exist instead of reporting a plain refusal as above.
  await bank.next('/auth/v1/depositAccountCreation', { fault: 'lost' });
  await press(page, 'Try again');
  await expect(shown(page)).toContainText(someWords('public.onboarding.account_may_exist'));
  await look('open-account-unknown');
  await bank.next('/auth/v1/common/generateIVR', { fault: 'cut' });
  await goBy(page, 'Try again');
  await expectNotice(page);
  await press(page, 'components.ivr_verification.call_again');
  await page.locator('app-ivr-verification').waitFor();
  await goOn(page, () => back(page));
  // From now on the number belongs to an account that may exist, so it is shown as text, and the
  // inputs for mobile number and email are gone.
  await expect(shown(page)).toContainText('500 000 500');
  await expect(page.locator('input#mobileNumber, input#email')).toHaveCount(0);
  await look('open-login-of-account');
  // Back now returns to the call and not to an earlier step, so this walk can't reopen the
  // application.
  await goOn(page, () => back(page));
  await at(page, 'callback');
  await goOn(page, () => back(page));
  await press(page, 'Proceed');
  await at(page, 'callback');
  await goOn(page, () => takeCall(page));
  await expect(shown(page)).toContainText('new.comer');
  // Two in all: the request whose answer was lost and one repeat. Moving between login and call in
  // the meantime must add none.
  expect(await posted(bank, '/auth/v1/depositAccountCreation')).toHaveLength(2);
  expect((await posted(bank, OPENING)).at(-1)).toMatchObject({ occupation: '40', primaryIncomeAmount: '9', employerName: null });
});

test('a wrong code and one of another phone are told, and after closing the next applicant finds nothing of the last', async ({
  page,
  bank,
}) => {
  await toCreateLogin(page);
  await login(page);
  await proceed(page);
  // Kept for later: this code belongs to the first number and must be refused once the number is
  // changed, although it was right when it was sent.
  const first = await bank.code();
  await goOn(page, () => back(page));
  await fillById(page, { mobileNumber: '555000333' });
  // The bank declines to send a code to the new number, so the one from before is still the latest
  // when it is typed below.
  await bank.next('/public/v2/online_account_opening/requestOTP/', { status: 409, body: { message: 'Too soon.' } });
  await proceed(page);
  await expectNotice(page, /Too soon/);
  await giveCode(page, bank, first);
  await expectNotice(page, 'public.onboarding.login.code_of_another_number');
  // The app has to settle this by itself; the code of another number must not reach the bank.
  expect(await posted(bank, '/public/v2/online_account_opening/validateOTP')).toEqual([]);
  await page.getByText(words('Resend code')).click();
  // Waits for a code other than the first, so that the resent one has arrived before anything is
  // typed.
  await bank.code(first);
  await giveCode(page, bank, '0000');
  await expectNotice(page, /not correct/);
  // A status of 200 is not enough: with the body false the code counts as unconfirmed, and the
  // mobile check must not be asked for.
  await bank.next('/public/v2/online_account_opening/validateOTP', { status: 200, body: false });
  await giveCode(page, bank);
  await expectNotice(page, 'common.error_message_unexpected');
  expect(await posted(bank, `${OPENING}/validateMobileNumber`)).toEqual([]);
  await close(page);

  // The app is not loaded anew between the two applicants. Empty fields therefore prove that
  // closing has cleared the first one's data, not that a reload has.
  await toNafath(page, '1200000004');
  await passNafath(page);
  await expect(page.locator('input#placeOfBirth')).toHaveValue('');
  await expect(page.locator('input#mobileNumber')).toHaveValue('');
});

test('Nafath is started again after a refusal and a failed retrieval, and goes on after lost answers', async ({ page, bank, look }) => {
  // Demands exactly one notice, so it also fails if repeated polls pile them up.
  const told = () => awaitNafath(page, () => expect(notices(page)).toHaveCount(1, { timeout: 700 }));
  const startAgain = async () => {
    await closeNotices(page);
    // Listening starts together with the press, as an answer that came first would be missed. The
    // old notices are closed before, so that the next count sees new ones alone.
    await Promise.all([page.waitForResponse(new RegExp(NAFATH)), press(page, 'Start Again')]);
  };
  await toNafath(page, '2200000013');
  await told();
  await expect(notices(page)).toContainText('You are still not verified');
  await look('open-nafath-refused');
  await bank.next(NAFATH, { method: 'GET', fault: 'cut', times: 99 });
  await startAgain();
  // The button is measured before and after Try again appears beside it: the new button may not
  // push it from its place.
  const place = () => button(page, 'Start Again').boundingBox();
  const before = await place();
  await awaitNafath(page, () => button(page, 'Try again').waitFor({ timeout: 700 }));
  expect(await place()).toEqual(before);
  await press(page, 'Try again');
  await expect(notices(page)).toHaveCount(0);
  // Drops what is left of the 99 cut answers, or the coming polls would fail as well.
  await bank.calm();
  await bank.next(`${OPENING}/retrieve_session`, { status: 500, body: { message: 'Out of order.' } });
  await told();
  await expect(notices(page)).toContainText('Out of order.');
  await bank.next(`${OPENING}/retrieve_session`, { status: 200, body: {} });
  await startAgain();
  await told();
  await startAgain();
  // Unlike the status 500 and the empty body above, a lost answer needs no new start: moving the
  // clock has to be enough to get through.
  await bank.next(`${OPENING}/retrieve_session`, { fault: 'lost' });
  await passNafath(page);
});

test('a test back end is told by Refresh that Nafath has confirmed', async ({ page, bank, look }) => {
  await toNafath(page, '2200000014');
  await page.locator('input#dateOfBirth').click();
  await page.locator('.zui-picker__done').click();
  await expect(page.locator('.zui-picker__done')).toHaveCount(0);
  await look('open-nafath-refresh');
  await goBy(page, 'Refresh');
  // Polls may have asked before, so the last request is the one that Refresh has sent. It must
  // carry force=true and the date accepted in the picker.
  expect((await bank.received(NAFATH, 'GET')).at(-1)?.path).toMatch(/force=true&_dob=\d{4}-\d\d-\d\d$/);
});

test('each refusal of an applicant has its page, with a way out', async ({ page }) => {
  // Each row holds an id, the step it must end on and a piece of the text shown there. One page
  // serves the whole table, because close leaves the app where toNafath can begin again.
  for (const [id, step, message] of [
    ['1200000003', 'minor', 'You must be older than 15'],
    ['2200000008', 'occupationRestrictedError', 'visit the nearest branch'],
    ['2200000009', 'occupationRestrictedSndOaoError', 'Use the normal Current Account Opening'],
    ['2200000012', 'nafathError', 'verify your identity'],
    ['2200000006', 'noNationalAddress', 'register the National Address'],
  ]) {
    await toNafath(page, id);
    await passNafath(page, step);
    await expect(shown(page)).toContainText(message);
    await expect(notices(page)).toHaveCount(0);
    await close(page);
  }
  await finish(page);
  // This applicant ends on a registration step with a notice, while the rows above must show a
  // page of their own and no notice.
  await giveId(page, '2200000005');
  await press(page, 'Open New Account');
  await page.locator('.number').waitFor();
  await passNafath(page, 'registrationOpenCif');
  await expectNotice(page, /can not open an account/);
});
