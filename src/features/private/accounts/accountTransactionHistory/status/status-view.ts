/*
 * Shows the tracking of an international payment as rows of labels and values, with a receipt that
 * can be fetched as a PDF. An inquiry asks the accounts facade for the tracking data, and the
 * three row lists say which field of the answer goes under which label. The lists are fixed; value
 * looks up the text for each row, so rows can be drawn before the answer is there.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { TrackSwiftGPIPaymentResponseDTO } from '@domains/transfers/models/track-swift-gpi';
import { Inquiry } from '@framework/core/state/inquiry';
import type { TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { GenericItemComponent } from '@shared/display/generic-item';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { ValueComponent } from '@shared/display/value';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { StepPageComponent } from '@shared/page/step-page';

/**
 * Ties each row to a real text key and a real field of the answer, so a misspelt name in the lists
 * below is a compile error.
 */
type Row = readonly [label: TextKey, field: keyof typeof TrackSwiftGPIPaymentResponseDTO.fields];

/** Where a payment abroad is. The fields stand below the labels that the bank gave them. */
@Component({
  selector: 'ravo-accounts-account-transaction-history-status',
  imports: [
    GenericItemComponent,
    GenericWrapperComponent,
    NgTemplateOutlet,
    NotLoadedComponent,
    ReceiptIconsComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ValueComponent,
    ZuiTextComponent,
  ],
  templateUrl: './status-view.html',
})
export class AccountsAccountTransactionHistoryStatusComponent {
  readonly #accounts = inject(AccountsFacade);
  /**
   * The question is a constant, as nothing on this page changes what is asked; which payment is
   * meant is left to the facade, since the request passes no argument.
   */
  protected readonly tracking = new Inquiry({ question: () => true, request: () => this.#accounts.loadTrackSwiftGPI() });
  /**
   * Loaded through its own request, separate from the tracking data above.
   */
  protected readonly receipt = receipt(() => this.#accounts.loadTrackSwiftGPIPdf());

  /**
   * Don't pair these by the names of the keys: on_going, for instance, heads transUTIReference.
   * What the customer reads is decided by the text behind the key.
   */
  protected readonly payment: readonly Row[] = [
    ['private.accounts.account_transaction_history.on_going', 'transUTIReference'],
    ['private.accounts.account_transaction_history.unique_sentence_number', 'paymentStatusDesc'],
    ['private.accounts.account_transaction_history.order_date', 'orderDate'],
    ['private.accounts.account_transaction_history.credit_value_date', 'hOrderDate'],
  ];
  /**
   * The rows keep the order of the list, and the same rule holds for the labels: payment_pending
   * heads the BIC of a bank, not a status.
   */
  protected readonly receiver: readonly Row[] = [
    ['private.accounts.account_transaction_history.rvtrtr', 'beneficiaryBankBIC'],
    ['private.accounts.account_transaction_history.channel_payment', 'channelDesc'],
    ['private.accounts.account_transaction_history.fee', 'chargeAmount'],
    ['private.accounts.account_transaction_history.beneficiary_bank_name', 'beneficiaryBankName'],
    ['private.accounts.account_transaction_history.payment_pending', 'paymentPendBankBIC'],
  ];
  /**
   * A list with a single row, so that it has the same shape as the other two.
   */
  protected readonly actions: readonly Row[] = [['private.accounts.account_transaction_history.last_action_date', 'hLastActionDate']];

  /**
   * Gives an empty text while there is no answer and for a field that is missing. Because of ??
   * and not ||, a field of 0 still shows as "0".
   */
  protected value(field: Row[1]): string {
    return String(this.tracking.answer()?.[field] ?? '');
  }
}
