import { Component, inject } from '@angular/core';
import { MfaEx } from '@framework/core/sign-in-records';
import { IvrVerificationComponent } from '@shared/call-back/ivr-verification';
import { IvrVerificationService, provideIvrVerification } from '@shared/call-back/ivr-verification-service';
import { MfaConfirmComponent } from '@shared/mfa-confirm/mfa-confirm';
import { TermsAndConditionsComponent } from '@shared/terms-line/terms-and-conditions';
import { TransactionMfaComponent } from '@shared/transaction-mfa/transaction-mfa';
import { SayPipe } from '../say';

@Component({
  imports: [MfaConfirmComponent, IvrVerificationComponent, SayPipe, TermsAndConditionsComponent, TransactionMfaComponent],
  providers: [provideIvrVerification()],
  template: `
    <h2 class="p-title">{{ 'Code of an SMS|رمز الرسالة' | say }}</h2>
    <ravo-mfa [mfaResponse]="pending" />
    <h2 class="p-title">{{ 'Button|زر' | say }}</h2>
    <ravo-mfa-confirm (confirm)="(0)" (cancel)="(0)" />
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
  protected readonly pending = new MfaEx({ mobileSelected: '+966 50* *** 567' });

  constructor() {
    inject(IvrVerificationService).setTimes({ callMeTime: 27, confirmTime: 0 });
  }
}
