/*
 * Holds the address fields of the home country step, filled from the draft that the steps share.
 * Edits stay in the fields until writeDraft copies them back, so a page that is left without it
 * changes nothing in the draft.
 */
import { inject } from '@angular/core';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { KYCHomeAddressDto } from '@domains/settings/models/customer';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { keyOf, type TextName } from '../texts';

const { required, latinAndArabicAlphaNumericWithSpaces, minLength, maxLength, onlyNumbers } = ZuiValidators;

const textField = (
  name: TextName,
  defaultValue: string | undefined,
  rules: readonly ZuiValidator[] = [latinAndArabicAlphaNumericWithSpaces],
) => new ZuiTextFieldModel({ id: name, ...fieldTexts(keyOf(name)), defaultValue, validators: [required, ...rules] });

/** Begins with what the draft holds. */
export class MyInformationHomeCountryFormModel extends ZuiFormModel {
  readonly #draft = inject(CustomersFacade).kycCustomerDataDraft;
  readonly #address = this.#draft.homeCountryAddress;

  readonly street = textField('street', this.#address?.street);
  readonly district = textField('district', this.#address?.district);
  readonly city = textField('city', this.#address?.city);
  /**
   * The rules given here replace the default one, while required still comes first. A number of 6
   * digits fails minLength(7), and one of 16 fails maxLength(15).
   */
  readonly homeTelephone = textField('home_telephone', this.#address?.homeTelephone, [minLength(7), maxLength(15), onlyNumbers]);

  constructor() {
    super();
    // Fields of a subclass are set after super() returns, so the base constructor can't see them
    // yet and init has to be called here.
    this.init();
  }

  /**
   * Without an address in the draft, ??= creates one and stores it there in the same step.
   * #address wouldn't do, as it was read at construction and stays undefined in that case.
   */
  writeDraft(): void {
    (this.#draft.homeCountryAddress ??= new KYCHomeAddressDto()).parse(this.getValues());
  }
}
