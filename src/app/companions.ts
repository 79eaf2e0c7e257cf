import { type Injector } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { CertificatePinningService } from '@native/certificate-pinning';
import { FhpManagerService } from '@native/fhp-manager';
import { ScreenOrientationFeature, ScreenOrientationType } from '@native/screen-orientation';
import { SplashScreenFeature } from '@native/splash-screen';
import { LocationService, LocationStatus } from '@shell/services/location-service';
import { filter, type Observable, take } from 'rxjs';

/** Seconds. */
const LOCATION_INTERVAL = 300;

/** What runs beside the pages. Its failures go to the log: no customer can do anything about them. */
export function startCompanions(injector: Injector): void {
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
  run(
    'Certificate pinning',
    injector.get(CertificatePinningService).setCallbackCertificatePinningError(() => warn(injector)),
  );
  run('Orientation lock', injector.get(ScreenOrientationFeature).lock(ScreenOrientationType.PORTRAIT));
  run('Splash screen', injector.get(SplashScreenFeature).hide());
}

/** Somebody else answers in the bank's place. */
function warn(injector: Injector): void {
  const description = injector.get(TranslateService).instant('common.ssl_pining');
  injector.get(ZuiNotificationService).danger({ description, level: ZuiNotificationLevel.Important });
}
