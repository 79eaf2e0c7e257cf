import { UserDetailsValidationRequest } from '@domains/identity/models/user-details-validation-request';
import { type TextKey } from '@framework/i18n/text-key';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';

type Texts = readonly [label: TextKey, placeholder: TextKey];

interface Method {
  readonly option: TextKey;
  readonly title: TextKey;
  /** The ids of the number's field and, if there is a PIN, of that one. */
  readonly fields: readonly [number: string, pin?: string];
  readonly texts: Texts;
  readonly icon?: string;
  readonly digits: readonly [least: number, most: number];
  readonly sentAs: 'atmCardNumber' | 'creditCardNumber' | 'id' | 'autoLeaseNumber';
}

const CARD: Texts = ['public.auth.atm_card_label', 'public.auth.atm_card_placeholder'];
const PIN: Texts = ['public.auth.atm_card_pin_label', 'public.auth.atm_card_pin_placeholder'];

export type IdentityMethod = 'ATM' | 'CCARD' | 'IVR' | 'AUTOLEASE';

/** What a customer can prove their identity with, by the type of its request. */
export const METHODS: Readonly<Record<IdentityMethod, Method>> = {
  ATM: {
    option: 'public.auth.debit_card',
    title: 'public.auth.atm_card_title',
    fields: ['atmCardId', 'atmCardPassword'],
    texts: CARD,
    icon: 'verificationCode',
    digits: [16, 19],
    sentAs: 'atmCardNumber',
  },
  CCARD: {
    option: 'public.auth.autolease_title',
    title: 'public.auth.atm_card_pin_title',
    fields: ['pinCardId', 'pinCardPassword'],
    texts: CARD,
    icon: 'creditCard',
    digits: [16, 16],
    sentAs: 'creditCardNumber',
  },
  IVR: {
    option: 'public.auth.phone',
    title: 'public.auth.atm_ivr_title',
    fields: ['ivrPhoneId', 'ivrPhonePassword'],
    texts: ['public.auth.atm_ivr_label', 'public.auth.atm_ivr_placeholder'],
    icon: 'phone2',
    digits: [8, 8],
    sentAs: 'id',
  },
  AUTOLEASE: {
    option: 'public.auth.autolease_title',
    title: 'public.auth.autolease_title',
    fields: ['accountNumber'],
    texts: ['public.auth.account_number', 'public.auth.account_number_placeholder'],
    digits: [14, 14],
    sentAs: 'autoLeaseNumber',
  },
};

function digitsField(id: string, texts: Texts, [least, most]: Method['digits']) {
  const { required, minLength, maxLength, onlyNumbers } = ZuiValidators;
  const validators = [required, minLength(least), maxLength(most), onlyNumbers];
  return { id, ...fieldTexts(...texts), validators };
}

/** The fields of one method. The number is a text: a zero at its start counts. */
export class IdentityFormModel extends ZuiFormModel {
  readonly number: ZuiTextFieldModel;
  readonly pin?: ZuiPasswordFieldModel;

  constructor(
    readonly type: IdentityMethod,
    readonly method = METHODS[type],
  ) {
    super();
    const [numberId, pinId] = method.fields;
    this.number = new ZuiTextFieldModel(digitsField(numberId, method.texts, method.digits));
    if (pinId) this.pin = new ZuiPasswordFieldModel(digitsField(pinId, PIN, [4, 4]));
    this.init();
  }

  get isComplete(): boolean {
    return this.number.getValid() && (this.pin?.getValid() ?? true);
  }

  get request(): UserDetailsValidationRequest {
    return new UserDetailsValidationRequest({
      type: this.type,
      [this.method.sentAs]: this.number.value,
      password: this.pin?.value ?? undefined,
    });
  }
}
