/*
 * Checks how a customer of the bank without a login gets one, and how a lost name or password is
 * recovered, up to signing in with the result. Each test starts with the app loaded under a
 * movable clock; helpers lead it to the credentials or the recovery, and finishAs takes it from
 * the call to the dashboard. The commit is sent once the customer says that the call has come, so
 * tests of a failing commit prepare the bank's answer before that press. Codes come from the bank
 * fixture, which also keeps the requests that the tests count.
 */
import { type Page } from '@playwright/test';
import {
  backKey,
  button,
  choose,
  codeField,
  expectNotice,
  finish,
  giveCode,
  goBy,
  goOn,
  notices,
  onArabicKeys,
  posted,
  press,
  proceed,
  signIn,
  takeCall,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { enter, logOut, PIN, publicArea, toFullLogin } from '../support/sign-in.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';
import { someWords, words } from '../support/words.ts';
import { at, fillById, giveId, NEW_PASSWORD, signInWith, start, tab, toRegistration, withCode } from './enrolment.ts';

const COMMIT = '/auth/v1/register/commit';
const TAKEN = 'public.auth.error_user_is_taken';
const passwords = { password: NEW_PASSWORD, confirmPassword: NEW_PASSWORD };
/** Of the customer without a login who has this place in the bank's table. */
const idOf = (n: number) => `110000000${n}`;
/**
 * The same n ties card and id together: 4 gives the id 1100000004 and the card 5888880007700204.
 * It has to be a single digit, or both numbers grow too long.
 */
const debitCardOf = (n: number) => ({ atmCardId: `588888000770020${n}`, atmCardPassword: PIN });
const aminasCard = { atmCardId: '5888880000000001', atmCardPassword: PIN };
const method = (page: Page, name: string) => page.locator('.radio-toggle-field__label', { hasText: words(name) }).click();

/**
 * Stops where user name and passwords are asked for, with nothing typed there yet.
 */
async function toCredentials(page: Page, n: number) {
  await toRegistration(page);
  await giveId(page, idOf(n));
  await fillById(page, debitCardOf(n));
  await proceed(page);
}

async function toRecovery(page: Page) {
  await toFullLogin(page);
  await tap(page, page.getByRole('link', { name: words('public.auth.forgot') }));
}

/**
 * Expects the call to be on screen. A customer who registered without a code signs in without one
 * too, hence needsCode.
 */
async function finishAs(page: Page, bank: Bank, username: string, needsCode = true) {
  await goOn(page, () => takeCall(page));
  await expect(publicArea(page)).toContainText(username);
  await press(page, 'Finish');
  await signInWith(page, bank, username, { needsCode });
}

// Applies to the tests inside inBothLanguages as well. The app is therefore already loaded when a
// test begins, and a listener set up in a test misses that first load.
test.beforeEach(({ page }) => start(page));

inBothLanguages(() => {
  test('a customer registers by debit card, a chosen phone, a code and a call, and signs in', async ({ page, bank, look }) => {
    await tap(page, '#registerButton');
    await expect(button(page, 'Confirm')).toBeDisabled();
    await look('register-id');
    // Id, card, PIN and later the code are typed as on Arabic keys, and the bank still has to
    // recognise them.
    await giveId(page, onArabicKeys(idOf(4)));
    const card = debitCardOf(4);
    await fillById(page, { atmCardId: onArabicKeys(card.atmCardId), atmCardPassword: onArabicKeys(card.atmCardPassword) });
    await look('register-card');
    const abroad = '+44 ******77';
    // The bank's answer is changed to offer two phones, index 0 at home and index 1 abroad.
    // Choosing the second must show on the code step and as international: true in the request for
    // the code.
    const listPhones = ['05******04', abroad].map((maskedPhone, index) => ({ index, maskedPhone }));
    const change = { hasInternationalPhone: true, internationalPhoneNumberMasked: abroad, listPhones };
    await bank.next('/auth/v1/register/validate', { change });
    await proceed(page);
    await fillById(page, { username: 'reem.new', ...passwords });
    await look('register-credentials');
    await proceed(page);
    await choose(page, 'Phone number', abroad);
    await look('register-phones');
    await proceed(page);
    await expect(page.locator('ravo-code-entry')).toContainText(abroad);
    expect(await posted(bank, '/auth/v1/login/mfa')).toMatchObject([{ international: true }]);
    await look('register-code');
    await giveCode(page, bank, onArabicKeys(await bank.code()));
    await page.locator('app-ivr-verification').waitFor();
    await look('register-call');
    await press(page, 'Cancel');
    // What had the focus is gone.
    await expect(page.getByRole('region', { name: words('public.auth.cancel_proccess_title') })).toBeFocused();
    await look('register-cancel');
    // The question can be left by the back key or by its own button. Both must lead back to the
    // call, which takeCall then still finds.
    await backKey(page);
    await press(page, 'Cancel');
    await press(page, 'public.auth.take_me_back');
    await goOn(page, () => takeCall(page));
    await expect(publicArea(page)).toContainText('reem.new');
    await look('register-summary');
    await press(page, 'Finish');
    await signInWith(page, bank, 'reem.new');
    // Looked at after signing in, when the password has gone through the registration form and the
    // login form.
    expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(NEW_PASSWORD);
  });

  test('a customer recovers her name, then sets a new password, which alone works', async ({ page, bank, look }) => {
    await toRecovery(page);
    await tab(page, 'Forgot Username');
    await look('recover-id');
    await giveId(page, '1000000001');
    await expect(page.getByRole('radio')).toHaveCount(2);
    await fillById(page, aminasCard);
    await proceed(page);
    await goOn(page, () => giveCode(page, bank));
    await expect(publicArea(page)).toContainText('amina.all');
    await look('recover-name');

    await tap(page, page.getByRole('link', { name: words('Forgot Password') }));
    // The id given for the name is carried over to the password, so proceed works without typing
    // it again.
    await expect(page.locator('ravo-id-entry input')).toHaveValue('1000000001');
    await proceed(page);
    await method(page, 'Varenta Phone');
    await fillById(page, { ivrPhoneId: '70010001', ivrPhonePassword: PIN });
    await proceed(page);
    // The two passwords differ on purpose. The step has to stay, say so, and put the focus on the
    // field to correct.
    await fillById(page, { password: NEW_PASSWORD, confirmPassword: 'Other123' });
    await press(page, 'Proceed');
    await expect(publicArea(page)).toContainText(someWords("Passwords doesn't match"));
    await expect(page.locator('#confirmPassword')).toBeFocused();
    await look('recover-password');
    await fillById(page, passwords);
    await withCode(page, bank, () => proceed(page));
    await goOn(page, () => takeCall(page));
    await look('recover-done');
    // The new password travels with the inquiry about the call, while userId stays null although
    // the name has just been recovered.
    expect((await bank.received('/auth/v1/common/inquireIVR'))[0].body).toMatchObject({ flow: 1, userId: null, password: NEW_PASSWORD });
    await press(page, 'Finish');
    // No password is passed here, so enter uses its default, which must now be refused. signInWith
    // below sends the new one.
    await enter(page, 'amina.all');
    await expectNotice(page);
    await signInWith(page, bank, 'amina.all');

    await logOut(page);
    await toRecovery(page);
    // Within one journey the id is kept, but after a session has ended the next visitor must find
    // the field empty.
    await expect(page.locator('ravo-id-entry input')).toHaveValue('');
  });

  test('who is in the wrong place is shown the way', async ({ page, bank, look }) => {
    await toRegistration(page);
    await giveId(page, '1234567890');
    await look('register-no-customer');
    await finish(page);
    await giveId(page, '1000000001');
    await look('register-registered');
    await goBy(page, 'public.auth.recovery_password_username');
    await expect(page.locator('ravo-id-entry input')).toHaveValue('1000000001');
    await giveId(page, '1234567890');
    await look('recover-no-customer');
    await goOn(page, () => backKey(page));
    // A customer who has no login yet is moved from the recovery to the registration, and without
    // a notice, since nothing has failed.
    await giveId(page, idOf(7));
    await at(page, 'registration');
    await expect(notices(page)).toHaveCount(0);
    await page.locator('ravo-id-entry input').fill(idOf(7));
    // The bank's answer is bent to two values of step. 2 has a message of its own; null must end
    // in the general message, not in a page that does nothing. The id stays filled in, so each
    // round only presses Confirm again.
    for (const [step, text] of [
      [2, 'public.auth.error_not_registrable'],
      [null, 'common.error_message_unexpected'],
    ] as const) {
      await bank.next('/public/v1/register/id', { change: { step } });
      await press(page, 'Confirm');
      await expectNotice(page, text);
    }
    await backKey(page);
    await toRecovery(page);
    await giveId(page, idOf(3));
    await look('recover-not-registered');
    await goBy(page, 'Register');
    await giveId(page, idOf(3));
    await look('register-auto-lease');
  });

  test('a customer who needs no code is called beside her locked fields', async ({ page, bank, look }) => {
    await toCredentials(page, 5);
    await fillById(page, { username: 'badr.new', ...passwords });
    // Holds the request for the call until another name has been typed. The locked field must then
    // read badr.new, the name that was sent, and not typed.meanwhile.
    await page.route('**/generateIVR', async (route) => {
      await fillById(page, { username: 'typed.meanwhile' });
      await route.continue();
    });
    await press(page, 'Proceed');
    await expect(page.locator('input#username')).toBeDisabled();
    await expect(page.locator('input#username')).toHaveValue('badr.new');
    await expect(button(page, 'Cancel')).toBeEnabled();
    await look('register-no-code');
    // After a lost answer the same press commits again: by now the name may be hers.
    await bank.next(COMMIT, { fault: 'lost' });
    await takeCall(page);
    await expectNotice(page);
    // The call is taken a second time here, as the first commit had its answer lost. The name must
    // still be accepted.
    await finishAs(page, bank, 'badr.new', false);
  });
});

// The third place names the option to switch to. It is empty for the auto-lease customer, who
// fills in the account number at once.
for (const [name, n, option, fields] of [
  ['credit card', 1, 'Credit Card Details', { pinCardId: '4999990007700201', pinCardPassword: PIN }],
  ['phone banking', 2, 'Varenta Phone', { ivrPhoneId: '77700202', ivrPhonePassword: PIN }],
  ['auto-lease account', 3, '', { accountNumber: '04000007700203' }],
] as const) {
  test(`a customer registers by ${name}`, async ({ page, bank }) => {
    await toRegistration(page);
    await giveId(page, idOf(n));
    if (option) {
      // The bank refuses a request that carries these too.
      await fillById(page, debitCardOf(n));
      await method(page, option);
    }
    await fillById(page, fields);
    await proceed(page);
    await fillById(page, { username: 'some.body', ...passwords });
    await withCode(page, bank, () => proceed(page));
    await finishAs(page, bank, 'some.body');
  });
}

test('a wrong PIN, a taken name, a wrong code and a lost answer are each told once, with a way on', async ({ page, bank }) => {
  await toRegistration(page);
  await giveId(page, idOf(1));
  await fillById(page, { ...debitCardOf(1), atmCardPassword: '0000' });
  await press(page, 'Proceed');
  await expectNotice(page, /^The data you entered is not correct\.$/);
  // After a refusal the card number is emptied, so number and PIN are both typed again.
  await expect(page.locator('input#atmCardId')).toHaveValue('');
  await fillById(page, debitCardOf(1));
  await proceed(page);
  await fillById(page, { username: 'amina.all', ...passwords });
  await press(page, 'Proceed');
  await expectNotice(page, TAKEN);
  // Only the name is typed anew; proceed gets through because the passwords are still in their
  // fields.
  await fillById(page, { username: 'hassan.new' });
  await proceed(page);
  await giveCode(page, bank, '0000');
  await expectNotice(page, /not correct/);
  // The code is right, but the call can't be started. The field must be emptied and the code
  // accepted when it is given once more.
  await bank.next('/auth/v1/common/generateIVR', { fault: 'cut' });
  await giveCode(page, bank);
  await expectNotice(page);
  await expect(codeField(page)).toHaveValue('');
  await giveCode(page, bank);

  // While the call is pending, both buttons are locked by the timers in this answer. Moving the
  // clock by 60 seconds, the value of ivrTimerInquire, lets takeCall press again.
  await bank.next('/auth/v1/common/inquireIVR', { change: { ivrStatus: 'PENDING', ivrTimer: 90, ivrTimerInquire: 60 } });
  await takeCall(page);
  await expect(page.locator('app-ivr-verification button:disabled')).toHaveCount(2);
  await page.clock.fastForward(60_000);
  await bank.next(COMMIT, { fault: 'lost' });
  await takeCall(page);
  await expectNotice(page);
  await goOn(page, () => tapTwice(button(page, 'components.ivr_verification.recived_call')));
  await expect(publicArea(page)).toContainText('hassan.new');
  // One commit had its answer lost and one came from the double tap. A third would mean that the
  // second tap was sent as well.
  expect(await bank.received(COMMIT)).toHaveLength(2);
});

test('a newcomer is sent to the web site where the app opens no account for them', async ({ page, bank, context }) => {
  // Set on the context and not on the page, so that the new tab is covered too and the real site
  // is not called.
  await context.route(/^https:/, (route) => route.fulfill({ body: 'The web site' }));
  await toRegistration(page);
  // The second pattern wants an https address without personal-registration anywhere in it, so
  // neither case can pass with the address of the other.
  for (const [information, address] of [
    [{ sndSaudiEnabled: false }, /personal-registration$/],
    [{ sndOnboardingEnabled: false }, /^(?!.*personal-registration)https:/],
  ] as const) {
    await bank.inform(information);
    await giveId(page, '1234567890');
    // Waiting for the new tab starts together with the press, or a tab that opens at once could be
    // missed.
    const [site] = await Promise.all([context.waitForEvent('page'), press(page, 'Open New Account')]);
    await expect(site).toHaveURL(address);
    await finish(page);
  }
});

test('signing in fetches the flow of the account opening, but none of these pages or their facades', async ({ page }) => {
  const scripts = new Set<string>();
  page.on('request', (request) => request.url().endsWith('.js') && scripts.add(request.url()));
  // The app was loaded before the listener was there; loading it again lets the set catch the
  // scripts from the start.
  await page.reload();
  await signIn(page);
  const fetched = async () => (await Promise.all([...scripts].map(async (url) => (await page.request.get(url)).text()))).join();
  // First waits for a text from the flow to turn up in the fetched scripts. Without this, the
  // check for absent names below could pass merely because little had been loaded. On failure,
  // that check shows the name it found.
  await expect.poll(async () => (await fetched()).includes('tahqoqErrorProcess')).toBe(true);
  expect((await fetched()).match(/ravo-journey-page|ravo-onboarding-page|RegisterFacade/)?.[0]).toBeUndefined();
});

test('a name that is taken at the last moment is told to this customer only', async ({ page, bank }) => {
  await toCredentials(page, 1);
  await fillById(page, { username: 'hassan.new', ...passwords });
  await withCode(page, bank, () => proceed(page));
  // The commit can refuse with a status of 200: validUserId false alone says that the name has
  // gone to somebody else since it was checked.
  await bank.next(COMMIT, { status: 200, body: { validUserId: false } });
  await goOn(page, () => takeCall(page));
  await expectNotice(page, TAKEN);
  await expect(page.locator('input#username')).toHaveValue('');
  // The second customer follows in the same app without a reload, so a notice kept from the first
  // would show here.
  await backKey(page);
  await toCredentials(page, 4);
  await expect(notices(page)).toHaveCount(0);
});

test('without a second factor nobody registers, and without a code no name is recovered', async ({ page, bank }) => {
  await toRegistration(page);
  await giveId(page, idOf(6));
  await fillById(page, debitCardOf(6));
  await press(page, 'Proceed');
  await expectNotice(page, 'public.auth.error_register_insuficient_permissions');
  await press(page, 'Cancel');

  // Can be called again after Finish, as it sets out from the login page each time.
  const askForName = async (id: string, card: Record<string, string>) => {
    await toRecovery(page);
    await tab(page, 'Forgot Username');
    await giveId(page, id);
    await fillById(page, card);
    await proceed(page);
  };
  await askForName('1000000001', aminasCard);
  await goOn(page, () => giveCode(page, bank));
  await press(page, 'Finish');
  // The second recovery follows in the same app and gets no code. It must show the general error
  // and not the name amina.all, which was found for the customer before.
  await askForName('1000000002', { ...aminasCard, atmCardId: '5888880000000002' });
  await expect(publicArea(page)).toContainText(someWords('common.error_message_unexpected'));
  await expect(publicArea(page)).not.toContainText('amina.all');
});
