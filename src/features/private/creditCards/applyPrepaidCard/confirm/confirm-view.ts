/*
 * Shows the prepaid card application and lets the customer confirm it. The application comes from
 * the facade's last reading, as a signal, and the confirmation can read it again by its id.
 * Success leads to the summary, back to the form, and cancel out of the flow.
 */
import { Component, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type PrepaidCreditCardApplication } from '@domains/cards/models/card-applications';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { prepaidBoxes } from '../prepaid-boxes';

@Component({
  selector: 'ravo-cc-apply-prepaid-card-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.apply_prepaid_card.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class CcApplyPrepaidCardConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  /**
   * Needs #cards, so it has to stand below it. The private method can be called already, since
   * private methods are in place before the first field is initialised. toSignal must run in an
   * injection context, which this initialiser provides.
   */
  protected readonly confirmation = this.#confirmation(toSignal(this.#cards.getPrepaidApplicationByIdResponse.value$));
  protected readonly boxes = prepaidBoxes('common.to', this.#cards);

  /**
   * The transaction is the application as it stands at this moment, null or undefined if nothing
   * has been read yet. The terms go through the signal instead and so follow later readings.
   */
  #confirmation(application: Signal<PrepaidCreditCardApplication | null | undefined>) {
    return confirmation({
      transaction: application(),
      read: (id) => this.#cards.getPrepaidApplicationById(id),
      // The facade takes the state first, so the two arguments change places.
      send: (shown, state) => this.#cards.patchPrepaidApplicationById(state, shown),
      callBack: 'answered',
      block: {
        // The address may come only with the reading.
        get terms() {
          // Evaluated on each access. A plain property would keep the address from the moment the
          // view was created.
          return application()?.termsId?.localizedUrl;
        },
      },
      done: 'summary',
      exits: { back: { cancels: 'meanwhile', event: 'back' }, cancel: { cancels: 'meanwhile', event: 'finish' } },
    });
  }
}
