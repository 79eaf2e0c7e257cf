import { NgTemplateOutlet } from '@angular/common';
import { Component, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { TrackSwiftGPIPaymentResponseDTO } from '@domains/transfers/models/track-swift-gpi';
import { told } from '@framework/core/state/failures';
import type { TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { GenericItemComponent } from '@shared/display/generic-item';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError } from 'rxjs';

type Row = readonly [label: TextKey, field: keyof typeof TrackSwiftGPIPaymentResponseDTO.fields];

/** Where a payment abroad is. The fields stand below the labels that the bank gave them. */
@Component({
  selector: 'ravo-accounts-account-transaction-history-status',
  imports: [
    GenericItemComponent,
    GenericWrapperComponent,
    NgTemplateOutlet,
    ReceiptIconsComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiTextComponent,
  ],
  templateUrl: './status-view.html',
})
export class AccountsAccountTransactionHistoryStatusComponent {
  readonly #accounts = inject(AccountsFacade);
  readonly #errors = inject(ErrorHandler);
  protected readonly swiftData = toSignal(this.#accounts.loadTrackSwiftGPI().pipe(catchError((failure) => told(failure, this.#errors))));
  protected readonly receipt = receipt(() => this.#accounts.loadTrackSwiftGPIPdf());

  protected readonly payment: readonly Row[] = [
    ['private.accounts.account_transaction_history.on_going', 'transUTIReference'],
    ['private.accounts.account_transaction_history.unique_sentence_number', 'paymentStatusDesc'],
    ['private.accounts.account_transaction_history.order_date', 'orderDate'],
    ['private.accounts.account_transaction_history.credit_value_date', 'hOrderDate'],
  ];
  protected readonly receiver: readonly Row[] = [
    ['private.accounts.account_transaction_history.rvtrtr', 'beneficiaryBankBIC'],
    ['private.accounts.account_transaction_history.channel_payment', 'channelDesc'],
    ['private.accounts.account_transaction_history.fee', 'chargeAmount'],
    ['private.accounts.account_transaction_history.beneficiary_bank_name', 'beneficiaryBankName'],
    ['private.accounts.account_transaction_history.payment_pending', 'paymentPendBankBIC'],
  ];
  protected readonly actions: readonly Row[] = [['private.accounts.account_transaction_history.last_action_date', 'hLastActionDate']];

  protected value(field: Row[1]): string {
    return String(this.swiftData()?.[field] ?? '');
  }
}
