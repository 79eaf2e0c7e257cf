/*
 * Takes the amount and the PIN and places the order. A valid form is written to the draft, the
 * order is posted, and the id from the answer is put into the draft before the flow moves on to
 * the confirmation. The submit event of the form and the button both lead to the same method.
 */
import { Component, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { AtmWithdrawalDetailsForm } from './details-form';

/** How much, and the PIN that the ATM will ask for. */
@Component({
  selector: 'ravo-atm-withdrawal-details-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.atm_withdrawal.title" stepTitle="private.atm_withdrawal.details" [step]="2" [steps]="2">
      <zui-form (submit)="proceed()">
        <zui-number-field [model]="form.amount">
          <ng-template #afterInside>{{ 'common.currency_sar' | translate }}</ng-template>
        </zui-number-field>
        <zui-text-field class="number--masked" inputMode="numeric" [model]="form.pin" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class AtmWithdrawalDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cash = inject(AtmWithdrawalFacade);

  /**
   * Has to be created while the component is being constructed, because the form calls inject() in
   * its own fields.
   */
  protected readonly form = new AtmWithdrawalDetailsForm();

  protected proceed(): void {
    // An invalid form stops here, before the draft is touched or anything is sent.
    if (!this.form.check()) return;
    this.form.writeDraft();
    // The event is built from the answer, so 'confirm' can't be sent before the order has its id.
    // AtmWithdrawalFlow maps it to the confirmation step.
    this.#activeFlow.sendEventAfter(this.#cash.postEmergencyCash(), ({ id }) => {
      this.#cash.emergencyCashRequest.overwrite({ id });
      return { name: 'confirm' };
    });
  }
}
