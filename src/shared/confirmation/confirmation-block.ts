import { Component, input } from '@angular/core';
import { IvrVerificationComponent } from '../call-back/ivr-verification';
import { MfaConfirmComponent } from '../mfa-confirm/mfa-confirm';
import { type Confirmation } from './confirmation';

/** The foot of a page on which the customer confirms: the button or the code, or the call of the bank. */
@Component({
  selector: 'ravo-confirmation',
  imports: [IvrVerificationComponent, MfaConfirmComponent],
  template: `
    @let it = of();
    @if (it.call?.isShown()) {
      <app-ivr-verification [phoneNumber]="it.call?.phoneNumber()" (callMePress)="it.call?.order()" (confirmPress)="it.call?.ask()" />
    } @else {
      <ravo-mfa-confirm
        [disabledConfirm]="it.isConfirmOff()"
        [purpose]="it.options.block?.purpose"
        [terms]="it.options.block?.terms"
        [termsConfig]="it.options.block?.termsConfig"
        [confirmText]="it.options.block?.confirmText"
        [cancelText]="it.options.block?.cancelText"
        [canCancel]="!!it.options.exits['cancel']"
        (confirm)="it.confirm()"
        (cancel)="it.leave('cancel')"
      />
    }
  `,
})
export class ConfirmationComponent {
  readonly of = input.required<Pick<Confirmation, 'call' | 'isConfirmOff' | 'options' | 'confirm' | 'leave'>>();
}
