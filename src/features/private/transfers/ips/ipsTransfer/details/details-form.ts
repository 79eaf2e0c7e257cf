/*
 * Models the fields of an instant transfer and the dependencies between them. Amount and bank
 * together form the question put to the bank, and the chosen identifier decides which text fields
 * are enabled. Changes run downwards: a rule empties the fields below, and their own rules carry
 * on from there. Earlier input can be passed in and is restored before those rules are listening.
 * The form subscribes on construction, so it has to be created in an injection context.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Amount } from '@domains/common/models/amount';
import { type InquiryKind, type InquiryOption, type IpsBankAmount, type IpsDetails } from '@domains/transfers/facades/ips-transfer-facade';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFieldModel } from '@kit/forms/model/field-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { IDENTIFIERS } from '@shared/transfers/identifiers';
import { amountField, purposeField } from '@shared/transfers/transfer-fields';
import { isEqual } from 'es-toolkit/predicate';

const { required } = ZuiValidators;

/**
 * The whole choice serves as the value, not just its key, so readers of the field have its
 * description or kind at hand.
 */
function choiceField<T>(texts: readonly [TextKey, TextKey], textGetter: (choice: T) => string) {
  const { label, placeholder: emptyText } = fieldTexts(...texts);
  return new ZuiAutocompleteModel<T, T | null>({ label, emptyText, textGetter, valueGetter: (choice) => choice, validators: [required] });
}

/**
 * Starts disabled; `#followIdentifier` enables it once its kind is chosen.
 */
const payeeField = ({ texts, checks }: Omit<(typeof IDENTIFIERS)[InquiryKind], 'name'>) =>
  new ZuiTextFieldModel({ ...fieldTexts(...texts), validators: [required, ...checks], disabled: true });

/** `valueChange$` also emits when a field is enabled or validated again, which is no change. */
function whenChanged(field: Pick<ZuiFieldModel<unknown>, 'value' | 'valueChange$'>, then: () => void): void {
  let before = field.value;
  field.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => {
    // Null and undefined count as the same empty value, and objects are compared by content. If
    // 100 is emitted again after validation nothing happens, while 250 after 100 runs the rule.
    if (isEqual(field.value ?? null, before ?? null)) return;
    // Updated before the rule runs, so that an emission set off by the rule itself is compared
    // with the new value.
    before = field.value;
    then();
  });
}

/** Each field depends on the one above it: a new amount empties the bank, a new bank the identifier. */
export class IpsTransferDetailsForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  readonly amount = amountField(
    ['private.transfers.ips.ips_transfers.amount', 'private.transfers.ips.ips_transfers.amount_placeholder'],
    undefined,
  );
  readonly beneficiaryBank = choiceField<KeyDescriptionResponse>(
    ['private.transfers.ips.ips_transfers.beneficiary_bank', 'private.transfers.ips.ips_transfers.select_beneficiary'],
    ({ description }) => description ?? '',
  );
  readonly inquiryBeneficiary = choiceField<InquiryOption>(
    ['private.transfers.ips.ips_transfers.inquiry_beneficiary_by', 'private.transfers.ips.ips_transfers.select_beneficiary_inquiry'],
    ({ value }) => this.#texts.instant(IDENTIFIERS[value].name),
  );
  readonly beneficiaryName = payeeField({
    texts: ['private.transfers.ips.ips_transfers.input_beneficiary_name', 'private.transfers.ips.ips_transfers.beneficiary_name'],
    checks: [ZuiValidators.noEmojis],
  });
  readonly iban = payeeField(IDENTIFIERS.IBAN);
  readonly email = payeeField(IDENTIFIERS.EMAIL);
  readonly mobile = payeeField(IDENTIFIERS.MOBILE);
  readonly natid = payeeField(IDENTIFIERS.NATID);
  readonly purpose = purposeField(['private.transfers.ips.ips_transfers.purpose', 'private.transfers.ips.ips_transfers.select_purpose']);

  /**
   * Must stand below the fields, as initializers run in order. The beneficiary's name is asked
   * only with an IBAN, which is the one kind with two fields.
   */
  readonly #fieldsOf: Readonly<Record<InquiryKind, readonly ZuiTextFieldModel[]>> = {
    IBAN: [this.beneficiaryName, this.iban],
    EMAIL: [this.email],
    MOBILE: [this.mobile],
    NATID: [this.natid],
  };

  /** `typed` is filled in before the change rules start, so that they don't empty it again. */
  constructor(typed?: IpsDetails) {
    super();
    this.init();
    if (typed) (this as IpsTransferDetailsForm).setValues(typed);
    // Brings the text fields in line with the restored choice. With MOBILE restored, the mobile
    // field is enabled and keeps its text, while the other four are disabled and emptied; with no
    // choice, all five are.
    this.#followIdentifier();
    // Names only the bank, because the bank's own rule below takes care of the purpose and the
    // identifier.
    whenChanged(this.amount, () => this.#empty(this.beneficiaryBank));
    whenChanged(this.beneficiaryBank, () => this.#empty(this.purpose, this.inquiryBeneficiary));
    whenChanged(this.inquiryBeneficiary, () => this.#followIdentifier());
  }

  /** What the bank is asked about, once both are there. */
  get bankAndAmount(): IpsBankAmount | undefined {
    const bank = this.beneficiaryBank.value;
    // Undefined means there is nothing to ask yet: either no bank is chosen or the amount is not
    // valid.
    if (!bank || !this.amount.getValid()) return undefined;
    return { bankId: bank.key, bankName: bank.description, amount: new Amount({ value: this.amount.value, currency: SAR_CURRENCY }) };
  }

  /** The text fields of the chosen identifier. */
  get payeeFields(): readonly ZuiTextFieldModel[] {
    // The outer `value` is the chosen option, the inner one its kind.
    const kind = this.inquiryBeneficiary.value?.value;
    return kind ? this.#fieldsOf[kind] : [];
  }

  #followIdentifier(): void {
    for (const field of Object.values(this.#fieldsOf).flat()) {
      field.disabled = !this.payeeFields.includes(field);
      // Emptying keeps text typed for an earlier identifier from being submitted with the new one.
      if (field.disabled) this.#empty(field);
    }
  }

  #empty(...fields: readonly Pick<ZuiFieldModel, 'resetValue' | 'hideErrorsInView'>[]): void {
    for (const field of fields) {
      // Errors are hidden after the reset, so that a required field does not complain just because
      // a rule emptied it.
      field.resetValue();
      field.hideErrorsInView();
    }
  }
}
