import { Component, inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { statementBoxes } from '../statement-types';

/** The customer checks the new type of statement. No way out tells the bank. */
@Component({
  selector: 'ravo-varenta-sms-monthly-statement-preferences-transaction-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.varenta_sms.monthly_statement_preference" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ lines: ['private.settings.varenta_sms.monthly_statement_preference_confirm_message'] }" />
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class VarentaSmsMonthlyStatementPreferencesTransactionConfirmViewComponent {
  readonly #users = inject(UserFacade);
  readonly #held = this.#users.changeMonthlyStatementPreferenceResponse;

  protected readonly boxes = statementBoxes();
  protected readonly confirmation = confirmation({
    transaction: this.#held.value,
    send: (change, state) => this.#users.updateChangeModelStatementPreference(withState(change, state)),
    done: 'receipt',
    exits: { back: 'back', transaction: 'transaction', cancel: { event: 'cancel', clear: () => this.#held.clear() } },
  });
}
