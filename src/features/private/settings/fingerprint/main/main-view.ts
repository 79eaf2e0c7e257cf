/*
 * Shows this phone and the other registered ones, and starts activation or removal. The facade
 * loads the data, and signals follow its holders so that the page fills in as answers arrive.
 * Activating just moves the flow on, while a removal first sends its start request, because the
 * confirm page reads that response when it is built. One phone and all phones lead to the same
 * confirm page.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { type RegisteredFingerPrint } from '@domains/identity/models/finger';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { MfaConfirmComponent } from '@shared/confirmation/mfa-confirm';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { fingerprintTerms } from '../fingerprint-terms';
import { FingerprintDeviceCardComponent } from './device-card';

/** Which phones sign in by fingerprint: this one, and the others. */
@Component({
  selector: 'ravo-settings-fingerprint-main-view',
  imports: [
    DearNoteComponent,
    FingerprintDeviceCardComponent,
    MfaConfirmComponent,
    NotLoadedComponent,
    SectionComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiTextComponent,
  ],
  templateUrl: './main-view.html',
})
export class SettingsFingerprintMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  /**
   * The load runs inside this initialiser because toSignal, used by the fields below, subscribes
   * the moment it is called.
   */
  readonly #fingerprints = loaded(inject(FingerprintFacade));
  /**
   * Taken as eligible until the facade says otherwise, so that no obstacle is named too early.
   */
  readonly #isEligible = toSignal(this.#fingerprints.currentDeviceAllowFingerprint.valueNotNull$, { initialValue: true });
  /**
   * Starts at 0, which keeps mayActivate false until the maximum is known.
   */
  readonly #most = toSignal(this.#fingerprints.maxFingerprintNumber.valueNotNull$, { initialValue: 0 });

  protected readonly terms = fingerprintTerms('activate');
  protected readonly current = toSignal(this.#fingerprints.currentDevice.value$);
  protected readonly list = this.#fingerprints.otherDevices;
  /** Undefined until the bank has said which there are. */
  protected readonly others = toSignal(this.list.valueNotNull$);
  /**
   * With a maximum of 3, two other phones allow activation and three do not. This phone is not
   * part of the count, and a list that isn't there yet counts as 0.
   */
  protected readonly mayActivate = computed(() => this.#isEligible() && (this.others()?.length ?? 0) < this.#most());
  /**
   * Does not look at the maximum itself: with any other phone in the list it answers
   * limit_reached, so it has meaning only where mayActivate is false. With no other phones it
   * gives undefined, as while the answers are still on their way.
   */
  protected readonly obstacle = computed((): TextKey | undefined => {
    if (!this.#isEligible()) return 'private.settings.fingerprint.device_not_elegible';
    return this.others()?.length ? 'private.settings.fingerprint.limit_reached' : undefined;
  });

  protected activate(): void {
    this.#activeFlow.sendEvent({ name: 'activate' });
  }

  protected remove({ id = 0 }: RegisteredFingerPrint): void {
    this.#activeFlow.sendEventAfter(this.#fingerprints.startUnregisterDevice(id), { name: 'deactivateConfirm' });
  }

  /**
   * Sends the same event as a single removal. The confirm page tells the two apart by the facade's
   * isUnregistringAllDevices.
   */
  protected removeAll(): void {
    this.#activeFlow.sendEventAfter(this.#fingerprints.startUnregisterAllDevices(), { name: 'deactivateConfirm' });
  }
}

/** Loading empties the holders, so it comes before the page follows them. */
function loaded(fingerprints: FingerprintFacade): FingerprintFacade {
  fingerprints.loadMainData();
  return fingerprints;
}
