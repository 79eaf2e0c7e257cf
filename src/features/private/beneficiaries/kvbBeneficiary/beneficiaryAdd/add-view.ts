/*
 * Collects the account number and short name of a new beneficiary and posts them. The form starts
 * from the values that the local form has handed over through BeneficiariesLocalFacade, or else
 * from the beneficiary in the last add response, so the entries are there again when the customer
 * comes back from the confirm step. Proceeding checks the form, posts the beneficiary and moves
 * the flow on to that step.
 */
import { Component, inject } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { BeneficiariesKvbFacade, BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ACCOUNT_NUMBER, SHORT_NAME, textField, textsOf } from '@shared/beneficiaries/beneficiary-fields';
import { notOnlyWhitespaces } from '@shared/fields/validators/app-validators';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

class BeneficiariesKvbAddForm extends ZuiFormModel {
  readonly accountNumber = textField('private.transfers.kvb.account_number', ACCOUNT_NUMBER);
  readonly shortName = textField('private.transfers.kvb.short_name', [...SHORT_NAME, notOnlyWhitespaces]);

  constructor() {
    super();
    // Has to run here and not in the base constructor, since the two fields exist only once
    // super() has returned.
    this.init();
  }
}

/** The account of somebody at this bank, which knows their name. */
@Component({
  selector: 'ravo-beneficiaries-kvb-add-beneficiary',
  imports: [PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent, ZuiFormComponent, ZuiTextFieldComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.add_beneficiary_title" (back)="back()">
      <zui-form (submit)="proceed()">
        <zui-text-field class="zui-form-field--ltr" [model]="form.accountNumber" />
        <zui-text-field [model]="form.shortName" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class BeneficiariesKvbAddBeneficiaryComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #beneficiaries = inject(BeneficiariesKvbFacade);
  readonly #local = inject(BeneficiariesLocalFacade);

  protected readonly form = new BeneficiariesKvbAddForm();

  constructor() {
    const sent = this.#beneficiaries.beneficaryAddResponse.value?.newBeneficiary;
    // A hand-over is taken whole and wins over the last response. The two sources aren't mixed: if
    // the hand-over has no short name, the one from the response isn't used in its place.
    const { accountNumber, shortName } = this.#local.savedKVBDataFromLocal ?? {
      accountNumber: sent?.account?.number,
      shortName: sent?.nickName,
    };
    this.form.setValues({ accountNumber, shortName });
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    const { accountNumber, shortName } = textsOf(this.form, 'accountNumber', 'shortName');
    // The form asks for one name, so it goes out both as name and as nickname.
    const beneficiary = new Beneficiary({ account: new Account({ number: accountNumber }), name: shortName, nickName: shortName });
    this.#activeFlow.sendEventAfter(this.#beneficiaries.postAddBeneficiaryKvb(beneficiary), () => {
      // With the hand-over gone, a form that is built again on the way back from the confirm step
      // starts from the add response and not from the older values.
      this.#local.savedKVBDataFromLocal = null;
      return { name: 'beneficiaryAddConfirm' };
    });
  }

  protected back(): void {
    this.#beneficiaries.reset();
    this.#activeFlow.sendEvent({ name: 'finish' });
  }
}
