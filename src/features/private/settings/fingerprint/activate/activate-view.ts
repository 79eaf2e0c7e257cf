/*
 * Starts the registration of this phone for sign-in by fingerprint. On activate the phone's
 * biometrics are checked first, then the facade starts the registration, and the flow moves to
 * activateConfirm after that. A failure in either part is shown as a notice here and does not
 * travel on as an error. Cancelling sends finish, which the flow answers with the main page.
 */
import { Component, inject } from '@angular/core';
import { biometricErrorText } from '@domains/identity/facades/biometric-error';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { MfaConfirmComponent } from '@shared/confirmation/mfa-confirm';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, EMPTY, switchMap, take, tap } from 'rxjs';
import { fingerprintTerms } from '../fingerprint-terms';

/** The customer passes the phone's own check of finger or face. */
@Component({
  selector: 'ravo-settings-fingerprint-activate-view',
  imports: [DearNoteComponent, MfaConfirmComponent, PageFootComponent, StepPageComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.settings.fingerprint.activate_fp">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.settings.fingerprint.warning_activate_msg'] }" />
      <ravo-page-foot>
        <ravo-mfa-confirm
          [termsConfig]="terms"
          [confirmText]="'private.settings.fingerprint.activate' | translate"
          (confirm)="activate()"
          (cancel)="cancel()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class SettingsFingerprintActivateViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #fingerprints = inject(FingerprintFacade);
  readonly #phone = inject(UserFingerprintDataService);
  readonly #notices = inject(Notices);
  readonly #texts = inject(TranslateService);

  /**
   * Injects a service inside, so it has to be called from an initialiser or constructor.
   */
  protected readonly terms = fingerprintTerms('activate');

  /** The bank must not register a phone that can't keep its token. */
  protected activate(): void {
    // Read at the press of the button, since the chain below hands it to the facade. In that chain
    // take(1) keeps a second emission of the check from starting a second registration, and a
    // failed check never reaches startRegisterCurrentDevice. The tap stands before catchError
    // because the error is gone after it.
    const prompt = this.#texts.instant('private.settings.fingerprint.register_device_description');
    const started = this.#phone.checkBiometrics().pipe(
      take(1),
      switchMap(() => this.#fingerprints.startRegisterCurrentDevice(prompt)),
      tap({ error: (failure) => this.#tell(failure) }),
      catchError(() => EMPTY),
    );
    // After a failure this receives a stream that completes without a value, as the customer has
    // already been told.
    this.#activeFlow.sendEventAfter(started, { name: 'activateConfirm' });
  }

  protected cancel(): void {
    this.#activeFlow.sendEvent({ name: 'finish' });
  }

  /** What the bank says, or the phone. */
  #tell(failure: unknown): void {
    // The cast describes a shape that is merely hoped for, so each part is optional. A failure
    // from the phone may have no json at all.
    const { json } = failure as { readonly json?: { readonly message?: string; readonly messageToTranslate?: TextKey } | null };
    // A ready message wins, then the key in the json, then the text worked out from the failure
    // itself. The default applies when the key is undefined, which includes a json that is null or
    // absent. An empty message counts as none, because the next step tests it for truth.
    const { message: text, messageToTranslate = biometricErrorText(failure) } = json ?? {};
    this.#notices.hidePassing();
    this.#notices.danger({ title: 'common.error', description: text ? { text } : messageToTranslate });
  }
}
