/*
 * Holds the form for a new mobile number and turns it into a bill to be added. SadadFacade
 * supplies the operator, its payment types and the last addition, which are read as the fields are
 * set up. SAWA is treated apart: no payment type, a stricter number and a shorter bill.
 * getBillDetail collects the values but doesn't check them, so validity has to be asked of the
 * form itself.
 */
import { inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { type TextKey } from '@framework/i18n/text-key';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { byId } from '@shared/bills/bill-fields';
import { fieldTexts, worded } from '@shared/fields/field-texts';
import { atMost } from '@shared/fields/validators/app-validators';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';
import { OPERATORS, paymentTypesOf } from '../operators';

const { required, noEmojis, minLength, maxLength, pattern } = ZuiValidators;

/**
 * 05 and eight digits make 10, 9665 and eight make 12. A number of 11 digits passes both length
 * limits but fails here.
 */
const numberStartRegex: ZuiValidatorRecord = {
  type: 'error',
  function: pattern(/^(9665|05)([0-9]{8})$/),
  customResourceKey: 'private.sadad.mobile_recharge.start_number' satisfies TextKey,
};

/** Begins with the number of the last addition, for a customer who comes back from confirming it. */
export class SadadMobileRechargeAddMobileFormModel extends ZuiFormModel {
  readonly #sadad = inject(SadadFacade);
  /**
   * Has to stay above the fields, whose choices and validators depend on it.
   */
  readonly #isSawa = this.#sadad.mobilityType === 'SAWA';
  readonly #before = this.#sadad.addMobileToRechargeInfo?.bill;
  /** The bank takes a payment type by its words. */
  readonly #types = (this.#isSawa ? [] : (paymentTypesOf(this.#sadad) ?? [])).map(byId.textGetter);

  readonly billerName = new ZuiTextFieldModel({
    ...fieldTexts('private.sadad.mobile_recharge.biller_name'),
    defaultValue: this.#sadad.billerInfoDto?.description,
    disabled: true,
  });
  /**
   * For SAWA the list is empty, so requiring a choice would keep the form invalid for good. For
   * the others an empty list leaves no value, and required then fails.
   */
  readonly billPaymentType = new ZuiAutocompleteModel<string, string | null>({
    ...worded({
      label: 'private.sadad.mobile_recharge.biller_payment_type',
      emptyText: 'private.sadad.mobile_recharge.biller_payment_type',
    }),
    data: this.#types,
    valueGetter: (type) => type,
    textGetter: (type) => type,
    defaultValue: this.#types.find((type) => type === this.#before?.paymentType) ?? this.#types[0],
    validators: this.#isSawa ? [] : [required],
  });
  /**
   * preventInput tries the leading 00 first: 00966 becomes 966, while 050 has no 00 at its start
   * and keeps its zero.
   */
  readonly mobileNumber = new ZuiTextFieldModel({
    ...fieldTexts('private.sadad.mobile_recharge.mobile_number'),
    defaultValue: this.#before?.subscription,
    validators: [...LOGIN_FIELD_VALIDATORS.phone.onlyType, atMost(12), ...(this.#isSawa ? [minLength(10), numberStartRegex] : [])],
    // Of a pasted number the digits stay, without what stands for "abroad": "+" or "00".
    preventInput: /^\D*00|\D/g,
  });
  readonly fullName = new ZuiTextFieldModel({
    ...fieldTexts('private.sadad.mobile_recharge.full_name'),
    defaultValue: this.#before?.fullname,
    validators: [required, noEmojis],
  });
  readonly shortName = new ZuiTextFieldModel({
    ...fieldTexts('private.sadad.mobile_recharge.short_name'),
    defaultValue: this.#before?.nickname,
    validators: [required, noEmojis, maxLength(12), minLength(1)],
  });

  constructor() {
    super();
    // Called here because the fields of this class are set just after super() returns; the base
    // constructor would run before they exist.
    this.init();
  }

  getBillDetail(): BillDetail {
    const { mobilityType } = this.#sadad;
    const number = new BillDetail();
    // Spreading false adds nothing, so for SAWA the description and payment type are left out. A
    // missing mobilityType gives an undefined biller instead of a failed lookup in OPERATORS.
    number.overwrite({
      biller: mobilityType && OPERATORS[mobilityType].billerCode,
      fullname: this.fullName.value,
      nickname: this.shortName.value,
      subscription: this.mobileNumber.value,
      ...(!this.#isSawa && { billerDescription: this.billerName.value, paymentType: this.billPaymentType.value }),
    });
    return number;
  }
}
