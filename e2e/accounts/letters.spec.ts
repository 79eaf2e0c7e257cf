/*
 * Takes a customer through the IBAN letter and the balance certificate, from the choice of an
 * account over the confirmation to the summary with its two documents. The second test stays on
 * the confirmation and makes first its reading, then its change fail, to see when Confirm can
 * still be pressed.
 */
import {
  back,
  balance,
  boxes,
  codeField,
  confirm,
  downloadReceipt,
  expectNotice,
  goOn,
  open,
  pick,
  SALARY,
  SAVINGS,
  signIn,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { accountTiles, openService } from './service-steps.ts';

const MENU = 'Iban Letter/Balance Certificate';

inBothLanguages(() => {
  test('a customer gets both letters, each with its receipt and its document', async ({ page, bank, look }) => {
    await signIn(page);
    await openService(page, MENU, 'IBAN Letter');
    await expect(accountTiles(page)).toHaveCount(4);
    await look('letter-main');
    await pick(page, SALARY);
    await confirm(page, bank);
    // An array asks for exactly two viewers in this order: one with SA and 22 digits, 24
    // characters in all, then one with 20 digits in a row.
    await expect(boxes(page).locator('ravo-text-viewer')).toHaveText([/SA\d{22}/, /\d{20}/]);
    expect(await downloadReceipt(page)).toContain('(Receipt: IBAN letter)');
    // Whatever its id says, this button on the summary hands over the letter itself; without a
    // locator, downloadReceipt fetches the receipt.
    expect(await downloadReceipt(page, page.locator('#cancelIbanLetter'))).toContain('(IBAN letter)');
    await goOn(page, () => back(page));

    await open(page, 'Issue Balance Certificate');
    await pick(page, SAVINGS);
    await codeField(page).waitFor();
    await look('letter-confirm');
    await confirm(page, bank);
    await look('letter-summary');
    await expect(boxes(page).locator('ravo-text-viewer').last()).toContainText('102,000');
    expect(await downloadReceipt(page)).toContain('(Receipt: Balance certificate)');
    expect(await downloadReceipt(page, page.locator('#cancelIbanLetter'))).toMatch(/\(Balance certificate\).*102,000/s);
    await tap(page, '#confirmIbanLetter');
    await expect(balance(page)).toContainText('24,350');
  });
});

test('a failed reading leaves Confirm on, a failed confirmation turns it off', async ({ page, bank }) => {
  await signIn(page, 'zaid.free');
  await openService(page, MENU, 'IBAN Letter');
  await pick(page, SALARY);
  await bank.next('/private/v1/eStatementStamp/*', { method: 'GET', status: 500 });
  await bank.next('/private/v1/eStatementStamp/*', { method: 'PATCH', change: { state: 'FAILED' } });
  // The method keeps the two prepared answers apart. The first press meets the failed GET and
  // leaves the button on; the second meets the PATCH that answers FAILED and turns it off.
  for (const disabled of [false, true]) {
    await page.locator('#confirm button').click();
    await expectNotice(page);
    await expect(page.locator('#confirm button')).toHaveJSProperty('disabled', disabled);
  }
  await tap(page, '#cancel');
  await expect(page).toHaveURL(/ibanLetterCertificate-main/);
});
