/*
 * Shows the updated aliases after confirmation, with the success text for registration or
 * modification, and offers the PDF through the shared receipt. Texts and aliases are read from the
 * facade once, on creation.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { updatedAliases } from '../alias-boxes';
import { AliasReceiptComponent } from '../alias-receipt';
import { modeTexts } from './mode-texts';

/** The aliases are registered or changed. */
@Component({
  selector: 'ravo-ips-proxy-management-register-account-receipt-view',
  imports: [AliasReceiptComponent],
  template: '<ravo-alias-receipt finishId="saveChanges" [texts]="texts" [aliases]="aliases" [receipt]="receipt" />',
})
export class IpsProxyManagementRegisterAccountReceiptViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly texts = modeTexts(this.#aliases);
  protected readonly aliases = updatedAliases(this.#aliases);
  /**
   * Passed as a function, so creating the page does not yet load the PDF.
   */
  protected readonly receipt = receipt(() => this.#aliases.loadUpdateProxyManagePdf());
}
