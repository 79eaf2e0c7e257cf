import { type Locator, type Page } from '@playwright/test';
import { asked, CARDS, roads } from '../cards/roads.ts';
import { button, codeField, goBy, notices, press, signIn } from '../support/customer.ts';
import { expect, test } from '../support/test.ts';

const RECEIVED = 'components.ivr_verification.recived_call';

const laterTap = async (page: Page, spot: Locator) => {
  await page.clock.runFor(1200);
  await spot.tap();
};
/** Each one too early after the one before. The last begins when the button has stood there for four seconds. */
const impatientTaps = async (page: Page, spot: Locator) => {
  for (const wait of [800, 800]) {
    await page.clock.runFor(wait);
    await spot.tap();
  }
};
const screenReader = (_: Page, spot: Locator) => spot.evaluate((element: HTMLElement) => element.click());

interface Foot {
  readonly user: string;
  /** From the confirmation to the foot. */
  readonly lead: (page: Page) => Promise<unknown>;
  readonly button: string;
  readonly counts: typeof laterTap;
  /** What the bank is asked then. */
  readonly sends: string[];
}
const feet: Readonly<Record<string, Foot>> = {
  'a confirmation': { user: 'zaid.free', lead: () => Promise.resolve(), button: 'Confirm', counts: laterTap, sends: ['SUCCESS'] },
  'a code': {
    user: 'omar.nocode',
    lead: (page) => codeField(page).waitFor(),
    button: 'Cancel',
    counts: impatientTaps,
    sends: ['CANCELLED'],
  },
  'a call': { user: 'dana.call', lead: (page) => press(page, 'Confirm'), button: RECEIVED, counts: laterTap, sends: ['IVR_STATUS'] },
  'the warning before a logout': {
    user: 'zaid.free',
    lead: (page) => page.clock.fastForward(575_000),
    button: 'Logout',
    counts: laterTap,
    sends: [],
  },
  'the last page': { user: 'zaid.free', lead: (page) => goBy(page, 'Confirm'), button: 'Finish', counts: screenReader, sends: [] },
};

for (const [name, { user, lead, button: text, counts, sends }] of Object.entries(feet)) {
  test(`the foot of ${name} takes no press that was meant for the page before`, async ({ page, bank }) => {
    await page.clock.install();
    await signIn(page, user);
    await roads.prepaid.walk(page);
    await lead(page);
    const spot = button(page, text);
    await spot.waitFor();
    // The bank wants some seconds for its call.
    await page.clock.fastForward(6000);
    await expect(spot).toBeEnabled();

    // As a customer has it, who sees the foot only now.
    await page.evaluate(() => document.documentElement.style.removeProperty('--zui-time-seen'));
    const show = (visibility: string) => page.evaluate((value) => (document.body.style.visibility = value), visibility);
    await show('hidden');
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1200));
    await show('');
    const [address, before] = [page.url(), await asked(bank, roads.prepaid.family)];
    // The first one misses it.
    const { x, y } = (await spot.boundingBox())!;
    await page.mouse.click(x - 4, y + 4);
    const lateEnd = () => spot.dispatchEvent('click', { detail: 1 });
    for (const stray of [lateEnd, () => spot.tap(), () => spot.click(), () => spot.press('Enter'), () => page.keyboard.down('Enter')]) {
      await page.clock.runFor(500);
      await stray();
    }
    await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    expect(await asked(bank, roads.prepaid.family)).toEqual(before);

    await counts(page, spot);
    await page.clock.resume();
    if (!sends.length) await expect(page).not.toHaveURL(address);
    await expect.poll(() => asked(bank, roads.prepaid.family)).toEqual([...before, ...sends]);
  });
}

/** Another app comes to the front, or goes. */
const turn = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('what has changed behind another app takes no press right after the return, and what was told there stays', async ({ page, bank }) => {
  const { family, walk } = roads.prepaid;
  await page.clock.install();
  await signIn(page, 'zaid.free');
  const create = await bank.hold(`${CARDS}/${family}`);
  const walked = walk(page);
  await expect.poll(() => asked(bank, family)).toEqual(['POST']);
  await turn(page, 'hidden');
  await create();
  await walked;
  const spot = button(page, 'Confirm');
  await expect(spot).toBeEnabled();
  await page.evaluate(() => document.documentElement.style.removeProperty('--zui-time-seen'));
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));
  await turn(page, 'visible');
  await spot.tap();
  expect(await asked(bank, family)).toEqual(['POST']);

  const refuse = await bank.hold(`${CARDS}/${family}/*`, { status: 422, body: { message: 'Not today.' } });
  await laterTap(page, spot);
  await page.clock.resume();
  await expect.poll(() => asked(bank, family)).toEqual(['POST', 'SUCCESS']);
  await turn(page, 'hidden');
  await refuse();
  await expect(notices(page)).toContainText('Not today.');
  await page.clock.runFor(60_000);
  await turn(page, 'visible');
  await expect(notices(page)).toHaveCount(1);
  await page.clock.runFor(20_000);
  await expect(notices(page)).toHaveCount(0);
});
