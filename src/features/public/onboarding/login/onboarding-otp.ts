/*
 * Requests a code for the given mobile number as soon as it starts, and has the typed code
 * checked. CodeEntry runs the procedure, and this component supplies its steps for sending,
 * checking and accepting. The countdown and the OTP state live on the facade and outlast the
 * component, so the one is stopped on entry and the other reset on leaving.
 */
import { Component, DestroyRef, inject, input, type OnInit, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { ownFailure, unexpected } from '@framework/core/state/failures';
import { CodeEntry } from '@shared/confirmation/code-entry/code-entry';
import { CodeEntryComponent } from '@shared/confirmation/code-entry/code-entry-block';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { OtpPhoneNumberMaskedPipe } from '@shared/text/phone-number-pipes';
import { tap, throwError } from 'rxjs';
import { OnboardingOtpFormModel } from './onboarding-otp-form-model';

/** Has a code sent to the newcomer's phone, and checked. */
@Component({
  selector: 'ravo-onboarding-otp',
  imports: [CodeEntryComponent, OtpPhoneNumberMaskedPipe, TermsAndConditionsComponent],
  template: `
    <ravo-code-entry [entry]="entry" [phoneNumber]="mobileNumber() | otpPhoneNumberMasked">
      <ravo-terms-and-conditions (linkClicked)="terms.openTerms('LOGIN')" />
    </ravo-code-entry>
  `,
  styles: ':host { display: block; }',
})
export class OnboardingOtpComponent implements OnInit {
  readonly mobileNumber = input.required<string>();
  readonly accepted = output();

  readonly #onboarding = inject(OnboardingFacade);
  protected readonly terms = inject(TermsFacade);
  /**
   * The type is written out because the callbacks use this.entry inside its own initialiser, which
   * TypeScript can't infer.
   */
  protected readonly entry: CodeEntry = new CodeEntry({
    field: new OnboardingOtpFormModel().smsField,
    wait: toSignal(this.#onboarding.countdownOtp.value$),
    // Digits typed for an earlier code are removed before a new one is requested.
    send: () => {
      this.entry.clear();
      return this.#onboarding.requestOtp(this.mobileNumber());
    },
    // If the facade doesn't hold the present number as proven, the code isn't sent for validation,
    // and the entry fails with a message of its own.
    check: (code) =>
      this.#onboarding.provesNumber(this.mobileNumber())
        ? this.#onboarding.validateOtp(code).pipe(
            tap((isRight) => {
              // validateOtp can answer false without failing. Throwing turns that into an error,
              // so a wrong code isn't passed on as a result.
              if (!isRight) throw unexpected();
            }),
          )
        : throwError(() => ownFailure('public.onboarding.login.code_of_another_number')),
    accepted: () => {
      // What follows may fail, and then the field has to take a code again.
      this.entry.clear();
      this.accepted.emit();
    },
  });

  constructor() {
    // The wait that an earlier visit has begun may have been for another number.
    this.#onboarding.stopCountdown();
    inject(DestroyRef).onDestroy(() => this.#onboarding.resetOtp());
  }

  /**
   * Sending reads mobileNumber, and Angular throws when a required input is read before it is set,
   * so this can't move to the constructor.
   */
  ngOnInit(): void {
    this.entry.resend();
  }
}
