/*
 * Shows the login for a remembered customer, for name and password, or for the fast ways, and
 * turns the outcome into flow events. On creation two things run side by side: the remembered user
 * is read, which settles the starting tab, and the offers of fast login are collected as they
 * arrive. Both write isFastLoginActive, so whichever comes later has to respect what the customer
 * is doing. A submitted password goes to the SignIn service, whose answer either moves the flow on
 * or opens the fingerprint modal.
 */
import { NgTemplateOutlet } from '@angular/common';
import { afterNextRender, Component, computed, DestroyRef, ElementRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type RememberedUser, RememberedUserService } from '@domains/identity/facades/remembered-user';
import { LoginMethod } from '@framework/core/codes/choices';
import { LoginFacade } from '@framework/core/login/login';
import { injectLate } from '@framework/core/util/late-code';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { environment } from '@shell/environment/environment';
import { PublicAuthFlowNames } from '@shell/navigation/public-flow-names';
import { filter, first, from, skip, switchMap, take } from 'rxjs';
import { AuthPageComponent } from '../auth-page';
import { DeveloperCogComponent } from './developer-cog';
import { FastLoginComponent } from './fast-login';
import { FullLoginFormModel } from './login-forms';
import { ReactivateFingerprintModalComponent } from './reactivate-fingerprint-modal';
import { RegisterAccountButtonComponent } from './register-account-button';

/** Signs customers in: the last one by password alone, others by name and password, or by card or phone. */
@Component({
  selector: 'ravo-auth-login-view',
  imports: [
    AuthPageComponent,
    DeveloperCogComponent,
    FastLoginComponent,
    NgTemplateOutlet,
    ReactivateFingerprintModalComponent,
    RegisterAccountButtonComponent,
    TranslatePipe,
    ZuiAvatarComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiIconComponent,
    ZuiPanelComponent,
    ZuiPasswordFieldComponent,
    ZuiPressDirective,
    ZuiTabControlComponent,
    ZuiTabItemComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './login-view.html',
  styleUrls: ['./login-view.css', './link-line.css'],
})
export class LoginViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #flowManager = inject(FlowManager);
  readonly #login = inject(LoginFacade);
  readonly #languages = inject(CodeLanguageService);
  readonly #users = inject(RememberedUserService);
  /**
   * Gives a promise of the service, so each use has to wait for it.
   */
  readonly #signIn = injectLate(() => import('./sign-in').then((m) => m.SignIn));
  readonly #destroyRef = inject(DestroyRef);
  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly fullLoginFormModel = new FullLoginFormModel();
  /** Who is welcomed back; null for anybody else, and undefined until that is known. */
  protected readonly user = signal<RememberedUser | null | undefined>(undefined);
  /**
   * English leads to Arabic and any other language to English, the same rule that switchLanguage
   * applies.
   */
  protected readonly otherLanguage = computed(() =>
    this.#languages.current().code === 'en'
      ? ({ code: 'ar', name: 'public.main.arabic' } as const)
      : ({ code: 'en', name: 'public.main.english' } as const),
  );
  /**
   * Grows by one method at a time. The first entry makes softLoginAvailable true.
   */
  protected readonly offers = signal<ReadonlySet<LoginMethod>>(new Set());
  protected readonly softLoginAvailable = computed(() => this.offers().size > 0);
  protected readonly isFastLoginActive = signal(false);
  protected readonly shouldShowReactivateFingerprintModal = signal(false);
  protected readonly apiConfigurable = environment.apiConfigurable || environment.allowShowVersion;

  constructor() {
    // Not awaited, as a constructor can't wait; until the read is done, user stays undefined.
    void this.#open();
    this.#loadAvailableSoftLogin();
    // Fetches and prepares SignIn after the first rendering, so that the page doesn't wait for it.
    afterNextRender(() => void this.#signIn().then((signIn) => signIn.prepare()));
    // A change of language keeps the user name and empties the password.
    this.#languages.change$.pipe(skip(1), takeUntilDestroyed()).subscribe(() => this.fullLoginFormModel.password.resetField());
  }

  async #open(): Promise<void> {
    const user = await this.#users.read();
    // A remembered user overrides the method held by the facade; without one that method stands.
    // Example: fullLogin true gives LOGIN, so the name is filled in and the user welcomed. With
    // false the method is undefined, the fast tab opens and the user is forgotten.
    if (user) this.#login.selectedMethod = user.fullLogin ? LoginMethod.LOGIN : undefined;
    if (this.#login.selectedMethod !== LoginMethod.LOGIN) {
      this.isFastLoginActive.set(true);
      return this.switchUser();
    }
    // Filled in before the user is shown, because submit takes the name from the form even when
    // only the password is asked for.
    if (user) this.fullLoginFormModel.username.value = user.userName;
    this.user.set(user);
  }

  /** Application information may arrive after this page: the fast-login tab then doesn't take over from somebody who is typing. */
  #loadAvailableSoftLogin(): void {
    const {
      softLoginATMNativeAvailable: card,
      softLoginCcardNativeAvailable: creditCard,
      softLoginIvrNativeAvailable: phone,
    } = this.#login;
    const offers = [
      [LoginMethod.DEBIT_CARD, card],
      [LoginMethod.CREDIT_CARD, creditCard],
      [LoginMethod.PHONE, phone],
    ] as const;
    // Lets nothing through until fast login as a whole is switched on. Each method below
    // subscribes to it separately.
    const general = this.#login.generalSoftLoginIsActive.pipe(first(Boolean));
    // take stands before filter, so only the first answer of a method counts: a false ends the
    // matter, and a later true is not waited for. The methods may arrive in any order.
    for (const [method, isOffered] of offers)
      general
        .pipe(
          switchMap(() => isOffered),
          take(1),
          filter(Boolean),
          takeUntilDestroyed(this.#destroyRef),
        )
        .subscribe(() => {
          // Has to run before the offer is added, which makes softLoginAvailable true. Example:
          // phone arrives while a name is being typed; no offer exists yet, so the password form
          // stays. When the card follows, one offer exists, the check is skipped and the tab is
          // left as it is.
          if (!this.softLoginAvailable() && this.#isTyping) this.isFastLoginActive.set(false);
          // A new set each time, since a signal compares by identity and would not report a change
          // within the old one.
          this.offers.update((before) => new Set([...before, method]));
        });
  }

  /**
   * A focused input counts even while it is empty. Only inputs within this component are looked
   * at.
   */
  get #isTyping(): boolean {
    const { username, password } = this.fullLoginFormModel;
    return !username.getIsEmpty() || !password.getIsEmpty() || !!this.#host.querySelector('input:focus');
  }

  protected chooseFullLogin(): void {
    this.#login.selectedMethod = LoginMethod.LOGIN;
  }

  protected submit(): void {
    const { fullLoginFormModel: form } = this;
    const { username, password } = form.getValues();
    // Nothing is sent unless the form passes its check.
    if (!form.check()) return;
    const accepted = from(this.#signIn()).pipe(switchMap((signIn) => signIn.withPassword(username ?? '', password ?? '')));
    // The name 'reactivateFingerprint' is no flow event: it opens the modal and the page stays.
    // Any other name closes the modal and is sent, so 'mfa' becomes an event of that name. Without
    // a name nothing is sent.
    this.#activeFlow.sendEventAfter(accepted, (name) => {
      this.shouldShowReactivateFingerprintModal.set(name === 'reactivateFingerprint');
      return name && !this.shouldShowReactivateFingerprintModal() ? { name } : undefined;
    });
  }

  protected forgot(): void {
    this.#activeFlow.sendEvent({ name: 'forgotUserPassword' });
  }

  /**
   * Clears the screen first and the storage afterwards, so the welcome is gone without waiting.
   * Also used by the opening when the starting method isn't the full login.
   */
  protected async switchUser(): Promise<void> {
    this.user.set(null);
    this.fullLoginFormModel.resetFields();
    await this.#users.forget();
  }

  protected async switchLanguage(): Promise<void> {
    // Awaited, so the language changes only after the flow stack has been reset, and not at all if
    // that fails.
    await this.#flowManager.resetFlowStack(PublicAuthFlowNames.publicAuth.flowName);
    this.#languages.currentLanguageCode = this.#languages.currentLanguageCode === 'en' ? 'ar' : 'en';
  }
}
