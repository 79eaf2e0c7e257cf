/*
 * Looks after existing beneficiaries from the hub: activating, editing and deleting them, and
 * adding one by keyboard. The helpers lead from the hub to a beneficiary's details, from there
 * into the form, or straight to a deletion. Edits and deletions are both posted, confirmed with a
 * code and then read back from the bank, but at two different resources. Several tests go back and
 * forth between form and confirmation, to see which entries are kept and which are dropped.
 */
import { type Page } from '@playwright/test';
import type { Json } from '../../bank/server/contract.ts';
import { card, openHub } from '../beneficiaries/steps.ts';
import {
  asked,
  back,
  boxes,
  button,
  codeField,
  confirm,
  edit,
  fill,
  finish,
  goBy,
  goOn,
  input,
  lastPosted,
  notices,
  press,
  proceed,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { choose, select, SENDORA, showBeneficiary, showSection } from './remitter.ts';

const BENEFICIARIES = `${SENDORA}/beneficiaries`;
const DELETIONS = '/private/v2/sendora/beneficiaries';

/** The currency is the last thing that the form fills in. */
async function startEdit(page: Page) {
  await edit(page);
  // Holds the currencies of the beneficiaries edited here, with the Arabic word for pound, as
  // Hassan is also edited in that language. Another currency needs its word added, or the wait
  // runs out.
  await expect(select(page, 'Currency')).toHaveText(/pound|dollar|rupee|peso|جنيه/i);
}

/**
 * Only opens the deletion; it takes effect once the caller confirms it.
 */
async function remove(page: Page, name: string) {
  await showSection(page);
  await goOn(page, () => press(card(page, name), 'Delete'));
}

inBothLanguages(() => {
  test('activates one beneficiary, edits another and deletes a third', async ({ page, bank, look }) => {
    await openHub(page);
    await showBeneficiary(page, 'Oliver');
    await press(page, 'Call Me');
    await expect(button(page, 'Call Me')).toBeDisabled();
    await look('sendora-beneficiary');
    await goOn(page, () => back(page));

    await showBeneficiary(page, 'Hassan');
    // Hassan needs no activation, so the button is missing altogether, while for Oliver it stays
    // and is disabled after the call.
    await expect(button(page, 'Call Me')).toHaveCount(0);
    await startEdit(page);
    await expect(input(page, 'Date of Birth')).toHaveValue('05/03/1990');
    await look('sendora-edit');
    await choose(page, 'Branch', /Raml|الرمل/);
    // The two emptied fields differ: an email may be left out and has to vanish from the details,
    // while an empty account number must hold the form back.
    await fill(page, { Email: '', 'Account Number': '' });
    // Enter in a field far down sends the form, which then has to bring the faulty account number
    // into view.
    await input(page, 'Relationship with remitter').press('Enter');
    await expect(input(page, 'Account Number')).toBeInViewport();
    await fill(page, { 'Account Number': '100200300400' });
    await proceed(page);
    await confirm(page, bank);
    await press(page, 'Finish');
    await showBeneficiary(page, 'Hassan');
    await expect(boxes(page)).toContainText(/Raml|الرمل/);
    await expect(boxes(page)).not.toContainText('mail.example');
    await goOn(page, () => back(page));

    await remove(page, 'Samira');
    await codeField(page).waitFor();
    await look('sendora-delete-confirm');
    await confirm(page, bank);
    await look('sendora-delete-receipt');
    await finish(page);
    await showSection(page);
    await expect(card(page, 'Oliver')).toContainText(/\((Active|نشط)\)/);
    await expect(card(page, 'Samira')).toHaveCount(0);
    // One edit and one deletion, each posted once and confirmed. The activation of Oliver shows up
    // in neither list.
    expect([await asked(bank, BENEFICIARIES), await asked(bank, DELETIONS)]).toEqual([
      ['POST', 'SUCCESS'],
      ['POST', 'SUCCESS'],
    ]);
    // The request as it was sent must not show the name of the deleted person.
    expect((await bank.received(DELETIONS))[0].raw).not.toContain('Samira');
  });
});

test('an edit without a change posts the stored values, for every delivery type', async ({ page, bank }) => {
  test.slow();
  await openHub(page, 'zaid.free');
  // The wait for the answer starts together with the press, so a quick answer can't be missed.
  const [list] = await Promise.all([page.waitForResponse(`**${BENEFICIARIES}?*`), showSection(page)]);
  // Keeps the first beneficiary of each delivery type. For types A, A, B the search finds the
  // indexes 0, 0 and 2, so the second A is dropped because its own index is 1.
  const stored = ((await list.json()) as Json[]).filter(
    (one, i, all) => all.findIndex((other) => other.deliveryType === one.deliveryType) === i,
  );
  expect(stored).toHaveLength(9);

  for (const person of stored) {
    // The space after the name keeps a longer name that begins the same way from matching.
    await showBeneficiary(page, `${person.firstName} `);
    await startEdit(page);
    await proceed(page);
    const { type, sendoraBeneficiary: posted } = await lastPosted(bank, BENEFICIARIES);
    // What only the bank knows isn't sent, and the MoneyGram form names the agent of every type.
    const ofTheBank = /^(status|iban|baseBeneficiaryType|deliveryCurrency|deliveryDetail0|deliveryDetail1Description|agent)$/;
    // Fields that are null are dropped on both sides, so a field sent as null equals one that
    // isn't there.
    const entered = (record: Json) => Object.entries(record as object).filter(([name, value]) => value !== null && !ofTheBank.test(name));
    expect([type, Object.fromEntries(entered(posted))]).toEqual(['SNDBMOD', Object.fromEntries(entered(person))]);
    // Leaves the confirmation and then the details, since the next round starts from the hub
    // again.
    await goBy(page, 'Cancel');
    await goOn(page, () => back(page));
  }
});

test('another bank gets nothing of the old account, also after Edit on the confirmation', async ({ page, bank }) => {
  await openHub(page, 'zaid.free');
  await showBeneficiary(page, 'Hassan');
  await startEdit(page);
  // The person stays the same, so the names are kept, but an account number belongs to its bank
  // and has to be emptied.
  await choose(page, 'Bank', /Lotus/);
  await expect(input(page, 'English Name')).toHaveValue('Hassan');
  await expect(input(page, 'Account Number')).toHaveValue('');
  await fill(page, { 'Account Number': '777' });
  await proceed(page);
  // The new number is padded to ten digits, from 777 to 0000000777, and nothing is left of the
  // IBAN.
  expect((await lastPosted(bank, BENEFICIARIES)).sendoraBeneficiary).toMatchObject({
    ...{ deliveryDetail1: '102', deliveryDetail3: '0000000777', inputRestIBAN: null },
  });

  // The same rule must hold when the form comes back from the confirmation, where it is filled
  // from what was just entered.
  await edit(page);
  await expect(input(page, 'Account Number')).toHaveValue('0000000777');
  await choose(page, 'Country', /India/);
  await choose(page, 'Delivery Type', /^Bank deposit/);
  await choose(page, 'Bank', /Banyan/);
  await expect(input(page, 'English Name')).toHaveValue('Hassan');
  for (const name of ['Account Number', 'IFSC']) await expect(input(page, name)).toHaveValue('');
  // The code is typed in small letters and shown in capitals on the confirmation.
  await fill(page, { 'Account Number': '20045600781', IFSC: 'bnyn0000412' });
  await choose(page, 'Occupation', /Other/);
  await choose(page, 'Nationality', /Egyptian/);
  await proceed(page);
  await expect(boxes(page)).toContainText('BNYN0000412');
});

test('an edit that is given up leaves nothing behind, and the last beneficiary goes with its deletion', async ({ page, bank }) => {
  await openHub(page, 'zaid.free');
  await showBeneficiary(page, 'Priya');
  await startEdit(page);
  await fill(page, { 'English Name': 'Padma' });
  await proceed(page);
  // Going back from the confirmation keeps the changed name in the form; going back once more, out
  // of the form, drops it.
  await goOn(page, () => back(page));
  await expect(input(page, 'English Name')).toHaveValue('Padma');
  await goOn(page, () => back(page));
  await expect(boxes(page)).not.toContainText('Padma');
  await startEdit(page);
  await expect(input(page, 'English Name')).toHaveValue('Priya');
  // Two steps: from the form to the details, and from there to the hub.
  for (let pages = 2; pages > 0; pages--) await goOn(page, () => back(page));

  // The deletion is made for the first of two quick taps, and names that one.
  await showSection(page);
  const deleteButtons = button(card(page, /Priya|Arjun/), 'Delete');
  await expect(deleteButtons).toHaveCount(2);
  // Both clicks happen inside the page in one go. Two clicks from the test would each wait for
  // their button first, and the page could change in between.
  await goOn(page, () => deleteButtons.evaluateAll((both: HTMLElement[]) => both.forEach((one) => one.click())));
  await expect(boxes(page)).toContainText('Priya');
  await confirm(page, bank);
  // The bank reports an empty list as an error with this code. It has to be taken as having no
  // beneficiaries, so no notice may appear.
  await bank.next(BENEFICIARIES, { method: 'GET', status: 400, body: { details: [{ code: 'sendora.transfer.noBeneficiaryRegistered' }] } });
  await finish(page);
  // The answer has to be in before the checks for nothing, which would also pass on a page that is
  // still loading.
  await Promise.all([page.waitForResponse(`**${BENEFICIARIES}?*`), showSection(page)]);
  await expect(page.locator('ravo-bills-wrapper')).toHaveCount(0);
  await expect(notices(page)).toHaveCount(0);

  await goBy(page, 'Add New Beneficiary');
  // The select shows its label, so nothing of the edited beneficiary was carried over into the new
  // one.
  await expect(select(page, 'Country')).toHaveText('Country');
});

test('the form works by keyboard', async ({ page, bank }) => {
  await openHub(page, 'zaid.free');
  await showSection(page);
  await goOn(page, () => button(page, 'Add New Beneficiary').press('Enter'));
  for (const [label, option] of [
    ['Country', 'United Kingdom'],
    ['Delivery Type', 'Bank deposit'],
    ['Bank', 'Northgate'],
  ]) {
    // While the loader covers the page, the form may not take the key, so it has to be gone before
    // each choice.
    await expect(page.locator('zui-loader-full')).toHaveCount(0);
    await select(page, label).press('Enter');
    await page.getByRole('option', { name: option }).press('Enter');
    await expect(select(page, label)).toContainText(option);
  }
  await expect(select(page, 'Currency')).toHaveText('Pound sterling');
  await expect(page.locator('zui-loader-full')).toHaveCount(0);
  await input(page, 'IBAN').focus();
  // Typed without the country, which comes from the one chosen above, and in small letters, which
  // are sent as capitals.
  await page.keyboard.type('29ngtb60161331926819');
  // Relies on the order of the fields: each Tab from the IBAN has to land on the next name, and
  // Hart ends up as the last name.
  for (const name of ['Emma', 'Rose', 'Hart']) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(name);
  }
  await goOn(page, () => page.keyboard.press('Enter'));
  expect((await lastPosted(bank, BENEFICIARIES)).sendoraBeneficiary).toMatchObject({
    ...{ countryIBAN: 'GB', inputRestIBAN: '29NGTB60161331926819', lastName: 'Hart' },
  });
});
