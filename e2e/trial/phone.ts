// A button for each thing that the app asks of the phone, until real screens cover them. Not shipped.
import { ChangeDetectorRef, Component, inject, Injector, provideZonelessChangeDetection, signal } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { ApplicationService } from '@framework/core/application/application';
import { provideConnection } from '@framework/core/interceptors/interceptors';
import { CameraService } from '@native/media/camera';
import { DeviceFeature } from '@native/device/device';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { GeolocationService } from '@native/device/geolocation';
import { InAppBrowserEventType, InAppBrowserService } from '@native/apps/in-app-browser';
import { OpenNativeSettingsService } from '@native/device/open-native-settings';
import { ScreenOrientationFeature } from '@native/device/screen-orientation';
import { SecureStorageFeature } from '@native/storage/secure-storage';
import { ShareFeature } from '@native/apps/share';
import { SplashScreenFeature } from '@native/device/splash-screen';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { PdfService } from '@shell/services/pdf-service';
import { defer, map, merge, type Observable, of, switchMap } from 'rxjs';
import { preparePhone } from '../../src/app/phone';

const receipt = new Blob(['%PDF-1.4 secret receipt'], { type: 'application/pdf' });
/** A page of this origin, whose address the browser lets others read. */
const page = `${location.origin}/app-config.json`;

/**
 * Draws one button per entry of #actions and prints what each press brings. Results are written as
 * text, so that they can be read from the page.
 */
@Component({
  selector: 'app-root',
  template: `
    <h1>Phone</h1>
    @for (name of names; track name) {
      <button type="button" (click)="run(name)">{{ name }}</button>
    }
    @if (picture()) {
      <img [src]="picture()" alt="picture" />
    }
    <output>{{ outcome() }}</output>
  `,
})
class Phone {
  readonly #injector = inject(Injector);
  readonly #view = inject(ChangeDetectorRef);
  readonly outcome = signal('');
  readonly picture = signal('');

  /**
   * Each entry is a function, so a service is fetched and called only when its button is pressed,
   * and opening the page touches nothing of the phone.
   */
  readonly #actions: Readonly<Record<string, () => Observable<unknown>>> = {
    device: () => this.#injector.get(DeviceFeature).getDeviceUUID(),
    finger: () => this.#injector.get(FingerprintAioService).requestBiometrics({ disableBackup: true }),
    position: () => this.#injector.get(GeolocationService).requestPermission(),
    orientation: () => this.#injector.get(ScreenOrientationFeature).lock('portrait'),
    splash: () => this.#injector.get(SplashScreenFeature).hide(),
    store: () => this.#injector.get(SecureStorageFeature).setItem('a', 'secret item'),
    // The space in the query is deliberate input: it shows how the address is encoded on its way
    // to the browser.
    link: () => this.#injector.get(SystemBrowserFeature).open(`${page}?a=b c`),
    shareText: () => this.#injector.get(ShareFeature).shareText('secret text'),
    take: () =>
      this.#injector
        .get(CameraService)
        .getPictureBase64({ quality: 50 })
        .pipe(map(({ data }) => this.picture.set(data))),
    // These calls return no stream of their own to build on, so "of" wraps their result. Inside
    // defer, an error thrown by the call reaches the error handler of run instead of escaping from
    // the click.
    download: () => defer(() => of(this.#injector.get(PdfService).download(receipt))),
    share: () => defer(() => of(this.#injector.get(PdfService).share(receipt))),
    // Replaces the answer by a fixed word, since only its arrival counts here.
    request: () => defer(() => this.#injector.get(ApplicationService).refreshApplication()).pipe(map(() => 'answered')),
    settings: () => this.#injector.get(OpenNativeSettingsService).open('location'),
    // Opens the page, then listens to three kinds of event on the browser that open hands back.
    // Each is told as its type and the query of its address: a url ending in "?a=1" leaves "?a=1".
    // An event without a url gets an empty part, because new URL would throw on it.
    visit: () => {
      const browser = this.#injector.get(InAppBrowserService);
      const types = [InAppBrowserEventType.LOADSTART, InAppBrowserEventType.LOADERROR, InAppBrowserEventType.EXIT];
      return browser.open(page, '_blank').pipe(
        switchMap(({ data }) => merge(...types.map((type) => browser.addEventListener(data, type)))),
        map(({ type, url }) => `${type} ${url ? new URL(url).search : ''}`),
      );
    },
  };
  /**
   * Has to stay below #actions: fields are initialized in order, and reading the private field
   * earlier would throw.
   */
  readonly names = Object.keys(this.#actions);

  run(name: string) {
    this.outcome.set('');
    // At once, so that nobody takes the outcome of the press before for this one's.
    this.#view.detectChanges();
    // Appends instead of replacing, so an action that emits several times leaves one line for each
    // value.
    const tell = (outcome: unknown) => this.outcome.update((told) => `${told}${name}: ${JSON.stringify(outcome)}\n`);
    // Failures are told in the same place, wrapped as "failure" to set them apart from results.
    // The subscription isn't ended by the next press, so a lasting action such as visit can still
    // add lines later.
    this.#actions[name]().subscribe({ next: tell, error: (failure: unknown) => tell({ failure }) });
  }
}

/**
 * Waits for the phone to be prepared, because the result is itself one of the app's providers.
 * Without zones, the view follows the signals and the explicit detectChanges in run.
 */
export async function bootstrap() {
  const phone = await preparePhone();
  return bootstrapApplication(Phone, {
    providers: [phone, provideZonelessChangeDetection(), provideConnection({ baseUrl: '/sndapi' })],
  });
}
