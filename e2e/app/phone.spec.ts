import type { Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { needsBuild } from '../support/fresh-build.ts';
import { expect, test } from '../support/test.ts';

needsBuild('trial');

interface MockWindow {
  nativeMockConfig?: unknown;
}
const withoutMocks = (page: Page) => page.addInitScript(() => void ((window as MockWindow).nativeMockConfig = false));

/** Presses the button and reads what became of it. */
async function ask(page: Page, name: string) {
  await page.getByRole('button', { name, exact: true }).click();
  const outcome = page.locator('output');
  await expect(outcome).toContainText(`${name}: `);
  return outcome.innerText();
}
async function opened(page: Page, name: string) {
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button', { name, exact: true }).click()]);
  await popup.waitForLoadState();
  return popup;
}
async function downloaded(page: Page) {
  const [download] = await Promise.all([page.waitForEvent('download'), ask(page, 'download')]);
  return [download.suggestedFilename(), await readFile(await download.path(), 'utf8')];
}
const RECEIPT = ['document.pdf', '%PDF-1.4 secret receipt'];

test('samples stand in for the phone', async ({ page }) => {
  await page.goto('/trial/#phone');
  expect(await ask(page, 'device')).toContain('4ABFF61D');
  expect(await ask(page, 'finger')).toContain('"code":"200"');
  expect(await ask(page, 'position')).toContain('true');
  expect(await ask(page, 'shareText')).toContain('"completed":true');
  expect(await ask(page, 'request')).toContain('answered');
  await ask(page, 'take');
  await expect(page.locator('img')).toHaveJSProperty('naturalWidth', 48);
  expect((await opened(page, 'link')).url()).toContain('?a=b%20c');
  expect(await downloaded(page)).toEqual(RECEIPT);
  await Promise.all([page.waitForEvent('console', (line) => line.text() === 'Shared success'), ask(page, 'share')]);

  const visited = await opened(page, 'visit');
  const outcome = page.locator('output');
  await expect(outcome).toContainText('loadstart');
  await visited.goto('/app-config.json?result=OK');
  await expect(outcome).toContainText('loadstart ?result=OK');
  await visited.close();
  await expect(outcome).toContainText('exit');

  await page.evaluate(() => {
    const refused = { resultHasError: true, data: { code: -102 } };
    Object.assign((window as MockWindow).nativeMockConfig as object, { FingerprintAioService: { show: refused } });
  });
  expect(await ask(page, 'finger')).toContain('-102');
});

for (const [name, userAgent] of [
  ['a desktop', undefined],
  ['a phone', 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0 Mobile Safari/537.36'],
] as const) {
  test.describe(`a browser on ${name}`, () => {
    test.use({ userAgent });
    test('does what it can and says at once what it can not', async ({ page }) => {
      await withoutMocks(page);
      await page.goto('/trial/#phone');
      for (const missing of ['device', 'finger', 'position', 'splash', 'settings', 'store', 'shareText', 'take', 'visit']) {
        expect(await ask(page, missing)).toContain('"code":"403"');
      }
      expect(await ask(page, 'orientation')).toMatch(/"code":"(200|403|500)"/);
      expect(await ask(page, 'request')).toContain('answered');
      expect((await opened(page, 'link')).url()).toContain('?a=b%20c');
      expect(await downloaded(page)).toEqual(RECEIPT);
    });
  });
}

test('a phone gets its receipts, and no requests while it is offline', async ({ page }) => {
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));
  await withoutMocks(page);
  await page.addInitScript(() => {
    type Ok = (answer?: unknown) => void;
    const calls: unknown[] = [];
    const file = {
      nativeURL: 'file://receipt',
      createWriter: (ok: Ok) => {
        const writer = {
          onwriteend: () => undefined,
          truncate: () => setTimeout(() => writer.onwriteend()),
          write: async (data: Blob) => {
            calls.push(['write', await data.text()]);
            writer.onwriteend();
          },
        };
        ok(writer);
      },
    };
    const folder = {
      getDirectory: (name: string, _: unknown, ok: Ok) => {
        calls.push(['folder', name]);
        ok(folder);
      },
      getFile: (_name: string, _: unknown, ok: Ok) => ok(file),
    };
    const store = new Map<string, string>();
    class SecureStorage {
      constructor(ok: Ok) {
        setTimeout(ok);
      }
      get = (ok: Ok, _: Ok, key: string) => ok(store.get(key));
      set = (ok: Ok, _: Ok, key: string, value: string) => ok(store.set(key, value) && key);
      remove = (ok: Ok, _: Ok, key: string) => ok(store.delete(key));
    }
    const open = (url: string, type: string, { success }: { success: Ok }) => {
      calls.push(['open', url, type]);
      success();
    };
    const shareWithOptions = (options: object, ok: Ok) => {
      calls.push(['share', options]);
      ok({ completed: true, app: 'Mail' });
    };
    Object.assign(window, {
      calls,
      nativeBridge: { platformId: 'android', file: {}, plugins: { fileOpener2: { open }, SecureStorage } },
      plugins: { socialsharing: { shareWithOptions } },
      LocalFileSystem: { PERSISTENT: 1 },
      requestFileSystem: (_type: number, _size: number, ok: Ok) => ok({ root: folder }),
    });
    Object.defineProperty(navigator, 'connection', { value: { type: 'wifi' } });
  });
  await page.goto('/trial/#phone');
  const tell = (event: string) => page.evaluate((name) => void document.dispatchEvent(new Event(name)), event);
  await expect(page.locator('output')).toHaveCount(0);
  // The page may not listen yet.
  await expect(async () => {
    await tell('deviceready');
    await expect(page.locator('output')).toHaveCount(1, { timeout: 500 });
  }).toPass();

  await ask(page, 'download');
  await ask(page, 'share');
  expect(await ask(page, 'store')).toContain('"code":"200"');
  const written = (folder: string) => [
    ['folder', folder],
    ['folder', 'temp'],
    ['write', '%PDF-1.4 secret receipt'],
  ];
  await expect
    .poll(() => page.evaluate(() => (window as unknown as { calls: unknown }).calls))
    .toEqual(
      expect.arrayContaining([
        ...written('.kvbtbn'),
        ['open', 'file://receipt', 'application/pdf'],
        ...written('.kvbsnd'),
        ['share', { files: ['file://receipt'] }],
      ]),
    );

  await tell('offline');
  expect(await ask(page, 'request')).toContain('common.no_connection');
  await tell('online');
  expect(await ask(page, 'request')).toContain('answered');
  expect(lines.filter((line) => /secret|receipt/.test(line))).toEqual([]);
});
