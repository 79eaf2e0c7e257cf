/*
 * Runs requests through the real interceptors against a fake HTTP backend, so that a test sees
 * what would reach the server and gives the answer by hand. `beforeEach` registers the
 * interceptors by way of `provideConnection`, and `sent` waits until a request has arrived at the
 * backend. Tests that encrypt call `forceRefreshApplication` first and answer the application
 * information with `inform`, because the request itself is held back until then. The subject for
 * the network is shared by the tests, while the application service, whose loader they watch, is
 * injected anew for each.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { apiService, get, post, raw } from '@framework/connection/api-service';
import { Connection } from '@framework/connection/connection';
import { AppService } from '@framework/core/application/app-service';
import { NETWORK_INFORMATION } from '@framework/core/device/device';
import { nothingSent, saidNothing } from '@framework/core/transactions/outcome';
import { CodeLanguageService } from '@framework/i18n/language';
import { encrypted, list, model, record, text } from '@framework/models/model';
import { JSEncrypt } from 'jsencrypt';
import { BehaviorSubject, firstValueFrom } from 'rxjs';
import { provideConnection } from './interceptors';

class Inner extends model('CoreInner', { iban: encrypted(text), name: text }) {}
/**
 * Holds `Inner` both directly and in a list, so that one body shows whether encryption and
 * decryption reach nested records and list items.
 */
class Outer extends model('CoreOuter', { pin: encrypted(text), inner: record(() => Inner), more: list(record(() => Inner)) }) {}

@Injectable({ providedIn: 'root' })
class Api extends apiService({
  read: get('/private/v1/things', Outer),
  write: post('/private/v1/things', Outer, raw),
  poll: get('/public/v1/nafath-biometrics', raw),
}) {}

/**
 * The bank's key pair: `inform` hands out its public half, and the tests decrypt with the private
 * one. 512 bits are quick to make and leave room for 53 bytes of text, 64 less the 11 that the
 * padding takes.
 */
const server = new JSEncrypt({ default_key_size: '512' });

describe('the way of a request', () => {
  // Replays its value on subscription, so an interceptor knows the state of the network as soon as
  // it is created.
  const network = new BehaviorSubject<string | boolean>('wifi');
  let bank: HttpTestingController;
  let api: Api;
  let app: AppService;
  /** Requests wait for the key pair, which is made in the background. */
  const sent = (path: string) => vi.waitFor(() => bank.expectOne(`/bank${path}`), { timeout: 60_000, interval: 5 });
  // The token in the header differs from one that a test puts into the body, which shows which of
  // the two a request carries.
  const inform = async (json: object, csrf = 'from header') => {
    const call = await sent('/public/v1/applications');
    call.flush(json, { headers: { 'x-csrf-token': csrf } });
    return call;
  };
  const header = ({ request }: TestRequest, name: string) => request.headers.get(name);

  beforeEach(() => {
    vi.spyOn(console, 'debug').mockReturnValue();
    // The subject outlives a test, and one of them leaves it at "none".
    network.next('wifi');
    TestBed.configureTestingModule({
      providers: [
        provideConnection({ baseUrl: '/bank' }),
        provideHttpClientTesting(),
        { provide: NETWORK_INFORMATION, useValue: { isSupported: () => true, isOnlineSubject$: network } },
      ],
    });
    bank = TestBed.inject(HttpTestingController);
    api = TestBed.inject(Api);
    app = TestBed.inject(AppService);
  });
  afterEach(() => {
    bank.verify();
    // What nobody answered would time out a minute later, in another test.
    TestBed.inject(Connection).drop(() => true);
  });

  it('carries key, language and the tokens of earlier answers', async () => {
    TestBed.inject(CodeLanguageService).currentLanguageCode = 'ar';
    api.read().subscribe();
    const first = await sent('/private/v1/things');
    // The lines between the PEM markers, joined by a backslash and an n as two characters: three
    // full lines of 64 and a shorter rest.
    expect(header(first, 'X-CLIENT-PLUBLIC-KEY')).toMatch(/^[\w+/]{64}\\n[\w+/]{64}\\n[\w+/]{64}\\n[\w+/=]+$/);
    expect(header(first, 'Accept-Language')).toBe('ar-SA');
    expect([header(first, 'x-csrf-token'), header(first, 'x-mfa-token')]).toEqual([null, null]);
    first.flush({}, { headers: { 'x-csrf-token': 'a', 'x-mfa-token': 'b' } });

    api.read().subscribe({ error: () => undefined });
    const second = await sent('/private/v1/things');
    expect([header(second, 'x-csrf-token'), header(second, 'x-mfa-token')]).toEqual(['a', 'b']);
    // A failure brings a token too. It has to replace "a" although the call itself went wrong.
    second.flush({}, { status: 500, statusText: '', headers: { 'x-csrf-token': 'c' } });

    api.read().subscribe();
    expect(header(await sent('/private/v1/things'), 'x-csrf-token')).toBe('c');
  });

  it('waits for fresh application information if told so, and fails with it', async () => {
    app.forceRefreshApplication();
    api.read().subscribe();
    // The request for the information carries no token. Its answer has one in the header and one
    // in the body, and the waiting call must take the one from the body.
    expect(header(await inform({ csrf: 'from body' }), 'x-csrf-token')).toBeNull();
    const call = await sent('/private/v1/things');
    expect(header(call, 'x-csrf-token')).toBe('from body');
    call.flush({});

    app.forceRefreshApplication();
    // The expectation is attached before the answer is flushed, so that the rejection finds a
    // handler.
    const unusable = expect(firstValueFrom(api.read())).rejects.toEqual({
      json: { messageToTranslate: 'common.error_message_unexpected' },
    });
    (await sent('/public/v1/applications')).flush(null);
    await unusable;
    expect(app.loaderSubject$.value).toBe(false);
  });

  it('is refused without a network', async () => {
    network.next('none');
    const failure: unknown = await firstValueFrom(api.read()).catch((refused: unknown) => refused);
    expect(failure).toEqual({ json: { messageToTranslate: 'common.no_connection' } });
    // The refusal has no status, and that is what tells it from a call that may have reached the
    // server: with a status of 0 the same object no longer counts as not sent.
    expect([saidNothing(failure), nothingSent(failure), nothingSent({ ...(failure as object), status: 0 })]).toEqual([true, true, false]);
    expect(app.loaderSubject$.value).toBe(false);
  });

  it('shows the loader until the last call has ended, also one that was given up', async () => {
    const first = api.read().subscribe();
    api.read().subscribe();
    api.poll().subscribe();
    const poll = await sent('/public/v1/nafath-biometrics');
    // `match` takes both open reads at once, where `expectOne` would throw for two. It doesn't
    // wait, so the poll, which was started last, is awaited before.
    const [, second] = bank.match('/bank/private/v1/things');
    first.unsubscribe();
    expect(app.loaderSubject$.value).toBe(true);
    second.flush({});
    // The poll is still open here. It is silent, so it neither shows the loader nor holds it.
    expect(app.loaderSubject$.value).toBe(false);
    poll.flush({});
  });

  it.each([false, true])('gives up a server that never answers (silent call: %s)', async (silent) => {
    // RxJS schedules with `setInterval` and reads `Date`, so faking these is enough to move the
    // time limit, while promises go on as usual.
    vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
    const failed = vi.fn();
    api.read({ silent }).subscribe({ error: failed });
    await sent('/private/v1/things');
    vi.advanceTimersByTime(59_000);
    // One second before the limit of 60 nothing has failed. A silent call has the same limit but
    // never shows the loader.
    expect([failed.mock.calls.length, app.loaderSubject$.value]).toEqual([0, !silent]);
    vi.advanceTimersByTime(1000);
    expect([failed.mock.calls.length, app.loaderSubject$.value]).toEqual([1, false]);
    vi.useRealTimers();
  });

  it('encrypts listed fields at any depth, and nothing that the caller holds', async () => {
    const body = new Outer({ pin: '1234', inner: { iban: 'SA1', name: 'أحمد' }, more: [{ iban: 'SA2' }, { iban: '' }] });
    // No application information has been read, so there is no key. The call must fail without
    // sending, or `verify` would find an open request.
    await expect(firstValueFrom(api.write({ body })), 'without a key').rejects.toHaveProperty('json');

    app.forceRefreshApplication();
    api.write({ body }).subscribe();
    await inform({ publicKey: server.getPublicKey() });
    const { request } = await sent('/private/v1/things');
    // A reviver visits the values at every depth, so this undoes the encryption wherever a field
    // has one of the two names and gives something to compare with the plain body.
    const decrypted = JSON.parse(JSON.stringify(request.body), (name, value) =>
      ['pin', 'iban'].includes(name) && value ? server.decrypt(value) : value,
    );
    expect(request.body.pin).not.toBe('1234');
    expect(decrypted).toEqual(body.json());
    // The interceptor has to encrypt a copy: a caller who sends the same record again would
    // otherwise encrypt it twice.
    expect(body.pin).toBe('1234');
  });

  it('reads the key anew after a refusal, which may come from a server that has changed it', async () => {
    const body = new Outer({ pin: '1234' });
    app.forceRefreshApplication();
    api.write({ body }).subscribe({ error: () => undefined });
    // The key of another pair, as if the server had changed its own since. The 400 that follows
    // puts the key in doubt.
    await inform({ publicKey: new JSEncrypt({ default_key_size: '512' }).getPublicKey() });
    (await sent('/private/v1/things')).flush({}, { status: 400, statusText: '' });

    // What has nothing to encrypt doesn't wait for the key.
    api.read().subscribe();
    (await sent('/private/v1/things')).flush({});

    api.write({ body }).subscribe();
    // Nobody has forced a refresh this time. The refusal alone makes the next call with encrypted
    // fields read the information again.
    await inform({ publicKey: server.getPublicKey() });
    expect(server.decrypt((await sent('/private/v1/things')).request.body.pin)).toBe('1234');
  });

  it('refuses to send a text that is longer than the key, counted in bytes', async () => {
    app.forceRefreshApplication();
    // 30 letters of two bytes each make 60 bytes, more than the 53 that fit, though a count of
    // characters would let them pass.
    const answer = expect(firstValueFrom(api.write({ body: new Outer({ pin: 'م'.repeat(30) }) }))).rejects.toHaveProperty('json');
    await inform({ publicKey: server.getPublicKey() });
    await answer;
  });

  it('decrypts answers behind the loader; what does not decrypt stays', async () => {
    const answer = firstValueFrom(api.read());
    const call = await sent('/private/v1/things');
    const key = new JSEncrypt();
    // Takes the two-character line breaks out again, which leaves plain base64 for the key.
    key.setPublicKey(header(call, 'X-CLIENT-PLUBLIC-KEY')!.replaceAll('\\n', ''));
    call.flush({ pin: 'plain', more: [{ iban: key.encrypt('SA3') }] });
    // Decryption goes on after the answer has arrived, and the loader must cover that time as
    // well.
    expect(app.loaderSubject$.value).toBe(true);
    expect((await answer).json()).toEqual({ pin: 'plain', inner: null, more: [{ iban: 'SA3', name: null }] });
    expect(app.loaderSubject$.value).toBe(false);
  });
});
