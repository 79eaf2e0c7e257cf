/*
 * Tests services whose operations have logic of their own beyond passing arguments on. Each test
 * publishes small plug-ins on `window`, calls the service through Angular's injector, and compares
 * the answers with what the plug-ins recorded. Published paths are remembered and removed after
 * the test, so that one test's plug-ins don't reach the next.
 */
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { AdjustService } from '@native/analytics/adjust';
import { KeyboardService } from '@native/device/keyboard';
import { defineAt, removeAt } from '@native/engine/window';
import { AugmentedRealityFeature } from '@native/media/augmented-reality';
import { LocalNotificationService } from '@native/notifications/local-notification';
import { PushNotificationsFeature } from '@native/notifications/push-notifications';
import { SoftTokenFeature } from '@native/security/soft-token';
import { SoftTokenWidgetFeature } from '@native/security/soft-token-widget';
import { SqliteDatabaseFeature } from '@native/storage/sqlite-database';
import { AppleWalletFeature } from '@native/wallets/apple-wallet';
import { SamsungWalletService } from '@native/wallets/samsung-wallet';
import { firstValueFrom, type Observable } from 'rxjs';

type Ok = (answer?: unknown) => void;
const get = <T>(service: Type<T>): T => TestBed.inject(service);
/**
 * Turns a failure into a plain value to compare. A call that succeeds gives `undefined`, so an
 * unexpected success fails the comparison.
 */
const failureOf = (call: Observable<unknown>) =>
  firstValueFrom(call).then(
    () => undefined,
    (failure: unknown) => failure,
  );
/** What a stream emits, and how it ends. */
function told(call: Observable<unknown>) {
  const all: unknown[] = [];
  // Three kinds of entry share one list, so order is checked as well: values as they are, errors
  // as { failure }, and completion as 'over'. A list without 'over' or a failure belongs to a
  // stream that is still open.
  call.subscribe({ next: (answer) => all.push(answer), error: (failure) => all.push({ failure }), complete: () => all.push('over') });
  return all;
}

describe('operations written by hand', () => {
  const published: string[] = [];
  const publish = (path: string, plugin: unknown) => {
    // Noted before it is defined, so the clean-up knows of the path even if defining it throws.
    published.push(path);
    defineAt(window, path, plugin);
  };
  beforeEach(() => {
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  });
  // `splice(0)` empties the list while handing out its content. Just the first part of a path is
  // removed: 'nativeBridge.plugins.notification.local' takes the whole `nativeBridge` away.
  afterEach(() => published.splice(0).forEach((path) => removeAt(window, path.split('.')[0])));

  it('database: every subscription runs all statements, up to an empty entry', async () => {
    const executed: string[] = [];
    const transaction = { executeSql: (text: string) => executed.push(text) };
    const database = {
      // Runs the statements first and then reports success, both synchronously; the failure
      // callback in between isn't used.
      transaction: (body: (on: object) => void, _: Ok, ok: Ok) => {
        body(transaction);
        ok();
      },
    };
    publish('sqlitePlugin', { openDatabase: (_: unknown, ok: Ok) => ok(database) });
    const sqlite = get(SqliteDatabaseFeature);
    // Asked before a database is open, and with no statements: the answer is a failure, not an
    // empty success.
    expect(await failureOf(sqlite.transaction([], true))).toEqual({ code: '500', operation: 'transaction' });

    await firstValueFrom(sqlite.openDataBase({ name: 'a' }));
    const [first, last] = [sqlite.selectStatementAll('one'), sqlite.clearTableStatement('two')];
    // The `undefined` in the middle ends the list, so `last` isn't run.
    const run = sqlite.transaction([first, undefined, last], true);
    // The same stream is subscribed to twice, and each time the work is done anew. That is why the
    // first statement shows up twice in `executed`.
    expect([await firstValueFrom(run), await firstValueFrom(run)]).toEqual(Array(2).fill({ code: '200', operation: 'transaction' }));
    expect(executed).toEqual([first.text, first.text]);
    // Values travel as parameters and not in the text, and `true` becomes 1.
    expect(sqlite.selectStatement('t', { active: true, name: 'x' })).toEqual({
      text: 'SELECT * FROM t WHERE active=? AND name=?',
      parameters: [1, 'x'],
    });
  });

  it('wallet: finds a card by its last digits, on the phone or on the watch', async () => {
    const card = { accountNumber: '4000 1234 4661' };
    // Without the plug-in the answer is "not there" rather than a failure.
    expect(await firstValueFrom(get(AppleWalletFeature).checkCardInWallet(card))).toEqual({ local: false, hasRemote: false });
    // The card ends in 4661. The phone's pass ends in 1111 and doesn't match, the watch's pass
    // does, so `local` is false and `remote` true.
    const passes = { local: [{ primaryAccountNumberSuffix: '1111' }], remote: [{ primaryAccountNumberSuffix: '4661' }] };
    publish('plugins.Wallet', { getPasses: async () => passes });
    expect(await firstValueFrom(get(AppleWalletFeature).checkCardInWallet(card))).toEqual({ local: false, remote: true, hasRemote: true });
  });

  it.each([
    ['android', ['createChannel', 'register'], { icon: 'icon', forceShow: true, vibrate: true }],
    ['ios', ['register'], { alert: 'true', badge: 'true', sound: 'true' }],
    ['other', [], undefined],
  ])('push: registers on %s', (platformId, calls, options) => {
    const asked: [string, unknown][] = [];
    publish('nativeBridge', { platformId });
    publish('PushNotification', {
      // Recorded before it is confirmed, so `asked` shows the true order: on Android the channel
      // comes before the registration.
      createChannel: (ok: Ok, _: Ok, channel: unknown) => ok(asked.push(['createChannel', channel])),
      // Answers twice on purpose. The expected ['first', 'over'] shows that the stream ends with
      // the first answer.
      register: (options: unknown, ok: Ok) => {
        asked.push(['register', options]);
        ok('first');
        ok('second');
      },
    });
    const answers = told(get(PushNotificationsFeature).register({ iconName: 'icon' }));
    expect(asked.map(([name]) => name)).toEqual(calls);
    // The registration is the last call on both known platforms, hence `at(-1)`. An unknown
    // platform asks the plug-in nothing and fails.
    if (options) expect([asked.at(-1)![1], answers]).toEqual([expect.objectContaining(options), ['first', 'over']]);
    else expect(answers).toEqual([{ failure: { code: '500', message: 'Platform not recognized', operation: 'registerByPlatform' } }]);
  });

  it('local notifications: an event has one handler, the newest', () => {
    // Mirrors what the plug-in has registered: a replaced handler must have been taken out through
    // `un`, or it would be tapped below too.
    const handlers = new Set<Ok>();
    publish('nativeBridge.plugins.notification.local', {
      on: (_: string, handler: Ok) => handlers.add(handler),
      un: (_: string, handler: Ok) => handlers.delete(handler),
    });
    const service = get(LocalNotificationService);
    const [earlier, later] = [told(service.on('click')), told(service.on('click'))];
    for (const handler of handlers) handler('tapped');
    // The earlier stream stays empty: it gets neither the event nor an 'over', since being
    // replaced doesn't complete it.
    expect([earlier, later]).toEqual([[], [expect.objectContaining({ data: { notification: 'tapped' } })]]);
    expect(told(service.un('click'))).toEqual([{ code: '200', message: 'event unbinded', operation: 'un' }, 'over']);
    // The first `un` has forgotten the handler, so a second one finds nothing to remove and fails.
    expect(told(service.un('click'))).toEqual([{ failure: expect.objectContaining({ data: 'This event has not been defined' }) }]);
  });

  it('augmented reality: asks the phone once whether it can', () => {
    const isDeviceSupported = vi.fn((ok: Ok) => ok());
    publish('WikitudePlugin', { isDeviceSupported, loadARchitectWorld: (ok: Ok) => ok() });
    const loaded = { code: '200', operation: 'loadAR', message: 'AR has been loaded' };
    // Both calls reach the same service instance within a test, so the second can reuse what the
    // first learned about the phone.
    expect([told(get(AugmentedRealityFeature).loadAR('a')), told(get(AugmentedRealityFeature).loadAR('b'))]).toEqual(
      Array(2).fill([loaded, 'over']),
    );
    expect(isDeviceSupported).toHaveBeenCalledTimes(1);
  });

  it('attribution: sets what is given, false included, and tells what the listeners hear', () => {
    const set: unknown[] = [];
    const recording = class {
      static readonly sandbox = 'SANDBOX';
      constructor(...values: unknown[]) {
        set.push(values);
        // An object returned from a constructor takes the place of the new instance. Whatever
        // property is read from this proxy is a function that records its name and argument, so no
        // setter has to be listed.
        return new Proxy(this, { get: (_, name) => (value: unknown) => set.push([name, value]) });
      }
    };
    publish('AdjustConfig', recording);
    publish('AdjustEvent', recording);
    publish('Adjust', { create: () => undefined });
    const options = {
      token: 't',
      environment: 'sandbox',
      startDelay: 0,
      setEventBufferingEnabled: false,
      setAttributionCallbackListener: true,
    };
    const answers = told(get(AdjustService).create(options));
    // Constructor arguments come first, with 'sandbox' turned into the class's own constant.
    // `false` is passed on, whereas the start delay of 0 leads to no entry.
    expect(set).toEqual([
      ['t', 'SANDBOX'],
      ['setEventBufferingEnabled', false],
      ['setAttributionCallbackListener', expect.any(Function)],
    ]);
    // The third entry is the attribution listener; calling it plays the part of the plug-in
    // reporting a change.
    (set[2] as [string, Ok])[1]('heard');
    const created = { code: '200', operation: 'create' };
    // There is no 'over': the stream stays open after its first answer, to deliver what listeners
    // hear later.
    expect(answers).toEqual([created, { ...created, attributionCallbackListenerChange: 'heard' }]);
  });

  it.each([
    [-7, 'ERROR_USER_CANCELED', /cancelled/],
    [0, 'SPAY_NOT_SUPPORTED', /not supported on this device/],
    ['ERROR_USER_CANCELED', '-7', undefined],
    [2, '500', undefined],
  ])('Samsung: explains the refusal %s', async (refusal, code, message) => {
    publish('SamsungWallet', { available: () => Promise.reject(refusal) });
    const failure = await failureOf(get(SamsungWalletService).available({}));
    // Known refusals are translated both ways, -7 to its name and the name to '-7', and others get
    // '500'. Where no message is expected the key is `undefined`, which `toEqual` treats like an
    // absent one.
    expect(failure).toEqual({ data: refusal, code, operation: 'available', message: message && expect.stringMatching(message) });
  });

  it('soft token: is inactive unless the plug-in says 0', async () => {
    const request = {} as Parameters<SoftTokenFeature['activateToken']>[0];
    const inactive = expect.objectContaining({ code: '-4999' });
    expect(await failureOf(get(SoftTokenFeature).activateToken(request))).toEqual(inactive);
    let code = 5;
    // The seventh argument is the success callback. `code` is read when the call happens, so
    // changing the variable is enough to change the answer.
    publish('plugins.vasco', { activateToken: (...args: unknown[]) => (args[6] as Ok)({ code }) });
    // The plug-in reports success here, but with code 5, and that still counts as inactive.
    expect(await failureOf(get(SoftTokenFeature).activateToken(request))).toEqual(inactive);
    code = 0;
    expect(await firstValueFrom(get(SoftTokenFeature).activateToken(request))).toMatchObject({ code: 0 });
  });

  it("keyboard: answers before the plug-in acts, and doesn't take the browser's own object for it", async () => {
    publish('nativeBridge', {});
    // An object without methods, like the `Keyboard` some browsers define themselves. It must lead
    // to the failure 403 and not to a call.
    publish('Keyboard', {});
    expect(await failureOf(get(KeyboardService).hide())).toMatchObject({ code: '403' });
    const hide = vi.fn();
    publish('Keyboard', { hide });
    expect(told(get(KeyboardService).hide())).toEqual([{ code: '200', data: {}, message: {}, operation: 'hide' }, 'over']);
    // Has to stand before the next `await`: the stream is already over, yet the plug-in hasn't
    // been called.
    expect(hide).not.toHaveBeenCalled();
    await expect.poll(() => hide).toHaveBeenCalledOnce();
  });

  it('widget: taps reach the newest listener', () => {
    publish('plugins.widgetTolvane', {});
    publish('widgetMethods', {});
    const [earlier, later] = [0, 1].map(() => told(get(SoftTokenWidgetFeature).setWidgetOtpTapListener()));
    // Looked up on `window` again because the service puts its function into the published object.
    (window as unknown as { widgetMethods: { redirectToOTP: () => void } }).widgetMethods.redirectToOTP();
    // The earlier listener keeps the single entry it had, and the tap is the last entry of the
    // later one.
    expect([earlier.length, later.at(-1)]).toEqual([1, { code: '200', operation: 'widgetOtpTapDetected' }]);
  });
});
