/*
 * Builds the fields for amount, currency, purpose and notes from the shared draft, and writes them
 * back when asked. Typing alone doesn't change the draft: the page has to call writeDraft before
 * it posts the draft or leaves.
 */
import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { amountField, amountIn, currencyField, notesField, purposeField, writePurpose } from '@shared/transfers/transfer-fields';

/** Begins with what the draft holds. */
export class TransfersKvbDetailsForm extends ZuiFormModel {
  readonly #transfers = inject(TransfersFacade);
  readonly #draft = this.#transfers.transfer;

  /**
   * Has to stand before amount, whose initial value is worked out from this field.
   */
  readonly amountCurrency = currencyField([this.#draft.accountFrom, this.#draft.beneficiary], this.#draft.amount);
  readonly amount = amountField(
    ['private.transfers.kvb.amount', 'private.transfers.kvb.amount_placeholder'],
    amountIn(this.amountCurrency, this.#draft.amount),
  );
  readonly purpose = purposeField(['private.transfers.kvb.transfer_purpose', 'private.transfers.kvb.purpose_placeholder'], this.#transfers);
  readonly notes = notesField(['private.transfers.kvb.notes', 'private.transfers.kvb.notes_placeholder'], this.#draft.instruction1);

  constructor() {
    super();
    // Called here, not in the base class, because the fields of a subclass exist only after
    // super() returns.
    this.init();
  }

  writeDraft(): void {
    this.#draft.amount = new Amount({
      value: this.amount.value,
      currency: this.amountCurrency.value,
      decimals: this.#draft.accountFrom?.currency?.decimals,
    });
    // Emptied notes are written as undefined, not as an empty string.
    this.#draft.overwrite({ instruction1: this.notes.value || undefined });
    writePurpose(this.#transfers, this.purpose.value);
  }
}
