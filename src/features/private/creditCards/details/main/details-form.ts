import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardDetail, type CardPaymentMethods } from '@domains/cards/models/credit-cards';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { translatedChoices } from '@shared/fields/translated-choices';
import { type TabName } from './tabs';

const TEXTS = 'private.credit_cards.details';

export class CcDetailsForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  readonly authorizedTransactions = this.#shown(`${TEXTS}.authorized_transactions`);
  readonly availableCash = this.#shown(`${TEXTS}.available_cash_advance`);
  readonly sadadRefNumber = this.#shown(`${TEXTS}.sadad_ref_number`);
  readonly paymentMethod = new ZuiSelectModel<CardPaymentMethods, string | undefined>({
    label: this.#texts.stream(`${TEXTS}.payment_method`),
    data: inject(CreditCardsFacade).paymentMethodResponse,
    textGetter: ({ description }) => description ?? '',
  });
  readonly transactionType = new ZuiSelectModel<unknown, string>({
    data: ['ALL', 'PRIMARY'].map((value) => ({ value, text: value })),
    defaultValue: 'ALL',
  });
  readonly transStatus = new ZuiSelectModel<unknown, TabName>({
    data: translatedChoices(this.#texts, [
      ['C', `${TEXTS}.completed`],
      ['P', `${TEXTS}.pending`],
      ['U', `${TEXTS}.under_installment`],
    ]),
    defaultValue: 'C',
  });
  /** Holds nothing: it leads to the programs. */
  readonly tavoniStatus = new ZuiAutocompleteModel({ label: this.#texts.stream(`${TEXTS}.tavoni_status`) });

  constructor() {
    super();
    this.init();
  }

  /** Silently: only the customer's own choice changes the payment method. */
  show(detail: CardDetail): void {
    this.authorizedTransactions.value = detail.authorizedTransactions?.display;
    this.availableCash.value = detail.availableCashAdvance?.display;
    this.sadadRefNumber.value = detail.sadadRefNumber;
    this.paymentMethod.setValueNoEmit(detail.paymentMethod);
  }

  #shown(label: TextKey) {
    return new ZuiTextFieldModel({ label: this.#texts.stream(label), disabled: true });
  }
}
