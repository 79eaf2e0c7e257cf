/*
 * Holds the fields for a beneficiary at another bank and looks up the bank of the IBAN. The
 * look-up takes its question from the account number field, and an effect writes its answer into
 * the bank field and the account number's custom error. The view starts the look-up and passes its
 * answer to newBeneficiary, which joins it with the typed texts.
 */
import { effect, inject } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { type AccountBankInfo } from '@domains/accounts/models/account-details';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { needs } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { REQUIRED_TEXT, SHORT_NAME, textField, textsOf } from '@shared/beneficiaries/beneficiary-fields';

/** Begins with what was created last, if the facade still holds that. */
export class BeneficiariesLocalAddForm extends ZuiFormModel {
  readonly #beneficiaries = inject(BeneficiariesLocalFacade);

  /**
   * The pattern covers everything but capitals and digits, lower-case letters and spaces included,
   * so the view forces upper case on this field.
   */
  readonly accountNumber = textField('private.transfers.local.account_number', [...REQUIRED_TEXT, ZuiValidators.iban], {
    preventInput: /[^A-Z0-9]/g,
  });
  readonly shortName = textField('private.transfers.local.short_name', SHORT_NAME);
  readonly fullName = textField('private.transfers.local.full_name', REQUIRED_TEXT);
  /**
   * Not for typing: the effect below fills it from the look-up.
   */
  readonly bank = textField('private.transfers.local.bank', REQUIRED_TEXT, { disabled: true });

  /** Of the IBAN that stands in the field. */
  readonly bankInfo = new Inquiry({
    // An invalid number gives null in place of a question, so an IBAN typed halfway isn't looked
    // up.
    question: () => (this.accountNumber.getValid() ? this.accountNumber.value : null),
    request: (iban) =>
      this.#beneficiaries.postLocalBankInfo(iban).pipe(needs((info) => info?.localBankCode || info?.addKvbBeneficiary || info?.message)),
    onDemand: true,
  });

  constructor() {
    super();
    this.init();
    // Without an answer both values are set to undefined, which clears the bank name and the
    // message left by an earlier one.
    effect(() => {
      const info = this.bankInfo.answer();
      this.bank.value = info?.bankName;
      this.accountNumber.customErrors = info?.message;
    });
    const sent = this.#beneficiaries.beneficaryAddResponse.value?.newBeneficiary;
    this.accountNumber.value = sent?.account?.number;
    this.shortName.value = sent?.nickName;
    this.fullName.value = sent?.name;
    // Has to come after the account number is set, because the question is read from that field.
    this.bankInfo.ask();
  }

  /**
   * Bank name and code come from the answer passed in, not from the bank field.
   */
  newBeneficiary({ bankName, localBankCode }: AccountBankInfo): Beneficiary {
    const { accountNumber, shortName, fullName } = textsOf(this, 'accountNumber', 'shortName', 'fullName');
    const account = new Account({ number: accountNumber });
    return new Beneficiary({ account, name: fullName, nickName: shortName, bankName, localBank: localBankCode });
  }
}
