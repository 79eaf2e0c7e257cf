/*
 * Registers the customer for emergency cash through the shared confirmation. Opening the page
 * creates a registration, and its id is then used to complete or to change it. Success leads to
 * the flow's summary, while the back button takes the 'cancel' exit and resets the facade.
 */
import { Component, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { EmergencyCashRegistration } from '@domains/accounts/models/emergency-cash';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { StepPageComponent } from '@shared/page/step-page';
import { AtmGreetingComponent } from '../greeting';

/** Creates the registration on opening; the customer only confirms it. */
@Component({
  selector: 'ravo-atm-withdrawal-register-view',
  imports: [AtmGreetingComponent, ConfirmationComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.registration_title" (back)="confirmation.leave('cancel')">
      <ravo-atm-greeting note="private.atm_withdrawal.registration_note" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AtmWithdrawalRegisterViewComponent {
  readonly #cash = inject(AtmWithdrawalFacade);

  /**
   * The exit is called 'cancel' here but sends 'back', because that is the event the register flow
   * knows for leaving its main step.
   */
  protected readonly confirmation = confirmation<EmergencyCashRegistration, 'cancel'>({
    transaction: () =>
      this.#cash.registerUser({ body: new EmergencyCashRegistration({ alreadyExecuted: false, type: 'EMERGENCY_CASH_REGISTRATION' }) }),
    // SUCCESS loads the new registration by its id, and any other state is written to the existing
    // one with a patch.
    send: ({ id }, state) => (state === 'SUCCESS' ? this.#cash.loadNewRegistration(id) : this.#cash.patchRegistration(state, id)),
    done: 'summary',
    exits: { cancel: { cancels: 'first', event: 'back', clear: () => this.#cash.reset() } },
  });
}
