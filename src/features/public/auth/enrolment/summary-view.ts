/*
 * Closes the enrolment by making the fingerprint the preferred login method and showing the
 * reference. Saving starts as soon as the page is created, without waiting for a button. Finish
 * then decides by the login state where the flow goes.
 */
import { Component, inject } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { LoginFacade } from '@framework/core/login/login';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AuthPageComponent } from '../auth-page';
import { stepOfSignedIn } from '../next-step';
import { EnrolmentReferenceComponent } from './enrolment-reference';

/** The enrolment is done: the next login starts with the fingerprint. */
@Component({
  selector: 'ravo-auth-registration-fingerprint-view-summary',
  imports: [AuthPageComponent, EnrolmentReferenceComponent, TranslatePipe, ZuiButtonComponent, ZuiPanelComponent, ZuiTextComponent],
  template: `
    <ravo-auth-page>
      <zui-panel [header]="false">
        <zui-text role="heading" aria-level="2" weight="bold">{{ 'common.dear_customer' | translate }}</zui-text>
        <zui-text>{{ 'public.auth.fingerprint_activate_complete' | translate }}</zui-text>
        <ravo-enrolment-reference />
      </zui-panel>
      <zui-button
        deliberate
        type="full"
        typeStyle="primary"
        id="authRegisterConfirm"
        [text]="'common.finish' | translate"
        (execute)="onFinish()"
      />
    </ravo-auth-page>
  `,
  host: { class: 'layout-public-views' },
})
export class RegistrationFingerprintSummaryViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);

  constructor() {
    // Fetched here because inject isn't allowed in the later callback, which runs outside the
    // injection context.
    const fingerprints = inject(FingerprintFacade);
    // The subscription isn't tied to the page, so leaving early doesn't cancel the save. The
    // reference is loaded once the method has been saved; if saving fails, it isn't loaded again.
    inject(UserFingerprintDataService)
      .setUserLoginPreferedMethod(MfaMethod.BIOMETRIC)
      .subscribe(() => fingerprints.loadReference());
  }

  /** The inactivity logout may have ended the session on this page. */
  protected onFinish(): void {
    // Read at the moment of the click, not when the page opened. A customer still logged in goes
    // on to the step that stepOfSignedIn picks, otherwise the event is 'login'.
    this.#activeFlow.sendEvent({ name: this.#login.logged.value ? stepOfSignedIn(this.#login) : 'login' });
  }
}
