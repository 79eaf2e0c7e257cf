/*
 * Lets the customer pick the account that pays for the recharge. The facade loads the accounts,
 * the list is narrowed to those allowed for this service, and the choice is written back to the
 * facade before the flow moves on.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { allowing } from '@domains/bills/facades/paying-accounts';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which account pays. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.mobile_recharge.mobile_recharge" stepTitle="common.from" [step]="2" [steps]="2">
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class SadadMobileRechargeFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);

  protected readonly source = this.#sadad.loadAccounts();
  /**
   * Undefined until the stream gives its first list, as `toSignal` has no initial value here.
   */
  protected readonly accounts = toSignal(this.#sadad.activeAccounts.pipe(allowing('mobileRechargeAvailable')));

  /**
   * The account is stored before the event goes out, because the confirm view puts
   * `accountSelected` into the recharge that it posts.
   */
  protected choose(account: Account): void {
    this.#sadad.accountSelected = account;
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
