/*
 * Holds the amount and PIN fields of a cash order and copies them into the facade's draft. The
 * fields are built first, the amount from the draft, and then registered by init. Nothing flows
 * back to the draft until writeDraft is called, so an abandoned form leaves it as it was.
 */
import { inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';

/**
 * Used as both the smallest and the largest length, so the PIN has exactly four characters: 123 is
 * too short and 12345 too long.
 */
const PIN_LENGTH = 4;

/** Begins with the amount of the draft, and always without a PIN. */
export class AtmWithdrawalDetailsForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #draft = inject(AtmWithdrawalFacade).emergencyCashRequest;

  readonly amount = new ZuiNumberModel({
    label: this.#texts.stream('private.atm_withdrawal.amount'),
    placeholder: this.#texts.stream('private.atm_withdrawal.amount_placeholder'),
    defaultValue: this.#draft.amount?.value,
    validators: [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.greaterThan(0)],
  });
  /**
   * A text field and not a number, so that a PIN such as 0123 keeps its leading zero.
   */
  readonly pin = new ZuiTextFieldModel({
    label: this.#texts.stream('private.atm_withdrawal.pin'),
    placeholder: this.#texts.stream('private.atm_withdrawal.pin_placeholder'),
    validators: [
      ZuiValidators.required,
      ZuiValidators.maxLength(PIN_LENGTH),
      ZuiValidators.minLength(PIN_LENGTH),
      ZuiValidators.onlyNumbers,
    ],
  });

  constructor() {
    super();
    // Comes after super() because the fields of this class don't exist while the base constructor
    // runs.
    this.init();
  }

  /**
   * Doesn't validate anything itself, so the caller has to run check() first. The amount is always
   * in SAR, whatever currency the draft had before.
   */
  writeDraft(): void {
    this.#draft.overwrite({
      amount: new Amount({ value: this.amount.value, currency: SAR_CURRENCY }),
      pin: this.pin.value,
      alreadyExecuted: false,
    });
  }
}
