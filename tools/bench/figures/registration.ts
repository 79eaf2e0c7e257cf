/*
 * Times step changes before sign-in, with the bank at full speed. One walk collects both lists,
 * first going to and fro between login and registration, then between registration and Nafath;
 * each figure repeats the walk and takes the median of its own list.
 */
import { type Page } from '@playwright/test';
import { toFullLogin } from '../../../e2e/support/sign-in.ts';
import { type Figure, median, tap } from '../measures.ts';

const REGISTER = 'ravo-register-account-button-component [role=link]';

/** From the login to the registration and back; from there to Nafath and back. */
async function stepChanges(page: Page) {
  await page.goto('/');
  await toFullLogin(page);
  const times = { registration: [] as number[], nafath: [] as number[] };
  for (let run = 0; run < 6; run++) {
    // Two times a run, there and back, so six runs give twelve.
    times.registration.push(await tap(page, REGISTER, '#register-identify'), await tap(page, '#authRegisterCancel button', REGISTER));
  }
  await tap(page, REGISTER, 'ravo-journey-lines .ltr:not(:empty)');
  await page.locator('input#register-identify').fill('1200000001');
  await page.locator('#authRegisterConfirm').click();
  for (let run = 0; run < 6; run++) {
    // After a cancel, the next run may start once the view is back and no loader covers it.
    await page.locator('body:not(:has(zui-loader-full)) ravo-auth-registration-opencif-view').waitFor();
    times.nafath.push(await tap(page, '#proceed button', '#cancelButtom'));
    await page.locator('.number').waitFor();
    await page.locator('#cancelButtom').click();
  }
  return times;
}

export default [
  { what: 'registration: step change', limit: 50, unit: 'ms', measure: async (page) => median((await stepChanges(page)).registration) },
  {
    what: 'hand-over to Nafath, two step changes',
    limit: 100,
    unit: 'ms',
    measure: async (page) => median((await stepChanges(page)).nafath),
  },
] satisfies Figure[];
