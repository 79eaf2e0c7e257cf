/*
 * Tells the customer that the user ID has changed and ties signing out to the end of the page
 * itself. The logout icon and the login button both send back, which ends the flow. When the page
 * is destroyed, a callback from the constructor signs the customer out if still signed in, and
 * passes a failure to the error handler.
 */
import { Component, DestroyRef, ErrorHandler, inject } from '@angular/core';
import { LoginFacade } from '@framework/core/login/login';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import {
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from '@kit/foundation/mobile-header/mobile-header-actions';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';

/** The user ID is changed. There is no side menu here, and every way out signs the customer out. */
@Component({
  selector: 'ravo-settings-change-user-id-transaction-summary-view',
  imports: [
    DearNoteComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiIconComponent,
    ZuiMobileHeaderLeftActionComponent,
    ZuiMobileHeaderRightActionComponent,
    ZuiPressDirective,
  ],
  template: `
    <zui-mobile-header-left-action headerId="privateHeader">
      <zui-icon icon="switchOff" zuiPress [attr.aria-label]="'common.session_expire.logout' | translate" (click)="leave()" />
    </zui-mobile-header-left-action>
    <zui-mobile-header-right-action headerId="privateHeader" />
    <div class="margin-top-views">
      <ravo-dear-note [note]="{ lines: ['private.settings.username_password.user_id_updated_successfully'] }" />
      <zui-button
        deliberate
        id="login"
        type="full"
        typeStyle="secondary"
        [text]="'private.settings.username_password.login' | translate"
        (execute)="leave()"
      />
    </div>
  `,
})
export class SettingsChangeUserIdSummaryViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  constructor() {
    // Both services are fetched up front, because the destroy callback runs outside the injection
    // context, where inject would throw.
    const login = inject(LoginFacade);
    const errors = inject(ErrorHandler);
    // Messages from the steps before, such as the one that an ID is free, should not stay beside
    // the success note.
    inject(ZuiNotificationService).hidePassing();
    // Bound to destruction and not to leave(), so the logout also happens when the page goes away
    // by some other navigation.
    inject(DestroyRef).onDestroy(() => {
      // The check skips the logout if the customer is already signed out by then. Nothing awaits
      // the promise here, so without the catch a rejection would go unhandled.
      if (login.logged.value) login.doLogout().catch((failure: unknown) => raise(failure, errors));
    });
  }

  /**
   * Just ends the flow; the logout follows from the destruction of the page, so it need not be
   * called here.
   */
  protected leave(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
