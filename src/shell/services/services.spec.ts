/*
 * Checks the PDF, file reader, location and error monitoring services with the device's features
 * replaced by mocks. Location runs on fake timers, so hours of waiting and the moment of the
 * customer's answer are set by hand, while error monitoring gets a storage that records what is
 * written. Mocks live as long as their describe block, so calls from one test are still counted in
 * the next unless they are cleared.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ApiRequest } from '@framework/connection/request';
import { ConnectionResponse } from '@framework/connection/response';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { CodeStorageService } from '@framework/core/device/storage';
import { ShareFeature } from '@native/apps/share';
import { AppDeviceService } from '@native/device/app-device';
import { GeolocationService } from '@native/device/geolocation';
import { OpenNativeSettingsService } from '@native/device/open-native-settings';
import { FileManagerFeature } from '@native/storage/file-manager';
import { FileOpenerFeature } from '@native/storage/file-opener';
import { type Observable, of, Subject, throwError } from 'rxjs';
import { environment } from '../environment/environment';
import { ErrorMonitoringService } from './error-monitoring-service';
import { FileReaderService } from './file-reader-service';
import { LocationService, LocationStatus } from './location-service';
import { PdfService } from './pdf-service';

describe('PdfService', () => {
  const pdf = new Blob(['%PDF-1'], { type: 'application/pdf' });
  const device = { isNative: true };
  const files = { writeFile: vi.fn() };
  const opener = { openFile: vi.fn() };
  const sharing = { share: vi.fn() };
  const errors = { handleError: vi.fn() };
  let service: PdfService;

  beforeEach(() => {
    // The URL is built from the folder and name received, so the expectations on it check both.
    files.writeFile.mockImplementation(({ diskpath, fileName }) => of({ data: { nativeUrl: `file://${diskpath}${fileName}` } }));
    TestBed.configureTestingModule({
      providers: [
        { provide: AppDeviceService, useValue: device },
        { provide: FileManagerFeature, useValue: files },
        { provide: FileOpenerFeature, useValue: opener },
        { provide: ShareFeature, useValue: sharing },
        { provide: ErrorHandler, useValue: errors },
      ],
    });
    service = TestBed.inject(PdfService);
  });

  it('writes on the phone, then opens or shares what was written', () => {
    opener.openFile.mockReturnValue(of({}));
    sharing.share.mockReturnValue(throwError(() => 'nothing to share with'));
    service.download(pdf);
    // toBe asks for the very same Blob, not for an equal one.
    expect(files.writeFile.mock.lastCall?.[0].fileData).toBe(pdf);
    expect(opener.openFile).toHaveBeenCalledWith({ nativeUrl: 'file://.kvbtbn/temp/document.pdf', mimeType: 'application/pdf' });
    service.share(pdf);
    expect(sharing.share).toHaveBeenCalledWith({ files: ['file://.kvbsnd/temp/document.pdf'] });
    // Opening succeeded and sharing failed, so exactly one call shows that the handler got the
    // second failure and nothing from the download.
    expect(errors.handleError).toHaveBeenCalledExactlyOnceWith('nothing to share with');
  });

  it('reads files with their name, type and size', async () => {
    const reader = TestBed.inject(FileReaderService);
    // Makes a promise of the first value, and a rejection of an error.
    const read = (call: Observable<unknown>) => new Promise((next, error) => call.subscribe({ next, error }));
    const document = await read(reader.readFile(new File(['abc'], 'note.txt', { type: 'text/plain' })));
    // 'abc' is 3 bytes long and reads YWJj in Base64.
    expect(document).toMatchObject({ fileName: 'note.txt', size: 3, fileContent: 'data:text/plain;base64,YWJj' });
    expect(await read(reader.createFileDocumentFromBlob(pdf, 'receipt.pdf'))).toMatchObject({ fileName: 'receipt.pdf' });
    // The error has to come through the stream: thrown directly, it would end the test before the
    // expectation could catch it.
    await expect(read(reader.createFileDocumentFromBlob(null, 'x'))).rejects.toBe('Error getting file');
  });
});

describe('LocationService', () => {
  const position = { coords: { latitude: 24 } };
  const geolocation = {
    isSupported: vi.fn(() => true),
    requestPermission: vi.fn(),
    getCurrentPosition: vi.fn(() => of(position)),
    getHMSPosition: vi.fn(() => of('by Huawei')),
  };
  const settings = { open: vi.fn(() => of({})) };
  const device = { isHarmony: vi.fn(() => of(false)), getOSType: vi.fn(() => of('android')) };
  let location: LocationService;

  beforeEach(() => {
    vi.useFakeTimers();
    // Forgets the calls but keeps the implementations, so isSupported goes on answering true.
    vi.clearAllMocks();
    // An empty ApplicationService is enough, because it is read when isLocationSuccess$ is
    // subscribed to, which no test here does.
    TestBed.configureTestingModule({
      providers: [
        { provide: GeolocationService, useValue: geolocation },
        { provide: OpenNativeSettingsService, useValue: settings },
        { provide: AppDeviceService, useValue: device },
        { provide: ApplicationService, useValue: {} },
      ],
    });
    location = TestBed.inject(LocationService);
  });
  // The error monitoring tests wait for a real setTimeout and would hang on fake timers.
  afterEach(() => vi.useRealTimers());

  // A boolean decides between ENABLED and MISSING_PERMISSION. Any other answer, such as 'what?',
  // counts as DISABLED, and so does a failure. A missing permission leads to the app's own page in
  // the settings, DISABLED to the page for locations, whose name differs between the systems. No
  // page means that the settings stay closed.
  it.each<[answer: Observable<unknown>, status: LocationStatus, os: string, page: string | undefined]>([
    [of(true), LocationStatus.ENABLED, 'android', undefined],
    [of(false), LocationStatus.MISSING_PERMISSION, 'android', 'application_details'],
    [of('what?'), LocationStatus.DISABLED, 'android', 'location'],
    [throwError(() => 'refused'), LocationStatus.DISABLED, 'ios', 'locations'],
  ])('answer %#: the status, and the page of the settings that helps', (answer, status, os, page) => {
    geolocation.requestPermission.mockReturnValue(answer);
    device.getOSType.mockReturnValue(of(os));
    location.init();
    // The one row without a page is also the one that was allowed, and just there a position is
    // fetched.
    expect([location.locationStatus, location.currentLocation]).toEqual([status, page ? undefined : position]);
    // Two calls within the debounce of 200 ms open the settings once.
    location.goToSettings();
    location.goToSettings();
    vi.advanceTimersByTime(200);
    expect(settings.open.mock.calls).toEqual(page ? [[page]] : []);
  });

  it('asks nothing when it is skipped, and finds the position of a Huawei phone', () => {
    location.init(true);
    expect([location.locationStatus, geolocation.requestPermission.mock.calls.length]).toEqual([LocationStatus.SKIPPED, 0]);
    // Holds for one call; later ones get false again.
    device.isHarmony.mockReturnValueOnce(of(true));
    location.getCurrentLocation();
    expect([location.currentLocation, geolocation.getCurrentPosition.mock.calls.length]).toEqual(['by Huawei', 0]);
  });

  it('asks by the clock until it is refused, and when the app comes back, but not from its own question', () => {
    // Leaves the question open until the test answers it.
    const answer = new Subject<boolean>();
    geolocation.requestPermission.mockReturnValue(answer);
    // splice empties the list, so each count covers the time since the last one.
    const times = () => geolocation.requestPermission.mock.calls.splice(0).length;
    const tell = (event: string) => {
      document.dispatchEvent(new Event(event));
      // Runs timers that are already due without moving the clock.
      vi.advanceTimersByTime(0);
    };
    TestBed.inject(AppService).init();
    location.init();
    location.startAutoRefresh(300);
    // init has asked once and the question is open, so this pause belongs to it. The tick at 300 s
    // is skipped while the question waits, and the resume after the answer asks nothing. At 599 s
    // the count is still 1.
    tell('pause');
    vi.advanceTimersByTime(300_000);
    answer.next(true);
    tell('resume');
    vi.advanceTimersByTime(299_000);
    expect([times(), location.locationStatus]).toEqual([1, LocationStatus.ENABLED]);

    geolocation.requestPermission.mockReturnValue(of(true));
    // From 599 s to 1199 s the clock passes the ticks at 600 and 900, but not the one at 1200.
    vi.advanceTimersByTime(600_000);
    expect(times()).toBe(2);
    // With no question open, this pause stops the clock. The resume would ask after 1 s, but by
    // then the app is paused again, so nothing is asked in 900 s.
    tell('pause');
    tell('resume');
    tell('pause');
    vi.advanceTimersByTime(900_000);
    expect(times()).toBe(0);

    // The resume asks once, after its second of waiting. The refusal then silences the ticks that
    // follow.
    geolocation.requestPermission.mockReturnValue(of(false));
    tell('resume');
    vi.advanceTimersByTime(900_000);
    expect([times(), location.locationStatus]).toEqual([1, LocationStatus.MISSING_PERMISSION]);
    location.stopCheckLocationPeriodically();
  });
});

describe('ErrorMonitoringService', () => {
  const stored = vi.fn();
  const start = async (kept: unknown) => {
    // Parses what is written, so that the tests can compare lists instead of text.
    const storage = { getItem: async () => kept, setItem: async (_key: string, value: string) => stored(JSON.parse(value)) };
    TestBed.configureTestingModule({ providers: [{ provide: CodeStorageService, useValue: storage }] });
    const service = TestBed.inject(ErrorMonitoringService);
    // Loading begins in the constructor and ends later. Errors added before that would be dropped.
    await new Promise((loaded) => setTimeout(loaded));
    return service;
  };

  it('keeps the newest ten, also of the last run', async () => {
    const service = await start(JSON.stringify([{ message: 'old', date: 'yesterday', value: '' }]));
    const failed = new ConnectionResponse(new ApiRequest({ method: 'GET', url: '/balance', headersType: 'default' }));
    service.addError(Object.assign(failed, { status: 404, statusText: 'Not Found' }));
    expect(stored.mock.lastCall?.[0]).toMatchObject([{ message: 'old' }, { message: '404: Not Found', value: '404: /balance' }]);
    service.addError({});
    // Old, 404 and 'Unknown' with nine more make twelve entries; the last ten begin with
    // 'Unknown'.
    for (let i = 0; i < 9; i++) service.addError(new Error(`number ${i}`));
    expect(stored.mock.lastCall?.[0].map(({ message }: Error) => message)).toEqual([
      'Unknown',
      ...Array.from({ length: 9 }, (_, i) => `number ${i}`),
    ]);
  });

  it.each(['no JSON', '[{"message":"without a date"}]', null])('begins anew after %s', async (kept) => {
    stored.mockClear();
    await start(kept);
    // Loading writes the list back even when it is empty: one call with one argument, an empty
    // array.
    expect(stored.mock.calls).toEqual([[[]]]);
  });

  it('stores nothing where it is off', async () => {
    stored.mockClear();
    // The constructor reads the flag once, so it has to change before the service is created. It
    // is set back for whatever runs later on the same object.
    Object.assign(environment, { errorMonitoring: false });
    (await start(null)).addError(new Error('secret'));
    Object.assign(environment, { errorMonitoring: true });
    expect(stored).not.toHaveBeenCalled();
  });
});
