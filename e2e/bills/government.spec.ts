/*
 * Drives the form for government payments through a fee, a refund and a series of refusals, and
 * compares what the page shows with what the bank was sent. The first two journeys run in both
 * languages, so most of their texts are matched by patterns with an English and an Arabic half.
 * Lists are found by their position among those on the page, which shifts when a service adds or
 * drops one. Answers given to bank.next have to be queued before the step that asks for them.
 */
import { type Page } from '@playwright/test';
import {
  advertise,
  back,
  boxes,
  byFooter,
  confirm,
  expectNotice,
  goOn,
  keepReceipt,
  lastPosted,
  open,
  pick,
  SALARY,
  select,
  tap,
  tapTwice,
  toggle,
  tryAgain,
} from '../support/customer.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';
import { emptySelect, expectBalance, MOI, selects, start } from './steps.ts';

const ENTRY = 'Government Payments';
const FATHER = /1012345678/;
/**
 * Reads the value that a list shows, with index counted from 0 among the lists now on the page.
 */
const shown = (page: Page, index: number) => selects(page).nth(index).locator('.zui-form-field__data');

inBothLanguages(() => {
  test('pays a fee with lists and a Hijri date, and finds the form as it was after Back', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    // The preselected beneficiary shows that the list has loaded. Another one is chosen after
    // that, so a late answer can't replace the choice.
    await expect(shown(page, 2)).toContainText(FATHER);
    await select(selects(page).nth(2), /1087654321/);
    await select(selects(page).nth(4), /Five years|خمس سنوات/);
    // The birth date is still missing, so this is a plain click that leaves the customer on the
    // form, where the date is filled in next.
    await page.locator('#confirm').click();
    await page.locator('#BirthDate').click();
    await page.locator('.zui-picker__content [class*=done]').click();
    // The year has to start with 14, which tells a Hijri date from a Gregorian one.
    await expect(page.locator('#BirthDate')).toHaveValue(/^\d\d\/\d\d\/14\d\d$/);
    await page.locator('.zui-picker__content').waitFor({ state: 'detached' });
    // The picker's own proposal was accepted, so the date isn't known beforehand. It is kept here
    // and compared with the form after Back, the page that confirms and the request.
    const birth = await page.locator('#BirthDate').inputValue();
    await look('government-main');
    await tap(page, '#confirm');
    await pick(page, SALARY);
    await goOn(page, () => back(page));
    await expect(shown(page, 2)).toContainText('1087654321');
    await expect(shown(page, 4)).toContainText(/Five years|خمس سنوات/);
    await expect(page.locator('#BirthDate')).toHaveValue(birth);

    await tap(page, '#confirm');
    await pick(page, SALARY);
    await expect(boxes(page)).toContainText(birth);
    await look('government-confirm');
    await confirm(page, bank);
    await expect(boxes(page)).toContainText(/\d\d:\d\d:\d\d/);
    await look('government-summary');
    expect(await keepReceipt(page)).toContain('217.25 SAR');
    // The date is turned round for the bank, as in 05/09/1446 to 1446-09-05. Fields not named here
    // are ignored, but the list of params must have exactly three entries in this order.
    expect(await lastPosted(bank, `${MOI}/calculateFee`)).toMatchObject({
      ...{ billerCode: '091', serviceCode: '041', beneficiaryId: '1087654321' },
      params: [{ value: 'P' }, { value: '5' }, { name: 'BirthDate', value: birth.split('/').reverse().join('-') }],
    });
    await tap(page, '#finish');
    await expectBalance(page, '24,133');
  });

  test('asks for a refund, which then stands in its history', async ({ page, bank, look }) => {
    await start(page, ENTRY);
    await expect(shown(page, 2)).toContainText(FATHER);
    await toggle(page, 'Refund');
    // Another biller brings other beneficiaries, so the next line waits for the one that belongs
    // to it.
    await select(selects(page).first(), /Residents|المقيمين/);
    await expect(shown(page, 2)).toContainText('2233445566');
    // For someone unregistered the number is typed in a field instead of being chosen from the
    // list.
    await toggle(page, 'Unregistered');
    await page.locator('input#BeneficiaryId').fill('2111111111');
    // Leaves an optional list empty, to see that the refund is accepted without it.
    await emptySelect(selects(page).nth(2));
    await look('refund-main');
    await tap(page, '#confirm');
    // Makes sure that the step with the accounts is reached before one is picked. The anchor
    // belongs to the English half of the pattern alone.
    await expect(page.locator('zui-stepper')).toContainText(/^TO|إلى/);
    await pick(page, SALARY);
    await expect(boxes(page)).toContainText(SALARY);
    await look('refund-confirm');
    await confirm(page, bank);
    // This number identifies the refund, and the history is searched for it below.
    await expect(boxes(page)).toContainText('880035');
    await look('refund-summary');
    // A null here doesn't match a missing value, so both params have to be sent, and as null.
    expect(await lastPosted(bank, `${MOI}/refund`)).toMatchObject({
      biller: '090',
      service: '003',
      params: [{ value: null }, { value: null }],
    });

    await goOn(page, () => back(page));
    await open(page, 'Payment History');
    await toggle(page, 'Refund');
    await page.locator('ravo-refund-section-view zui-text-field input').fill('880035');
    await page.locator('#finish').click();
    await expect(page.locator('.entry')).toContainText(/Under review|قيد المراجعة/);
  });
});

test('long numbers keep their digits, the next tap works after a refusal, and Cancel and the banner start afresh', async ({
  page,
  bank,
}) => {
  await advertise(bank, 'SND_SADAD_GOVERNMENT_PAYMENTS');
  // Twenty digits with a leading nought. A JavaScript number would drop the nought and is exact to
  // about sixteen digits, so the value has to stay text all the way.
  const violation = '02345678901234567891';
  // Queued before the page opens, so that the first request for the beneficiaries fails and the
  // retry gets the usual answer.
  await bank.next(`${MOI}/beneficiaries`, { status: 500 });
  await start(page, ENTRY, 'zaid.free');
  await expectNotice(page);
  await tryAgain(page);
  await expect(shown(page, 2)).toContainText(FATHER);
  await emptySelect(selects(page).first());
  await page.locator('#confirm').click();
  // An array matches lists in order and skips those that don't fit, so this asks for at least two
  // lists that report a missing choice.
  await expect(selects(page)).toContainText([/required/i, /required/i]);
  await select(selects(page).first(), 'Traffic violations');
  await page.locator('#BeneficiaryId').fill('1222222222');
  await page.locator('#confirm').click();
  // The beneficiary is filled in by now, so the second field is the one still reported.
  await expect(page.locator('zui-text-field').nth(1)).toContainText(/required/i);
  await page.locator('#ViolationId').fill(violation);
  await tap(page, '#confirm');

  // Clicked directly, because the customer has to stay on this page after each refused fee.
  const account = page.locator('ravo-tile [role=button]').first();
  // Nobody confirms a fee that isn't on the page, or that of another biller.
  for (const answer of [{ status: 500 }, { status: 204 }, { change: { dueAmount: null } }, { change: { billerID: '090' } }]) {
    // An answer serves one request, so each round queues its own, and the same account can be
    // clicked again after the notice.
    await bank.next(`${MOI}/calculateFee`, answer);
    await account.click();
    await expectNotice(page);
  }
  // The code without its leading nought is accepted as the same biller, while 090 was refused
  // above.
  await bank.next(`${MOI}/calculateFee`, { change: { billerID: '93' } });
  await goOn(page, () => tapTwice(account));
  await expect(boxes(page)).toContainText('Traffic violations');
  await expect(boxes(page)).toContainText(violation);
  await expect(boxes(page)).not.toContainText('Number plate');
  await expect(page.locator('#confirm button')).toBeEnabled();
  // Both taps on the account together made one payment, not two.
  expect(await bank.received(MOI, 'POST')).toHaveLength(1);

  // The bank refuses the confirmation, and the button has to become usable again for another
  // attempt.
  await bank.next(`${MOI}/*`, { method: 'PATCH', status: 400 });
  await page.locator('#confirm').click();
  await expectNotice(page);
  await expect(page.locator('#confirm button')).toBeEnabled();
  await tap(page, boxes(page).getByRole('button', { name: /^Edit: Government/ }));
  await expect(page.locator('#ViolationId')).toHaveValue(violation);
  await tap(page, '#confirm');
  await pick(page, SALARY);
  // After Cancel the form shows its first choices again, and no longer the traffic violation.
  await tap(page, '#cancel');
  await expect(shown(page, 0)).toContainText('Driving licences');
  await expect(shown(page, 2)).toContainText(FATHER);

  // Leaves a different service chosen and goes Home halfway. The banner must then open a form with
  // the default service, not with this one.
  await select(selects(page).nth(1), 'lost licence');
  await expect(selects(page)).toHaveCount(4);
  await tap(page, '#confirm');
  await byFooter(page, 'Home');
  await tap(page, 'ravo-banner');
  await expect(shown(page, 1)).toContainText('Renew a licence');
});
