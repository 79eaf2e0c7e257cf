/*
 * Shows the purpose form and closes the step with a 'confirm' event. Two conditions from the form
 * shape the page: isPolitical() bars the page and brings in a branch note that is scrolled into
 * view, and the disability box reveals its text field. The remaining inputs are bound to the
 * form's models and need no code here. proceed() checks the form, writes the draft and then sends
 * the event, in that order.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { SelectComponent } from '@shared/fields/select/select';
import { ScrollIntoViewDirective } from '@shared/page/scroll-into-view';
import { BranchNoteComponent } from './branch-note';
import { FormPageComponent } from './form-page';
import { PurposeDetailsFormModel } from './purpose-form';

/** What the account is for, and the applicant's declarations. A politically identified person has to come to a branch. */
@Component({
  selector: 'ravo-onboarding-purpose-details-view',
  imports: [
    BranchNoteComponent,
    FormPageComponent,
    GenericWrapperComponent,
    ScrollIntoViewDirective,
    SelectComponent,
    TranslatePipe,
    ZuiCheckboxFieldComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-onboarding-form-page
      heading="public.onboarding.purpose_details.title"
      action="public.onboarding.purpose_details.create_credentials"
      [isBarred]="form.isPolitical()"
      (proceed)="proceed()"
    >
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.purpose_details.purpose' | translate">
        <ravo-select [model]="form.accountOpeningReason" />
        @for (total of [form.totalExpectedMonthlyCashDeposits, form.totalExpectedMonthlyCashWithdrawals]; track total.id) {
          <ravo-select [model]="total" [headerTitle]="total.label" />
        }
      </ravo-generic-wrapper>
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.purpose_details.miscellaneous_questions' | translate">
        <zui-checkbox-field [model]="form.politicallyIdentifiedPerson" />
        <zui-checkbox-field [model]="form.relativeOfAPoliticallyIdentifiedPerson" />
        @if (form.isPolitical()) {
          <ravo-branch-note ravoScrollIntoView reason="public.onboarding.purpose_details.pep_info" />
        }
        <zui-checkbox-field [model]="form.theRealBeneficiaryOfTheAccount" />
        <zui-checkbox-field [model]="form.personWithDisability" />
        @if (form.personWithDisability.value) {
          <zui-text-field [model]="form.typeOfDisability" />
        }
        <zui-checkbox-field [model]="form.allowedToReceivePromotions" />
      </ravo-generic-wrapper>
    </ravo-onboarding-form-page>
  `,
  styles: 'ravo-branch-note { margin-block: var(--zui-space-3); }',
})
export class OnboardingPurposeDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  /**
   * Lives as long as this view. What has to outlast the page leaves the form through writeDraft().
   */
  protected readonly form = new PurposeDetailsFormModel();

  protected proceed(): void {
    // On a failed check the draft keeps its earlier content and hasDeclared isn't touched.
    if (!this.form.check()) return;
    this.form.writeDraft();
    // Sent directly, because this step has no request to wait for, unlike the occupation and
    // personal pages, which use sendEventAfter(). The draft has to be written by now, since the
    // event can lead away from this page.
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
