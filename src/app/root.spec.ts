/*
 * Checks what a customer is told and what the log gets when an error reaches the handler, and how
 * the start waits for the phone. The handler's tests share one fake notification service: it keeps
 * its toasts in a subject, so that additions and removals can be read back. Toasts arrive late, so
 * a test waits for them before it looks. The phone test builds its own test module from what
 * preparePhone yields, and puts back the globals that it changes.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ApiRequest } from '@framework/connection/request';
import { ConnectionResponse } from '@framework/connection/response';
import { NETWORK_INFORMATION } from '@framework/core/device/device';
import { markAsShown, ownFailure } from '@framework/core/state/failures';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslateService } from '@framework/i18n/translate-service';
import { lateNotifications } from '@kit/foundation/notification/late-notifications';
import { type ZuiNotificationMessage } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { environment } from '@shell/environment/environment';
import { ErrorMonitoringService } from '@shell/services/error-monitoring-service';
import { BehaviorSubject } from 'rxjs';
import { AppErrorHandler } from './error-handler';
import { preparePhone } from './phone';

describe('AppErrorHandler', () => {
  const texts: Record<string, string> = { 'common.no_connection': 'You are offline.', 'common.error_message_unexpected': 'Sorry.' };
  const shown = new BehaviorSubject<readonly ZuiNotificationMessage[]>([]);
  const log = { addError: vi.fn() };
  // Strips the isolating marks U+2068 and U+2069 around a text; the direction has a test of its
  // own.
  const said = () => shown.value.map(({ description }) => description?.replace(/[\u2068\u2069]/g, ''));
  let handler: ErrorHandler;
  /** Toasts come in the order in which they were asked for. */
  const toastsAreThere = () => TestBed.runInInjectionContext(lateNotifications)();

  // The subject outlives each test, so it is emptied before the next handler is made.
  beforeEach(() => {
    shown.next([]);
    TestBed.configureTestingModule({
      providers: [
        { provide: ErrorHandler, useClass: AppErrorHandler },
        { provide: TranslateService, useValue: { find: (key: string) => texts[key], instant: (key: string) => texts[key] } },
        { provide: ErrorMonitoringService, useValue: log },
        {
          provide: ZuiNotificationService,
          useValue: {
            notifications$: shown,
            danger: (toast: ZuiNotificationMessage) => shown.next([...shown.value, toast]),
            remove: (toast: ZuiNotificationMessage) => shown.next(shown.value.filter((other) => other !== toast)),
          },
        },
      ],
    });
    handler = TestBed.inject(ErrorHandler);
  });

  // The key a.b has no text, so the message beside it is expected. A message that is an object
  // counts as none and ends in the general apology.
  it.each<[string, unknown, string]>([
    ["the app's own text", ownFailure('common.no_connection'), 'You are offline.'],
    ["the bank's words", { status: 422, json: { message: 'Card blocked.' } }, 'Card blocked.'],
    ['no key that is unknown', { json: { messageToTranslate: 'a.b', message: 'Too late.' } }, 'Too late.'],
    ["that a part of the app can't be fetched", new TypeError('Failed to fetch dynamically imported module: x.js'), 'You are offline.'],
    ["that a receipt can't be fetched", new HttpErrorResponse({ status: 0 }), 'You are offline.'],
    ['no message of a program', new TypeError('x is undefined'), 'Sorry.'],
    ['no record', { json: { message: { error: 1 } } }, 'Sorry.'],
    ['nothing at all', undefined, 'Sorry.'],
  ])('shows %s', async (_, error, text) => {
    const written = vi.spyOn(console, 'error').mockReturnValue();
    handler.handleError(error);
    handler.handleError(error);
    await toastsAreThere();
    expect([said(), log.addError.mock.lastCall]).toEqual([[text], [error]]);
    written.mockRestore();
  });

  it('tells a later refusal anew in place of an equal one, whose notice is about to go', async () => {
    const written = vi.spyOn(console, 'error').mockReturnValue();
    const now = vi.spyOn(performance, 'now');
    const tellAt = async (time: number) => {
      now.mockReturnValue(time);
      handler.handleError(undefined);
      await toastsAreThere();
      return shown.value;
    };
    const first = await tellAt(5000);
    // After 900 ms the notice still stands, so the very same array is expected: nothing was added
    // or removed.
    expect(await tellAt(5900)).toBe(first);
    // This is 1100 ms after the first toast but only 200 ms after the repeat, so a repeat must not
    // prolong the wait.
    const second = await tellAt(6100);
    // One toast that is another object: the old one was taken away, and the new one didn't merely
    // join it.
    expect([second.length, second[0] === first[0]]).toEqual([1, false]);
    now.mockRestore();
    written.mockRestore();
  });

  // U+2068 lets the first strong letter decide, and U+2067 forces right to left. The mixed
  // sentence starts with Latin letters, so on an Arabic page it needs the second. A sentence
  // wholly in Latin letters keeps the first there too.
  it.each([
    ['en', 'IPS: من Sara إلى Huda', '\u2068'],
    ['ar', 'IPS: من Sara إلى Huda', '\u2067'],
    ['ar', 'From Sara to Huda.', '\u2068'],
  ])('on a page in "%s", lets "%s" run as it is read', async (language, message, direction) => {
    const written = vi.spyOn(console, 'error').mockReturnValue();
    TestBed.inject(CodeLanguageService).currentLanguageCode = language;
    handler.handleError({ json: { message } });
    await toastsAreThere();
    expect(shown.value[0].description).toBe(`${direction}${message}\u2069`);
    written.mockRestore();
  });

  it('leaves out what a screen has shown, and keeps what the customer typed out of the log', async () => {
    const written = vi.spyOn(console, 'error').mockReturnValue();
    const request = new ApiRequest({ method: 'POST', url: '/login', headersType: 'default', body: { password: 'secret' } });
    const failure = Object.assign(new ConnectionResponse(request), { status: 401 });
    markAsShown(failure);
    handler.handleError(failure);
    await toastsAreThere();
    // The one line written holds the status and the path, so the body with its password is absent.
    expect([said(), written.mock.calls]).toEqual([[], [['401: /login']]]);
    written.mockRestore();
  });
});

it('waits for a phone that is ready late, and knows its network then', async () => {
  const phone = window as { nativeBridge?: object };
  const network = Object.getOwnPropertyDescriptor(navigator, 'connection');
  Object.assign(environment, { nativeMocks: false });
  // Without a bridge and without mocks there is no phone to wait for, so no providers come back.
  expect(await preparePhone()).toEqual([]);

  phone.nativeBridge = {};
  Object.defineProperty(navigator, 'connection', { value: { type: 'wifi' }, configurable: true });
  let isReady = false;
  const preparing = preparePhone().finally(() => (isReady = true));
  // Real time passes here, so that a promise which didn't wait for the event would have settled by
  // now.
  await new Promise((done) => setTimeout(done, 20));
  expect(isReady).toBe(false);
  document.dispatchEvent(new Event('deviceready'));
  TestBed.configureTestingModule({ providers: [await preparing] });
  let kind: unknown;
  TestBed.inject(NETWORK_INFORMATION).isOnlineSubject$.subscribe((now) => (kind = now));
  expect(kind).toBe('wifi');

  delete phone.nativeBridge;
  // If navigator had no such property of its own before, deleting the one defined here uncovers
  // the prototype's again.
  if (network) Object.defineProperty(navigator, 'connection', network);
  else delete (navigator as { connection?: unknown }).connection;
  Object.assign(environment, { nativeMocks: true });
});
