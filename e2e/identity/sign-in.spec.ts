/*
 * Drives the sign-in of a mobile banking app from the landing page to the dashboard, through
 * password, card or phone PIN, and on through codes, terms, phone registration and fingerprint.
 * The `bank` fixture stands for the server: a test sets an answer before the step that asks for
 * it, and reads afterwards what was received. The native side is steered by the helpers below,
 * which change mock objects in the page or dispatch events there, so they need a page that is
 * already open. A test is one long session in which later steps build on what earlier ones left
 * behind, such as a greeted customer or accepted terms. The main journeys run in both languages,
 * while the failures and special cases after them expect English texts.
 */
import { type Page } from '@playwright/test';
import { backKey, closeNotices, codeField, expectNotice, giveCode, notices } from '../support/customer.ts';
import { enter, enterPassword, logOut, PIN, toFullLogin } from '../support/sign-in.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

const TOKEN = '/public/v1/oauth/token';
const CODE = '/auth/v1/login/mfa';
const dashboard = (page: Page) => page.locator('ravo-private');
const view = (page: Page, name: string) => page.locator(`ravo-auth-${name}`);
const finger = (page: Page, answer: object) =>
  page.evaluate((show) => {
    // The new `show` answer is merged into the config that the page already has, so the other
    // mocks stay as they are. In a page whose config is missing, `Object.assign` would throw.
    const { nativeMockConfig } = window as { nativeMockConfig?: object };
    Object.assign(nativeMockConfig!, { FingerprintAioService: { show } });
  }, answer);
/**
 * Only the app is told of the change: the events go to the document, `deviceready` first and then
 * the state, while the browser's own connection stays up.
 */
const network = (page: Page, state: 'offline' | 'online') =>
  page.evaluate((event) => ['deviceready', event].forEach((type) => document.dispatchEvent(new Event(type))), state);
/** The phone gets an SMS, as soon as the app waits for one. `waitForSms` comes first, or the app never hears of it. */
const waitForSms = (page: Page) =>
  page.evaluate(() => {
    const phone = window as unknown as { SMSReceive: object; readSms?: unknown };
    // The callback that the app hands to `startWatch` is kept on the window, where `getSms` finds
    // it.
    Object.assign(phone.SMSReceive, { startWatch: (read: unknown) => (phone.readSms = read) });
  });
/**
 * Waits until the app has handed over a callback, then calls it with the text. The callback is
 * taken off the window before the call: if it starts a new watch at once, the new callback must
 * stay for the next `getSms`, and deleting afterwards would remove it.
 */
const getSms = async (page: Page, text: string) => {
  const read = await page.waitForFunction(() => (window as { readSms?: (text: string) => void }).readSms);
  await read.evaluate((tell, sms) => {
    delete (window as { readSms?: unknown }).readSms;
    tell?.(sms);
  }, text);
};

inBothLanguages((language) => {
  const words = (english: string, arabic: string) => (language === 'en' ? english : arabic);

  test('a newcomer looks round, signs in with a code, and is greeted the next time', async ({ page, bank, look }) => {
    await page.goto('/');
    await expect(page.locator('#registerButton')).toBeVisible();
    await look('sign-in-landing');
    await toFullLogin(page);
    await look('sign-in-login');

    await enter(page, 'amina.all', 'Wrong123');
    // A plain string asks for the whole text and for a single notice, so a second notice would
    // fail here too.
    await expect(notices(page)).toHaveText(words('The data you entered is not correct.', 'البيانات المدخلة غير صحيحة.'));
    await look('sign-in-refused');
    // The name has to survive the refusal, because `enterPassword` is given no name to type.
    await expect(page.locator('#username')).toHaveValue('amina.all');
    await enterPassword(page);
    await expect(view(page, 'mfa-view')).toContainText('05******01');
    await expect(page.locator('zui-pin-code-field input').first()).toBeFocused();
    await look('sign-in-code');
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();

    await logOut(page);
    // The customer is remembered after signing out, so the next sign-in needs the password and the
    // code but no user name.
    await expect(view(page, 'login-view')).toContainText(words('Amina', 'أمينة'));
    await look('sign-in-welcome');
    await enterPassword(page);
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();
    await logOut(page);
    await page.locator('.zui-icon-switchUser').click();
    await expect(page.locator('#username')).toHaveValue('');
    // The tabs are counted after a reload, so the result can not rest on anything the page still
    // held in memory.
    await page.reload();
    await expect(view(page, 'login-view').getByRole('tab')).toHaveCount(4);
  });

  test('by card and by phone banking, each with its PIN', async ({ page, bank, look }) => {
    await page.goto('/');
    await page.locator('#loginButton').click();
    await expect(page.locator('#debitCard')).toBeVisible();
    await look('sign-in-card');
    await page.locator('#debitCard').fill('5888880000000001');
    await page.locator('#debitCardPin').fill('1111');
    await page.locator('#debitCardPin').press('Enter');
    await expectNotice(page, words('The data you entered is not correct.', 'البيانات المدخلة غير صحيحة.'));
    // The card number is not typed again, so this also shows that it outlives a refused PIN.
    await page.locator('#debitCardPin').fill(PIN);
    await page.locator('#debitCardPin').press('Enter');
    await expect(page.locator('ravo-terms-and-conditions')).toBeVisible();
    await look('sign-in-card-code');
    // The other way in is one tap away.
    await view(page, 'mfa-view').getByRole('tab').first().click();
    await expect(page.locator('#username')).toBeVisible();
    await page.getByRole('tab').nth(1).click();
    await page.getByRole('tab').nth(3).click();
    await look('sign-in-phone');
    await page.locator('#phone').fill('70010001');
    await page.locator('#phonePin').fill(PIN);
    await page.locator('#phonePin').press('Enter');
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();
    // Three token requests are expected in order: the card with the wrong PIN, the card with the
    // right one, and the phone. The gap in the pattern skips the second.
    const [card, , phone] = await bank.received(TOKEN);
    expect([card.body.type, phone.body.type, phone.body.latitude]).toEqual(['ATM', 'IVR', expect.any(Number)]);
  });

  test('new terms are refused, then accepted', async ({ page, bank, look }) => {
    await page.goto('/');
    await enter(page, 'layla.terms');
    await giveCode(page, bank);
    await expect(view(page, 'terms-view')).toBeVisible();
    await look('sign-in-terms');
    // The wait for the popup starts together with the click. Were the click awaited first, the
    // popup could open before anyone listens.
    const [document] = await Promise.all([page.waitForEvent('popup'), page.locator('zui-checkbox-field [role=link]').click()]);
    await document.close();
    // The locator is looked up anew at each use, so it also serves for the terms view of the
    // second sign-in below.
    const buttons = view(page, 'terms-view').getByRole('button');
    await expect(buttons.first()).toBeDisabled();
    // Refusing leads back to the login, where the same customer can start again and meets the same
    // terms.
    await buttons.last().click();
    await enter(page, 'layla.terms');
    await giveCode(page, bank);
    // The words right above the link tick the box.
    const link = page.locator('zui-checkbox-field [role=link]');
    // Hovering scrolls the link into view. The click below goes to bare coordinates and does not
    // scroll by itself, so the box has to be measured after this.
    await link.hover();
    const { x, y, width } = (await link.boundingBox())!;
    // Halfway along the link and 4 pixels above its upper edge, which must hit the label and not
    // the link.
    await page.mouse.click(x + width / 2, y - 4);
    await expect(page.locator('zui-checkbox-field input')).toBeChecked();
    await buttons.first().click();
    await expect(dashboard(page)).toBeVisible();
    await logOut(page);
    // One more sign-in shows that the acceptance was kept: the code now leads straight to the
    // dashboard.
    await enter(page, 'layla.terms');
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();
  });

  test('an unknown phone is registered by a call, an inactive one is told so', async ({ page, bank, look }) => {
    await page.goto('/');
    await enter(page, 'sami.newphone');
    await giveCode(page, bank);
    await expect(page).toHaveURL(/registerDevice/);
    await look('sign-in-unknown-phone');
    // The changed answer has to be in place before the click on `#proceed` that starts the call.
    await bank.next('/auth/v1/common/generateIVR', { change: { ivrTimer: 20, ivrTimerInquire: 0 } });
    await page.locator('#proceed').click();
    await expect(page.locator('app-ivr-verification')).toContainText('05******06');
    await look('sign-in-call');
    await page.locator('app-ivr-verification').getByRole('button').last().click();
    await expect(page.locator('app-ivr-verification')).toHaveCount(0);
    await look('sign-in-phone-registered');
    await page.locator('#proceed').click();
    // The same customer who was stopped at the registration a moment ago now gets through with a
    // code.
    await enter(page, 'sami.newphone');
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();
    await logOut(page);
    await enter(page, 'huda.inactive');
    await giveCode(page, bank);
    await expect(page).toHaveURL(/activationDevice/);
    await look('sign-in-inactive-phone');
    await page.locator('#proceed').click();
    await expect(view(page, 'login-view')).toBeVisible();
  });

  test('a finger is enrolled, does in place of a code, and is replaced by one when it fails', async ({ page, bank, look }) => {
    await page.goto('/');
    await enter(page, 'tariq.enrol');
    await expect(view(page, 'registration-fingerprint-view')).toContainText(/\d{8}/);
    await look('sign-in-enrolment');
    // The mock is set before the button is pressed. Code -111 brings the lockout notice and leaves
    // the enrolment open, so the same button can be pressed again with a better answer.
    await finger(page, { resultHasError: true, data: { code: -111 } });
    await page.locator('#authRegisterConfirm').click();
    await expectNotice(page, words('Biometric authentication has been locked out', 'تم إيقاف التحقق بالسمات الحيوية مؤقتاً'));
    await finger(page, { resultHasError: false });
    await page.locator('#authRegisterConfirm').click();
    await expect(page.locator('ravo-code-entry')).toBeVisible();
    await look('sign-in-enrolment-code');
    await giveCode(page, bank);
    await expect(page).toHaveURL(/Summary/);
    await look('sign-in-enrolled');
    await page.locator('#authRegisterConfirm').click();
    await expect(dashboard(page)).toBeVisible();
    // The stored record must not show the token's field name in readable form.
    expect(await page.evaluate(() => localStorage.getItem('fingerprintUsers'))).not.toContain('fingerToken');

    await logOut(page);
    // The count is taken before the sign-in and compared after it. An equal count proves that the
    // finger took the place of a code, which reaching the dashboard alone would not.
    const sent = (await bank.received(CODE, 'POST')).length;
    await enterPassword(page);
    await expect(dashboard(page)).toBeVisible();
    expect(await bank.received(CODE, 'POST')).toHaveLength(sent);

    await logOut(page);
    // This time the prompt is dismissed, with code -108. The customer is told so and can still get
    // in with a code.
    await finger(page, { resultHasError: true, data: { code: -108 } });
    await enterPassword(page);
    await expect(notices(page)).toContainText(words('Biometric authentication dismissed', 'تم إلغاء التحقق بالسمات الحيوية'));
    await look('sign-in-finger-failed');
    await giveCode(page, bank);
    await expect(dashboard(page)).toBeVisible();
  });

  test('a finger that the bank has switched off can be switched on again', async ({ page, look }) => {
    const old = { 'faisal.off': { fingerToken: 'from an earlier version' } };
    // The value is encoded twice, so storage holds a JSON string whose content is JSON again. The
    // script runs before the app's own scripts on each page load, so the old record is there when
    // the app starts, and a reload would put it back.
    await page.addInitScript((users) => localStorage.setItem('fingerprintUsers', users), JSON.stringify(JSON.stringify(old)));
    await page.goto('/');
    await enter(page, 'faisal.off');
    await expect(page.getByRole('dialog')).toBeVisible();
    // By the time the dialog shows, the readable token must be gone from storage, before the
    // customer has decided anything.
    expect(await page.evaluate(() => localStorage.getItem('fingerprintUsers'))).not.toContain('earlier');
    await look('sign-in-reactivate');
    await page.locator('#reactivate_fingerprint').click();
    await expect(page.locator('#authRegisterConfirm')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Declining the enrolment is no dead end: the sign-in goes on with a code.
    await page.locator('#authRegisterCancel').click();
    await expect(page.locator('ravo-code-entry')).toBeVisible();
    await look('sign-in-two-factors');
  });
});

// One session walks from failure to failure without a reload. A failure that left the login
// unusable would therefore break the step after it.
test('whatever goes wrong has one notice and a way on', async ({ page, bank }) => {
  await page.goto('/');
  await enter(page, 'rania.norights');
  await expectNotice(page, "You don't have enough permissions to continue");

  // The answer is held back until `refuse` is called. Without that pause the busy button could be
  // gone before it is looked at.
  const refuse = await bank.hold(TOKEN, { status: 500 });
  await enter(page, 'amina.all');
  await expect(view(page, 'login-view').locator('button[aria-busy]')).toHaveText('Login');
  await refuse();
  await expectNotice(page, 'Unexpected Error');
  // The failure is set for several requests, so a repeated one meets it as well. `calm` follows
  // before the next attempts, which have to get past this point.
  await bank.next('/public/v1/applications', { status: 500, times: 9 });
  await enter(page, 'amina.all');
  await expectNotice(page, 'Unexpected Error');
  await bank.calm();

  // Five characters are one short of the minimum of 6. The message stands in the form itself,
  // hence no notice.
  await enter(page, 'amina.all', 'short');
  await expect(view(page, 'login-view')).toContainText('Minimun length is 6');
  await expect(notices(page)).toHaveCount(0);
  await bank.next(CODE, { status: 500, body: { code: 'mwexception', message: 'Too many codes.' } });
  await enter(page, 'amina.all');
  // The anchors leave room for the title and the bank's own message, with white space between them
  // and nothing else.
  await expectNotice(page, /^SMS Authentication Failed\s*Too many codes\.$/);
  await expect(view(page, 'login-view')).toBeVisible();

  await enter(page, 'layla.terms');
  await giveCode(page, bank);
  await page.locator('zui-checkbox-field input').check();
  const accept = view(page, 'terms-view').getByRole('button').first();
  await network(page, 'offline');
  await accept.click();
  await expectNotice(page, 'No internet connection.');
  // The app has to believe in the connection again, or the next press would not get as far as the
  // prepared failure. Offline the terms stay open for another try, whereas the failure of the bank
  // leads back to the login.
  await network(page, 'online');
  await bank.next('/auth/v1/login/terms', { status: 500 });
  await accept.click();
  await expectNotice(page, 'Unexpected Error');
  await expect(view(page, 'login-view')).toBeVisible();

  await waitForSms(page);
  await enter(page, 'amina.all');
  await expect(codeField(page)).toBeFocused();
  // A purchase message is no code message, but it holds four digits in a row, 4411. The notice
  // shows that something in it was tried as a code.
  await getSms(page, 'Purchase SAR 84.50, card 4411');
  await expectNotice(page, /^This code is not correct\.$/);
  // This can succeed only if the app has started to watch again after the first message, since
  // `getSms` removed the earlier callback.
  await getSms(page, 'Purchase SAR 12.00, card 4411');
  await expectNotice(page, /^This code is not correct\.$/);
  // After the two messages this is the third wrong code in a row, and it ends the attempt at the
  // login.
  await giveCode(page, bank, '0000');
  await expect(view(page, 'login-view')).toBeVisible();
  // The notice about the code is still open when the wrong password brings another, which puts two
  // on the screen at once.
  await enter(page, 'amina.all', 'Wrong123');
  // A banner and a toast, one below the other.
  await expect(notices(page)).toHaveText([/This code is not correct\./, /./]);
  // The position values of a `DOMRect` are getters and would be lost on the way out of the page,
  // so `toJSON` turns them into plain data.
  const [banner, toast] = await notices(page).evaluateAll((all) => all.map((one) => one.getBoundingClientRect().toJSON() as DOMRect));
  expect(toast.top).toBeGreaterThan(banner.bottom);
  await closeNotices(page);
  // The code that was sent still counts.
  await enter(page, 'amina.all');
  await giveCode(page, bank);
  await expect(dashboard(page)).toBeVisible();
});

test('the back key leads back to the login, and a call that the bank can not make is offered again', async ({ page, bank }) => {
  await page.goto('/');
  await enter(page, 'sami.newphone');
  await expect(page.locator('ravo-code-entry')).toBeVisible();
  // The code entry is left for the login, where the same customer can sign in at once.
  await backKey(page);
  await enter(page, 'sami.newphone');
  await giveCode(page, bank);
  await bank.next('/auth/v1/common/generateIVR', { status: 500 });
  await page.locator('#proceed').click();
  await expectNotice(page, 'Unexpected Error');
  // The failed call leaves the button in place, and the second press gets through.
  await page.locator('#proceed').click();
  await expect(page.locator('app-ivr-verification')).toBeVisible();
  await backKey(page);
  await expect(page.locator('ravo-auth-note')).toContainText('Are you sure');
  // The first press of the back key asks whether to leave, and this one takes the question away
  // with the call still open.
  await backKey(page);
  await expect(page.locator('app-ivr-verification')).toBeVisible();
  // One request failed and one succeeded. Going to the question and back must not have started a
  // third call.
  expect(await bank.received('/auth/v1/common/generateIVR')).toHaveLength(2);
  await backKey(page);
  await page.locator('#proceed').click();
  await expect(view(page, 'login-view')).toBeVisible();
});

test('a way to sign in that is offered late leaves a customer who types in peace', async ({ page, bank }) => {
  // The hold comes before the page is opened, so the list of ways to sign in is late for certain.
  const release = await bank.hold('/public/v1/applications');
  await page.addInitScript(() => localStorage.setItem('firstTimeApplicationOpenedAt', '1'));
  await page.goto('/');
  await page.locator('#username').fill('amina');
  await expect(page.getByRole('tab')).toHaveCount(1);
  await release();
  await expect(page.getByRole('tab')).toHaveCount(2);
  // The second tab arrives while the name is half typed, and must not redraw the field empty.
  await expect(page.locator('#username')).toHaveValue('amina');
});

test('a plain browser signs in too, and says nothing of what it lacks', async ({ page, bank }) => {
  // Set before the app's scripts run, so the app starts without the native mocks. The customer who
  // is offered an enrolment elsewhere then gets a code straight away.
  await page.addInitScript(() => void ((window as { nativeMockConfig?: unknown }).nativeMockConfig = false));
  await page.goto('/');
  await enter(page, 'tariq.enrol');
  await giveCode(page, bank);
  await expect(dashboard(page)).toBeVisible();
  await expect(notices(page)).toHaveCount(0);
});

test('an enrolled customer who does nothing is signed out and led to the login', async ({ page, bank }) => {
  await bank.inform({ maxInactiveInterval: 300 });
  await page.goto('/');
  await enter(page, 'tariq.enrol');
  await expect(view(page, 'registration-fingerprint-view')).toContainText(/\d{8}/);
  await page.locator('#authRegisterConfirm').click();
  await giveCode(page, bank);
  await expect(page).toHaveURL(/Summary/);
  await page.evaluate(() => {
    // The real function is kept first, because a replacement that called `Date.now` would call
    // itself without end. The clock jumps by 320 seconds, past an interval of 300, while timers go
    // on at their usual pace.
    const now = Date.now;
    Date.now = () => now() + 320_000;
  });
  await expect.poll(async () => (await bank.received('/public/logout')).length).toBe(1);
  await expect(page.locator('#loginButton')).toBeVisible();
});
