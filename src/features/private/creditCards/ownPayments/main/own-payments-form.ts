/*
 * Holds the state and rules of the own-card payment form. A chosen card clears the option and asks
 * for the card's detail; the answer is turned into the payment options, and an option is then
 * selected if it is enabled. The amount field takes part in validation and payment only while
 * "Other Amount" is chosen. Call check() before payment(), which builds the request from whatever
 * the fields hold.
 */
import { computed, inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { type CardDetailWithPaymentTypes, CardOwnPayment, CardOwnPaymentEnums } from '@domains/cards/models/credit-cards';
import { type Amount } from '@domains/common/models/amount';
import { createAmount } from '@domains/common/models/app-constants';
import { Inquiry } from '@framework/core/state/inquiry';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { copyOf } from '@framework/models/copy-of';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { choiceField } from '@shared/cards/card-choices';
import { POSITIVE_AMOUNT, riyalField } from '@shared/cards/riyal-field';

const TEXTS = 'private.credit_cards.own_ccpayments';
const OTHER = CardOwnPaymentEnums.PaymentType.AMOUNT;

export interface PaymentOption {
  readonly value: string;
  readonly label: TextKey;
  /** What it pays. "Other Amount" has none. */
  readonly amount?: Amount;
  readonly disabled: boolean;
}

/** Until the card's detail is there, only another amount can be paid. Once the card forbids that, it isn't offered. */
export function paymentOptions(answer: CardDetailWithPaymentTypes | undefined): readonly PaymentOption[] {
  // Without an answer all three amounts are undefined, which disables the three fixed options
  // below.
  const { balance, statementBalance, minimumDue } = answer?.cardDetail ?? {};
  const allows = (type: string) => !!answer?.paymentTypes?.availablePaymentTypes?.includes(type);
  // A fixed option needs both an amount and the card's permission. The test is for undefined, so
  // an amount of 0 stays enabled: a balance of -50 becomes 0 and can be chosen if BALANCE is
  // allowed.
  const fixed = (value: string, label: TextKey, amount?: Amount) => ({
    value,
    label,
    amount,
    disabled: amount?.value === undefined || !allows(value),
  });
  return [
    // A card in credit has nothing outstanding.
    fixed('BALANCE', `${TEXTS}.details_full`, (balance?.value ?? 0) < 0 ? createAmount('0') : balance),
    fixed('STATEMENT', `${TEXTS}.details_statement`, statementBalance),
    fixed('MINIMUM', `${TEXTS}.details_minimum`, minimumDue),
    ...(!answer || allows(OTHER) ? [{ value: OTHER, label: `${TEXTS}.details_other_title`, disabled: false } as const] : []),
  ];
}

/** Begins with the amount and the option of the last Proceed. */
export class OwnPaymentsForm extends ZuiFormModel {
  readonly #cards = inject(CreditCardsFacade);

  readonly account = choiceField<Account>('common.from');
  readonly card = choiceField<Card>('common.to');

  readonly detail = new Inquiry({
    question: () => this.card.value?.id,
    request: (id) => this.#cards.loadOwnPaymentsCardDetailWithPaymentTypesById(String(id)),
    // Keeps an option chosen while waiting if the card allows it, else takes that of the last
    // Proceed, else none. Say AMOUNT was chosen early and the card allows only BALANCE: AMOUNT is
    // no longer listed, so a remembered BALANCE is selected, provided it has an amount.
    answered: () =>
      (this.details.value = (this.#enabled(this.details.value) ?? this.#enabled(this.#cards.cardOwnPaymentFormValues?.details))?.value),
  });
  readonly #options = computed(() => paymentOptions(this.detail.answer()));

  /**
   * toObservable emits from an effect, so the field's data follows #options with a delay. #enabled
   * reads the signal itself and doesn't wait for that.
   */
  readonly details = new ZuiSelectModel<PaymentOption, string | null>({
    label: inject(TranslateService).stream('common.details'),
    data: toObservable(this.#options),
    isDisabledGetter: ({ disabled }: PaymentOption) => disabled,
    validators: [ZuiValidators.required],
  });
  readonly detailsOther = riyalField(`${TEXTS}.details_other_title`, undefined, [], this.#cards.cardOwnPaymentFormValues?.detailsOther);

  constructor() {
    super();
    // The fields are initialised right after super() returns, so they exist by the time init()
    // runs.
    this.init();
    this.card.valueChange$.subscribe(() => {
      // Cleared before asking, so that the old card's option isn't taken for a choice on the new
      // one, and so that a prompt answer isn't wiped afterwards.
      this.details.value = null;
      // Choosing the same card again retries a detail that failed.
      this.detail.ask();
    });
    // Without this, an empty or leftover amount would count as an error while a fixed option is
    // chosen.
    this.details.valueChange$.subscribe((type) => (this.detailsOther.validators = type === OTHER ? POSITIVE_AMOUNT : []));
  }

  chooseOther(): void {
    // Runs on every keystroke in the amount field, so the value is set only when it changes.
    if (this.details.value !== OTHER) this.details.value = OTHER;
  }

  /** What stands in the amount field counts only while its option is chosen. */
  override check(): boolean {
    const fields = [this.account, this.card, this.details, ...(this.details.value === OTHER ? [this.detailsOther] : [])];
    // A loop of its own, because every() stops at the first invalid field and the errors of the
    // others would stay hidden.
    for (const field of fields) field.showErrorsInView();
    return fields.every((field) => field.getValid());
  }

  /** Of a form that has passed its check. */
  payment(): CardOwnPayment {
    const card = this.card.value;
    const details = this.details.value;
    // The name from the card's detail goes before the one in the card list.
    const holderName = this.detail.answer()?.cardDetail?.holderName ?? card?.holderName;
    return new CardOwnPayment({
      accountFrom: this.account.value ?? undefined,
      card: card ? copyOf(card, { holderName }) : undefined,
      paymentType: details ?? undefined,
      amount: details === OTHER ? createAmount(String(this.detailsOther.value)) : this.#enabled(details)?.amount,
    });
  }

  /**
   * Finds nothing for null, for an option not listed and for a disabled one, so no amount is ever
   * taken from an option that can't be chosen.
   */
  #enabled(type: string | null | undefined): PaymentOption | undefined {
    return this.#options().find(({ value, disabled }) => value === type && !disabled);
  }
}
