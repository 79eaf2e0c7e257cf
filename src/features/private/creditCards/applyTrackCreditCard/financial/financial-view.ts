import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FinancialInformationComponent } from '@shared/cards/lending/financial-information';
import { StepPageComponent } from '@shared/page/step-page';

@Component({
  selector: 'ravo-cc-apply-track-card-financial-view',
  imports: [FinancialInformationComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.credit_cards.apply_track_card.title"
      stepTitle="private.credit_cards.apply_track_card.financial_information"
      [steps]="4"
      (back)="activeFlow.sendEvent({ name: wayBack })"
    >
      <ravo-financial-information
        (goToExpensesStepEvent)="activeFlow.sendEvent({ name: $event })"
        (goToNextStepEvent)="activeFlow.sendEvent({ name: 'selectAccount' })"
      />
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardFinancialViewComponent {
  protected readonly activeFlow = inject(FlowFacade);
  /** A tracking screen that was skipped would lead straight here again. */
  protected readonly wayBack = inject(CreditCardsFacade).pendingTrackedLength ? 'finish' : 'back';
}
