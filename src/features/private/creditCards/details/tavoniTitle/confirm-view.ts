/*
 * Lets the customer check a change of the card's program and confirm it. The confirmation starts
 * from the change that the facade holds, reads it by id and patches it, while its record feeds the
 * boxes and its leave method serves both the back button and the edit links.
 */
import { Component, computed, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { tavoniBoxes } from './tavoni-boxes';

@Component({
  selector: 'ravo-tavoni-title-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.details.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class TavoniTitleConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  /**
   * The transaction is read once, as the view is created, so the facade must hold the change by
   * then. The shared settings are spread first, which lets the keys below them win.
   */
  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#cards.cardChangeTavoni,
    read: (id) => this.#cards.getTavoniById(id),
    // The confirmation gives the change first and the state second; the facade takes them the
    // other way round.
    send: (change, state) => this.#cards.patchTavoniById(state, change),
    afterFailure: 'on',
    done: 'summary',
    exits: { back: { cancels: 'meanwhile', event: 'back' }, cancel: onceCancelled('back') },
  });
  /**
   * Computed, so that the boxes follow the confirmation's record. True adds the row with the old
   * program.
   */
  protected readonly boxes = computed(() => tavoniBoxes(this.confirmation.record(), true));
}
