/*
 * Asks for eight digits of the card number and the expiry month, and begins the activation with
 * them. Proceeding turns the values into a CardActivate, posts it and reads the created activation
 * back by its id. Only after that does the flow move on, because the confirm step takes the
 * activation from the facade when it is created.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CardActivate } from '@domains/cards/models/credit-cards';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { isWholeMonth, ZuiMonthpickerModel } from '@kit/forms/dates/month-model';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiMonthpickerComponent } from '@kit/forms/pickers/month-field';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { switchMap } from 'rxjs';

class CcActivateCardForm extends ZuiFormModel {
  /**
   * Has to stand before the fields, because initialisers run from top to bottom and both labels
   * use it.
   */
  readonly #texts = inject(TranslateService);

  /**
   * The two length rules together demand exactly eight characters: '1234567' and '123456789' both
   * fail. The value stays a text, so leading zeros survive, as in '00123456'.
   */
  readonly cardNumber = new ZuiPasswordFieldModel({
    id: 'cardNumber',
    label: this.#texts.stream('private.credit_cards.activate.credit_card_eight_digits'),
    validators: [ZuiValidators.maxLength(8), ZuiValidators.minLength(8), ZuiValidators.required, ZuiValidators.onlyNumbers],
  });
  readonly monthPicker = new ZuiMonthpickerModel({
    label: this.#texts.stream('private.credit_cards.activate.expiry_date'),
    validators: [ZuiValidators.required],
  });

  constructor() {
    super();
    // Comes after super(), when the two fields have been created.
    this.init();
  }
}

/** The customer shows that they hold the card. Whether digits and date are right is the bank's to say. */
@Component({
  selector: 'ravo-cc-activate-card-main-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiMonthpickerComponent,
    ZuiPasswordFieldComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.activate.title">
      <ravo-title>{{ 'private.credit_cards.assign.details' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-password-field class="zui-form-field--ltr" inputMode="numeric" autocomplete="off" [model]="form.cardNumber"
          ><ng-template #afterInside
        /></zui-password-field>
        <zui-monthpicker inputType="iOS" [model]="form.monthPicker">
          <ng-template #previousInside>
            @if (!form.monthPicker.value) {
              <zui-text type="line" color="secondary">{{ 'private.credit_cards.activate.month_year' | translate }}</zui-text>
            }
          </ng-template>
        </zui-monthpicker>
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class ActivateCardMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  /**
   * The form injects its translations itself, so it has to be created in an injection context such
   * as this initialiser.
   */
  protected readonly form = new CcActivateCardForm();

  /**
   * Reached from the form's submit as well as from the button. If May 2030 is picked, the picker
   * gives month 4 and year 2030, and expMonth 5 and expYear 2030 are sent. January is month 0 in
   * the picker, so its month must not be tested for truthiness.
   */
  protected proceed(): void {
    const { cardNumber, monthPicker: expiry } = this.form.getValues();
    // The last two tests also settle the types: below them the card number is a text that isn't
    // empty, and the expiry has both month and year.
    if (!this.form.check() || !cardNumber || !isWholeMonth(expiry)) return;
    // The picker counts months from 0, the bank from 1.
    const activation = new CardActivate({
      alreadyExecuted: false,
      cardLast8Digits: cardNumber,
      expMonth: expiry.month + 1,
      expYear: expiry.year,
    });
    // Only the id is used from the post's answer; the rest comes from the reading. The reading
    // starts once the post has answered, and if the post fails it doesn't start at all.
    const read = this.#cards.postCardActivation(activation).pipe(switchMap(({ id }) => this.#cards.getCardActivationById(id)));
    this.#activeFlow.sendEventAfter(read, { name: 'confirm' });
  }
}
