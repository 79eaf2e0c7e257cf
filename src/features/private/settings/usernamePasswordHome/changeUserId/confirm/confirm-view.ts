/*
 * Shows the current user ID beside the new one and lets the customer confirm the change by code or
 * by call. The current ID comes from the loaded user and the new one from the record in the shared
 * confirmation; both meet in one computed box. The header's back and the box's edit action leave
 * by way of the confirmation, not by a direct flow event.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { map } from 'rxjs';

/** The old and the new user ID, confirmed by a code or by a call. */
@Component({
  selector: 'ravo-settings-change-user-id-transaction-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.settings.username_password.change_username_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsChangeUserIdConfirmViewComponent {
  readonly #settings = inject(SettingsFacade);
  /**
   * Undefined until the user has loaded, so the row of the current ID can be blank at first and
   * fill in later.
   */
  readonly #current = toSignal(this.#settings.loadUser().valueNotNull$.pipe(map(({ userName }) => userName)));

  /**
   * The two exits cancel in the same manner and differ in their event: back reopens the form,
   * cancel ends the flow.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#settings.changeUserIdResponse,
    send: (change, state) => this.#settings.patchChangeUserIdsById({ body: withState(change, state) }),
    callBack: 'ordered',
    done: 'summary',
    exits: { cancel: { cancels: 'meanwhile', event: 'cancel' }, back: { cancels: 'meanwhile', event: 'back' } },
  });

  /**
   * The type parameter limits the step to 'back', which is also the name of an exit. The template
   * hands the edit event straight to confirmation.leave, so the two names must stay the same.
   */
  protected readonly boxes = computed((): readonly RecordBox<'back'>[] => [
    {
      title: 'common.details',
      step: 'back',
      rows: [
        ['private.settings.username_password.current_user_id_label', this.#current()],
        ['private.settings.username_password.new_user_id_label', this.confirmation.record()?.newUserId],
      ],
    },
  ]);
}
