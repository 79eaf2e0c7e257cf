import { type Locator, type Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { fillerIn } from '../../bank/routes/samples.ts';
import { back, goOn, notices, openSideMenu, signIn, tap } from '../support/customer.ts';
import { expect, inBothLanguages, overflow, test, untranslatedIn, watchRequests } from '../support/test.ts';

/** Signs in. `walk` opens each entry, checks its page, walks that too if it is a menu, and comes back. */
async function walker(page: Page) {
  const quiet = watchRequests(page);
  const seen = new Set<string>();

  async function check() {
    await quiet();
    const shown = await page.locator('body').innerText();
    const found = {
      keys: untranslatedIn(shown),
      filler: fillerIn(shown),
      notices: await notices(page).allInnerTexts(),
      isTooWide: (await page.evaluate(overflow)) > 1,
    };
    expect.soft(found, page.url()).toEqual({ keys: [], filler: [], notices: [], isTooWide: false });
  }

  async function walk(entries: Locator, reveal?: () => Promise<void>) {
    const from = page.url();
    for (let index = 0; index < (await entries.count()); index++) {
      await reveal?.();
      await tap(page, entries.nth(index));
      await check();
      const isNew = !seen.has(page.url());
      seen.add(page.url());
      if (isNew) await walk(page.locator('ravo-menu-item'));
      await goOn(page, () => back(page));
      await expect(page).toHaveURL(from);
      await quiet();
    }
  }

  await signIn(page);
  await check();
  return { walk, check, seen };
}

inBothLanguages(() => {
  test('every tile and footer entry leads through its menus to sound pages, and back', async ({ page }) => {
    test.slow();
    const { walk, seen } = await walker(page);
    await walk(page.locator('zui-card-button'));
    await walk(page.locator('.zui-footer__items .zui-contextual-link:not([aria-current])'));
    expect(seen.size).toBeGreaterThan(30);
  });

  test('so does every entry of the side menu', async ({ page }) => {
    test.slow();
    const { walk, seen } = await walker(page);
    await walk(page.locator('zui-side-menu-item'), () => openSideMenu(page));
    expect(seen.size).toBeGreaterThan(10);
  });
});

test('every key of a banner starts its flow from the dashboard, and Back returns', async ({ page, bank }) => {
  test.slow();
  const source = readFileSync('src/features/private/dashboard/dashboard/banner-flow.ts', 'utf8');
  const keys = [...source.matchAll(/^ {2}(SND_\w+): '(.+)',$/gm)];
  const announce = (index: number) => keys[index] && bank.next('/public/v1/banners', { change: { keyFlow: keys[index][1] } });
  expect(keys.length).toBeGreaterThan(20);

  await announce(0);
  const { check } = await walker(page);
  for (const [index, [, , flow]] of keys.entries()) {
    await page.locator('ravo-banner [role=button]').click();
    await expect(page).toHaveURL(new RegExp(`/${flow}-`));
    await check();
    // The dashboard asks for its banner each time it is shown.
    await announce(index + 1);
    await back(page);
    await expect(page).toHaveURL(/dashboard-dashboard/);
    await check();
  }
});
