/*
 * First of two registration steps: the page loads the accounts on creation and passes them to a
 * picker. The chosen account goes to the alias facade, which holds it for the next step, and a
 * flow event then opens that step.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';

/** Which riyal account gets aliases. */
@Component({
  selector: 'ravo-ips-proxy-management-register-account-main-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.transfers.ips.ips_proxy_management.account_registration_title"
      stepTitle="private.transfers.ips.ips_proxy_management.select_account_label"
      [step]="1"
      [steps]="2"
    >
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class IpsProxyManagementRegisterAccountMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #aliases = inject(IpsProxyManagementFacade);
  readonly #ips = inject(IpsTransferFacade);

  /**
   * The picker gets the response itself as well as the accounts read from it, so both must come
   * from the same holder.
   */
  protected readonly source = this.#ips.sarAccountResponse;
  protected readonly accounts = toSignal(this.source.value$);

  constructor() {
    this.#ips.loadActiveProxyInquirySarAccounts();
  }

  protected choose(account: Account): void {
    // Has to precede the event, because the details page builds its form from the facade's rows as
    // soon as it is created.
    this.#aliases.initializeRegistration(account);
    this.#activeFlow.sendEvent({ name: 'registerAccountDetails' });
  }
}
