/*
 * Times two ways out of the side menu with a slow bank. Signing in and opening the menu come
 * before the slowing, and a page counts as reached when its content stands without a full loader.
 */
import { type Page } from '@playwright/test';
import { openSideMenu, signIn } from '../../../e2e/support/customer.ts';
import { type Figure, slowBank, tap } from '../measures.ts';

const ANSWERED = 'body:not(:has(zui-loader-full))';

async function overview(page: Page) {
  await signIn(page);
  await openSideMenu(page);
  await slowBank(page);
  return tap(page, 'zui-side-menu-item .zui-icon-myInformation', `${ANSWERED} ravo-customer-record ravo-text-viewer`);
}

async function preferences(page: Page) {
  await signIn(page);
  await openSideMenu(page);
  await slowBank(page);
  // Two taps in a row are added up; the time between them isn't counted.
  const menu = await tap(page, 'zui-side-menu-item .zui-icon-bell', 'ravo-menu-item');
  return menu + (await tap(page, 'ravo-menu-item', `${ANSWERED} ravo-section ravo-select-account-card`));
}

export default [
  { what: 'side menu to filled information, slow bank', limit: 700, unit: 'ms', measure: overview },
  { what: 'side menu to preferences, slow bank', limit: 700, unit: 'ms', measure: preferences },
] satisfies Figure[];
