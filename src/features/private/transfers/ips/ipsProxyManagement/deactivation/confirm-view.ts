/*
 * Asks the customer to confirm a deactivation that the reason page has already posted. The
 * response to that post supplies both the displayed reason and the transaction to confirm. The
 * shared confirmation then ends it either as a success or as a cancellation, and names the flow
 * event that follows.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { TermsType } from '@framework/core/codes/choices';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { StepPageComponent } from '@shared/page/step-page';
import { AliasBoxesComponent, deactivatedAliases } from '../alias-boxes';

/** The customer confirms that the account loses its aliases. */
@Component({
  selector: 'ravo-ips-proxy-management-deactivation-confirm-view',
  imports: [AliasBoxesComponent, ConfirmationComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.account_deactivate_title" (back)="confirmation.leave('back')">
      <ravo-alias-boxes [aliases]="aliases" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class IpsProxyManagementDeactivationConfirmViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly aliases = deactivatedAliases(this.#aliases);
  /**
   * Inside the initializer, `confirmation` is the imported function, since the field itself is
   * reachable only through `this`. The transaction is read once, so the response must be present
   * before this page is created.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#aliases.postProxyManageResponse.value,
    // Only `CANCELLED` takes the cancel request; any other state takes the success request. The
    // first argument isn't needed because the facade's calls take none.
    send: (_, state) =>
      state === 'CANCELLED' ? this.#aliases.patchProxyManageDeactivationCancel() : this.#aliases.patchProxyManageDeactivationSuccess(),
    afterFailure: 'on',
    block: { purpose: TermsType.TRANSFERS },
    done: 'deactivationReceipt',
    exits: { back: onceCancelled('back'), cancel: 'back' },
  });
}
