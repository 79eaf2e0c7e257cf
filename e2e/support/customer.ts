// What a customer does in every area. Names are the English words of the app, and find the Arabic ones too.
import { expect, type Locator, type Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { drawn } from './browser.ts';
import { enter, enterCode } from './sign-in.ts';
import type { Json } from '../../bank/server/contract.ts';
import type { Bank } from './test.ts';
import { buttonWords, labelled, someWords, words } from './words.ts';

/** The accounts that most customers have. */
export const [SALARY, SAVINGS, DOLLARS] = [/Salary|الراتب/, /Savings|الادخار/, /Travel|السفر/];

export const button = (within: Page | Locator, name: string) => within.getByRole('button', { name: buttonWords(name) });
export const press = (within: Page | Locator, name: string) => button(within, name).click();
export const field = (within: Page | Locator, label: string) => within.getByRole('textbox', { name: someWords(label) });
/** By its whole label, with or without the asterisk of a required field; of two with the same label, the first. */
export const input = (page: Page, label: string) => page.getByRole('textbox', { name: labelled(label) }).first();
export const dropdown = (page: Page, label: string) => page.locator('ravo-select, ravo-multi-select').filter({ hasText: someWords(label) });
export const amount = (page: Page) => page.locator('ravo-transfer-amount input[inputmode=decimal]');
export const note = (page: Page) => page.locator('ravo-dear-note');
/** That of the dashboard's first account. */
export const balance = (page: Page) => page.locator('ravo-dashboard-account .balance').first();
export const notices = (page: Page) => page.locator('zui-notification');
export const boxes = (page: Page) => page.locator('ravo-record-boxes');
export const codeField = (page: Page) => page.locator('zui-pin-code-field input').first();
const sideMenu = (page: Page) => page.locator('ravo-private > zui-side-menu');

/** From the start of the app, or from the login page if it is open already, to the dashboard. For customers who sign in without a code. */
export async function signIn(page: Page, user = 'omar.nocode') {
  if (page.url() === 'about:blank') await page.goto('/');
  await enter(page, user);
  await page.locator('.zui-footer__items .zui-contextual-link').first().waitFor();
}

/** Does something that leads to another page, and waits until that page stands alone. */
export async function goOn(page: Page, action: () => Promise<unknown>) {
  const before = page.url();
  // Listening first, since a page may stand only for a moment.
  await Promise.all([page.waitForURL((url) => url.href !== before), action()]);
  await drawn(page);
}

/** Taps something that leads to another page. A text is a selector. */
export const tap = (page: Page, spot: Locator | string) => goOn(page, () => (typeof spot === 'string' ? page.locator(spot) : spot).click());
/** Presses a button that leads to another page. */
export const goBy = (page: Page, name: string) => tap(page, button(page, name));
export const proceed = (page: Page) => goBy(page, 'Proceed');
export const finish = (page: Page) => goBy(page, 'Finish');
export const byFooter = (page: Page, entry: string) =>
  tap(page, page.locator('.zui-footer__items .zui-contextual-link').filter({ hasText: words(entry) }));

/** Follows tiles of the dashboard and entries of menus: `open(page, 'Transfers', 'Within KVB')`. */
export async function open(page: Page, ...entries: string[]) {
  for (const entry of entries) {
    await goOn(page, () =>
      page
        .locator('zui-card-button, ravo-menu-item')
        .filter({ hasText: words(entry) })
        .click(),
    );
  }
}

/** Taps a beneficiary or an account on each of the next pages. */
export async function pick(page: Page, ...tiles: (string | RegExp)[]) {
  for (const hasText of tiles)
    await goOn(page, () => page.locator('ravo-picker-list ravo-tile [role=button]').filter({ hasText }).first().click());
}

/** Opens a select and taps its choices, level by level. */
export async function select(field: Locator, ...choices: (string | RegExp)[]) {
  const page = field.page();
  const rows = page.locator('ravo-choice-row');
  await field.locator('.zui-form-field__data').click();
  for (const hasText of choices) await rows.filter({ hasText }).click();
  await rows.first().waitFor({ state: 'detached' });
  await drawn(page);
}

/** The same by the select's label. The bank's words for a choice are given in both languages: `/Egypt|مصر/`. */
export const choose = (page: Page, label: string, choice: string | RegExp) => select(dropdown(page, label), choice);

/** Types into fields, by their labels. */
export async function fill(page: Page, entries: Readonly<Record<string, string>>) {
  for (const [label, text] of Object.entries(entries)) await input(page, label).fill(text);
}

/** As an Arabic keyboard writes it. */
export const onArabicKeys = (text: string) => text.replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'[Number(digit)]).replace('.', '٫');

export const scrollTo = (page: Page, where: 'top' | 'end') =>
  page
    .locator('.zui-shell__content')
    .last()
    .evaluate(async (area, top) => {
      area.scrollTo(0, top ? 0 : area.scrollHeight);
      await new Promise(requestAnimationFrame);
    }, where === 'top');

/** Asks again for what couldn't be loaded. */
export const tryAgain = (page: Page) => page.locator('ravo-not-loaded button').first().click();

/** Follows the Edit link of a confirmation's box. */
export const edit = (page: Page, box = 0) => tap(page, boxes(page).getByText(words('Edit')).nth(box));

export async function toggle(page: Page, choice: string) {
  await page
    .locator('zui-radio-toggle-field label')
    .filter({ hasText: words(choice) })
    .click();
  await drawn(page);
}

export const openSideMenu = (page: Page) => page.locator('#right-action .zui-icon').click();

/** The same, beginning with an entry of the side menu. */
export async function openSetting(page: Page, entry: string, ...further: string[]) {
  await openSideMenu(page);
  await goOn(page, () => press(sideMenu(page), entry));
  await open(page, ...further);
}

export const back = (page: Page) => page.locator('#left-action .zui-icon').click();

/** The phone's own key. */
export const backKey = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('backbutton')));

/** Types the code that the bank has sent, once the page asks for it; or other digits. */
export const giveCode = (page: Page, bank: Bank, digits?: string) => enterCode(page, () => digits ?? bank.code());

/** Confirms the way the page asks for, by button or by code, and waits for the next page. */
export async function confirm(page: Page, bank: Bank) {
  const confirmButton = page.locator('#confirm button:enabled');
  await codeField(page).or(confirmButton).first().waitFor();
  await goOn(page, async () => ((await codeField(page).isVisible()) ? giveCode(page, bank) : confirmButton.click()));
}

/** Says that the bank's call has come, as soon as the page lets one. The test needs `page.clock.install()`. */
export async function takeCall(page: Page) {
  await page.locator('app-ivr-verification').waitFor();
  await page.clock.fastForward(6000);
  await press(page, 'components.ivr_verification.recived_call');
}

/** Two taps before the page can answer the first. */
export async function tapTwice(spot: Locator) {
  await spot.click({ trial: true });
  await spot.evaluate((element: HTMLElement) => [1, 2].forEach(() => element.click()));
}

/** Closes whatever notices there are. */
export async function closeNotices(page: Page) {
  await notices(page)
    .locator('button')
    .evaluateAll((buttons: HTMLElement[]) => buttons.forEach((one) => one.click()));
  await expect(notices(page)).toHaveCount(0);
}

/** Expects one notice and no more, and closes it. */
export async function expectNotice(page: Page, text: string | RegExp = /./) {
  await expect(notices(page)).toHaveText([typeof text === 'string' ? someWords(text) : text]);
  await closeNotices(page);
}

/** Presses Download, and answers the text of the PDF. */
export async function downloadReceipt(page: Page, link = page.locator('.zui-icon-filePdf')) {
  const [file] = await Promise.all([page.waitForEvent('download'), link.click()]);
  const pdf = readFileSync(await file.path(), 'latin1');
  expect(pdf).toMatch(/^%PDF/);
  return pdf;
}

/** Downloads and shares the receipt, and answers its text. */
export async function keepReceipt(page: Page) {
  const pdf = await downloadReceipt(page, page.locator('ravo-receipt-icons .zui-icon-filePdf'));
  await Promise.all([page.waitForEvent('console', (line) => line.text() === 'Shared success'), page.locator('.zui-icon-share').click()]);
  return pdf;
}

/** What the bank was asked to do with one kind of transaction: "POST" for a new one, else the state that it should get. */
export async function asked(bank: Bank, base: string): Promise<string[]> {
  const isOfKind = (path: string) => path === base || new RegExp(`^${base}/[\\da-f-]{36}$`).test(path);
  return (await bank.received())
    .filter(({ method, path }) => method !== 'GET' && isOfKind(path.split('?')[0]))
    .map(({ method, raw }) => (method === 'POST' ? method : (JSON.parse(raw) as { state: string }).state));
}

/** The bodies of the POSTs to a path, decrypted. */
export const posted = async (bank: Bank, path: string): Promise<Json[]> => (await bank.received(path, 'POST')).map(({ body }) => body);
export const lastPosted = async (bank: Bank, path: string): Promise<Json> => (await posted(bank, path)).at(-1);

/** Every dashboard from now on has a banner that starts this flow, without the home and its resets. */
export const advertise = (bank: Bank, keyFlow: string) => bank.next('/public/v1/banners', { times: 99, change: { keyFlow } });
