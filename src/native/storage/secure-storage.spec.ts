import { TestBed } from '@angular/core/testing';
import { defineAt, removeAt } from '@native/engine/window';
import { MockFeaturesService } from '@native/mocks/mock-features';
import { firstValueFrom } from 'rxjs';
import { SecureStorageFeature } from './secure-storage';

type Callback = (answer?: unknown) => void;

/** Answers late, as a phone does. */
function phone(items = new Map<string, string>(), locked = true) {
  const asked: string[] = [];
  // The name is noted at the moment of the call and the answer comes later, so `asked` shows the
  // order of requests, not of answers.
  const later = (name: string, act: () => void) => {
    asked.push(name);
    setTimeout(act);
    // Some plug-ins answer the number of the call.
    return asked.length;
  };
  class Storage {
    constructor(ok: Callback, fail: Callback) {
      // Opening fails on a phone without a screen lock, and the service has to cope with that
      // before any item is used.
      later('open', () => (locked ? ok() : fail('no screen lock')));
    }
    /**
     * The error repeats the full key, which is what the test of the logs relies on.
     */
    get = (ok: Callback, fail: Callback, key: string) =>
      later(`get ${key}`, () => (items.has(key) ? ok(items.get(key)) : fail(new Error(`Key _${key} not found`))));
    set = (ok: Callback, _fail: Callback, key: string, value: string) => later(`set ${key}`, () => ok(items.set(key, value)));
    remove = (ok: Callback, _fail: Callback, key: string) => later(`remove ${key}`, () => ok(items.delete(key)));
  }
  defineAt(window, 'nativeBridge.plugins.SecureStorage', Storage);
  return { items, asked };
}

describe('SecureStorageFeature', () => {
  let storage: SecureStorageFeature;
  beforeEach(() => {
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
    storage = TestBed.inject(SecureStorageFeature);
    storage.setSecureZone('zone');
  });
  afterEach(() => removeAt(window, 'nativeBridge'));
  // Turns a rejection into a plain value for the assertions. If the read succeeds, its value comes
  // back instead and the check for a code fails.
  const failureOf = (key: string) => firstValueFrom(storage.getItem(key)).catch((failure: unknown) => failure);

  it('tries the phone once for all who ask at the start', async () => {
    // No plug-in is there yet. The reads that follow succeed, so this early 403 mustn't be
    // remembered.
    expect(await failureOf('early')).toMatchObject({ code: '403' });
    const { asked } = phone(new Map([['a', '{"b":1}']]));
    const answers = await Promise.all([
      firstValueFrom(storage.getItem('a')),
      failureOf('missing'),
      firstValueFrom(storage.setItem('c', { d: 2 })),
    ]);
    expect(answers).toMatchObject([{ b: 1 }, { code: '404', message: 'Data for key missing not found' }, { code: '200' }]);
    // Three requests made together lead to one opening and one trial, which sets, gets and removes
    // `testItem`.
    expect(asked.filter((name) => /open|testItem/.test(name))).toEqual(['open', 'set testItem', 'get testItem', 'remove testItem']);
  });

  it('logs keys without the login name that they end in', async () => {
    phone();
    await firstValueFrom(storage.setItem('token-amina-all', 'a'));
    await firstValueFrom(storage.getItem('token-amina-all'));
    await firstValueFrom(storage.removeItem('token-amina-all'));
    // The item was just removed, so this read fails and the plug-in's message with the whole key
    // reaches the log. It has to be shortened too, to "Key _token not found".
    await failureOf('token-amina-all');
    const lines = [console.debug, console.error].flatMap((method) => vi.mocked(method).mock.calls).join('\n');
    expect(lines).toContain('getting token from');
    expect(lines).toContain('Key _token not found');
    expect(lines).not.toContain('amina');
  });

  it('stays off on a phone without a screen lock', async () => {
    phone(undefined, false);
    expect(await Promise.all([failureOf('a'), failureOf('b')])).toMatchObject([{ code: '501' }, { code: '501' }]);
    phone(new Map([['a', '1']]));
    // A working phone that holds the item no longer helps: after a refusal the same service stays
    // off, now with 403 instead of 501.
    expect(await failureOf('a')).toMatchObject({ code: '403' });
  });

  // A text becomes a number only where nothing is lost. "12345678901234567890" is beyond the
  // integers that a number holds exactly, and "007" would lose its zeros, so both stay text. A
  // "word" that isn't JSON also comes back as it is.
  it.each([
    ['12', 12],
    ['12345678901234567890', '12345678901234567890'],
    ['007', '007'],
    ['[1]', [1]],
    ['true', true],
    ['word', 'word'],
  ])('reads %s', async (stored, value) => {
    phone(new Map([['a', stored]]));
    expect(await firstValueFrom(storage.getItem('a'))).toEqual(value);
  });

  it('clears only its own items in the browser, also after a reload', async () => {
    const switcher = TestBed.inject(MockFeaturesService);
    switcher.activateMocks();
    localStorage.clear();
    localStorage.setItem('of the app', 'kept');
    await firstValueFrom(storage.setItem('a', { b: 1 }));
    expect(await firstValueFrom(storage.getItem('a'))).toEqual({ b: 1 });
    switcher.deactivateMocks();

    // Turning the mocks off and on again plays the reload, so `clear` has to recognise its items
    // by what is in `localStorage`.
    switcher.activateMocks();
    await firstValueFrom(storage.clear());
    expect({ ...localStorage }).toEqual({ 'of the app': 'kept' });
    switcher.deactivateMocks();
    localStorage.clear();
  });
});
