import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { Amount } from '@domains/common/models/amount';
import { type Purpose } from '@domains/common/models/purpose';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { isMoneygram } from '@domains/sendora/models/delivery-types';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { amountField, amountIn, currencyField } from '@shared/transfers/transfer-fields';
import { distinctUntilChanged, map, skip, startWith } from 'rxjs';
import { TEXTS } from '../transfer-texts';

type Named = Pick<Purpose, 'code' | 'description'>;

/** Begins with what the draft holds. */
export class SendoraTransferDetailsFormModel extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #sendora = inject(SendoraFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #draft = this.#sendora.sendoraTransfer;
  readonly #deliveryCurrency = this.#draft.beneficiary?.deliveryCurrency;
  readonly #purposeBefore: Named | null | undefined = this.#transfers.selectedPurpose ?? inject(CommonFacade).defaultPurposeResponse.value;

  readonly hasPromoCode = hasMoneygramOption() && isMoneygram(this.#draft.beneficiary?.deliveryType);

  readonly amountCurrency = currencyField([this.#draft.accountFrom, { currency: this.#deliveryCurrency }], this.#draft.amount);
  readonly amount = amountField([`${TEXTS}.amount`, `${TEXTS}.amount_placeholder`], amountIn(this.amountCurrency, this.#draft.amount));
  readonly transferPurpose = new ZuiAutocompleteModel<Named, string | undefined>({
    label: this.#texts.stream(`${TEXTS}.purpose_transfer`),
    emptyText: this.#texts.stream(`${TEXTS}.select_purpose`),
    source: this.#sendora.sendoraTransfersPurposesResponse,
    data: this.#sendora.sendoraTransfersPurposesResponse.valueNotNull$.pipe(map(() => this.#purposes())),
    valueGetter: ({ code }) => code,
    textGetter: ({ description }) => description ?? '',
    defaultValue: this.#purposeBefore?.code,
    validators: [ZuiValidators.required],
  });
  /** A text, because its leading zeros count. */
  readonly promoCode = new ZuiTextFieldModel({
    ...fieldTexts(`${TEXTS}.promo_code`, `${TEXTS}.promo_code_placeholder`),
    defaultValue: this.hasPromoCode ? this.#draft.promoCode : null,
    validators: [ZuiValidators.onlyNumbers],
  });
  readonly addTransactionFee = new ZuiCheckboxModel({
    label: this.#texts.stream(`${TEXTS}.add_transaction_fee`),
    defaultValue: this.#draft.addFee ?? true,
  });

  constructor() {
    super();
    this.init();
    this.amountCurrency.valueChange$
      .pipe(startWith(this.amountCurrency.value), distinctUntilChanged(), skip(1), takeUntilDestroyed())
      .subscribe(() => (this.addTransactionFee.value = true));
  }

  /** Then the amount is what arrives, and the fee always comes on top. */
  get isInDeliveryCurrency(): boolean {
    return this.amountCurrency.value === this.#deliveryCurrency?.currency;
  }

  writeDraft(): void {
    const purpose = this.#purposes().findLast(({ code }) => code === this.transferPurpose.value);
    this.#transfers.selectedPurpose = purpose ?? null;
    this.#draft.overwrite({
      type: 'SNDPAY',
      amount: new Amount({ value: this.amount.value, currency: this.amountCurrency.value }),
      purposeReason: purpose?.code,
      purposeGroup: purpose?.description,
      radioAmount: this.isInDeliveryCurrency ? 'DEST_AMOUNT' : 'SEND_AMOUNT',
      addFee: this.isInDeliveryCurrency || this.addTransactionFee.value,
      promoCode: this.promoCode.value || null,
    });
  }

  /** The beneficiary's usual purpose is offered also when the bank's list lacks it. */
  #purposes(): readonly Named[] {
    const listed = this.#sendora.sendoraTransfersPurposesResponse.value ?? [];
    const before = this.#purposeBefore;
    return before?.code && !listed.some(({ code }) => code === before.code) ? [...listed, before] : listed;
  }
}
