/*
 * Lets the customer edit personal, work and tax answers and decides where the flow goes from here.
 * The constructor asks for the lists and then builds the form on them. From there addCountry leads
 * to a side step with unfinished answers kept, while proceed demands valid ones and asks for the
 * risk result before it sends an event.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { CountryListComponent } from './country-list';
import { MyInformationPersonalInfoFormModel } from './personal-info-form';

/** Who the customer is, and where they pay tax. */
@Component({
  selector: 'ravo-settings-my-information-edit-personal-info-view',
  imports: [
    CountryListComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './personal-info-view.html',
})
export class SettingsMyInformationPersonalInfoViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #notices = inject(Notices);

  protected readonly customers = inject(CustomersFacade);
  /**
   * requireSync makes toSignal throw unless the source emits on subscription. In return the signal
   * is never undefined before a first value, and proceed can read the length without a guard.
   */
  protected readonly countries = toSignal(this.customers.selectedCountries$, { requireSync: true });
  protected readonly form: MyInformationPersonalInfoFormModel;

  constructor() {
    const common = inject(CommonFacade);
    // Taken from the loaded record, not from the draft. If the record or its status is missing,
    // the occupations are loaded without a status.
    const status = this.customers.kycCustomerDataResponse.value?.educationAndWork?.employerStatus;
    common.loadResidences();
    common.loadMaritalStatus();
    common.loadAcademicQualificationsResponse();
    if (status) common.loadOccupationsByEmpStatus(status);
    else common.loadOccupations();
    // After the loads, which empty the lists of an earlier question.
    this.form = new MyInformationPersonalInfoFormModel();
  }

  /**
   * Writes without a check, so half-filled answers survive the detour to the country page.
   */
  protected addCountry(): void {
    this.form.writeDraft();
    this.#activeFlow.sendEvent({ name: 'addCountry' });
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    // check() knows just the form's own fields, and the countries aren't among them. A tax
    // resident without a country is stopped here, before the draft is written or an event is sent.
    if (this.form.isTaxResident && !this.countries().length) return this.#askForCountry();
    this.form.writeDraft();
    // The event waits for the risk answer: a true one gives 'highRiskError', otherwise it is
    // 'confirm'. The draft has been written by then in both cases.
    this.#activeFlow.sendEventAfter(this.customers.loadIsPEPAndHighRiskCustomer(), (isHighRisk) => ({
      name: isHighRisk ? 'highRiskError' : 'confirm',
    }));
  }

  #askForCountry(): void {
    this.#notices.hidePassing();
    this.#notices.danger({ title: 'common.error', description: 'private.settings.my_information.countries.no_countries_error' });
  }
}
