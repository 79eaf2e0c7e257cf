import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { type MfaValidationInfoResponse } from '@domains/identity/models/mfa-validation';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { translatedChoices } from '@shared/fields/translated-choices';
import { tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { IdentityFormModel, METHODS } from './identity-methods';
import { Journey } from './journey';
import { JourneyLinesComponent } from './journey-lines';
import { JourneyPageComponent } from './journey-page';

/** An answer that leaves one of the three out passes. */
const hasNoSecondFactor = ({ skipMfa, hasSoftToken, hasSmsOtp }: MfaValidationInfoResponse) =>
  [skipMfa, hasSoftToken, hasSmsOtp].every((flag) => flag === false);

/** The customer proves who they are, with something that only they hold. */
@Component({
  selector: 'ravo-identity-check',
  imports: [
    JourneyLinesComponent,
    JourneyPageComponent,
    TranslatePipe,
    ZuiIconComponent,
    ZuiPasswordFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-journey-page [isReady]="chosen().isComplete" (proceed)="proceed()" (cancel)="activeFlow.sendEvent({ name: 'cancel' })">
      @if (!byAutoLease()) {
        <zui-radio-toggle-field type="compact" [groupName]="'public.auth.authentication' | translate" [model]="sections" />
      }
      @for (form of [chosen()]; track form.type) {
        <zui-text role="heading" aria-level="2" weight="bold">{{ form.method.title | translate }}</zui-text>
        <zui-text-field [model]="form.number">
          @if (form.method.icon; as icon) {
            <ng-template #previousInside><zui-icon [icon]="icon" /></ng-template>
          }
        </zui-text-field>
        @if (form.pin; as pin) {
          <zui-password-field inputMode="numeric" autocomplete="off" [model]="pin">
            <ng-template #previousInside><zui-icon icon="password" /></ng-template>
          </zui-password-field>
        }
      }
      <ravo-journey-lines />
    </ravo-journey-page>
  `,
  styles: 'zui-radio-toggle-field, zui-text { margin-block-end: var(--zui-space-3); }',
})
export class IdentityCheckComponent {
  readonly byAutoLease = input(false, { transform: booleanAttribute });
  /** A refusal is told here, in place of the app's general notice. */
  readonly titlesRefusal = input(false, { transform: booleanAttribute });

  readonly #journey = inject(Journey);
  readonly #notices = inject(AuthNotices);
  /** Each keeps what was typed while another is chosen. */
  readonly #forms = this.#journey.methods.map((method) => new IdentityFormModel(method));
  readonly #autoLease = new IdentityFormModel('AUTOLEASE');

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly sections = new ZuiSelectModel({
    defaultValue: this.#journey.methods[0],
    data: translatedChoices(
      inject(TranslateService),
      this.#journey.methods.map((method) => [method, METHODS[method].option]),
    ),
  });
  protected readonly chosen = computed(() =>
    this.byAutoLease() ? this.#autoLease : (this.#forms.find(({ type }) => type === this.sections.value) ?? this.#forms[0]),
  );

  protected proceed(): void {
    const form = this.chosen();
    if (!form.check()) return;
    const validated = this.#journey.validate(form.request).pipe(tap({ error: (failure: object) => this.#refused(failure) }));
    this.activeFlow.sendEventAfter(validated, (answer) => {
      if (!hasNoSecondFactor(answer)) return { name: this.#journey.stepAfterIdentity };
      this.#notices.refuse('public.auth.error_register_insuficient_permissions', ZuiNotificationLevel.Normal);
      return undefined;
    });
  }

  #refused(failure: { readonly json?: unknown }): void {
    for (const form of this.#forms) form.resetFields();
    // A lost connection has no words of the bank; the general notice knows what to say.
    const { code, message } = (failure.json ?? {}) as { readonly code?: unknown; readonly message?: unknown };
    if (this.titlesRefusal() && (code || message)) this.#notices.tell(failure, ZuiNotificationLevel.Normal, { untitled: 'common.error' });
  }
}
