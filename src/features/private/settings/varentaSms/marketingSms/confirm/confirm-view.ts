import { Component, inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { phoneBoxes } from '../phone-boxes';

/** Marketing SMS are about to be switched. */
@Component({
  selector: 'ravo-varenta-sms-marketing-sms-transaction-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.varenta_sms.varenta_marketing_sms" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ lines: ['private.settings.varenta_sms.marketing_sms_transaction_confirm_message'] }" />
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class VarentaSmsMarketingSmsTransactionConfirmViewComponent {
  readonly #users = inject(UserFacade);
  readonly #change = this.#users.smsNotificationActivationUpdateEnableOrDisableResponse.value;

  protected readonly boxes = phoneBoxes(this.#change);
  protected readonly confirmation = confirmation({
    transaction: this.#change,
    send: (change, state) => this.#users.updateSMSNotificationActivationUpdate(withState(change, state)),
    done: 'receipt',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' }, transaction: 'transaction' },
  });
}
