/*
 * Takes the new PIN in two masked fields and passes it on only if both agree. The form model
 * builds the fields with the same rules, and the page compares their values, as no rule of a
 * single field can do that. A PIN that is valid and repeated correctly is posted, after which the
 * flow goes to the confirmation.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { TitleComponent } from '@shared/display/title';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

class CcAssignPinFormModel extends ZuiFormModel {
  /**
   * Has to stand above the two fields, because #pin() reads it while they are being made.
   */
  readonly #texts = inject(TranslateService);

  readonly newPin = this.#pin('newPin', 'private.credit_cards.assign.new_pin');
  readonly newPinRepeat = this.#pin('newPinRepeat', 'private.credit_cards.assign.repeat_pin');

  constructor() {
    super();
    // The fields of this class exist only once super() has returned, so init() is called here,
    // after them.
    this.init();
  }

  /**
   * Both length rules have the limit 4, so exactly four characters pass: '123' is too short,
   * '12345' too long, and '12a4' fails on the letter.
   */
  #pin(id: string, label: TextKey) {
    const { maxLength, minLength, required, onlyNumbers, noEmojis } = ZuiValidators;
    return new ZuiTextFieldModel({
      id,
      label: this.#texts.stream(label),
      placeholder: this.#texts.stream('private.credit_cards.assign.enter_pin'),
      validators: [maxLength(4), minLength(4), required, onlyNumbers, noEmojis],
    });
  }
}

/** The new PIN, twice. */
@Component({
  selector: 'ravo-cc-assign-pin-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiIconComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.assign.assign_pin">
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        @for (pin of [form.newPin, form.newPinRepeat]; track pin) {
          <zui-text-field class="input--masked" inputMode="numeric" [model]="pin">
            <ng-template #previousInside><zui-icon icon="lock" /></ng-template>
          </zui-text-field>
        }
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class CcAssignPinViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #notices = inject(Notices);

  /**
   * The model injects its texts itself, so it has to be made where injection is allowed, as in
   * this field.
   */
  protected readonly form = new CcAssignPinFormModel();

  /**
   * Called by the form's submit as well as by the button.
   */
  protected proceed(): void {
    const { newPin, newPinRepeat } = this.form.getValues();
    // check() stands first so that it runs even when the field is empty. The second test also
    // narrows the type of `newPin` for the call below.
    if (!this.form.check() || !newPin) return;
    // 1234 and 1234 are posted, while 1234 and 1243 only bring up the notice and leave the
    // customer on this page.
    if (newPin === newPinRepeat) this.#activeFlow.sendEventAfter(this.#cards.postAssignPin(newPin), { name: 'confirmAssignPin' });
    else this.#notices.danger({ title: 'common.error', description: 'private.credit_cards.assign.no_same_pin' });
  }
}
