/*
 * Lets the customer confirm the pending password change through the shared confirmation, which
 * gives the summary event when it is done and cancel when the customer leaves. It works on the
 * response in the facade, so the form's request must have been answered before this page is built.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { StepPageComponent } from '@shared/page/step-page';

/** The new password is confirmed by a code or by a call. */
@Component({
  selector: 'ravo-settings-change-password-transaction-confirm-view',
  imports: [ConfirmationComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.settings.username_password.change_password_title" (back)="confirmation.leave('cancel')">
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsChangePasswordConfirmViewComponent {
  readonly #settings = inject(SettingsFacade);

  /**
   * There is a single exit, and the header's back uses it too, because the flow offers no return
   * to the form.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#settings.changePasswordResponse,
    // The state is joined to the change to form the body, so one patch call serves each outcome.
    send: (change, state) => this.#settings.patchChangePasswordsById({ body: withState(change, state) }),
    callBack: 'answered',
    done: 'summary',
    exits: { cancel: { cancels: 'first', event: 'cancel' } },
  });
}
