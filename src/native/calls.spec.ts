/*
 * Checks what plug-ins receive from the services and how their answers come back. A table pairs a
 * plug-in path with a call and its expected arguments, and one test runs through it; the tests
 * after it cover address encoding, success callbacks, picture data and position watches. Plug-ins
 * are put on `window` by path, and each test takes its own away again.
 */
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { InAppBrowserService } from '@native/apps/in-app-browser';
import { ShareFeature } from '@native/apps/share';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { GeolocationService } from '@native/device/geolocation';
import { OpenNativeSettingsService } from '@native/device/open-native-settings';
import { WebViewService } from '@native/device/web-view';
import { defineAt, removeAt } from '@native/engine/window';
import { CameraDestinationType, CameraService } from '@native/media/camera';
import { FhpService } from '@native/security/fhp';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { FileOpenerFeature } from '@native/storage/file-opener';
import { firstValueFrom, type Observable } from 'rxjs';

/**
 * Matches whichever function is passed, so the table fixes the position of callbacks and not their
 * identity.
 */
const callback = expect.any(Function);
const get = <T>(service: Type<T>): T => TestBed.inject(service);
/**
 * Times are in milliseconds: a position up to three minutes old is accepted, and a new one may
 * take five seconds.
 */
const position = { maximumAge: 180_000, timeout: 5000, enableHighAccuracy: true };

/** The plug-in's method, a call of the app, and what the plug-in gets. */
const calls: [string, () => Observable<unknown>, unknown[]][] = [
  ['plugins.socialsharing.shareWithOptions', () => get(ShareFeature).share({ files: ['a'] }), [{ files: ['a'] }, callback, callback]],
  ['plugins.socialsharing.shareWithOptions', () => get(ShareFeature).shareText('a'), [{ message: 'a' }, callback, callback]],
  ['plugins.socialsharing.canShareVia', () => get(ShareFeature).canShareVia('a'), ['a', null, null, null, null, callback, callback]],
  [
    'nativeBridge.plugins.fileOpener2.open',
    () => get(FileOpenerFeature).openFile({ nativeUrl: 'a', mimeType: 'b' }),
    ['a', 'b', { success: callback, error: callback }],
  ],
  [
    'nativeBridge.InAppBrowser.open',
    () => get(InAppBrowserService).open('a', '_blank', { location: 'no', hidden: 'yes' }),
    ['a', '_blank', 'location=no,hidden=yes'],
  ],
  ['nativeBridge.InAppBrowser.open', () => get(InAppBrowserService).open('a', '_blank'), ['a', '_blank', '']],
  ['nativeBridge.plugins.settings.open', () => get(OpenNativeSettingsService).open('location'), ['location', callback, callback]],
  [
    'Fingerprint.show',
    () => get(FingerprintAioService).requestBiometrics({ disableBackup: true }),
    [{ disableBackup: true }, callback, callback],
  ],
  [
    'navigator.camera.getPicture',
    () => get(CameraService).getPictureBase64({ quality: 50, destinationType: CameraDestinationType.FILE_URI }),
    [callback, callback, { quality: 50, destinationType: CameraDestinationType.DATA_URL }],
  ],
  ['navigator.geolocation.getCurrentPosition', () => get(GeolocationService).getCurrentPosition(), [callback, callback, position]],
  ['navigator.geolocation.getHMSPosition', () => get(GeolocationService).getHMSPosition(), [callback, callback]],
  [
    'navigator.geolocation.requestPermission',
    () => get(GeolocationService).requestPermission(),
    [callback, callback, { enableHighAccuracy: true }],
  ],
  ['WebView.modifyHostname', () => get(WebViewService).modifyHostname('a', 'b'), ['a', 'b', callback]],
  ['fhp.setSessionId', () => get(FhpService).setSessionId(''), ['', callback, callback]],
  ['plugin.systemBrowser.open', () => get(SystemBrowserFeature).openInPhoneDial('05-00-1'), [callback, callback, 'tel:05001']],
];

describe('calls of plug-ins', () => {
  beforeEach(() => {
    for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  });
  // Also puts back `window.open`, which a test below replaces.
  afterEach(() => vi.restoreAllMocks());

  it.each(calls)('%s', (path, call, expected) => {
    // Returns `undefined` and calls nothing back, so the arguments alone are under test.
    const method = vi.fn();
    defineAt(window, path, method);
    // The handler keeps a failing call from surfacing as an unhandled error; the comparison below
    // decides.
    call().subscribe({ error: () => undefined });
    // Compares the whole list of calls, so a second call would fail as well as a wrong argument.
    expect(method.mock.calls).toEqual([expected]);
    // `navigator` belongs to the browser and has to stay, so just the plug-in's part goes:
    // 'navigator.camera.getPicture' removes 'navigator.camera'. Other paths go from their root,
    // such as 'plugins'.
    removeAt(window, path.startsWith('navigator') ? path.slice(0, path.lastIndexOf('.')) : path.split('.')[0]);
  });

  it.each([
    ['https://bank.example/a b?c=d&e#f', 'https://bank.example/a%20b?c=d&e#f'],
    ['https://bank.example/%20%d8%B4%2541/100%', 'https://bank.example/%20%d8%B4%2541/100%25'],
    ['https://bank.example/شروط', 'https://bank.example/%D8%B4%D8%B1%D9%88%D8%B7'],
  ])('opens %s in a new tab', async (address, sent) => {
    // `null` is what browsers return when `noopener` is set, so it must not be taken for a
    // failure.
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    expect(await firstValueFrom(get(SystemBrowserFeature).open(address))).toEqual({ code: '200', operation: 'open' });
    // '%2541' is first encoded to '%252541', and then '%25' before two hex digits turns back into
    // '%', which restores '%2541'. The lone '%' after 100 has no digits behind it and stays '%25'.
    expect(open).toHaveBeenCalledWith(sent, '_blank', 'noopener');
  });

  it('succeeds whatever the plug-in returns, also with an empty answer', () => {
    const callbacks: (() => void)[] = [];
    // Being async, it returns a promise that must not disturb the answer. The first function among
    // the arguments is the success callback for both plug-ins, though one gets it first and the
    // other after the options.
    const answering = async (...args: unknown[]) => void callbacks.push(args.find((arg) => typeof arg === 'function') as () => void);
    defineAt(window, 'plugin.systemBrowser.open', answering);
    defineAt(window, 'plugins.socialsharing.shareWithOptions', answering);
    const seen: unknown[] = [];
    const streams: Observable<{ readonly code: string }>[] = [get(SystemBrowserFeature).open('a'), get(ShareFeature).shareText('a')];
    for (const call of streams) {
      // Errors land in the same list, so a failure would show up in the comparison.
      call.subscribe({ next: ({ code }) => seen.push(code), error: (error) => seen.push(error) });
    }
    // Called without an argument: an empty answer still has to give code '200'.
    for (const succeed of callbacks) succeed();
    expect(seen).toEqual(['200', '200']);
    for (const path of ['plugin', 'plugins']) removeAt(window, path);
  });

  it.each([
    ['/9j/4AAQ', 'data:image/jpeg;base64,/9j/4AAQ'],
    ['data:image/png;base64,iVBO', 'data:image/png;base64,iVBO'],
  ])('answers the picture %s as an address', async (answer, data) => {
    defineAt(window, 'navigator.camera', { getPicture: (ok: (answer: string) => void) => ok(answer) });
    // Bare base64 gets the JPEG prefix, while an answer that is already a data address is left
    // alone, PNG type included.
    expect(await firstValueFrom(get(CameraService).getPictureBase64({}))).toEqual({ code: '200', operation: 'getPicture', data });
    removeAt(window, 'navigator.camera');
  });

  it('ends the watch that is cleared, and no other', () => {
    const watches: ((position: object) => void)[] = [];
    // `push` returns the new length, which serves as the watch's id: 1 for the first and 2 for the
    // second.
    defineAt(window, 'navigator.geolocation', { watchPosition: (ok: () => void) => watches.push(ok), clearWatch: vi.fn() });
    const seen: unknown[] = [];
    const service = get(GeolocationService);
    for (const name of ['first', 'second']) {
      service.watchPosition().subscribe({ next: ({ coords }) => seen.push([name, coords]), complete: () => seen.push(`${name} over`) });
    }
    service.clearWatch({ watchID: 1 }).subscribe();
    // Both watches are told, also the cleared one, to show that its stream no longer passes
    // positions on.
    for (const tell of watches) tell({ coords: 'here' });
    // The first stream completes at `clearWatch`, before a position arrives; the second gets the
    // position and stays open.
    expect(seen).toEqual(['first over', ['second', 'here']]);
    removeAt(window, 'navigator.geolocation');
  });
});
