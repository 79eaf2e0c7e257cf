/*
 * Lets the customer check an instalment program and confirm it. The confirmation starts from the
 * program in the facade's response, reads it by id and sends it with its state, while its record
 * feeds the boxes on the page.
 */
import { Component, computed, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { TranslateService } from '@framework/i18n/translate-service';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { installmentBoxes } from '../installment-boxes';

@Component({
  selector: 'ravo-cc-installment-options-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.installment_options.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class InstallmentOptionsConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #texts = inject(TranslateService);

  /**
   * The response's value is read once, as the view is created, so it has to be there before the
   * flow enters this step. Both exits cancel in the same way but send different events, 'back' and
   * 'cancel'.
   */
  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#cards.installmentProgramsResponse.value,
    read: (id) => this.#cards.loadInstallmentProgramsById(id),
    // The facade takes one argument here, so withState first joins the program and the state.
    send: (program, state) => this.#cards.updateInstallmentProgramsById(withState(program, state)),
    done: 'summary',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
  /**
   * Follows the confirmation's record; the card is taken from the facade each time the boxes are
   * computed.
   */
  protected readonly boxes = computed(() => installmentBoxes(this.confirmation.record(), this.#cards.selectedCard, this.#texts));
}
