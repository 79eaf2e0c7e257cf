/*
 * Puts the second-factor widget on a login page, has the factor checked and turns the outcome into
 * flow events. The widget calls `doMfa` with a code or a fingerprint token; success sends the
 * event for the signed-in customer, while a 401 shows a banner and leads to another try, to the
 * SMS or back. The tabs appear once the widget is ready and lead back to the login with another
 * method.
 */
import { Component, inject, signal, viewChild } from '@angular/core';
import { MfaMethod } from '@domains/common/models/app-constants';
import { RememberedUserService } from '@domains/identity/facades/remembered-user';
import { LoginMethod } from '@framework/core/codes/choices';
import { DeviceFacade } from '@framework/core/login/device-facades';
import { LoginFacade } from '@framework/core/login/login';
import { hasStatus } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { BackdropNotificationService } from '@shared/page/backdrop-notification/backdrop-notification-service';
import { tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { AuthPageComponent } from '../auth-page';
import { leadToDeviceStep, stepOfSignedIn } from '../next-step';
import { AuthMfaComponent, type SecondFactor } from './auth-mfa';

/** The second factor of a login. */
@Component({
  selector: 'ravo-auth-mfa-view',
  imports: [AuthMfaComponent, AuthPageComponent, TranslatePipe, ZuiTabControlComponent, ZuiTabItemComponent],
  template: `
    <ravo-auth-page (back)="go('back')">
      <ravo-auth-mfa autocomplete tryShowBiometric [doMfa]="doMfa" (isMfaReady)="mfaReady.set(true)" (cancel)="go('back')">
        @if (mfaReady()) {
          <zui-tab-control type="public" [isFixed]="false" [content]="false">
            <zui-tab-item
              [label]="'public.auth.login' | translate"
              [isActive]="!isFastLogin"
              (isActiveChange)="$event && onChangeTab(LoginMethod.LOGIN)"
            />
            <zui-tab-item
              [label]="'public.auth.fast_login' | translate"
              [isActive]="isFastLogin"
              (isActiveChange)="$event && onChangeTab(LoginMethod.DEBIT_CARD)"
            />
          </zui-tab-control>
        }
      </ravo-auth-mfa>
    </ravo-auth-page>
  `,
  styles: `
    /* Logo and tabs stand where the login has them, below its line with the language. */
    :host {
      flex: 1 0 auto;
      padding-block-start: calc(var(--zui-size-tap) + var(--zui-space-5));
    }

    zui-tab-control {
      margin-block-end: var(--zui-space-4);
    }
  `,
})
export class AuthMfaViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);
  readonly #device = inject(DeviceFacade);
  readonly #users = inject(RememberedUserService);
  readonly #notices = inject(AuthNotices);
  readonly #banners = inject(BackdropNotificationService);
  private readonly authMfaComponent = viewChild.required(AuthMfaComponent);
  /**
   * Lasts as long as this page. The first refused fingerprint moves the customer to the SMS, the
   * next one leads back.
   */
  #fingerprintAlreadyFailed = false;

  protected readonly LoginMethod = LoginMethod;
  /**
   * Read once, because a change of tab leaves the page and doesn't switch it in place.
   */
  protected readonly isFastLogin = this.#login.isFastLogin;
  /**
   * Isn't set back to false, so the tabs stay while another code is requested.
   */
  protected readonly mfaReady = signal(false);

  constructor() {
    // The banner about a refused code belongs to the attempt before.
    this.#banners.hidePassing();
  }

  /**
   * An arrow function, since the widget gets it as an input and calls it without this component as
   * `this`.
   */
  protected readonly doMfa = (factor: SecondFactor) =>
    this.#login.doMfa(factor.mfaType, factor.mfaValue, factor.uuid, this.#device.deviceInfo?.name).pipe(
      tap({
        next: () => {
          this.#banners.hidePassing();
          this.go(stepOfSignedIn(this.#login));
        },
        error: (failure) => this.#refused(failure, factor),
      }),
      leadToDeviceStep((name) => this.go(name)),
    );

  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }

  /** Leads back to the login with that method chosen. A remembered user would get the password box in place of the fast login. */
  protected async onChangeTab(method: LoginMethod): Promise<void> {
    // Set before the event is sent, and the forgetting is awaited, so that the login finds both
    // done when it opens.
    this.#login.selectedMethod = method;
    if (method !== LoginMethod.LOGIN) await this.#users.forget();
    this.go('back');
  }

  /**
   * A typed code that is refused sends 'back' at once. A fingerprint refused for the first time
   * stays here and switches to OTP, and a second one sends 'back'. A code read from an SMS changes
   * nothing but the banner.
   */
  #refused(failure: unknown, { mfaType, isRead }: SecondFactor): void {
    // Without a 401 the factor itself wasn't refused, so neither the banner nor the chosen method
    // changes.
    if (!hasStatus(failure, 401)) return;
    this.#banners.hidePassing();
    this.#notices.tell(failure, ZuiNotificationLevel.Long, { place: this.#banners });
    // The SMS may have been about something else, and the code can still be read or typed.
    if (isRead) return;
    if (mfaType === 'OTP' || this.#fingerprintAlreadyFailed) return this.go('back');
    this.#fingerprintAlreadyFailed = true;
    // The widget listens to this value and requests an SMS when it becomes OTP.
    this.authMfaComponent().formModel.authSections.value = MfaMethod.OTP;
  }
}
