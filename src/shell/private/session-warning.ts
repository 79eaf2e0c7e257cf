/*
 * Two countdowns of the login decide what lies over the page. While the one until the warning
 * stands at 0 and the session still has time, a modal shows the seconds left and offers to extend
 * or to log out; once the session's own countdown reaches 0, a full-size overlay takes the modal's
 * place. An effect opens each of them and its cleanup closes it, so neither button handler closes
 * anything itself: the modal goes when the countdowns change.
 */
import { Component, computed, DestroyRef, effect, ErrorHandler, inject, type TemplateRef, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { LoginFacade } from '@framework/core/login/login';
import { raise } from '@framework/core/state/failures';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiLoaderFullComponent } from '@kit/foundation/loader/loader-full';
import { ZuiModalCloseIconPosition, ZuiModalSize } from '@kit/foundation/modal/modal-config';
import { type ZuiModalRef } from '@kit/foundation/modal/modal-ref';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { ZUI_OVERLAY_TOP, ZuiOverlay, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { finalize } from 'rxjs';

/** Keeps the page from being read once the session's time is over, until the bank has answered the logout. */
@Component({
  imports: [TranslatePipe, ZuiLoaderFullComponent],
  template: `
    <h2 class="cdk-visually-hidden" [id]="titleId">{{ 'common.session_expire.warning_title' | translate }}</h2>
    <zui-loader-full isLoading />
  `,
  styles: `
    :host {
      display: block;
      inline-size: 100%;
      background: var(--zui-neutral-color-primary);
    }
  `,
})
class Curtain {
  /**
   * The heading takes its id from the surrounding overlay. Hidden from sight, it still gives
   * screen readers a text where others see a loader.
   */
  protected readonly titleId = inject(ZuiOverlay).titleId;
}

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
      <zui-button deliberate type="full" typeStyle="tertiary" [text]="'common.session_expire.logout' | translate" (execute)="logout()" />
    </ng-template>
  `,
})
export class SessionWarning {
  readonly #login = inject(LoginFacade);
  readonly #users = inject(UsersPrivateApi);
  readonly #modals = inject(ZuiModalService);
  readonly #untilWarning = toSignal(this.#login.maxInactiveIntervalWarningCountdown.value$);
  protected readonly seconds = toSignal(this.#login.maxInactiveIntervalCountdown.value$);
  /**
   * Compared with 0 exactly, because the signal is undefined before its first value and a falsy
   * check would draw the curtain then.
   */
  readonly #isOver = computed(() => this.seconds() === 0);
  /**
   * With 0 until the warning and 30 seconds left this is true, and at 29 it still is. An unchanged
   * result doesn't run the effect again, so the modal stays open and just its number changes.
   */
  readonly #isIdle = computed(() => this.#untilWarning() === 0 && !this.#isOver());

  /**
   * A required query throws when it is read before the template exists, so these three are read in
   * #open and not in the constructor.
   */
  private readonly title = viewChild.required<TemplateRef<unknown>>('title');
  private readonly content = viewChild.required<TemplateRef<unknown>>('content');
  private readonly buttons = viewChild.required<TemplateRef<unknown>>('buttons');
  /**
   * Kept in a field because extend() runs outside the injection context, where takeUntilDestroyed
   * can't find it by itself.
   */
  readonly #destroyRef = inject(DestroyRef);
  readonly #errors = inject(ErrorHandler);
  #isExtending = false;

  constructor() {
    const overlays = inject(ZuiOverlayService);
    // The cleanup runs before the effect's next run and on destroy, so the modal closes after an
    // extension, at the end of the time and together with this component.
    effect((onCleanup) => {
      if (!this.#isIdle()) return;
      const warning = this.#open();
      onCleanup(() => warning.close());
    });
    // Nothing inside the curtain closes it. It stays until the countdown leaves 0 or this
    // component is destroyed.
    effect((onCleanup) => {
      if (!this.#isOver()) return;
      const curtain = overlays.create({ width: '100%', height: '100%', panelClass: ZUI_OVERLAY_TOP, isDialog: true });
      curtain.attach(Curtain);
      onCleanup(() => curtain.close());
    });
  }

  /** Any answer of the bank restarts the countdown. Not `loadUserData`, which would empty the user record meanwhile. */
  protected extend(): void {
    // A second press while the request is under way is dropped.
    if (this.#isExtending) return;
    this.#isExtending = true;
    // finalize clears the flag after success, failure and destroy alike, so a failed attempt can
    // be repeated.
    this.#login
      .extendSession(this.#users.getUsersPrivate())
      .pipe(
        finalize(() => (this.#isExtending = false)),
        takeUntilDestroyed(this.#destroyRef),
      )
      .subscribe({ error: (failure) => raise(failure, this.#errors) });
  }

  protected logout(): void {
    void this.#login.doLogout();
  }

  /**
   * The templates stay bound to this component, so the seconds and both buttons work inside the
   * modal. Its close icon is hidden, which leaves the choice to the buttons.
   */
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
