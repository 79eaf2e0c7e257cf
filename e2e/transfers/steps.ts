// What the tests of all kinds of transfer do.
import { type Page } from '@playwright/test';
import { open, signIn } from '../support/customer.ts';
import { type Bank } from '../support/test.ts';

export const TRANSFERS = '/private/v1/transfers';
/** The first takes IBANs and aliases instantly, the second only IBANs, the third nothing. */
export const [HARBOUR, CEDAR, DUNE] = [/Harbour Bank|بنك المرفأ/, /Cedar Bank|بنك الأرز/, /Dune Bank|بنك الكثيب/];

export const proceed = (page: Page) => page.locator('ravo-page-foot [id$=roceed] button');
export const finish = (page: Page) => page.locator('#finish, #saveChanges');
export const dailyLimit = (page: Page) => page.locator('ravo-daily-limit');

export async function start(page: Page, entry: string, user?: string) {
  await signIn(page, user);
  await open(page, 'Transfers', entry);
}

/** What the bank was asked to do below a path: "POST" or the new state, each with the last word of a path that has one. */
export const asked = async (bank: Bank, base = TRANSFERS) =>
  (await bank.received())
    .filter(({ method, path }) => method !== 'GET' && path.startsWith(base))
    .map(({ method, path, raw }) => {
      const rail = /\/([a-z]+)$/.exec(path.slice(base.length))?.[1];
      return [method === 'POST' ? method : (JSON.parse(raw) as { state: string }).state, rail].join(' ').trim();
    });
