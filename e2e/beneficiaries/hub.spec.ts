/*
 * Goes through the hub where beneficiaries are listed by section: searching, renaming, activating
 * by a call, deleting and scrolling. Small locators for cards and the search field are shared by
 * the tests, which then move from the hub into a flow and back again. What the page shows is
 * compared with the requests that the simulated bank has received. Several tests queue a refusal
 * or a lost answer first and check on which page the customer ends up.
 */
import { type Page } from '@playwright/test';
import {
  advertise,
  asked,
  back,
  boxes,
  button,
  codeField,
  confirm,
  expectNotice,
  fill,
  finish,
  goBy,
  goOn,
  input,
  open,
  posted,
  press,
  proceed,
  scrollTo,
  signIn,
  tap,
  tapTwice,
  toggle,
} from '../support/customer.ts';
import { type Bank, expect, inBothLanguages, test } from '../support/test.ts';
import { BENEFICIARIES, card, openHub, startAdding, tile } from './steps.ts';

const DELETE = `${BENEFICIARIES}/delete`;
const cards = (page: Page) => page.locator('ravo-bills-wrapper');
const search = (page: Page, text: string) => page.locator('zui-text-field input').fill(text);
/**
 * Takes the section out of the path of each list request: a path ending in `beneficiaries/LOCAL`
 * gives LOCAL. Other GET requests give nothing and drop out.
 */
const listsAsked = async (bank: Bank) =>
  (await bank.received(undefined, 'GET')).flatMap(({ path }) => /beneficiaries\/([A-Z]+)$/.exec(path)?.[1] ?? []);

/** Of each section somebody who isn't active yet, by their full name in both languages. */
const sections = [
  { section: 'Within KVB', type: 'BANK', en: 'salma idr', ar: 'سلمى إدريس', needsCode: false },
  { section: 'Local', type: 'LOCAL', en: 'FADI', ar: 'فادي كرم', needsCode: false },
  { section: 'International', type: 'INTERNATIONAL', en: 'feather', ar: 'feather', needsCode: true },
];

inBothLanguages((language) => {
  test('in each section somebody is searched, renamed, called for and deleted', async ({ page, bank, look }) => {
    test.slow();
    await openHub(page);
    for (const { section, type, needsCode, ...names } of sections) {
      // Has to run anew after each return to the hub. The single card it ends with is what the
      // steps below rely on when they use `cards(page)` without a name.
      const find = async () => {
        await toggle(page, section);
        await search(page, names[language]);
        await expect(cards(page)).toHaveCount(1);
      };
      // The picture names are the same in each round, so they are taken in one round only.
      const lookOnce = (name: string) => (type === 'INTERNATIONAL' ? look(name) : undefined);
      await toggle(page, section);
      await cards(page).first().waitFor();
      await lookOnce('beneficiaries-hub');

      await find();
      await tap(page, cards(page).getByRole('button').first());
      await fill(page, { Nickname: 'Renamed' });
      await lookOnce('beneficiaries-rename');
      await goBy(page, 'Save');

      await find();
      // Only somebody who isn't active yet has Details on the card. The new nickname is used to
      // find the card, so the rename must have reached the list.
      await goOn(page, () => press(card(page, 'Renamed'), 'Details'));
      // Two quick taps must order one call. The check at the end of the test compares the recorded
      // calls with the sections one to one, so a second call would fail it.
      await tapTwice(button(page, 'Call Me'));
      await expect(page.locator('ravo-activation-call')).toContainText('05******');
      await lookOnce('beneficiaries-help');
      await goOn(page, () => back(page));

      await find();
      // The call has activated the beneficiary, and with that the button is gone.
      await expect(button(cards(page), 'Details')).toHaveCount(0);
      await goOn(page, () => press(cards(page), 'Delete'));
      // The confirmation is ready either with a code field or with an enabled button, depending on
      // the section. The picture has to wait for it.
      await (needsCode ? codeField(page) : page.locator('#confirm button:enabled')).waitFor();
      if (type !== 'BANK') await look(`beneficiaries-delete-${type.toLowerCase()}`);
      await confirm(page, bank);
      await expect(boxes(page)).toContainText('Renamed');
      await expect(boxes(page)).not.toContainText('ACTIVE');
      await lookOnce('beneficiaries-deleted');
      await finish(page);
      await toggle(page, section);
      // The list must be there before somebody can be missing from it. Without this wait the count
      // of 0 would also hold while the page is still loading.
      await cards(page).first().waitFor();
      await expect(card(page, 'Renamed')).toHaveCount(0);
    }
    expect(await posted(bank, `${BENEFICIARIES}/activation_callback`)).toMatchObject(sections.map(({ type }) => ({ type })));
  });
});

test('the Sendora section leads into its three flows', async ({ page, look }) => {
  await openHub(page);
  await toggle(page, 'Sendora Transf.');
  await cards(page).filter({ hasText: '20045600781' }).waitFor();
  await look('beneficiaries-sendora');
  // Each pair names a place to tap and the address it must lead to. Coming back returns to the
  // hub, where the section is chosen again for the next pair.
  for (const [spot, flow] of [
    [button(page, 'Add New Beneficiary'), /addSendoraBeneficiary-/],
    [cards(page).getByRole('button').first(), /sendoraBeneficiaryManagement-details/],
    [button(cards(page).first(), 'Delete'), /deleteSendoraBeneficiary-confirm/],
  ] as const) {
    await toggle(page, 'Sendora Transf.');
    await tap(page, spot);
    await expect(page).toHaveURL(flow);
    await goOn(page, () => back(page));
  }
});

test('after taps on two Sendora cards the confirmation shows the one whose delete was created', async ({ page, bank }) => {
  await openHub(page);
  await toggle(page, 'Sendora Transf.');
  await expect(cards(page).nth(1)).toContainText(' - ');
  const deletes = button(cards(page), 'Delete');
  // Both clicks happen inside the page in one go, so the app gets no time to move on between them.
  // Two clicks from the test would wait for the page and miss this case.
  await goOn(page, () => deletes.evaluateAll((all: HTMLElement[]) => all.slice(0, 2).forEach((one) => one.click())));
  const created = (await bank.received(undefined, 'POST')).flatMap(({ body }) => body?.sendoraBeneficiary?.firstName ?? []);
  expect(created).toHaveLength(1);
  // Either card may win. The page must show the name that was sent to the bank, or the customer
  // would confirm the deletion of somebody else.
  await expect(boxes(page)).toContainText(created[0]);
});

test('only sections that the roles keep are shown and loaded, and a failed rename stays on its page', async ({ page, bank }) => {
  await openHub(page, 'salem.sections');
  await expect(page.locator('zui-radio-toggle-field label')).toHaveText(['Local', 'International']);
  await tap(page, card(page, 'Bassam').getByRole('button').first());
  await fill(page, { Nickname: 'B.' });
  await press(page, 'Save');
  await expect(page.locator('zui-form-field-error')).not.toBeEmpty();
  await fill(page, { Nickname: 'Brother' });
  // The request succeeds as such with status 200, and only the state in the body tells of the
  // failure. The app has to read it, show a notice and keep the entry.
  await bank.next(`${BENEFICIARIES}/update_nickname/updatePost`, { status: 200, body: { state: 'FAILED' } });
  await press(page, 'Save');
  await expectNotice(page);
  await expect(input(page, 'Nickname')).toHaveValue('Brother');
  // A lost answer is looked up in the list.
  await bank.next(`${BENEFICIARIES}/update_nickname/updatePost`, { fault: 'lost' });
  await press(page, 'Save');
  await expect(card(page, 'Brother')).toBeVisible();
  // The Local section alone is loaded, three times over. Within KVB isn't shown to this customer
  // and International is never opened, so neither may be asked for.
  expect(await listsAsked(bank)).toEqual(['LOCAL', 'LOCAL', 'LOCAL']);
});

for (const [user, shown] of [
  ['omar.nocode', 'ravo-bills-wrapper'],
  ['sara.nosections', 'ravo-no-results'],
])
  test(`the banner opens the hub for ${user}`, async ({ page, bank }) => {
    await advertise(bank, 'SND_TRANSFERS_BEN_MANAGEMENT');
    await signIn(page, user);
    await tap(page, page.getByRole('button', { name: 'Money home within minutes' }));
    await expect(page.locator(shown).first()).toBeVisible();
    // A customer without sections still reaches the hub through the banner, but finds a note
    // instead of cards and no way to add anybody.
    await expect(button(page, 'Add New Beneficiary')).toHaveCount(user === 'omar.nocode' ? 1 : 0);
  });

test('somebody activated in the hub is offered for a standing order, and nobody inactive is', async ({ page }) => {
  await openHub(page);
  await toggle(page, 'International');
  // Shows that Margaret is in the hub. Otherwise her absence from the standing orders below would
  // prove nothing.
  await card(page, 'Margaret').waitFor();
  await goOn(page, () => back(page));
  await open(page, 'Standing Orders', 'International');
  // Waits for the one active beneficiary, so that the list has loaded before Margaret is counted
  // as missing.
  await expect(tile(page)).toContainText('Hamdan');
  await expect(tile(page, 'Margaret')).toHaveCount(0);

  await goOn(page, () => back(page));
  await goOn(page, () => back(page));
  await open(page, 'Beneficiary Management');
  await toggle(page, 'International');
  await goOn(page, () => press(card(page, 'Margaret'), 'Details'));
  await press(page, 'Call Me');
  await expect(button(page, 'Call Me')).toBeDisabled();
  await goOn(page, () => back(page));
  await goOn(page, () => back(page));
  await open(page, 'Standing Orders', 'International');
  // She was activated after this list had first been loaded, so a list kept from then would not
  // show her.
  await expect(tile(page, 'Margaret')).toHaveCount(1);
});

test('where a delete that is refused, or whose cancellation is, leaves the customer', async ({ page, bank }) => {
  const refusal = { status: 400, body: { message: 'Not now.' } };
  await openHub(page, 'zaid.free');
  // The refusal meets the creation of the request, so there is nothing to confirm and the customer
  // stays in the hub.
  await bank.next(DELETE, refusal);
  await press(cards(page).first(), 'Delete');
  await expectNotice(page, /Not now/);
  await expect(page).toHaveURL(/management-main/);

  // The flag tells whether a refused cancellation keeps the customer on the confirmation. Where it
  // doesn't, as in Local, Cancel leads to the hub even so.
  for (const [section, cancelStays] of [
    ['Within KVB', true],
    ['Local', false],
    ['International', true],
  ] as const) {
    await toggle(page, section);
    await goOn(page, () => press(cards(page).first(), 'Delete'));
    await page.locator('#confirm button:enabled').waitFor();
    // Cancel and the way back each try to cancel, so where the customer stays, two refusals are
    // needed. A rule left over in Local would hit the next round.
    await bank.next(`${DELETE}/*`, { method: 'PATCH', ...refusal, times: cancelStays ? 2 : 1 });
    await press(page, 'Cancel');
    await expectNotice(page, /Not now/);
    if (cancelStays) {
      await expect(page).toHaveURL(/beneficiaryDelete$/);
      // Unlike Cancel, going back leaves the confirmation although the bank refuses again.
      await back(page);
      await expectNotice(page, /Not now/);
    }
    await expect(page).toHaveURL(/management-main/);
  }
  expect(await asked(bank, DELETE)).not.toContain('SUCCESS');
});

test('where a new beneficiary that is cancelled leaves the customer, and what the next form holds', async ({ page, bank }) => {
  const entries = { 'Account Number': '20000000004321', 'Short Name': 'Cousin' };
  await openHub(page, 'zaid.free');
  // After a cancellation that the bank accepts the next form is empty. After a refused one it
  // still holds the entries.
  for (const [isRefused, kept] of [
    [false, ''],
    [true, 'Cousin'],
  ] as const) {
    await startAdding(page, 'Within KVB');
    await fill(page, entries);
    await proceed(page);
    if (isRefused) await bank.next(`${BENEFICIARIES}/add/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
    await goBy(page, 'Cancel');
    if (isRefused) await expectNotice(page, /Not now/);
    await startAdding(page, 'Within KVB');
    await expect(input(page, 'Short Name')).toHaveValue(kept);
    await goOn(page, () => back(page));
  }
});

test('a long list can be scrolled and searched to its end', async ({ page, bank }) => {
  // The ids run from 0 to 39, so `Payee 39` is the last one and lies at the very end of the list.
  const body = Array.from({ length: 40 }, (_, id) => ({ id, nickName: `Payee ${id}`, status: 'ACTIVE' }));
  await bank.next(`${BENEFICIARIES}/BANK`, { status: 200, body });
  await openHub(page);
  // Typed in lower case, and before any scrolling: the search must look through the whole list and
  // not only the cards already drawn.
  await search(page, 'payee 39');
  await expect(cards(page)).toHaveText([/Payee 39/]);
  await search(page, 'payee ');
  // Cards are added while scrolling, and `count` doesn't wait. The whole step is therefore
  // repeated until all 40 are there.
  await expect(async () => {
    await scrollTo(page, 'end');
    expect(await cards(page).count()).toBe(body.length);
  }).toPass();
  // Left for a card, the field loses its blank. The card must stay under the finger.
  const stays = await cards(page)
    .last()
    .evaluate(async (card) => {
      // The element is held inside the page throughout. If the list were drawn anew after the
      // field is left, this card would be detached and `isConnected` false, while a locator would
      // simply find its replacement.
      (document.activeElement as HTMLElement).blur();
      await new Promise((done) => setTimeout(done, 100));
      return card.isConnected;
    });
  expect(stays).toBe(true);
});
