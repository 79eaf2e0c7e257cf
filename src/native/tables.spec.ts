/*
 * Runs the operations listed in the wrappers' tables and checks how they end in three states:
 * without a plug-in, with mocks that answer, and with mocks that refuse. `outcomes` starts the
 * operations together and then moves a faked clock by ten seconds; `outcomeOf` turns each ending
 * into a value, so that a failure or silence can be compared like an answer. The last test checks
 * instead that switching the mocks on and off gives back the window's own objects.
 */
import { TestBed } from '@angular/core/testing';
import type { Table } from '@native/engine/feature';
import type { NativeFeatureBase } from '@native/engine/feature-base';
import { memberAt } from '@native/engine/window';
import { type MockFeaturesConfig, MockFeaturesService } from '@native/mocks/mock-features';
import { firstValueFrom, type Observable } from 'rxjs';

type Wrapper = NativeFeatureBase<unknown> & Readonly<Record<string, (...args: unknown[]) => Observable<unknown>>>;
type Outcome = 'answered' | 'silent' | { readonly error: unknown };

const refusal = { resultHasError: true, data: 'refused' };
/** Whatever is asked for, it is refused. */
const allRefused = new Proxy({}, { get: () => new Proxy({}, { get: () => refusal }) }) as MockFeaturesConfig;

/** Some mocks take no answers, and some methods have no callback for a failure. */
const CANT_REFUSE = new RegExp(
  [
    '^(window.)?(Adjust|Cookies|Keyboard|StatusBar|WikitudePlugin|device|navigator.splashscreen|navigator.screenshot) ',
    '^nativeBridge.plugins.notification.local |^HMSAvailability |CallbackListener$|set\\w*Callback',
    'Browser (show|hide|close)$|appsFlyer (startSdk|setAppUserId|stop|registerDeepLink)$',
    'QRScanner (destroy|getStatus|pausePreview|resumePreview|show|hide|cancelScan)$',
    '(unlock|checkWatchStatus|getModifyHostnameData)$',
  ].join('|'),
);

describe('every operation of every wrapper', () => {
  let switcher: MockFeaturesService;

  async function outcomeOf(feature: NativeFeatureBase<unknown>, name: string): Promise<Outcome> {
    const browser = { show: () => undefined, hide: () => undefined, close: () => undefined };
    // Chosen by the operation's name: a function for listeners and callbacks, an address for
    // `modifyHostname`, and otherwise an object that can be shown, hidden and closed.
    const argument = /Listener|Callback/.test(name) ? () => undefined : name === 'modifyHostname' ? 'https://bank.example' : browser;
    // Without the default, `firstValueFrom` rejects when a stream completes empty; with it that
    // counts as answered.
    const asked = firstValueFrom((feature as Wrapper)[name](argument, {}, {}, {}, {}, {}), { defaultValue: undefined });
    const late = new Promise<Outcome>((resolve) => setTimeout(() => resolve('silent'), 10_000));
    // A failure becomes a value, or the first one would reject the `Promise.all` in `outcomes`.
    const ended = asked.then<Outcome, Outcome>(
      () => 'answered',
      (error: unknown) => ({ error }),
    );
    return Promise.race([ended, late]);
  }

  async function outcomes(): Promise<[string, Outcome][]> {
    const all = switcher.listFeatures.flatMap((feature) =>
      Object.keys((feature.constructor as unknown as { table?: Table }).table ?? {})
        .filter((name) => name in feature)
        .map(async (name): Promise<[string, Outcome]> => {
          return [`${feature.objectWindowMockPath} ${name}`, await outcomeOf(feature, name)];
        }),
    );
    // The clock moves only after all operations have started. Awaiting them one by one would hang
    // on a silent one, as nothing would fire its timer.
    await vi.advanceTimersByTimeAsync(10_000);
    return Promise.all(all);
  }

  beforeEach(() => {
    vi.useFakeTimers();
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
    vi.spyOn(window, 'open').mockReturnValue({} as Window);
    switcher = TestBed.inject(MockFeaturesService);
  });
  // Mocks sit on the window, which outlives a test, so they are taken off here even when the test
  // failed.
  afterEach(() => {
    switcher.deactivateMocks();
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('fails at once without its plug-in', async () => {
    for (const [name, outcome] of await outcomes()) {
      const message = `Feature ${name.split(' ')[0]} is not supported`;
      expect(outcome, name).toEqual({ error: { code: '403', operation: 'isSupported', message } });
    }
  });

  it('answers from its mock, and fails where that is to refuse', async () => {
    switcher.activateMocks();
    const unanswered = (await outcomes()).filter(([, outcome]) => outcome !== 'answered');
    // The list has to match in length too, so one more operation that fails or stays silent breaks
    // the test.
    expect(unanswered).toMatchObject([
      ['window.sqlitePlugin open', { error: { data: 'This browser has no SQL database.' } }],
      ['window.WebView modifyHostname', 'silent'],
    ]);

    switcher.activateMocks(allRefused);
    const refused = await outcomes();
    for (const [name, outcome] of refused) {
      // A 403 would mean that the plug-in wasn't found, so that the refusal itself was never
      // reached.
      if (CANT_REFUSE.test(name)) expect(outcome, name).toBe('answered');
      else expect(outcome, name).toEqual({ error: expect.not.objectContaining({ code: '403' }) });
    }
    expect(new Map(refused).get('Fingerprint requestBiometrics')).toEqual({
      error: { code: '500', data: 'refused', message: 'refused', operation: 'show' },
    });
  });

  it("leaves the phone's own plug-ins as they were", () => {
    const host = window as unknown as Record<string, unknown>;
    const own = { socialsharing: {} };
    // Reached through the prototype, so a mock has to cover it with a property of navigator's own,
    // and removing that uncovers it again.
    const inherited = {};
    Object.defineProperty(Navigator.prototype, 'connection', { get: () => inherited, configurable: true });
    host['plugins'] = own;
    const paths = switcher.listFeatures.map(({ objectWindowMockPath }) => objectWindowMockPath);
    const present = () => paths.map((path) => memberAt(window, path));
    const before = present();

    switcher.activateMocks();
    // The second call must not remember the first one's mocks as the originals to give back.
    switcher.activateMocks();
    expect(present()).not.toContain(undefined);
    expect(host['plugins']).toBe(own);
    expect(memberAt(window, 'navigator.connection')).not.toBe(inherited);

    switcher.deactivateMocks();
    present().forEach((plugin, i) => expect(plugin, paths[i]).toBe(before[i]));
    expect(Object.hasOwn(navigator, 'connection') || 'nativeBridge' in window).toBe(false);
    expect(switcher.listFeatures.some((feature) => feature.areMocksActivated())).toBe(false);

    delete host['plugins'];
    delete (Navigator.prototype as unknown as Record<string, unknown>)['connection'];
  });
});
