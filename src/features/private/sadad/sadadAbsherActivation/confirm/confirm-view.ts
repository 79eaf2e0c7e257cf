/*
 * Has the customer confirm the Absher activation that the main page created. Confirming sends the
 * activation with its new state, asks for it to be read again and goes on to the summary. The back
 * button cancels the activation before leaving, while editing the box returns to the main step
 * without cancelling.
 */
import { Component, inject } from '@angular/core';
import { AbsherFacade } from '@domains/bills/facades/absher-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { absherBoxes } from '../absher-boxes';

@Component({
  selector: 'ravo-sadad-absher-activation-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.absher_activation.title" (back)="confirmation.leave('cancel')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SadadAbsherActivationConfirmViewComponent {
  readonly #absher = inject(AbsherFacade);
  readonly #held = this.#absher.absherActivationTransactionResponse;

  protected readonly boxes = absherBoxes();
  protected readonly confirmation = confirmation({
    transaction: this.#held.value,
    code: 'none',
    // The held activation is looked up at the moment of sending and wins over the one this page
    // began with, because the main page asks for a reload on its way here and the facade may hold
    // a newer one by now.
    send: (created, state) => this.#absher.updateAbsherActivation(withState(this.#held.value ?? created, state)),
    done: () => {
      // The summary reads the same held activation, so this refreshes what it shows; the move
      // there doesn't wait for the answer.
      this.#absher.loadAbsherActivationById();
      return 'summary';
    },
    exits: { cancel: { cancels: 'first', event: 'back' }, main: 'main' },
  });
}
