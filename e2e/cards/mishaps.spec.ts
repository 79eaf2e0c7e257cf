/*
 * Makes requests of the card services fail, come late or come back incomplete, and checks that no
 * screen then shows or sends what belongs to another card, account or customer. A rule given to
 * `bank.next` spoils the next matching request, so it stands right before the action that causes
 * it, and a retry after it gets a proper answer. The tests are grouped by customer, and each
 * begins signed in. What the screen shows is then compared with what `asked` and `lastSent` report
 * from the bank.
 */
import { type Page } from '@playwright/test';
import { drawn } from '../support/browser.ts';
import {
  back,
  boxes,
  button,
  closeNotices,
  confirm,
  expectNotice,
  finish,
  goBy,
  goOn,
  notices,
  open,
  press,
  proceed,
  scrollTo,
  signIn,
  tap,
  tapTwice,
  toggle,
  tryAgain,
} from '../support/customer.ts';
import { logOut } from '../support/sign-in.ts';
import { expect, test } from '../support/test.ts';
import {
  amount,
  asked,
  CARDS,
  choose,
  chooseCard,
  consent,
  declare,
  EVERYDAY,
  lastSent,
  OLD,
  ONLINE,
  openCards,
  pickExpiry,
  radio,
  roads,
  rows,
  tile,
  typePins,
} from './roads.ts';

/**
 * The message is one that the tests look for in the notice, so that the bank's own words are told
 * from a general error. Where a path serves several methods, the method is added next to it.
 */
const REFUSED = { status: 400, body: { message: 'Not now.' } };
/**
 * Elements without text are left out, since a field may keep an empty place for its error, which
 * would spoil the exact lists below.
 */
const errors = (page: Page) => page.locator('zui-form-field-error, zui-error').filter({ hasText: /\S/ });
/**
 * Passes too when there is no loader at all, so it can be called at any time.
 */
const settled = (page: Page) => expect(page.locator('zui-loader-full')).toBeHidden();

test.describe('a customer with cards', () => {
  test.beforeEach(({ page }) => signIn(page, 'zaid.free'));

  test('details: no card stands above the data of another, and no row is lost', async ({ page, bank }) => {
    // The tile is looked for inside the dialog, as the page behind it can show the same card.
    const pick = async (text: string) => {
      await page.locator('ravo-credit-card').first().click();
      await tile(page.getByRole('dialog'), text).click();
    };
    await bank.next(`${CARDS}/paymentMethods`, { method: 'GET', ...REFUSED });
    await openCards(page, 'details');
    // The payment method failed to load, but the transactions must not go down with it.
    await expect(rows(page)).toHaveCount(10);
    await expectNotice(page, /Not now/);
    await tryAgain(page);
    await bank.next(`${CARDS}/credit_with_tavoni/1`, REFUSED);
    await pick(ONLINE);
    await expectNotice(page, /Not now/);
    // The data of the other card didn't come, so the first card must stay. A list of one text also
    // demands that there is just one card.
    await expect(page.locator('ravo-credit-card')).toHaveText([EVERYDAY]);

    await bank.next(`${CARDS}/paymentMethods`, { method: 'POST', ...REFUSED });
    await page.getByText('In full').click();
    await expectNotice(page, /Not now/);
    // The choice goes back to what the bank still has on record, since the change was refused.
    await expect(page.getByRole('radio', { name: 'Minimum 5%' })).toBeChecked();

    // The rows come in parts: ten at first, and the rest when the end is scrolled into view. The
    // part that fails must be the one asked for again, which makes twelve rows with none lost or
    // doubled.
    const PENDING = `${CARDS}/2/transactions/pending_declined_supplementary`;
    await toggle(page, 'Pending');
    await expect(rows(page)).toHaveCount(10);
    await bank.next(PENDING, REFUSED);
    await scrollTo(page, 'end');
    await expectNotice(page, /Not now/);
    await tryAgain(page);
    await expect(rows(page)).toHaveCount(12);
    await toggle(page, 'Completed');
    await toggle(page, 'Pending');
    await expect(rows(page)).toHaveCount(12);
    // The first part, the refused one and its retry. Changing to the completed ones and back asked
    // for nothing more.
    expect(await bank.received(PENDING)).toHaveLength(3);
    await toggle(page, 'PRIMARY');
    await expect(rows(page)).toHaveCount(9);

    await pick(OLD);
    await expect(rows(page)).toHaveCount(2);
    // The filter chosen for the last card must not go on hiding rows of this one, where it isn't
    // even offered.
    await expect(page.getByRole('radio', { name: 'PRIMARY' })).toHaveCount(0);

    await press(page, 'More Details');
    // The choices are asked for when the list is opened, so a failure shows up here, and trying
    // again fills the same list.
    await bank.next(`${CARDS}/tavoniTypes`, REFUSED);
    await tap(page, 'zui-autocomplete-select-field');
    await expectNotice(page, /Not now/);
    await tryAgain(page);
    await expect(page.locator('ravo-tile')).toHaveCount(3);
  });

  test('payment: a card is never paid with the amounts of another', async ({ page, bank }) => {
    await roads.payment.walk(page);
    await goOn(page, () => back(page));
    await expect(radio(page, 1)).toBeChecked();

    await bank.next(`${CARDS}/ownPayments/cardDetailWithPaymentTypes/4`, REFUSED);
    await chooseCard(page, 'Old card');
    await expectNotice(page, /Not now/);
    // Without an answer for this card there must be no sums on the screen, because they would be
    // those of the card before. The choice between them is emptied too, so it is asked for.
    await expect(page.locator('zui-radio-field')).not.toContainText('SAR');
    await press(page, 'Proceed');
    await expect(errors(page)).toHaveText(['Required']);

    // Choosing the same card again sends a new request, which is answered this time.
    await chooseCard(page, 'Old card');
    await expect(page.locator('.zui-radio').first()).toContainText('310.00');

    // This card is in credit, and has no statement to pay.
    await chooseCard(page, 'Online');
    await expect(page.locator('.zui-radio').first()).toContainText('0.00');
    await expect(radio(page, 1)).toBeDisabled();
    await expect(radio(page, 1)).not.toBeChecked();
    // A click into the field is enough to select the choice that it belongs to.
    await amount(page).click();
    await expect(radio(page, 3)).toBeChecked();
    // Nothing, zero and a negative sum are each stopped on the form. None of them appears among
    // the requests counted at the end.
    for (const [typed, error] of [
      ['', /Required/],
      ['0', /greater/i],
      ['-5', /greater/i],
    ] as const) {
      await amount(page).fill(typed);
      await press(page, 'Proceed');
      await expect(errors(page)).toHaveText([error]);
    }
    await amount(page).fill('90000.25');
    await press(page, 'Proceed');
    await expectNotice(page, /not enough money/);
    await expect(amount(page)).toHaveValue('90,000.25');

    // Leaves half an amount in the field. It must not stand in the way, or be sent, once another
    // card and its minimum are chosen.
    await amount(page).fill('-');
    await chooseCard(page, 'Everyday');
    await radio(page, 2).check();
    await settled(page);
    await goOn(page, () => tapTwice(button(page, 'Proceed')));
    expect(await lastSent(bank, 'ownPayments')).toMatchObject({ card: { id: 2 }, paymentType: 'MINIMUM', amount: { value: 307.52 } });
    // One from the walk, cancelled by going back, one for the 90,000.25 that was refused, and one
    // for the last payment. The double tap must not add a fifth entry.
    await expect.poll(() => asked(bank, 'ownPayments')).toEqual(['POST', 'CANCELLED', 'POST', 'POST']);
  });

  test('a closed card that was paid is not the one to draw cash from, and an emptied choice is asked for', async ({ page, bank }) => {
    await openCards(page, 'own_ccpayments');
    await chooseCard(page, 'Old card');
    await goOn(page, () => back(page));
    await openCards(page, 'cash_advance');
    // The card chosen for the payment isn't carried over to the cash advance, which starts with
    // one that can be used.
    await expect(tile(page, EVERYDAY)).toBeVisible();
    await amount(page).fill('10');
    // Takes the entry that stands for no card, which empties the choice made in advance.
    await chooseCard(page, 'From');
    await press(page, 'Proceed');
    await expect(errors(page)).toHaveText(['Required']);
    expect(await asked(bank, 'cashAdvance')).toEqual([]);
  });

  test('instalments: rows go with their card, and a purchase is named by its place', async ({ page, bank }) => {
    await openCards(page, 'installment_options');
    await expect(rows(page)).toHaveCount(10);
    await bank.next(`${CARDS}/1/transactions/eligibleForInstallment/last_ten`, REFUSED);
    await chooseCard(page, 'Online');
    await expectNotice(page, /Not now/);
    // The rows of the card before must go even though there is nothing to replace them with.
    await expect(rows(page)).toHaveCount(0);
    await chooseCard(page, 'Online');
    await tap(page, rows(page).first());
    await expect(boxes(page)).toContainText(ONLINE);
    await closeNotices(page);
    await goOn(page, () => back(page));
    // The way back from a purchase keeps the card whose rows were shown.
    await expect(page.locator('ravo-select[type=card]')).toContainText(ONLINE);
    // The purchase is marked as fit for instalments but has nothing to choose from. It can be
    // opened, and can't be taken further.
    const withoutOptions = { transactionId: 20_005, description: 'Cedar Furniture', flagInstallmentProgram: '1', installmentOptions: [] };
    await bank.next(`${CARDS}/2/transactions/eligibleForInstallment/last_ten`, { change: { 2: withoutOptions } });
    // A tap before the page is drawn again hits a row of the card before, and opens nothing.
    await page.locator('ravo-select[type=card] .zui-icon-chevronRight').click();
    // Both clicks happen in one task of the page, so nothing can be drawn between them. The row is
    // picked from the page as it stands, still with the data of the other card.
    await page
      .getByRole('dialog')
      .getByText('Everyday')
      .first()
      .evaluate((choice: HTMLElement) => [choice, document.querySelector<HTMLElement>('ravo-card-row')!].forEach((one) => one.click()));
    await expect(page.getByRole('dialog')).toBeHidden();
    await drawn(page);

    await tap(page, rows(page).filter({ hasText: 'Cedar Furniture' }).first());
    await expectNotice(page, /does not have installment options/);
    await expect(button(page, 'Proceed')).toBeDisabled();
    await goOn(page, () => back(page));
    await tap(page, rows(page).nth(1));
    await choose(page, page.locator('ravo-select'), '12 months - 1.5%');
    await bank.next(`${CARDS}/installmentPrograms/*`, { method: 'GET', ...REFUSED });
    await proceed(page);
    // The request for the details is refused, so the confirmation has to name the plan and the
    // purchase from what the customer chose.
    await expect(boxes(page)).toContainText(/12 months.*Falcon Airways/);
    // The purchase is sent by its place, counted from zero: the second row is 1. A row left over
    // from another card would therefore stand for a different purchase.
    expect(await lastSent(bank, 'installmentPrograms')).toMatchObject({
      cardId: 2,
      selectedTransactionIndex: 1,
      selectedInstallmentOption: 2,
    });
  });

  test('what is wrong with digits, PINs or a limit is said, and nothing is sent', async ({ page, bank }) => {
    await openCards(page, 'activate_card');
    // Seven digits, one short. The error for the missing date has to come along with it and not
    // after it.
    await page.locator('input#cardNumber').fill('0123441');
    await press(page, 'Proceed');
    await expect(errors(page)).toHaveText([/8 characters/, /Required/]);
    // The length is right now, but the digits fit none of the customer's cards.
    await page.locator('input#cardNumber').fill('01234418');
    await pickExpiry(page);
    await press(page, 'Proceed');
    await expectNotice(page, /None of your cards/);
    await goOn(page, () => back(page));

    await openCards(page, 'assign');
    await tap(page, tile(page, EVERYDAY));
    // The same four digits with the last two exchanged, so the PINs must be compared in their
    // order.
    await typePins(page, '0917', '0971');
    await press(page, 'Proceed');
    await expectNotice(page, 'The entered PINs do not match');
    for (let step = 0; step < 2; step++) await goOn(page, () => back(page));

    await bank.next(`${CARDS}/getResponsibleLendingDetails`, REFUSED);
    await openCards(page, 'change_card_limit');
    await tap(page, tile(page, EVERYDAY));
    await expectNotice(page, /Not now/);
    // Without these details there is nothing to go on with, so the button isn't there at all.
    await expect(button(page, 'Next')).toHaveCount(0);
    // The sums come as text with separators, and reading 3,200.50 must not stop at the comma. The
    // menu shows it as 3,200.00, without the fraction.
    await bank.next(`${CARDS}/getResponsibleLendingDetails`, { change: { declaredCoreExpenses: '3,200.50', housingRent: '2,500.75' } });
    await tryAgain(page);
    await expect(page.locator('ravo-menu-item')).toHaveText(['3,200.00', '4,000.00', '500.00']);
    await bank.next(`${CARDS}/changeLimits/limitsV2/*`, { fault: 'cut' });
    await press(page, 'Next');
    await expectNotice(page);
    await goBy(page, 'Next');
    await amount(page).fill('60000.01');
    await tapTwice(button(page, 'Proceed'));
    await expect(notices(page).first()).toBeVisible();
    // `count` looks once, at this moment. `toHaveCount` would wait and could still pass after a
    // second notice had come and gone.
    expect(await notices(page).count()).toBe(1);
    await expectNotice(page, 'The new limit entered is out of range');
    // Neither the PINs that differ nor the limit out of range has reached the bank.
    expect([await asked(bank, 'changePins'), await asked(bank, 'changeLimits')]).toEqual([[], []]);

    // What wasn't answered can be sent again, and what was refused can't.
    await amount(page).fill('35000');
    // The order matters. After the answer that was cut off the button must still work, as the
    // second round presses it again; after the refusal it is disabled.
    for (const rule of [{ fault: 'cut' }, REFUSED] as const) {
      await bank.next(`${CARDS}/changeLimits`, rule);
      await press(page, 'Proceed');
      await expectNotice(page);
    }
    await expect(button(page, 'Proceed')).toBeDisabled();
  });

  test('a PIN that the bank leaves out is told, and Finish works', async ({ page, bank }) => {
    await roads.viewPin.walk(page);
    // The confirmation itself succeeds and just the PIN is missing, so the customer is told so,
    // sees no empty PIN, and can leave.
    await bank.next(`${CARDS}/showPins/*`, { method: 'PATCH', change: { cardPin: null } });
    await confirm(page, bank);
    await expectNotice(page, 'common.error_message_unexpected');
    await expect(page.locator('ravo-view-pin')).toHaveCount(0);
    await finish(page);
  });

  test('a list that failed does not say that there is no card to stop, and the next customer finds nothing of this one', async ({
    page,
    bank,
  }) => {
    await bank.next(`${CARDS}/credit`, REFUSED);
    await openCards(page, 'stop_reissue');
    await expectNotice(page, /Not now/);
    // An empty list and a list that failed look alike in the data, but telling the customer that
    // there is no card would be wrong.
    await expect(page.locator('ravo-no-results')).toContainText('loaded');
    await tryAgain(page);
    await expect(tile(page, EVERYDAY)).toBeVisible();
    await goOn(page, () => back(page));
    await bank.next(`${CARDS}/credit/*`, REFUSED);
    await openCards(page, 'eStatement');
    await expectNotice(page, /Not now/);
    await tryAgain(page);
    await expect(tile(page, EVERYDAY)).toBeVisible();

    // Cards loaded for the first customer would show up below if signing out left them in memory.
    await logOut(page);
    await signIn(page, 'hana.nocards');
    for (const [entry, text] of [
      ['eStatement', 'No Results Found'],
      ['details', 'There are not credit cards'],
      ['assign', 'No Results Found'],
      ['change_card_limit', 'There are not credit cards'],
      ['stop_reissue', 'any credit card to stop'],
    ]) {
      await openCards(page, entry);
      await expect(page.getByText(text)).toBeVisible();
      await goOn(page, () => back(page));
    }
    // These entries can't do anything without a card, so they send the customer home with a
    // notice, while those above open and say it on the screen.
    for (const entry of ['own_ccpayments', 'cash_advance', 'installment_options']) {
      await openCards(page, entry);
      await expectNotice(page, /Credit Card/);
      await expect(page).toHaveURL(/Home-main/);
    }
  });
});

test.describe('a first applicant', () => {
  /** Up to the form, with all that it asks for but the consents. */
  async function apply(page: Page, obligations?: string) {
    await openCards(page, 'apply_track_card');
    await expect(page).toHaveURL(/financial/);
    // `undefined` makes room for the third argument and lets a default apply, if there is one.
    await declare(page, undefined, obligations);
    await expectNotice(page, /name is too long/);
    await page.getByRole('textbox', { name: 'P.O BOX' }).fill('0452');
    for (const list of ['occupations', 'education-level', 'cities']) {
      await page.locator(`#select-${list}`).click();
      await page.getByRole('dialog').locator('ravo-choice-row').first().click();
      // The next list opens a dialog too, so this one has to be gone before the loop looks for a
      // dialog again.
      await expect(page.getByRole('dialog')).toBeHidden();
    }
  }

  test.beforeEach(({ page }) => signIn(page, 'abdul.first'));

  test('is asked for what the bank lacks, and finds it again after Edit', async ({ page, bank, look }) => {
    await apply(page);
    await look('cards-apply-missing');
    // The wait for the new window begins before the click, as the window could otherwise open
    // before anyone listens.
    const [terms] = await Promise.all([page.waitForEvent('popup'), page.getByRole('link', { name: 'Terms & Conditions' }).click()]);
    await terms.close();
    await press(page, 'Proceed');
    // One for each consent that is still missing.
    await expect(errors(page)).toHaveText(['Required', 'Required']);
    await consent(page);
    await page.getByText('In full').click();
    await radio(page, 1).check();
    await proceed(page);
    const first = await lastSent(bank, 'applications');
    // The post box keeps its leading zero, so it must be handled as text all the way.
    expect(first).toMatchObject({ poBox: '0452', deliveryMethod: 'KIOSK', paymentMethod: '100', cardLogoId: 2, account: { id: 2 } });
    expect(first).toMatchObject({
      creditCardLendingProgram: { dependents: '3', typeOfResidency: '1', declaredMonthlyObligations: { value: 1500.25 } },
    });

    await goOn(page, () => back(page));
    // Both consents have to be given anew. The other answers are kept, and the second request at
    // the end must equal the first without their being filled in again.
    await expect(page.getByRole('checkbox', { checked: false })).toHaveCount(2);
    await expectNotice(page, /name is too long/);
    await settled(page);
    await consent(page);
    await proceed(page);
    expect(await lastSent(bank, 'applications')).toEqual(first);
  });

  for (const way of ['Back', 'Cancel', 'Finish']) {
    test(`is declined and offered a prepaid card, from which ${way} leads on`, async ({ page, bank }) => {
      // Obligations this high make the bank decline the application, which sets off the offer of
      // another card.
      await apply(page, '20000');
      await consent(page);
      if (way === 'Cancel') {
        // The status comes in Arabic here. The application must count as declined all the same, so
        // the decision can't hang on an English word.
        const rejectErrorInformation = [{ description: 'Your obligations are too high.' }];
        const translated = { applicationInformation: { statusDescription: 'مرفوض' }, rejectErrorInformation };
        await bank.next(`${CARDS}/applications`, { change: { creditCardCreateApplication: translated } });
      }
      await press(page, 'Proceed');
      await expectNotice(page, /obligations are too high/);
      await expect(button(page, 'Proceed')).toBeDisabled();
      await goOn(page, () => press(page, 'Apply for Prepaid Card'));
      await expectNotice(page, /name is too long/);
      await settled(page);
      // Back leaves from the form of the prepaid card, the other two from its confirmation.
      if (way !== 'Back') await proceed(page);
      if (way !== 'Finish') {
        await goOn(page, () => (way === 'Back' ? back(page) : press(page, 'Cancel')));
        // Both ways return to the first step of the application and not to the declined form, so
        // one more step back leads home.
        await expect(page).toHaveURL(/applyTrackCreditCard-financial/);
        await back(page);
        await expect(page).toHaveURL(/Home-main/);
      } else {
        await confirm(page, bank);
        await press(page, 'Finish');
        await expect(page).toHaveURL(/dashboard-dashboard/);
      }
      // The reason for the decline must not follow the customer out of the flow.
      await expect(notices(page)).toHaveCount(0);
      // The declined application is neither sent again nor cancelled, whichever way the customer
      // leaves.
      await expect.poll(() => asked(bank, 'applications')).toEqual(['POST']);
    });
  }

  test('sees the products of the account that was pressed, also without their pictures', async ({ page, bank }) => {
    await open(
      page,
      'private.dashboard.account_management',
      'private.dashboard.credit_cards',
      'private.credit_cards.home.apply_track_card',
    );
    await expect(page).toHaveURL(/financial/);
    await press(page, 'Next');
    await expect(errors(page)).toHaveText(['Required', 'Required']);
    const noPicture = { method: 'GET', status: 404, body: {} } as const;
    // Three pictures fail, so the product has to appear by its name, with no broken image in its
    // place.
    await bank.next('/resources/creditcardtype/*', { ...noPicture, times: 3 });
    await declare(page);
    await expect(page.locator('ravo-card-product')).toHaveText([/Gold/]);
    await expect(page.locator('img')).toHaveCount(0);
    await expectNotice(page, /name is too long/);
    for (let step = 0; step < 2; step++) await goOn(page, () => back(page));
    const products = page.locator('ravo-card-product');
    await bank.next('/resources/creditcardtype/*', noPicture);
    // The wait leaves time to see the screen before the product arrives, when the one of the
    // account pressed earlier must already be gone.
    await bank.next(`${CARDS}/applications/logos/3`, { delay: 300 });
    await tap(page, tile(page, 'Travel'));
    await expect(page.getByText('You must select another account')).toBeVisible();
    await expect(products).toHaveCount(0);
    await goOn(page, () => back(page));
    await tap(page, tile(page, 'Travel'));
    // Coming a second time, there must be exactly one product: not the one of the other account,
    // and not this one twice.
    await expect(products).toHaveText(['Prepaid']);
    await expect(page.getByText('You must select another account')).toBeVisible();
  });
});
