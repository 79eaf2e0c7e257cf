import { inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type OwnTransfer } from '@domains/transfers/models/own-transfer';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { amountField, currencyField, notesField } from '@shared/transfers/transfer-fields';

/** Between two currencies an earlier amount counts only if it was meant in one of them. */
function amountBefore({ accountTo, accountFrom, amount }: OwnTransfer): Amount | undefined {
  const [to, from] = [accountTo, accountFrom].map((account) => account?.currency?.currency);
  return to === from || [to, from].includes(amount?.currency) ? amount : undefined;
}

/** Begins with what the draft holds. */
export class TransfersSelfDetailsForm extends ZuiFormModel {
  readonly #draft = inject(TransfersFacade).ownTransferRequest;

  readonly amount = amountField(['private.transfers.self.amount', 'private.transfers.self.placeholder_amount'], amountBefore(this.#draft));
  readonly notesField = notesField(['private.transfers.local.notes', 'private.transfers.self.placeholder_note'], this.#draft.narration);
  readonly radioField = currencyField([this.#draft.accountTo, this.#draft.accountFrom], this.#draft.amount);

  constructor() {
    super();
    this.init();
  }

  writeDraft(): void {
    this.#draft.overwrite({
      amount: new Amount({ value: this.amount.value, currency: this.radioField.value, decimals: 3 }),
      narration: this.notesField.value ?? '',
      type: 'MT_OWN',
      alreadyExecuted: false,
    });
  }
}
