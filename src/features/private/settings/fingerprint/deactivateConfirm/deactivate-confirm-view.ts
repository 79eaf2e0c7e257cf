/*
 * Confirms the removal of one registered phone or of all of them, then tidies up this phone if it
 * was removed. A flag in the facade picks the start response to confirm and the matching finish
 * request. Afterwards the removed ids are compared with the current device, and on a match its
 * token is deleted and sign-in goes back to OTP. The summary event follows in both cases.
 */
import { Component, inject } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { TranslateService } from '@framework/i18n/translate-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { StepPageComponent } from '@shared/page/step-page';
import { firstValueFrom } from 'rxjs';
import { fingerprintTerms } from '../fingerprint-terms';

/** One phone or all of them. If this one is among them, it gives up its token. */
@Component({
  selector: 'ravo-settings-fingerprint-deactivate-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.fingerprint.deactivate_fp" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.settings.fingerprint.warning_deactivate_msg'] }" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsFingerprintDeactivateConfirmViewComponent {
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #phone = inject(UserFingerprintDataService);
  /**
   * Read once, so that the start response and the finish request stay of the same kind for the
   * life of the page.
   */
  readonly #isAll = this.#fingerprints.isUnregistringAllDevices;
  /**
   * Picks the holder by name. It must have been filled by the main page's request before this page
   * is built.
   */
  readonly #started = this.#fingerprints[this.#isAll ? 'startUnregisterAllDevicesResponse' : 'startUnregisterDeviceResponse'].value;

  protected readonly confirmation = confirmation({
    transaction: this.#started,
    send: () => (this.#isAll ? this.#fingerprints.finishUnregisterAllDevices() : this.#fingerprints.finishUnregisterDevice()),
    block: {
      termsConfig: fingerprintTerms('deactivate'),
      confirmText: inject(TranslateService).instant('private.settings.fingerprint.deactivate'),
    },
    // The list in the finish response is used if it has one, and the list in the start response if
    // that is undefined.
    done: async ({ fingerPrintsToUnregister: removed = this.#started?.fingerPrintsToUnregister }) => {
      const own = this.#fingerprints.currentDevice.value?.id;
      // With own id 7, a list of 3 and 7 clears this phone, and a list of 3 alone leaves it
      // untouched. The comparison with undefined lets an id of 0 count as an id.
      if (own !== undefined && removed?.includes(own)) {
        // Both writes are awaited in turn, so a failure here keeps the summary from being shown.
        await firstValueFrom(this.#phone.removeUserFingerprintToken());
        await firstValueFrom(this.#phone.setUserLoginPreferedMethod(MfaMethod.OTP));
      }
      return 'deactivateSummary';
    },
    exits: { back: 'back', cancel: 'finish' },
  });
}
