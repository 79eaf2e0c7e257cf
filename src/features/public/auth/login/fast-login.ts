/*
 * Lets a customer sign in with a card or phone number and a PIN, with one tab for each offered
 * way. A fixed list ties a login method to its form, fields and request; the offers narrow that
 * list to the tabs, and the chosen way drives both the button and the submit. SignIn gets the
 * number, the PIN and the request, and the name it answers with becomes a flow event. The facade's
 * selectedMethod is written on each choice and read back when a first tab has to be found.
 */
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { LoginMethod } from '@framework/core/codes/choices';
import { type Credentials, LoginFacade } from '@framework/core/login/login';
import { FlowFacade } from '@framework/flows/flow-facade';
import { CodeLanguageService } from '@framework/i18n/language';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { type ZuiFormModel } from '@kit/forms/model/form-model';
import { type ZuiPasswordFieldModel, type ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type Observable, skip } from 'rxjs';
import { SoftLoginDebitCardFormModel, SoftLoginPhoneNumberFormModel } from './login-forms';
import { RegisterAccountButtonComponent } from './register-account-button';
import { SignIn } from './sign-in';

/** A number with its PIN. */
interface Way {
  readonly method: LoginMethod;
  readonly label: TextKey;
  readonly icon: string;
  readonly form: ZuiFormModel;
  readonly number: ZuiTextFieldModel;
  readonly pin: ZuiPasswordFieldModel;
  /**
   * Handed to SignIn as a function instead of being called here, because the credentials are not
   * put together in this component.
   */
  readonly send: (credentials: Credentials) => Observable<unknown>;
}

/** Signs in without name and password. */
@Component({
  selector: 'ravo-fast-login',
  imports: [
    RegisterAccountButtonComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiIconComponent,
    ZuiPasswordFieldComponent,
    ZuiTabControlComponent,
    ZuiTabItemComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <zui-form (submit)="onSoftLogin(); loginButton.showStarted()">
      <zui-text type="h3" align="center">{{ 'public.auth.authentication' | translate }}</zui-text>
      <zui-tab-control [isFixed]="false">
        @for (way of ways(); track way.method) {
          <zui-tab-item [label]="way.label | translate" [isActive]="way === chosen()" (isActiveChange)="$event && choose(way)">
            <zui-text-field inputMode="numeric" [model]="way.number">
              <ng-template #previousInside><zui-icon [icon]="way.icon" /></ng-template>
            </zui-text-field>
            <zui-password-field inputMode="numeric" [model]="way.pin">
              <ng-template #previousInside><zui-icon icon="verificationCode" /></ng-template>
            </zui-password-field>
            <ravo-register-account-button-component />
          </zui-tab-item>
        }
      </zui-tab-control>
      <zui-button
        #loginButton
        type="full"
        typeStyle="primary"
        [text]="'public.auth.login' | translate"
        [disabled]="!chosen()?.form?.group?.valid"
        (execute)="onSoftLogin()"
      />
    </zui-form>
  `,
  styles: `
    zui-text {
      margin-block: var(--zui-space-2);
    }
  `,
})
export class FastLoginComponent {
  /** The methods that the bank offers. The credit card has no form here, so it adds no sub-tab. */
  readonly offers = input.required<ReadonlySet<LoginMethod>>();

  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);
  readonly #signIn = inject(SignIn);
  readonly #card = new SoftLoginDebitCardFormModel();
  readonly #phone = new SoftLoginPhoneNumberFormModel();
  /**
   * Built once, so each way keeps its identity, on which the comparisons with chosen rely. The
   * order is that of the tabs and settles the fallback: debit card before phone. The two forms are
   * read while the list is built, so their fields must stand above it.
   */
  readonly #ways: readonly Way[] = [
    {
      method: LoginMethod.DEBIT_CARD,
      label: 'login.components.inquiryLogin.segment.debitCard.title',
      icon: 'cards2',
      form: this.#card,
      number: this.#card.debitCard,
      pin: this.#card.debitCardPin,
      send: (credentials) => this.#login.doSoftLoginDebitCard(credentials),
    },
    {
      method: LoginMethod.PHONE,
      label: 'login.components.inquiryLogin.segment.phone.title',
      icon: 'phone',
      form: this.#phone,
      number: this.#phone.phone,
      pin: this.#phone.phonePin,
      send: (credentials) => this.#login.doSoftLoginPhone(credentials),
    },
  ];

  /**
   * A required input can't be read before the parent has set it. This is computed lazily, so the
   * constructor must not read it or chosen.
   */
  protected readonly ways = computed(() => this.#ways.filter(({ method }) => this.offers().has(method)));
  /**
   * Can be set by choose, and is worked out again whenever the offered ways change.
   */
  protected readonly chosen = linkedSignal<readonly Way[], Way | undefined>({
    source: this.ways,
    // Keeps the choice while it is still offered, then tries the facade's method, then takes the
    // first way; with no ways it is undefined. Example: phone is the only way and chosen, then the
    // debit card is offered too. The list becomes card, phone, but the earlier value is found
    // again and the customer stays on phone.
    computation: (ways, before) =>
      ways.find((way) => way === before?.value) ?? ways.find(({ method }) => method === this.#login.selectedMethod) ?? ways[0],
  });

  constructor() {
    // A method that already counts as fast login is left alone, so that an earlier choice of card
    // or phone can still decide the first tab.
    if (!this.#login.isFastLogin) this.#login.selectedMethod = LoginMethod.FASTLOGIN;
    // The first emission is skipped. Later ones empty the forms of all ways, including those
    // without a tab at the moment.
    inject(CodeLanguageService)
      .change$.pipe(skip(1), takeUntilDestroyed())
      .subscribe(() => this.#ways.forEach(({ form }) => form.resetFields()));
  }

  protected choose(way: Way): void {
    this.chosen.set(way);
    this.#login.selectedMethod = way.method;
  }

  /**
   * Does nothing without a chosen way or with an invalid form; the optional chain covers both in
   * one test.
   */
  protected onSoftLogin(): void {
    const way = this.chosen();
    if (!way?.form.getValid()) return;
    // Written again here because a way chosen by default need not have gone through choose.
    this.#login.selectedMethod = way.method;
    const accepted = this.#signIn.withPin(way.number.value ?? '', way.pin.value ?? '', way.send);
    // Without a name no event is built, and the customer stays on this page.
    this.#activeFlow.sendEventAfter(accepted, (name) => name && { name });
  }
}
