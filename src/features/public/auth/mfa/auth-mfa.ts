/*
 * Lets a customer choose between an SMS code and biometrics, obtains that factor and passes it to
 * the `doMfa` input. The chosen method in the form model drives it all: each change cancels what
 * the method before was doing, stores the preference where that applies, and then requests an SMS
 * or opens the prompt. `#start` makes the first choice after the phone's token has been read, and
 * a failed prompt falls back by setting the method to OTP. A typed or read code goes through
 * `CodeEntry`, an unlocked token straight to `doMfa`.
 */
import { booleanAttribute, Component, DestroyRef, ErrorHandler, inject, input, type OnInit, output, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { MfaMethod } from '@domains/common/models/app-constants';
import { biometricErrorText } from '@domains/identity/facades/biometric-error';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { AppService } from '@framework/core/application/app-service';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { type ValidateLoginResponse } from '@framework/core/login/sign-in-records';
import { told } from '@framework/core/state/failures';
import { alreadySent } from '@framework/core/transactions/mfa';
import { nothingSent } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { CodeEntry } from '@shared/confirmation/code-entry/code-entry';
import { CodeEntryComponent } from '@shared/confirmation/code-entry/code-entry-block';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { catchError, defer, distinctUntilChanged, EMPTY, firstValueFrom, map, type Observable, of, switchMap, take, tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { AuthMfaFormModel, type MfaTab } from './auth-mfa-form-model';

/** What a customer has to show beside the password: a code, or the token that a finger has unlocked. */
export interface SecondFactor {
  readonly mfaType: 'OTP' | 'FINGERPRINT';
  readonly mfaValue: string;
  /** Of the phone, with its token. */
  readonly uuid?: string;
  /** The phone has taken the code from an SMS. */
  readonly isRead?: boolean;
}

type Phones = Pick<ValidateLoginResponse, 'hasInternationalPhone' | 'internationalPhoneNumberMasked' | 'smsOtpPhoneMasked'>;

/** Asks for the second factor, by SMS or by the phone's biometrics, and hands it to the page, which has it checked. */
@Component({
  selector: 'ravo-auth-mfa',
  imports: [
    CodeEntryComponent,
    TermsAndConditionsComponent,
    TranslatePipe,
    ZuiFormComponent,
    ZuiPanelComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextComponent,
  ],
  templateUrl: './auth-mfa.html',
  styleUrl: './auth-mfa.css',
})
export class AuthMfaComponent implements OnInit {
  /** For registration and recovery: there is no login answer, and no preferred method is stored. */
  readonly prelogin = input(false, { transform: booleanAttribute });
  /** With `prelogin`: where the code goes. */
  readonly phones = input<Phones | null>();
  /**
   * Not enough by itself: `offersBiometrics` also asks for a login that isn't fast and for a bank
   * that has the feature on.
   */
  readonly tryShowBiometric = input(false, { transform: booleanAttribute });
  /** What the code is for. */
  readonly mfaType = input('LOGIN');
  /** Takes the code from the SMS by itself. */
  readonly autocomplete = input(false, { transform: booleanAttribute });
  /** Checks the factor. After a failure the customer can try again, unless the page leads elsewhere. */
  readonly doMfa = input.required<(factor: SecondFactor) => Observable<unknown>>();
  /**
   * Can come several times, once for each method shown and each code requested.
   */
  readonly isMfaReady = output<true>();
  /** The SMS can't be sent, and no other method is offered. */
  readonly cancel = output();

  readonly #login = inject(LoginFacade);
  readonly #users = inject(UserFingerprintDataService);
  readonly #biometrics = inject(FingerprintAioService);
  readonly #app = inject(AppService);
  readonly #activeFlow = inject(FlowFacade);
  readonly #notices = inject(AuthNotices);
  readonly #texts = inject(TranslateService);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  /**
   * Read once in `#start`. While it is null, an enrolled customer who picks biometrics is led to
   * the enrolment.
   */
  #fingerToken: string | null = null;
  readonly #uuid = inject(DeviceFacade).deviceInfo?.uuid;

  /**
   * Public, because the page around it switches to OTP after a refused fingerprint.
   */
  readonly formModel = new AuthMfaFormModel();
  protected readonly terms = inject(TermsFacade);
  protected readonly isFastLogin = this.#login.isFastLogin;
  protected readonly mfaReady = signal(false);
  /**
   * The inputs are read inside functions, as they have no values yet while the fields are set up;
   * reading the required `doMfa` here would throw.
   */
  protected readonly entry = new CodeEntry({
    field: this.formModel.smsCode,
    send: () => this.#sendSms(),
    wait: toSignal(this.#login.countDownMFA$.value$),
    check: (code, isRead) => this.doMfa()({ mfaType: 'OTP', mfaValue: code, isRead }),
    readsSms: () => this.autocomplete(),
  });

  /**
   * The listener stands before `#start` sets the first method, so that this choice also brings its
   * SMS or prompt. Choosing the same method twice in a row does nothing, thanks to
   * `distinctUntilChanged`.
   */
  ngOnInit(): void {
    const { authSections } = this.formModel;
    authSections.setData(this.#texts.stream('components.mfa.tab_sms').pipe(map(() => this.#tabs())));
    authSections.valueChange$
      .pipe(
        distinctUntilChanged(),
        // Whatever the other method still does is given up.
        switchMap((method) =>
          this.#prefer(method).pipe(switchMap(() => (method === MfaMethod.BIOMETRIC ? this.#biometricsSelected() : this.#sendSms()))),
        ),
        takeUntilDestroyed(this.#destroyRef),
      )
      .subscribe();
    if (this.isFastLogin) this.terms.loadTerms('LOGIN');
    void this.#start();
  }

  /**
   * The number chosen for codes comes first, and the one abroad is used if that is missing or
   * empty.
   */
  protected get phoneNumber(): string | undefined {
    const { smsOtpPhoneMasked, internationalPhoneNumberMasked } = this.#phones;
    return smsOtpPhoneMasked || internationalPhoneNumberMasked;
  }

  /** A tap on the disabled biometric option says why it is disabled. */
  protected onRadioClick(event: Event): void {
    if (!(event.target as Element).closest('.is-disabled')) return;
    this.#notices.clear();
    this.#notices.fail('components.mfa.error_maxium_fingerprints', ZuiNotificationLevel.Trivial);
  }

  protected get offersBiometrics(): boolean {
    return !this.isFastLogin && this.tryShowBiometric() && this.#users.isFingerprintOperative;
  }

  /**
   * Without data this is an empty object, so there is no number to show and the code isn't
   * requested for abroad.
   */
  get #phones(): Phones {
    return (this.prelogin() ? this.phones() : this.#login.loginData) ?? {};
  }

  async #start(): Promise<void> {
    // The token has to be there before the method is set below, since biometrics look for it at
    // once.
    if (this.tryShowBiometric() && this.#uuid) this.#fingerToken = await firstValueFrom(this.#users.getUserprintToken());
    const preferred = await firstValueFrom(this.#users.getUserLoginPreferedMethod());
    // The page may have been left during the two waits, and then no method is begun.
    if (!this.#destroyRef.destroyed) this.formModel.authSections.value = this.offersBiometrics ? preferred : MfaMethod.OTP;
  }

  /**
   * Biometrics are disabled only if the customer has no fingerprint enrolled and no place is left.
   * With all places taken but one of them this customer's, the option stays open.
   */
  #tabs(): MfaTab[] {
    const { hasAvailableFingerprint, hasFingerprint } = this.#users;
    const sms = { text: this.#texts.instant('components.mfa.tab_sms'), value: MfaMethod.OTP };
    const finger = {
      text: this.#texts.instant('components.mfa.tab_biometric_id'),
      value: MfaMethod.BIOMETRIC,
      disabled: !hasAvailableFingerprint && !hasFingerprint,
    };
    return this.offersBiometrics ? [sms, finger] : [sms];
  }

  #prefer(method: MfaMethod): Observable<unknown> {
    // `of(null)` emits a value, which the caller needs to go on to the SMS or the prompt. An empty
    // stream would stop there.
    return this.prelogin() || this.isFastLogin ? of(null) : this.#users.setUserLoginPreferedMethod(method);
  }

  #sendSms(): Observable<unknown> {
    // Deferred, so each subscription hides the entry again and reads the current numbers.
    return defer(() => {
      this.mfaReady.set(false);
      const { hasInternationalPhone, internationalPhoneNumberMasked } = this.#phones;
      // True only if the number in use is the one abroad. A customer who has one but gets codes on
      // another number yields `false`.
      const isAbroad = !!hasInternationalPhone && this.phoneNumber === internationalPhoneNumberMasked;
      return this.#login.getMfa(isAbroad, this.mfaType());
    }).pipe(
      alreadySent,
      catchError((failure: unknown) => {
        // When the request never left the phone, no notice is given here and the customer stays.
        // Otherwise the failure is told, and the page is left unless biometrics remain as another
        // method.
        if (!nothingSent(failure)) {
          this.#notices.tell(failure as object, ZuiNotificationLevel.Trivial, { title: 'login.pages.otp.requestSms.error' });
          if (!this.offersBiometrics) this.cancel.emit();
        }
        return told(failure, this.#errors);
      }),
      tap({
        // Bound to the completion and not to a value, so a stream that ends without emitting shows
        // the entry too.
        complete: () => {
          this.#show();
          this.entry.listen();
        },
      }),
    );
  }

  #biometricsSelected(): Observable<unknown> {
    return defer(() => {
      // The SMS method is given up first, so that a late message or a half-typed code doesn't get
      // in the way of the finger.
      this.entry.stopListening();
      this.entry.clear();
      this.#app.forceRefreshApplication();
      this.#show();
      const { hasFingerprint, hasAvailableFingerprint } = this.#users;
      // Both are needed: a fingerprint known to the bank and its token on this phone. With the
      // first alone, the code runs on to the enrolment below.
      if (hasFingerprint && this.#fingerToken) return this.#proceedBiometrics(this.#fingerToken);
      // Neither enrolled nor a place left, so there is nothing to prompt for or to enrol.
      if (!hasFingerprint && !hasAvailableFingerprint) return EMPTY;
      // The event follows the stored mark, so the flow moves on only after that call has emitted.
      return this.#users
        .setUserFingerprintPopup(true)
        .pipe(tap(() => this.#activeFlow.sendEvent({ name: 'registrationFingerprintTerms' })));
    });
  }

  #proceedBiometrics(mfaValue: string): Observable<unknown> {
    const isLoading = this.#app.loaderSubject$;
    // Also runs on unsubscribing. A customer who switches to SMS while the prompt is open would
    // otherwise leave the loader on.
    const ended = () => isLoading.next(false);
    isLoading.next(true);
    const description = this.#texts.instant('public.auth.fingerprint_message');
    return this.#biometrics.requestBiometrics({ description, disableBackup: true }).pipe(
      take(1),
      tap({ next: ended, error: ended, unsubscribe: ended }),
      map(() => true),
      catchError((failure: unknown) => {
        // This handler stands before the check by `doMfa`, so it sees only failures of the prompt;
        // a factor refused by the bank goes to the handler at the end. Setting OTP starts the SMS,
        // and `false` keeps the token from being sent.
        this.#notices.fail(biometricErrorText(failure));
        this.formModel.authSections.value = MfaMethod.OTP;
        return of(false);
      }),
      switchMap((passed) => (passed ? this.doMfa()({ mfaType: 'FINGERPRINT', mfaValue, uuid: this.#uuid }) : EMPTY)),
      catchError((failure) => told(failure, this.#errors)),
    );
  }

  /**
   * The signal serves this widget's own template, the output the page around it.
   */
  #show(): void {
    this.mfaReady.set(true);
    this.isMfaReady.emit(true);
  }
}
