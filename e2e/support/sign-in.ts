import { type Page } from '@playwright/test';
import { drawn } from './browser.ts';

export const PASSWORD = 'Palm2468';
export const PIN = '2468';

/** Whatever is shown before a customer is signed in. */
export const publicArea = (page: Page) => page.locator('ravo-public');

/** From wherever the public area stands to the empty fields for name and password. */
export async function toFullLogin(page: Page) {
  const [landing, switchUser, name] = ['#registerButton', '.zui-icon-switchUser', '#username, [role=tab]'].map((part) =>
    publicArea(page).locator(part).first(),
  );
  await landing.or(switchUser).or(name).first().waitFor();
  if (await landing.isVisible()) await page.locator('#loginButton').click();
  await switchUser.or(name).first().waitFor();
  if (await switchUser.isVisible()) await switchUser.click();
  await publicArea(page).getByRole('tab').first().click();
}

/** Sends name and password. What follows depends on the customer. */
export async function enter(page: Page, user: string, password = PASSWORD) {
  await toFullLogin(page);
  await page.locator('#username').fill(user);
  await enterPassword(page, password);
}

/** All that the page asks for when it greets the last customer. */
export async function enterPassword(page: Page, password = PASSWORD) {
  await page.locator('#password').fill(password);
  await page.locator('#password').press('Enter');
}

/** Types a code. `code` is called once the page takes one. */
export async function enterCode(page: Page, code: () => string | Promise<string>) {
  const box = page.locator('zui-pin-code-field input').first();
  await box.waitFor();
  // The page may be about to take the focus, which begins the code anew.
  await drawn(page);
  // A tap waits for the loader, behind which a new code may still be on its way.
  await box.click();
  await page.keyboard.type(await code());
}

export async function logOut(page: Page) {
  await page.locator('#right-action .zui-icon').click();
  await page.locator('ravo-private > zui-side-menu .zui-icon-switchOff').click();
  await page.locator('ravo-auth-login-view').waitFor();
}
