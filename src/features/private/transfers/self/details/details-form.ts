/*
 * Carries the details of an own transfer from the draft into form fields and back again. The
 * fields take their first values from the draft, and writeDraft overwrites that same object, which
 * the details view then posts.
 */
import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { amountField, amountIn, currencyField, notesField } from '@shared/transfers/transfer-fields';

/** Begins with what the draft holds. */
export class TransfersSelfDetailsForm extends ZuiFormModel {
  readonly #draft = inject(TransfersFacade).ownTransferRequest;

  /**
   * Has to stand before the amount field, whose starting value is worked out from this one.
   */
  readonly radioField = currencyField([this.#draft.accountTo, this.#draft.accountFrom], this.#draft.amount);
  readonly amount = amountField(
    ['private.transfers.self.amount', 'private.transfers.self.placeholder_amount'],
    amountIn(this.radioField, this.#draft.amount),
  );
  readonly notesField = notesField(['private.transfers.local.notes', 'private.transfers.self.placeholder_note'], this.#draft.narration);

  constructor() {
    super();
    this.init();
  }

  /**
   * Checks nothing itself, so the caller validates the form first. A missing note is stored as an
   * empty text.
   */
  writeDraft(): void {
    this.#draft.overwrite({
      amount: new Amount({ value: this.amount.value, currency: this.radioField.value, decimals: 3 }),
      narration: this.notesField.value ?? '',
      type: 'MT_OWN',
      alreadyExecuted: false,
    });
  }
}
