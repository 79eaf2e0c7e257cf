/*
 * Closes a deactivation by filling the shared receipt page with its texts, the affected aliases
 * and a PDF download. The data still comes from the facade's current account and deactivation
 * response, so these must survive until this page has been created.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { deactivatedAliases } from '../alias-boxes';
import { AliasReceiptComponent } from '../alias-receipt';

/** The account has no aliases any more. */
@Component({
  selector: 'ravo-ips-proxy-management-deactivation-receipt-view',
  imports: [AliasReceiptComponent],
  template: '<ravo-alias-receipt [texts]="texts" [aliases]="aliases" [receipt]="receipt" />',
})
export class IpsProxyManagementDeactivationReceiptViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  /**
   * `as const` keeps the literal types, which lets the strings pass as text keys.
   */
  protected readonly texts = {
    title: 'private.transfers.ips.ips_proxy_management.account_deactivate_title',
    success: 'private.transfers.ips.ips_proxy_management.deactivation_succes',
  } as const;
  protected readonly aliases = deactivatedAliases(this.#aliases);
  protected readonly receipt = receipt(() => this.#aliases.loadProxyManagePdf());
}
