/*
 * Lets the customer pick an account, then uses it for the fee inquiry or for creating the refund.
 * The mode is read from MoiFacade and decides the title, the request and the next step. A tap
 * completes the request that the facade already holds, and sendEventAfter ties the move to the
 * next page to that request.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { allowing } from '@domains/bills/facades/paying-accounts';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { defer, type Observable } from 'rxjs';

/** Which account pays the fee, or gets the refund. The tap asks for the fee, or creates the refund. */
@Component({
  selector: 'ravo-sadad-government-payments-to-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.sadad.government_payments.main_title"
      [stepTitle]="isRefund ? 'common.to' : 'common.from'"
      stepTitleStyle="capitals"
      [step]="2"
      [steps]="2"
    >
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="nextStep($event)" />
    </ravo-step-page>
  `,
})
export class SadadGovernmentPaymentsToViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #moi = inject(MoiFacade);

  readonly #accounts = inject(AccountsFacade);

  /**
   * Read once, so the mode stays the same for as long as this page lives.
   */
  protected readonly isRefund = this.#moi.payOrRefund === 'Refund';
  protected readonly source = this.#accounts.filteredAccountsResponse;
  /**
   * Undefined until the stream first emits, as toSignal gets no initial value here.
   */
  protected readonly accounts = toSignal(this.#accounts.activeFlteredAccountsResponse.pipe(allowing('govermmentPaymentsAvailable')));

  constructor() {
    // The dashboard may hold only some of them.
    this.#accounts.loadAccountsFiltered(true);
  }

  protected nextStep(account: Account): void {
    // Deferred, so that a second tap on another account changes nothing.
    const request = defer((): Observable<unknown> => {
      // The fee page reads payAccount later for its draft, while a refund also carries the account
      // in its own request.
      this.#moi.payAccount = account;
      if (!this.isRefund) return this.#moi.calculateFeePayment({ body: this.#moi.paymentCalculateFeeRequest });
      this.#moi.postRefundRequest.account = account;
      return this.#moi.postRefund({ body: this.#moi.postRefundRequest });
    });
    // The name must be that of a step in the flow's table.
    this.#activeFlow.sendEventAfter(request, { name: this.isRefund ? 'refundConfirm' : 'payFees' });
  }
}
