/*
 * Tests the manager against a fake SDK placed at `window.fhp`. `sdk()` records what is asked and
 * queues the callbacks, so a test decides when and how a call is answered; `start` wires the
 * manager to fake facades and runs `init`. The order matters: `sdk()` first, then `start`, then a
 * configuration, because the subject doesn't replay what it sent before `init` subscribed.
 */
import { TestBed } from '@angular/core/testing';
import { ApiRequest } from '@framework/connection/request';
import { ConnectionResponse } from '@framework/connection/response';
import { ApiConfigurationService } from '@framework/core/config/api-configuration';
import { FhpFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { AppDeviceService } from '@native/device/app-device';
import { defineAt, removeAt } from '@native/engine/window';
import { type Observable, of, Subject, throwError } from 'rxjs';
import { FhpManagerService } from './fhp-manager';

type Callback = (answer?: unknown) => void;

/** The SDK, with a list of what it was asked. It answers when it is told to. */
function sdk() {
  const asked: [string, unknown?][] = [];
  const waiting: [Callback, Callback][] = [];
  const plugin = new Proxy(
    {},
    {
      // Whatever method name is read, a function comes back, so the fake needs no list of the
      // SDK's methods.
      get:
        (_, name: string) =>
        (...args: unknown[]) => {
          // Cuts the success and failure callbacks off the end; `args` then holds just the
          // arguments to record.
          const callbacks = args.splice(-2) as [Callback, Callback];
          // Answered at once and not recorded, because `init` makes this call first and it would
          // otherwise take the first place in the queue.
          if (name === 'setSessionListener') return callbacks[0]();
          asked.push([name, ...args] as [string, unknown?]);
          waiting.push(callbacks);
        },
    },
  );
  defineAt(window, 'fhp', plugin);
  // Settles the oldest open call. With none waiting it throws, so a surplus `answer()` fails the
  // test.
  const answer = (value?: unknown) => waiting.shift()![0](value);
  return { asked, answer, refuse: () => waiting.shift()![1]('refused') };
}

describe('FhpManagerService', () => {
  const sendCfidsCookie = vi.fn((_cookie: string): Observable<unknown> => of({}));
  let onLogout: Subject<void>;
  let configuration: Subject<{ id: string }>;

  function start(android: boolean) {
    TestBed.configureTestingModule({
      providers: [
        { provide: LoginFacade, useValue: { onLogout } },
        { provide: FhpFacade, useValue: { sendCfidsCookie } },
        { provide: AppDeviceService, useValue: { isAndroid: () => android } },
        { provide: ApiConfigurationService, useValue: { currentConfiguration: { valueNotNull$: configuration } } },
      ],
    });
    const manager = TestBed.inject(FhpManagerService);
    const states: unknown[] = [];
    manager.fhpInitialized$.subscribe((state) => states.push(state));
    manager.init();
    return { manager, states };
  }
  beforeEach(() => {
    [onLogout, configuration] = [new Subject(), new Subject()];
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  });
  afterEach(() => removeAt(window, 'fhp'));

  it('switches capabilities on one after the other, past one that fails, and begins anew with another bank', () => {
    const { asked, answer, refuse } = sdk();
    const { states } = start(true);
    // This id has no customer id suffix, so the SDK is asked nothing and the state turns from null
    // to false.
    configuration.next({ id: 'CUSTOM_API' });
    expect([asked, states]).toEqual([[], [null, false]]);

    configuration.next({ id: 'DEV_API' });
    // The two answers settle `init` and capability 0, so capability 1 is asked and still open when
    // the configuration changes.
    answer();
    answer();
    configuration.next({ id: 'PROD_API' });
    expect(asked.map(([name, argument]) => (name === 'init' ? name : argument))).toEqual(['init', 0, 1, 'init']);
    expect(asked.at(-1)![1]).toMatchObject({ customerId: 'vendor-a-bank', enableSwizzleCapability: false });

    // Settles capability 1 of the abandoned start, whose callbacks are still first in the queue.
    // It moves nothing on.
    answer();
    // `id` counts answers, not capabilities: 0 settles the new `init`, 1 settles capability 0, and
    // 2 refuses capability 1. The loop ends with capability 6, and the `answer()` after it settles
    // capability 7.
    for (let id = 0; id < 8; id++) {
      if (id === 2) refuse();
      else answer();
    }
    answer();
    expect(asked.slice(4).map(([, id]) => id)).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
    expect(states).toEqual([null, false, true]);
  });

  it('hands over the cookie once the SDK knows the customer, and forgets the session at the logout', () => {
    const { asked, answer } = sdk();
    const { manager } = start(false);
    configuration.next({ id: 'PROD_API' });
    // One answer for `init` and twelve for the iOS capabilities.
    for (let i = 0; i < 13; i++) answer();
    expect(asked.slice(1).map(([, id]) => id)).toEqual([1, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14]);
    // Empties the array in place, because the fake keeps writing to this same one.
    asked.length = 0;
    manager.setLoginInfo({ userId: 'a', sessionId: 'b' });
    // An empty value isn't sent, so it is absent from the calls expected below.
    manager.setCustomerCif('');
    onLogout.next();
    expect(asked).toEqual([
      ['setLoginInfo', { isUserIdConfidential: false, userId: 'a', sessionId: 'b' }],
      ['setSessionId', ''],
    ]);
    // The first answer settles `setLoginInfo`, upon which the manager asks for the cookies; the
    // second settles `setSessionId`; the third brings the cookies. Their key is `cfids` followed
    // by the customer id `vendor-i-bank`.
    answer();
    answer();
    answer({ 'cfidsvendor-i-bank': 'cookie' });
    expect(sendCfidsCookie.mock.calls).toEqual([['cookie']]);
  });

  it('keeps the cookie out of the log when the bank refuses it', () => {
    const { answer } = sdk();
    const request = new ApiRequest({ url: '/prevmod', method: 'POST', body: { cfdis: 'secret' } });
    // The failed response carries its request, and with it the body that holds the secret. The log
    // has to keep the URL and lose the body.
    sendCfidsCookie.mockReturnValueOnce(throwError(() => new ConnectionResponse(request)));
    start(true).manager.setCfidCookie();
    answer({ cfids: 'secret' });
    const logged = JSON.stringify(vi.mocked(console.debug).mock.calls);
    expect(logged).toContain('/prevmod');
    expect(logged).not.toContain('secret');
  });
});
