import { Component, effect, inject, untracked } from '@angular/core';
import { type RegisterUserResponse } from '@domains/common/models/register-user-response';
import { isAnswerLost } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiNamedByDirective } from '@kit/forms/frame/named-by';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type CallBack } from '@shared/confirmation/call-back/call-back';
import { IvrVerificationComponent } from '@shared/confirmation/call-back/ivr-verification';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { ScrollIntoViewDirective } from '@shared/page/scroll-into-view';
import { defer, filter } from 'rxjs';
import { confirmingCall } from './confirming-call';
import { UserDetailsFormModel } from './credentials-form';
import { Journey } from './journey';
import { JourneyLinesComponent } from './journey-lines';
import { JourneyPageComponent } from './journey-page';

/** The customer chooses what to sign in with. Whoever needs no code is called right here. */
@Component({
  selector: 'ravo-credentials-page',
  imports: [
    IvrVerificationComponent,
    JourneyLinesComponent,
    JourneyPageComponent,
    ScrollIntoViewDirective,
    TranslatePipe,
    ZuiIconComponent,
    ZuiNamedByDirective,
    ZuiPanelComponent,
    ZuiPasswordFieldComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  providers: [provideIvrVerification()],
  template: `
    <ravo-journey-page
      [action]="call.isShown() ? null : 'common.proceed'"
      [isReady]="form.isComplete"
      (proceed)="proceed()"
      (cancel)="activeFlow.sendEvent({ name: 'cancel' })"
    >
      <zui-text role="heading" aria-level="2" weight="bold">{{
        (form.username ? 'public.auth.user_detail_title' : 'public.auth.new_password_details') | translate
      }}</zui-text>
      @if (form.username; as username) {
        <zui-text-field class="zui-form-field--read-only" autocomplete="username" [model]="username">
          <ng-template #previousInside><zui-icon icon="userAlt" /></ng-template>
        </zui-text-field>
      }
      <!-- Both have the same label. -->
      <span id="again" hidden>{{ 'public.onboarding.login.labels.password.label_confirm' | translate }}</span>
      @for (field of [form.password, form.confirmPassword]; track field.id) {
        <zui-password-field class="zui-form-field--read-only" [zuiNamedBy]="field === form.confirmPassword ? 'again' : ''" [model]="field">
          <ng-template #previousInside><zui-icon icon="verificationCode" /></ng-template>
        </zui-password-field>
      }
      <ravo-journey-lines />
      @if (call.isShown()) {
        <zui-panel below ravoScrollIntoView [header]="false">
          <app-ivr-verification [phoneNumber]="call.phoneNumber()" (callMePress)="call.order()" (confirmPress)="call.ask()" />
        </zui-panel>
      }
    </ravo-journey-page>
  `,
  styles: 'zui-text { margin-block-end: var(--zui-space-3); }',
})
export class CredentialsPageComponent {
  readonly #journey = inject(Journey);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly form = new UserDetailsFormModel(this.#journey.choosesName);
  protected readonly call: CallBack<RegisterUserResponse> = confirmingCall({
    nameTaken: () => {
      this.call.hide();
      this.#journey.tellOfRefusedCommit();
    },
    // After a lost answer the name may be this customer's by now, and would be told as taken. The next press commits it again.
    commitFailed: (failure) => this.#journey.choosesName && !isAnswerLost(failure) && this.call.hide(),
  });

  constructor() {
    this.#journey.tellOfRefusedCommit();
    effect(() => {
      const isLocked = this.call.isShown();
      untracked(() => (this.form.isLocked = isLocked));
    });
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    this.activeFlow.sendEventAfter(defer(() => this.#journey.choose(this.form.submit())).pipe(filter(Boolean)), () => {
      const name = this.#journey.codeStep;
      if (!name) this.call.order();
      return name ? { name } : undefined;
    });
  }
}
