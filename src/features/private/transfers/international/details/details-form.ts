/*
 * Holds the fields for amount, currency, value date, fee payer, purpose and notes of a transfer
 * abroad. It takes its starting values from the facade's transfer when it is created, and
 * `writeDraft` puts the entered values back. Between the two the draft is not touched by this
 * class, so the page has to call `writeDraft` before it posts.
 */
import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { TransferEnums } from '@domains/transfers/models/transfers';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { translatedChoices } from '@shared/fields/translated-choices';
import {
  amountField,
  amountIn,
  currencyField,
  notesField,
  purposeField,
  valueDateField,
  writePurpose,
} from '@shared/transfers/transfer-fields';

const { SENDER, SHARED } = TransferEnums.FeeChargeTo;

/** Begins with what the draft holds. */
export class TransfersInternationalForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #transfers = inject(TransfersFacade);
  /**
   * The same object is read for the defaults and written by `writeDraft`, so the form belongs to
   * the transfer that was current when it was created.
   */
  readonly #draft = this.#transfers.transfer;

  /**
   * Has to stand before `amount`, which is built on it: fields are set in the order in which they
   * are written.
   */
  readonly amountCurrency = currencyField([this.#draft.accountFrom, this.#draft.beneficiary], this.#draft.amount);
  readonly amount = amountField(
    ['private.transfers.international.amount_label', 'private.transfers.international.amount_placeholder'],
    amountIn(this.amountCurrency, this.#draft.amount),
  );
  /**
   * Starts from the kind of fee in the draft; the days to choose from are offered later, when the
   * page has loaded them.
   */
  readonly feeDate = valueDateField('private.transfers.international.value_data_fee', this.#draft.fee);
  /**
   * A draft without a fee payer begins with `SHARED`, while one that was filled in before keeps
   * its choice.
   */
  readonly feeType = new ZuiSelectModel<{ readonly value: string }, string>({
    label: this.#texts.stream('private.transfers.international.fee_type'),
    data: translatedChoices(this.#texts, [
      [SENDER, 'private.transfers.international.sender'],
      [SHARED, 'private.transfers.international.shared'],
    ]),
    defaultValue: this.#draft.feeChargeTo ?? SHARED,
    validators: [ZuiValidators.required],
  });
  readonly transferPurpose = purposeField(
    ['private.transfers.local.transferPurposeLabel', 'private.transfers.local.purpose_select'],
    this.#transfers,
  );
  readonly notes = notesField(
    ['private.transfers.international.notes_label', 'private.transfers.international.notes_placeholder'],
    this.#draft.instruction1,
    ZuiValidators.alphaNumericWithSpaces,
  );

  /**
   * Runs after all the fields above are set, so that `init()` meets a complete form.
   */
  constructor() {
    super();
    this.init();
  }

  /**
   * Day, fee amount and fee kind come from one chosen offer, and without a choice both fee values
   * are undefined. The executed mark and the timestamp are cleared, so that a draft taken up again
   * is posted as a new transfer.
   */
  writeDraft(): void {
    this.#draft.overwrite({
      amount: new Amount({ value: this.amount.value, currency: this.amountCurrency.value, decimals: 2, display: '' }),
      feeAmount: this.feeDate.chosen?.fee,
      fee: this.feeDate.chosen?.type,
      feeChargeTo: this.feeType.value,
      instruction1: this.notes.value,
      alreadyExecuted: false,
      timestamp: '',
    });
    // The purpose is written through the facade, as it is also read from there, and so is no part
    // of the overwrite above.
    writePurpose(this.#transfers, this.transferPurpose.value);
  }
}
