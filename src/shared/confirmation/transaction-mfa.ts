import { Component, effect, inject, input, output, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LoginFacade } from '@framework/core/login/login';
import { type MfaEx } from '@framework/core/login/sign-in-records';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';
import { defer, throwError } from 'rxjs';
import { CodeEntry, codeField } from './code-entry/code-entry';
import { CodeEntryComponent } from './code-entry/code-entry-block';
import { TermsAndConditionsComponent, type TermsLinkConfig } from './terms-and-conditions';

export class TransactionMfaForm extends ZuiFormModel {
  readonly smsField = codeField('smsField');

  constructor() {
    super();
    this.init();
  }
}

/** Takes the code that the pending transaction waits for. */
@Component({
  selector: 'ravo-mfa',
  imports: [BoxComponent, CodeEntryComponent, TermsAndConditionsComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-box>
      @if (isRefused()) {
        <zui-text class="again" role="status" fontSize="s" align="center">{{ 'components.mfa.again' | translate }}</zui-text>
      }
      <ravo-code-entry [entry]="entry" [phoneNumber]="mobileNumber || mfaResponse()?.mobileSelected">
        <ravo-terms-and-conditions [config]="config()" (linkClicked)="openTermsAndConditions.emit()" />
      </ravo-code-entry>
    </ravo-box>
  `,
  styles: '.again { color: var(--zui-error-color-primary); }',
})
export class TransactionMfaComponent {
  readonly mfaResponse = input<MfaEx | null>();
  readonly config = input<TermsLinkConfig | null>();
  /** The bank has taken the code, but not what it was meant for. Another one may do. */
  readonly isRefused = input(false);
  readonly accept = output<true>();
  readonly openTermsAndConditions = output();

  readonly #mfa = inject(MfaFacade);
  protected readonly mobileNumber = inject(LoginFacade).loginData?.smsOtpPhoneMasked;
  protected readonly entry = new CodeEntry({
    field: new TransactionMfaForm().smsField,
    send: () => this.#mfa.userRequestSmsAsync(),
    wait: toSignal(this.#mfa.countdownMfa.value$),
    check: (code) =>
      defer(() =>
        this.mfaResponse() ? this.#mfa.validateMFA('OTP', code) : throwError(() => new Error('The transaction has not been started')),
      ),
    accepted: () => this.accept.emit(true),
  });

  constructor() {
    effect(() => {
      if (this.isRefused()) untracked(() => this.entry.retry());
    });
    let isListening = false;
    effect(() => {
      if (!this.mfaResponse() || isListening) return;
      isListening = true;
      untracked(() => this.entry.listen());
    });
  }
}
