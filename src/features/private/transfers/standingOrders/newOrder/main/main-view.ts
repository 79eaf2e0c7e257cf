/*
 * Asks who receives the money and then opens the next step. A kind with beneficiaries gets the
 * beneficiary list, which can also lead to adding one; a kind without them gets the customer's own
 * accounts. Creating the page runs open() of the kind, so for orders to a beneficiary coming back
 * here starts a new draft.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { TransferToComponent } from '@shared/transfers/transfer-to';
import { EMPTY } from 'rxjs';
import { ORDER_KIND } from '../order-kind';

/** Who gets the money: a beneficiary, or one of the customer's accounts. */
@Component({
  selector: 'ravo-standing-order-main-view',
  imports: [AccountPickerComponent, StepPageComponent, TransferToComponent],
  template: `
    <ravo-step-page [title]="kind.titles.flow" [stepTitle]="kind.titles.to" [step]="1">
      @if (kind.to.beneficiaries; as to) {
        <ravo-transfer-to
          [type]="to.type"
          [of]="source"
          [draft]="orders"
          [beneficiaries]="beneficiaries()"
          (chosen)="send('from')"
          (add)="send('beneficiaryAdd')"
        />
      } @else {
        <ravo-account-picker hasSearch none="common.no_results_found" [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
      }
    </ravo-step-page>
  `,
})
export class StandingOrderMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly kind = inject(ORDER_KIND);
  protected readonly orders = inject(StandingOrdersFacade);
  /**
   * These three are assigned in the constructor and not here, because initialisers would run
   * before open().
   */
  protected readonly source;
  protected readonly beneficiaries;
  protected readonly accounts;

  constructor() {
    // Has to be first: open() may reset the facade and start the loading, and the streams below
    // must be taken after that.
    this.kind.to.open();
    this.source = this.kind.to.beneficiaries?.source() ?? this.orders.accountsResponse;
    // Without beneficiaries EMPTY emits nothing and the signal stays undefined; the template
    // doesn't read it in that case.
    this.beneficiaries = toSignal(this.kind.to.beneficiaries?.list() ?? EMPTY);
    this.accounts = toSignal(this.orders.accountsResponse.value$);
  }

  /**
   * Serves orders between own accounts, whose draft is ownTransferRequest. The receiver is stored
   * before the flow moves on.
   */
  protected choose(account: Account): void {
    this.orders.ownTransferRequest.accountTo = account;
    this.send('from');
  }

  /**
   * The name has to be a row of the main step, here 'from' or 'beneficiaryAdd'.
   */
  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
