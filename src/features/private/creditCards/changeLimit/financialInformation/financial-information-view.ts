import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FinancialInformationComponent } from '@shared/cards/lending/financial-information';
import { StepPageComponent } from '@shared/page/step-page';

@Component({
  selector: 'ravo-cc-change-limit-financial-information-view',
  imports: [FinancialInformationComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.credit_cards.change_limit.title"
      stepTitle="private.credit_cards.change_limit.financial_information"
      [steps]="2"
    >
      <ravo-financial-information
        getDataFromEndpoint
        (goToExpensesStepEvent)="activeFlow.sendEvent({ name: $event })"
        (goToNextStepEvent)="activeFlow.sendEvent({ name: 'details' })"
      />
    </ravo-step-page>
  `,
})
export class ChangeLimitFinancialInformationViewComponent {
  protected readonly activeFlow = inject(FlowFacade);
}
