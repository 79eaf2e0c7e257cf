/*
 * Walks one transfer from the login to the confirmation and times three taps on the way. The
 * figures share this walk, but each runs it from the start and keeps a single time. Filling in and
 * choosing between the taps isn't counted.
 */
import { type Page } from '@playwright/test';
import { PASSWORD, toFullLogin } from '../../../e2e/support/sign-in.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

/** Milliseconds for the waits of a transfer, with a bank that takes 100 ms for each answer. */
async function transfer(page: Page) {
  await page.goto('/');
  await toFullLogin(page);
  await page.locator('#username').fill('zaid.free');
  await page.locator('#password').fill(PASSWORD);
  // Placed after the form is filled, so that the login page itself loads without delay.
  await slowBank(page);
  const dashboard = await tap(
    page,
    '.zui-form__form > zui-button button',
    'body:has(.balance):has(zui-card-button):not(:has(zui-loader-full))',
  );
  // Needed for the way, not for a figure: the next tap finds its tile just when the menu stands.
  await tap(page, 'zui-card-button', 'ravo-menu-item');
  const beneficiaries = await tap(page, 'ravo-menu-item:nth-child(2)', 'ravo-beneficiaries-card');
  await page.locator('ravo-beneficiaries-card [role=button]').first().click();
  await page.locator('ravo-transfers-kvb-from-view ravo-tile [role=button]').first().click();
  await page.locator('ravo-transfer-amount input').first().fill('10');
  const confirmation = await tap(page, '#proceed button', 'ravo-record-boxes ravo-text-viewer');
  return { dashboard, beneficiaries, confirmation };
}

export default [
  { what: 'sign-in to dashboard, slow bank', limit: 1200, unit: 'ms', measure: async (page) => (await transfer(page)).dashboard },
  { what: 'tile to beneficiaries, slow bank', limit: 600, unit: 'ms', measure: async (page) => (await transfer(page)).beneficiaries },
  { what: 'Proceed to confirmation, slow bank', limit: 600, unit: 'ms', measure: async (page) => (await transfer(page)).confirmation },
] satisfies Figure[];
