import { expect, test as base, type APIRequestContext, type Page } from '@playwright/test';
import axe from 'axe-core';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Json } from '../../bank/server/contract.ts';
import type { Received, Rule } from '../../bank/server/session.ts';
import { drawn, skipLooking } from './browser.ts';
import { needsBuild } from './fresh-build.ts';

needsBuild('browser-test');

export { expect };
export type Language = 'en' | 'ar';

/** The simulated bank as this test's browser sees it. Nothing here touches another test. */
export class Bank {
  readonly #request: APIRequestContext;
  readonly #allowed: RegExp[] = [];
  constructor(request: APIRequestContext) {
    this.#request = request;
  }

  async #ask<T>(name: string, data?: unknown): Promise<T> {
    return (await this.#request.post(`/control/${name}`, { data })).json() as Promise<T>;
  }
  /** Gives the browser its session before the app starts. */
  begin = () => this.#ask<void>('session');
  /** How the next call to a path goes, or the next few: `next('/private/v1/transfers', { fault: 'lost' })`. */
  next = (path: string, rule: Omit<Rule, 'path'>) => this.#ask<void>('rule', { path, ...rule });
  /** Keeps the next answer on a path back until the function that this returns is called. One path at a time. */
  async hold(path: string, rule: Omit<Rule, 'path'> = {}) {
    await this.#ask('hold');
    await this.next(path, { ...rule, held: true });
    return () => this.#ask<void>('release');
  }
  /** Forgets all rules that still wait for a call. */
  calm = () => this.#ask<void>('rules');
  /** From now on every confirmation is answered with a call-back, whatever its kind. */
  callBack = () => this.#ask<void>('calls');
  /** From now on only fields encrypted to a new key are accepted. */
  newKeys = () => this.#ask<void>('keys');
  /** Changes what application information says: `inform({ otpCooldown: 1000 })`. */
  inform = (information: Record<string, Json>) => this.#ask<void>('info', information);
  /** The last one-time code, if there has been one. */
  lastCode = async () => (await this.#ask<string | null>('code')) ?? undefined;
  /** The last one-time code, as soon as there is one; with the one before, the next. */
  async code(previous?: string): Promise<string> {
    const code = await this.lastCode();
    if (code && code !== previous) return code;
    await wait(50);
    return this.code(previous);
  }

  /** Everything received, or only what went to one path. */
  async received(path?: string, method?: string): Promise<Received[]> {
    const all = await this.#ask<Received[]>('received');
    return all.filter((one) => (!path || one.path.split('?')[0] === path) && (!method || one.method === method));
  }
  /** Announces a refusal that the test provokes; any other fails it. The pattern meets the fault's code and message. */
  allow = (fault: RegExp) => void this.#allowed.push(fault);

  async refusals(): Promise<string[]> {
    const refused = (await this.received()).filter(({ refusal }) => refusal && !this.#allowed.some((fault) => fault.test(refusal)));
    return refused.map(({ method, path, refusal }) => `${method} ${path} ${refusal}`);
  }
}

interface Fixtures {
  language: Language;
  bank: Bank;
  /** Looks at the page: keeps its picture in `dist/pictures` and checks its texts, width, names and accessibility. */
  look: (name: string) => Promise<void>;
}

/** Where the app remembers the language last chosen. */
const LANGUAGE_KEY = 'language';

/** What the app's error handler or a flow logs when the code is wrong. A chunk that can't be fetched is a TypeError too, but no such fault. */
const PROGRAMMING_ERROR = /^Flow event without a row|^(Type|Reference|Range|Syntax)Error(?!.*imported module)|NG0\d+/;

export const test = base.extend<Fixtures>({
  language: ['en', { option: true }],
  page: async ({ page, language }, use) => {
    await page.addInitScript(
      ([key, code]) => localStorage.getItem(key) ?? localStorage.setItem(key, JSON.stringify(code)),
      [LANGUAGE_KEY, language],
    );
    await page.addInitScript(keepNotices);
    await page.addInitScript(skipLooking);
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
    page.on('console', (line) => line.type() === 'error' && PROGRAMMING_ERROR.test(line.text()) && faults.push(line.text()));
    await use(page);
    expect(faults, 'errors of the page').toEqual([]);
  },
  bank: [
    async ({ context }, use) => {
      const bank = new Bank(context.request);
      await bank.begin();
      await use(bank);
      expect(await bank.refusals(), 'what the bank refused').toEqual([]);
    },
    { auto: true },
  ],
  look: async ({ page, language }, use) => {
    await use(async (name) => {
      // The first page doesn't wait for the bank's labels.
      await expect.poll(async () => untranslatedIn(await page.locator('body').innerText()), { message: `keys on ${name}` }).toEqual([]);
      await settle(page);
      await page.screenshot({ path: join(import.meta.dirname, `../../dist/pictures/${name}-${language}.png`), fullPage: true });
      expect(await page.evaluate(overflow), `pixels by which ${name} is too wide`).toBeLessThanOrEqual(1);
      // Once for each page: compiling it costs more than a check.
      if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
      expect(await page.evaluate(accessibilityFaults), `accessibility of ${name}`).toEqual([]);
      // A showcase repeats its samples.
      if (!/\/(kit|playground)\//.test(page.url()))
        expect(await page.evaluate(namesakes), `controls of ${name} that only the eye tells apart`).toEqual([]);
    });
  },
});

/** Runs in the browser. Notices close after 4, 7 or 10 seconds, which a test on a busy machine can miss. Here they stay for 20. */
function keepNotices() {
  // Not earlier, since `page.clock` puts its own `setTimeout` in place.
  addEventListener('DOMContentLoaded', () => {
    const start = window.setTimeout.bind(window);
    const closesNotice = (delay: number) => [4000, 7000, 10_000].includes(delay) && document.querySelector('zui-notification');
    const setTimeout = (act: TimerHandler, delay = 0, ...rest: unknown[]) => start(act, closesNotice(delay) ? 20_000 : delay, ...rest);
    Object.assign(window, { setTimeout });
  });
}

/** Keys shown in place of their text, and English texts that stand in for a missing Arabic one. */
export const untranslatedIn = (shown: string) =>
  shown.match(/\b(?:private|public|common|components|zui-component)\.\w[.\w]*|\[AR\].*/g) ?? [];

/** Pixels by which the page is too wide. Runs in the browser. */
export const overflow = () =>
  Math.max(
    ...[document.documentElement, ...document.querySelectorAll('.zui-shell__content')].map((area) => area.scrollWidth - area.clientWidth),
  );

/** Runs in the browser. */
async function accessibilityFaults() {
  // What lies half behind a page's foot scrolls clear of it, and would count as too small to hit.
  const unstuck = document.head.appendChild(document.createElement('style'));
  unstuck.textContent = 'ravo-page-foot { position: static !important }';
  const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({
    resultTypes: ['violations'],
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  });
  unstuck.remove();
  return violations.flatMap(({ id, help, nodes }) => nodes.map(({ html }) => `${id}: ${help}: ${html.slice(0, 160)}`));
}

/** Runs in the browser. Answers the roles and names that several controls of one group have. */
function namesakes() {
  const { setup, teardown, commons } = (window as unknown as { axe: AxeInternals }).axe;
  const nameOf = (element: Element) => `${commons.aria.getRole(element)} "${commons.text.accessibleText(element)}"`;
  const groups = 'nav, [role=group], [role=radiogroup], [role=dialog], [role=tabpanel]';
  setup();
  const names = [
    ...document.querySelectorAll('a[href], button, input, textarea, [role=button], [role=link], [role=combobox], [role=radiogroup]'),
  ]
    .filter((element) => element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert], [aria-hidden=true]'))
    .map((element) => {
      const group = element.parentElement?.closest(groups);
      return group ? `${nameOf(group)} > ${nameOf(element)}` : nameOf(element);
    });
  teardown();
  return names.filter((name, i) => names.indexOf(name) < i);
}

/** What its own rules are written with. */
interface AxeInternals {
  setup(): void;
  teardown(): void;
  commons: { text: { accessibleText(element: Element): string }; aria: { getRole(element: Element): string | null } };
}

/** Follows the page's requests. What it answers waits until none has been open for three looks in a row. */
export function watchRequests(page: Page) {
  const open = new Set<unknown>();
  page.on('request', (request) => open.add(request));
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  return async () => {
    let calm = 0;
    await expect.poll(() => drawn(page).then(() => (calm = open.size ? 0 : calm + 1)), { intervals: [40] }).toBeGreaterThan(2);
  };
}

/** All drawn, fonts loaded and movements over. */
async function settle(page: Page) {
  await drawn(page);
  await page.evaluate(async () => {
    await document.fonts.ready;
    const finite = document.getAnimations().filter((animation) => animation.effect?.getComputedTiming().endTime !== Infinity);
    await Promise.allSettled(finite.map(({ finished }) => finished));
  });
}

/** The same test in both languages. */
export function inBothLanguages(body: (language: Language) => void) {
  for (const language of ['en', 'ar'] as const) {
    test.describe(language, () => {
      test.use({ language });
      body(language);
    });
  }
}
