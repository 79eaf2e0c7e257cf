/*
 * Collects the address, birthplace and phone number that belong to an applicant's home country.
 * The form builds its fields from the onboarding draft, and the component renders the country as a
 * searchable select and the text fields in a loop. Proceeding runs check, write and event in that
 * order, so that the draft is up to date before the flow moves on.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { SelectComponent } from '@shared/fields/select/select';
import { atMost } from '@shared/fields/validators/app-validators';
import { ApplicationForm, digits } from './application-form';
import { FormPageComponent } from './form-page';

/** Elsewhere such a number may be longer, so the field says that it has no room for it. */
const uncut = (length: number) => [ZuiValidators.minLength(length), atMost(length), ZuiValidators.onlyNumbers];

class HomeCountryForm extends ApplicationForm {
  /**
   * Has to stand above `homeCountry`, since fields are initialised from top to bottom and the
   * select takes this list as its source. It depends on no other choice, so it passes no `of`
   * option.
   */
  readonly #countries = this.list(this.common.countriesPublicResponse, () => this.common.loadCountriesPublic());

  readonly homeCountry = this.select('homeCountry', 'home_country.labels.country', this.#countries);
  readonly homeCountryCity = this.text('homeCountryCity', 'personal_information.labels.city');
  readonly homeCountryStreetName = this.text('homeCountryStreetName', 'personal_information.labels.street_name');
  readonly placeOfBirth = this.text('placeOfBirth', 'personal_information.labels.place_of_birth');
  /**
   * Both bounds are 5, so only a code of exactly five digits passes: 1234 is too short and 123456
   * too long.
   */
  readonly homeCountryPostalCode = this.text('homeCountryPostalCode', 'personal_information.labels.postal_code', uncut(5));
  readonly homeCountryPOBox = this.text('homeCountryPOBox', 'home_country.labels.po_box', uncut(5));
  readonly homeCountryUnitNumber = this.text('homeCountryUnitNumber', 'home_country.labels.home_unit_number', uncut(4));
  /**
   * Takes 7 to 15 digits. A new text field belongs above `textFields`, which gathers the
   * instance's fields at that moment and would miss a later one.
   */
  readonly homeCountryPhoneNumber = this.text('homeCountryPhoneNumber', 'home_country.labels.contact_number_in_home', digits(7, 15));

  /** In the order above. */
  readonly textFields: ZuiTextFieldModel[] = Object.values(this).filter((field) => field instanceof ZuiTextFieldModel);

  constructor() {
    super();
    this.init();
  }
}

/** Where an applicant who isn't a Saudi comes from. */
@Component({
  selector: 'ravo-onboarding-home-country-details-view',
  imports: [FormPageComponent, GenericWrapperComponent, SelectComponent, TranslatePipe, ZuiTextFieldComponent],
  template: `
    <ravo-onboarding-form-page heading="public.onboarding.home_country.title" (proceed)="proceed()">
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.home_country.home_country_information' | translate">
        <ravo-select showSearch [model]="form.homeCountry" [headerTitle]="form.homeCountry.label" />
        @for (field of form.textFields; track field.id) {
          <zui-text-field [model]="field" />
        }
      </ravo-generic-wrapper>
    </ravo-onboarding-form-page>
  `,
})
export class OnboardingHomeCountryDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly form = new HomeCountryForm();

  protected proceed(): void {
    // On false the draft keeps its earlier values and the flow stays where it is.
    if (!this.form.check()) return;
    this.form.writeDraft();
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
