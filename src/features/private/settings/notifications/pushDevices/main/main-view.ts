import { Component, computed, DestroyRef, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { CncFacade, type DeviceEntry, deviceEntry } from '@domains/settings/facades/cnc-facade';
import { ownFailure, raise, told } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { BoxComponent } from '@shared/display/box/box';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { SquareCheckboxComponent } from '@shared/fields/square-checkbox';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { DateFormatPipe } from '@shared/text/date-format';
import { PushDeviceCardComponent } from '@shared/tiles/push-device-card/push-device-card';
import { catchError, merge, tap } from 'rxjs';

/** The devices that get push messages, and which of them is the primary one. */
@Component({
  selector: 'ravo-settings-notifications-push-devices-main-view',
  imports: [
    BoxComponent,
    DateFormatPipe,
    DearNoteComponent,
    NoResultsComponent,
    PushDeviceCardComponent,
    SectionComponent,
    SquareCheckboxComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  templateUrl: './main-view.html',
})
export class SettingsNotificationsPushDevicesMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly cnc = inject(CncFacade);
  readonly #phone = inject(FingerprintFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  readonly #madePrimary = signal<string | undefined>(undefined);
  #isChanging = false;

  protected readonly devices = signal<readonly DeviceEntry[] | undefined>(undefined);
  readonly #own = signal<DeviceEntry | undefined>(undefined);
  /** This phone, if it is registered; after a change of primary, the new primary in its place. */
  protected readonly shownDevice = computed(
    () => this.#own() && (this.devices()?.find(({ deviceUniqueId }) => deviceUniqueId === this.#madePrimary()) ?? this.#own()),
  );

  constructor() {
    this.cnc.reset();
    this.cnc.getRetrieveDeviceList();
    // A phone without an id still shows the list; Activate says what is missing.
    this.#phone.loadLoginData().catch((failure: unknown) => console.debug('The phone does not say its id.', failure));
    merge(this.cnc.deviceListResponse.value$, this.#phone.deviceUUID.value$)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.#show());
  }

  protected activate(): void {
    this.goWith(this.#phone.deviceUUID.value, 'activateConfirm');
  }

  protected goWith(pushId: string | null | undefined, name: string): void {
    if (!pushId) return raise(ownFailure('private.settings.notifications.push_devices.error_push_id'), this.#errors);
    this.cnc.selectedPushId = pushId;
    this.#activeFlow.sendEvent({ name });
  }

  /** It takes two requests, of which one may fail: whatever happens, the list is loaded again. */
  protected makePrimary({ status, pushId }: { readonly status: boolean; readonly pushId: string | undefined }): void {
    if (!status || !pushId || this.#isChanging) return;
    this.#isChanging = true;
    this.cnc
      .makeDevicePrimary(pushId)
      .pipe(
        tap(() => this.#madePrimary.set(pushId)),
        catchError((failure) => told(failure, this.#errors)),
        takeUntilDestroyed(this.#destroyRef),
      )
      .subscribe({
        complete: () => {
          this.#isChanging = false;
          if (this.#destroyRef.destroyed) return;
          this.#show();
          this.cnc.getRetrieveDeviceList();
        },
      });
  }

  /** The cards get copies, since a card writes the customer's tick into its entry. */
  #show(): void {
    if (!this.cnc.deviceListResponse.value) return;
    this.cnc.setPushDevicesCurrentDevice(this.#phone.deviceUUID.value);
    this.#own.set(this.cnc.pushDevicesCurrentDeviceResponse.value ?? undefined);
    this.devices.set(this.cnc.orderDevicesByCurrent().map(deviceEntry));
  }
}
