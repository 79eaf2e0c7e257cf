import { type Page } from '@playwright/test';
import { notices } from '../support/customer.ts';
import { enter, publicArea, toFullLogin } from '../support/sign-in.ts';
import { expect, test } from '../support/test.ts';
import { words } from '../support/words.ts';

const APPLICATION = '/public/v1/applications';

/** Runs in the browser: a phone without a network, whose customer refuses the position. Its dialogs pause the app, as Android's do. */
function startPhone() {
  const tell = (event: string) => document.dispatchEvent(new Event(event));
  const phone = {
    questions: 0,
    leave: () => tell('pause'),
    comeBack: () => tell('resume'),
    connect() {
      connection.type = 'wifi';
      tell('online');
    },
  };
  const connection = { type: 'none' };
  const geolocation = {
    requestPermission(answer: (isAllowed: boolean) => void) {
      phone.questions++;
      setTimeout(phone.leave);
      setTimeout(() => {
        answer(false);
        phone.comeBack();
      }, 100);
    },
  };
  for (const [name, value] of Object.entries({ connection, geolocation })) Object.defineProperty(navigator, name, { value });
  const device = { platform: 'Android', uuid: 'phone-1' };
  Object.assign(window, { phone, device, tessarol: { device: true }, nativeMockConfig: false, nativeBridge: { platformId: 'android' } });
  // Also for whoever listens late.
  const listen = document.addEventListener.bind(document);
  document.addEventListener = (type: string, listener: EventListener, options?: AddEventListenerOptions) =>
    type === 'deviceready' ? setTimeout(listener) : listen(type, listener, options);
}
type Phone = Record<'leave' | 'comeBack' | 'connect', () => void> & { readonly questions: number };
const on = (page: Page, act: 'leave' | 'comeBack' | 'connect') =>
  page.evaluate((name) => (window as unknown as { phone: Phone }).phone[name](), act);
const questions = (page: Page) => page.evaluate(() => (window as unknown as { phone: Phone }).phone.questions);

test.describe('in Arabic', () => {
  test.use({ language: 'ar' });

  test('a phone that starts offline, may not tell its position and sleeps for long', async ({ page, bank }) => {
    await page.clock.install();
    await page.addInitScript(startPhone);
    await page.goto('/');
    await toFullLogin(page);
    const tabs = publicArea(page).getByRole('tab');
    await expect(tabs).toHaveCount(1);
    await expect.poll(() => questions(page)).toBe(1);
    await expect(publicArea(page)).toContainText('[AR]');
    expect(await bank.received()).toEqual([]);

    await on(page, 'connect');
    await expect(tabs.nth(1)).toBeVisible();
    await expect(publicArea(page)).not.toContainText('[AR]');
    await on(page, 'connect');
    await expect(notices(page)).toHaveCount(0);

    await page.clock.runFor(600_000);
    expect(await questions(page)).toBe(1);
    await on(page, 'leave');
    await on(page, 'comeBack');
    await page.clock.runFor(600_000);
    expect(await questions(page)).toBe(2);
    expect(await bank.received(APPLICATION)).toHaveLength(1);

    await enter(page, 'omar.nocode');
    await expect(page.locator('ravo-private')).toContainText('SAR');
    const release = await bank.hold('/public/logout');
    await page.clock.fastForward(3_600_000);
    const curtain = page.getByRole('dialog').locator('ng-component');
    await expect(curtain).toHaveCSS('background-color', 'rgb(244, 247, 247)');
    expect(await curtain.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize() });
    await expect(page.getByText(words('Extend Session'))).toHaveCount(0);
    await release();
    await expect(publicArea(page)).toBeVisible();
  });
});
