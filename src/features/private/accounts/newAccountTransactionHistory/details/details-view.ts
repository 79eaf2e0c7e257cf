/*
 * Shows the statement row that the list view left in the accounts facade, with its description,
 * its processing date and the icons for its receipt. The row reaches this view through that shared
 * state and not through a route or an input, so it must be stored before the step opens. The
 * complaint icon sends an event to the flow, whose table decides where it leads.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { AccountTransactionDetailsType } from '@domains/accounts/models/account-details';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { MovementComponent } from '@shared/accounts/history/movement';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { StepPageComponent } from '@shared/page/step-page';

/** One row of the statement, with its receipt. */
@Component({
  selector: 'ravo-accounts-new-account-transaction-history-details',
  imports: [
    GenericWrapperComponent,
    MovementComponent,
    ReceiptIconsComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiIconComponent,
    ZuiPressDirective,
  ],
  template: `
    <ravo-step-page title="private.accounts.new_account_transaction_history.title">
      <ravo-generic-wrapper [title]="'private.accounts.new_account_transaction_history.transaction_details' | translate">
        <ravo-movement date="processingDate" [movement]="row" [name]="row.txnsType" />
        <ravo-text-viewer
          boldValue
          [label]="'private.accounts.new_account_transaction_history.description' | translate"
          [value]="row.transactionDescription"
        />
        <ravo-text-viewer
          boldValue
          [label]="'private.accounts.new_account_transaction_history.processing_date' | translate"
          [value]="row.processingDate"
        />
        <ravo-receipt-icons [receipt]="receipt">
          <zui-icon
            class="complain"
            icon="exclamationTriangle"
            zuiPress
            [attr.aria-label]="'private.accounts.new_account_transaction_history.last_transaction' | translate"
            (click)="activeFlow.sendEvent({ name: 'main' })"
          />
        </ravo-receipt-icons>
      </ravo-generic-wrapper>
    </ravo-step-page>
  `,
  styles: `
    ravo-movement {
      margin-block-end: var(--zui-space-4);
    }
    .complain {
      color: var(--zui-error-color-primary);
    }
  `,
})
export class AccountsNewAccountTransactionHistoryDetailsComponent {
  readonly #accounts = inject(AccountsFacade);

  /**
   * Protected and not private like the other facade, because the template sends the 'main' event
   * through it directly.
   */
  protected readonly activeFlow = inject(FlowFacade);
  /**
   * Read once, on creation. If no row was selected, an empty record stands in, so the template can
   * read its properties without checking for null.
   */
  protected readonly row = this.#accounts.selectedStatement ?? new AccountTransactionDetailsType();
  /**
   * The loading is passed as a function, so it is up to receipt() when the PDF is requested. The
   * facade is asked at that moment, not when this field is set.
   */
  protected readonly receipt = receipt(() => this.#accounts.loadAccountStatementPdf());
}
