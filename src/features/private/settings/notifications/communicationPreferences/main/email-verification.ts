/*
 * Verifies an e-mail address in two requests, on state that lives in the main form. The first asks
 * for a code to be sent, and its answer opens the code field; the second sends the address with
 * the typed code, and its answer tells the form which address is verified. The form's awaitsCode
 * signal picks the view, so the Verify button and the code field are never shown together.
 */
import { Component, inject, input } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { CustomerVerifyEmailCommunicationProductPreference } from '@domains/settings/models/notification-center';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { Notices } from '@shared/page/notices';
import { type Observable } from 'rxjs';
import { preferenceKey, type PreferenceText } from '../preference-fields';
import { type CommunicationPreferencesMainForm } from './main-form';

/** Sends a code to the typed address, and takes it back. */
@Component({
  selector: 'ravo-email-verification',
  imports: [TranslatePipe, ZuiButtonComponent, ZuiFormComponent, ZuiTextFieldComponent],
  template: `
    @if (form().awaitsCode()) {
      <zui-form (submit)="submitCode(); sendButton.showStarted()">
        <zui-text-field class="number--masked" replaceArabicNumbers [model]="form().verifyCode" />
        <zui-button
          #sendButton
          id="send_verify_code"
          type="full"
          typeStyle="secondary"
          [text]="'private.settings.notifications.communication_preferences.send_verify_code' | translate"
          [disabled]="!form().verifyCode.getValid() || !form().email.getValid()"
          (execute)="submitCode()"
        />
        <zui-button
          id="send_code_again"
          type="full"
          typeStyle="secondary"
          [text]="'private.settings.notifications.communication_preferences.send_code_again' | translate"
          (execute)="requestCode('message_sent_code_again')"
        />
      </zui-form>
    } @else if (form().canEditEmail) {
      <zui-button
        id="verify"
        type="full"
        typeStyle="secondary"
        [text]="'common.verify' | translate"
        [disabled]="!form().mayVerify"
        (execute)="requestCode('message_sent_code')"
      />
    }
  `,
  styles: ':host { display: block; }',
})
export class EmailVerificationComponent {
  readonly form = input.required<CommunicationPreferencesMainForm>();

  readonly #activeFlow = inject(FlowFacade);
  readonly #notifications = inject(NotificationsFacade);
  readonly #notices = inject(Notices);

  /**
   * Serves the first request and the repeated one, which differ only in the notice shown
   * afterwards.
   */
  protected requestCode(sent: PreferenceText): void {
    const form = this.form();
    // Kept from the moment of sending, because the field can be edited while the request runs.
    const email = form.email.value;
    // Without an address no request is made, and the field shows its own errors.
    if (!email) return form.email.showErrorsInView();
    const body = new CustomerVerifyEmailCommunicationProductPreference({ email });
    // The code field opens only if the field still has the address that was sent. If 'a' was sent
    // and 'b' stands there when the answer comes, awaitCode gets false and the code field stays
    // shut or closes.
    this.#ask(this.#notifications.postNotificationsCustomerVerifyEmail(body), sent, () => form.awaitCode(form.email.value === email));
  }

  protected submitCode(): void {
    const form = this.form();
    // This checks the whole main form. The code is required there only because awaitCode has set
    // its validators.
    if (!form.check()) return;
    const email = form.email.value ?? '';
    const body = new CustomerVerifyEmailCommunicationProductPreference({ email, code: form.verifyCode.value ?? '' });
    // The form is told the address that went out with the code, not what the field holds when the
    // answer arrives.
    this.#ask(this.#notifications.postNotificationsCustomerVerifyEmailCode(body), 'verify_code_succes', () => form.verified(email));
  }

  /** One request at a time, and the page stays. */
  #ask(request: Observable<unknown>, done: PreferenceText, then: () => void): void {
    this.#activeFlow.sendEventAfter(request, () => {
      // Runs only when the request has answered, so a failed request leaves the form's state as it
      // was.
      then();
      // Comes before the new notice, which could otherwise be hidden along with the old ones.
      this.#notices.hidePassing();
      this.#notices.info({ title: preferenceKey(done) });
      return undefined;
    });
  }
}
