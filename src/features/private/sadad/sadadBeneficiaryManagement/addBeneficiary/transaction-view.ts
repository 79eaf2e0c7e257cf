/*
 * Collects the short name and the id of a new beneficiary and posts them as an addition still to
 * be confirmed. The facade is the memory between this page and the confirmation: the form takes
 * its defaults from the addition held there. Proceeding validates, posts and only then moves on,
 * while going back empties the facade first.
 */
import { Component, inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { worded } from '@shared/fields/field-texts';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { shortNameField } from '../short-name-field';
import { heldAddition } from './addition';

/** Begins with the last addition, for a customer who comes back from confirming it. */
class SadadAddBeneficiaryForm extends ZuiFormModel {
  /**
   * Has to stand above the fields, as initialisers run from top to bottom and both defaults read
   * it. inject() works here because the component creates the form in one of its own fields.
   */
  readonly #before = heldAddition(inject(MoiFacade));

  readonly shortName = shortNameField(this.#before?.nickname);
  /**
   * Only digits are accepted, yet the id is handled as text, so '0012' isn't turned into 12.
   */
  readonly beneficiaryId = new ZuiTextFieldModel({
    ...worded({
      label: 'private.sadad.beneficiary_management.beneficiary_id_label',
      placeholder: 'private.sadad.beneficiary_management.beneficiary_id_placeholder',
    }),
    defaultValue: this.#before?.subscription,
    validators: [ZuiValidators.required, ZuiValidators.onlyNumbers],
  });

  constructor() {
    super();
    this.init();
  }
}

@Component({
  selector: 'ravo-sadad-add-beneficiary-transaction-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.sadad.beneficiary_management.title" (back)="back()">
      <ravo-title>{{ 'private.sadad.beneficiary_management.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-text-field [model]="form.shortName" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.beneficiaryId" />
        <ravo-page-foot>
          <zui-button
            id="proceedAddNewBeneficiarySadad"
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
export class SadadAddBeneficiaryTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #moi = inject(MoiFacade);

  protected readonly form = new SadadAddBeneficiaryForm();

  /**
   * Serves the form's submit as well as the button, so both go through the same check.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    const { shortName, beneficiaryId } = this.form.getValues();
    // The event waits for the post because the confirm page reads the held addition as it is
    // built; sent earlier, it would find none, or the one from before.
    this.#activeFlow.sendEventAfter(this.#moi.postAddMoiBeneficiary(shortName ?? '', beneficiaryId ?? ''), { name: 'confirm' });
  }

  protected back(): void {
    // Without this, the next visit would fill the form with the addition that was just abandoned.
    this.#moi.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
