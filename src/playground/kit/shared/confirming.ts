/*
 * Shows the parts of a confirmation one by one: code entry, button, call-back and terms. Their
 * surroundings are reduced to fixed data, so no flow has to be running: the button gets a plain
 * object of signals and empty functions, and FlowFacade is an object that only answers isBusy with
 * false.
 */
import { Component, inject, signal } from '@angular/core';
import { MfaEx } from '@framework/core/login/sign-in-records';
import { FlowFacade } from '@framework/flows/flow-facade';
import { IvrVerificationComponent } from '@shared/confirmation/call-back/ivr-verification';
import { IvrVerificationService, provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { TransactionMfaComponent } from '@shared/confirmation/transaction-mfa';
import { SayPipe } from '../say';

/**
 * provideIvrVerification is listed on this component, so the constructor and the call-back element
 * below resolve the service from the same injector. Another member read from the FlowFacade object
 * would be undefined, so extend it when a child needs more.
 */
@Component({
  imports: [ConfirmationComponent, IvrVerificationComponent, SayPipe, TermsAndConditionsComponent, TransactionMfaComponent],
  providers: [provideIvrVerification(), { provide: FlowFacade, useValue: { isBusy: () => false } }],
  template: `
    <h2 class="p-title">{{ 'Code of an SMS|رمز الرسالة' | say }}</h2>
    <ravo-mfa [mfaResponse]="pending" />
    <h2 class="p-title">{{ 'Button|زر' | say }}</h2>
    <ravo-confirmation [of]="confirmation" />
    <h2 class="p-title">{{ 'Call-back|المكالمة' | say }}</h2>
    <app-ivr-verification phoneNumber="96650****567" />
    <h2 class="p-title">{{ 'Terms|الشروط' | say }}</h2>
    <ravo-terms-and-conditions />
    <ravo-terms-and-conditions
      [config]="{
        nonClickableText:
          'I am a tax resident of Saudi Arabia only and agree to the|أقر بأنني مقيم لأغراض الضريبة في السعودية فقط وأوافق على' | say,
        clickableText: 'FATCA declaration|إقرار فاتكا' | say,
        nonClickableAfterText: 'of the bank.|الخاص بالبنك.' | say,
      }"
    />
  `,
})
export class ConfirmingSamples {
  /** In place of `confirmation({ … })`, which speaks to the bank. */
  protected readonly confirmation = {
    isBusy: signal(false),
    isConfirmOff: signal(false),
    isRefused: signal(false),
    isCodeMissing: signal(false),
    // The three actions do nothing, and nothing in this class sets the signals above, so pressing
    // the button leaves busy, off, refused and missing-code at false. To show another state,
    // change the initial value of its signal.
    askForCode: () => undefined,
    confirm: () => undefined,
    leave: () => undefined,
    options: { exits: { cancel: 'finish' } },
  };
  /**
   * Only the phone number is filled in; the other fields keep whatever MfaEx gives them.
   */
  protected readonly pending = new MfaEx({ mobileSelected: '+966 50* *** 567' });

  constructor() {
    // Set in the constructor because it runs before the child components are created, so the
    // call-back element finds the times in the service from its start.
    inject(IvrVerificationService).setTimes({ callMeTime: 27, confirmTime: 0 });
  }
}
