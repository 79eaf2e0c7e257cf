/*
 * Lists example components as titled panels and leaves their display to the shared panels
 * component. The page has no logic of its own: the template passes one constant list down.
 */
import { Component } from '@angular/core';
import { BeneficiaryAccountCardComponentExampleViewComponent } from '../examples/beneficiary-account-card-example';
import { CardExampleComponent } from '../examples/card-example';
import { CreditCardComponentExampleViewComponent } from '../examples/credit-card-example';
import { FormFieldsExampleComponent } from '../examples/form-fields-example';
import { TitleExampleComponent } from '../examples/title-example';
import { type Panel, PlaygroundPanelsComponent } from '../panel/panels';

@Component({
  selector: 'ravo-app-components-angular-view',
  imports: [PlaygroundPanelsComponent],
  template: '<playground-panels class="c-playground-content" [panels]="panels" />',
})
export class ComponentsAngularViewComponent {
  /**
   * Entries hold the component class, not an instance, so creating it is left to the panels
   * component. Adding an example takes an import and an entry here; the template stays as it is.
   */
  protected readonly panels: readonly Panel[] = [
    { title: 'Beneficiaries Component', example: BeneficiaryAccountCardComponentExampleViewComponent },
    { title: 'Card Components', example: CardExampleComponent },
    { title: 'Card (Credit / Debit / Others) Components', example: CreditCardComponentExampleViewComponent },
    { title: 'Form Fields Component', example: FormFieldsExampleComponent },
    { title: 'Titles Component', example: TitleExampleComponent },
  ];
}
