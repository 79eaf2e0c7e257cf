import { type Injector, runInInjectionContext } from '@angular/core';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { NETWORK_INFORMATION } from '@framework/core/device/device';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslationLayer } from '@framework/i18n/translation-layer';
import { lateNotifications } from '@kit/foundation/notification/late-notifications';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ScreenOrientationFeature, ScreenOrientationType } from '@native/device/screen-orientation';
import { SplashScreenFeature } from '@native/device/splash-screen';
import { CertificatePinningService } from '@native/security/certificate-pinning';
import { FhpManagerService } from '@native/security/fhp-manager';
import { LocationService } from '@shell/services/location-service';
import { EMPTY, filter, merge, type Observable } from 'rxjs';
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
  location.startAutoRefresh(LOCATION_INTERVAL);

  // A phone that starts without a network finds no labels, and no ways to sign in but the first.
  const isConnected$ = injector.get(NETWORK_INFORMATION, null, { optional: true })?.isOnlineSubject$.pipe(filter(Boolean)) ?? EMPTY;
  merge(isConnected$, injector.get(AppService).onResume$).subscribe(() => {
    injector.get(ApplicationService).ensureApplicationLoaded();
    injector.get(TranslationLayer).loadMissing();
  });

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
