// The pages that end a journey, or turn it aside.
import { Component, Directive, inject } from '@angular/core';
import { ACCOUNT_OPENING_URL, CORPORATE_LOGIN_URL } from '@domains/common/models/app-constants';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { RecoveryType } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { addOnboardingTexts } from '@shell/public/onboarding-texts';
import { combineLatest, ignoreElements, of, switchMap, take } from 'rxjs';
import { AuthNoteComponent } from '../auth-note';
import { JourneyLinesComponent } from './journey-lines';

const NOTE = [AuthNoteComponent, TranslatePipe, ZuiButtonComponent];

@Directive()
abstract class NoteView {
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly facade = inject(RegisterFacade);
  readonly #browser = inject(SystemBrowserFeature);

  protected go(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  /** Opens a page of the bank's web site. This one stays. */
  protected visit(url: string) {
    return this.#browser.open(url).pipe(ignoreElements());
  }
}

@Component({
  selector: 'ravo-auth-already-registered-view',
  imports: [NOTE],
  template: `
    <ravo-auth-note
      addsFullStop
      heading="public.auth.already_registered_title"
      message="public.auth.already_registered_message"
      (back)="go('login')"
    >
      <zui-button
        deliberate
        type="full"
        typeStyle="primary"
        id="auth-register-confirm"
        [text]="'public.auth.login' | translate"
        (execute)="go('login')"
      />
      <zui-button
        type="full"
        typeStyle="secondary"
        id="auth-register-cancel"
        [text]="'public.auth.recovery_password_username' | translate"
        (execute)="go('forgotUserPassword')"
      />
    </ravo-auth-note>
  `,
})
export class AlreadyRegisteredViewComponent extends NoteView {}

/** The bank doesn't know this person, who may open an account. */
@Component({
  selector: 'ravo-auth-registration-opencif-view',
  imports: [NOTE],
  template: `
    <ravo-auth-note heading="common.dear_user" message="public.auth.open_cif_description" (back)="go('finish')">
      <zui-button
        type="full"
        typeStyle="primary"
        id="proceed"
        [text]="'public.auth.open_new_account' | translate"
        (execute)="openAccount()"
      />
      <zui-button deliberate type="full" typeStyle="secondary" id="finish" [text]="'common.finish' | translate" (execute)="go('finish')" />
    </ravo-auth-note>
  `,
})
export class RegistrationOpenCifViewComponent extends NoteView {
  readonly #onboarding = inject(OnboardingFacade);
  readonly #texts = inject(TranslateService);

  constructor() {
    super();
    addOnboardingTexts();
  }

  protected openAccount(): void {
    const { facade } = this;
    const inApp = combineLatest([facade.eWalletAvailable$, facade.eWalletForSaudiAvailable$]).pipe(
      take(1),
      switchMap(([isOffered, isOfferedToSaudis]) => {
        if (!isOffered) return this.visit(ACCOUNT_OPENING_URL);
        if (facade.isSaudi && !isOfferedToSaudis) return this.visit(this.#texts.instant('public.onboarding.current_account_opening.url'));
        this.#onboarding.iqama = facade.idNumberResponse;
        this.#onboarding.reference = facade.referenceResponse.value;
        return of(true);
      }),
    );
    this.activeFlow.sendEventAfter(inApp, { name: 'nafathBiometricsAuth' });
  }
}

@Component({
  selector: 'ravo-auth-registration-sme-view',
  imports: [NOTE, ZuiTextComponent],
  template: `
    <ravo-auth-note isBold heading="common.dear_customer" message="public.auth.sme_description_p1" (back)="go('cancel')">
      <zui-text>{{ 'public.auth.sme_description_p2' | translate }}</zui-text>
      <zui-button type="full" typeStyle="primary" id="proceed" [text]="'common.proceed' | translate" (execute)="proceed()" />
      <zui-button deliberate type="full" typeStyle="tertiary" id="cancel" [text]="'common.cancel' | translate" (execute)="go('cancel')" />
    </ravo-auth-note>
  `,
})
export class RegistrationSmeViewComponent extends NoteView {
  protected proceed(): void {
    this.activeFlow.sendEventAfter(this.visit(CORPORATE_LOGIN_URL), () => undefined);
  }
}

@Component({
  selector: 'ravo-auth-registration-summary-view',
  imports: [NOTE, JourneyLinesComponent, TextViewerComponent],
  template: `
    <ravo-auth-note heading="common.dear_user" message="public.auth.summary_description" (back)="go('finish')">
      <ravo-text-viewer [label]="'public.auth.summary_username' | translate" [value]="userName" />
      <ravo-journey-lines [documents]="[]" />
      <zui-button deliberate type="full" typeStyle="primary" id="finish" [text]="'common.finish' | translate" (execute)="go('finish')" />
    </ravo-auth-note>
  `,
})
export class RegistrationSummaryViewComponent extends NoteView {
  protected readonly userName = this.facade.registerUserResponse.value?.registeredUserId;
}

@Component({
  selector: 'ravo-auth-forgot-no-customer-view',
  imports: [NOTE],
  template: `
    <ravo-auth-note isBold heading="common.dear_customer" message="public.auth.no_customer_description" (back)="go('cancel')">
      <zui-button deliberate type="full" typeStyle="tertiary" id="cancel" [text]="'common.cancel' | translate" (execute)="go('cancel')" />
    </ravo-auth-note>
  `,
})
export class ForgotNoCustomerViewComponent extends NoteView {}

@Component({
  selector: 'ravo-auth-forgot-not-already-registered-view',
  imports: [NOTE],
  template: `
    <ravo-auth-note addsFullStop heading="common.dear_customer" message="public.auth.not_already_registered_title" (back)="go('cancel')">
      <zui-button
        type="full"
        typeStyle="primary"
        id="auth-register-confirm"
        [text]="'public.auth.register' | translate"
        (execute)="go('registration')"
      />
      <zui-button
        deliberate
        type="full"
        typeStyle="secondary"
        id="auth-register-cancel"
        [text]="'common.cancel' | translate"
        (execute)="go('cancel')"
      />
    </ravo-auth-note>
  `,
})
export class ForgotNotAlreadyRegisteredViewComponent extends NoteView {}

@Component({
  selector: 'ravo-auth-forgot-summary-view',
  imports: [NOTE, JourneyLinesComponent, TextViewerComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <ravo-auth-note heading="common.dear_customer" [message]="message" (back)="go('finish')">
      @if (userName) {
        <ravo-text-viewer [label]="'public.auth.summary_username' | translate" [value]="userName" />
      }
      @if (isForName) {
        <zui-text type="link" align="center" zuiPress role="link" (click)="go('forgotUserPassword')">{{
          'public.auth.forgot_password' | translate
        }}</zui-text>
      }
      <ravo-journey-lines [documents]="[]" />
      <zui-button deliberate type="full" typeStyle="primary" id="finish" [text]="'common.finish' | translate" (execute)="go('finish')" />
    </ravo-auth-note>
  `,
})
export class ForgotSummaryViewComponent extends NoteView {
  protected readonly isForName = this.facade.selectedRecoverOption === RecoveryType.USER;
  /** The bank tells it only in answer to a code, so a customer who needs none doesn't learn it. */
  protected readonly userName = this.facade.mfaResponse?.userId;

  protected get message() {
    if (!this.isForName) return 'public.auth.password_changed_succesfully';
    return this.userName ? 'public.auth.user_recovered' : 'common.error_message_unexpected';
  }
}
