/*
 * Finishes the registration begun on the activate page and sets this phone up to use it. The start
 * response is the transaction to confirm, and the answer to the finish request brings the token.
 * Storing the token and switching the preferred method both come before the summary event is
 * returned, so the success page is not reached if either fails.
 */
import { Component, inject } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { unexpected } from '@framework/core/state/failures';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { StepPageComponent } from '@shared/page/step-page';
import { firstValueFrom } from 'rxjs';
import { fingerprintTerms } from '../fingerprint-terms';

/** Once confirmed, the phone keeps the bank's token and prefers it at the next sign-in. */
@Component({
  selector: 'ravo-settings-fingerprint-activate-confirm-view',
  imports: [ConfirmationComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.fingerprint.activate_fp" (back)="confirmation.leave('back')">
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsFingerprintActivateConfirmViewComponent {
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #phone = inject(UserFingerprintDataService);

  protected readonly confirmation = confirmation({
    transaction: this.#fingerprints.startRegisterCurrentDeviceResponse.value,
    // Takes no arguments here, unlike the daily limits, where the change and its state are put
    // into the body.
    send: () => this.#fingerprints.finishRegisterCurrentDevice(),
    block: { termsConfig: fingerprintTerms('activate') },
    done: async ({ fingerToken }) => {
      // Without a token the registration is of no use to this phone, so it ends as a failure
      // before anything is stored.
      if (!fingerToken) throw unexpected();
      // The token goes first: if storing it fails, the preferred method is left as it was and does
      // not point to a token that isn't there. firstValueFrom also rejects when the stream
      // completes without a value.
      await firstValueFrom(this.#phone.setUserFingerprintToken(fingerToken));
      await firstValueFrom(this.#phone.setUserLoginPreferedMethod(MfaMethod.BIOMETRIC));
      return 'activateSummary';
    },
    exits: { back: 'back', cancel: 'finish' },
  });
}
