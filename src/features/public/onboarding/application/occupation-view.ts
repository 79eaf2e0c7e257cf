/*
 * Renders the occupation step of an onboarding application and sends the flow on once the entries
 * are accepted. The template binds straight to the fields of one form object, whose values decide
 * which inputs appear: the occupation waits for an employer business, and the three employer
 * fields wait for hasEmployer(). Pressing proceed runs the form's check and then hands the result
 * of its submit() to the flow.
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { SelectComponent } from '@shared/fields/select/select';
import { BranchNoteComponent } from './branch-note';
import { FormPageComponent } from './form-page';
import { OccupationDetailsForm } from './occupation-form';

/** The applicant's work and income. */
@Component({
  selector: 'ravo-onboarding-occupation-details-view',
  imports: [
    BranchNoteComponent,
    FormPageComponent,
    GenericWrapperComponent,
    SelectComponent,
    TranslatePipe,
    ZuiDatepickerFieldComponent,
    ZuiIconComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-onboarding-form-page heading="public.onboarding.occupation_details.title" (proceed)="proceed()">
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.occupation_details.job_information' | translate">
        <ravo-select showSearch [model]="form.employerBusiness" [headerTitle]="form.employerBusiness.label" />
        @if (form.employerBusiness.value) {
          <ravo-select showSearch [model]="form.occupation" [headerTitle]="form.occupation.label" />
        }
        @if (form.hasEmployer()) {
          <zui-text-field [model]="form.employerName" />
          <zui-text-field [model]="form.jobTitle" />
          <zui-datepicker-field inputType="iOS" [model]="form.dateOfJoining">
            <ng-template #afterInside><zui-icon icon="calendar" /></ng-template>
          </zui-datepicker-field>
        }
      </ravo-generic-wrapper>
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.occupation_details.financial_details' | translate">
        <ravo-select showSearch [model]="form.source" [headerTitle]="form.source.label" />
        <ravo-select showSearch [model]="form.monthlyPaymentIncomeMethod" [headerTitle]="form.monthlyPaymentIncomeMethod.label" />
        <ravo-select [model]="form.primaryIncomeAmount" />
      </ravo-generic-wrapper>
      <ravo-branch-note reason="public.onboarding.occupation_details.branch_info" />
    </ravo-onboarding-form-page>
  `,
})
export class OnboardingOccupationDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  /**
   * Field initializers run before the constructor body, so the form already exists when the reset
   * below is called.
   */
  protected readonly form = new OccupationDetailsForm();

  constructor() {
    // Runs once for each creation of the view. A second press of proceed on the same page doesn't
    // repeat it.
    inject(OnboardingFacade).resetCheckHighriskAndBlacklist();
  }

  protected proceed(): void {
    // A failed check ends here: nothing is submitted and no event is sent. After a passed check,
    // 'confirm' is tied to what submit() returns instead of being sent directly.
    if (this.form.check()) this.#activeFlow.sendEventAfter(this.form.submit(), { name: 'confirm' });
  }
}
