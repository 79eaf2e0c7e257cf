/*
 * Takes the details of a new mobile number for the operator held in `SadadFacade` and posts them
 * as an addition that is not executed yet. The form model checks the input and supplies the bill,
 * and the answer is stored in `addMobileToRechargeInfo`, where the confirmation and summary steps
 * read it. The flow event is handed over together with the request, so the move to the next step
 * depends on its result.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { AddMobileToRecharge } from '@domains/bills/models/bill-payments';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { tap } from 'rxjs';
import { paymentTypesOf } from '../operators';
import { SadadMobileRechargeAddMobileFormModel } from './add-mobile-form';

const ADD_MOBILE_TRANSACTION_TYPE = 'ADD_NEW_MOBILE';
/** For every operator. */
const ADD_MOBILE_MFA_TYPE = 'ADDSAWA';

/** A new number of the chosen operator. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-add-mobile-view',
  imports: [
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page
      title="private.sadad.mobile_recharge.mobile_recharge"
      stepTitle="private.sadad.mobile_recharge.add_mobile"
      stepTitleStyle="colon"
      [steps]="1"
    >
      <zui-form (submit)="confirm()">
        @if (hasPaymentTypes) {
          <zui-text-field class="zui-form-field--read-only" [model]="form.billerName" />
          <ravo-select [model]="form.billPaymentType" />
        }
        <zui-text-field class="zui-form-field--ltr" [model]="form.mobileNumber" />
        <zui-text-field [model]="form.fullName" />
        <zui-text-field [model]="form.shortName" />
        <ravo-page-foot>
          <zui-button
            id="sadadMobileRechargeAddMobileConfirm"
            type="full"
            typeStyle="secondary"
            [text]="'private.sadad.mobile_recharge.add_mobile' | translate"
            (execute)="confirm()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SadadMobileRechargeAddMobileViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);

  protected readonly form = new SadadMobileRechargeAddMobileFormModel();
  /**
   * Read once, when the view is built. An empty list counts as true: MOBILY without a payment type
   * list gives `[]` and shows the two extra fields, while SAWA without one gives undefined and
   * hides them.
   */
  protected readonly hasPaymentTypes = !!paymentTypesOf(this.#sadad);

  /**
   * Reached from the submit of the form as well as from the button. A failed check ends it before
   * anything is posted.
   */
  protected confirm(): void {
    if (!this.form.check()) return;
    const bill = this.form.getBillDetail();
    const body = new AddMobileToRecharge({ alreadyExecuted: false, bill, type: ADD_MOBILE_TRANSACTION_TYPE, mfatype: ADD_MOBILE_MFA_TYPE });
    // The answer must be in the facade before the next step opens, because the confirmation view
    // reads it while its fields are set up. That is why `tap` sits in the pipeline itself.
    const created = this.#sadad.postMobilityAdd({ body }).pipe(tap((addition) => (this.#sadad.addMobileToRechargeInfo = addition)));
    // Nothing in this method subscribes to `created`; the flow facade gets it with the event. The
    // name has to match a key of `addMobileProcess` in the routes.
    this.#activeFlow.sendEventAfter(created, { name: 'addMobileConfirm' });
  }
}
