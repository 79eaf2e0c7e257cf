import { DOCUMENT, inject, Injectable } from '@angular/core';
import { AppService, AppStatus } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { DeviceOsType } from '@framework/core/codes/choices';
import { AppDeviceService } from '@native/device/app-device';
import { GeolocationService } from '@native/device/geolocation';
import { IosSettingsTarget, NativeSettingsTarget, OpenNativeSettingsService } from '@native/device/open-native-settings';
import {
  BehaviorSubject,
  catchError,
  combineLatest,
  debounceTime,
  defer,
  EMPTY,
  filter,
  finalize,
  interval,
  map,
  type Observable,
  of,
  Subject,
  switchMap,
  take,
  takeUntil,
  tap,
  withLatestFrom,
} from 'rxjs';

export enum LocationStatus {
  ASKING_PERMISSIONS,
  SKIPPED,
  ENABLED,
  MISSING_PERMISSION,
  DISABLED,
}

/** After the app came back to the front. */
const TIME_TO_WAIT = 1000;
const isSet = <T>(value: T | undefined): value is T => value !== undefined;

/** Whether the phone's position may be used, and the last one known. */
@Injectable({ providedIn: 'root' })
export class LocationService {
  readonly #geolocation = inject(GeolocationService);
  readonly #settings = inject(OpenNativeSettingsService);
  readonly #device = inject(AppDeviceService);
  readonly #app = inject(AppService);
  readonly #application = inject(ApplicationService);
  readonly #document = inject(DOCUMENT);

  readonly #status = new BehaviorSubject<LocationStatus | undefined>(undefined);
  readonly #location = new BehaviorSubject<GeolocationPosition | undefined>(undefined);
  readonly #stopped = new Subject<void>();
  readonly #settingsWanted = new Subject<void>();
  /** The phone's question for the permission is open. */
  #isAsking = false;
  /** That question pauses the app, and its answer resumes it. */
  #isPausedByQuestion = false;

  readonly locationStatus$ = this.#status.pipe(filter(isSet));
  readonly currentLocation$ = this.#location.pipe(filter(isSet));
  /** Nothing about the position needs to be settled any more, if the bank wants one at all. */
  readonly isLocationSuccess$ = defer(() =>
    combineLatest([this.#application.applicationResponse.valueNotNull$, this.locationStatus$]),
  ).pipe(
    debounceTime(50),
    map(
      ([{ enableLocationService }, status]) => !enableLocationService || [LocationStatus.SKIPPED, LocationStatus.ENABLED].includes(status),
    ),
  );

  get locationStatus(): LocationStatus | undefined {
    return this.#status.value;
  }

  /** Stays when the permission is taken back; the status tells whether it may be used. */
  get currentLocation(): GeolocationPosition | undefined {
    return this.#location.value;
  }

  /** Called once. */
  init(skip = false): void {
    if (skip) return this.#status.next(LocationStatus.SKIPPED);
    this.#status.next(LocationStatus.ASKING_PERMISSIONS);
    this.refreshLocationStatus().subscribe();
    this.#settingsWanted
      .pipe(
        debounceTime(200),
        switchMap(() => this.#openSettings()),
      )
      .subscribe();
  }

  refreshLocationStatus(): Observable<LocationStatus> {
    console.debug('[LocationService] refreshLocationStatus()');
    return this.checkLocationEnabled().pipe(
      tap((status) => {
        if (status === LocationStatus.ENABLED) this.getCurrentLocation();
        this.#status.next(status);
      }),
      catchError(() => of(LocationStatus.DISABLED)),
    );
  }

  checkLocationEnabled(): Observable<LocationStatus> {
    if (!this.#geolocation.isSupported()) return of(LocationStatus.DISABLED);
    return defer(() => {
      this.#isAsking = true;
      return this.#geolocation.requestPermission();
    }).pipe(
      catchError((failure: unknown) => of(failure)),
      take(1),
      finalize(() => (this.#isAsking = false)),
      map((allowed) => {
        if (typeof allowed !== 'boolean') return LocationStatus.DISABLED;
        return allowed ? LocationStatus.ENABLED : LocationStatus.MISSING_PERMISSION;
      }),
    );
  }

  getCurrentLocation(): void {
    this.#device
      .isHarmony()
      .pipe(
        switchMap((harmony) => (harmony ? this.#geolocation.getHMSPosition() : this.#geolocation.getCurrentPosition())),
        take(1),
      )
      .subscribe({
        next: (position) => this.#location.next(position),
        error: (error: unknown) => console.error('[LocationService] getCurrentLocation (error): ', error),
      });
  }

  /** Opens the page of the phone's settings on which the customer can allow what is missing. */
  goToSettings(): void {
    this.#settingsWanted.next();
  }

  /**
   * Called once. Asks by the clock, unless the customer has refused, and whenever the app comes back to the front: a permission
   * given in the phone's settings shows only then.
   */
  startAutoRefresh(seconds: number): void {
    // At once, not with the app's status: that comes late, when the question may be answered.
    this.#document.addEventListener('pause', () => (this.#isPausedByQuestion = this.#isAsking));
    // Some questions are closed without an answer.
    this.#document.addEventListener('resume', () => (this.#isAsking = false));
    const byCustomer = filter<AppStatus>(() => !this.#isPausedByQuestion);
    this.#refreshEvery(seconds);
    this.#app.onPause$.pipe(byCustomer).subscribe(() => this.stopCheckLocationPeriodically());
    this.#app.onResume$
      .pipe(
        byCustomer,
        debounceTime(TIME_TO_WAIT),
        withLatestFrom(this.#app.appStatus$),
        filter(([, status]) => status !== AppStatus.PAUSED),
      )
      .subscribe(() => {
        console.debug('[LocationService] startAutoRefresh -> onResume$');
        this.#refreshEvery(seconds);
        this.refreshLocationStatus().subscribe();
      });
  }

  stopCheckLocationPeriodically(): void {
    this.#stopped.next();
  }

  #refreshEvery(seconds: number): void {
    this.stopCheckLocationPeriodically();
    interval(seconds * 1000)
      .pipe(
        filter(() => !this.#isAsking && this.locationStatus !== LocationStatus.MISSING_PERMISSION),
        switchMap(() => this.refreshLocationStatus()),
        takeUntil(this.#stopped),
      )
      .subscribe();
  }

  #openSettings(): Observable<unknown> {
    return combineLatest([this.refreshLocationStatus(), this.#device.getOSType()]).pipe(
      switchMap(([status, os]) => {
        if (status === LocationStatus.ENABLED) return EMPTY;
        const isOff = [LocationStatus.DISABLED, LocationStatus.ASKING_PERMISSIONS].includes(status);
        const { LOCATIONS, APPLICATION_DETAILS } = IosSettingsTarget;
        if (os === DeviceOsType.IOS) return this.#settings.open(isOff ? LOCATIONS : APPLICATION_DETAILS);
        return this.#settings.open(isOff ? NativeSettingsTarget.LOCATION : NativeSettingsTarget.APPLICATION_DETAILS);
      }),
      catchError((error: unknown) => {
        console.error('[LocationService] goToSettings (error): ', error);
        return EMPTY;
      }),
    );
  }
}
