/*
 * Adds remittance beneficiaries of each delivery type and checks what the bank receives. A test
 * starts at the list of recipients, makes the choices that shape the form, fills in the fields
 * these leave, and goes on to the confirmation and the receipt. The bank fixture plays the other
 * side: answers are set ahead with `next`, and requests are read back with `lastPosted` and
 * `asked`. The table of ways feeds one long test per user, and the last test covers refusals and
 * failures.
 */
import { type Page } from '@playwright/test';
import {
  amount,
  asked,
  back,
  boxes,
  codeField,
  confirm,
  expectNotice,
  fill,
  finish,
  goBy,
  goOn,
  input,
  keepReceipt,
  lastPosted,
  notices,
  open,
  press,
  tap,
  tapTwice,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { someWords } from '../support/words.ts';
import { choose, payTo, select, SENDORA, startTransfer } from './remitter.ts';

const BENEFICIARIES = `${SENDORA}/beneficiaries`;
const proceed = (page: Page) => page.locator('#proceedAddNewBeneficiarySendora button');
const addNew = (page: Page) => tap(page, '#newBeneficiary');

const [EGYPT, INDIA, PHILIPPINES] = [/Egypt|مصر/, /India|الهند/, /Philippines|الفلبين/];
/**
 * Anchored at both ends, because `choose` clicks the first option that matches, and a longer name
 * containing these words must not be taken.
 */
const DEPOSIT = /^(Bank deposit|إيداع بنكي)$/;
const NAMES = { 'English Name': 'Aya', 'English Second Name': 'Noor', 'English Third Name': 'Zaki' };
const CONTACT = { ...NAMES, Phone: '639170000555', 'Beneficiary Address': 'Rizal Avenue 5', City: 'Manila' };

/**
 * Makes the choices one after another in the order in which the keys are written, since a later
 * list depends on the earlier answers. Country has to stand before Delivery Type, and that before
 * Bank or Agent.
 */
async function chooseAll(page: Page, choices: Readonly<Record<string, RegExp>>) {
  for (const [label, option] of Object.entries(choices)) await choose(page, label, option);
}

inBothLanguages(() => {
  test('a first beneficiary is added with the default fields, activated and paid', async ({ page, bank, look }) => {
    await startTransfer(page, 'imran.first');
    await addNew(page);
    await chooseAll(page, { Country: EGYPT, 'Delivery Type': DEPOSIT, Bank: /Papyrus|البردي/, Branch: /Garden|جاردن/ });
    await expect(page.getByText('14 Nile Corniche')).toBeVisible();
    // Pressed while required fields are still empty, to bring up the errors. It is a plain click,
    // as the form stays where it is.
    await proceed(page).click();
    await look('sendora-form-errors');
    await chooseAll(page, { Currency: /dollar|دولار/, Occupation: /^(Other|أخرى)$/, Nationality: /Egyptian|مصري/ });
    // The account number mixes Arabic and Latin digits, and the IBAN has spaces and invisible
    // direction marks around it, as pasted text may. The form has to clean both: the request below
    // carries 123456 and an IBAN without spaces or marks.
    await fill(page, {
      ...{ 'Account Number': '١٢٣456', IBAN: '\u2066EG38 0019 0005 0000 0000 2631 8000 2\u2069', City: 'Cairo', State: 'Cairo', ...NAMES },
      'English Fourth Name': 'Amin',
      'Postal Code': '11511',
      Phone: '+201000000555',
      'Place of Birth': 'Giza',
      'Other occupation': 'Potter',
      ...{ 'Beneficiary Address': 'Nile Street', 'Beneficiary Address 2': 'Zamalek', 'Relationship with remitter': 'Sister' },
    });
    // The year is moved by a single key press just to get a date in; no expectation below names
    // the date.
    await input(page, 'Date of Birth').click();
    await page
      .getByRole('dialog')
      .getByRole('spinbutton', { name: /Year|السنة/ })
      .press('ArrowUp');
    await press(page.getByRole('dialog'), 'Done');
    await input(page, 'IBAN').scrollIntoViewIfNeeded();
    await look('sendora-form');
    await tap(page, proceed(page));

    await expect(boxes(page)).toContainText('EG380019000500000000263180002');
    await codeField(page).waitFor();
    await look('sendora-add-confirm');
    await confirm(page, bank);
    await expect(page.locator('#callMeAddBeneficiarySendora button')).toBeDisabled();
    await look('sendora-add-receipt');
    expect(await keepReceipt(page)).toContain('Aya Noor Zaki');
    // The IBAN travels in two parts, the country's two letters and the rest: EG380019… becomes EG
    // and 380019…. The currency is sent as the code USD, though it was chosen by its name.
    expect((await lastPosted(bank, BENEFICIARIES)).sendoraBeneficiary).toMatchObject({
      deliveryDetail3: '123456',
      deliveryCurrencyCode: 'USD',
      countryIBAN: 'EG',
      inputRestIBAN: '380019000500000000263180002',
    });
    await finish(page);

    await open(page, 'Sendora');
    await payTo(page, 'Aya');
    await amount(page).fill('375');
    await choose(page, 'Purpose of Transfer', /Education|تعليم/);
    await goBy(page, 'Proceed');
    await confirm(page, bank);
    await expect(boxes(page)).toContainText('100.01');
  });

  test('MoneyGram’s own fields follow the agent, and come back from the confirmation', async ({ page, bank, look }) => {
    await startTransfer(page, 'zaid.free');
    await addNew(page);
    await chooseAll(page, { Country: INDIA, 'Delivery Type': /MoneyGram deposit|إيداع عبر/, Agent: /by code|بالرمز/ });
    await fill(page, { 'Bank Code': 'BNYN0000412', 'Account Number': '445566', ...CONTACT });
    // Another agent brings other fields. The bank is now picked from a list, so Bank Code has to
    // disappear, and the account number is filled in anew.
    await chooseAll(page, { Agent: /Partner|الشريكة/, Bank: /Monsoon/ });
    await expect(input(page, 'Bank Code')).toHaveCount(0);
    await fill(page, { 'Account Number': '778899' });
    const taxNumber = page.getByRole('textbox', { name: /Tax number|الرقم الضريبي/ });
    await taxNumber.fill('778899');
    await look('sendora-form-moneygram');
    await tap(page, proceed(page));
    const first = await lastPosted(bank, BENEFICIARIES);
    expect(first.sendoraBeneficiary).toMatchObject({
      agent: '312',
      deliveryDetail6: null,
      deliveryDetail8: 'Monsoon Bank',
      deliveryDetail9: '778899',
    });

    await goOn(page, () =>
      boxes(page)
        .getByRole('button', { name: someWords('Edit') })
        .click(),
    );
    await expect(taxNumber).toHaveValue('778899');
    await tap(page, proceed(page));
    // The whole request is compared and not a few fields, so a value that was lost or added on the
    // way back from the confirmation would show.
    expect(await lastPosted(bank, BENEFICIARIES)).toEqual(first);
    await confirm(page, bank);
    await expect(boxes(page)).toContainText('Monsoon Bank');
    // Edit cancels the first request before the form returns, and the second is the one that gets
    // confirmed. Without the CANCELLED in between, two would be open at once.
    expect(await asked(bank, BENEFICIARIES)).toEqual(['POST', 'CANCELLED', 'POST', 'SUCCESS']);
  });
});

/**
 * The type is what the bank must receive as `deliveryType`; the choices and entries are keyed by
 * the labels on the form.
 */
type Way = readonly [type: string, choices: Record<string, RegExp>, entries: Record<string, string>];
/**
 * The same option can lead to different types, depending on the country: Express gives XMDDEPOSIT
 * in India and XMPICKUP in the Philippines. The choices therefore belong together, and their order
 * counts.
 */
const WAYS: readonly Way[] = [
  ['DDEPOSIT', { Country: EGYPT, 'Delivery Type': DEPOSIT, Bank: /Lotus/ }, { 'Account Number': '123', ...NAMES }],
  [
    'XMDDEPOSIT',
    { Country: INDIA, 'Delivery Type': /Express/, Bank: /Monsoon/, Branch: /Marine/ },
    { 'Account Number': 'NR123456', ...NAMES },
  ],
  [
    'PICKUP',
    { Country: EGYPT, 'Delivery Type': /Cash/, Agent: /Felucca/, Location: /Dokki/ },
    { ...NAMES, 'Recipient ID number and ID Type': 'A1234567 Passport' },
  ],
  ['XMPICKUP', { Country: PHILIPPINES, 'Delivery Type': /Express/, Agent: /Sampaguita/, Currency: /peso/ }, NAMES],
  ['COURIER', { Country: PHILIPPINES, 'Delivery Type': /^Courier/, Courier: /Island/ }, CONTACT],
  ['DIRCOUR', { Country: PHILIPPINES, 'Delivery Type': /Direct/, Courier: /Luzon/ }, CONTACT],
  ['MONEYGRAM PICKUP', { Country: /States/, 'Delivery Type': /MoneyGram/, State: /Texas/, City: /Houston/, Agent: /Bayou/ }, NAMES],
];
/**
 * Kept out of the shared list because only zaid.free goes through it. It asks for a mobile number
 * besides the phone, given here without the leading 63.
 */
const MONEYGRAM_COURIER: Way = [
  'MONEYGRAM COURIER',
  { Country: PHILIPPINES, 'Delivery Type': /MoneyGram/, Agent: /Home/, State: /Iloilo/ },
  { ...CONTACT, Mobile: '9170000555' },
];

// Makes one test per user: ravi.standard adds seven beneficiaries, zaid.free those seven and the
// courier, so eight.
for (const [user, ways] of [
  ['ravi.standard', WAYS],
  ['zaid.free', [...WAYS, MONEYGRAM_COURIER]],
] as const) {
  test(`${user} adds a beneficiary of each delivery type`, async ({ page, bank }) => {
    test.slow();
    await startTransfer(page, user);
    for (const [deliveryType, choices, entries] of ways) {
      await addNew(page);
      await chooseAll(page, choices);
      await fill(page, entries);
      // An empty select shows its own label, so this waits until a currency is in. Only XMPICKUP
      // chooses one by hand; for the others the form has to supply it.
      await expect(select(page, 'Currency')).not.toHaveText('Currency');
      await tap(page, proceed(page));
      expect(await lastPosted(bank, BENEFICIARIES)).toMatchObject({ type: 'SNDBABSO', sendoraBeneficiary: { deliveryType } });
      await confirm(page, bank);
      await finish(page);
      await open(page, 'Sendora');
    }
    // Every beneficiary added here has Aya as its first name, so the number of cards must equal
    // the number of ways. A user who already had an Aya would upset the count.
    await expect(page.locator('ravo-recipient-card', { hasText: 'Aya' })).toHaveCount(ways.length);
  });
}

test('gets on after a closed way, a failed look-up and a refusal, without starting again', async ({ page, bank }) => {
  await startTransfer(page, 'zaid.free');
  // Set before the form opens, as the countries are asked for there. The form isn't left after the
  // notice: the next choice is a country again.
  await bank.next(`${SENDORA}/countries`, { status: 500 });
  await addNew(page);
  await expectNotice(page);
  await chooseAll(page, { Country: /Pakistan/, 'Delivery Type': DEPOSIT });
  await expect(notices(page)).toHaveText(/for Pakistan is currently unavailable/);

  // The next choice takes the banner away.
  await bank.next(`${SENDORA}/banks/info_id`, { status: 500 });
  await chooseAll(page, { Country: EGYPT, 'Delivery Type': DEPOSIT, Bank: /Lotus/ });
  await expectNotice(page);
  // Eleven digits are one too many for this bank, so the error names the limit of 10. A short
  // number is accepted and padded: 123 gets seven zeros in front and becomes 0000000123.
  await fill(page, { 'Account Number': '12345678901', ...NAMES });
  await expect(page.locator('zui-form-field-error').filter({ hasText: '10' })).toBeVisible();
  await fill(page, { 'Account Number': '123', ...NAMES });
  await expect(input(page, 'Account Number')).toHaveValue('0000000123');
  // The look-up for the bank failed above, so the currency is expected only after this press; the
  // press sends no beneficiary yet.
  await proceed(page).click();
  await expect(select(page, 'Currency')).toHaveText('Egyptian pound');

  await bank.next(BENEFICIARIES, { method: 'POST', status: 400, body: { message: 'This account is closed.' } });
  await proceed(page).click();
  await expectNotice(page, 'This account is closed.');
  await goOn(page, () => tapTwice(proceed(page)));
  await goOn(page, () => back(page));
  await expect(input(page, 'Account Number')).toHaveValue('0000000123');
  // The first POST is the refused one. The double tap adds just one more, and going back cancels
  // it. The list is polled because the cancellation may still be on its way when the form is back.
  await expect.poll(() => asked(bank, BENEFICIARIES)).toEqual(['POST', 'POST', 'CANCELLED']);
});
