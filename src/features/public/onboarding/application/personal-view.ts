/*
 * Shows the personal details form in three groups and chooses the page that follows. The address
 * group starts folded, and its state is a signal bound both ways, so the applicant and proceed()
 * can both change it. After a passed check proceed() writes the draft, and the next event is tied
 * to the result of validateIqamaMobile().
 */
import { Component, inject, signal } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { SelectComponent } from '@shared/fields/select/select';
import { FormPageComponent } from './form-page';
import { PersonalInformationForm } from './personal-form';

/** Birthplace and education, somebody to contact, and what the national address lacks. */
@Component({
  selector: 'ravo-onboarding-personal-details-view',
  imports: [FormPageComponent, GenericWrapperComponent, SelectComponent, TranslatePipe, ZuiTextFieldComponent],
  template: `
    <ravo-onboarding-form-page heading="public.onboarding.get_started" (proceed)="proceed()">
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.personal_information.title' | translate">
        <zui-text-field [model]="form.placeOfBirth" />
        <ravo-select showSearch [model]="form.educationLevel" [headerTitle]="form.educationLevel.label" />
      </ravo-generic-wrapper>
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.personal_information.additional_contact_info' | translate">
        @for (field of form.contact; track field.id) {
          <zui-text-field [model]="field" />
        }
      </ravo-generic-wrapper>
      <ravo-generic-wrapper
        collapsible
        titleSize="l"
        [title]="'public.onboarding.personal_information.address' | translate"
        [(isCollapsed)]="isAddressFolded"
      >
        @for (field of form.address; track field.id) {
          <zui-text-field [replaceArabicNumbers]="field === form.unitNumber" [model]="field" />
        }
      </ravo-generic-wrapper>
    </ravo-onboarding-form-page>
  `,
})
export class OnboardingPersonalDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);

  protected readonly form = new PersonalInformationForm();
  protected readonly isAddressFolded = signal(true);

  protected proceed(): void {
    // Has to come before the check's early return. Otherwise an invalid address field would stop
    // the applicant while its message stays hidden in the folded group. Valid addresses leave the
    // group as it is.
    if (this.form.address.some((field) => !field.getValid())) this.isAddressFolded.set(false);
    if (!this.form.check()) return;
    // Written before validateIqamaMobile() is called, so the draft doesn't depend on how that call
    // ends.
    this.form.writeDraft();
    // A Saudi applicant skips the home country page: isSaudi true gives 'occupationDetails', false
    // gives 'homeCountryDetails'.
    const name = this.#onboarding.isSaudi ? 'occupationDetails' : 'homeCountryDetails';
    this.#activeFlow.sendEventAfter(this.#onboarding.validateIqamaMobile(), { name });
  }
}
