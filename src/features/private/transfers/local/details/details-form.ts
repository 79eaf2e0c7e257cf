/*
 * Holds the input for a local transfer and writes it to the shared draft together with the chosen
 * fee and the rail. The rail isn't known to the form: the page passes it to writeDraft, once the
 * terms for the amount have been answered.
 */
import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { amountField, notesField, purposeField, valueDateField, writePurpose } from '@shared/transfers/transfer-fields';
import { putOnRail, railOf } from '../rail';

/**
 * Zero becomes undefined, so an emptied field and a typed 0 give the same amount, while 250 stays
 * 250 with two decimals.
 */
export const riyals = (value: number | undefined) =>
  new Amount({ value: value || undefined, currency: SAR_CURRENCY, decimals: 2, display: '' });

/** Begins with what the draft holds. */
export class TransfersLocalDetailsForm extends ZuiFormModel {
  readonly #transfers = inject(TransfersFacade);
  readonly #draft = this.#transfers.transfer;

  readonly amount = amountField(['private.transfers.local.amount', 'private.transfers.kvb.amount_placeholder'], this.#draft.amount);
  readonly notesField = notesField(['private.transfers.local.notes', 'private.transfers.kvb.notes_placeholder'], this.#draft.instruction1);
  readonly radioField = valueDateField('private.transfers.local.valueDateFee', this.#draft.fee);
  readonly transferPurpose = purposeField(
    ['private.transfers.local.transferPurposeLabel', 'private.transfers.local.purpose_select'],
    this.#transfers,
  );

  constructor() {
    super();
    this.init();
  }

  writeDraft(isInstant: boolean): void {
    // With no day chosen, as for an instant transfer that offers none, all four are undefined.
    const { fee, type, vat, feeWithoutVAT } = this.radioField.chosen ?? {};
    this.#draft.overwrite({
      amount: riyals(this.amount.value),
      fee: type,
      feeAmount: fee,
      vatAmount: vat,
      // The regular rail has none to send, also after Edit on an instant transfer.
      feeWithoutVAT: isInstant ? feeWithoutVAT : undefined,
      instruction1: this.notesField.value || undefined,
      timestamp: '',
      alreadyExecuted: false,
    });
    writePurpose(this.#transfers, this.transferPurpose.value);
    // Uses the same isInstant as the fee above, so that the fee and the rail on the draft belong
    // together.
    putOnRail(this.#draft, railOf(isInstant));
  }
}
