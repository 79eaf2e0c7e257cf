/*
 * Shows the activation that the form has created and lets the customer confirm it. The activation
 * comes from the facade, and its card id picks the full card out of the loaded list. After the
 * confirmation the card is put into selectedCard with its new status, and the summary step reads
 * it from there.
 */
import { Component, computed, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CardActivate } from '@domains/cards/models/credit-cards';
import { copyOf } from '@framework/models/copy-of';
import { creditCardsOf } from '@shared/cards/card-choices';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';

@Component({
  selector: 'ravo-cc-activate-card-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.activate.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class ActivateCardConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  /**
   * Read once, when the view is created, so the activation has to be in the facade before the flow
   * opens this step.
   */
  readonly #activation = this.#cards.cardActivation;
  readonly #all = creditCardsOf(this.#cards.cards.value$);
  /**
   * Undefined until the list is there, or if the card isn't on it; the card box is then left out.
   */
  readonly #card = computed(() => this.#all()?.find(({ id }) => id === this.#activation?.card?.id));

  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#activation,
    // The facade takes the state first and the activation second, the other way round from send.
    send: (activation, state) => this.#cards.patchActivationsById(state, activation),
    done: ({ card }) => {
      // The list was loaded before the activation, so its status is out of date.
      const listed = this.#card();
      // Must be set before 'summary' is returned, as the summary reads it once on creation. The
      // copy leaves the listed card as it is. If the card isn't listed, selectedCard becomes
      // undefined.
      this.#cards.selectedCard = listed && copyOf(listed, { statusDescription: card?.statusDescription });
      return 'summary';
    },
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'back' } },
  });
  /**
   * The month already counts from 1 here, as the form has converted it, and it is shown without a
   * leading zero: month 5 and year 2030 give 5/2030.
   */
  protected readonly boxes = computed((): readonly RecordBox<'back'>[] => {
    const card = this.#card();
    const { expMonth = '', expYear = '' } = this.#activation ?? new CardActivate();
    return [
      ...(card ? [{ title: 'private.credit_cards.activate.card', step: 'back', card } as const] : []),
      { title: 'common.details', step: 'back', rows: [['private.credit_cards.activate.expiry_date', `${expMonth}/${expYear}`]] },
    ];
  });
}
