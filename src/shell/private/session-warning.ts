import { Component, computed, DestroyRef, effect, inject, type TemplateRef, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { LoginFacade } from '@framework/core/login/login';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiModalCloseIconPosition, ZuiModalSize } from '@kit/foundation/modal/modal-config';
import { type ZuiModalRef } from '@kit/foundation/modal/modal-ref';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { ZUI_OVERLAY_TOP } from '@kit/foundation/overlay/overlay';
import { finalize } from 'rxjs';

/** Says when an idle session is about to end, and lets the customer go on. */
@Component({
  selector: 'session-warning',
  imports: [TranslatePipe, ZuiButtonComponent],
  template: `
    <ng-template #title>{{ 'common.session_expire.warning_title' | translate }}</ng-template>
    <ng-template #content>
      {{ 'common.session_expire.warning_expire_time' | translate }} <b role="timer">{{ seconds() }}</b>
    </ng-template>
    <ng-template #buttons>
      <zui-button type="full" typeStyle="primary" [text]="'common.session_expire.refresh_session' | translate" (execute)="extend()" />
      <zui-button type="full" typeStyle="tertiary" [text]="'common.session_expire.logout' | translate" (execute)="logout()" />
    </ng-template>
  `,
})
export class SessionWarning {
  readonly #login = inject(LoginFacade);
  readonly #users = inject(UsersPrivateApi);
  readonly #modals = inject(ZuiModalService);
  readonly #untilWarning = toSignal(this.#login.maxInactiveIntervalWarningCountdown.value$);
  readonly #isIdle = computed(() => this.#untilWarning() === 0);
  protected readonly seconds = toSignal(this.#login.maxInactiveIntervalCountdown.value$);

  private readonly title = viewChild.required<TemplateRef<unknown>>('title');
  private readonly content = viewChild.required<TemplateRef<unknown>>('content');
  private readonly buttons = viewChild.required<TemplateRef<unknown>>('buttons');
  #modal?: ZuiModalRef;
  #isExtending = false;

  constructor() {
    effect(() => {
      this.#modal?.close();
      this.#modal = this.#isIdle() ? this.#open() : undefined;
    });
    inject(DestroyRef).onDestroy(() => this.#modal?.close());
  }

  /** Any answer of the bank restarts the countdown. Not `loadUserData`, which would empty the user record meanwhile. */
  protected extend(): void {
    if (this.#isExtending) return;
    this.#isExtending = true;
    this.#users
      .getUsersPrivate()
      .pipe(finalize(() => (this.#isExtending = false)))
      .subscribe();
  }

  protected logout(): void {
    void this.#login.doLogout();
  }

  #open(): ZuiModalRef {
    return this.#modals.open({
      titleTemplateRef: this.title(),
      template: this.content(),
      footerTemplateRef: this.buttons(),
      size: ZuiModalSize.size900,
      iconClosePosition: ZuiModalCloseIconPosition.Hidden,
      customOverlayClass: ZUI_OVERLAY_TOP,
    });
  }
}
