/*
 * Lets the customer change the nickname of the beneficiary selected in `BeneficiariesFacade`. The
 * form starts from the present nickname, and saving posts the new one and hands over the event
 * that leads back. The selection has to be stored before the page is created, since the form reads
 * it only then.
 */
import { Component, inject } from '@angular/core';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SHORT_NAME } from '@shared/beneficiaries/beneficiary-fields';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

/**
 * Its fields call `inject`, so it can be created only in an injection context, such as a field
 * initialiser of the component below.
 */
class BeneficiaryNicknameForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  /**
   * Label and placeholder are streams of translated text, while the default is a plain value read
   * once. With no selection or no nickname the field starts undefined, and `SHORT_NAME` decides
   * what may be entered.
   */
  readonly textField = new ZuiTextFieldModel({
    label: this.#texts.stream('private.transfers.beneficiary_management.nickname'),
    placeholder: this.#texts.stream('private.transfers.beneficiary_management.input_nickname'),
    defaultValue: inject(BeneficiariesFacade).selectedBeneficiary?.nickName,
    validators: SHORT_NAME,
  });

  /**
   * The text field is set after `super()` returns and before `init()`, so the base class finds it
   * in place.
   */
  constructor() {
    super();
    this.init();
  }
}

/** The chosen beneficiary gets another short name. */
@Component({
  selector: 'ravo-transfers-update-beneficiary-nickname',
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
    <ravo-step-page title="private.transfers.beneficiary_management.title">
      <ravo-title>{{ 'private.transfers.beneficiary_management.modify_info' | translate }}</ravo-title>
      <zui-form (submit)="save()">
        <zui-text-field [model]="form.textField" />
        <ravo-page-foot>
          <zui-button
            id="saveBeneficiaryNickname"
            type="full"
            typeStyle="secondary"
            [text]="'common.save' | translate"
            (execute)="save()"
          />
          <zui-button deliberate id="cancel" type="full" typeStyle="tertiary" [text]="'common.cancel' | translate" (execute)="cancel()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class TransfersUpdateBeneficiaryNicknameComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #beneficiaries = inject(BeneficiariesFacade);

  /**
   * Made with the component, so each opening of the page begins with the stored nickname and not
   * with text left from an earlier visit.
   */
  protected readonly form = new BeneficiaryNicknameForm();

  /**
   * Reached from the form's submit as well as from the button, so the check stands here and covers
   * both. When it fails nothing is posted and the page stays. The facade gets only the name, and
   * an empty field is sent as an empty string.
   */
  protected save(): void {
    if (!this.form.check()) return;
    this.#activeFlow.sendEventAfter(this.#beneficiaries.postUpdateBeneficiaryNickname(this.form.textField.value ?? ''), { name: 'back' });
  }

  /**
   * Leaves without a check and without a request, so what was typed is dropped with the form.
   */
  protected cancel(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
