/*
 * Lets the customer pick the account whose standing orders are to be listed. The accounts are
 * requested when the view is created and reach the picker as a signal; the choice is left in the
 * facade for the steps that follow.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { TitleComponent } from '@shared/display/title';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Whose orders the customer wants to see. */
@Component({
  selector: 'ravo-standing-orders-management-main-view',
  imports: [AccountPickerComponent, StepPageComponent, TitleComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.transfers.standing_orders.management.title">
      <ravo-title>{{ 'common.select_account' | translate }}</ravo-title>
      <ravo-account-picker hasSearch none="common.no_results_found" [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class StandingOrdersManagementMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #orders = inject(StandingOrdersFacade);

  protected readonly source = this.#orders.accountsResponse;
  /**
   * Undefined until `value$` first emits; toSignal ends the subscription together with the view.
   */
  protected readonly accounts = toSignal(this.source.value$);

  constructor() {
    this.#orders.loadAccounts();
  }

  /**
   * The account must be stored before the event, since the next step reads it in a field
   * initializer and asks for the orders by its id. The cancellation in the details step uses it
   * too.
   */
  protected choose(account: Account): void {
    this.#orders.managementAccountSelected = account;
    this.#activeFlow.sendEvent({ name: 'from' });
  }
}
