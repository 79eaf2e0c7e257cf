/*
 * Shows the outcome of the application, namely the user name, the account number and the IBAN, as
 * the facade holds them when the view is constructed. It requests nothing itself. The button sends
 * 'confirm' to the flow, and there is no way back into the form from here, since 'back' ends the
 * flow at this step too.
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { PageFootComponent } from '@shared/page/page-foot';
import { OnboardingPageComponent } from '../onboarding-page';

/** The new account. Leaving ends the flow, which forgets the whole application. */
@Component({
  selector: 'ravo-onboarding-success-view',
  imports: [
    DearNoteComponent,
    GenericWrapperComponent,
    OnboardingPageComponent,
    PageFootComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-onboarding-page heading="public.onboarding.success.title">
      <ravo-dear-note [note]="{ greeting: 'customer', lines: ['public.onboarding.success.note'] }" />
      <ravo-generic-wrapper [title]="'common.details' | translate">
        <ravo-text-viewer [label]="'public.onboarding.success.labels.name' | translate" [value]="userName" />
        <ravo-text-viewer [label]="'public.onboarding.success.labels.account' | translate" [value]="account?.accountId" />
        <ravo-text-viewer [label]="'public.onboarding.success.labels.iban' | translate" [value]="account?.iban" />
      </ravo-generic-wrapper>
      <ravo-page-foot>
        <zui-button
          deliberate
          type="full"
          typeStyle="secondary"
          [text]="'public.onboarding.success.go_to_login_btn' | translate"
          (execute)="activeFlow.sendEvent({ name: 'confirm' })"
        />
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingSuccessViewComponent {
  readonly #onboarding = inject(OnboardingFacade);

  /**
   * Protected, because the template sends the event itself and can't reach a # field.
   */
  protected readonly activeFlow = inject(FlowFacade);
  /**
   * Kept in a field, so the name stays on the page even if the facade lets go of its form while
   * the view is still up.
   */
  protected readonly userName = this.#onboarding.registerForm?.userName;
  /**
   * May be missing, so the template reads it with ?. and the rows then get undefined instead of
   * breaking the page.
   */
  protected readonly account = this.#onboarding.createAccountResponse.value;

  constructor() {
    // The fields above have been filled by now, so the reset comes after the name and the account
    // were read.
    this.#onboarding.resetOtp();
  }
}
