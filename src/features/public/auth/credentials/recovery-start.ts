/*
 * Starts the recovery of a forgotten password or username from an ID number. The active tab sets
 * the recovery type, and proceed posts it with the form's request. The step in the answer is
 * looked up in a table that gives the name of the next flow event. An answer without an entry ends
 * in a notice on this page, while one particular error code leads over to registration.
 */
import { Component, inject } from '@angular/core';
import { nativeCodeOf } from '@domains/identity/facades/native-code';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { CheckIdRequestNew } from '@domains/identity/models/check-id';
import { RecoveryIdResult, type RecoveryType } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { catchError, defer, map, of } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { IdentifyFormModel, IdEntryComponent } from './id-entry';
import { JourneyLinesComponent } from './journey-lines';
import { JourneyPageComponent } from './journey-page';

/**
 * Partial on purpose: a step that has no entry here is refused in proceed. ATM and IVR share one
 * page.
 */
const NEXT: Readonly<Partial<Record<number, string>>> = {
  [RecoveryIdResult.OPEN_CIF]: 'forgotNoCustomer',
  [RecoveryIdResult.NOT_REGISTERED]: 'forgotNotAlreadyRegistered',
  [RecoveryIdResult.ATM]: 'forgotAtmivr',
  [RecoveryIdResult.IVR]: 'forgotAtmivr',
  [RecoveryIdResult.CARD_OR_AUTOLEASE]: 'forgotCardautolease',
};

const MUST_REGISTER = 125;
/**
 * Looks for the code in two places, the native code and the json body of the failure. Number lets
 * a body code of '125' match as well as 125, and a missing code becomes NaN, which matches
 * nothing.
 */
const mustRegister = (failure: unknown) =>
  [nativeCodeOf(failure), Number((failure as { json?: { code?: unknown } | null } | null)?.json?.code)].includes(MUST_REGISTER);

/** What was forgotten, and by whom. */
@Component({
  selector: 'ravo-auth-forgot-user-password-view',
  imports: [
    IdEntryComponent,
    JourneyLinesComponent,
    JourneyPageComponent,
    TranslatePipe,
    ZuiTabControlComponent,
    ZuiTabItemComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-journey-page
      [ids]="['authForgotProceed', 'authForgotCancel']"
      [isReady]="form.identify.getValid()"
      (proceed)="proceed()"
      (cancel)="cancel()"
    >
      <zui-tab-control above type="public" [isFixed]="false" [content]="false">
        <zui-tab-item [label]="'public.auth.forgot_password' | translate" (isActiveChange)="$event && choose('PASSWORD')" />
        <zui-tab-item [label]="'public.auth.forgot_username' | translate" (isActiveChange)="$event && choose('USER')" />
      </zui-tab-control>
      <zui-text>{{ 'public.auth.national_identify_title' | translate }}.</zui-text>
      <ravo-id-entry [form]="form" />
      <ravo-journey-lines />
    </ravo-journey-page>
  `,
})
export class ForgotUserPasswordViewComponent {
  readonly #facade = inject(RegisterFacade);
  readonly #activeFlow = inject(FlowFacade);
  readonly #notices = inject(AuthNotices);
  /**
   * Starts as the type of the first tab, so a request is complete even if no tab has been touched.
   */
  #type: RecoveryType = 'PASSWORD';

  protected readonly form = new IdentifyFormModel('registerIdentifyForgot', this.#facade.idNumberResponse);

  protected choose(type: RecoveryType): void {
    this.#type = type;
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    // Read once, so the number stored after the answer is the one that was sent.
    const { request } = this.form;
    const next = defer(() =>
      this.#facade.postResetPasswordId({ selectedRecoveryMethod: this.#type, body: new CheckIdRequestNew(request) }),
    ).pipe(
      map(({ step = 0 }) => {
        // Stored after the answer has come; a failed call leaves the facade's number as it was.
        this.#facade.idNumber = request.id;
        // The notice goes with an undefined result, which the callback of sendEventAfter turns
        // into no event, so the customer stays here.
        if (!NEXT[step]) this.#notices.refuse('public.auth.error_register_insuficient_permissions', ZuiNotificationLevel.Normal);
        return NEXT[step];
      }),
      catchError((failure: unknown) => {
        // This failure is an answer in its own right: it becomes the event name 'registration' and
        // skips both the reference and the rethrow. Other failures load the reference first and
        // are then passed on to sendEventAfter.
        if (mustRegister(failure)) return of('registration');
        this.#facade.loadReference();
        throw failure;
      }),
    );
    this.#activeFlow.sendEventAfter(next, (name) => (name ? { name } : undefined));
  }

  protected cancel(): void {
    // Clears the number that an earlier proceed may have left in the facade.
    this.#facade.idNumber = null;
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
