/*
 * Picks dates, months and times on wheels, by keyboard and from calendars, and checks the limits
 * that the pickers keep. The clock is fixed before the page is opened, since the first day that
 * may be chosen follows from today. The same kit is then driven in three settings: the default
 * one, one without touch, where dates are typed, and one with the user agent of a phone, where
 * calendars are used.
 */
import { drawn } from '../support/browser.ts';
import { needsBuild } from '../support/fresh-build.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

needsBuild('kit');

test.beforeEach(async ({ page }) => {
  // Months count from zero, so this is 30 January 2025. The expected days and years below rest on
  // it.
  await page.clock.setFixedTime(new Date(2025, 0, 30, 9, 58));
  await page.goto('/kit/index.html#/dates');
});

test('a range of days is picked in two passes', async ({ page, look }) => {
  const [from, to] = [page.getByRole('textbox', { name: 'From' }).first(), page.getByRole('textbox', { name: 'To' }).first()];
  const wheel = (name: string) => page.getByRole('dialog').getByRole('spinbutton', { name });
  const done = page.getByRole('button', { name: 'Done' });

  // The end is tapped, but without a beginning the picker asks for that first and comes to the end
  // afterwards.
  await to.click();
  await expect(page.getByRole('dialog', { name: 'From' })).toBeVisible();
  await expect(page.getByText('Required', { exact: true })).toHaveCount(0);
  // Without a value it begins with the first day that may be chosen, tomorrow.
  await expect(wheel('Day')).toHaveAttribute('aria-valuetext', '31');
  // February 2025 has no 31st, so the day falls back to 28 when the month turns.
  await wheel('Month').press('ArrowDown');
  await expect(wheel('Day')).toHaveAttribute('aria-valuetext', '28');
  await look('kit-date-wheels');
  await done.click();

  await expect(page.getByRole('dialog', { name: 'To' })).toBeVisible();
  await expect(from).toHaveValue('28/02/2025');
  // One day earlier would be before the chosen beginning, 28/02/2025, so the wheel stays at 28.
  await wheel('Day').press('ArrowUp');
  await expect(wheel('Day')).toHaveAttribute('aria-valuetext', '28');
  await wheel('Month').press('ArrowDown');
  await done.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(to).toHaveValue('28/03/2025');

  // With a beginning the second half leads straight to the end. Cancel changes nothing.
  await to.click();
  await expect(page.getByRole('dialog', { name: 'To' })).toBeVisible();
  // The year is turned so that Cancel has something to throw away.
  await wheel('Year').press('ArrowDown');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(to).toHaveValue('28/03/2025');
  await expect(to).toBeFocused();
});

test('a month and a time turn on wheels, which a navigation closes', async ({ page }) => {
  const wheel = (name: string) => page.getByRole('dialog').getByRole('spinbutton', { name });
  const done = page.getByRole('button', { name: 'Done' });

  const month = page.getByRole('combobox', { name: 'Expiry date' });
  await month.press('Enter');
  await wheel('Month').press('ArrowUp');
  await done.click();
  await expect(month).toHaveText('December 2025');
  await month.click();
  await page.getByText('Ummalqura', { exact: true }).click();
  // Changing the calendar empties the field, and it stays empty until Done takes a month of the
  // new one.
  await expect(month).toHaveText('');
  await done.click();
  await expect(month).toHaveText('Muhárram 1446');

  const time = page.getByRole('combobox', { name: 'Time', exact: true });
  await expect(time).toHaveText('2:05 PM');
  await time.click();
  // Only the half of the day changes: 2:05 PM becomes 2:05 AM.
  await wheel('AM or PM').press('ArrowUp');
  await done.click();
  await expect(time).toHaveText('2:05 AM');

  await time.click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.evaluate(() => (location.hash = '#/text'));
  await expect(page.getByRole('dialog')).toBeHidden();
});

test.describe('with a keyboard', () => {
  test.use({ hasTouch: false });

  test('a date is typed, and only one that exists is kept', async ({ page }) => {
    const date = page.getByRole('textbox', { name: 'Date of birth' });
    await date.focus();
    await date.pressSequentially('0503');
    // The slashes are put in by the field after day and month, so digits alone are enough.
    await expect(date).toHaveValue('05/03/');
    await date.pressSequentially('2024x');
    await expect(date).toHaveValue('05/03/2024');
    // The field gets the whole date back with the next frame, and a key pressed before is lost.
    await drawn(page);
    // An incomplete date is not kept: with its last digit gone, the field is empty once it is
    // left.
    await date.press('Backspace');
    await date.blur();
    await expect(date).toHaveValue('');
    await date.focus();
    // Eight digits make a complete date, but there is no 31 February, so it is dropped as well.
    await date.pressSequentially('31022024');
    await expect(date).toHaveValue('');
  });

  inBothLanguages((language) => {
    test('a typed date before the earliest one is refused with its reason', async ({ page, look }) => {
      const from = page.locator('zui-datepicker-range-field input').first();
      await from.focus();
      // This is today by the fixed clock, one day before the earliest date, 31/01/2025.
      await from.pressSequentially('30012025');
      await from.press('Tab');
      await expect(from).toHaveValue('');
      await expect(from).toHaveAccessibleDescription(
        { en: 'The earliest date is 31/01/2025', ar: 'يجب ألا يسبق التاريخ 31/01/2025' }[language],
      );
      await look('kit-date-refused');
    });
  });
});

test.describe('on a phone', () => {
  test.use({
    userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0 Mobile Safari/537.36',
  });

  test('a range and a month are picked from calendars', async ({ page, look }) => {
    // The shared setup has already opened the wheels, so this test moves on to its own sample. The
    // clock stays fixed.
    await page.goto('/kit/index.html#/calendars');
    const [from, to] = [page.getByRole('textbox', { name: 'From' }), page.getByRole('textbox', { name: 'To' })];
    const calendar = page.getByRole('dialog');

    await from.click();
    await calendar.getByRole('button', { name: '31 January 2025' }).click();
    // A beginning alone is no range, so Done waits for the second day.
    await expect(calendar.getByRole('button', { name: 'Done' })).toBeDisabled();
    await calendar.getByRole('button', { name: '02 February 2025' }).click();
    await expect(calendar.getByText('Fri 31st Jan 2025 - Sun 2nd Feb 2025')).toBeVisible();
    await look('kit-calendar-months');
    await calendar.getByRole('button', { name: 'Done' }).click();
    await expect(calendar).toBeHidden();
    // One visit to the calendar fills both fields.
    expect([await from.inputValue(), await to.inputValue()]).toEqual(['31/01/2025', '02/02/2025']);

    const month = page.getByRole('combobox', { name: 'Month' });
    await month.click();
    // February 2025 lies after the month of the fixed clock and can not be chosen. The same month
    // of 2023 can, once the year is changed.
    await expect(calendar.getByRole('button', { name: 'Feb' })).toBeDisabled();
    await calendar.getByRole('button', { name: '2025', exact: true }).click();
    await calendar.getByRole('button', { name: '2023' }).click();
    await calendar.getByRole('button', { name: 'Feb' }).click();
    await expect(month).toHaveText('February 2023');
  });
});
