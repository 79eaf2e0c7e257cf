/*
 * Shows the form for a beneficiary abroad and takes it to the confirmation. The form finds the
 * bank and the remitter; this view decides when it may be sent. Submitting asks for missing data
 * until the remitter is known, and after that validates, builds the request and hands it to the
 * flow together with the next event.
 */
import { Component, inject } from '@angular/core';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { LookingUpComponent } from '@shared/display/looking-up';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { BeneficiariesInternationalAddForm } from './add-form';

/** Somebody abroad: their bank, their account and address, and the customer as the remitter. */
@Component({
  selector: 'ravo-beneficiries-international-add-beneficiary',
  imports: [
    LookingUpComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './add-view.html',
  styles: `
    section {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--zui-space-4);

      > * {
        margin-block: 0;
      }
    }
    section + section {
      margin-block-start: var(--zui-space-6);
    }
  `,
})
export class BeneficiariesInternationalAddBeneficiaryComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #beneficiaries = inject(BeneficiariesInternationalFacade);

  /**
   * Built in a field initializer because the form injects its own services, which works only while
   * the component is being created.
   */
  protected readonly form = new BeneficiariesInternationalAddForm();

  /**
   * Has two uses. While the remitter block is closed it only repeats the look-ups that are
   * missing, and nothing is sent. Once it is open, the fields are checked and the request is
   * posted.
   */
  protected proceed(): void {
    // Enter gets here before there is a button.
    if (!this.form.canShowRemitterDetails()) return this.form.checkTypeBank();
    if (!this.form.check()) return;
    const body = this.form.createAddBeneficiaryModel();
    // The flow gets the call and the event together, so the step to the confirmation is tied to
    // the post and isn't sent on its own.
    this.#activeFlow.sendEventAfter(this.#beneficiaries.postAddBeneficiaryInternational({ body }), { name: 'beneficiaryAddConfirm' });
  }

  protected back(): void {
    this.#activeFlow.sendEvent({ name: 'finish' });
  }
}
