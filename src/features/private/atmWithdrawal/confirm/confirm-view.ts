/*
 * Lets the customer check the ordered cash and confirm it. The confirmation helper starts from the
 * response that the details step left in the facade, and its record fills the boxes. Events from
 * the boxes and the back button go through the helper's exits, whose names AtmWithdrawalFlow maps
 * to steps.
 */
import { Component, computed, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';

@Component({
  selector: 'ravo-atm-withdrawal-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.title" (back)="confirmation.leave('cancel')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AtmWithdrawalConfirmViewComponent {
  readonly #cash = inject(AtmWithdrawalFacade);

  /**
   * The exits 'withdrawal' and 'details' equal the step names in the boxes, because the edit event
   * is passed to leave as it is. The back button uses 'cancel', which the flow sends to main and
   * not to the details step.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#cash.emergencyCashResponse.value,
    read: () => this.#cash.loadEmergencyCash(),
    // The facade is given the new state alone; the request that the helper passes isn't used.
    send: (_request, state) => this.#cash.patchEmergencyCashRequest(state),
    done: 'summary',
    exits: {
      cancel: { cancels: 'first', event: 'cancel' },
      withdrawal: { cancels: 'first', event: 'withdrawal' },
      details: { cancels: 'first', event: 'details' },
    },
  });

  /**
   * While there is no record yet, the empty object leaves account and amount undefined, so both
   * boxes are there from the start and fill in later.
   */
  protected readonly boxes = computed((): RecordBox<'withdrawal' | 'details'>[] => {
    const { ownAccount, amount } = this.confirmation.record() ?? {};
    return [
      { title: 'private.atm_withdrawal.from', step: 'withdrawal', account: ownAccount },
      { title: 'private.atm_withdrawal.details', step: 'details', rows: [['private.atm_withdrawal.total_amount', amount]] },
    ];
  });
}
