/*
 * Moves the mouse like a finger over the sheet and the carousel of the kit and checks what opens,
 * closes or slides. Positions are measured in the page before the pointer is pressed, and the
 * moves go in small steps so that the components see a drag and not a jump.
 */
import { drawn } from '../support/browser.ts';
import { needsBuild } from '../support/fresh-build.ts';
import { expect, inBothLanguages, test } from '../support/test.ts';

needsBuild('kit');

test('a sheet closes by a drag, by a tap beside it and by a navigation', async ({ page }) => {
  await page.goto('/kit/index.html#/overlays');
  const sheet = page.getByRole('dialog');
  const open = async () => {
    await page.getByRole('button', { name: 'No settings' }).click();
    await expect(sheet.getByText('Rent')).toBeInViewport();
  };
  const drag = async (distance: number) => {
    const { x, y, width } = (await page.locator('.zui-hub__header').boundingBox())!;
    await page.mouse.move(x + width / 2, y + 10);
    await page.mouse.down();
    await page.mouse.move(x + width / 2, y + 10 + distance, { steps: 5 });
    await page.mouse.up();
    // Until then the sheet takes a click for a part of the drag.
    await drawn(page);
  };

  await open();
  // A drag upwards leaves the sheet open, and 120 pixels downwards close it.
  await drag(-60);
  await expect(sheet).toBeVisible();
  await drag(120);
  await expect(sheet).toBeHidden();

  await open();
  await page.mouse.click(100, 100);
  await expect(sheet).toBeHidden();

  await open();
  await page.evaluate(() => (location.hash = '#/text'));
  await expect(sheet).toBeHidden();
});

inBothLanguages((language) => {
  test('slides follow the finger and the reading direction', async ({ page }) => {
    await page.goto(`/kit/index.html#/carousel?language=${language}`);
    const dots = page.locator('zui-carousel').first().getByRole('button');
    const row = (await page.locator('.zui-carousel').first().boundingBox())!;
    const swipe = async (distance: number) => {
      // The swipe is centred on 195: a distance of 150 runs from 120 to 270, and -150 runs back.
      const [x, y] = [195 - distance / 2, row.y + 40];
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(x + distance, y, { steps: 5 });
      await page.mouse.up();
    };
    // The next slide comes in from the left in Arabic, so the finger moves right for it.
    const forward = language === 'ar' ? 1 : -1;
    await swipe(150 * forward);
    await expect(dots.nth(1)).toHaveAttribute('aria-current', 'true');
    await swipe(-150 * forward);
    await expect(dots.nth(0)).toHaveAttribute('aria-current', 'true');
    await dots.nth(0).press(language === 'ar' ? 'ArrowLeft' : 'ArrowRight');
    await expect(dots.nth(1)).toBeFocused();
    // One dot at a time can be reached with Tab, and the arrow keys move between them.
    await expect(dots.and(page.locator('[tabindex="0"]'))).toHaveCount(1);
  });
});
