import { type Injector, runInInjectionContext } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { lateNotifications } from '@kit/foundation/notification/late-notifications';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ScreenOrientationFeature, ScreenOrientationType } from '@native/device/screen-orientation';
import { SplashScreenFeature } from '@native/device/splash-screen';
import { CertificatePinningService } from '@native/security/certificate-pinning';
import { FhpManagerService } from '@native/security/fhp-manager';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { filter, type Observable, take } from 'rxjs';
import { BackKey } from './back-key';
import { LoaderShield } from './loader-shield';

/** Seconds. */
const LOCATION_INTERVAL = 300;

/** What runs beside the pages, and no part of the first download. */
export function startCompanions(injector: Injector): void {
  injector.get(LoaderShield).follow();
  injector.get(BackKey).follow();
  // Loaded now, because the notice that the connection is gone can't be fetched later.
  const toasts = runInInjectionContext(injector, lateNotifications);
  void toasts();

  // Failures go to the log: no customer can do anything about them.
  const run = (name: string, call: Observable<unknown>) =>
    call.subscribe({ error: (failure: unknown) => console.debug(`${name} is not available.`, failure) });

  const location = injector.get(LocationService);
  location.init();
  location.locationStatus$
    .pipe(
      filter((status) => status !== LocationStatus.ASKING_PERMISSIONS),
      take(1),
    )
    .subscribe(() => location.startAutoRefresh(LOCATION_INTERVAL));

  injector.get(FhpManagerService).init();
  /** The server's certificate doesn't match the pinned one. */
  const warn = async () => {
    const description = injector.get(TranslateService).instant('common.ssl_pining');
    (await toasts()).danger({ description, level: ZuiNotificationLevel.Important });
  };
  run(
    'Certificate pinning',
    injector.get(CertificatePinningService).setCallbackCertificatePinningError(() => void warn()),
  );
  run('Orientation lock', injector.get(ScreenOrientationFeature).lock(ScreenOrientationType.PORTRAIT));
  run('Splash screen', injector.get(SplashScreenFeature).hide());
}
