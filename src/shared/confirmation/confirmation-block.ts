import { Component, computed, inject, input } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { FlowFacade } from '@framework/flows/flow-facade';
import { UNDER_WAY } from '@framework/flows/under-way';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { type CallBack } from './call-back/call-back';
import { IvrVerificationComponent } from './call-back/ivr-verification';
import { type Confirmation, type ConfirmationOptions } from './confirmation';
import { MfaConfirmComponent } from './mfa-confirm';

/** What the foot needs of a confirmation, whatever is confirmed and which exits there are. */
interface Foot extends Pick<Confirmation, 'isBusy' | 'isConfirmOff' | 'isRefused' | 'confirm' | 'isCodeMissing' | 'askForCode'> {
  readonly opening?: Asked;
  readonly call?: Pick<CallBack<object>, 'isShown' | 'phoneNumber' | 'order' | 'ask'>;
  readonly options: Pick<ConfirmationOptions<unknown, string>, 'block' | 'exits'>;
  leave(name: string): unknown;
}

/** The foot of a page on which the customer confirms: the button or the code, or the call of the bank. */
@Component({
  selector: 'ravo-confirmation',
  imports: [IvrVerificationComponent, MfaConfirmComponent, NotLoadedComponent, TranslatePipe, ZuiButtonComponent, PageFootComponent],
  template: `
    @let it = of();
    <ravo-page-foot>
      <!-- For the ear, which has only the header's title to tell this page from the one before. -->
      <h2 id="zui-step-title" class="cdk-visually-hidden">{{ 'common.confirm' | translate }}</h2>
      @if (it.call?.isShown()) {
        <app-ivr-verification [phoneNumber]="it.call?.phoneNumber()" (callMePress)="it.call?.order()" (confirmPress)="it.call?.ask()" />
      } @else {
        <ravo-not-loaded [of]="it.opening ?? []" />
        @if (it.isCodeMissing()) {
          <zui-button
            id="ask-code"
            type="full"
            typeStyle="tertiary"
            [text]="'components.mfa.sms_resend_code' | translate"
            (execute)="it.askForCode()"
          />
        }
        <ravo-mfa-confirm
          [disabledConfirm]="it.isConfirmOff()"
          [isRefused]="it.isRefused()"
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
    </ravo-page-foot>
  `,
  providers: [{ provide: UNDER_WAY, useFactory: () => inject(ConfirmationComponent).isBusy }],
  // The foot sticks within the whole page.
  styles: ':host { display: contents; }',
})
export class ConfirmationComponent {
  readonly of = input.required<Foot>();

  readonly #flow = inject(FlowFacade);
  readonly isBusy = computed(() => this.of().isBusy() || this.#flow.isBusy());

  constructor() {
    // Toasts about errors on the step before are out of date here.
    inject(ZuiNotificationService).hidePassing();
  }
}
