/*
 * Shows the form for a beneficiary at another bank and decides where it leads. Leaving the account
 * number field starts the form's bank look-up, whose progress and failure show next to the field.
 * If the answer has addKvbBeneficiary set, Proceed is disabled and a second button takes the typed
 * values over to the kvb flow. Otherwise Proceed posts the beneficiary, and the flow goes on to
 * the confirm step.
 */
import { Component, computed, inject } from '@angular/core';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { LookingUpComponent } from '@shared/display/looking-up';
import { TitleComponent } from '@shared/display/title';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, switchMap } from 'rxjs';
import { BeneficiariesLocalAddForm } from './add-form';

/** The IBAN and names of somebody at another bank. An IBAN of this bank goes on to the form for those. */
@Component({
  selector: 'ravo-beneficiaries-local-add-beneficiary',
  imports: [
    LookingUpComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.local.beneficiary_add_title" (back)="back()">
      <ravo-title>{{ 'private.transfers.local.beneficiary_details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-text-field class="zui-form-field--ltr" forceUppercase [model]="form.accountNumber" (blurEvent)="form.bankInfo.ask()"
          ><ng-template #afterInside>
            @if (form.bankInfo.pending()) {
              <ravo-looking-up />
            }</ng-template
        ></zui-text-field>
        <ravo-not-loaded [of]="form.bankInfo" />
        <zui-text-field [model]="form.shortName" />
        <zui-text-field [model]="form.fullName" />
        <zui-text-field class="zui-form-field--read-only" [model]="form.bank" />
        <ravo-page-foot>
          @if (isOfThisBank()) {
            <zui-button
              id="addBeneficiaryKVBProceed"
              type="full"
              typeStyle="secondary"
              [text]="'private.beneficiaries.local.add_kvb_beneficiary' | translate"
              (execute)="goToAddBeneficiary()"
            />
          }
          <zui-button
            id="addBeneficiaryLocalProceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="isOfThisBank()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class BeneficiariesLocalAddBeneficiaryComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #beneficiaries = inject(BeneficiariesLocalFacade);

  protected readonly form = new BeneficiariesLocalAddForm();
  /**
   * False as long as there is no answer, so the Proceed button can be pressed before the bank is
   * known. That is why proceed() tests this again after the look-up.
   */
  protected readonly isOfThisBank = computed(() => !!this.form.bankInfo.answer()?.addKvbBeneficiary);

  /**
   * Works in two stages, because the beneficiary can't be built without the bank code from the
   * look-up. The form is checked at once, then the answer is awaited, and only then are the texts
   * read and posted. If the answer shows an IBAN of this bank, or the second check fails, the
   * filter holds it back and nothing is posted.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    const created = this.form.bankInfo.whenAnswered().pipe(
      // The names may have changed while the look-up was under way.
      filter(() => !this.isOfThisBank() && this.form.check()),
      switchMap((info) => this.#beneficiaries.postAddBeneficiaryLocal(this.form.newBeneficiary(info))),
    );
    this.#activeFlow.sendEventAfter(created, { name: 'beneficiaryAddConfirm' });
  }

  /**
   * The values are saved before the event is sent, since the kvb form reads them in its
   * constructor. All the form's values go along, but that form takes only the account number and
   * the short name. An unset account number is handed over as an empty string.
   */
  protected goToAddBeneficiary(): void {
    const values = this.form.getValues();
    this.#beneficiaries.savedKVBDataFromLocal = { ...values, accountNumber: values.accountNumber ?? '' };
    this.#activeFlow.sendEvent({ name: 'beneficiaryAdd' });
  }

  /**
   * This step has no 'back' event in the flow table, so the arrow sends 'finish'.
   */
  protected back(): void {
    this.#activeFlow.sendEvent({ name: 'finish' });
  }
}
