import { TestBed } from '@angular/core/testing';
import { firstValueFrom, type Observable } from 'rxjs';
import type { Table } from './engine/feature';
import type { NativeFeatureBase } from './engine/feature-base';
import { memberAt } from './engine/window';
import { type MockFeaturesConfig, MockFeaturesService } from './mocks/mock-features';

type Wrapper = NativeFeatureBase<unknown> & Readonly<Record<string, (...args: unknown[]) => Observable<unknown>>>;
type Outcome = 'answered' | 'silent' | { readonly code?: string; readonly message?: unknown; readonly data?: unknown };

const refusal = { resultHasError: true, data: 'refused' };
/** Whatever is asked for, it is refused. */
const allRefused = new Proxy({}, { get: () => new Proxy({}, { get: () => refusal }) }) as MockFeaturesConfig;

/** Plug-ins that can't refuse: what they answer is a field or comes too late, or there is no callback for it. */
const NEVER_REFUSED =
  /^window\.device |\.splashScreen |^window\.CertificatePinning |isHMSAvailable|orientation unlock|getModifyHostnameData|Browser (show|hide|close)/;

describe('every operation of every wrapper', () => {
  let switcher: MockFeaturesService;

  async function outcomeOf(feature: NativeFeatureBase<unknown>, name: string): Promise<Outcome> {
    const browser = { show: () => undefined, hide: () => undefined, close: () => undefined };
    const argument = /Listener|Callback/.test(name) ? () => undefined : name === 'modifyHostname' ? 'https://bank.example' : browser;
    const asked = firstValueFrom((feature as Wrapper)[name](argument, {}, {}, {}, {}, {}), { defaultValue: undefined });
    const late = new Promise<Outcome>((resolve) => setTimeout(() => resolve('silent'), 10_000));
    return Promise.race([
      asked.then(
        () => 'answered' as const,
        (error: Outcome) => error,
      ),
      late,
    ]);
  }

  async function outcomes(): Promise<[string, Outcome][]> {
    const all = switcher.listFeatures.flatMap((feature) =>
      Object.keys((feature.constructor as unknown as { table?: Table }).table ?? {}).map(async (name): Promise<[string, Outcome]> => {
        return [`${feature.objectWindowMockPath} ${name}`, await outcomeOf(feature, name)];
      }),
    );
    await vi.advanceTimersByTimeAsync(10_000);
    return Promise.all(all);
  }

  beforeEach(() => {
    vi.useFakeTimers();
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
    vi.spyOn(window, 'open').mockReturnValue({} as Window);
    switcher = TestBed.inject(MockFeaturesService);
  });
  afterEach(() => {
    switcher.deactivateMocks();
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('fails at once without its plug-in', async () => {
    for (const [name, outcome] of await outcomes()) {
      const message = `Feature ${name.split(' ')[0]} is not supported`;
      expect(outcome, name).toEqual({ code: '403', operation: 'isSupported', message });
    }
  });

  it('answers from its mock, and fails where that is to refuse', async () => {
    switcher.activateMocks();
    const unanswered = (await outcomes()).filter(([, outcome]) => outcome !== 'answered');
    expect(unanswered).toEqual([['window.WebView modifyHostname', 'silent']]);

    switcher.activateMocks(allRefused);
    for (const [name, outcome] of await outcomes()) {
      const failed = outcome instanceof Object ? (outcome.data ?? outcome) : outcome;
      if (NEVER_REFUSED.test(name)) expect(outcome, name).toBe('answered');
      else expect(String(failed), name).toContain('refused');
    }
  });

  it("leaves the phone's own plug-ins as they were", () => {
    const host = window as unknown as Record<string, unknown>;
    const own = { socialsharing: {} };
    const inherited = {};
    Object.defineProperty(Navigator.prototype, 'connection', { get: () => inherited, configurable: true });
    host['plugins'] = own;
    const paths = switcher.listFeatures.map(({ objectWindowMockPath }) => objectWindowMockPath);
    const present = () => paths.map((path) => memberAt(window, path));
    const before = present();

    switcher.activateMocks();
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
