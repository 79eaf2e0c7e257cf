// `npm run bench`: figures of the optimised build, each with the limit it should stay under.
import { chromium, type Page, type Response } from '@playwright/test';
import { execSync } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { brotliCompressSync } from 'node:zlib';
import { startBank } from '../bank/server.ts';
import { browser } from '../e2e/support/browser.ts';
import { enter, PASSWORD, toFullLogin } from '../e2e/support/sign-in.ts';

/**
 * A row of the table that the loop at the end works through. The measured value may equal the
 * limit and still count as good, and `unit` is only printed, so `measure` has to return its number
 * in that unit already.
 */
interface Figure {
  readonly what: string;
  readonly limit: number;
  readonly unit: string;
  readonly measure: (page: Page) => Promise<number>;
  /** On the build that customers get, without the bank. The others walk the one of the browser tests. */
  readonly shipped?: true;
}

/**
 * Sorts the given array in place, so a caller must not rely on its order afterwards. For an even
 * count it takes the upper of the two middle values: of 20 times it returns index 10, the eleventh
 * smallest; of 11 it returns index 5, the true middle.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Kilobytes of script and style, compressed, that the page loads until its first button shows. */
async function download(page: Page): Promise<number> {
  // The listener can't wait for a body, so it keeps the promises, and they are awaited together at
  // the end.
  const bodies: Promise<Buffer>[] = [];
  const collect = (response: Response) => {
    if (['script', 'stylesheet'].includes(response.request().resourceType())) bodies.push(response.body());
  };
  page.on('response', collect);
  // What is fetched ahead, for later pages, arrives after the first one stands.
  await page.route(/\.js$/, async (route) => {
    // Holding back each script by the same time pushes those asked for late past the moment when
    // the button shows and the listener is removed.
    await wait(200);
    await route.continue();
  });
  // Returns as soon as the navigation is committed, so that the watch for the button starts before
  // the page has finished loading.
  await page.goto('/', { waitUntil: 'commit' });
  await page.waitForFunction(() => document.querySelector('button'));
  // The listener goes before the routes do; otherwise scripts released afterwards would still be
  // counted.
  page.off('response', collect);
  // Handlers may still be in their 200 ms wait here, and the option swallows what they throw
  // later.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  // Each body is compressed on its own, as a server would send it: two that shrink to 60,000 and
  // 40,000 bytes make 100 KB.
  return (await Promise.all(bodies)).reduce((sum, body) => sum + brotliCompressSync(body).length, 0) / 1000;
}

/** Milliseconds from a tap to the first frame that shows the page it leads to. */
const tap = (page: Page, button: string, heading: string) =>
  page.evaluate(
    ([from, to]) => {
      // `evaluate` waits for the returned promise, so a rejection in the page fails the measure
      // here too.
      const { promise, resolve, reject } = Promise.withResolvers<number>();
      const start = performance.now();
      const look = () => {
        // The first look comes right after the click. The target must therefore not be on the page
        // before the tap, or the time would end at the next frame without any change of page.
        if (document.querySelector(to)) requestAnimationFrame(() => resolve(performance.now() - start));
        else if (performance.now() - start > 5000) reject(new Error(`${from} doesn't lead to ${to}`));
        else setTimeout(look);
      };
      // If nothing matches `from`, no click happens, and the loop reports it through its error
      // after five seconds.
      document.querySelector<HTMLElement>(from)?.click();
      look();
      return promise;
    },
    [button, heading],
  );

/**
 * Uses a constant declared below it. That works because the first call comes from the loop at the
 * end of the module, when the constant has its value.
 */
async function signIn(page: Page) {
  await page.goto('/');
  await enter(page, 'omar.nocode');
  await page.locator(DASHBOARD).first().waitFor();
}
const DASHBOARD = 'ravo-dashboard-account:not([inert])';
/** A menu over the dashboard, and back. */
const openAndLeave = async (page: Page) => [
  await tap(page, 'zui-card-button', 'ravo-home-menu'),
  await tap(page, '#left-action .zui-icon', 'ravo-dashboard-view'),
];

/** Milliseconds for the waits of a transfer, with a bank that takes 100 ms for each answer. */
async function transfer(page: Page) {
  const control = (name: string, data = {}) => page.request.post(`/control/${name}`, { data });
  await control('session');
  await page.goto('/');
  await toFullLogin(page);
  await page.locator('#username').fill('zaid.free');
  await page.locator('#password').fill(PASSWORD);
  // The delay starts after the form is filled, so that loading the page and reaching the full
  // login stay fast and the first tap is the first thing slowed.
  await control('rule', { path: '/*', delay: 100, times: 1000 });
  const dashboard = await tap(
    page,
    '.zui-form__form > zui-button button',
    'body:has(.balance):has(zui-card-button):not(:has(zui-loader-full))',
  );
  // This time is dropped; the tap serves to wait until the menu stands, which the next one needs.
  await tap(page, 'zui-card-button', 'ravo-menu-item');
  const beneficiaries = await tap(page, 'ravo-menu-item:nth-child(2)', 'ravo-beneficiaries-card');
  await page.locator('ravo-beneficiaries-card [role=button]').first().click();
  await page.locator('ravo-transfers-kvb-from-view ravo-tile [role=button]').first().click();
  await page.locator('ravo-transfer-amount input').first().fill('10');
  const confirmation = await tap(page, '#proceed button', 'ravo-transfer-boxes ravo-text-viewer');
  // Three figures each walk the whole way again and keep one of these times.
  return { dashboard, beneficiaries, confirmation };
}

/**
 * The parts of a V8 heap snapshot read below. `nodes` is one flat array in which each node takes
 * as many numbers as `node_fields` has names; a type is an index into `node_types[0]`, a name an
 * index into `strings`.
 */
interface Snapshot {
  readonly snapshot: { readonly meta: { readonly node_fields: string[]; readonly node_types: [string[]] } };
  readonly nodes: number[];
  readonly strings: string[];
}

/** Kilobytes that the page's own objects and elements take, without compiled code and what the browser notes for its tools. */
async function memory(page: Page): Promise<number> {
  const client = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  // The snapshot arrives in pieces as events, so the listener has to stand before the command is
  // sent.
  client.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  // Garbage would otherwise count as memory still held.
  await client.send('HeapProfiler.collectGarbage');
  await client.send('HeapProfiler.takeHeapSnapshot');
  await client.detach();
  const { snapshot, nodes, strings } = JSON.parse(chunks.join('')) as Snapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  // Positions are looked up by name, so the sum doesn't depend on the order of the fields.
  const [type, name, size] = ['type', 'name', 'self_size'].map((field) => fields.indexOf(field));
  let sum = 0;
  // With seven fields to a node, for example, the second node starts at 7 and its size stands at 7
  // + `size`.
  for (let at = 0; at < nodes.length; at += fields.length) {
    const own = types[0][nodes[at + type]] !== 'code' && !/^(system|blink::|Performance|TaskAttribution)/.test(strings[nodes[at + name]]);
    if (own) sum += nodes[at + size];
  }
  return sum / 1000;
}

/** Milliseconds between two frames while the list scrolls fast; 95 of 100 take no longer. */
const frameWhileScrolling = (page: Page, list: string) =>
  page.evaluate(async (selector) => {
    const element = document.querySelector(selector)!;
    const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    element.scrollTop = 0;
    const times: number[] = [];
    // The first frame only gives a starting point; the 200 runs then yield 200 gaps.
    for (let before = await frame(), run = 0; run < 200; run++) {
      element.scrollTop += 150;
      const now = await frame();
      times.push(now - before);
      before = now;
    }
    // Of 200 sorted gaps, 190 come before this one. The comparator matters: sorted as text, 16.7
    // would come before 8.3.
    return times.sort((a, b) => a - b)[190];
  }, list);

const figures: readonly Figure[] = [
  { what: 'download until the first page stands', limit: 200, unit: 'KB', measure: download, shipped: true },
  {
    what: 'step change until its first frame',
    limit: 50,
    unit: 'ms',
    // The first round isn't recorded, so what happens just once stays out. Ten rounds of two taps
    // give 20 times.
    async measure(page) {
      await signIn(page);
      await openAndLeave(page);
      const times: number[] = [];
      for (let run = 0; run < 10; run++) times.push(...(await openAndLeave(page)));
      return median(times);
    },
  },
  { what: 'sign-in to dashboard, slow bank', limit: 1200, unit: 'ms', measure: async (page) => (await transfer(page)).dashboard },
  { what: 'tile to beneficiaries, slow bank', limit: 600, unit: 'ms', measure: async (page) => (await transfer(page)).beneficiaries },
  { what: 'Proceed to confirmation, slow bank', limit: 600, unit: 'ms', measure: async (page) => (await transfer(page)).confirmation },
  {
    what: 'memory left after a hundred flow runs',
    limit: 20,
    unit: 'KB',
    // The first hundred runs fill whatever is kept once; growth is counted from there over the
    // second hundred. The init script has to be added before the sign-in loads the page.
    async measure(page) {
      // The browser's own list of requests grows up to a limit.
      await page.addInitScript(() => performance.setResourceTimingBufferSize(0));
      await signIn(page);
      for (let run = 0; run < 100; run++) await openAndLeave(page);
      const before = await memory(page);
      for (let run = 0; run < 100; run++) await openAndLeave(page);
      return (await memory(page)) - before;
    },
  },
  {
    what: 'wheels with four hundred years',
    limit: 100,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/dates');
      await page.locator('zui-datepicker-field').first().waitFor();
      const times: number[] = [];
      for (let run = 0; run < 11; run++) {
        times.push(await tap(page, 'zui-datepicker-field input', '.zui-picker__wheels .highlight-item'));
        await page.keyboard.press('Escape');
        // The next tap would find the old wheels at once if the dialog were still there.
        await page.getByRole('dialog').waitFor({ state: 'hidden' });
      }
      return median(times);
    },
  },
  {
    what: 'frame while a thousand rows scroll',
    limit: 20,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/lists');
      const list = page.locator('.more');
      await list.waitFor();
      while ((await list.locator('.zui-list__item').count()) < 1000)
        await list.evaluate((element) => (element.scrollTop = element.scrollHeight));
      return frameWhileScrolling(page, '.more');
    },
  },
  {
    what: 'frame while a thousand choices scroll',
    limit: 20,
    unit: 'ms',
    async measure(page) {
      await page.goto('/kit/index.html#/list-fields');
      await page.locator('zui-autocomplete-select-field').nth(2).click();
      await page.getByText('Branch 1', { exact: true }).waitFor();
      return frameWhileScrolling(page, 'zui-virtual-rows');
    },
  },
];

// Both builds must be done before the servers start on their folders; a failing one throws and
// ends the run.
execSync('npm run build && npm run build:browser', { stdio: ['ignore', 'ignore', 'inherit'] });
const [shipped, trial] = await Promise.all(['dist/app', 'dist/browser-test'].map((app) => startBank({ app })));
const chrome = await chromium.launch(await browser());
for (const { what, limit, unit, measure, ...figure } of figures) {
  // A new context for each figure keeps cache, cookies and storage of one from speeding up the
  // next.
  const context = await chrome.newContext({
    baseURL: (figure.shipped ? shipped : trial).url,
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
  });
  const value = await measure(await context.newPage());
  await context.close();
  // Rounding is for print alone: 50.4 against a limit of 50 shows as 50 and is still too much.
  console.log(`${what.padEnd(40)} ${value.toFixed(0).padStart(6)} ${unit}  ${value <= limit ? 'good' : 'TOO MUCH'}, limit ${limit}`);
}
await chrome.close();
shipped.close();
trial.close();
