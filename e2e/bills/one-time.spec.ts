/*
 * Pays a bill that isn't saved, from the choice of biller through the look-up and the amount to
 * the receipt. The number typed in the first step becomes the label of the amount field in the
 * second, which is how amountOf finds it. Look-ups that can't belong to the chosen biller must
 * stop the customer before the amount. The last two tests deal with the carousel of logos, which
 * has to work when pictures are late, missing or listed under a shortened code.
 */
import {
  boxes,
  back,
  confirm,
  expectNotice,
  goOn,
  keepReceipt,
  lastPosted,
  notices,
  onArabicKeys,
  pick,
  SALARY,
  select,
  tap,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { amountOf, BILLS, emptySelect, errors, expectBalance, fillTexts, lines, selects, start, texts, warning } from './steps.ts';

const ENTRY = 'One Time Sadad Payments';

inBothLanguages(() => {
  test('pays a bill once, begun from its biller’s logo', async ({ page, bank, look }) => {
    // One of the eight logos fails to load. It is left out of the carousel without a notice, so
    // seven remain.
    await bank.next('/resources/billerlogo/002/1/', { status: 500 });
    await start(page, ENTRY);
    const logos = page.locator('ravo-biller-logos img');
    await expect(logos).toHaveCount(7);
    const rentals = page.getByAltText(/Home Rentals|إيجار المساكن/);
    // The logo's position is looked up on the page, so the test doesn't depend on the order of the
    // billers.
    const place = await rentals.evaluate((logo) => [...document.querySelectorAll('ravo-biller-logos img')].indexOf(logo));
    // The logo has to be in view before it is clicked. Dots are used up to index 4: position 2
    // takes dot 2, and position 6 takes dot 4.
    await page.locator('.zui-carousel-pagination__item').nth(Math.min(place, 4)).click();
    await rentals.click();
    // The logo sets both lists, the group as well as the biller.
    await expect(selects(page)).toContainText([/Insurance and finance|التأمين والتمويل/, /Home Rentals|إيجار المساكن/]);
    await expect(notices(page)).toHaveCount(0);
    // Typed with Arabic digits and a space, the number must come out as 55667000, the label used
    // for the amount below.
    await fillTexts(page, onArabicKeys('5566 7000'));
    await look('once-main');
    await tap(page, '#proceed');

    // The amount is still empty, so the click shows an error and the customer stays on the page.
    await page.locator('#proceedPayment').click();
    await expect(errors(page)).toBeVisible();
    await expect(page.locator('ravo-text-viewer')).toContainText('120.00 SAR');
    await look('once-amount');
    await amountOf(page, '55667000').fill(onArabicKeys('50.75'));
    await tap(page, '#proceedPayment');
    await pick(page, SALARY);
    await look('once-confirm');
    await confirm(page, bank);
    await expect(boxes(page)).toContainText('24,300');
    await look('once-summary');
    expect(await keepReceipt(page)).toContain('50.75 SAR');
    // The customer pays less than is due, so the two amounts differ: 50.75 is what leaves the
    // account, and 120 stays the amount of the bill.
    expect(await lastPosted(bank, `${BILLS}/payments`)).toMatchObject({
      ...{ type: 'SADAD_BILL_PAYMENT', card: { id: 0, type: 'CREDIT' }, amount: { value: 50.75, currency: 'SAR' } },
      bill: { biller: '169', paymentType: 'POST', amount: { value: 120 } },
    });
    await tap(page, '#finish');
    await expectBalance(page, '24,300');
  });
});

test('a failed look-up is told once, the amount is the bill’s again after Back, and a rejection has its receipt', async ({
  page,
  bank,
}) => {
  // They must leave the other requests some room.
  await bank.next('/resources/billerlogo/*', { times: 99, fault: 'silent' });
  await start(page, ENTRY, 'zaid.free');
  await expect(selects(page).last()).toContainText('Noor Electricity');
  // The biller chosen at the start is removed to see that the look-up isn't sent without one.
  await emptySelect(selects(page).last());
  await fillTexts(page, 'Bill 12 or 13');
  await page.locator('#proceed').click();
  await expect(selects(page).last()).toContainText(/required/i);
  await select(selects(page).first(), 'Education');
  await page.locator('#proceed').click();
  // The leading word and the spaces are removed, but letters between digits stay, so the customer
  // can see what is wrong with the entry.
  await expect(texts(page)).toHaveValue('12or13');
  await fillTexts(page, 'Bill 12');
  await page.locator('#proceed').click();
  await expectNotice(page, /doesn’t know this subscriber/);
  // The list has to hold exactly one request. The attempts without a biller and with 12or13 never
  // reached the bank, and "Bill 12" was sent as 12.
  expect(await bank.received(`${BILLS}/payments/inquiryBill`)).toMatchObject([{ body: { biller: '062', subscription: '12' } }]);

  await fillTexts(page, '99990000');
  // An empty answer and a bill of another biller are both refused, although neither is an error by
  // its status.
  for (const answer of [{ status: 200, body: {} }, { change: { biller: '169' } }]) {
    await bank.next(`${BILLS}/payments/inquiryBill`, answer);
    await page.locator('#proceed').click();
    await expectNotice(page);
  }
  const biller = await selects(page).last().innerText();
  // 62 is taken as the same biller as 062. The text kept above shows that the list still has the
  // same choice after Back.
  await bank.next(`${BILLS}/payments/inquiryBill`, { change: { biller: '62' } });
  await tap(page, '#proceed');
  await goOn(page, () => back(page));
  await expect(selects(page).last()).toHaveText(biller, { useInnerText: true });
  await expect(texts(page)).toHaveValue('99990000');
  // An answer that names no biller is accepted too. The payment below must then carry 062, the
  // code of the customer's own choice.
  await bank.next(`${BILLS}/payments/inquiryBill`, { change: { biller: null } });
  await tap(page, '#proceed');
  await amountOf(page, '99990000').fill('');
  await expect(errors(page)).toBeVisible();
  await amountOf(page, '99990000').fill('5');
  await select(selects(page), 'Advance payment');
  await tap(page, '#proceedPayment');
  await goOn(page, () => back(page));
  // The typed 5 is dropped after Back and the amount due returns, while the chosen kind of payment
  // stays.
  await expect(amountOf(page, '99990000')).toHaveValue('120.00');
  await expect(selects(page)).toContainText('Advance payment');
  await tap(page, '#proceedPayment');
  await pick(page, SALARY);
  expect(await lastPosted(bank, `${BILLS}/payments`)).toMatchObject({ bill: { biller: '062' } });
  await confirm(page, bank);
  await expect(lines(page)).toContainText(/Failed.*rejected/s);
  await expect(warning(page)).toBeVisible();
  // A rejected payment still gets a receipt, but its total is nought because no money moved.
  await expect(boxes(page)).toContainText(/Total Amount\s*0\.00/);
  // Another payment begins with an empty number, not with the one just rejected.
  await tap(page, '#anotherPayment');
  await expect(texts(page)).toHaveValue('');
});

test('a slow logo neither locks the page nor takes the customer’s place in the carousel', async ({ page }) => {
  // Holds back one logo until the test resolves the promise, so its arrival can be timed exactly.
  const slow = Promise.withResolvers<void>();
  await page.route('**/resources/billerlogo/002/**', (route) => slow.promise.then(() => route.continue()));
  await start(page, ENTRY);
  const [logos, dots] = [page.locator('ravo-biller-logos img'), page.locator('.zui-carousel-pagination__item')];
  await expect(logos).toHaveCount(7);
  // The customer moves on while seven logos are shown. When the eighth joins, the same dot has to
  // stay current.
  await dots.nth(3).click();
  await expect(dots.nth(3)).toHaveAttribute('aria-current', 'true');
  slow.resolve();
  await expect(logos).toHaveCount(8);
  await expect(dots.nth(3)).toHaveAttribute('aria-current', 'true');
});

test('a logo leads to its biller, also if the bank leaves out the noughts', async ({ page, bank }) => {
  // The bank lists the biller as 15 here. The click works only if the page matches that with the
  // biller's padded code.
  await bank.next(`${BILLS}/billerLogos`, { status: 200, body: [{ billerId: '15', serviceGroupId: 1 }] });
  // The picture is asked for under the short code as well, so the request is redirected to the
  // padded one. Without a picture there would be no logo to click.
  await page.route('**/billerlogo/15/**', (route) => route.continue({ url: route.request().url().replace('/15/', '/015/') }));
  await start(page, ENTRY);
  await page.getByAltText('Oasis Water').click();
  await expect(selects(page).last()).toContainText('Oasis Water');
});
