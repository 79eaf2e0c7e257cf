import { Amount } from '@domains/common/models/amount';
import { type TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { amountField, currencyField, notesField, purposeField } from '@shared/transfer/transfer-fields';

/** Begins with what the draft holds. */
export class TransfersKvbDetailsForm extends ZuiFormModel {
  readonly amount = amountField(['private.transfers.kvb.amount', 'private.transfers.kvb.amount_placeholder']);
  readonly purpose = purposeField(['private.transfers.kvb.transfer_purpose', 'private.transfers.kvb.purpose_placeholder']);
  readonly notes = notesField(['private.transfers.kvb.notes', 'private.transfers.kvb.notes_placeholder']);
  readonly amountCurrency;

  constructor({ transfer: { accountFrom, amount, beneficiary, instruction1 } }: TransfersFacade) {
    super();
    this.amountCurrency = currencyField([accountFrom?.currency?.currency, beneficiary?.currency?.currency], amount?.currency);
    this.amount.value = amount?.value;
    this.notes.value = instruction1;
    this.init();
  }

  writeTo(transfers: TransfersFacade): void {
    const { transfer } = transfers;
    const purpose = this.purpose.value;
    transfer.amount = new Amount({
      value: this.amount.value,
      currency: this.amountCurrency.value,
      decimals: transfer.accountFrom?.currency?.decimals,
    });
    transfer.instruction1 = this.notes.value ?? undefined;
    transfer.purposeDescription = purpose?.description;
    transfer.purposeReason = purpose?.code;
    transfers.selectedPurpose = purpose;
  }
}
