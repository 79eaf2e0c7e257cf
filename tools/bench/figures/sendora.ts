/*
 * Measures a remittance and the editing of its beneficiary, both with a slow bank. Each of the two
 * walks returns several values, and a figure runs the whole walk again to keep one of them.
 * Besides times, they count what was loaded: script that belongs to the form, and requests sent
 * more than once.
 */
import { type Page, type Response } from '@playwright/test';
import { openHub } from '../../../e2e/beneficiaries/steps.ts';
import { amount, open, signIn } from '../../../e2e/support/customer.ts';
import { payTo, showBeneficiary } from '../../../e2e/sendora/remitter.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

/** Milliseconds for the waits of a remittance, with a bank that takes 100 ms for each answer, and kilobytes of the form's code. */
async function remittance(page: Page) {
  const scripts: Promise<string>[] = [];
  const collect = (response: Response) => response.request().resourceType() === 'script' && scripts.push(response.text());
  // Listening starts before the sign-in, so that scripts of the first page count as well.
  page.on('response', collect);
  await signIn(page, 'zaid.free');
  await open(page, 'Transfers');
  // The entry differs from its neighbours by its text, which a plain selector can't express; the
  // attribute gives `tap` something to find.
  await page.locator('ravo-menu-item', { hasText: 'Sendora' }).evaluate((entry) => entry.setAttribute('data-measured', ''));
  await slowBank(page);
  const beneficiaries = await tap(page, '[data-measured]', 'ravo-recipient-card');
  await payTo(page, 'Hassan');
  await amount(page).fill('100');
  await page.getByText('Family support').waitFor();
  const quote = await tap(page, '#sendoraTransferProceed button', 'ravo-record-boxes ravo-text-viewer');
  page.off('response', collect);
  // A script counts as the form's if it contains this word. The word must therefore survive the
  // build and occur in the form's code, or the figure would stay at 0 whatever is loaded.
  const ofForm = (await Promise.all(scripts)).filter((code) => code.includes('frontZeros'));
  // Characters of uncompressed code, in thousands; a script counts in full even if the form is
  // just a part of it.
  return { beneficiaries, quote, formCode: ofForm.join('').length / 1000 };
}

/** The longest form: the default fields at a bank with branches. Seven look-ups follow one another. */
async function edit(page: Page) {
  await openHub(page, 'zaid.free');
  await showBeneficiary(page, 'Hassan');
  await slowBank(page);
  const lookUps: string[] = [];
  // Added right before the click, so requests from the way here stay out.
  page.on('request', (request) => request.url().includes('/sendora/') && lookUps.push(request.url()));
  // Start and end are read in different processes. `Date.now()` gives both the same clock, whereas
  // `performance.now()` counts from an origin of its own in each.
  const start = await page.getByRole('button', { name: /Edit/ }).evaluate((link: HTMLElement) => {
    link.click();
    return Date.now();
  });
  await page.waitForFunction(() => document.body.textContent.includes('Egyptian pound') && !document.querySelector('zui-loader-full'));
  const filled = Date.now() - start;

  const slowestKey = await page.getByRole('textbox', { name: 'Relationship' }).evaluate(async (input: HTMLInputElement) => {
    const times: number[] = [];
    for (const letter of ' and my best friend') {
      const before = performance.now();
      // The value grows by a letter at a time, and the event tells the form, since setting `value`
      // from script fires none.
      input.value += letter;
      input.dispatchEvent(new InputEvent('input', { bubbles: true, data: letter, inputType: 'insertText' }));
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      times.push(performance.now() - before);
    }
    return Math.max(...times);
  });
  // Nine requests to seven different addresses give 2. Those sent while typing count too, as the
  // list is read at the end.
  return { filled, slowestKey, repeated: lookUps.length - new Set(lookUps).size };
}

export default [
  {
    what: 'menu to remittance beneficiaries, slow bank',
    limit: 700,
    unit: 'ms',
    measure: async (page) => (await remittance(page)).beneficiaries,
  },
  { what: 'Proceed to the quote, slow bank', limit: 700, unit: 'ms', measure: async (page) => (await remittance(page)).quote },
  {
    what: 'code of the beneficiary form in a remittance',
    limit: 0,
    unit: 'KB',
    measure: async (page) => (await remittance(page)).formCode,
  },
  { what: 'Edit to the filled beneficiary form, slow bank', limit: 1600, unit: 'ms', measure: async (page) => (await edit(page)).filled },
  { what: 'look-ups repeated on the way there', limit: 0, unit: 'requests', measure: async (page) => (await edit(page)).repeated },
  { what: 'slowest key in that form', limit: 100, unit: 'ms', measure: async (page) => (await edit(page)).slowestKey },
] satisfies Figure[];
