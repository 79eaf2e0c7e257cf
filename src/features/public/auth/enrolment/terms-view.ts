/*
 * Offers fingerprint login with its terms and lets the customer on after a successful biometric
 * prompt. Creating the page asks which factors the customer has, and the terms are loaded once
 * that answer is there. Confirm needs the answer too: it checks for a usable factor, then checks
 * the phone's biometrics, then opens the prompt, and only after that moves to the code page.
 * Cancel runs declineEnrolment.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { biometricErrorText } from '@domains/identity/facades/biometric-error';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { AppService } from '@framework/core/application/app-service';
import { LoginFacade } from '@framework/core/login/login';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { catchError, defer, EMPTY, finalize, switchMap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { AuthPageComponent } from '../auth-page';
import { declineEnrolment } from './decline-enrolment';
import { EnrolmentReferenceComponent } from './enrolment-reference';

/** Offers fingerprint login, and makes sure that this phone can read a finger. */
@Component({
  selector: 'ravo-auth-registration-fingerprint-view',
  imports: [
    AuthPageComponent,
    EnrolmentReferenceComponent,
    NotLoadedComponent,
    TermsAndConditionsComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiPanelComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-auth-page (back)="onCancel()">
      <zui-panel [header]="false">
        <zui-text role="heading" aria-level="2" weight="bold">{{ 'common.dear_customer' | translate }}</zui-text>
        <zui-text>{{ 'public.auth.fingerprint_inactive_activate' | translate }}.</zui-text>
        <ravo-enrolment-reference />
        <ravo-terms-and-conditions (linkClicked)="terms.openTerms('LOGIN')" />
        <ravo-not-loaded [of]="source" />
      </zui-panel>
      <zui-button
        deliberate
        type="full"
        typeStyle="primary"
        id="authRegisterConfirm"
        [text]="'common.confirm' | translate"
        [disabled]="disabledConfirm()"
        (execute)="onConfirm()"
      />
      <zui-button
        deliberate
        type="full"
        typeStyle="tertiary"
        id="authRegisterCancel"
        [text]="'common.cancel' | translate"
        (execute)="onCancel()"
      />
    </ravo-auth-page>
  `,
  host: { class: 'layout-public-views' },
})
export class RegistrationFingerprintTermsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFingerprintDataService);
  readonly #biometrics = inject(FingerprintAioService);
  readonly #notices = inject(AuthNotices);
  readonly #texts = inject(TranslateService);
  /**
   * The latest answer about the factors, undefined until one has come in.
   */
  readonly #factors;
  /** How the customer can confirm. */
  protected readonly source;

  protected readonly terms = inject(TermsFacade);
  /**
   * True while a check or prompt is running, so that a second press can't open another one.
   */
  protected readonly disabledConfirm = signal(false);
  protected readonly onCancel = declineEnrolment();

  constructor() {
    const login = inject(LoginFacade);
    // The embedded reference component only displays the number, so this page has to fetch it.
    inject(FingerprintFacade).loadReference();
    // The holder may still have the previous user's answer.
    this.source = login.mfaInfoResponse;
    // Has to come before the two subscriptions below, or an old answer would fill the factors and
    // load the terms straight away.
    this.source.clear();
    this.#factors = toSignal(this.source.valueNotNull$);
    // Runs on each new answer, so an answer that arrives only after a repeated request still
    // brings the terms.
    this.source.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(() => this.terms.loadTerms('LOGIN'));
    inject(AppService).forceRefreshApplication();
    // Asked last, when the holder is empty and both listeners are in place.
    login.loadMfaInfo('MOBILEFINGERPRINTREGISTRATION');
  }

  protected onConfirm(): void {
    const factors = this.#factors();
    // Without an answer, the press goes to the source instead, and no prompt opens. The customer
    // confirms again once the factors are known.
    if (!factors) return this.source.ask();
    const { hasSmsOtp, hasSoftToken } = factors;
    // One factor is enough: a soft token without SMS goes on, and only the lack of both is
    // refused. This is settled before the prompt, because the next page asks for a second factor.
    if (!hasSmsOtp && !hasSoftToken) return this.#notices.fail('public.auth.insuficient_permissions');
    const description = this.#texts.instant('public.auth.fingerprint_message');
    // The lock and the biometric check start on subscription. The prompt follows only if the check
    // emits, and a failure of either one ends in the same handler.
    const passed = defer(() => {
      this.disabledConfirm.set(true);
      return this.#users.checkBiometrics();
    }).pipe(
      switchMap(() => this.#biometrics.requestBiometrics({ description, disableBackup: false })),
      catchError((failure: unknown) => {
        // The customer is told here, so the failure goes no further: EMPTY completes without a
        // value. The finalize below releases the button after success, failure or an early
        // unsubscribe.
        this.#notices.fail(biometricErrorText(failure));
        return EMPTY;
      }),
      finalize(() => this.disabledConfirm.set(false)),
    );
    // Passing the prompt enrols nothing yet; that happens on the next page, with the code.
    this.#activeFlow.sendEventAfter(passed, { name: 'registrationFingerprintMfa' });
  }
}
