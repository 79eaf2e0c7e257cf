import { Component, computed, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { cashAdvanceBoxes } from '../cash-advance-boxes';

@Component({
  selector: 'ravo-cc-cash-advance-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.cash_advance.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class CashAdvanceConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #advance = this.#cards.cardCashAdvanceResponse.value ?? undefined;

  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#advance,
    read: (id) => this.#cards.getCashAdvanceById(id),
    send: (advance, state) => this.#cards.patchCashAdvanceById(state, advance),
    done: 'summary',
    exits: {
      back: { cancels: 'first', event: 'back', clear: () => (this.#cards.previousCardCashAdvanceResponse = this.#advance) },
      cancel: { cancels: 'first', event: 'finish', clear: () => this.#cards.reset() },
    },
  });
  protected readonly boxes = computed(() => cashAdvanceBoxes(this.confirmation.record()));
}
