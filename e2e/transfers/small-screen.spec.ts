/*
 * Walks a transfer and a beneficiary form on a small screen and measures what the customer can
 * see. An open keyboard is imitated by making the viewport lower, and large text by doubling the
 * font size of the root element. The first test checks each stage at both text sizes before it
 * goes on to the next; the second measures the distance between a field and the foot of the page.
 */
import { type Locator, type Page } from '@playwright/test';
import {
  amount,
  boxes,
  button,
  codeField,
  expectNotice,
  giveCode,
  goBy,
  goOn,
  input,
  open,
  openSideMenu,
  signIn,
  tap,
  toggle,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { words } from '../support/words.ts';
import { TRANSFERS } from './steps.ts';

/**
 * Counts from 0 in whichever picker is on show. The first transfer step uses it for the
 * beneficiary and the next one for the account.
 */
const tile = (page: Page, index: number) => page.locator('ravo-picker-list ravo-tile [role=button]').nth(index);
/**
 * Asks for 99 percent instead of all, so that a fraction of a pixel lost to rounding doesn't fail
 * the test.
 */
const inView = (part: Locator) => expect(part).toBeInViewport({ ratio: 0.99 });
/**
 * Set on the root element, so sizes given in rem grow with it and sizes in pixels don't.
 */
const scaleText = (page: Page, size: string) => page.evaluate((size) => (document.documentElement.style.fontSize = size), size);

/** The numbers that are broken over two lines or run out of their card. */
const damagedNumbers = (page: Page) =>
  page.locator('.whole-number').evaluateAll((numbers) =>
    numbers
      .filter((number) => {
        // A number outside any card is measured against the body. An inline element has one client
        // rect per line, so more than one means that the number was broken.
        const [own, card] = [number, number.closest('.type-card') ?? document.body].map((one) => one.getBoundingClientRect());
        return number.getClientRects().length > 1 || own.left < card.left || own.right > card.right;
      })
      .map(({ textContent }) => textContent),
  );

inBothLanguages(() => {
  test('what to do next stays in view and numbers stay whole, also with large text and an open keyboard', async ({ page, bank, look }) => {
    // The normal size is checked first, then the doubled one, where the next control must still be
    // in view and no number may be damaged.
    const checkBothSizes = async (name: string, next: Locator) => {
      await inView(next);
      await scaleText(page, '200%');
      await look(`large-${name}`);
      await inView(next);
      expect(await damagedNumbers(page)).toEqual([]);
      await scaleText(page, '');
    };
    await signIn(page);
    await open(page, 'Transfers', 'Within KVB');
    await tap(page, tile(page, 1));
    await tap(page, tile(page, 0));
    await amount(page).fill('12500.5');
    await checkBothSizes('details', page.locator('#proceed'));
    await tap(page, '#proceed');

    await checkBothSizes('confirm', codeField(page));
    await page.setViewportSize({ width: 360, height: 440 });
    await inView(codeField(page));
    await inView(boxes(page).locator('.whole-number').first());
    await codeField(page).click();
    // The field is clicked before the height shrinks again, in the order in which a keyboard opens
    // on a phone.
    await page.setViewportSize({ width: 360, height: 340 });
    await inView(codeField(page));
    await page.setViewportSize({ width: 360, height: 740 });

    await openSideMenu(page);
    await look('confirm-menu');
    // Nothing of the page lies over an entry.
    for (const entry of await page.locator('zui-side-menu-item').all()) await entry.click({ trial: true });
    await page.keyboard.press('Escape');

    await giveCode(page, bank, '0000');
    await expectNotice(page);
    await bank.next(`${TRANSFERS}/*`, { method: 'PATCH', status: 400, body: { message: 'Not now.' } });
    // The boxes have the focus again, after a wrong code and after a refusal.
    await page.keyboard.type(await bank.code());
    await expectNotice(page, 'Not now.');
    await inView(page.getByText(words('components.mfa.again')));
    await look('confirm-again');
    // Typed without clicking a field or a button: the boxes must hold the focus, and the complete
    // code is enough to send it.
    await goOn(page, async () => page.keyboard.type(await bank.code()));
    await inView(button(page, 'Download'));
    await checkBothSizes('summary', page.locator('#finish'));
  });
});

test('neither the keyboard nor an error above the field in use leaves it behind the foot', async ({ page }) => {
  await signIn(page);
  await open(page, 'Transfers', 'Beneficiary Management');
  await toggle(page, 'Local');
  await goBy(page, 'Add New Beneficiary');
  // The last field of interest on the form, with room for an error above it once Account Number is
  // judged.
  const field = input(page, 'Short Name');
  const room = async () => (await page.locator('ravo-page-foot').boundingBox())!.y - (await field.boundingBox())!.y;
  // As high as an open keyboard leaves it. The field is then below the foot, or behind it.
  for (const height of [270, 360]) {
    // Each round starts from the full height, so that the click happens with everything open and
    // the shrinking comes after the focus.
    await page.setViewportSize({ width: 360, height: 740 });
    await field.click();
    await page.setViewportSize({ width: 360, height });
    // Measured from the top of the field to the top of the foot. With the foot at 200 and the
    // field at 150 the room is 50, which passes; a field behind the foot gives too little or a
    // negative number. Polled, because scrolling takes a moment.
    await expect.poll(room).toBeGreaterThan(40);
  }

  // Too short for an IBAN. Moving the focus on marks it invalid, and the message that appears
  // above pushes the field in use downwards.
  await input(page, 'Account Number').fill('SA12');
  await field.focus();
  await expect(input(page, 'Account Number')).toHaveAttribute('aria-invalid', 'true');
  await expect.poll(room).toBeGreaterThan(40);
});
