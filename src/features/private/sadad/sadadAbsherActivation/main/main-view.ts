/*
 * Loads the customer's Absher details, shows them in locked fields and creates the activation from
 * them on proceeding. The inquiry's answer feeds both the form and the request, so the form is
 * there for display alone. The flow moves on to 'confirm' after the activation has been created.
 */
import { Component, inject } from '@angular/core';
import { AbsherFacade } from '@domains/bills/facades/absher-facade';
import { AbsherActivationTransaction } from '@domains/bills/models/absher';
import { needs } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { fieldTexts } from '@shared/fields/field-texts';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { switchMap, tap } from 'rxjs';

/**
 * No default value is given, as the details arrive later through setValues().
 */
const readOnly = (label: TextKey, placeholder: TextKey) => new ZuiTextFieldModel({ ...fieldTexts(label, placeholder), disabled: true });

/**
 * The field names have to match the keys that the page passes to setValues() once the details are
 * in.
 */
class SadadAbsherActivationFormModel extends ZuiFormModel {
  readonly idNumber = readOnly(
    'private.sadad.absher_activation.input_id_number',
    'private.sadad.absher_activation.input_id_number_placeholder',
  );
  readonly mobileNumber = readOnly(
    'private.sadad.absher_activation.input_mobile_number',
    'private.sadad.absher_activation.input_mobile_number_placeholder',
  );
  readonly email = readOnly('private.sadad.absher_activation.input_email', 'private.sadad.absher_activation.input_email_placeholder');

  constructor() {
    super();
    // The fields above are assigned only after super() returns, so the base constructor would be
    // too early for this.
    this.init();
  }
}

/** The details with which Absher will be activated. Only the bank can change them. */
@Component({
  selector: 'ravo-sadad-absher-activation-main-view',
  imports: [NotLoadedComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent, ZuiTextFieldComponent],
  template: `
    <ravo-step-page title="private.sadad.absher_activation.title">
      <zui-text-field class="zui-form-field--ltr zui-form-field--read-only" [model]="form.idNumber" />
      <zui-text-field class="zui-form-field--ltr zui-form-field--read-only" [model]="form.mobileNumber" />
      <zui-text-field class="zui-form-field--ltr zui-form-field--read-only" [model]="form.email" />
      <ravo-not-loaded [of]="details" />
      <ravo-page-foot>
        <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceedActivation()" />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class SadadAbsherActivationMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #absher = inject(AbsherFacade);

  protected readonly form = new SadadAbsherActivationFormModel();
  /**
   * One inquiry serves the whole page: it fills the form, tells the not-loaded block how the
   * loading went and supplies proceedActivation() with its data.
   */
  protected readonly details = new Inquiry({
    // A constant, because nothing on the page changes what is asked.
    question: () => true,
    // The activation is made out for an idNumber, so an answer without one is treated as a failure
    // instead of being shown with an empty field.
    request: () => this.#absher.loadAbsherDetails().pipe(needs(({ idNumber }) => idNumber)),
    answered: ({ idNumber, mobileNumber, email }) => this.form.setValues({ idNumber, mobileNumber, email }),
  });

  protected proceedActivation(): void {
    // Starts from the answer and not from the form, so nothing is created before the details are
    // there. switchMap() then posts the activation, and tap() asks for it to be read back only
    // once that has succeeded; a failed creation skips the reload. The reload isn't waited for, so
    // the confirm page can open first and have its boxes updated afterwards.
    const created = this.details.whenAnswered().pipe(
      switchMap(({ idNumber, mobileNumber, email }) =>
        this.#absher.activateAbsher({
          body: new AbsherActivationTransaction({ alreadyExecuted: false, idNumber, mobileNumber, email }),
        }),
      ),
      tap(() => this.#absher.loadAbsherActivationById()),
    );
    // The chain is handed over as a whole, so that 'confirm' follows the creation and that page
    // finds an activation to work with.
    this.#activeFlow.sendEventAfter(created, { name: 'confirm' });
  }
}
