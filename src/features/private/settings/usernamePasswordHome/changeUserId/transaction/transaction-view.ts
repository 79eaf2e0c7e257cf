/*
 * Lets the customer type a new user ID, ask whether it is free and go on to confirm. Both buttons
 * begin in the same way, by clearing old messages and checking the form, and report a taken ID
 * with the same message. Proceed asks about the ID again and creates the change just when it is
 * free. The response is kept in the facade, where the confirm page and a later return to this form
 * find it.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { ChangeUserId } from '@domains/settings/models/user-settings';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, switchMap, tap } from 'rxjs';
import { SettingsChangeUserIdFormModel } from './user-id-form';

/** The new user ID, and whether it is free. */
@Component({
  selector: 'ravo-settings-change-user-id-transaction-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.username_password.change_username_title">
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-text-field class="zui-form-field--ltr zui-form-field--read-only" [model]="form.currentUserId" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.newUserId" />
        <ravo-page-foot>
          <zui-button
            id="check"
            type="full"
            typeStyle="secondary"
            [text]="'private.settings.username_password.check' | translate"
            (execute)="check()"
          />
          <zui-button
            id="proceed"
            data-main
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SettingsChangeUserIdTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #settings = inject(SettingsFacade);
  readonly #toasts = inject(ZuiNotificationService);
  readonly #texts = inject(TranslateService);

  protected readonly form = new SettingsChangeUserIdFormModel();

  constructor() {
    // Brings back the ID typed before when the customer returns from confirm; on a first visit
    // there is no response and the field starts empty.
    this.form.newUserId.value = this.#settings.changeUserIdResponse?.newUserId ?? '';
    // The current ID is filled in once the user has loaded. It is there to be seen and goes into
    // none of the requests below.
    this.#settings
      .loadUser()
      .valueNotNull$.pipe(takeUntilDestroyed())
      .subscribe(({ userName }) => (this.form.currentUserId.value = userName));
  }

  protected check(): void {
    const userId = this.#checked();
    if (!userId) return;
    // The callback returns undefined, so the flow stays on this step and the customer just gets
    // the message. A missing answer counts as not free, because the double negation turns it into
    // false.
    this.#activeFlow.sendEventAfter(this.#settings.postIsUsernameFree(userId), (isFree) => void this.#tell(!!isFree));
  }

  /** Asks again whether the ID is free: somebody may have taken it since the check. */
  protected proceed(): void {
    const newUserId = this.#checked();
    if (!newUserId) return;
    // For a taken ID the answer false makes tap show the message, and filter then drops it, so no
    // change is created. For a free one, true passes both and switchMap sends the request. With
    // tap after filter, the customer would never hear that the ID is taken.
    const created = this.#settings.postIsUsernameFree(newUserId).pipe(
      tap((isFree) => isFree || this.#tell(false)),
      filter(Boolean),
      switchMap(() => this.#settings.postChangeUserIds({ body: new ChangeUserId({ alreadyExecuted: false, newUserId }) })),
    );
    // The stream emits the answer to the created change and not that of the free check, so confirm
    // finds a change to work on.
    this.#activeFlow.sendEventAfter(created, { name: 'confirm' });
  }

  /** The typed ID, if it may be sent. What was said about the one before goes. */
  #checked(): string | null {
    // Done before the form is checked, so an old message about another ID goes even when the new
    // entry is invalid.
    this.#toasts.hidePassing();
    // Null stands for a form that failed its check. The callers stop on any falsy value, so an
    // empty ID is not sent either.
    return this.form.check() ? this.form.newUserId.value : null;
  }

  #tell(isFree: boolean): void {
    // True gives the key user_available and, below, a success message; false gives
    // user_no_available and a danger message.
    const title = this.#texts.instant(`private.settings.username_password.${isFree ? 'user_available' : 'user_no_available'}`);
    // Everything shown so far is removed first, so two results of the check cannot stand side by
    // side.
    this.#toasts.hideAllNotifications();
    // The method is picked by name but still called on the service, which keeps its this.
    this.#toasts[isFree ? 'success' : 'danger']({ title, level: ZuiNotificationLevel.Normal });
  }
}
