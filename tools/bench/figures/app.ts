import { type Page, type Response } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { brotliCompressSync } from 'node:zlib';
import { signIn } from '../../../e2e/support/customer.ts';
import { type Figure, median, memory, tap } from '../measures.ts';

/** Kilobytes of script and style, compressed, that the page loads until its first button shows. */
async function download(page: Page): Promise<number> {
  const bodies: Promise<Buffer>[] = [];
  const collect = (response: Response) => {
    if (['script', 'stylesheet'].includes(response.request().resourceType())) bodies.push(response.body());
  };
  page.on('response', collect);
  // What is fetched ahead, for later pages, arrives after the first one stands.
  await page.route(/\.js$/, async (route) => {
    await wait(200);
    await route.continue();
  });
  await page.goto('/', { waitUntil: 'commit' });
  await page.waitForFunction(() => document.querySelector('button'));
  page.off('response', collect);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  return (await Promise.all(bodies)).reduce((sum, body) => sum + brotliCompressSync(body).length, 0) / 1000;
}

/** Milliseconds until the first button stands, on a CPU slowed four times and with nothing in the cache. */
async function firstButton(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(() =>
    new MutationObserver((_, observer) => {
      if (!document.querySelector('button')) return;
      performance.mark('first button');
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true }),
  );
  const times: number[] = [];
  for (let run = 0; run < 7; run++) {
    await page.goto('about:blank');
    await page.goto('/');
    await page.locator('button').first().waitFor();
    times.push(await page.evaluate(() => performance.getEntriesByName('first button')[0].startTime));
  }
  return median(times);
}

/** A menu over the dashboard, and back. */
const openAndLeave = async (page: Page) => [
  await tap(page, 'zui-card-button', 'ravo-home-menu'),
  await tap(page, '#left-action .zui-icon', 'ravo-dashboard-view'),
];

export default [
  { what: 'download until the first page stands', limit: 200, unit: 'KB', measure: download, shipped: true },
  { what: 'first button, with the CPU slowed four times', limit: 825, unit: 'ms', measure: firstButton, shipped: true },
  {
    what: 'step change until its first frame',
    limit: 50,
    unit: 'ms',
    async measure(page) {
      await signIn(page);
      await openAndLeave(page);
      const times: number[] = [];
      for (let run = 0; run < 10; run++) times.push(...(await openAndLeave(page)));
      return median(times);
    },
  },
  {
    what: 'memory left after a hundred flow runs',
    limit: 20,
    unit: 'KB',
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
] satisfies Figure[];
