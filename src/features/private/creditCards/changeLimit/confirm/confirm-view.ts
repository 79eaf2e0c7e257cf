import { Component, computed, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { changeLimitBoxes } from '../change-limit-boxes';

@Component({
  selector: 'ravo-cc-change-limit-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.change_limit.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class ChangeLimitConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #texts = inject(TranslateService);
  readonly #declared = this.#cards.selectedCardLendingProgram;

  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#cards.postChangeLimitResponse.value,
    send: (change, state) => this.#cards.patchChangeLimit(state, change),
    done: 'summary',
    // No way out cancels the transaction.
    exits: {
      back: 'back',
      details: 'details',
      financialInformation: 'financialInformation',
      cancel: { event: 'finish', clear: () => this.#cards.reset() },
    },
  });
  protected readonly boxes = computed(() =>
    changeLimitBoxes(this.confirmation.record(), this.#cards.selectedCard, this.#declared, this.#texts),
  );
}
