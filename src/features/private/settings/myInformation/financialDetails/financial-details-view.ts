/*
 * Shows the income step of the customer information flow and lets it go on once the answers pass
 * the check. The constructor asks for the lists behind the fields and then builds the form, whose
 * field models the template binds. What is ticked lives in the form: it reaches the multi-select
 * as an observable and changes through form.tick. Submitting the form and pressing the button both
 * run proceed, which writes the draft before it sends the event.
 */
import { Component, inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { MultiSelectComponent } from '@shared/fields/multi-select/multi-select';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { type Observable } from 'rxjs';
import { MyInformationFinancialDetailsFormModel } from './financial-details-form';

/** What the customer lives on. */
@Component({
  selector: 'ravo-settings-my-information-edit-financial-details-view',
  imports: [
    MultiSelectComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information">
      <ravo-title>{{ 'private.settings.my_information.financial_details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <ravo-select showSearch [model]="form.sourceOfMainRevenue" />
        <ravo-select showSearch [model]="form.proofOfMainIncome" />
        <ravo-select showSearch [model]="form.mainRevenueInfo" />
        <ravo-select showSearch [model]="form.paymentMethod" />
        <ravo-multi-select
          showSearch
          [model]="form.additionalIncomeSource"
          [isLoading]="true"
          [selectedItems$]="multiselected$"
          (selectedCheckItems)="form.tick($event)"
        />
        @if (form.showAdditionalInfo()) {
          <ravo-select showSearch [model]="form.additionalIncomeInfo" />
        }
        <ravo-select showSearch [model]="form.sourceOfWealthDetails" />
        <ravo-page-foot>
          <zui-button
            id="confirmFinancialDetails"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SettingsMyInformationFinancialDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly form: MyInformationFinancialDetailsFormModel;
  protected readonly multiselected$: Observable<readonly KeyDescriptionResponse[]>;

  /**
   * The lists are asked for before the form is built, so the fields start on this customer's
   * question and not on the remains of an earlier one.
   */
  constructor() {
    const common = inject(CommonFacade);
    common.loadMonthlyIncomesPrivate();
    common.loadMonthlyIncomesPaymentMethodPublic();
    // The ranges of another occupation would take the held one out of its field.
    common.mainRevenueInfo.clear();
    // The code comes from the draft, not from the loaded record, because the personal information
    // step writes a newly chosen occupation there before this page opens. A draft without
    // educationAndWork gives undefined.
    common.loadMainRevenueInfo(inject(CustomersFacade).kycCustomerDataDraft.educationAndWork?.occupationCode);
    common.loadMonthlyIncomesInfoPrivate();
    common.loadAdditionalIncomes();
    common.loadProofOfMainIncome();
    this.form = new MyInformationFinancialDetailsFormModel();
    // toObservable needs an injection context, which the constructor provides. It emits from an
    // effect, so a tick reaches the multi-select shortly after form.ticked changes and not within
    // the call.
    this.multiselected$ = toObservable(this.form.ticked);
  }

  /**
   * A failed check leaves both draft and flow as they were. The draft is written before the event
   * because 'confirm' takes the customer off this page, to educationWork or homeCountry.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    this.form.writeDraft();
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
